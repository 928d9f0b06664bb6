export * from "./GiftChest";
export * from "./UIDoubleSpeed";
export * from "./UIIdleBonusView";
export * from "./UIIdleRewardItem";
export * from "./UIIdleView";
export * from "./UIReturnGift";
