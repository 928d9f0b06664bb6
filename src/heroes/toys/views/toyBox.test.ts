/*
 * Plays the toy windows in a test game: prefabs, views and `MgrToy` are real, while the tables are
 * small and made up. Before each test a player is started with 15 chips and no toys; the test adds
 * toys, opens a window into the shared `view`, and taps nodes and reads labels below its `panel`.
 * Game time has to run after a tap, which `tap` sees to, so that a window it opens is there for
 * the next step.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";
import { ASSET_TYPE, COLOR_GREEN, GlobalEvent, MgrUi, PROP_TYPE, UIPrefabs } from "../../../core";
import type { TestGame } from "../../../core/testing";
import { Button, globalEvents, Label, type Node, RichText, services } from "../../../engine";
import { AnalyticsManager } from "../../../platform";
import { playerTables, startTestPlayer } from "../../../player/testing";
import type { SomeTables } from "../../../tables/testing";
import { Toast } from "../../../ui";
import { bundlesOf } from "../../../ui/testing";
import { MgrToy } from "../MgrToy";
import "./index";
import { ToyItem } from "./ToyItem";
import boxPrefabs from "./toyBox.prefab";
import { UIToyMergeView } from "./UIToyMergeView";
import receivePrefab from "./UIToyReceiveView.prefab";

const HERO = 41101;
const BALL = 5101;
const { ATK, SkillCd, CoinAdd } = PROP_TYPE;
const attribute = (name: string) => ({ base: 1, levelMax: 0, icon: "", name, desc: "" });
const tables: SomeTables = {
	prop: {
		...playerTables.prop,
		[ATK]: attribute("attack"),
		[SkillCd]: attribute("cooldown"),
		[CoinAdd]: attribute("coins"),
	},
	skill: { 24101: { id: 24101, name: "rocks" } },
	toy: Object.fromEntries(
		[2, 3, 4, 5, 6, 7].map((quality, index) => {
			// Toys 5101 to 5106 have the qualities 2 to 7. The best one merges no further; the
			// others need three toys, the one made better and two materials.
			const qualityUp = quality === 7 ? 0 : 3;
			return [
				BALL + index,
				{
					id: BALL + index,
					quality,
					heroId: HERO,
					icon: "",
					name: "ball",
					skillUp: 10 * quality,
					maxStrengLevel: 3,
					qualityUp,
				},
			];
		}),
	),
	toyStrengLevel: Object.fromEntries([1, 2, 3].map((level) => [level, { atkUp: level, hpUp: 2 * level, costNum: 10 }])),
	toyProp: {
		[ATK]: { propUp: 3, propLevelUp: 1 },
		[CoinAdd]: { propUp: 4, propLevelUp: 1 },
		[SkillCd]: { propUp: 2, propLevelUp: 1 },
	},
};

let game: TestGame;
let toys: MgrToy;
let view: Node;

beforeEach(async () => {
	game = await startTestPlayer({
		bundles: bundlesOf([...boxPrefabs, receivePrefab]),
		tables,
		save: { "user-currency": { [ASSET_TYPE.ToyChip]: "15" } },
	});
	// Makes the rolled attributes predictable, so it has to be set before toys are added.
	services.random = () => 0;
	game.app.addComponent(MgrUi);
	toys = game.app.addComponent(MgrToy);
	await toys.loadData();
});
afterEach(() => vi.restoreAllMocks());

async function open(entry: { url: string }) {
	view = (await MgrUi.Instance.openViewAsync(entry))!;
	await game.run(0.3);
}
const part = (path: string, root = view) => root.getChildByPath(`panel/${path}`)!;
const text = (path: string, root = view) => part(path, root).getComponent(Label)!.string;
/** The widget of a toy in the list. */
const widget = (toyId: number) =>
	part("toys/list/view/content").children.find((item) => item.getComponent(ToyItem)!.getToyId() === toyId)!;
const tap = async (node: Node) => {
	game.tap(node);
	await game.run(0.4);
};

describe("the box", () => {
	// Keeps the order of this list, so whichever of `equip` and `takeOff` is shown comes last.
	const offered = () =>
		["strengthen", "strengthenMost", "equip", "takeOff"].filter((name) => part(`actions/${name}`).active);

	it("has nothing to offer while it is empty", async () => {
		await open(UIPrefabs.UIToyView);
		expect([offered(), text("count"), text("details/name"), part("toys/none").active]).toEqual([[], "0/100", "", true]);
	});

	it("shows what a toy gives, and what has still to come out", async () => {
		toys.addToys([BALL + 3]);
		await open(UIPrefabs.UIToyView);
		// The template, also named `line`, lies in the same content but is inactive, so it drops
		// out here.
		const lines = part("details/board/lines/view/content").children.filter(
			({ name, active }) => name === "line" && active,
		);
		// A line holds one node for the unlocked state and one for the locked, and the active one
		// counts. Children without text, such as the lock, add nothing.
		const words = lines.map((line) => {
			const shown = line.children.find(({ active }) => active)!;
			return shown.children.flatMap(
				(child) => child.getComponent(Label)?.string ?? child.getComponent(RichText)?.string ?? [],
			);
		});
		// Toy 5104 has quality 5, so its `skillUp` is 10 * 5 = 50; 3 and 4 are the `propUp` of
		// attack and coins, and the last line is still locked.
		expect(words).toEqual([["rocksSkill Damage", "50%"], ["attack", "3%"], ["coins", "4%"], ["reach_to_unlock"]]);
		expect(lines[0]!.getChildByPath("unlockNode/desc")!.color).toBe(COLOR_GREEN);
	});

	it("strengthens, equips and takes off", async () => {
		toys.addToys([BALL, BALL]);
		await open(UIPrefabs.UIToyView);
		await tap(widget(2));
		await tap(part("actions/strengthen"));
		const strengthen = part("actions/strengthen").getComponent(Button)!;
		// One level costs 10 of the 15 chips; the 5 left don't pay for another, so the button is
		// off.
		expect([toys.getToyData(2)!.toyLevel, text("chips/amount"), strengthen.interactable]).toEqual([2, "5", false]);
		expect(text("actions/strengthenMost/cost")).toBe("0"); // the chips reach no further
		await tap(part("actions/equip"));
		expect([toys.getEquipToyId(), offered()]).toEqual([2, ["strengthen", "strengthenMost", "takeOff"]]);
		expect([1, 2].map((toyId) => widget(toyId).getChildByName("equipped")!.active)).toEqual([false, true]);
		await tap(part("actions/takeOff"));
		expect([toys.getEquipToyId(), offered().at(-1)]).toEqual([-1, "equip"]);
	});
});

describe("a merge", () => {
	// A tap on a toy opens the window that asks, and its `sure` button puts the toy into a place.
	const choose = async (...toyIds: number[]) => {
		for (const toyId of toyIds) {
			await tap(widget(toyId));
			await tap(part("sure", MgrUi.Instance.getView(UIPrefabs.UIToySelectedView.url)!));
		}
	};
	const covered = () =>
		toys
			.getAllToyData()
			.map(({ toyId }) => toyId)
			.filter((toyId) => widget(toyId).getChildByName("mask")!.active)
			.sort();
	const places = () => ["source", "first", "second"].map((name) => part(`places/${name}/toy`).active);

	beforeEach(async () => {
		// The toys get the ids 1 to 6 in this order: 1 to 4 have quality 4, 5 has quality 2, and 6
		// has quality 7 and can't be merged.
		toys.addToys([BALL + 2, BALL + 2, BALL + 2, BALL + 2, BALL, BALL + 5]);
		await open(UIPrefabs.UIToyMergeView);
	});

	it("takes toys of one quality, as many as it needs", async () => {
		expect(covered()).toEqual([6]);
		await choose(1);
		expect([covered(), places(), text("preview/board/skill/next")]).toEqual([[5, 6], [true, false, false], "50%"]);
		expect(part("preview/board/news").active).toBe(true);
		const warn = vi.spyOn(Toast, "warn");
		await tap(part("merge"));
		expect([toys.getToyCount(), warn.mock.calls]).toEqual([6, [["toy_merge_needs"]]]);
		// With all places taken, toy 4 is covered too, though its quality fits.
		await choose(2, 3);
		expect([covered(), places()]).toEqual([
			[4, 5, 6],
			[true, true, true],
		]);
	});

	it("takes no toy that doesn't fit, also when several windows ask at once", () => {
		// The event goes past covers and windows. Toys 5 and 6 differ in quality from toy 1, and
		// toy 4 comes when the places are full.
		for (const toyId of [1, 5, 6, 2, 3, 4]) globalEvents.emit(GlobalEvent.SelectToySure, toyId);
		expect(view.getComponent(UIToyMergeView)!.chooseToyIds).toEqual([1, 2, 3]);
	});

	it("makes the first one better and uses the others up", async () => {
		// Toy 3 is equipped and then used up, so nothing is equipped afterwards. Toy 1 keeps its
		// `toyId` while its `id` goes from 5103 to 5104, and 6 - 2 = 4 toys are left.
		toys.equipToy(3);
		const report = vi.spyOn(AnalyticsManager.getInstance(), "reportToyMerge");
		await choose(1, 2, 3);
		await tap(part("merge"));
		expect([toys.getToyData(1), toys.getToyCount(), toys.getEquipToyId()]).toMatchObject([
			{ id: BALL + 3, quality: 5 },
			4,
			-1,
		]);
		expect(report.mock.calls[0]![0]).toMatchObject({
			Toy_Id: BALL + 2,
			Toy_NextId: BALL + 3,
			ToyMaterial_Id: "5103,5103",
		});
		expect([places(), covered()]).toEqual([[false, false, false], [6]]);
		const news = () => MgrUi.Instance.getView(UIPrefabs.UIToyReceiveView.url);
		// The first tap leaves the window open; the second closes it.
		game.tap(news()!.getChildByName("background")!);
		await game.run(0.5);
		expect(news()).not.toBeNull();
		await tap(news()!.getChildByName("background")!);
		expect(news()).toBeNull();
	});

	it("lets go of one material, or of everything with the first toy", async () => {
		await choose(1, 2, 3);
		// A chosen toy is released without a question. The third place keeps its toy, and toy 4
		// then fills the gap.
		await tap(widget(2));
		expect(places()).toEqual([true, false, true]);
		await choose(4);
		expect(places()).toEqual([true, true, true]);
		await tap(part("places/source/toy"));
		expect([places(), covered()]).toEqual([[false, false, false], [6]]);
		// Toy 5 has another quality and is still accepted, as nothing of the old choice remains.
		await choose(5);
		expect(places()).toEqual([true, false, false]);
	});
});
