/*
 * Plays the roulette view from the tap to the payout, with a table in which one row alone can win,
 * so a spin that goes through pays 3 diamonds. Each test starts at noon with a new game and an
 * open view, lets game time pass and then compares the diamonds and the spins left.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { ASSET_TYPE, MgrUi, UIPrefabs } from "../../core";
import type { TestGame } from "../../core/testing";
import type { Node } from "../../engine";
import { MgrAds, VideoStatus } from "../../platform";
import { UserData } from "../../player";
import { endVideosWith } from "../../store/testing";
import { bundlesOf } from "../../ui/testing";
import { startTestEvents } from "../testing";
import { MgrRoulette } from "./MgrRoulette";
import viewPrefab from "./UIRouletteView.prefab";

const { Diamond } = ASSET_TYPE;
/** Only the fourth can be won. */
const roulette = Array.from({ length: 9 }, (_, id) => ({ id, widget: Number(id === 3), asset: Diamond, count: id }));
/** More than a spin takes. */
const SPIN = 8;

let game: TestGame;
let view: Node;
const spin = () => game.tap(view.getChildByPath("panel/spin")!);
const state = () => [UserData.Instance.diams, MgrRoulette.Instance.getLastSpinCount()];

beforeEach(async () => {
	game = await startTestEvents([MgrRoulette], {
		now: new Date(2024, 2, 5, 12).getTime(),
		bundles: bundlesOf([viewPrefab]),
		tables: { roulette },
	});
	game.app.addComponent(MgrUi);
	game.app.addComponent(MgrAds);
	view = (await MgrUi.Instance.openViewAsync(UIPrefabs.RouletteView))!;
	await game.run(0.5);
});
afterEach(() => vi.restoreAllMocks());

it("stops with the winning slot under the pointer, and pays then", async () => {
	spin();
	await game.run(3);
	// Still turning after 3 seconds. A spin is counted off only with its payout, so all 5 are
	// left.
	expect(state()).toEqual(["0", 5]);
	await game.run(SPIN - 3);
	expect(state()).toEqual(["3", 4]);
	// Slots are named from 1, so index 3 of the table is slot 4. It must stand straight above the
	// hub.
	const slot = view.getChildByPath("panel/wheel/disc/4/icon")!.convertToWorldSpaceAR();
	const hub = view.getChildByPath("panel/wheel/hub")!.convertToWorldSpaceAR();
	expect([slot.x - hub.x, Math.sign(slot.y - hub.y)]).toEqual([expect.closeTo(0, 3), 1]);
});

it("asks for a video from the second spin on, and closes after the last", async () => {
	spin();
	await game.run(SPIN + 5);
	endVideosWith(VideoStatus.Cancel);
	spin();
	await game.run(SPIN);
	// A cancelled video pays nothing and costs no spin, and leaves the wheel ready for the next
	// tap.
	expect(state()).toEqual(["3", 4]);
	endVideosWith(VideoStatus.Success);
	for (const left of [3, 2, 1, 0]) {
		spin();
		await game.run(SPIN + 5);
		// With 3 left, two spins have paid: 3 * (5 - 3) = 6. With none left it is 15.
		expect(state()).toEqual([String(3 * (5 - left)), left]);
	}
	expect(MgrUi.Instance.getView(UIPrefabs.RouletteView.url)).toBeNull();
});

it("pays at once when it is taken away in mid-turn", async () => {
	spin();
	await game.run(1);
	MgrUi.Instance.closeAll();
	// Time enough for a whole spin, in which a second payout would show as 6.
	await game.run(SPIN);
	expect(state()).toEqual(["3", 4]);
});
