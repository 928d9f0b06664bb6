/*
 * Opens the page of the mine and the research view in a test game and checks them through their
 * labels, taps and passing time. open() sets the clock, the stocks and the research levels for
 * each test, and hands back the view together with helpers such as run and tap. Nodes are found by
 * path, so renaming one in a prefab breaks these tests too.
 */
import { afterEach, describe, expect, it, vi } from "vitest";
import { ASSET_TYPE, GlobalEvent, MgrUi, UIPrefabs, UNLOCKSYS_ID } from "../../core";
import { globalEvents, type Label, type Node, type ScrollView } from "../../engine";
import { UserData } from "../../player";
import { Toast } from "../../ui";
import { bundlesOf } from "../../ui/testing";
import { MgrMineResearch } from "../MgrMineResearch";
import { MINE_RESEARCH_STATUS } from "../research";
import { startTestMine } from "../testing";
import pagePrefab from "./UIMinePageView.prefab";
import researchPrefabs from "./UIMineResearchView.prefab";

/**
 * A fixed start, so that countdowns come out the same on each run.
 */
const NOW = new Date(2024, 4, 1, 10).getTime();

/**
 * Ten diamonds are always in the purse, while cubes and research levels are up to the test. The
 * texts in the table are patterns: a value of 10 reads "+10".
 */
async function open(url: keyof typeof UIPrefabs, cubes = 30, researches: Record<number, object> = {}) {
	const { app, ...game } = await startTestMine({
		now: NOW,
		bundles: bundlesOf([pagePrefab, ...researchPrefabs]),
		save: {
			"user-currency": { [ASSET_TYPE.MineCube]: String(cubes), [ASSET_TYPE.Diamond]: "10" },
			"user-unlock-data": { [UNLOCKSYS_ID.Mine]: 1 },
			"mine-research-level-data": researches,
		},
		tables: { prop: { 102: { desc: "+%{value}" }, 103: { desc: "+%{value}" }, 101: { desc: "+%{value}" } } },
	});
	const view = (await MgrUi.Instance.openViewAsync(UIPrefabs[url] as { url: string }))!;
	await game.run(0.5);
	return { ...game, view };
}

/**
 * Throws when the path leads nowhere, so a missing node cannot pass for an empty text.
 */
const textAt = (root: Node, path: string) => root.getChildByPath(path)!.getComponent<Label>("Label")!.string;

afterEach(() => vi.restoreAllMocks());

describe("the page of the mine", () => {
	const DOORS = "body/sheet/doors/view/content";

	it("shows the stocks", async () => {
		const { view } = await open("PageMine", 0);
		const counts = () => ["cubes", "pickaxes"].map((stock) => textAt(view, `${DOORS}/dig/${stock}/amount`));
		expect(counts()).toEqual(["x0", "x100"]);
		// No frame is run after this, so the label has to follow the change at once.
		UserData.Instance.addItem(ASSET_TYPE.MineCube, 7);
		expect(counts()).toEqual(["x7", "x100"]);
	});

	it("begins with its first door each time", async () => {
		const { view, run } = await open("PageMine");
		const doors = view.getChildByPath("body/sheet/doors")!.getComponent<ScrollView>("ScrollView")!;
		doors.content!.getChildByName("dig")!.height = 5000; // more than the screen holds
		await run(0.1);
		doors.scrollToBottom();
		await run(0.1);
		// Shows that the page had really left its top; otherwise the last check would prove
		// nothing.
		expect(doors.getScrollOffset().y).toBeGreaterThan(0);
		// Off and on again stands for leaving the page and coming back, since both run its disable
		// and enable code.
		view.active = false;
		view.active = true;
		await run(0.1);
		expect(doors.getScrollOffset().y).toBeCloseTo(0);
	});
});

describe("research", () => {
	const PANEL = "body/sheet/info";

	it("goes from the first lamp to a finished level", async () => {
		const { view, run, tap } = await open("MineResearchView");
		const tree = view.getChildByPath("body/sheet/tree/view/content")!;
		const places = tree.children.filter((node) => node.name === "UIMineResearchItem").map(({ x, y }) => [x, y]);
		expect(places).toEqual([
			[100, -300],
			[-100, -300],
			[0, -100],
		]);
		expect([textAt(view, `${PANEL}/item/progress/text`), textAt(view, `${PANEL}/next/desc`)]).toEqual(["0/2", "+10"]);
		tap(view.getChildByPath(`${PANEL}/start`)!);
		// A little more than a second, so the countdown has visibly begun: it reads 59 seconds.
		await run(1.3);
		const upgrading = view.getChildByPath(`${PANEL}/upgrading`)!;
		expect([upgrading.active, textAt(upgrading, "card/time")]).toEqual([true, "00:00:59"]);
		// Finishing at once costs all ten diamonds, so the stock below reads "0", which is a
		// string.
		tap(upgrading.getChildByPath("card/finish")!);
		await run(0.5);
		const popup = MgrUi.Instance.getView(UIPrefabs.MineResearchComplete.url)!;
		expect([upgrading.active, textAt(popup, "panel/desc"), UserData.Instance.diams]).toEqual([false, "+10", "0"]);
		tap(popup.getChildByPath("panel/ok")!);
		await run(0.5);
		expect([popup.parent, textAt(view, `${PANEL}/item/progress/text`)]).toEqual([null, "1/2"]);
	});

	it("begins nothing, without a word, until the one under way is finished", async () => {
		const { view, run, tap } = await open("MineResearchView", 30, {
			1: { id: 1, level: 1, status: MINE_RESEARCH_STATUS.Open },
			2: { id: 2, level: 0, status: MINE_RESEARCH_STATUS.Open },
		});
		const warn = vi.spyOn(Toast, "warn");
		// Puts research 2 under way through the manager, before the view is asked to start another
		// one.
		MgrMineResearch.Instance.lvup(2);
		const tree = view.getChildByPath("body/sheet/tree/view/content")!;
		// The last item in the tree is research 1, as the final check confirms.
		tap(tree.children.findLast((node) => node.name === "UIMineResearchItem")!);
		const start = view.getChildByPath(`${PANEL}/start`)!;
		tap(start);
		expect([MgrMineResearch.Instance.currUpgradingId, warn.mock.calls]).toEqual([2, []]);
		// Long enough for research 2 to become ready; its message has to be confirmed before the
		// next one can start.
		await run(61, 0.1);
		tap(MgrUi.Instance.getView(UIPrefabs.MineResearchComplete.url)!.getChildByPath("panel/ok")!);
		await run(0.5);
		tap(start);
		expect(MgrMineResearch.Instance.currUpgradingId).toBe(1);
	});

	it("presents what has become ready while nobody looked", async () => {
		const { view, run } = await open("MineResearchView");
		// Starts the research without a tap, right before the view is taken away.
		MgrMineResearch.Instance.lvup(1);
		view.emit("remove", view);
		await run(61, 0.1);
		// The time is up, yet no message has opened by itself; it comes when the research view is
		// opened again.
		expect(MgrUi.Instance.getView(UIPrefabs.MineResearchComplete.url)).toBeNull();
		await MgrUi.Instance.openViewAsync(UIPrefabs.MineResearchView);
		await run(0.5);
		expect(MgrUi.Instance.getView(UIPrefabs.MineResearchComplete.url)).not.toBeNull();
		globalEvents.emit(GlobalEvent.CloseAllView);
	});
});
