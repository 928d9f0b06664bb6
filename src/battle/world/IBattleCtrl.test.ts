import { afterEach, expect, it, vi } from "vitest";
import { LocalStorage, MgrUi, TimeUtil, Tools, UIPrefabs } from "../../core";
import { startTestGame } from "../../core/testing";
import { Node } from "../../engine";
import { MgrAds } from "../../platform";
import { Toast } from "../../ui";
import { TestMode } from "../testing";
import { BATTLE_FAILED_REASON, BATTLE_STATE } from "./status";

afterEach(() => vi.restoreAllMocks());

async function startMode() {
	const game = await startTestGame();
	const ui = game.app.addComponent(MgrUi);
	const view = new Node();
	vi.spyOn(ui, "openViewAsync").mockResolvedValue(view);
	const ads = vi.spyOn(game.app.addComponent(MgrAds), "showInterstitial");
	return { ...game, mode: game.app.addComponent(TestMode), ui, view, ads };
}

it.each([
	["nothing before the player knows the boss button", false, null, 0, 0],
	["advice the first time", true, null, 1, 0],
	["an ad up to five minutes after the advice was closed", true, 300, 0, 1],
	["advice again after that", true, 301, 1, 0],
])("a defeat brings %s", async (_, knowsBoss, secondsAgo, popups, shownAds) => {
	const { mode, ui, view, ads, run } = await startMode();
	if (knowsBoss) LocalStorage.setItem("bossWeakGuide", 1);
	const closedAt = Tools.GetNowTime() - Number(secondsAgo) * 1000;
	if (secondsAgo) LocalStorage.setItem("pop_game_lost_time", TimeUtil.toIso(closedAt));
	mode.popGameLost();
	expect(ui.openViewAsync).not.toHaveBeenCalled();
	await run(0.6);
	expect(ui.openViewAsync).toHaveBeenCalledTimes(popups);
	expect(ads).toHaveBeenCalledTimes(shownAds);
	if (!popups) return;
	expect(ui.openViewAsync).toHaveBeenCalledWith(UIPrefabs.GameLost, {});
	await run(7);
	view.emit("removed");
	await run(0.1);
	expect(LocalStorage.getItem("pop_game_lost_time")).toBe(TimeUtil.toIso(Tools.GetNowTime()));
});

it("a defeat brings no advice to who reads a page, nor when he has closed it later", async () => {
	const { mode, ui, run } = await startMode();
	LocalStorage.setItem("bossWeakGuide", 1);
	ui.viewList.push(new Node("page"));
	mode.popGameLost();
	await run(7);
	ui.viewList.pop();
	await run(1);
	expect(ui.openViewAsync).not.toHaveBeenCalled();
});

it("says how a fight was lost, and shows an ad when it was the clock", async () => {
	const { mode, ads } = await startMode();
	const said = vi.spyOn(Toast, "tip");
	const failed = vi.spyOn(mode, "onLevelFailed").mockImplementation(() => {});
	const { HeroDead, TimeOut } = BATTLE_FAILED_REASON;
	mode.state = BATTLE_STATE.Battle;
	for (const reason of [HeroDead, TimeOut]) mode.levelFailed(reason); // he fell in the last second
	expect(ads).not.toHaveBeenCalled();
	mode.state = BATTLE_STATE.Battle;
	mode.levelFailed(TimeOut);
	expect(ads.mock.calls).toEqual([["RushAd", "LevelFailed"]]);
	expect(said.mock.calls).toEqual([["You have been defeated by the enemy."], ["Time's up"]]);
	expect(failed.mock.calls).toEqual([[HeroDead], [TimeOut]]);
	expect(mode.state).toBe(BATTLE_STATE.Change);
});
