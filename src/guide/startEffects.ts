import { GameConst, GlobalEvent, MainStep, MenuToggleType, PROP_TYPE, SpecialGuideEnum } from "../core";
import { type EventName, globalEvents } from "../engine";
import { UserData, UserProp } from "../player";
import { QuestChain } from "../quests";
import { giveToyCoins } from "./toyGift";

/** Who has found the first reward by himself needs nobody to show it. */
export function isMainStepDone(id: number): boolean {
	return id === MainStep.FirstReward && QuestChain.Instance.chainQuestId > GameConst.CHAIN_QUEST_DEFAULT_ID;
}

const tell =
	<Payload extends unknown[]>(event: EventName<Payload>, ...payload: Payload) =>
	(): void =>
		globalEvents.emit(event, ...payload);

/** Who has spent the first coins on something else can do as he is told all the same. */
const payFirstUpgrade = (): void => {
	globalEvents.emit(GlobalEvent.GuideScrollToFirst);
	const stats = UserProp.Instance;
	if (!stats.levelUpEnable(PROP_TYPE.ATK)) UserData.Instance.addCoin(stats.lvupCoins(PROP_TYPE.ATK));
};

/** What a step needs before it can be shown: pages that make way, lists that scroll to its place. */
export const startEffects: Readonly<Partial<Record<number, () => void>>> = {
	[MainStep.FirstUpgrade]: payFirstUpgrade,
	[MainStep.FirstQuest]: tell(GlobalEvent.GuideScrollToFirst),
	[SpecialGuideEnum.TouchBattleButton]: tell(GlobalEvent.ClosePageView, MenuToggleType.Battle),
	[SpecialGuideEnum.TouchSnowButton]: tell(GlobalEvent.GuideScrollToLast, 350),
	[SpecialGuideEnum.TouchSearchButton]: tell(GlobalEvent.CloseMineView),
	[SpecialGuideEnum.TouchHeroButton3]: tell(GlobalEvent.CloseAllMineView),
	[SpecialGuideEnum.TouchCaveRushButton]: tell(GlobalEvent.GuideScrollToLast, 600),
	[SpecialGuideEnum.TouchLegionRushButton]: tell(GlobalEvent.GuideScrollToLast, 850),
	[SpecialGuideEnum.UnlockToy]: giveToyCoins,
	[SpecialGuideEnum.TouchShopSummonButton]: giveToyCoins,
	[SpecialGuideEnum.TouchShopSummonToy]: tell(GlobalEvent.GuideScrollToSummonLast),
	[SpecialGuideEnum.UnlockAlchemy]: tell(GlobalEvent.GuideScrollToMineLast),
};
