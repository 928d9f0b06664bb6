/** The battlefield and everybody on it, skills and blessings. Modes, built on top, say who fights and what for. */
export * from "./fighters";
export { neighbours, type SkillBoost } from "./neighbours";
export * from "./skills";
export { battleSpeed } from "./speed";
export * from "./world";
