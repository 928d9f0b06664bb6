export * from "./AddCoinLabel";
export * from "./UIAssetFlyItem";
export * from "./UIAssetFlyView";
