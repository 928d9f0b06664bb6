import {
	ASSET_TYPE,
	GameConst,
	MenuToggleType,
	NumberPlus,
	QUEST_ACTIVE_ID,
	redDotCounts,
	ToggleShopType,
	UNLOCKSYS_ID,
} from "../core";
import { UnlockCtrl, UserData } from "../player";

/** How a quest is done. */
interface Way {
	/** What must be open for it. */
	readonly systems: readonly UNLOCKSYS_ID[];
	/** One of these as well. */
	readonly anyOf?: readonly UNLOCKSYS_ID[];
	/** The page of the menu, and its tab, that the quest itself leads to. */
	readonly page?: readonly [MenuToggleType, tab?: number];
	/** Whether the player has what the next step towards it costs. */
	readonly isPaid?: () => boolean;
}

const has =
	(item: number, count = 1) =>
	() =>
		NumberPlus.compare(UserData.Instance.getItem(item), count);
/** What a badge counts is there to be used. */
const isLit =
	(...counts: string[]) =>
	() =>
		counts.some((count) => Number(redDotCounts[count]?.() ?? 1) > 0);

const { Shop, Equip, Skill, Partner, Mine, BossRush, GoldRush, Hero, Trait, Relices, HeroRush } = UNLOCKSYS_ID;
const summon: Pick<Way, "page" | "isPaid"> = {
	page: [MenuToggleType.Shop, ToggleShopType.Summon],
	isPaid: () => has(ASSET_TYPE.Diamond, GameConst.SUMMON_PRICE_NORMAL)(),
};
const ways: Readonly<Partial<Record<number, Way>>> = {
	[QUEST_ACTIVE_ID.Summon]: { systems: [Shop], anyOf: [Equip, Partner, Skill], ...summon },
	[QUEST_ACTIVE_ID.SummonGear]: { systems: [Shop, Equip], ...summon },
	[QUEST_ACTIVE_ID.SummonSkill]: { systems: [Shop, Skill], ...summon },
	[QUEST_ACTIVE_ID.SummonPartner]: { systems: [Shop, Partner], ...summon },
	[QUEST_ACTIVE_ID.MineDig]: { systems: [Mine], page: [MenuToggleType.Mine], isPaid: has(ASSET_TYPE.MinePickax) },
	[QUEST_ACTIVE_ID.MineResearch]: {
		systems: [Mine],
		page: [MenuToggleType.Mine],
		isPaid: isLit("calcMineResearchCount"),
	},
	[QUEST_ACTIVE_ID.ClearBoss]: {
		systems: [BossRush],
		page: [MenuToggleType.Battle],
		isPaid: has(ASSET_TYPE.BossRushKey),
	},
	[QUEST_ACTIVE_ID.ClearGold]: {
		systems: [BossRush, GoldRush],
		page: [MenuToggleType.Battle],
		isPaid: has(ASSET_TYPE.GoldRushKey),
	},
	[QUEST_ACTIVE_ID.EnhanceGear]: { systems: [Equip], isPaid: isLit("calcWeaponLvupCount", "calcArmorLvupCount") },
	[QUEST_ACTIVE_ID.EnhanceSkill]: { systems: [Skill], isPaid: isLit("calcSkillCount") },
	[QUEST_ACTIVE_ID.EnhancePartner]: { systems: [Partner], isPaid: isLit("calcPartnerCount") },
	[QUEST_ACTIVE_ID.HeroLvup]: { systems: [Hero], isPaid: isLit("calcHeroEnhanceExpCount") },
	[QUEST_ACTIVE_ID.ClearDwarvenKing]: { systems: [BossRush, Trait], isPaid: has(ASSET_TYPE.DwarvenKing) },
	[QUEST_ACTIVE_ID.ClearCaveRush]: { systems: [BossRush, Relices], isPaid: has(ASSET_TYPE.CaveRushKey) },
	[QUEST_ACTIVE_ID.GetRelic]: { systems: [Relices] },
	[QUEST_ACTIVE_ID.ClearLegionRush]: { systems: [BossRush, HeroRush], isPaid: has(ASSET_TYPE.HeroLegion) },
};

/** Where the quest itself leads to; undefined if nowhere. */
export function pageFor(activity: number): Way["page"] | undefined {
	return ways[activity]?.page;
}

/** Whether all that an activity takes is open. */
export function canBeDone(activity: number): boolean {
	const way = ways[activity];
	const isOpen = (system: UNLOCKSYS_ID) => UnlockCtrl.Instance.isUnlock(system);
	return !way || (way.systems.every(isOpen) && (way.anyOf?.some(isOpen) ?? true));
}

/** The same, and whether the player can pay for it now: nobody is led to a button that is shut. */
export function isWithinReach(activity: number): boolean {
	return canBeDone(activity) && (ways[activity]?.isPaid?.() ?? true);
}
