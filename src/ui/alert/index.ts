export * from "./Alert";
export * from "./AlertView";
