export * from "./ItemContent";
export * from "./IUIItem";
export * from "./paintQuality";
export * from "./ringColor";
export * from "./UICandidateItem";
export * from "./UIGradeLabel";
export * from "./UIIcon";
export * from "./UIRewardItem";
