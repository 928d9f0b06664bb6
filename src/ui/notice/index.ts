export * from "./GlobalNotify";
export * from "./GlobalNotifyView";
