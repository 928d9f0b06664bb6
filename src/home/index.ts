/** The main screen: what the player sees and touches all day. */
import "./blessings/count";
import "./blessings/help";
import "./blessings/UIBlessPropView";
import "./heroes";
import "./chest/BattleChest";
import "./chest/BattleChestView";
import "./chest/ChestSky";
import "./hud/MakesWay";
import "./hud/RecordButton";
import "./hud/SideButtons";
import "./hud/UIHud";
import "./menu/Menu";
import "./menu/MenuPage";
import "./player/UIUserInfo";
import "./player/UserBattleValue";
import "./rewards";
import "./settings/UISetSwitch";
import "./settings/UISetView";
import "./share/RecordShare";
import "./share/UIShareListItem";
import "./share/UIShareView";
import "./skillBar/UISkillBattleSlots";
import "./stats/UserPropView";
import "./unlocks/UIUnlockNews";

export { MgrBattleChest } from "./chest/MgrBattleChest";
export { Game } from "./Game";
export { MgrShare } from "./share/MgrShare";
