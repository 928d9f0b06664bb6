/** The shop, the summon and the battle pass. */
import "./counts";
import "./helps";
import "./pass/views/UIPassExtraReward";
import "./pass/views/UIPassLevelView";
import "./pass/views/UIPassQuestView";
import "./pass/views/UIPassRewardView";
import "./pass/views/UIPassView";
import "./shop/views/IUIShopListView";
import "./shop/views/UIShopCurrencyListItem";
import "./shop/views/UIShopLimitListItem";
import "./shop/views/UIShopView";
import "./shop/views/limitedLists";
import "./summon/views/SummonButton";
import "./summon/views/UISummonItem";
import "./summon/views/UISummonResultView";
import "./summon/views/UISummonView";
import "./views/CountingBar";
import "./views/PriceTag";

export { neighbours } from "./neighbours";
export { MgrPass } from "./pass/MgrPass";
export type { PassLevel } from "./pass/season";
export { UIPassHudMenu } from "./pass/UIPassHudMenu";
export { MgrShop } from "./shop/MgrShop";
export { MgrSummon, type SummonResult } from "./summon/MgrSummon";
