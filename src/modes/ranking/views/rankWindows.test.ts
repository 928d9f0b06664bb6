/*
 * Plays the ranking's windows through with a test player, real prefabs and a clock that the tests
 * move. start builds the game and answers a function that opens the window; the tests then tap
 * buttons by their nodes and check what shows, what was paid and which windows remain. One test
 * follows a period from the first fight to the presents, the other looks at the exact moment of
 * its end.
 */
import { afterEach, expect, it, vi } from "vitest";
import { ASSET_TYPE, MgrUi, Tools, UIPrefabs } from "../../../core";
import type { Label, Node, ScrollView } from "../../../engine";
import { introduce, neighbours, RankActData, UserData } from "../../../player";
import { startTestPlayer } from "../../../player/testing";
import rewardItem from "../../../ui/items/UIRewardItem.prefab";
import { bundlesOf } from "../../../ui/testing";
import { MgrLevel } from "../../levels/MgrLevel";
import { MgrRankAct } from "../MgrRankAct";
import { DAY, fairTables, HOUR, START } from "../testing";
import itemPrefab from "./UIRankActItem.prefab";
import viewPrefab from "./UIRankActView.prefab";
import endPrefab from "./UIRankEndView.prefab";
import "..";

afterEach(() => vi.restoreAllMocks());

/** Answers what opens the ranking's window. */
async function start(now: number) {
	const contents = bundlesOf([viewPrefab, itemPrefab, endPrefab, rewardItem]);
	// The end window refers to its present cells by this path, so the common reward item is put
	// there under that name.
	contents.Game!["UI/UIPrefabs/RankAct/UIRankRewardItem"] = rewardItem;
	const game = await startTestPlayer({ now, tables: fairTables, bundles: contents });
	game.app.addComponent(MgrUi);
	const levels = game.app.addComponent(MgrLevel);
	// The levels are loaded before the ranking is added, and the ranking is introduced to its
	// neighbours before it loads its own data.
	await levels.loadData();
	const ranking = game.app.addComponent(MgrRankAct);
	introduce(neighbours, { ranking });
	ranking.initLoadData();
	const open = async (): Promise<Node> => {
		ranking.openRankActView(1);
		// Opening is not awaited, so the game runs for half a second before the window is looked
		// up.
		await game.run(0.5);
		return MgrUi.Instance.getView(UIPrefabs.UIRankActView.url)!;
	};
	return { game, levels, ranking, open };
}

/**
 * Hidden entries stay in the tree, so only the active ones count as offered.
 */
const entriesOf = (view: Node) => view.getChildByPath("panel/foot/entries")!.children.filter(({ active }) => active);

it("the ranking leads into fights as long as it runs, and to its presents when it is over", async () => {
	const { game, levels, ranking, open } = await start(START + HOUR);
	// The fight itself never starts; the spy only counts the attempts.
	const enter = vi.spyOn(levels, "enterBossLevel").mockResolvedValue(true);
	let view = await open();
	const entries = () => entriesOf(view);
	const names = () => entries().map(({ name }) => name);
	const rows = view.getChildByPath("panel/list/view/content")!.children;
	// The player still has tickets, so the ticket is the one way in. He stands last of the ten.
	expect([rows.length, names()]).toEqual([10, ["ticket"]]);
	expect(rows.at(-1)!.getChildByName("name")!.getComponent<Label>("Label")!.string).toBe("Player");

	// Spends the tickets while the window is open, to see the buttons change without opening it
	// anew.
	UserData.Instance.subItem(ASSET_TYPE.RankTicket, 2);
	await game.run(0.1);
	expect(names()).toEqual(["diamonds", "video"]);
	game.tap(entries()[0]!);
	expect(enter).not.toHaveBeenCalled(); // too poor
	UserData.Instance.addItem(ASSET_TYPE.Diamond, 100);
	game.tap(entries()[0]!);
	await game.run(0.5);
	// The 100 diamonds are gone after one entry, and the ranking is noted as the one being fought
	// for. The tap that failed before has left no trace.
	expect([enter.mock.calls.length, UserData.Instance.diams, ranking.getCurBattleRankId()]).toEqual([1, "0", 1]);
	expect(MgrUi.Instance.getView(UIPrefabs.UIRankActView.url)).toBeNull();

	// 900 points take the player from the last place to the first once the list is sorted again.
	ranking.addPoints(1, ranking.getMyRank(1), 900);
	ranking.sortPlayers(1);
	view = await open();
	const list = view.getChildByPath("panel/list")!.getComponent<ScrollView>("ScrollView")!;
	// The list could scroll but rests at the top, since the player's own row is the first.
	expect([list.getMaxScrollOffset().y > 0, list.getScrollOffset().y]).toEqual([true, 0]); // the player leads it
	Tools.runningTime += 7 * DAY;
	// A little longer than a second, so the window's own clock ticks at least once after the jump
	// of seven days.
	await game.run(1.1);
	expect([names(), view.getChildByPath("panel/close")!.active]).toEqual([["settle"], false]);
	game.tap(entries()[0]!);
	await game.run(0.5);
	expect(view.getChildByPath("panel/close")!.active).toBe(true); // the presents may not show on a bad line
	const end = MgrUi.Instance.getView(UIPrefabs.UIRankEndView.url)!;
	expect(end.getChildByPath("panel/presents/row")!.children).toHaveLength(2);
	// The diamonds stood at 0, so the 30 come from the presents. The ranking already holds the
	// next league, before the end window is closed.
	expect([UserData.Instance.diams, RankActData.Instance.getData(1).rankType]).toEqual(["30", 2]);
	game.tap(end.getChildByPath("panel/close")!);
	await game.run(0.5);
	expect(MgrUi.Instance.getView(UIPrefabs.UIRankActView.url)).toBeNull();
});

it("the ranking is over at its hour, also when the clocks have changed since the first one", async () => {
	// Starts ten seconds before the end of the 26th week, about half a year on, and runs for
	// eleven, so the end falls while the window is open.
	const { game, open } = await start(START + 26 * 7 * DAY - 10_000);
	const view = await open();
	const names = () => entriesOf(view).map(({ name }) => name);
	const before = names();
	await game.run(11, 0.1);
	expect([before, names()]).toEqual([["ticket"], ["settle"]]);
});
