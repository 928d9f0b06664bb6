/** What the battle is about: the campaign and its levels. */
export { BattleNormal } from "./campaign/BattleNormal";
export { MgrLevel } from "./levels/MgrLevel";
export { type ModeNeighbours, neighbours } from "./neighbours";
