export * from "./Toast";
export * from "./ToastAtkView";
export * from "./ToastSummonLvup";
export * from "./ToastView";
