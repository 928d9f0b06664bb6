/*
 * Plays the trait page and its two windows in a test game, by taps on the real prefabs and a look
 * at texts, colours and points. Before each test, open starts a game with 20 points and no saved
 * slots; a test that needs others calls it again, which replaces both game and page. The small
 * helpers find nodes by path under the current page.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { ASSET_TYPE, COLOR_RED, COLOR_WHITE, MgrUi, PROP_TYPE, UIPrefabs } from "../../../core";
import type { TestGame } from "../../../core/testing";
import { Button, Label, type Node } from "../../../engine";
import { MgrAds } from "../../../platform";
import { TraitData, UserData } from "../../../player";
import { playerTables, startTestPlayer } from "../../../player/testing";
import { Alert, Toast } from "../../../ui";
import { bundlesOf } from "../../../ui/testing";
import { MgrTrait } from "../MgrTrait";
import "./index";
import prefabs from "./traitPage.prefab";

const { ATK, HP } = PROP_TYPE;
const { Tailt } = ASSET_TYPE;
/**
 * The description has a place for the value, so that health with 14 reads "health 14" on screen.
 */
const attribute = (name: string) => ({ base: 1, levelMax: 0, icon: "", name, desc: `${name} %{value}` });
/**
 * The price grows with the slots kept: 10 for none, 15 for one. Five kept have no entry, and the
 * page then shows 0. The two rates add up to 1,000,000, the whole.
 */
const tables = {
	prop: { ...playerTables.prop, [ATK]: attribute("attack"), [HP]: attribute("health") },
	trait: {
		101: { id: 101, quality: 1, propType: ATK, propAdd: 1 },
		701: { id: 701, quality: 7, propType: HP, propAdd: 14 },
	},
	traitLevel: { 1: { quality: 1, rate: 995_000 }, 7: { quality: 7, rate: 5_000 } },
	traitKind: { 1: { kind: 1, name: "Wick", prop: HP }, 2: { kind: 2, name: "Wax", prop: ATK } },
	traitComb: { 1: { id: 1, kind: 1, count: 2, value: 5 }, 2: { id: 2, kind: 1, count: 3, value: 15 } },
	traitCost: { 0: { cost: 10 }, 1: { cost: 15 }, 2: { cost: 25 }, 3: { cost: 45 }, 4: { cost: 80 } },
};
const slot = (id: number, kind: number, lock = false) => ({ id, kind, lock });

let game: TestGame;
let page: Node;

/**
 * Leaving slots out leaves their key out of the save, so that the page begins with five empty
 * ones.
 */
async function open(points: number, slots?: readonly ReturnType<typeof slot>[]) {
	game = await startTestPlayer({
		bundles: bundlesOf(prefabs),
		tables,
		save: { "user-currency": { [Tailt]: String(points) }, ...(slots && { "user-trait-datas": slots }) },
	});
	game.app.addComponent(MgrUi);
	game.app.addComponent(MgrAds);
	const manager = game.app.addComponent(MgrTrait);
	await manager.loadData();
	manager.initLoadData();
	UserData.Instance.setItem(Tailt, points);
	page = (await MgrUi.Instance.openViewAsync({ url: "UI/UIPrefabs/HeroView/UITraitView" }))!;
	await game.run(0.1);
}
beforeEach(() => open(20));
afterEach(() => vi.restoreAllMocks());

/**
 * The default root is read at each call, so it follows a page that is opened anew.
 */
const part = (path: string, root = page) => root.getChildByPath(path)!;
const text = (path: string, root = page) => part(path, root).getComponent(Label)!.string;
const traits = () => part("slots").children.map((item) => text("desc", item));
const price = () => [text("foot/roll/price"), part("foot/roll/price").color];

it("a roll fills the slots; those that are kept make the next one dearer", async () => {
	expect([traits(), price()]).toEqual([Array(5).fill("Empty"), ["10", COLOR_WHITE]]);
	// Pinned, so that no question can come between the taps and the roll.
	vi.spyOn(MgrTrait.Instance, "isPreciousAtRisk").mockReturnValue(false);
	await game.doubleTap(part("foot/roll"));
	await game.run(1);
	expect(traits()).not.toContain("Empty");
	expect(UserData.Instance.getItem(Tailt)).toBe("10"); // two quick taps roll once
	await game.doubleTap(part("slots").children[1]!);
	// One slot kept makes the price 15, red because 10 points are left. The double tap has to
	// count as one, or the lock would be off again.
	expect([price(), TraitData.Instance.getSlotData(1).lock]).toEqual([["15", COLOR_RED], true]);
});

it("rolls nothing while all are kept, and says nothing", async () => {
	await open(
		100,
		[1, 1, 1, 2, 2].map((kind) => slot(101, kind, true)),
	);
	const warn = vi.spyOn(Toast, "warn").mockReturnValue(undefined);
	game.tap(part("foot/roll"));
	expect([price(), warn.mock.calls, UserData.Instance.getItem(Tailt)]).toEqual([["0", COLOR_WHITE], [], "100"]);
	// Freeing one slot leaves four kept, at a price of 80 out of 100 points, so the button opens.
	game.tap(part("slots").children[0]!);
	await game.run(0.1);
	expect(part("foot/roll").getComponent(Button)!.interactable).toBe(true);
});

it("asks before a precious trait is rolled away", async () => {
	// The grade 7 trait in the first slot is not locked, so a roll would lose it.
	await open(100, [slot(701, 1), slot(101, 1), slot(101, 1), slot(101, 2), slot(101, 2)]);
	const question = { cancel: vi.fn(), confirm: vi.fn() };
	const ask = vi.spyOn(Alert, "open").mockReturnValue(question as never);
	game.tap(part("foot/roll"));
	expect([ask.mock.calls, UserData.Instance.getItem(Tailt)]).toEqual([[["trait change tips"]], "100"]);
	// The callback given to confirm does the roll; until it runs, the points stay at 100.
	question.confirm.mock.calls[0]![0]();
	expect(UserData.Instance.getItem(Tailt)).toBe("90");
});

// The bound itself still gets the offer; one point more does not.
it.each([
	[25, true],
	[26, false],
])("with %i points left, a video is offered: %j", async (points, isOffered) => {
	await open(points);
	expect(part("head/video").active).toBe(isOffered);
});

it("the windows tell what sets give, and how often each grade comes", async () => {
	// Three slots of kind 1 reach its second step, one of kind 2 reaches none, and the last slot
	// is empty.
	await open(0, [slot(101, 1), slot(101, 1), slot(101, 1), slot(101, 2), slot(-1, -1)]);
	game.tap(part("head/sets"));
	await game.run(0.3);
	const [wick, wax] = part("panel/sets", MgrUi.Instance.getView(UIPrefabs.TraitSetEffectView.url)!).children;
	const steps = part("steps", wick).getComponentsInChildren(Label);
	expect(steps.map(({ string, node }) => [string, node.color])).toEqual([
		["(2) health 5", COLOR_WHITE],
		["(3) health 15", "#FFAE00"],
	]);
	expect([text("level", wick), text("level", wax)]).toEqual(["LV 2", "LV 0"]);
	MgrUi.Instance.closeView(UIPrefabs.TraitSetEffectView.url);
	game.tap(part("head/rules"));
	await game.run(0.3);
	const lines = part("panel/list/view/content", MgrUi.Instance.getView(UIPrefabs.TraitRuleView.url)!).children;
	// Headings are copies of the title node and carry its name; the other lines hold their text in
	// desc.
	const words = lines.map((line) => (line.name === "title" ? line : part("desc", line)).getComponent(Label)!.string);
	// Grades run from the highest down: 5,000 / 10,000 is 0.5 percent.
	expect(words).toEqual([
		"Acquisition probability by grade",
		"0.5000%",
		"99.5000%",
		"attack",
		"attack 1",
		"health",
		"health 14",
	]);
});
