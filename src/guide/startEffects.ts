import { ASSET_TYPE, GlobalEvent, LocalStorage, MenuToggleType, SpecialGuideEnum } from "../core";
import { globalEvents } from "../engine";
import { UserData } from "../player";

/** The steps of the main line during which the battle waits. */
export const FIRST_UPGRADE = 1;
export const FIRST_QUEST = 2;

const FREE_COINS_KEY = "give-free-toy-coin";
/** Enough for the first toy. */
const FREE_COINS = 100;

const tell =
	(event: string, ...args: unknown[]) =>
	(): void =>
		globalEvents.emit(event, ...args);

const giveToyCoins = (): void => {
	if (LocalStorage.getItem(FREE_COINS_KEY, false)) return;
	LocalStorage.setItem(FREE_COINS_KEY, true);
	UserData.Instance.addItem(ASSET_TYPE.ToyCoin, FREE_COINS);
};

/** What a step needs before it can be shown: pages that make way, lists that scroll to its place. */
export const startEffects: Readonly<Partial<Record<number, () => void>>> = {
	[FIRST_UPGRADE]: tell(GlobalEvent.GuideScrollToFirst),
	[FIRST_QUEST]: tell(GlobalEvent.GuideScrollToFirst),
	[SpecialGuideEnum.TouchBattleButton]: tell(GlobalEvent.ClosePageView, MenuToggleType.Battle),
	[SpecialGuideEnum.TouchSnowButton]: tell(GlobalEvent.GuideScrollToLast, 350),
	[SpecialGuideEnum.TouchSearchButton]: tell(GlobalEvent.CloseMineView),
	[SpecialGuideEnum.TouchHeroButton3]: tell(GlobalEvent.CloseAllMineView),
	[SpecialGuideEnum.TouchCaveRushButton]: tell(GlobalEvent.GuideScrollToLast, 600),
	[SpecialGuideEnum.TouchLegionRushButton]: tell(GlobalEvent.GuideScrollToLast, 850),
	[SpecialGuideEnum.TouchShopSummonButton]: giveToyCoins,
	[SpecialGuideEnum.TouchShopSummonToy]: tell(GlobalEvent.GuideScrollToSummonLast),
	[SpecialGuideEnum.UnlockAlchemy]: tell(GlobalEvent.GuideScrollToMineLast),
};
