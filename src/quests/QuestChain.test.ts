/*
 * Plays the main quest chain through commits, claims, saves and debug jumps, and compares where
 * the player stands after each step. The tests share one QuestChain singleton, and `start` begins
 * a new game around it, with three small quests unless a test brings its own. Claiming a quest
 * drives most of the chain: it pays, activates the next quest and sends the events that `hear`
 * records in order.
 */
import { beforeEach, expect, it, vi } from "vitest";
import {
	GameConst,
	GlobalEvent,
	LocalStorage,
	QUEST_ACTIVE_ID,
	QUEST_STATUS,
	QUEST_TYPE,
	UnlockSysType,
} from "../core";
import { globalEvents } from "../engine";
import { neighbours, neutralNeighbours, UserData } from "../player";
import { hear } from "../player/testing";
import { QuestChain } from "./QuestChain";
import { questRow, startTestQuests, type TestQuestOptions } from "./testing";

const { DefeatEnemy, ClearStage } = QUEST_ACTIVE_ID;
const { Job, Complete, Finish } = QUEST_STATUS;
const { Chain } = QUEST_TYPE;
const SAVE = "user-chain-quest";

const quests = [
	questRow(Chain, 1, DefeatEnemy, 3),
	questRow(Chain, 2, ClearStage, 5, { isTotal: true }),
	questRow(Chain, 3, DefeatEnemy, 2),
];
const check = vi.fn();
/**
 * The options are spread last, so a test can replace the quests or add a save.
 */
const start = (options: TestQuestOptions = {}) =>
	startTestQuests({ quests, neighbours: { guide: { ...neutralNeighbours().guide, check } }, ...options });
const chain = QuestChain.Instance;
const current = () => [
	chain.chainQuestId,
	chain.getData(chain.chainQuestId)?.cur,
	chain.getData(chain.chainQuestId)?.status,
];

beforeEach(() => {
	GameConst.CHAIN_QUEST_DEFAULT_ID = 1;
	// The mock outlives a single test, and its calls are counted exactly.
	check.mockClear();
});

it("leads from quest to quest, and pays and tells of each", async () => {
	const { run } = await start();
	const heard = hear(GlobalEvent.ChainQuestStatusChange, GlobalEvent.UnlockValueChange, GlobalEvent.CompleteAllQuest);
	const changed = GlobalEvent.ChainQuestStatusChange;
	expect([current(), LocalStorage.getItem(SAVE)]).toEqual([[1, 0, Job], null]);
	// Quest 1 asks for defeated enemies, so this leaves it at 0, but the total of 7 is kept for
	// quest 2.
	globalEvents.emit(GlobalEvent.QuestCommit, ClearStage, 7);
	globalEvents.emit(GlobalEvent.QuestBatchCommit, DefeatEnemy, 3);
	await run(0.1);
	expect([current(), check.mock.calls.length]).toEqual([[1, 3, Complete], 1]);

	// the second asks for what has long been reached
	expect(chain.receive(1)).toBe(true);
	expect([current(), UserData.Instance.diams]).toEqual([[2, 7, Complete], "10"]);
	expect(LocalStorage.getItem(SAVE)).toEqual({ 2: [7, Complete] });
	// Quest 2 is reached while it is being activated, so its event comes before the two that end
	// the claim of quest 1. Taking the entries out leaves `heard` empty for the steps below.
	expect(heard.splice(0)).toEqual([
		[changed, 1],
		[changed, 2],
		[GlobalEvent.UnlockValueChange, UnlockSysType.Task, 1],
		[changed, 1],
	]);

	chain.receive(2);
	chain.complete();
	// Quest 3 has reached its target here, but the chain ends with the claim, not with the target.
	expect(chain.isCompleteAllQuest()).toBe(false);
	chain.receive(3);
	expect([current(), chain.isCompleteAllQuest()]).toEqual([[3, 2, Finish], true]);
	expect(heard).toContainEqual([GlobalEvent.CompleteAllQuest]);
});

// Quest 9 isn't in the table, so that player gets the last quest, already finished.
it.each([
	["where it stood", { 2: [4, Job] }, [2, 4, Job]],
	["at what was added behind the last quest", { 2: [5, Finish] }, [3, 0, Job]],
	["at the end, for who has gone beyond it", { 9: [5, Job] }, [3, 0, Finish]],
])("goes on %s", async (_, stored, expected) => {
	await start({ save: { [SAVE]: stored } });
	expect(current()).toEqual(expected);
	expect(neighbours.guide.check).not.toHaveBeenCalled();
});

it.each([
	["by its key, though others were put before it", { 2: "Chain pop 6" }, 3],
	["where the target has changed", { 2: "Chain pop 9" }, 3],
	["by its old place, without a key", {}, 4],
])("finds a saved quest again %s", async (_, keys, expected) => {
	// The old quest 2 can now be row 3, by its key, or row 4, by its `oldId`.
	const rows = ["Chain pop 2", "Chain level 1", "Chain pop 6", "Chain level 5"].map((key, index) =>
		questRow(Chain, index + 1, DefeatEnemy, 9, { key, ...(index === 3 && { oldId: 2 }) }),
	);
	await start({ quests: rows, save: { [SAVE]: { 2: [1, Job] }, [`${SAVE}-keys`]: keys } });
	expect(current()).toEqual([expected, 1, Job]);
	// A save written under the new ids must load to the same quest, and not be moved a second
	// time.
	chain.saveData();
	chain.load();
	expect(current()).toEqual([expected, 1, Job]);
});

it("jumps to a quest and back for the debug panel", async () => {
	await start();
	chain.gotoQuest(3);
	// The jump fills in the skipped quest 2 as reached but unclaimed. Quest 1 already has a record
	// and keeps it.
	expect([current(), chain.getData(2)?.status]).toEqual([[3, 0, Job], Complete]);
	chain.gotoQuest(1);
	expect(current()).toEqual([1, 0, Job]);
});
