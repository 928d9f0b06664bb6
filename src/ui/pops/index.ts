export * from "./UIAssetInfo";
export * from "./UIAssetListInfo";
export * from "./UIInfoPop";
export * from "./UIRewardPop";
