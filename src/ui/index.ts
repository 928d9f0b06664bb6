export * from "./alert";
export * from "./anim";
export * from "./notice";
export * from "./toast";
export { BaseUI } from "./touch/BaseUI";
export * from "./UIBase";
export * from "./UIPool";
