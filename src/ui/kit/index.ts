export * from "./bars";
export * from "./buttons";
export * from "./cells";
export * from "./colors";
export * from "./flights";
export * from "./labels";
export * from "./panels";
export * from "./pictures";
export type { Place } from "./place";
