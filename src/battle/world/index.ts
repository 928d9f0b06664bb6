export { BattleView } from "./BattleView";
export { BattleWorld, type PlacedMember } from "./BattleWorld";
export { CameraCtrl } from "./CameraCtrl";
export { Factory } from "./Factory";
export { IBattleCtrl } from "./IBattleCtrl";
export { LayerCtrl } from "./LayerCtrl";
export { SceneLayers } from "./SceneLayers";
export { BATTLE_FAILED_REASON, BATTLE_STATE, BATTLE_STATUS } from "./status";
export { CameraHeight, SkyHeight } from "./ViewFit";
