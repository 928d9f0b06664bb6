/** What comes and goes with the days: the stalls of the Summer Fair and its presents. */
import "./counts";
import "./rankRewards/UIRankRewardItem";
import "./rankRewards/UIRankRewardView";
import "./rankShop/RankMoneyInfo";
import "./rankShop/RankShopItem";
import "./rankShop/UIRankShopView";

export { MailMgr } from "./mail/MailMgr";
export { MgrRankShop } from "./rankShop/MgrRankShop";
export { MgrRoulette } from "./roulette/MgrRoulette";
export { MgrExtralData } from "./sevenChallenge/MgrExtralData";
export { MgrSevenChallenge } from "./sevenChallenge/MgrSevenChallenge";
export { WeekMgr } from "./signIn/WeekMgr";
