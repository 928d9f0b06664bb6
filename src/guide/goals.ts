/*
 * Says for the steps of the guide whether the player has reached what they teach, and whether he
 * could do it now. A table maps step numbers to pairs of questions, each a function that asks the
 * managers and the save data at the moment of the call, so nothing is remembered here and no
 * answer grows stale. Small builders make the entries that differ in a type, a quest or a manager
 * only. Where one step prepares another, the same question often ends the first and opens the
 * second.
 */
import { MgrAlchemy } from "../alchemy";
import { MgrGear, MgrPartner, MgrSkill } from "../cards";
import { ASSET_TYPE, GAME_LEVEL_TYPE, GEAR_TYPE, NumberPlus, QUEST_ACTIVE_ID, SpecialGuideEnum as Step } from "../core";
import { MgrBreakMastery, MgrHero, MgrMastery, MgrToy, MgrTrait } from "../heroes";
import { MgrMine, MgrMineResearch } from "../mine";
import { MgrLevel } from "../modes";
import { HeroData, RelicData, TRAIT_SLOT_COUNT, TraitData, TreasureData, UserData } from "../player";
import { MgrRob, RobQuestState } from "../plunder";
import { isWithinReach } from "../quests";
import { MgrRelic, MgrRing, MgrTeasure } from "../relics";
import { TeasureCfg } from "../tables";

/** What a step has the player do, as the save knows it. */
interface Goal {
	/** He has done it, be it long before the lesson. Without this, a tap on the step's place is all there is to know. */
	readonly isReached?: () => boolean;
	/** He can do it now: nobody is led to a button that is shut. */
	readonly isPossible?: () => boolean;
}

const Quest = QUEST_ACTIVE_ID;
const FIRST_PLUNDER_QUEST = 1;
/**
 * The building that the goals of the island ask about; they take for granted that there is info on
 * it.
 */
const mill = ASSET_TYPE.RobBuild1;

/**
 * Gives back a question, not an answer: the quest is looked up on each call, as the player gets
 * further while the table stays.
 */
const asked = (quest: QUEST_ACTIVE_ID) => () => isWithinReach(quest);
/**
 * An id of 0 is a member here, and a negative one an empty slot; gear and traits below count from
 * above 0 instead.
 */
const isPartOfTeam = (id: number) => id >= 0;

/** The card that is drawn, and the one that stands in a slot. */
const cards = (manager: () => MgrSkill | MgrPartner, summon: QUEST_ACTIVE_ID): readonly [draw: Goal, wear: Goal] => {
	// Ends the drawing and opens the wearing, so that the second step becomes possible as soon as
	// the first is reached.
	const isOwned = () => manager().getOwnedCount() > 0;
	return [
		{ isReached: isOwned, isPossible: asked(summon) },
		{ isReached: () => manager().equippedIds.some(isPartOfTeam), isPossible: isOwned },
	];
};
/**
 * The manager is handed over as a function, so that its Instance is first asked for when a goal
 * is, and not while this module loads. These pairs must stand above the table, which reads them at
 * once.
 */
const [drawSkill, wearSkill] = cards(() => MgrSkill.Instance, Quest.SummonSkill);
const [drawPartner, takePartner] = cards(() => MgrPartner.Instance, Quest.SummonPartner);

const wearGear = (type: GEAR_TYPE): Goal => ({
	isReached: () => MgrGear.Instance.getCurrEquipId(type) > 0,
	// No gear of this type at all may come as undefined, which counts as 0 and so as nothing to
	// wear.
	isPossible: () => (MgrGear.Instance.getMaxOwnGear(type) ?? 0) > 0,
});
const win = (mode: GAME_LEVEL_TYPE, quest: QUEST_ACTIVE_ID): Goal => ({
	// One win is enough, and a later one changes nothing.
	isReached: () => MgrLevel.Instance.getBossLevelCompleteCount(mode, 1).totalCount > 0,
	isPossible: asked(quest),
});
const learn = (tree: () => MgrMastery | MgrBreakMastery): Goal => ({
	// One node of the tree above level 0 will do, whichever it is. With an empty tree, some()
	// gives false: nothing is learnt yet.
	isReached: () => [...tree().getAllDatas().values()].some(({ level }) => level > 0),
	isPossible: () => tree().getAffordable().length > 0,
});

/** By the step that does it. */
export const goals: Readonly<Partial<Record<number, Goal>>> = {
	[Step.TouchMineItem]: { isReached: () => MgrMine.Instance.digTotalCnt > 0, isPossible: asked(Quest.MineDig) },
	[Step.TouchSkillButton]: drawSkill,
	[Step.TouchEquipSkillButton]: wearSkill,
	[Step.TouchFirstSkill]: { isReached: () => MgrSkill.Instance.auto, isPossible: wearSkill.isReached! },
	[Step.TouchAutoSkillButton]: { isReached: () => MgrSkill.Instance.auto },
	[Step.TouchGearButton]: {
		// Gear of any type counts, while the two steps for wearing it ask for weapon and armor
		// apart.
		isReached: () => MgrGear.Instance.getOwnedCount() > 0,
		isPossible: asked(Quest.SummonGear),
	},
	[Step.TouchEquipWeaponButton]: wearGear(GEAR_TYPE.WEAPON),
	[Step.TouchEquipArmorButton]: wearGear(GEAR_TYPE.ARMOR),
	[Step.TouchPartnerButton]: drawPartner,
	[Step.TouchEquipPartnerButton]: takePartner,
	[Step.TouchBossButton]: win(GAME_LEVEL_TYPE.BossRush, Quest.ClearBoss),
	[Step.TouchCoinButton]: win(GAME_LEVEL_TYPE.GoldRush, Quest.ClearGold),
	[Step.TouchChangButton]: {
		// Array.from fills the list with undefined, so that some() visits each slot; it would skip
		// the holes of a bare new Array(n). It stops at the first slot with a trait in it.
		isReached: () =>
			Array.from({ length: TRAIT_SLOT_COUNT }).some((_, slot) => TraitData.Instance.getSlotData(slot).id > 0),
		// What he has comes first, the price second; the order matters to the comparison.
		isPossible: () => NumberPlus.compare(UserData.Instance.getItem(ASSET_TYPE.Tailt), MgrTrait.Instance.getCost()),
	},
	[Step.TouchSnowButton]: win(GAME_LEVEL_TYPE.DwarvenKing, Quest.ClearDwarvenKing),
	[Step.TouchUpgradeMineButton]: {
		// Research that is still running counts as well: he has pressed the button, though the
		// total may still be 0.
		isReached: () => MgrMineResearch.Instance.researchTotalCnt > 0 || MgrMineResearch.Instance.currUpgradingId > 0,
		isPossible: () => MgrMineResearch.Instance.getLvupEnableDatas().length > 0,
	},
	[Step.TouchUpgradeHeroButton]: {
		// Level 1 is no upgrade yet; a single hero at level 2 reaches the goal.
		isReached: () => [...HeroData.Instance.getAllDatas().values()].some(({ level }) => level > 1),
		isPossible: asked(Quest.HeroLvup),
	},
	[Step.TouchUpgradeMastery]: learn(() => MgrMastery.Instance),
	[Step.TouchCaveRushButton]: win(GAME_LEVEL_TYPE.CaveRush, Quest.ClearCaveRush),
	[Step.TouchSearchRelicButton]: {
		isReached: () => RelicData.Instance.getRelicCount() > 0,
		isPossible: () => MgrRelic.Instance.findEnable(),
	},
	[Step.TouchRelicEquipButton]: {
		isReached: () => RelicData.Instance.getAllEquipRelics().length > 0,
		isPossible: () => RelicData.Instance.getRelicCount() > 0,
	},
	[Step.TouchLegionRushButton]: win(GAME_LEVEL_TYPE.LegionRush, Quest.ClearLegionRush),
	[Step.TouchRingEquipButton]: {
		isReached: () => MgrRing.Instance.getRingData(MgrRing.Instance.getEquipRingId()) !== null,
		isPossible: () => MgrRing.Instance.getRingCount() > 0,
	},

	// the island
	[Step.TouchBuildLevelUp]: {
		// The same level above 0 makes the next step possible: first the building, then the raid.
		isReached: () => MgrRob.Instance.getBuildInfo(mill)!.level > 0,
		isPossible: () => MgrRob.Instance.canLvUpBuild(mill),
	},
	[Step.TouchRobButton]: {
		isReached: () => MgrRob.Instance.isOutCoin(),
		isPossible: () => MgrRob.Instance.getBuildInfo(mill)!.level > 0,
	},
	[Step.TouchBuildReward]: {
		isReached: hasTakenFromIsland,
		// The stock is text, so it is compared with "0" and not with a number.
		isPossible: () => MgrRob.Instance.getBuildInfo(mill)!.stockCoin !== "0",
	},
	[Step.TouchRobLevelButton]: { isReached: () => MgrRob.Instance.getIsShowRobReward(), isPossible: hasTakenFromIsland },
	[Step.TouchAchieveReward]: {
		// Reached once another quest has taken the first one's place; a first quest that is merely
		// complete makes the step possible, not done.
		isReached: () => MgrRob.Instance.getCurQuestId() !== FIRST_PLUNDER_QUEST,
		isPossible: () => MgrRob.Instance.getQuestState(FIRST_PLUNDER_QUEST) === RobQuestState.Complete,
	},
	[Step.TouchBuyTreasure]: {
		isReached: () => MgrTeasure.Instance.getIsHaveTeasure(),
		// Asks about the first id of type 1 alone. The table must have one, since both lookups are
		// asserted.
		isPossible: () => MgrTeasure.Instance.buyEnable(TeasureCfg.Instance.getTypeIds(1)![0]!),
	},
	[Step.TouchTreasureEquip]: {
		isReached: () => TreasureData.Instance.getAllEquipTreasure().length > 0,
		isPossible: () => MgrTeasure.Instance.getIsHaveTeasure(),
	},

	[Step.TouchShopSummonToy]: { isReached: hasToy },
	[Step.TouchEquipToyButton]: {
		// Asks for the data behind the worn id instead of judging the id itself: null means that
		// no toy is worn.
		isReached: () => MgrToy.Instance.getToyData(MgrToy.Instance.getEquipToyId()) !== null,
		isPossible: hasToy,
	},
	[Step.TouchCombineButton]: { isPossible: hasToy },
	[Step.TouchAlchemyDayReward]: { isReached: () => !MgrAlchemy.Instance.isDayCoinFree() },
	[Step.TouchBreakButton]: {
		isReached: () => MgrHero.Instance.getBreakTotalNums() > 0,
		isPossible: () => MgrHero.Instance.getReadyToBreak().length > 0,
	},
	[Step.TouchBreakMasteryProp]: learn(() => MgrBreakMastery.Instance),
};

function hasToy(): boolean {
	// The table takes this function as a value while the module loads, above this line. That works
	// for a declaration, which is hoisted; a const would throw there.
	return MgrToy.Instance.getToyCount() > 0;
}

function hasTakenFromIsland(): boolean {
	// Either sign is enough: level 2 with 0 experience counts, level 1 with 0 doesn't. The
	// experience is turned into a number before it is compared.
	const { robLevel, robExp } = MgrRob.Instance.getRobDataInfo();
	return robLevel > 1 || Number(robExp) > 0;
}

/** Whether the player has done what a step is about, with or without a lesson. */
export function isGoalReached(step: number): boolean {
	// False for a step without an entry, and for one whose entry can't tell, such as the step for
	// combining toys.
	return goals[step]?.isReached?.() ?? false;
}
