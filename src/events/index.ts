/** What comes and goes with the days: letters, presents for coming back, the wheel, and the stalls of the Summer Fair. */
import "./counts";
import "./helps";
import "./mail/UIMailView";
import "./rankRewards/UIRankRewardItem";
import "./rankRewards/UIRankRewardView";
import "./rankShop/RankMoneyInfo";
import "./rankShop/RankShopItem";
import "./rankShop/UIRankShopView";
import "./roulette/UIRouletteItem";
import "./roulette/UIRouletteView";
import "./sevenChallenge/views/UIDayChallenge";
import "./sevenChallenge/views/UIDayRewardView";
import "./sevenChallenge/views/UISevenChallengeToggle";
import "./sevenChallenge/views/UISevenChallengeView";
import "./signIn/WeekRewardItem";
import "./signIn/WeekRewardView";

export { MailMgr } from "./mail/MailMgr";
export { MgrRankShop } from "./rankShop/MgrRankShop";
export { MgrRoulette } from "./roulette/MgrRoulette";
export { MgrExtralData } from "./sevenChallenge/MgrExtralData";
export { MgrSevenChallenge } from "./sevenChallenge/MgrSevenChallenge";
export { QuestSevenChallenge } from "./sevenChallenge/QuestSevenChallenge";
export { WeekMgr } from "./signIn/WeekMgr";
