/*
 * Plays the heroes' page as a user would: a test game starts from a small save and hand-made
 * tables, the page is opened through MgrUi, and the tests tap its nodes and read labels, active
 * flags and events. The badge counts are silenced, the managers loaded and the page opened before
 * a test begins. The lookup helpers start from the shared `view`, which open replaces, so they
 * follow the page that was opened last.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { MgrGear, MgrPartner, MgrSkill } from "../../cards";
import { cardTables } from "../../cards/testing";
import {
	GEAR_TYPE,
	GlobalEvent,
	MenuToggleType,
	MgrRed,
	MgrUi,
	PROP_TYPE,
	RED_DOT,
	redDotCounts,
	UIPrefabs,
	UNLOCKSYS_ID,
} from "../../core";
import { captureLog, type TestGame } from "../../core/testing";
import { type Component, Label, type Node, Toggle } from "../../engine";
import { node, prefab } from "../../engine/prefab";
import { MgrBreakMastery, MgrHero, MgrMastery, MgrToy } from "../../heroes";
import widgetPrefabs from "../../heroes/views/widgets.prefab";
import { HeroData, PropAddation, UnlockCtrl } from "../../player";
import { hear, playerTables, startTestPlayer } from "../../player/testing";
import { MgrRing } from "../../relics";
import ringPrefabs from "../../relics/views/rings.prefab";
import { PAGE_EVENTS } from "../../ui";
import { bundlesOf } from "../../ui/testing";
import "./index";
import heroPrefab from "./UIHeroView.prefab";

const { Equip, Skill, Trait, Toy, Hero } = UNLOCKSYS_ID;
const LEADER = 41101;
const FRIEND = 41102;
const WEAPON = 11101;
const TOY = 5101;

const hero = {
	...playerTables.hero[LEADER],
	name: "hero_name",
	icon: "",
	uiAnim: "hero",
	grade: 3,
	skillUnlockLv: 3,
	props: [PROP_TYPE.ATK],
	unlockPropLvs: [2],
	propValues: [5],
};
/**
 * Both heroes share one row except for id and name, so the name on the plate is enough to tell who
 * leads. The base of 1 for a property is where the attack's first "1" comes from.
 */
const tables = {
	...cardTables,
	hero: { [LEADER]: hero, [FRIEND]: { ...hero, id: FRIEND, name: "friend_name" } },
	gear: { ...cardTables.gear, [WEAPON]: { ...cardTables.gear[WEAPON], name: "Twig", icon: "" } },
	skill: { ...cardTables.skill, [hero.skillId]: { id: hero.skillId, icon: "", name: "skill", desc: "", baseValue: 1 } },
	prop: Object.fromEntries(
		Object.values(PROP_TYPE).map((type) => [type, { base: 1, levelMax: 0, name: "", icon: "", desc: "%{value}" }]),
	),
	toy: { [TOY]: { id: TOY, name: "Kite", icon: "", quality: 2, heroId: LEADER, skillUp: 10, maxStrengLevel: 3 } },
	toyStrengLevel: { 1: { atkUp: 1, hpUp: 2, costNum: 10 } },
	toyProp: Object.fromEntries(
		[PROP_TYPE.ATK, PROP_TYPE.HP, PROP_TYPE.CoinAdd].map((prop) => [prop, { propUp: 3, propLevelUp: 0.6 }]),
	),
};
/**
 * A bare page with one empty content node: enough for a tab to make, enter and leave.
 */
const page = (path: string) => prefab("Game", path, node("page", {}, [], [node("content")]));
const SKILLS = "UI/UIPrefabs/HeroView/UISkillView";
const TRAITS = "UI/UIPrefabs/HeroView/UITraitView";

const counts = redDotCounts as Record<string, () => number>;

let game: TestGame;
let view: Node;

beforeEach(async () => {
	// Trait is left out of the unlocked systems on purpose: a later test taps its tab and expects
	// to be refused. The leader wears nothing yet, so the slots start with their empty captions.
	game = await startTestPlayer({
		bundles: bundlesOf([heroPrefab, ...ringPrefabs, ...widgetPrefabs, page(SKILLS), page(TRAITS)]),
		tables,
		save: {
			"user-unlock-data": { [Equip]: 1, [Skill]: 1, [Toy]: 1, [Hero]: 1 },
			"user-hero-data": { battleId: LEADER, heroDatas: { [LEADER]: [1, 0, 0] }, battleMembers: [] },
		},
	});
	captureLog();
	// With all counts at 0 no badge calls to a tab, so a page opened without an index doesn't
	// start on a tab that the save happens to light up. A test that wants a badge raises its count
	// itself.
	for (const count in redDotCounts) vi.spyOn(counts, count).mockReturnValue(0);
	game.app.addComponent(MgrUi);
	// Each manager has finished loading before the next is added, and all of them before the page
	// opens and reads from them.
	for (const type of [MgrRed, MgrGear, MgrSkill, MgrPartner, MgrHero, MgrMastery, MgrBreakMastery, MgrToy, MgrRing]) {
		await game.app.addComponent<Component & { loadData(): unknown }>(type).loadData();
	}
	await open();
});
afterEach(() => vi.restoreAllMocks());

/**
 * Without a tab the page's reuse falls back to the tab that a badge calls to. The 0.3 seconds let
 * the opened page settle before anything is read from it.
 */
async function open(tab?: number) {
	view = (await MgrUi.Instance.openViewAsync(UIPrefabs.PageHero, { data: tab }))!;
	await game.run(0.3);
}

const part = (path: string) => view.getChildByPath(`body/${path}`)!;
const tab = (name: string) => part(`top/tabs/${name}`);
const content = (name: string) => part(`sheet/pages/content/${name}`);
const equipment = (path: string) => content("equipment").getChildByPath(path)!;
const text = (path: string) => equipment(path).getComponent(Label)!.string;

it("shows what the hero wears as soon as he wears it", async () => {
	// An empty weapon slot shows its emptyName, which is the key "hero_slot_weapon", and an empty
	// toy slot has no level text.
	const worn = () => [text("stage/worn/weapon/caption/text"), text("stage/worn/toy/level")];
	expect(worn()).toEqual(["hero_slot_weapon", ""]);
	MgrGear.Instance.addGear(WEAPON);
	MgrGear.Instance.equip(GEAR_TYPE.WEAPON, WEAPON);
	MgrToy.Instance.addToys([TOY]);
	// The id is read from the record that addToys has made, so the test needn't know how owned
	// toys are numbered.
	MgrToy.Instance.equipToy(MgrToy.Instance.getAllToyData()[0]!.toyId);
	await game.run(0.1);
	expect(worn()).toEqual(["Twig", "LV1"]);
});

it("follows the hero's levels, and shows his attributes in place of his skill", async () => {
	// Skill and gifts share the foot with the attributes, which start inactive; one tap on the
	// mode switch swaps the two sets.
	const shown = () => ["foot/skill", "foot/gifts", "foot/attributes"].filter((path) => equipment(path).active);
	expect(shown()).toEqual(["foot/skill", "foot/gifts"]);
	game.tap(equipment("foot/mode"));
	expect(shown()).toEqual(["foot/attributes"]);
	const attack = () => equipment("foot/attributes").getComponentsInChildren(Label)[1]!.string;
	expect(attack()).toBe("1");
	// The addition counts in percent: 1 × (1 + 900 / 100) = 10. The label has to follow without
	// the page being opened again.
	new PropAddation().setProp(PROP_TYPE.ATK).active().value = "900";
	await game.run(0.1);
	expect(attack()).toBe("10");
	expect(text("stage/floor/hero/plate/level/text")).toBe("LV 1");
	HeroData.Instance.addExp(LEADER, 100);
	await game.run(0.1);
	expect(text("stage/floor/hero/plate/level/text")).toBe("LV 2");
});

it("shows who has taken the lead", async () => {
	HeroData.Instance.unlock(FRIEND);
	MgrHero.Instance.equip(FRIEND);
	await open();
	expect(text("stage/floor/hero/plate/name")).toBe("friend_name");
});

it("makes a page once, when it is first looked at", async () => {
	expect(content("skills").children).toEqual([]);
	const heard: string[] = [];
	// Taps a tab and gives its page time to be made and shown.
	const look = async (name: string) => {
		game.tap(tab(name));
		await game.run(0.3);
	};
	await look("skills");
	const [page] = content("skills").children;
	// Listening begins after the first visit, so that first entry isn't heard. Going to the
	// equipment gives "exit" and coming back gives "enter", on the same node as before.
	page!.on(PAGE_EVENTS.PageEnter, () => heard.push("enter"));
	page!.on(PAGE_EVENTS.PageExit, () => heard.push("exit"));
	await look("equipment");
	await look("skills");
	expect([content("skills").children, heard]).toEqual([[page], ["exit", "enter"]]);
	// The locked tab neither makes a page nor takes the place of the one that is shown.
	await look("traits");
	expect([content("traits").children, content("skills").active]).toEqual([[], true]);
	expect(UnlockCtrl.Instance.isUnlock(Trait)).toBe(false);
});

it("opens with the first tab that a badge calls to", async () => {
	// The page is closed first, because the tab to start with is chosen anew when it opens.
	const opened = async () => {
		MgrUi.Instance.closeView(UIPrefabs.PageHero.url);
		await open();
		return ["equipment", "skills"].filter((name) => content(name).active);
	};
	// Changing the count alone isn't enough: the badge has to be calculated again to take it in.
	const light = (badge: RED_DOT, count: string) => {
		vi.spyOn(counts, count).mockReturnValue(1);
		MgrRed.Instance.reCalculate(badge);
	};
	light(RED_DOT.SkillLvupCount, "calcSkillCount");
	expect(await opened()).toEqual(["skills"]);
	// The skills' badge is still lit here. Of two tabs that call, the first in order wins, so the
	// equipment comes before the skills.
	light(RED_DOT.WeaponRedCount, "calcWeaponRedCount");
	expect(await opened()).toEqual(["equipment"]);
});

it("opens with the tab that is asked for, and leaves the closing to the menu", async () => {
	MgrUi.Instance.closeView(UIPrefabs.PageHero.url);
	await open(1);
	expect([tab("skills").getComponent(Toggle)!.isChecked, content("skills").active]).toEqual([true, true]);
	// The close button only sends the event with the page's own type; whoever hears it does the
	// closing.
	const heard = hear(GlobalEvent.ClosePageView);
	game.tap(part("top/close"));
	expect(heard).toEqual([[GlobalEvent.ClosePageView, MenuToggleType.Hero]]);
});
