export { BattleWorld, type PlacedMember } from "./BattleWorld";
export { Factory } from "./Factory";
export { IBattleCtrl } from "./IBattleCtrl";
export { BATTLE_FAILED_REASON, BATTLE_STATE, BATTLE_STATUS } from "./status";
