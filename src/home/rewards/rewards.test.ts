/*
 * Plays the idle rewards and the double speed button in a test game with real prefabs, a set clock
 * and a small level table. Each test calls start, directly or in beforeEach, which makes the game
 * anew and replaces the video of the host. A video then succeeds only when the test calls pay, so
 * the moments before, after and without an answer can be told apart.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";
import { battleSpeed } from "../../battle";
import { LocalStorage, MgrUi, Tools, UIPrefabs, UNLOCKSYS_ID } from "../../core";
import type { TestGame } from "../../core/testing";
import { instantiate, type Node, Prefab } from "../../engine";
import { prefab } from "../../engine/prefab";
import { type AdVideoOption, MgrAds, SdkBridge, type VideoStatus } from "../../platform";
import { MgrObtain, UserData } from "../../player";
import { startTestPlayer } from "../../player/testing";
import { bundlesOf } from "../../ui/testing";
import { doubleSpeed } from "./doubleSpeed";
import { UIDoubleSpeed } from "./UIDoubleSpeed";
import bonusPrefab from "./UIIdleBonusView.prefab";
import cellPrefab from "./UIIdleRewardItem.prefab";
import idlePrefab from "./UIIdleView.prefab";

const HOUR = 3600;
/**
 * Months count from 0, so this is the first of May, seven in the morning local time.
 */
const NOW = new Date(2024, 4, 1, 7).getTime();
const WINDOW = "Canvas/UIIdleChestView/panel";

let game: TestGame;
/**
 * Answers the video asked for last; each new request replaces it.
 */
let pay: () => void;

async function start(save: Record<string, unknown> = {}): Promise<void> {
	game = await startTestPlayer({
		now: NOW,
		bundles: bundlesOf([idlePrefab, bonusPrefab, cellPrefab]),
		save: { "user-unlock-data": { [UNLOCKSYS_ID.Hangup]: 1 }, ...save },
		tables: { level: { 1: { obtain: "30", obtainGearRate: 100, obtainWidget: ["11001|1"] } } },
	});
	game.app.addComponent(MgrUi);
	game.app.addComponent(MgrAds);
	// The promise never settles. Whatever is paid must therefore come through onSucceed.
	vi.spyOn(SdkBridge, "showVideo").mockImplementation(async (option: AdVideoOption) => {
		pay = () => option.onSucceed?.();
		return new Promise<VideoStatus>(() => {});
	});
}
afterEach(() => vi.restoreAllMocks());

describe("the morning after a night", () => {
	beforeEach(async () => {
		// Eight hours back from NOW, which makes 480 minutes of earnings.
		await start({ obtain_info: { receivedTime: new Date(NOW - 8 * HOUR * 1000).toISOString() } });
		await MgrUi.Instance.openViewAsync(UIPrefabs.IdleChestView);
		await game.run(2);
	});

	it("shows what was earned, and pays it out once", async () => {
		const view = MgrUi.Instance.getView(UIPrefabs.IdleChestView.url)!;
		expect(view.getChildByPath("panel/gear/list/cells")!.children).toHaveLength(1);
		const earned = Number(MgrObtain.Instance.getIdleInfo().coins);
		// The level table gives 30 coins a minute, so the night brings at least 14,400.
		expect(earned).toBeGreaterThanOrEqual(480 * 30);
		game.tap(`${WINDOW}/receive`);
		// The window is gone and the store empty right after the tap; the player's coins are
		// compared only once the game has run on.
		expect([view.parent, MgrObtain.Instance.getIdleInfo().coins]).toEqual([null, "0"]);
		await game.run(1);
		expect(UserData.Instance.coins).toBe(`${earned}`);
	});

	it("has a bonus for a video, which then waits an hour", async () => {
		// Two quick taps must still leave a single bonus window, or one would remain open after
		// the payment.
		for (const _finger of [1, 2]) game.tap(`${WINDOW}/bonus`);
		await game.run(1);
		const receive = "Canvas/UIIdleBonusView/panel/receive";
		game.tap(receive);
		game.tap(receive);
		pay();
		await game.run(1);
		expect(MgrUi.Instance.getView(UIPrefabs.IdleBonusView.url)).toBeNull();
		// The bonus is worth 360 minutes at 30 coins, 10,800 in all, though its button was tapped
		// twice.
		expect(UserData.Instance.coins).toBe(String(360 * 30));
		game.tap(`${WINDOW}/bonus`);
		await game.run(1);
		expect(MgrUi.Instance.getView(UIPrefabs.IdleBonusView.url)).toBeNull();
	});
});

describe("double speed", () => {
	let button: Node;

	// Goes from the source through a prefab to a live node, since the paths in doubleSpeed must be
	// resolved before the component works.
	const show = () => {
		button = instantiate(new Prefab(prefab("Game", "Speed", doubleSpeed("button")).root));
		game.canvas.addChild(button);
		return button.getComponent(UIDoubleSpeed)!;
	};

	it("runs for a quarter of an hour in which somebody plays", async () => {
		await start();
		const speed = show();
		expect(battleSpeed.factor).toBe(1);
		game.tap(button);
		pay();
		expect([battleSpeed.factor, speed.lastTimeLabel.string]).toEqual([2, "15:00"]);
		await game.run(10.5);
		game.tap(button);
		// A tap while the speed still runs must not ask for a second video.
		expect(SdkBridge.showVideo).toHaveBeenCalledOnce();
		button.destroy();
		// With the button gone these 100 seconds cost nothing: 900 less the 10 whole seconds
		// played leaves 890.
		await game.run(100, 0.1);
		expect(battleSpeed.factor).toBe(1);
		const again = show();
		expect([battleSpeed.factor, again.lastTime]).toEqual([2, 890]);
		// One second more than the 890 left, so the time runs out and the stored rest is 0.
		await game.run(891, 0.1);
		expect([battleSpeed.factor, again.lastTime, LocalStorage.getItem("game-double-speed-lasttime")]).toEqual([1, 0, 0]);
	});

	it("is paid by a video that was asked for before the game began anew", async () => {
		await start();
		show();
		game.tap(button);
		button.destroy();
		const next = show();
		// The video was requested by the destroyed button, yet its answer must reach the one that
		// stands there now.
		pay();
		await game.run(1.1);
		expect([battleSpeed.factor, next.lastTimeLabel.string]).toEqual([2, "14:59"]);
	});

	it("can be had again and again, even after a video that never answered", async () => {
		await start();
		show();
		// The second video stays unanswered; the third tap must ask again all the same. Running
		// 901 seconds outlasts the 900 of a paid round.
		for (const isAnswered of [true, false, true]) {
			game.tap(button);
			if (isAnswered) pay();
			expect(battleSpeed.factor).toBe(isAnswered ? 2 : 1);
			await game.run(901, 0.1);
		}
		expect(SdkBridge.showVideo).toHaveBeenCalledTimes(3);
	});

	// Seconds from now to the start, and seconds left: 300 of 900 gone leaves 600, 901 gone leaves
	// none, and a start in the future counts for nothing.
	it.each([
		[-300, 600],
		[-901, 0],
		[500, 0],
	])("that began %i s from now in an older save has %i s left", async (began, left) => {
		await start({ "game-double-speed": NOW + began * 1000 });
		Tools.serverTime = NOW;
		expect(show().lastTime).toBe(left);
		// The older entry is removed once it has been read, so it cannot grant its time again.
		expect(LocalStorage.getItem("game-double-speed")).toBeNull();
	});
});
