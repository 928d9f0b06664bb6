export * from "./ViewAnimBase";
export * from "./ViewAnimCCAnim";
export * from "./ViewAnimCtrl";
export * from "./ViewAnimFade";
export * from "./ViewAnimMoveNodes";
export * from "./ViewAnimScale";
export * from "./ViewAnimTouchClose";
export * from "./ViewAnimWidget";
