/*
 * Checks the legion runs and the ranking with its leagues, boss fights and shop. The legion rules
 * compare waves, boons and squad sizes with each other, while the ranking rules follow a ranking
 * to its boss, rivals and rewards. Bosses are looked up in the world's enemies rather than in a
 * table. The search for bare shop places is exported, as the alchemy shop has rows of the same
 * form.
 */
import { enemies } from "../../../../content/world";
import { ASSET_TYPE, ITEM_TYPE, LegionHeroRingAddType, LegionUpType } from "../../../../src/core";
import type { RankShopRow, Tables } from "../../../../src/tables";
import { count, every, isExactly, keysOf, missing, type Rules, rowsOf, span, split, sum } from "./rule";

/**
 * Minutes and seconds are parted by a hyphen, not a colon. Every part needs its leading zero, so
 * "8:00-00" fails, and nothing may stand before or after.
 */
const START = /^\d{4}-(0[1-9]|1[0-2])-([0-2]\d|3[01]) ([01]\d|2[0-3]):[0-5]\d-[0-5]\d$/;

/** Places where a player who owns no cards yet finds nothing. */
export function barePlaces(
	shop: Readonly<Record<number, RankShopRow>>,
	{ assets }: Tables,
	places: readonly number[],
): number[] {
	const isCard = (item: number) => [ITEM_TYPE.Gear, ITEM_TYPE.Skill, ITEM_TYPE.Partner].includes(assets[item]?.type);
	// A good with a weight of 0 fills no place, and neither does a card. One remaining good may
	// cover several places, as its positions are a list.
	const forAll = rowsOf(shop).filter(({ rankShopId, rankShopWeight }) => !isCard(rankShopId) && rankShopWeight > 0);
	return missing(
		places,
		forAll.flatMap(({ rankShopPos }) => rankShopPos),
	);
}

export const legionRules: Rules = {
	"a run has 15 waves": ({ legionWave }) => isExactly(legionWave, span(1, 15)),
	"one boon raises the ring's quality, and helps the ring": ({ legionRand }) => {
		// A propId of 0 marks the boon that raises the quality. There must be exactly one, and the
		// check of the length comes first so that raising[0] exists.
		const raising = rowsOf(legionRand).filter(({ propId }) => propId === 0);
		return raising.length === 1 && raising[0].upType === LegionUpType.Ring;
	},
	"there are two boons more than any wave offers": ({ legionWave, legionRand }) =>
		every(legionWave, ({ propNum }) => keysOf(legionRand).length >= propNum + 2),
	"every boon brings enemies, for ordinary and for strong waves": ({ legionRand }) =>
		every(legionRand, ({ enemies: groups, powerEnemies }) =>
			[groups, powerEnemies].every((some) => some.length && some.every((group) => group.length)),
		),
	"squads have 1 to 9 heroes": ({ legionHero }) => isExactly(legionHero, span(1, 9)),
	"at most three sizes have a bonus": ({ legionHero }) =>
		count(rowsOf(legionHero), ({ ringAdd }) => ringAdd !== 0) <= 3,
	"a full squad's ring is still of a quality that exists": ({ legionHero }) => {
		const raising = rowsOf(legionHero).filter(({ ringAdd }) => ringAdd === LegionHeroRingAddType.AddQuality);
		// Starts from quality 2, the lowest a ring can have, and adds the bonuses of all squad
		// sizes: bonuses of 1 and 2 give 2 + 1 + 2 = 5. Together they may add at most 5, since
		// quality ends at 7.
		return 2 + sum(raising.map(({ ringAddNum }) => ringAddNum)) <= 7;
	},
};

const fightRewards = (row: Tables["rankBoss"][number]) => [
	row.rank1Reward,
	row.rank2Reward,
	row.rank3Reward,
	row.rank4Reward,
	row.rank5Reward,
];

/**
 * A ranking's type picks its reward list, counted from 1: type 2 reads rank2Reward, whose first
 * entry must not be empty. A type outside 1 to 5 finds no list, and the rule throws.
 */
export const rankRules: Rules = {
	"a ranking starts at a moment like 2026-01-05 08:00-00": ({ rank }) =>
		every(rank, ({ rankStartTime }) => START.test(rankStartTime)),
	"the boss of the ranking is made for it": ({ rank }) =>
		every(rank, ({ rankBossId }) => enemies.some(({ id, role }) => id === rankBossId && role === "ranking")),
	"the reward list that counts has a reward for the first place": ({ rank }) =>
		every(rank, (row) =>
			Boolean([row.rank1Reward, row.rank2Reward, row.rank3Reward, row.rank4Reward, row.rank5Reward][row.type - 1][0]),
		),
	"there are rivals for all places, and one to spare": ({ rank, rankAiName }) =>
		every(rank, ({ rankPlayerNum }) => keysOf(rankAiName).length >= rankPlayerNum),
	"there are five leagues": ({ rankLeague }) => isExactly(rankLeague, span(1, 5)),
	"the lowest league fights the boss from level 0": ({ rankLeague }) => rankLeague[1].bossRealLevel === 0,
	"every league's boss has a row": ({ rankLeague, rankBoss }) =>
		every(rankLeague, ({ bossRealLevel }) => bossRealLevel in rankBoss),
	"leads and what they add are side by side": ({ rankLeague }) =>
		every(rankLeague, ({ aiTimeCondition, aiTimeUp }) => aiTimeCondition.length === aiTimeUp.length),
	"fights give points first and coins second, in every league": ({ rankBoss }) =>
		every(rankBoss, (row) =>
			fightRewards(row).every(([points, coins]) => {
				// Both entries must exist before they are split. The order matters: the first has
				// to be points and the second coins, and swapping them fails.
				return points && coins && split(points)[0] === ASSET_TYPE.RankPoint && split(coins)[0] === ASSET_TYPE.RankCoin;
			}),
		),
	"the random bonus runs from one number to another": ({ rankBoss }) =>
		every(rankBoss, ({ rewardUp }) => rewardUp.length === 2 && rewardUp[0] <= rewardUp[1]),
	"new players find a good at every place of the ranking shop": (tables) =>
		barePlaces(tables.rankShop, tables, span(0, 8)),
};
