import { ASSET_TYPE, badgeCount, GameConst, redDotCounts, SpecialGuideEnum, SUMMON_TYPE } from "../core";
import { MgrToy } from "../heroes";
import { behind, UnlockCtrl, UserData } from "../player";
import { MgrPass } from "./pass/MgrPass";
import { MgrShop } from "./shop/MgrShop";
import { MgrSummon } from "./summon/MgrSummon";
import { poolOf, pools } from "./summon/pools";

const { Skill, Gear, Partner, Toy } = SUMMON_TYPE;
/** What diamonds summon. */
const CARDS = [Skill, Gear, Partner];

const way = [SpecialGuideEnum.TouchGearShopMenu];

const isPoolOpen = (type: SUMMON_TYPE) => UnlockCtrl.Instance.isUnlock(pools[poolOf(type)].system);

/** Summons for videos that can be had now. */
function readySummons(type: SUMMON_TYPE): number {
	const pool = poolOf(type);
	return isPoolOpen(type) && MgrSummon.Instance.getAdCd(pool) <= 0 ? MgrSummon.Instance.getAdCount(pool) : 0;
}

function readySummonsOf(types: readonly SUMMON_TYPE[]): number {
	return types.reduce((sum, type) => sum + readySummons(type), 0);
}

redDotCounts.calcSummonItemCount = (type: SUMMON_TYPE) => (type in SUMMON_TYPE ? readySummons(type) : 0);
redDotCounts.calceSummonAdCount = () => readySummonsOf(CARDS);

/** Today's present comes first; the videos wait until it is taken. */
redDotCounts.calceShopCount = behind(way, () => MgrShop.Instance.getFreeEnable());
redDotCounts.calceMenuShopAdCount = behind(way, () =>
	MgrShop.Instance.getFreeEnable() ? 0 : readySummonsOf([...CARDS, Toy]),
);

/** Who has drawn fewer of a kind still needs every card that he can pay. */
const FEW_CARDS = 100;

/**
 * What the summon of cards costs that badges call for: later only the largest, as the player can nearly always pay a small one
 * and may be saving up.
 */
function wantedPrice(): number {
	const drawn = CARDS.filter(isPoolOpen).map((type) => MgrSummon.Instance.getLvData(type).total);
	return Math.min(...drawn) < FEW_CARDS ? GameConst.SUMMON_PRICE_NORMAL : GameConst.SUMMON_PRICE_FULL;
}

function payableSummons(): number {
	if (!CARDS.some(isPoolOpen)) return 0;
	return Math.floor(Number(UserData.Instance.diams) / wantedPrice());
}

/** Whether the shop's badge stands for this summon, among others. */
export function isCalledFor(type: SUMMON_TYPE, price: number): boolean {
	if (type === Toy) return price === GameConst.SUMMON_TOY_PRICE_NORMAL && payableToys() > 0;
	return price === wantedPrice() && isPoolOpen(type) && payableSummons() > 0;
}

/** Toys that tokens pay and the bag has room for. */
function payableToys(): number {
	if (!isPoolOpen(Toy)) return 0;
	const paid = Math.floor(Number(UserData.Instance.getItem(ASSET_TYPE.ToyCoin)) / GameConst.SUMMON_TOY_PRICE_NORMAL);
	return Math.min(paid, MgrToy.Instance.getMaxToyCount() - MgrToy.Instance.getToyCount());
}

const payable = () => payableSummons() + payableToys();
redDotCounts.calcShopTabCount = behind(way, () => Number(MgrShop.Instance.getFreeEnable()) + payable());
redDotCounts.calcSummonTabCount = behind(way, () => readySummonsOf([...CARDS, Toy]) + payable());
/** What the page's tabs count, together. */
redDotCounts.calcWholeShop = behind(
	way,
	() => Number(MgrShop.Instance.getFreeEnable()) + badgeCount("calcSummonTabCount"),
);

/** Rewards of the pass that wait. */
redDotCounts.calcPassCount = () => MgrPass.Instance.waiting().length + MgrPass.Instance.getExtralReceiveCount();
