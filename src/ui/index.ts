export * from "./alert";
export * from "./anim";
export * from "./notice";
export * from "./toast";
export * from "./UIBase";
export * from "./UIPool";
