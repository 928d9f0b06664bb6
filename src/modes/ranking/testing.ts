/*
 * Supplies the calendar and the small tables that the ranking tests count with. START and
 * rankStartTime name the same local moment, the first in code, where January is month 0, and the
 * second as text, so they must change together. Expected prices, points and presents in the tests
 * follow from these rows.
 */
import type { SomeTables } from "../../tables/testing";

/** The first morning of the first fair. */
export const START = new Date(2026, 0, 5, 8).getTime();
export const HOUR = 3_600_000;
/**
 * Seven of these make a period, as rankTime is 7.
 */
export const DAY = 24 * HOUR;

/** Ten places; whoever is first may win four times a day, the others once. */
export const fairTables = {
	rank: {
		1: {
			rankPlayerNum: 10,
			rankStartTime: "2026-01-05 08:00-00",
			rankTime: 7,
			type: 1,
			rankBossGemValue: 100,
			rankBossGemUp: 50,
			rank1Reward: ["201|500;2|30", "201|400"],
		},
	},
	rankLeague: Object.fromEntries(
		[1, 2, 3, 4, 5].map((league) => [
			league,
			{
				upRank: ["1|1-2", "2|3-6"],
				aiTimeMax: ["1|4"],
				aiTimeProbability: Array.from({ length: 10 }, (_, place) => `${place + 1}|50` as const),
				aiTimeCondition: [],
				aiTimeUp: [],
				bossRealLevel: league - 1,
			},
		]),
	),
	rankBoss: Object.fromEntries(
		[0, 1, 2, 3].map((id) => [
			id,
			{
				id,
				atk: "10",
				hp: "100",
				atkUp: 2,
				hpUp: 2,
				rewardUp: [0, 1],
				failReward: 0.5,
				...Object.fromEntries(
					[1, 2, 3, 4, 5].map((league) => [`rank${league}Reward`, [`200|${10 * (id + 1)}`, "201|4"] as const]),
				),
			},
		]),
	),
	rankAiName: Object.fromEntries(
		Array.from({ length: 9 }, (_, index) => [index + 1, { id: index + 1, enName: `R${index}`, cnName: "", point: 0 }]),
	),
} satisfies SomeTables;
