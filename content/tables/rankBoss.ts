import { ASSET_TYPE } from "../../src/core";
import type { Pair, RankBossRow, Tables } from "../../src/tables";
import { bossAttack, bossHealth } from "./curves/campaign";
import { amount, eachLevel, rounded, through } from "./curves/curve";
import { byLevel } from "./levelUnlock";
import rankLeague from "./rankLeague";

const levels = 60;

/**
 * Campaign level of the players who can just beat a Champion as tough as this. A fair begins where the league says, and every
 * win makes him one level tougher. In the first weeks players grow as fast as he does, and free tickets hardly lead to their
 * limit. Later they win about every second fight; in the last league, where everybody stays, he grows faster, so that it is a
 * fight there for two months and more.
 */
const madeFor = through({ 0: byLevel.Rank - 10, 10: 200, 20: 260, 30: 310, 40: 430, 50: 640, 60: 800 });

/** A minute's fight in ten stages, each a tenth tougher than the last; in the first he still shakes hands. */
const growth = 1.1;
const stages = Array.from({ length: 10 }, (_, stage) => growth ** stage).reduce((sum, share) => sum + share);
const health = 1.8;
const attack = 0.6;

/** Applause, then ribbons, for as tough a Champion as the league makes of this level. */
function rewards(level: number, league: number): readonly Pair[] {
	const toughness = level + rankLeague[league]!.bossRealLevel;
	const applause = rounded((100 + 10 * toughness) * (1 + 0.1 * (league - 1)), 2);
	const ribbons = Math.round((20 + 0.8 * toughness) * (1 + 0.25 * (league - 1)));
	return [`${ASSET_TYPE.RankPoint}|${applause}`, `${ASSET_TYPE.RankCoin}|${ribbons}`];
}

export default eachLevel(0, levels, (level): RankBossRow => {
	const at = madeFor(level);
	return {
		id: level,
		atk: amount(bossAttack(at) * attack),
		hp: amount((bossHealth(at) * health) / stages),
		atkUp: growth,
		hpUp: growth,
		rank1Reward: rewards(level, 1),
		rank2Reward: rewards(level, 2),
		rank3Reward: rewards(level, 3),
		rank4Reward: rewards(level, 4),
		rank5Reward: rewards(level, 5),
		rewardUp: [0, 5],
		failReward: 0.4,
	};
}) satisfies Tables["rankBoss"];
