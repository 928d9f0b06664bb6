export * from "./rewardCells";
export * from "./UIAssetCompensation";
export * from "./UIAssetReceiveItem";
export * from "./UIAssetReceiveView";
