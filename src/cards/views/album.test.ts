import { afterEach, beforeEach, expect, it } from "vitest";
import { COLLECTION_TYPE, MgrRed, MgrUi, PROP_TYPE, UIPrefabs } from "../../core";
import type { TestGame } from "../../core/testing";
import { type Component, type Node, ScrollView, touch } from "../../engine";
import { MgrAds } from "../../platform";
import { CollectionData } from "../../player";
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
const chosenTab = () =>
	view.getChildByPath("panel/tabs")!.children.find((tab) => tab.getChildByName("on")?.active)?.name;
const list = () => view.getChildByPath("panel/list/view/content")!;

it("opens where a badge calls, and otherwise where it was left", async () => {
	MgrSkill.Instance.addSkill(SPELL);
	await open();
	expect([chosenTab(), list().children.length]).toEqual(["skills", 1]);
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
	game.tap(list().children[0]!.getChildByName("enhance")!);
	await game.run(0.5);
	expect([atTop, offset()]).toEqual([0, Math.round(list().height - scroll.node.height)]);
});

it("brings one after the other under a finger that taps in the same place", async () => {
	for (const card of [WEAPON, SPARE]) MgrGear.Instance.addGear(card);
	await open();
	const { x, y } = list().children[0]!.getChildByName("enhance")!.convertToWorldSpaceAR();
	for (let tap = 0; tap < 5; tap++) {
		touch.begin(1, x, y);
		touch.end(1);
		await game.run(0.2);
	}
	const raisable = CollectionData.Instance.getLvupEnableItems(Gear).map(({ id }) => id);
	expect(raisable).toEqual([6, 7, 8, LAST]);
});
