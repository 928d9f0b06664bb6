/*
 * Checks the readers of the basic tables against small tables made up in the tests. A test game
 * starts before each test, `useTables` then supplies rows under the readers' `jsonFileName`, and
 * the readers are asked through their `Instance`.
 */
import { beforeEach, describe, expect, it } from "vitest";
import { GameConst, ITEM_TYPE, PROP_TYPE, UnlockSysType } from "../../core";
import { startTestGame } from "../../core/testing";
import { AssetCfg, BlessLevelCfg, ConstCfg, PropCfg, PropLevelCfg, SysUnlockCfg } from "../index";
import { useTables } from "../testing";

// `void` drops the result, because vitest would take a function returned from this hook for a
// cleanup.
beforeEach(async () => void (await startTestGame()));

it("knows the quality of cards, but none of packs of coins", () => {
	// Five tables at once, since `getAssetQuality` finds the item's type in `assets` and then asks
	// the reader of that kind of card.
	useTables({
		assets: {
			1: { type: ITEM_TYPE.Asset },
			11101: { type: ITEM_TYPE.Gear },
			21101: { type: ITEM_TYPE.Skill },
			31101: { type: ITEM_TYPE.Partner },
			41101: { type: ITEM_TYPE.Hero },
			5001: { type: ITEM_TYPE.ObtainCoin },
			5002: { type: ITEM_TYPE.RobCoin },
		},
		gear: { 11101: { id: 11101, quality: 3 } },
		skill: { 21101: { id: 21101, quality: 4 } },
		partner: { 31101: { id: 31101, quality: 5 } },
		hero: { 41101: { id: 41101, grade: 6 } },
	});
	const ids = [1, 11101, 21101, 31101, 41101, 5001, 5002];
	const qualities = ids.map((id) => AssetCfg.Instance.getAssetQuality(id));
	expect(qualities).toEqual([-1, 3, 4, 5, 6, undefined, undefined]);
	// Two ways to no frame: item 1 has quality −1, while 5001 has none and falls back to −1.
	for (const plain of [1, 5001]) expect(AssetCfg.Instance.getQualitySpriteFrame(plain)).toBeNull();
});

it("fills the value into an attribute's description", () => {
	useTables({ prop: { [PROP_TYPE.ATK]: { desc: "Attack +%{value}" } } });
	expect(PropCfg.Instance.getDesc(PROP_TYPE.ATK, 25)).toBe("Attack +25");
});

it("gives the price of the eight stats in plain digits, and 0 for other attributes", () => {
	// Letters scale by thousands: "1.5A" becomes "1500" and "2.25C" becomes "2250000000". Numbers
	// stay numbers.
	const prices = { ATK: "1.5A", HP: 20, "HP Recovery": "7", ASPD: "1B", "Critical Hit Chance": 1 };
	const rest = { "Critical Hit Damage": 2, "Double Shot": 3, "Triple Shot": "2.25C" };
	useTables({ propLevel: { 5: { ...prices, ...rest } } });
	// The types 1 to 9; the last has no column and so costs "0".
	const types = [...Array(9).keys()].map((index) => index + 1);
	expect(types.map((type) => PropLevelCfg.Instance.get(type, 5))).toEqual([
		"1500",
		20,
		"7",
		"1000000",
		1,
		2,
		3,
		"2250000000",
		"0",
	]);
});

describe("what opens systems", () => {
	beforeEach(() =>
		useTables({
			levelUnlock: {
				1: { type: 101, unlockType: UnlockSysType.Level, unlockValue: 10 },
				2: { type: 102, unlockType: UnlockSysType.Level, unlockValue: 30 },
				3: { type: 705, unlockType: UnlockSysType.Task, unlockValue: 20005 },
			},
		}),
	);

	// The threshold itself counts: 10 opens row 1, 9 doesn't. Row 3 is of another kind.
	it.each([
		[9, []],
		[10, ["1"]],
		[500, ["1", "2"]],
	])("lists what level %i opens, with all that was open before", (level, keys) => {
		expect(SysUnlockCfg.Instance.getAllUnlockDataByUnlockType(UnlockSysType.Level, level)).toEqual(keys);
	});

	it("finds the row of a system", () => {
		expect(SysUnlockCfg.Instance.getUnlockDataBySysType(705)?.unlockValue).toBe(20005);
		expect(SysUnlockCfg.Instance.getUnlockDataBySysType(300)).toBeUndefined();
		expect(SysUnlockCfg.Instance.getAllType()).toEqual([101, 102, 705]);
	});
});

it("puts tuning numbers in the place of the built-in ones", () => {
	const { SUMMON_LVUP_COUNTS, ATK_FRE } = GameConst;
	expect(SUMMON_LVUP_COUNTS).toEqual([]);
	useTables({ const: { SUMMON_LVUP_COUNTS: [35, 100] } });
	expect(ConstCfg.Instance.cfg).toBeTruthy();
	// `ATK_FRE` isn't in the table, so it must keep its value.
	expect(GameConst).toMatchObject({ SUMMON_LVUP_COUNTS: [35, 100], ATK_FRE });
	// `GameConst` is shared, so the old list goes back for later tests.
	Object.assign(GameConst, { SUMMON_LVUP_COUNTS });
});

it("finds the levels of a blessing", () => {
	useTables({ blessLevel: { 1: { 1: { exp: 5, addition: 100 }, 2: { exp: 9, addition: 120 } } } });
	expect(BlessLevelCfg.Instance.get(1, 2)?.addition).toBe(120);
	expect(BlessLevelCfg.Instance.maxLevel(1)).toBe(2);
});
