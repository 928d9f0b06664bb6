/*
 * Checks rolling, locking and paying for traits on a real `MgrTrait`, with tables small enough to
 * work out the bonuses by hand. `start` gives every test a fresh player; `services.random` then
 * decides the grade that is rolled, as 0 falls into the first 900,000 of a million and 0.95 into
 * the rest.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { ASSET_TYPE, LocalStorage, PROP_TYPE } from "../../core";
import { services } from "../../engine";
import { AD_TYPE, MgrAds } from "../../platform";
import { MgrUser, TraitData, UserData } from "../../player";
import { hear, startTestPlayer } from "../../player/testing";
import { TraitKindCfg } from "../../tables";
import { Toast } from "../../ui";
import { MgrTrait } from "./MgrTrait";

const { ATK, HP } = PROP_TYPE;
const SAVE_KEY = "user-trait-datas";

/** One trait in each of two grades; the higher one is precious. */
const tables = {
	trait: {
		101: { id: 101, quality: 1, propType: ATK, propAdd: 1 },
		701: { id: 701, quality: 7, propType: ATK, propAdd: 14 },
	},
	traitLevel: { 1: { quality: 1, rate: 900_000 }, 7: { quality: 7, rate: 100_000 } },
	traitKind: { 1: { kind: 1, name: "Wick", prop: HP }, 2: { kind: 2, name: "Wax", prop: ATK } },
	traitComb: {
		1: { id: 1, kind: 1, count: 2, value: 5 },
		2: { id: 2, kind: 1, count: 3, value: 15 },
		3: { id: 3, kind: 1, count: 5, value: 60 },
	},
	traitCost: { 0: { cost: 10 }, 1: { cost: 15 }, 2: { cost: 25 }, 3: { cost: 45 }, 4: { cost: 80 } },
};

let traits: MgrTrait;

async function start(save = {}) {
	const game = await startTestPlayer({ tables, save });
	game.app.addComponent(MgrAds);
	traits = game.app.addComponent(MgrTrait);
	await traits.loadData();
	traits.initLoadData();
}

const slots = () => [0, 1, 2, 3, 4].map((index) => TraitData.Instance.getSlotData(index).id);
const points = () => UserData.Instance.getItem(ASSET_TYPE.Tailt);
const bonuses = () => [ATK, HP].map((prop) => MgrUser.Instance.calcPropAddation(prop));

beforeEach(() => start());
afterEach(() => vi.restoreAllMocks());

it("a new player has five empty slots, which can't be locked, and the points for one roll", () => {
	const stored = LocalStorage.getItem<unknown[]>(SAVE_KEY);
	expect([stored?.length, points(), traits.changeLockStatus(0), traits.getCost()]).toEqual([5, "10", false, 10]);
	services.random = () => 0;
	const tip = vi.spyOn(Toast, "tip");
	// The first roll spends all 10 points, so the second is refused.
	expect([traits.requestChange(), traits.requestChange()]).toEqual([true, false]);
	expect([slots(), points(), tip.mock.calls]).toEqual([Array(5).fill(101), "0", [["Not enough Trait"]]]);
	// Five traits of 1 attack each, and a full set of kind 1: its 60 stands alone, without the 5
	// and 15 of the smaller steps.
	expect(bonuses()).toEqual(["5", "60"]);
});

it("locked slots make the others dearer, keep their traits and count for their set", () => {
	UserData.Instance.setItem(ASSET_TYPE.Tailt, 1000);
	services.random = () => 0;
	traits.requestChange();
	const heard = hear("trait-slot-lock-status-change");
	// The price goes by the number of locked slots: 1, 2 and 3 of them give 15, 25 and 45.
	const prices = [0, 1, 2].map((index) => {
		traits.changeLockStatus(index);
		return traits.getCost();
	});
	expect([prices, heard.length]).toEqual([[15, 25, 45], 3]);
	traits.load(); // they outlast the game
	services.random = () => 0.95;
	// The new traits are of kind 2, which has no steps in `traitComb`.
	vi.spyOn(TraitKindCfg.Instance, "random").mockReturnValue(2);
	traits.requestChange();
	// Attack is 3 * 1 + 2 * 14 = 31, and the three kept traits of kind 1 still earn 15.
	expect([slots(), bonuses()]).toEqual([
		[101, 101, 101, 701, 701],
		["31", "15"],
	]);
	expect(traits.isPreciousAtRisk()).toBe(true);
	traits.changeLockStatus(3);
	traits.changeLockStatus(4);
	// With all five locked nothing is left to roll: the price is 0, and the request fails in spite
	// of the points.
	expect([traits.isPreciousAtRisk(), traits.getCost(), traits.requestChange()]).toEqual([false, 0, false]);
});

it("a video pays, and counts for the day", () => {
	traits.payForVideo();
	// These are 10 from the start and 50 for the video.
	expect([points(), MgrAds.Instance.getAdTimes(AD_TYPE.Tailt)]).toEqual(["60", 1]);
});
