import { ASSET_TYPE, GameConst, redDotCounts, SUMMON_TYPE, UNLOCKSYS_ID } from "../core";
import { MgrToy } from "../heroes";
import { UnlockCtrl, UserData } from "../player";
import { MgrPass } from "./pass/MgrPass";
import { MgrShop } from "./shop/MgrShop";
import { MgrSummon } from "./summon/MgrSummon";
import { poolOf, pools } from "./summon/pools";

const { Skill, Gear, Partner, Toy } = SUMMON_TYPE;
/** What diamonds summon. */
const CARDS = [Skill, Gear, Partner];

const isPoolOpen = (type: SUMMON_TYPE) => UnlockCtrl.Instance.isUnlock(pools[poolOf(type)].system);

/** Summons for videos that can be had now. */
function readySummons(type: SUMMON_TYPE): number {
	const pool = poolOf(type);
	return isPoolOpen(type) && MgrSummon.Instance.getAdCd(pool) <= 0 ? MgrSummon.Instance.getAdCount(pool) : 0;
}

function readySummonsOf(types: readonly SUMMON_TYPE[]): number {
	return types.reduce((sum, type) => sum + readySummons(type), 0);
}

function isShopOpen(): boolean {
	return UnlockCtrl.Instance.isUnlock(UNLOCKSYS_ID.Shop);
}

redDotCounts.calcSummonItemCount = (type: SUMMON_TYPE) => (type in SUMMON_TYPE ? readySummons(type) : 0);
redDotCounts.calceSummonAdCount = () => readySummonsOf(CARDS);

/** Today's present comes first; the videos wait until it is taken. */
redDotCounts.calceShopCount = () => isShopOpen() && MgrShop.Instance.getFreeEnable();
redDotCounts.calceMenuShopAdCount = () =>
	isShopOpen() && !MgrShop.Instance.getFreeEnable() ? readySummonsOf([Skill, Gear, Partner, Toy]) : 0;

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
	if (!isShopOpen() || !CARDS.some(isPoolOpen)) return 0;
	return Math.floor(Number(UserData.Instance.diams) / wantedPrice());
}

/** Whether the shop's badge stands for this summon, among others. */
export function isCalledFor(type: SUMMON_TYPE, price: number): boolean {
	if (type === Toy) return price === GameConst.SUMMON_TOY_PRICE_NORMAL && payableToys() > 0;
	return price === wantedPrice() && isPoolOpen(type) && payableSummons() > 0;
}

/** Toys that tokens pay and the bag has room for. */
function payableToys(): number {
	if (!isShopOpen() || !isPoolOpen(Toy)) return 0;
	const paid = Math.floor(Number(UserData.Instance.getItem(ASSET_TYPE.ToyCoin)) / GameConst.SUMMON_TOY_PRICE_NORMAL);
	return Math.min(paid, MgrToy.Instance.getMaxToyCount() - MgrToy.Instance.getToyCount());
}

const payable = () => payableSummons() + payableToys();
redDotCounts.calcShopTabCount = () => Number(isShopOpen() && MgrShop.Instance.getFreeEnable()) + payable();
redDotCounts.calcSummonTabCount = () => readySummonsOf([...CARDS, Toy]) + payable();
/** What the page's tabs count, together. */
redDotCounts.calcWholeShop = () =>
	isShopOpen() ? Number(MgrShop.Instance.getFreeEnable()) + Number(redDotCounts.calcSummonTabCount!()) : 0;

/** Rewards of the pass that wait. */
redDotCounts.calcPassCount = () => {
	return MgrPass.Instance.waiting().length + MgrPass.Instance.getExtralReceiveCount();
};
