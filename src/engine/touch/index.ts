export { hearsTouches, isStillOn, middleOnScreen } from "./hit-test";
export { dragOrigin, setTouchTaker, type TouchTaker } from "./takers";
export { touch } from "./touch";
export { type FingerPlace, TouchEvent2D, type TouchName, touchNames } from "./touch-event";
