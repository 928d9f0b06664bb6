export * from "./collectibles";
export * from "./enemies";
export * from "./gear";
export * from "./heroes";
export * from "./partners";
export * from "./scenes";
export * from "./skills";
export * from "./types";
