/*
 * Taps through the quest bar as a player would and compares its texts, its done mark and the pages
 * it asks for. Both tests build the bar from its real prefab layout on a running test game, with
 * quests committed through global events. After a commit the game runs for a moment before the bar
 * is read or tapped.
 */
import { beforeEach, expect, it } from "vitest";
import { GameConst, GlobalEvent, MenuToggleType, QUEST_ACTIVE_ID, QUEST_TYPE, UNLOCKSYS_ID } from "../../core";
import { globalEvents, instantiate, type Label, type Node, Prefab, touch } from "../../engine";
import { prefab } from "../../engine/prefab";
import { UnlockData, UserData } from "../../player";
import { hear } from "../../player/testing";
import { QuestChain } from "../QuestChain";
import { questRow, startTestQuests } from "../testing";
import "./UIQuestChain";
import { questBar } from "./questBar";

const { Chain } = QUEST_TYPE;
const { DefeatEnemy, ClearStage, ClearGold } = QUEST_ACTIVE_ID;

beforeEach(() => {
	// The bar's numbers count from this id, and a new player starts at it.
	GameConst.CHAIN_QUEST_DEFAULT_ID = 1;
});

const makeBar = (): Node => instantiate(new Prefab(prefab("Game", "bar", questBar("bar", { width: 500 })).root));

it("the bar shows each quest and its progress, pays on a tap, leads to where it is done, and goes after the last", async () => {
	const game = await startTestQuests({
		quests: [
			questRow(Chain, 1, DefeatEnemy, 3),
			questRow(Chain, 2, ClearStage, 5, { isTotal: true }),
			questRow(Chain, 3, ClearGold, 1),
		],
	});
	const bar = makeBar();
	game.canvas.addChild(bar);
	const texts = () => ["title", "text"].map((name) => bar.getChildByName(name)!.getComponent<Label>("Label")!.string);
	const pages = hear(GlobalEvent.ShowPageView);
	const done = bar.getChildByName("done")!;
	expect([texts(), done.active]).toEqual([["title_quest 1", "quest 1(0/3)"], false]);

	globalEvents.emit(GlobalEvent.QuestBatchCommit, DefeatEnemy, 3);
	await game.run(0.1);
	expect([texts()[1], done.active]).toEqual(["quest 1(3/3)", true]);
	game.tap(bar);
	// One tap both pays quest 1 and shows quest 2. That one asks for a level, so its text carries
	// no count.
	expect([texts(), done.active]).toEqual([["title_quest 2", "quest 2"], false]);

	globalEvents.emit(GlobalEvent.QuestCommit, ClearStage, 5);
	await game.run(0.1);
	game.tap(bar);
	// The tap before claimed quest 2, so this one meets the running quest 3, which can't be done
	// yet and opens no page.
	game.tap(bar); // the vault is still closed
	UnlockData.Instance.unlock(UNLOCKSYS_ID.BossRush);
	UnlockData.Instance.unlock(UNLOCKSYS_ID.GoldRush);
	// Opening the systems leads nowhere by itself; it takes the next tap.
	expect(pages).toEqual([]);
	game.tap(bar);
	expect(pages).toEqual([[GlobalEvent.ShowPageView, MenuToggleType.Battle]]);

	globalEvents.emit(GlobalEvent.QuestCommit, ClearGold, 1);
	await game.run(0.1);
	game.tap(bar);
	await game.run(1);
	// Three quests at 10 diamonds each make 30, and the bar is gone after the last claim.
	expect([bar.active, UserData.Instance.diams]).toEqual([false, "30"]);
});

it("quick taps take one reward after another, and don't lead away to the next quest", async () => {
	// Targets 1, 2 and 3 are totals of the same activity, so a single commit of 3 is enough for
	// the first three quests, one after another. Quest 4 asks for something else and stays open.
	const game = await startTestQuests({
		quests: [1, 2, 3, 4].map((id) => questRow(Chain, id, id < 4 ? ClearStage : ClearGold, id, { isTotal: true })),
	});
	// Quest 4 could now be done, so a stray tap on it would really ask for a page.
	for (const system of [UNLOCKSYS_ID.BossRush, UNLOCKSYS_ID.GoldRush]) UnlockData.Instance.unlock(system);
	const bar = makeBar();
	game.canvas.addChild(bar);
	const pages = hear(GlobalEvent.ShowPageView);
	globalEvents.emit(GlobalEvent.QuestCommit, ClearStage, 3);
	await game.run(0.1);
	// Six taps, 0.2 seconds apart: three claim rewards, and the other three land on the running
	// quest 4 and must be ignored.
	for (let tap = 0; tap < 6; tap++) {
		touch.begin(1, 0, 0);
		await game.run(0.05);
		touch.end(1);
		await game.run(0.15);
	}
	expect([QuestChain.Instance.chainQuestId, pages]).toEqual([4, []]);
});
