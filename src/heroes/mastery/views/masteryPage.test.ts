/*
 * Runs the mastery page, built from its prefabs, in a test game with small tables, and checks what
 * the nodes, texts, buttons and the guide's hand show. Before each test the managers are loaded
 * and the page is opened with 3 points; the tests then reach its nodes by path through part() and
 * read labels through text(). Learning and reopening are followed by a moment of game time before
 * the page is read.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { ASSET_TYPE, COLOR_GRAY, COLOR_RED, COLOR_WHITE, GuidePlace, MgrUi, PROP_TYPE } from "../../../core";
import type { TestGame } from "../../../core/testing";
import { Label, type Node } from "../../../engine";
import { HeroData, neighbours, UserData } from "../../../player";
import { playerTables, startTestPlayer } from "../../../player/testing";
import { Toast } from "../../../ui";
import { bundlesOf } from "../../../ui/testing";
import { MgrHero } from "../../MgrHero";
import { MgrBreakMastery } from "../MgrBreakMastery";
import { MgrMastery } from "../MgrMastery";
import "./index";
import prefabs from "./masteryPage.prefab";

const node = { icon: "", propType: [PROP_TYPE.ATK], propAdd: [2], maxLevel: 2, costSp: 1 };
/**
 * Node 1 leads to 2 and 3. Its two levels at 1 point use up 2 of the 3 points: then node 2 is
 * within reach and node 3, at 9, is not.
 */
const tree = {
	1: { ...node, id: 1, layer: 1, pre: [] },
	2: { ...node, id: 2, layer: 2, pre: [1] },
	3: { ...node, id: 3, layer: 2, pre: [1], costSp: 9 },
};

let game: TestGame;
let page: Node;

const part = (path: string) => page.getChildByPath(path)!;
const text = (path: string) => part(path).getComponent(Label)!.string;
/**
 * The page keeps its children last first; reversed, they stand as in the table, so nodes()[2] is
 * node 3.
 */
const nodes = () => [...part("candle/tree/view/content/nodes").children].reverse();
const learn = async () => {
	game.tap(part("candle/info/panel/enhance"));
	await game.run(0.1);
};

beforeEach(async () => {
	const prop = { ...playerTables.prop, [PROP_TYPE.ATK]: { base: 1, levelMax: 0, icon: "", desc: "+%{value}" } };
	game = await startTestPlayer({
		bundles: bundlesOf(prefabs),
		tables: { prop, Mastery: tree, breakMastery: { 1: { ...tree[1], propFirst: 2 } } },
		save: { "user-currency": { [ASSET_TYPE.Sp]: "3" } },
	});
	const { app } = game;
	const managers = [app.addComponent(MgrMastery), app.addComponent(MgrBreakMastery), app.addComponent(MgrHero)];
	for (const manager of managers) await manager.loadData();
	app.addComponent(MgrUi);
	page = (await MgrUi.Instance.openViewAsync({ url: "UI/UIPrefabs/HeroView/UIMasteryMainView" }))!;
	await game.run(0.1);
});
afterEach(() => vi.restoreAllMocks());

it("the tree grows upwards in centred layers, and its first node is chosen", () => {
	expect(nodes().map(({ x, y }) => [x, y])).toEqual([
		[0, 160],
		[-80, 320],
		[80, 320],
	]);
	expect([text("candle/info/panel/now"), part("candle/info/panel/next").active]).toEqual(["+2", false]);
});

it("learning raises a node, tells of the next level, and opens what comes after", async () => {
	// Colours of the links to nodes 2 and 3; the first node is left out, having nothing before it.
	const lines = () =>
		nodes()
			.slice(1)
			.map((item) => item.children[0]!.getChildByName("core")!.color);
	await learn();
	expect([text("candle/info/panel/now"), text("candle/info/panel/next/text")]).toEqual(["+2", "+4"]);
	expect([text("candle/upper/points/amount"), lines()]).toEqual(["2", [COLOR_GRAY, COLOR_GRAY]]);
	await learn();
	expect([text("candle/info/panel/now"), part("candle/info/panel/next").active]).toEqual(["+4", false]);
	expect([part("candle/info/panel/enhance").active, lines()]).toEqual([false, [COLOR_WHITE, COLOR_WHITE]]);
	game.tap(nodes()[2]!);
	expect(part("candle/info/panel/enhance/price").color).toBe(COLOR_RED);
	// 1 point is left, so 8 more make exactly the 9 that node 3 costs.
	UserData.Instance.addItem(ASSET_TYPE.Sp, 8);
	await game.run(0.1);
	expect(part("candle/info/panel/enhance/price").color).toBe(COLOR_WHITE);
});

it("opens where the points would do for something", async () => {
	// Shows the same page again, so that it chooses its tree and node anew.
	const reopen = async () => {
		page.active = false;
		page.active = true;
		await game.run(0.1);
	};
	// Without a hero past his first break the lantern would stay locked, and the last step could
	// not end there.
	Object.assign(HeroData.Instance.getData(41101)!, { level: 101, breakNums: 1 });
	await learn();
	await learn();
	await reopen();
	expect(text("candle/info/panel/now")).toBe("+2"); // of the second node, at one point
	await learn();
	UserData.Instance.addItem(ASSET_TYPE.Break_SP, 1);
	await reopen();
	expect(["candle", "lantern"].filter((name) => part(name).active)).toEqual(["lantern"]);
});

it("the hand goes on to the next node that the points do for, and then to the button", async () => {
	const pointAt = vi.spyOn(neighbours.guide, "pointAt");
	const place = () => pointAt.mock.calls.findLast(([id]) => id === GuidePlace.LearnMastery)![1];
	await learn();
	// Node 1 has one level to go, so the hand stays with the button; once it is full, the point
	// left over leads to node 2.
	expect(place().name).toBe("enhance");
	await learn();
	expect(place()).toBe(nodes()[1]);
	game.tap(place());
	expect(place().name).toBe("enhance");
});

it("the second tree waits for a hero beyond his first break", async () => {
	const tip = vi.spyOn(Toast, "tip");
	const shown = () => ["candle", "lantern"].filter((name) => part(name).active);
	game.tap(part("choice/lock"));
	expect([shown(), tip.mock.calls]).toEqual([["candle"], [["Hero NoBreak"]]]);
	// Set directly on the data, which is why the page is hidden and shown again before the lantern
	// is tapped.
	Object.assign(HeroData.Instance.getData(41101)!, { level: 101, breakNums: 1 });
	page.active = false;
	page.active = true;
	await game.run(0.1);
	game.tap(part("choice/lantern"));
	expect(shown()).toEqual(["lantern"]);
	// A second tap on the chosen tree must not switch it off.
	game.tap(part("choice/lantern"));
	game.tap(part("choice/candle"));
	expect(shown()).toEqual(["candle"]);
});
