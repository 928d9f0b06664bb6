/*
 * Checks what the player gets when items are granted, bought or used. A small item table gives
 * each item a type, and MgrUser goes by it: into the wallet, to the card managers, or through a
 * method such as a summon. Wallet balances and the calls that reached the mocked neighbours show
 * the result.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { ASSET_TYPE, ITEM_TYPE } from "../../core";
import { neutralNeighbours } from "../neighbours";
import { startTestPlayer } from "../testing";
import { AssetGetType } from "../wallet/reasons";
import { UserData } from "../wallet/UserData";
import { MgrUser } from "./MgrUser";

const { Coin, Diamond, RobCoin1, SummonBox, AllKey } = ASSET_TYPE;
const [GEAR, SKILL, HOURS_OF_COINS, HOURS_OF_PLUNDER] = [11001, 21001, 501, 502];

const addGear = vi.fn();
const randomSummon = vi.fn(() => ["a card"]);

beforeEach(async () => {
	// The mocks outlive a test; this forgets their calls but keeps the answer that randomSummon
	// was made with.
	vi.clearAllMocks();
	const { gear, skills } = neutralNeighbours();
	await startTestPlayer({
		tables: {
			assets: {
				...Object.fromEntries([Coin, Diamond, RobCoin1, 4, 5, 6, 7, 8].map((id) => [id, { type: ITEM_TYPE.Asset }])),
				[GEAR]: { type: ITEM_TYPE.Gear },
				[SKILL]: { type: ITEM_TYPE.Skill },
				[HOURS_OF_COINS]: { type: ITEM_TYPE.ObtainCoin, param: 2 },
				[HOURS_OF_PLUNDER]: { type: ITEM_TYPE.RobCoin, param: 3 },
				[SummonBox]: { type: ITEM_TYPE.Asset, useMethod: "summon", param: 11 },
				[AllKey]: { type: ITEM_TYPE.Asset, useMethod: "addAllTicket", param: 2 },
			},
			level: { 1: { obtain: "30" } },
		},
		neighbours: {
			gear: { ...gear, addGear, isUnLockQuality: () => false },
			skills: { ...skills, isUnLockQuality: () => true },
			plunder: { getAllBuildReward: (hours) => ({ [RobCoin1]: String(hours * 100) }) },
			summon: { randomSummon },
			dungeons: { dungeonKeys: [4, 5, 6, 7, 8] },
		},
	});
});

// The coin voucher's param is its hours: 30 × 120 = 3600, and the count of 9 doesn't multiply it.
it.each([
	["a wallet item", Diamond, 5, Diamond, "5"],
	["two hours of idle coins, whatever the count", HOURS_OF_COINS, 9, Coin, "3600"],
	["three hours of plunder", HOURS_OF_PLUNDER, 1, RobCoin1, "300"],
])("grants %s", (_, item, count, balanceOf, expected) => {
	MgrUser.Instance.addAsset(item, count);
	expect(UserData.Instance.getItem(balanceOf)).toBe(expected);
});

it("hands cards on, one without a count", () => {
	MgrUser.Instance.addAsset(GEAR);
	// A count given as text arrives as a number.
	MgrUser.Instance.addAsset(GEAR, "3");
	expect(addGear.mock.calls).toEqual([
		[GEAR, 1],
		[GEAR, 3],
	]);
});

it.each([
	["as they are", Diamond, 5, [{ id: Diamond, count: 5 }]],
	["the coins of a voucher", HOURS_OF_COINS, 1, [{ id: Coin, count: "3600" }]],
	["every coin of the buildings", HOURS_OF_PLUNDER, 1, [{ id: RobCoin1, count: "300" }]],
	["each key of the ring", AllKey, 1, [4, 5, 6, 7, 8].map((id) => ({ id, count: 1 }))],
])("hands over a shop's goods: %s", (_, item, count, expected) => {
	expect(MgrUser.Instance.grantGood(item, count, AssetGetType.Shop)).toEqual(expected);
	// Goods name counts as numbers or text while the wallet answers text, so they are compared as
	// text.
	expect(expected.map(({ id }) => UserData.Instance.getItem(id))).toEqual(expected.map((good) => `${good.count}`));
});

it("uses items that do something", () => {
	expect(MgrUser.Instance.useItem(Diamond)).toBeNull();
	expect(MgrUser.Instance.useItem(SummonBox)).toEqual(["a card"]);
	expect(randomSummon).toHaveBeenCalledWith(11);
	// Used, the ring gives param 2 of each key; granted as a shop good above, it gave 1 of each.
	MgrUser.Instance.useItem(AllKey);
	expect([4, 5, 6, 7, 8].map((key) => UserData.Instance.getItem(key))).toEqual(Array(5).fill("2"));
});

it("asks the card managers which qualities are there", () => {
	// Gear and skill answer as their managers do; the wallet item has no such manager and counts
	// as unlocked.
	expect([GEAR, SKILL, Diamond].map((id) => MgrUser.Instance.isUnLockQuality(id))).toEqual([false, true, true]);
});
