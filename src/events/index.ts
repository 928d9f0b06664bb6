/** What comes and goes with the days: the stalls of the Summer Fair and its presents. */
import "./rankRewards/UIRankRewardItem";
import "./rankRewards/UIRankRewardView";
import "./rankShop/RankMoneyInfo";
import "./rankShop/RankShopItem";
import "./rankShop/UIRankShopView";

export { MgrRankShop } from "./rankShop/MgrRankShop";
