/** Relics, treasures and rings: things with a will of their own that the hero takes along. */
import "./counts";
import "./effects";
import "./views";

export { MgrRelic } from "./MgrRelic";
export { MgrRing } from "./MgrRing";
export { MgrTeasure } from "./MgrTeasure";
export type { RingInfoData, RingPropInfo } from "./ring";
