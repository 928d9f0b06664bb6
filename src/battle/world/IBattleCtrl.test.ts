/*
 * Puts a test mode through defeats and checks what the player gets to see: advice, an ad, a toast
 * or nothing. `startMode` builds a game whose bundle holds the advice prefab and spies on the ads,
 * and time moves on through `run`, since the advice comes with a delay.
 */
import { afterEach, expect, it, vi } from "vitest";
import { AssetMgr, LocalStorage, MgrUi, TimeUtil, Tools, UIPrefabs } from "../../core";
import { startTestGame } from "../../core/testing";
import { sleep } from "../../engine";
import { node, prefab } from "../../engine/prefab";
import { MgrAds } from "../../platform";
import { Toast } from "../../ui";
import { TestMode } from "../testing";
import { BATTLE_FAILED_REASON, BATTLE_STATE } from "./status";

afterEach(() => vi.restoreAllMocks());

async function startMode() {
	const { url } = UIPrefabs.GameLost;
	const game = await startTestGame({ bundles: { Game: { [url]: prefab("Game", url, node("lost")) } } });
	const ui = game.app.addComponent(MgrUi);
	const ads = vi.spyOn(game.app.addComponent(MgrAds), "showInterstitial");
	return { ...game, mode: game.app.addComponent(TestMode), ui, ads, advice: () => ui.getView(url) };
}

// The columns after the title: whether the boss button is known, seconds since the advice was
// closed (null for never), whether advice comes, and how many ads. The limit of 300 is strict, so
// 300 still brings an ad and 301 brings advice.
it.each([
	["nothing before the player knows the boss button", false, null, false, 0],
	["advice the first time", true, null, true, 0],
	["an ad up to five minutes after the advice was closed", true, 300, false, 1],
	["advice again after that", true, 301, true, 0],
])("a defeat brings %s", async (_, knowsBoss, secondsAgo, isAdvised, shownAds) => {
	const { mode, ui, ads, run, advice } = await startMode();
	if (knowsBoss) LocalStorage.setItem("bossWeakGuide", 1);
	const closedAt = Tools.GetNowTime() - Number(secondsAgo) * 1000;
	if (secondsAgo) LocalStorage.setItem("pop_game_lost_time", TimeUtil.toIso(closedAt));
	mode.popGameLost();
	// The advice is due after 0.5 seconds: nothing at 0.4, there at 0.6.
	await run(0.4);
	expect(advice()).toBeNull();
	await run(0.2);
	expect([advice() !== null, ads.mock.calls.length]).toEqual([isAdvised, shownAds]);
	if (!isAdvised) return;
	await run(7);
	ui.closeView(UIPrefabs.GameLost.url);
	await run(0.1);
	expect(LocalStorage.getItem("pop_game_lost_time")).toBe(TimeUtil.toIso(Tools.GetNowTime()));
});

it("advice that loads too slowly comes after the next defeat", async () => {
	const { mode, run, advice } = await startMode();
	LocalStorage.setItem("bossWeakGuide", 1);
	const load = AssetMgr.Instance.loadPrefabAsync.bind(AssetMgr.Instance);
	// One second of loading outlasts the 0.5 second delay, so the first attempt finds no prefab
	// and gives up. By the second defeat, three seconds on, it has loaded.
	vi.spyOn(AssetMgr.Instance, "loadPrefabAsync").mockImplementation((...file) =>
		sleep(mode, 1).then(() => load(...file)),
	);
	mode.popGameLost();
	await run(3);
	expect(advice()).toBeNull();
	mode.popGameLost();
	await run(0.6);
	expect(advice()).not.toBeNull();
});

it("says how a fight was lost, and shows an ad when it was the clock", async () => {
	const { mode, ads } = await startMode();
	const said = vi.spyOn(Toast, "tip");
	const failed = vi.spyOn(mode, "onLevelFailed").mockImplementation(() => {});
	const { HeroDead, TimeOut } = BATTLE_FAILED_REASON;
	mode.state = BATTLE_STATE.Battle;
	// The first call moves the state from `Battle` to `Change`, so the second is ignored and
	// brings neither ad nor toast.
	for (const reason of [HeroDead, TimeOut]) mode.levelFailed(reason); // he fell in the last second
	expect(ads).not.toHaveBeenCalled();
	// Back in battle, or the next defeat would be ignored as well.
	mode.state = BATTLE_STATE.Battle;
	mode.levelFailed(TimeOut);
	expect(ads.mock.calls).toEqual([["RushAd", "LevelFailed"]]);
	expect(said.mock.calls).toEqual([["You have been defeated by the enemy."], ["Time's up"]]);
	expect(failed.mock.calls).toEqual([[HeroDead], [TimeOut]]);
	expect(mode.state).toBe(BATTLE_STATE.Change);
});
