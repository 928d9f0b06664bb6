/*
 * Tests the album of collections in a small game whose table holds nine gear collections and one
 * for skills. The setup starts the game, adds the managers and loads their data, so a test only
 * has to add cards and open the album. The variable view holds the album opened last, and
 * chosenTab and list read from it at the moment they are called.
 */
import { afterEach, beforeEach, expect, it } from "vitest";
import { COLLECTION_TYPE, MgrRed, MgrUi, PROP_TYPE, UIPrefabs } from "../../core";
import type { TestGame } from "../../core/testing";
import { type Component, Label, type Node, ScrollView } from "../../engine";
import { MgrAds } from "../../platform";
import { bundlesOf } from "../../ui/testing";
import { MgrCollection, MgrGear, MgrSkill } from "../index";
import { startTestCards } from "../testing";
import albumPrefabs from "./UICollectionView.prefab";

const { Gear, Skill } = COLLECTION_TYPE;
const [WEAPON, SPARE, SPELL] = [11101, 11102, 21101];
/** Two that the first weapon raises, far apart; the others wait for another one. */
const [FIRST, LAST, SPELLS] = [1, 9, 20];

let game: TestGame;
let view: Node;

beforeEach(async () => {
	const set = { prop: PROP_TYPE.ATK, addBaseValue: 5 };
	const ids = Array.from({ length: LAST }, (_, index) => index + 1);
	// Collections 1 and 9 need WEAPON, and 2 to 8 need SPARE, which no test adds. One weapon
	// therefore makes exactly the first and the last gear collection ready to be raised.
	const sets = ids.map((id) => ({ ...set, id, type: Gear, ids: [id === FIRST || id === LAST ? WEAPON : SPARE] }));
	game = await startTestCards({
		bundles: bundlesOf(albumPrefabs),
		tables: {
			collection: {
				...Object.fromEntries(sets.map((one) => [one.id, one])),
				[SPELLS]: { ...set, id: SPELLS, type: Skill, ids: [SPELL] },
			},
		},
	});
	for (const kind of [MgrUi, MgrAds]) game.app.addComponent<Component>(kind);
	// One manager after the other: each awaits its data before initLoadData, and the collections
	// are done before MgrRed starts.
	for (const kind of [MgrCollection, MgrRed]) {
		const manager = game.app.addComponent<MgrCollection | MgrRed>(kind);
		await manager.loadData();
		manager.initLoadData();
	}
});

afterEach(() => MgrUi.Instance.closeAll());

async function open(): Promise<void> {
	view = (await MgrUi.Instance.openViewAsync(UIPrefabs.CollectionView))!;
	await game.run(0.5);
}
/**
 * The chosen tab is the one whose "on" child is active; the answer is undefined if there is none.
 */
const chosenTab = () =>
	view.getChildByPath("panel/tabs")!.children.find((tab) => tab.getChildByName("on")?.active)?.name;
const list = () => view.getChildByPath("panel/list/view/content")!;

it("opens where a badge calls, and otherwise where it was left", async () => {
	MgrSkill.Instance.addSkill(SPELL);
	await open();
	expect([chosenTab(), list().children.length]).toEqual(["skills", 1]);
	// Raising the only skill collection uses up its call, so the next opening shows whether the
	// tab was remembered. The weapon added later calls from the gear tab, which must then win over
	// the remembered one.
	MgrCollection.Instance.lvup(SPELLS);
	MgrUi.Instance.closeAll();
	await open();
	expect([chosenTab(), list().children.length]).toEqual(["skills", 1]);
	MgrGear.Instance.addGear(WEAPON);
	MgrUi.Instance.closeAll();
	await open();
	expect([chosenTab(), list().children.length]).toEqual(["gear", LAST]);
});

it("turns to the next collection that can be raised", async () => {
	MgrGear.Instance.addGear(WEAPON);
	await open();
	const scroll = view.getChildByPath("panel/list")!.getComponent(ScrollView)!;
	const offset = () => Math.round(scroll.getScrollOffset().y);
	const atTop = offset();
	// Raises collection 1. The next one ready is 9, at the very end, so the list is expected to
	// scroll as far as it can: its height less that of the scroll node.
	game.tap(list().children[0]!.getChildByName("enhance")!);
	await game.run(0.5);
	expect([atTop, offset()]).toEqual([0, Math.round(list().height - scroll.node.height)]);
});

it("shows in every album that is open what a card brings, and that it was taken", async () => {
	await open();
	// The next open overwrites view, so the first album is kept here. It stays on its gear tab
	// while the second one turns to skills, and must still follow the changes.
	const below = view;
	await open();
	game.tap(view.getChildByPath("panel/tabs/skills")!);
	MgrGear.Instance.addGear(WEAPON);
	const gain = () =>
		below.getChildByPath("panel/list/view/content")!.children[0]!.getChildByPath("bonus/more")!.getComponent(Label)!;
	await game.run(0.1);
	const before = gain().string;
	MgrCollection.Instance.lvup(FIRST);
	await game.run(0.1);
	// The 5 is addBaseValue from the table; once the collection is raised, the same label has to
	// be empty.
	expect([before, gain().string]).toEqual(["+5", ""]);
});
