export * from "./AppConst";
export * from "./display";
export * from "./enums";
export * from "./GameConst";
export * from "./GlobalEvent";
export * from "./guides";
export * from "./paths";
export * from "./prefabs";
