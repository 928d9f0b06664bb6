export * from "./IBoxRewardView";
export * from "./ISummonResultView";
export * from "./RevealGrid";
export * from "./rewardCells";
export * from "./UIAssetCompensation";
export * from "./UIAssetReceiveItem";
export * from "./UIAssetReceiveView";
export * from "./UISummonResultItem";
