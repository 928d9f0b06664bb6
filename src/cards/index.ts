import "./counts";
import "./helps";
import "./views";

/** The cards that the player collects: gear, partners and skills. */
export type { Card, Grant } from "./card";
export { MgrCollection } from "./MgrCollection";
export { MgrGear } from "./MgrGear";
export { MgrPartner } from "./MgrPartner";
export { MgrSkill } from "./MgrSkill";
