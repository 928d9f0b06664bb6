/** The main screen: what the player sees and touches all day. */
import "./hud/UIHud";
import "./menu/Menu";
import "./menu/MenuPage";
import "./money/MoneyInfo";
import "./player/UIUserInfo";
import "./player/UserBattleValue";
import "./skillBar/UISkillBattleSlots";
import "./stats/UserPropView";

export { Game } from "./Game";
export { type HomeNeighbours, neighbours } from "./neighbours";
