import { assetRules, blessRules, constRules, levelUnlockRules, propLevelRules, propRules } from "./basics";
import { bulletRules, enemyRules, levelRules, rushRules } from "./battle";
import { cardLevelRules, gearRules, partnerRules, skillRules } from "./cards";
import { grantRules } from "./grants";
import { guideRules } from "./guide";
import { breakMasteryRules, heroRules, masteryRules, toyRules, traitRules } from "./heroes";
import { alchemyRules, mineRules, plunderRules, researchRules } from "./mine";
import { legionRules, rankRules } from "./ranking";
import { collectionRules, relicRules, ringRules, treasureRules } from "./relics";
import type { Rules } from "./rule";
import { eventRules, passRules, questRules, shopRules, summonRules } from "./store";

/** What the code, and a player's patience, ask of the tables beyond the form of their rows. */
export const rules: Readonly<Record<string, Rules>> = {
	assets: assetRules,
	prop: propRules,
	propLevel: propLevelRules,
	levelUnlock: levelUnlockRules,
	const: constRules,
	blessings: blessRules,
	hero: heroRules,
	mastery: { ...masteryRules, ...breakMasteryRules },
	trait: traitRules,
	toy: toyRules,
	gear: gearRules,
	partner: partnerRules,
	skill: skillRules,
	"card levels": cardLevelRules,
	relic: relicRules,
	treasure: treasureRules,
	ring: ringRules,
	collection: collectionRules,
	shop: shopRules,
	summon: summonRules,
	pass: passRules,
	quest: questRules,
	events: eventRules,
	rewards: grantRules,
	level: levelRules,
	enemy: enemyRules,
	bullet: bulletRules,
	rushes: rushRules,
	legion: legionRules,
	ranking: rankRules,
	mine: mineRules,
	mineResearch: researchRules,
	plunder: plunderRules,
	alchemy: alchemyRules,
	guide: guideRules,
};

/** The smallest number of rows with which a table is whole, and of those in each of its groups. */
export const sizes = {
	...{ prop: [34], propLevel: [100], blessType: [3], blessLevel: [3, 10] },
	...{ hero: [16], heroLevelExp: [200], Mastery: [40], breakMastery: [24] },
	...{ trait: [60], traitLevel: [7], traitKind: [5], traitComb: [15], traitCost: [5] },
	...{ toy: [96], toyStrengLevel: [50], toyProp: [10], toySummon: [2] },
	...{ gear: [42], gearLevel: [7, 20], partner: [21], partnerLevel: [7, 20], skill: [37], skillLevel: [7, 20] },
	...{ relic: [28], relicCost: [28], relicLevel: [7], treasure: [24], treasureCost: [24], treasureLevel: [24] },
	...{ ring: [14], ringLevel: [6, 60], ringQualityLevel: [6, 11], collection: [24] },
	...{ shop: [30], summonWidget: [2], summonExtra: [3], pass: [3], passRewards: [3, 30] },
	...{ quest: [155], sevenChallenge: [35], extraReward: [7], sevenLogin: [7], mailbox: [8], roulette: [9] },
	...{ level: [800], enemy: [40], bullet: [40], helper: [1] },
	...{ bossRush: [8], goldRush: [50], caveRush: [50], dwarvenKing: [30] },
	...{ legionWave: [15], legionRand: [16], legionHero: [9], legionRush: [30] },
	...{ rank: [1], rankLeague: [5], rankAiName: [60], rankBoss: [60], rankShop: [25] },
	...{ mine: [6], mineReward: [14], mineRewardGear: [6], mineResearch: [20] },
	...{ building: [8], buildingLevel: [8 * 21], plunderLevel: [30], plunderHero: [60], plunderQuest: [20] },
	...{ alchemyHero: [7], alchemyShop: [30] },
} as const;
