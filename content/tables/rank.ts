import { ASSET_TYPE } from "../../src/core";
import type { Tables } from "../../src/tables";
import { enemies } from "../world";
import { rounded } from "./curves/curve";

const { RankCoin: ribbon, Diamond: diamond, SlimeBreakExp: spore } = ASSET_TYPE;

const players = 20;

/** Ribbons for everybody, diamonds for the upper half, spores for those on the steps. */
function placeReward(place: number): string {
	const share = (players + 1 - place) / players;
	return [
		`${ribbon}|${rounded(300 + 1700 * share ** 3, 2)}`,
		...(place <= players / 2 ? [`${diamond}|${rounded(200 + 1800 * share ** 4, 2)}`] : []),
		...(place <= 3 ? [`${spore}|${5 * (4 - place)}`] : []),
	].join(";");
}

export default {
	/** The Summer Fair: a week each, from Monday morning to Monday morning. */
	1: {
		name: "fair_title",
		rankPlayerNum: players,
		rankStartTime: "2026-01-05 08:00-00",
		rankTime: 7,
		rankBossGemValue: 100,
		rankBossGemUp: 50,
		rankBossId: enemies.find(({ role }) => role === "ranking")!.id,
		type: 1,
		rank1Reward: Array.from({ length: players }, (_, index) => placeReward(index + 1)),
		// One fair, one list; others may have their own.
		rank2Reward: [],
		rank3Reward: [],
		rank4Reward: [],
		rank5Reward: [],
	},
} satisfies Tables["rank"];
