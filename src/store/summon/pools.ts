import { MgrGear, MgrPartner, MgrSkill } from "../../cards";
import { GEAR_TYPE, QUEST_ACTIVE_ID, SUMMON_TYPE, UNLOCKSYS_ID, Utils } from "../../core";
import { services } from "../../engine";
import { MgrToy } from "../../heroes";
import { VideoType } from "../../platform";
import { GearCfg, PartnerCfg, SkillCfg, SummonWidgetCfg, ToyCfg, ToySummonCfg } from "../../tables";

const { Skill, Partner, Gear, Weapon, Armor, Toy } = SUMMON_TYPE;

/** What has a summon level and videos of its own. */
export type PoolType = SUMMON_TYPE.Gear | SUMMON_TYPE.Skill | SUMMON_TYPE.Partner | SUMMON_TYPE.Toy;

interface Pool {
	/** Opens the pool. */
	readonly system: UNLOCKSYS_ID;
	/** The rewarded video that pays for a summon. */
	readonly video: string;
	/** What a summon does for quests, besides being one. */
	readonly activity?: QUEST_ACTIVE_ID;
	/** The odds of each quality, by summon level. */
	readonly odds: { get(level: number): readonly number[] | undefined; maxLevel(): number };
	isOwned(id: number): boolean;
	grant(ids: readonly number[]): void;
}

/** In the order in which the main screen counts them. */
export const pools: Readonly<Record<PoolType, Pool>> = {
	[Skill]: {
		system: UNLOCKSYS_ID.Skill,
		video: VideoType.AdSkill,
		activity: QUEST_ACTIVE_ID.SummonSkill,
		odds: SummonWidgetCfg.Instance,
		isOwned: (id) => MgrSkill.Instance.getData(id) !== undefined,
		grant: (ids) => MgrSkill.Instance.addSkills(ids),
	},
	[Partner]: {
		system: UNLOCKSYS_ID.Partner,
		video: VideoType.AdPartner,
		activity: QUEST_ACTIVE_ID.SummonPartner,
		odds: SummonWidgetCfg.Instance,
		isOwned: (id) => MgrPartner.Instance.getData(id) !== undefined,
		grant: (ids) => MgrPartner.Instance.addPartners(ids),
	},
	[Gear]: {
		system: UNLOCKSYS_ID.Equip,
		video: VideoType.AdGear,
		activity: QUEST_ACTIVE_ID.SummonGear,
		odds: SummonWidgetCfg.Instance,
		isOwned: (id) => MgrGear.Instance.getData(id) !== undefined,
		grant: (ids) => MgrGear.Instance.addGears(ids),
	},
	[Toy]: {
		system: UNLOCKSYS_ID.Toy,
		video: VideoType.AdToy,
		odds: ToySummonCfg.Instance,
		isOwned: () => true, // no toy is like another, so none is announced as new
		grant: (ids) => MgrToy.Instance.addToys(ids),
	},
};

export const POOL_TYPES = Object.keys(pools).map(Number) as PoolType[];

/** Weapons and armours count as gear. */
export function poolOf(type: SUMMON_TYPE): PoolType {
	return type === Weapon || type === Armor ? Gear : type;
}

interface Drawable {
	readonly id: number;
	/** Weight among the others; without one, all have the same chance. */
	readonly rate?: number;
}

const candidates: Readonly<Record<SUMMON_TYPE, (quality: number) => readonly Drawable[]>> = {
	[Skill]: (quality) => SkillCfg.Instance.getQualitySkills(quality),
	[Partner]: (quality) => PartnerCfg.Instance.getQualityPartners(quality),
	[Gear]: (quality) => GearCfg.Instance.getQualityGears(quality),
	[Weapon]: (quality) => GearCfg.Instance.getGearsWithQuality(GEAR_TYPE.WEAPON, quality),
	[Armor]: (quality) => GearCfg.Instance.getGearsWithQuality(GEAR_TYPE.ARMOR, quality),
	[Toy]: (quality) => ToyCfg.Instance.getCfgsByQuality(quality + 1), // their table counts from 2
};

/** Draws by the odds of each quality, from the first on. Nothing, and an error in the log, where there is no such card. */
export function draw(type: SUMMON_TYPE, odds: readonly number[]): number | undefined {
	const quality = Utils.getRandIndex(odds) + 1;
	const drawn = Utils.getElementByWeight(candidates[type](quality), ({ rate = 1 }) => rate);
	if (!drawn) services.log.error(`Nothing of quality ${quality} can be drawn for ${SUMMON_TYPE[type]}`);
	return drawn?.id;
}
