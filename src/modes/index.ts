/** What the battle is about: the campaign, its levels, and what the player is told of them. */
import "./campaign/views/UIBossBattleTip";
import "./campaign/views/UIGameLost";
import "./campaign/views/UILevelTip";
import "./dungeons";
import "./helps";
import "./ranking";
import "./rushes";
import "./titles/BattleGoldRushTitle";
import "./titles/BattleNormallTitle";
import "./titles/BattleTitleCtrl";
import "./titles/EndlessTitles";
import "./titles/WaveTitles";

export { BattleNormal } from "./campaign/BattleNormal";
export { LandMusic } from "./campaign/LandMusic";
export { loadLevel } from "./campaign/loadLevel";
export { entrances } from "./dungeons/list";
export * from "./legion";
export { MgrLevel } from "./levels/MgrLevel";
export { neighbours } from "./neighbours";
export { MAIN_RANKING, MgrRankAct } from "./ranking/MgrRankAct";
