/** What relics and treasures do in battle. Their tables name these components and give them their figures. */
export * from "./attributes";
export * from "./cards";
export * from "./fights";
export { IRelic } from "./IRelic";
export { ITreasure } from "./ITreasure";
export * from "./releases";
export * from "./skills";
