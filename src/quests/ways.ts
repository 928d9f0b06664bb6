import {
	ASSET_TYPE,
	GameConst,
	GuidePlace,
	MenuToggleType,
	NumberPlus,
	QUEST_ACTIVE_ID as Quest,
	redDotCounts,
	SpecialGuideEnum as Step,
	ToggleShopType,
	WAYS,
} from "../core";
import { isWayOpen, RelicData, UserData } from "../player";
import { RelicCostCfg } from "../tables";

/** How a quest is done. */
interface Way {
	/** From the main screen to the button behind which it is done. */
	readonly places: readonly number[];
	/** Other ways to do it. */
	readonly others?: readonly (readonly number[])[];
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
const isLit = (count: string) => () => Number(redDotCounts[count]?.() ?? 1) > 0;

const weaponsWait = isLit("calcWeaponLvupCount");
const armourWaits = isLit("calcArmorLvupCount");

const { summonGear, summonSkills, summonPartners } = WAYS;
const summon: Pick<Way, "page" | "isPaid"> = {
	page: [MenuToggleType.Shop, ToggleShopType.Summon],
	isPaid: () => has(ASSET_TYPE.Diamond, GameConst.SUMMON_PRICE_NORMAL)(),
};
const mine: Pick<Way, "page"> = { page: [MenuToggleType.Mine] };
const dungeon: Pick<Way, "page"> = { page: [MenuToggleType.Battle] };

/** By what the quest asks for. Whatever isn't here comes by itself. */
const ways: Readonly<Partial<Record<number, Way>>> = {
	[Quest.Summon]: { places: summonGear, others: [summonSkills, summonPartners], ...summon },
	[Quest.SummonGear]: { places: summonGear, ...summon },
	[Quest.SummonSkill]: { places: summonSkills, ...summon },
	[Quest.SummonPartner]: { places: summonPartners, ...summon },
	[Quest.EnhanceGear]: {
		/** To the weapons, unless only armour has copies to spare. */
		get places() {
			return weaponsWait() || !armourWaits() ? WAYS.improveWeapons : WAYS.improveArmour;
		},
		isPaid: () => weaponsWait() || armourWaits(),
	},
	[Quest.EnhanceSkill]: { places: WAYS.improveSkills, isPaid: isLit("calcSkillCount") },
	[Quest.EnhancePartner]: { places: WAYS.improvePartners, isPaid: isLit("calcPartnerCount") },
	[Quest.HeroLvup]: { places: WAYS.raiseHero, isPaid: isLit("calcHeroEnhanceExpCount") },
	[Quest.MineDig]: { places: WAYS.dig, ...mine, isPaid: has(ASSET_TYPE.MinePickax) },
	[Quest.MineResearch]: { places: WAYS.research, ...mine, isPaid: isLit("calcMineResearchCount") },
	[Quest.ClearBoss]: { places: WAYS.gate, ...dungeon, isPaid: has(ASSET_TYPE.BossRushKey) },
	[Quest.ClearGold]: {
		places: [Step.TouchBattleButton, Step.TouchCoinButton],
		...dungeon,
		isPaid: has(ASSET_TYPE.GoldRushKey),
	},
	[Quest.ClearDwarvenKing]: {
		places: [Step.TouchBattleButton2, Step.TouchSnowButton],
		isPaid: has(ASSET_TYPE.DwarvenKing),
	},
	[Quest.ClearCaveRush]: {
		places: [Step.TouchCaveRushMenu, Step.TouchCaveRushButton],
		isPaid: has(ASSET_TYPE.CaveRushKey),
	},
	[Quest.ClearLegionRush]: {
		places: [Step.TouchLegionRushMenu, Step.TouchLegionRushButton],
		isPaid: has(ASSET_TYPE.HeroLegion),
	},
	[Quest.GetRelic]: {
		places: [Step.TouchHeroButton4, Step.TouchRelicToggle, Step.TouchSearchRelicButton],
		isPaid: canSearchRelic,
	},
	[Quest.EnhanceRelic]: { places: [Step.TouchHeroButton4, Step.TouchRelicToggle, Step.TouchRelicIcon] },
	[Quest.ObtainReceive]: { places: WAYS.emptyIdleChest },
	[Quest.DailyQuest]: { places: [GuidePlace.DailyQuests, GuidePlace.ClaimDailyQuest] },
};

/** From the main screen to the button behind which an activity is done; undefined for what comes by itself. */
export function wayTo(activity: number): Way["places"] | undefined {
	return ways[activity]?.places;
}

/** Where the quest itself leads to; undefined if nowhere. */
export function pageFor(activity: number): Way["page"] | undefined {
	return ways[activity]?.page;
}

/** Whether all that an activity takes is open. */
export function canBeDone(activity: number): boolean {
	const way = ways[activity];
	return !way || [way.places, ...(way.others ?? [])].some(isWayOpen);
}

/** The same, and whether the player can pay for it now: nobody is led to a button that is shut. */
export function isWithinReach(activity: number): boolean {
	return canBeDone(activity) && (ways[activity]?.isPaid?.() ?? true);
}

function canSearchRelic(): boolean {
	const next = RelicCostCfg.Instance.get(RelicData.Instance.getRelicCount());
	return next !== undefined && NumberPlus.compare(UserData.Instance.getItem(ASSET_TYPE.Fork), next.cost);
}
