/*
 * Puts the hud on the canvas of a test game and checks what stands around the battle: buttons that
 * come and go with their systems, the popups of a start, filming, tips and blessings. Each test
 * calls start with the save it needs, and spies that must work from the first moment are set
 * before that call, since the hud asks for channel, popups and tips as soon as it is shown. Time
 * is moved by running the game, or by adding to Tools.runningTime for long spans.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";
import { MgrAlchemy } from "../../alchemy";
import { BattleWorld } from "../../battle";
import { GameConst, GlobalEvent, LocalStorage, MgrUi, Tools, UIPrefabs, UNLOCKSYS_ID, UnlockSysType } from "../../core";
import type { TestGame } from "../../core/testing";
import {
	type Component,
	globalEvents,
	instantiate,
	type Node,
	Prefab,
	Sprite,
	storage,
	view,
	Widget,
} from "../../engine";
import { node, prefab } from "../../engine/prefab";
import { MgrRoulette, MgrSevenChallenge } from "../../events";
import { MgrBreakMastery, MgrHero } from "../../heroes";
import { BattleNormal, MgrLevel, MgrRankAct } from "../../modes";
import { ChannelManager, ChannelType, MgrAds, SdkBridge, VIDEO_STATE } from "../../platform";
import { BlessData, MgrObtain, RankActData, UserData } from "../../player";
import { startTestPlayer, withoutHelps } from "../../player/testing";
import { MgrQuest } from "../../quests";
import { GlobalNotify } from "../../ui";
import letterPrefab from "../../ui/rewards/UIAssetCompensation.prefab";
import rewardPrefab from "../../ui/rewards/UIAssetReceiveItem.prefab";
import { bundlesOf } from "../../ui/testing";
import blessingPrefabs from "../blessings/blessings.prefab";
import giftPrefab from "../rewards/UIReturnGift.prefab";
import { hud } from "./hud";
import recordPrefab from "./recordButton.prefab";

/**
 * In seconds, as game.run counts; dates need a further factor of 1000.
 */
const MINUTE = 60;
/**
 * Seven in the morning, local time, so 17 hours later a new day begins. The challenge's test
 * relies on this.
 */
const NOW = new Date(2024, 4, 1, 7).getTime();
const screen = prefab("Game", "hud", hud("hud"));
const idleView = prefab("Game", UIPrefabs.IdleChestView.url, node("idle", {}, [], [node("content")]));
const { Bless, Task, Hangup, Rank, SevenChallenge } = UNLOCKSYS_ID;

let game: TestGame;
let root: Node;

const button = (path: string) => root.getChildByPath(path)!;
const idleChest = () => button("top/right/idle").active;

/**
 * Starts a fresh game from the given save. A test may call it again to play a later visit, and
 * `game` and `root` then point to the new one.
 */
async function start(save: Record<string, unknown> = {}): Promise<void> {
	game = await startTestPlayer({
		now: NOW,
		bundles: bundlesOf(
			[screen, idleView, letterPrefab, rewardPrefab, giftPrefab, recordPrefab, ...blessingPrefabs].flat(),
		),
		save,
		tables: {
			levelUnlock: { 1: { type: Bless, unlockType: UnlockSysType.Level, unlockValue: 15 } },
			level: { 1: { obtain: "30", obtainGearRate: 0, obtainWidget: [] } },
			blessType: { 1: { type: 1, name: "bless_1", desc: "", icon: "" } },
			blessLevel: { 1: { 1: { exp: 1, addition: 50 } } },
		},
	});
	const managers = [MgrUi, MgrAds, MgrHero, MgrBreakMastery, MgrAlchemy, MgrQuest, MgrRoulette, MgrSevenChallenge];
	for (const manager of managers) game.app.addComponent<Component>(manager);
	// The popups of a start pause the battle, so the world needs these two methods and nothing
	// else here.
	BattleWorld.Instance = { pause: vi.fn(), resume: vi.fn() } as never;
	// The hud comes last: on joining the canvas it asks the managers' instances which buttons to
	// show and queues the popups. The half second lets buttons and popups that load asynchronously
	// arrive.
	root = instantiate(new Prefab(screen.root, "Game"));
	game.canvas.addChild(root);
	await game.run(0.5);
}
beforeEach(withoutHelps);
afterEach(() => vi.restoreAllMocks());

it("shows a feature's button from its opening on", async () => {
	await start({ "user-unlock-data": { [Task]: 1 } });
	const blessing = button("top/left/blessing");
	expect([blessing.active, button("top/left/quests").active]).toEqual([false, true]);
	// The table opens Bless at level 15. The event runs through to the button at once, which is
	// why it is checked before any frame has passed.
	globalEvents.emit(GlobalEvent.UnlockValueChange, UnlockSysType.Level, 15);
	expect(blessing.active).toBe(true);
	await game.run(0.1);
	game.tap(blessing);
	await game.run(0.2);
	expect(MgrUi.Instance.getView(UIPrefabs.BlessPropView.url)).not.toBeNull();
});

it.each([
	["its first fight", false],
	["its presents when it is over", true],
])("who is new at the fair is led to %s", async (_, isOver) => {
	await start({ "user-unlock-data": { [Rank]: 1 } });
	const [fight, look] = [vi.fn(), vi.fn()];
	// A bossLevel of 0 marks a player who hasn't fought at the fair yet. What decides then is
	// checkRandEnd: false leads to the fight, true to the view.
	vi.spyOn(RankActData.Instance, "getData").mockReturnValue({ bossLevel: 0 } as never);
	MgrLevel.Instance = { enterBossLevel: fight } as never;
	MgrRankAct.Instance = {
		checkRandEnd: () => isOver,
		openRankActView: look,
		// openRanking calls these two on its way, so they must exist even though nothing is
		// checked about them.
		setCurBattleRankId() {},
		reportRankOpen() {},
	} as never;
	game.tap(button("top/right/ranking"));
	expect([fight, look].map((way) => way.mock.calls.length)).toEqual(isOver ? [0, 1] : [1, 0]);
});

it("takes the challenge's button away when its last day is over", async () => {
	// toDateString drops the time of day, so the challenge counts from midnight. Going back one
	// day less than its length makes today its last day.
	const first = new Date(NOW - (GameConst.SEVENCHALLENGE_LAST_TIME - 1) * 24 * MINUTE * MINUTE * 1000).toDateString();
	await start({ "user-unlock-data": { [SevenChallenge]: 1 }, "user-seven-chanllenge-open-time": first });
	const challenge = button("top/right/challenge");
	expect(challenge.active).toBe(true);
	// From seven in the morning, 17 hours lead exactly to midnight. The short run afterwards lets
	// the hud notice the new day.
	Tools.runningTime += 17 * MINUTE * MINUTE * 1000;
	await game.run(0.1);
	expect(challenge.active).toBe(false);
});

describe("the idle chest", () => {
	// A save whose idle income was last collected so many minutes before NOW. Hangup has to be
	// open as well, because the button needs both the system and a full chest.
	const after = (minutes: number) => ({
		"user-unlock-data": { [Hangup]: 1 },
		obtain_info: { receivedTime: new Date(NOW - minutes * MINUTE * 1000).toISOString() },
	});

	it("comes out as soon as more than ten minutes' income waits", async () => {
		await start(after(9));
		// Nine minutes, the half second of start and these 58 seconds make 9 min 58.5 s, just
		// short of ten minutes. The next 3 seconds lead to 10 min 1.5 s.
		await game.run(MINUTE - 2, 0.1);
		expect(idleChest()).toBe(false);
		await game.run(3, 0.1);
		expect(idleChest()).toBe(true);
	});

	it("is back ten minutes after it was emptied", async () => {
		await start(after(11));
		expect(idleChest()).toBe(true);
		// Emptying starts the count again: after 599 seconds the chest still hides, after 602 it
		// is back.
		MgrObtain.Instance.receiveIdle();
		await game.run(10 * MINUTE - 1, 0.1);
		expect(idleChest()).toBe(false);
		await game.run(3, 0.1);
		expect(idleChest()).toBe(true);
	});

	it("is opened for whoever comes back", async () => {
		// An hour is 3600 seconds, all of which must still be waiting: opening the view doesn't
		// collect anything.
		await start(after(60));
		const view = MgrUi.Instance.getView(UIPrefabs.IdleChestView.url);
		expect([idleChest(), view !== null, MgrObtain.Instance.getCollectTime()]).toEqual([true, true, 3600]);
	});
});

describe("letters with presents", () => {
	const letter = () => MgrUi.Instance.getView(UIPrefabs.AssetCompensation.url);

	it("come to old players one after another, and are paid once", async () => {
		// Created long before NOW, so the player counts as old and both letters are due.
		const save = { createTime: new Date(2023, 3, 30).getTime() };
		await start(save);
		expect(BattleWorld.Instance.pause).toHaveBeenCalledOnce();
		game.tap(letter()!.getChildByPath("panel/receive")!);
		// paid and noted in the same moment, whatever becomes of the letter
		expect(LocalStorage.getItem("Compensation09")).toBe(true);
		// Time for the first letter to close and the second to take its place.
		await game.run(2);
		// The first letter pays 10000. The second is already open but not yet noted under "1.0",
		// as it is noted only when it is received; its 2000 then make 12000.
		expect([UserData.Instance.diams, LocalStorage.getItem("1.0")]).toEqual(["10000", null]);
		expect(letter()).not.toBeNull();
		game.tap(letter()!.getChildByPath("panel/receive")!);
		await game.run(2);
		expect([UserData.Instance.diams, letter()]).toEqual(["12000", null]);
		// With both notes in the save neither letter comes again.
		await start({ ...save, Compensation09: true, "1.0": true });
		expect(letter()).toBeNull();
	});

	it("don't come to new players", async () => {
		await start({ createTime: NOW });
		expect([letter(), storage.getItem("localVersion")]).toEqual([null, "1.0.1"]);
	});
});

it("a player whom the host's message has brought back gets a gift, once a day", async () => {
	// The host's data must be in place before start, because the popups are queued as soon as the
	// hud is shown.
	vi.stubGlobal("VxSdk", { getEntryPointData: () => ({ returnReward: true }) });
	const gift = () => MgrUi.Instance.getView(UIPrefabs.UIReturnGift.url);
	await start();
	game.tap(gift()!.getChildByPath("panel/receive")!);
	await game.run(1);
	expect([UserData.Instance.diams, gift()]).toEqual(["2000", null]);
	// The note is a time in milliseconds. Starting again with it unchanged brings no gift; moved
	// back by 24 × 60 × 60 × 1000, which is one day, it brings the next.
	const taken = LocalStorage.getItem("vqreturnreward");
	await start({ vqreturnreward: taken });
	expect(gift()).toBeNull();
	await start({ vqreturnreward: taken - 24 * 60 * MINUTE * 1000 });
	expect(gift()).not.toBeNull();
	vi.unstubAllGlobals();
});

it("films the game where the channel can, below the platform's own buttons", async () => {
	let state = VIDEO_STATE.close;
	let seconds = 3;
	// A recorder with just enough state for the button: starting and stopping change `state`, and
	// the time is whatever `seconds` holds at that moment.
	const recorder = {
		getVideoState: () => state,
		getRecordTime: () => seconds,
		recordStart: () => void (state = VIDEO_STATE.start),
		recordStop(done: () => void) {
			state = VIDEO_STATE.end;
			done();
		},
	};
	vi.spyOn(ChannelManager, "getChannelType").mockReturnValue(ChannelType.BYTEDANCE);
	vi.spyOn(SdkBridge, "recorder", "get").mockReturnValue(recorder);
	vi.spyOn(SdkBridge, "getMenuBottom").mockReturnValue(0.2);
	await start();
	// The platform's menu ends at 0.2 of a screen 1334 high, which is 266.8, and the column keeps
	// a gap of 3 below it.
	expect(button("top/right").getComponent(Widget)!.top).toBeCloseTo(266.8 + 3);

	const states = [];
	// The loop writes to the outer `seconds`, which the recorder reads. The first tap starts a
	// film, the second at 3 seconds is refused because a film must last more than 4, and the third
	// at 5 seconds ends it.
	for (seconds of [0, 3, 5]) {
		game.tap(button("top/right/btnRecord"));
		await game.run(0.5);
		states.push(state);
	}
	expect(states).toEqual([VIDEO_STATE.start, VIDEO_STATE.start, VIDEO_STATE.end]);
});

it("tells a tip at once and another each minute, in turn", async () => {
	const told: unknown[] = [];
	// A tip is handed over as a function, and only calling it moves on to the next one.
	vi.spyOn(GlobalNotify, "open").mockImplementation((text) => void told.push(typeof text === "string" ? text : text()));
	await start();
	expect(told).toEqual(["Game_Tips_02"]);
	// Four minutes bring four more tips. There are four texts in all, so the fifth telling begins
	// again with the first.
	await game.run(4 * MINUTE, 0.1);
	expect(told.slice(1)).toEqual(["Game_Tips_03", "Game_Tips_04", "Game_Tips_05", "Game_Tips_02"]);
});

it("keeps tips off what stands in their place where the sky is low", async () => {
	// A screen this short counts as one with a low sky, where tips would cover the boss's health
	// or the button that calls him back.
	vi.spyOn(view, "visibleSize", "get").mockReturnValue({ width: 750, height: 1106 });
	const open = vi.spyOn(GlobalNotify, "open").mockReturnValue();
	await start();
	// The spy never calls the function it is given, so no tip has been used up when the test calls
	// it.
	const [tip] = open.mock.lastCall as [() => string | undefined];
	const before = BattleNormal.Instance;
	// The two refusals return before the count moves, so the battle without a boss still gets the
	// first tip.
	const tips = [{ bossWave: true }, { loop: true }, {}].map((battle) => {
		BattleNormal.Instance = battle as never;
		return tip();
	});
	// The instance was replaced by plain assignment, which restoreAllMocks doesn't undo.
	BattleNormal.Instance = before;
	expect(tips).toEqual([undefined, undefined, "Game_Tips_02"]);
});

it("lights the blessings that run", async () => {
	await start();
	const lights = () => [1, 2].map((kind) => button(`top/blessings/bless-${kind}`).getComponent(Sprite)!.node.color);
	expect(lights()).toEqual(["#B4B4B4", "#B4B4B4"]);
	BlessData.Instance.getData(1);
	// One point of experience is what the table asks for at level 1.
	BlessData.Instance.addExp(1, 1);
	// The hud looks at a blessing when it is shown and on this event, so without it the sprite
	// would stay grey. Kinds count from 1 and only the named one is drawn again.
	globalEvents.emit(GlobalEvent.BlessTakeEffect, 1);
	expect(lights()).toEqual(["#FFFFFF", "#B4B4B4"]);
});
