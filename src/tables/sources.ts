import * as basics from "./basics/rows";
import * as battle from "./battle/rows";
import * as cards from "./cards/rows";
import { amount, type Field, type FieldKind, type Fields, list, number, type RowOf, whole } from "./fields";
import * as guide from "./guide/rows";
import * as heroes from "./heroes/rows";
import * as mine from "./mine/rows";
import * as ranking from "./ranking/rows";
import * as relics from "./relics/rows";
import * as store from "./store/rows";

type Row = Fields | Field;
type Content<R> = R extends FieldKind & Field<infer T> ? T : RowOf<R>;

/** How a table is laid out; `T` is the type of its source. */
export type Layout<T = unknown> =
	/** Rows by their keys; with `first`, the keys are levels without gaps from there on. */
	(
		| { readonly kind: "rows"; readonly row: Row; readonly first?: number }
		| { readonly kind: "list"; readonly row: Row }
		/** Tables by a key of their own, such as levels by quality. */
		| { readonly kind: "groups"; readonly table: Layout }
		| { readonly kind: "constants" }
	) & { readonly source?: T };

function rows<const R extends Row>(row: R): Layout<Readonly<Record<number, Content<R>>>> {
	return { kind: "rows", row };
}

/** Rows for the levels from `first` on, without gaps. */
function levels<const R extends Row>(row: R, first = 1): Layout<Readonly<Record<number, Content<R>>>> {
	return { kind: "rows", row, first };
}

function inOrder<const R extends Row>(row: R): Layout<readonly Content<R>[]> {
	return { kind: "list", row };
}

function by<T>(table: Layout<T>): Layout<Readonly<Record<number, T>>> {
	return { kind: "groups", table };
}

/** Every design table by its name, which is also the name of its source in `content/tables`. */
export const layouts = {
	assets: rows(basics.assetRow),
	prop: rows(basics.propRow),
	propLevel: levels(basics.propLevelRow),
	levelUnlock: rows(basics.sysUnlockRow),
	const: { kind: "constants" } as Layout<basics.ConstTable>,
	blessType: levels(basics.blessTypeRow),
	/** By kind of blessing, then level. */
	blessLevel: by(levels(basics.blessLevelRow)),
	share: rows(basics.shareRow),

	hero: rows(heroes.heroRow),
	/** Experience from each level to the next. */
	heroLevelExp: levels(whole(1)),
	Mastery: levels(heroes.masteryRow),
	breakMastery: levels(heroes.breakMasteryRow),
	trait: rows(heroes.traitRow),
	traitLevel: rows(heroes.traitLevelRow),
	traitKind: levels(heroes.traitKindRow),
	traitComb: rows(heroes.traitComboRow),
	/** By number of locked slots. */
	traitCost: levels(heroes.traitCostRow, 0),
	toy: rows(heroes.toyRow),
	toyStrengLevel: levels(heroes.toyLevelRow),
	/** By attribute. */
	toyProp: rows(heroes.toyPropRow),
	/** By summon level: the weights of toys of quality 2, 3, … */
	toySummon: levels(list(whole())),

	gear: rows(cards.gearRow),
	/** By quality, then level; so are the next two. */
	gearLevel: by(levels(cards.cardLevelRow)),
	partner: rows(cards.partnerRow),
	partnerLevel: by(levels(cards.cardLevelRow)),
	partnerTag: levels(cards.partnerTagRow),
	skill: rows(cards.skillRow),
	skillLevel: by(levels(cards.cardLevelRow)),

	relic: levels(relics.relicRow),
	/** By number of relics found. */
	relicCost: levels(relics.relicCostRow, 0),
	/** Forks by type of relic, then level. */
	relicLevel: by(levels(amount)),
	treasure: rows(relics.treasureRow),
	treasureCost: rows(relics.treasureCostRow),
	/** By treasure, then level. */
	treasureLevel: by(levels(relics.treasureLevelRow)),
	ring: rows(relics.ringRow),
	/** By quality, then ring level and strengthen level together. */
	ringLevel: by(levels(relics.ringLevelRow)),
	/** By quality, then strengthen level. */
	ringQualityLevel: by(levels(relics.ringQualityLevelRow, 0)),
	collection: rows(relics.collectionRow),

	shop: rows(store.shopRow),
	/** By summon level: the weights of cards of quality 1, 2, …, in millionths. */
	summonWidget: levels(list(whole())),
	summonExtra: levels(list(whole())),
	pass: levels(store.passRow),
	/** By pass, then level. */
	passRewards: by(levels(store.passRewardsRow)),
	quest: rows(store.questRow),
	sevenChallenge: rows(store.sevenChallengeRow),
	extraReward: levels(store.extraRewardRow),
	sevenLogin: levels(store.sevenLoginRow),
	mailbox: rows(store.mailRow),
	/** By place on the wheel. */
	roulette: inOrder(store.rouletteRow),

	level: levels(battle.levelRow),
	enemy: rows(battle.enemyRow),
	bullet: rows(battle.bulletRow),
	helper: rows(battle.helperRow),
	/** By wave. */
	bossRush: inOrder(battle.bossRushRow),
	goldRush: levels(battle.goldRushRow),
	caveRush: levels(battle.caveRushRow),
	dwarvenKing: levels(battle.dwarvenKingRow),

	legionWave: levels(ranking.legionWaveRow),
	legionRand: levels(ranking.legionRandRow),
	/** By size of the squad. */
	legionHero: levels(ranking.legionHeroRow),
	legionRush: levels(ranking.legionRushRow),
	rank: levels(ranking.rankRow),
	rankAiName: levels(ranking.rankAiNameRow),
	rankLeague: levels(ranking.rankLeagueRow),
	rankBoss: levels(ranking.rankBossRow, 0),
	rankShop: rows(ranking.positionedGoodRow),

	mine: rows(mine.mineRow),
	/** By kind of find. */
	mineReward: levels(mine.mineRewardRow),
	/** By depth in metres. */
	mineRewardGear: rows(mine.mineRewardGearRow),
	mineResearch: levels(mine.mineResearchRow),
	building: levels(mine.buildingRow, 4001),
	buildingLevel: rows(mine.buildingLevelRow),
	plunderLevel: levels(mine.plunderLevelRow),
	/** Percent lost, by how many levels the hero lacks. */
	plunderHero: levels(number(0, 100)),
	plunderQuest: levels(mine.plunderQuestRow),
	/** Percent of progress that one finished make adds, by the hero's grade. */
	alchemyHero: levels(number(0, 100)),
	alchemyShop: rows(ranking.positionedGoodRow),

	guide: rows(guide.guideRow),
	guideText: rows(guide.guideTextRow),
};

type Layouts = typeof layouts;
/** The types of the sources: `export default { … } satisfies Tables["hero"]`. */
export type Tables = {
	readonly [Name in keyof Layouts]: Layouts[Name] extends Layout<infer T> ? T : never;
};
