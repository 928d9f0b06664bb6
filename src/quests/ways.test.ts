/*
 * Tests the ways of quests at their turning points: the price of a relic just missed and just met,
 * and the choice between weapons and armour.
 */
import { expect, it, vi } from "vitest";
import { ASSET_TYPE, QUEST_ACTIVE_ID, redDotCounts, UNLOCKSYS_ID, WAYS } from "../core";
import { UnlockData, UserData } from "../player";
import { RelicCostCfg } from "../tables";
import { startTestQuests } from "./testing";
import { isWithinReach, wayTo } from "./ways";

it("a search for relics is within reach as soon as the forks for the next one are there", async () => {
	await startTestQuests();
	UnlockData.Instance.unlock(UNLOCKSYS_ID.Relices);
	// The next relic costs 20 however many are found, so 19 and 20 Forks lie on either side of the
	// limit.
	vi.spyOn(RelicCostCfg.Instance, "get").mockReturnValue({ cost: "20" } as never);
	const isReachedWith = (forks: number) => {
		UserData.Instance.setItem(ASSET_TYPE.Fork, forks);
		return isWithinReach(QUEST_ACTIVE_ID.GetRelic);
	};
	expect([19, 20].map(isReachedWith)).toEqual([false, true]);
});

it("gear is improved where copies wait: at the weapons, else at the armour", () => {
	const waysWith = (weapons: number, armour: number) => {
		// Works although `ways` was built at import, because the counters are looked up by name at
		// each call.
		Object.assign(redDotCounts, { calcWeaponLvupCount: () => weapons, calcArmorLvupCount: () => armour });
		return wayTo(QUEST_ACTIVE_ID.EnhanceGear);
	};
	expect([waysWith(1, 1), waysWith(0, 1)]).toEqual([WAYS.improveWeapons, WAYS.improveArmour]);
});
