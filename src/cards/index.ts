/** The cards that the player collects: gear, partners and skills. */
export type { Card, Grant, LevelChange, Merge } from "./card";
export { equipFirstCards } from "./firstCards";
export { MgrGear } from "./MgrGear";
export { MgrPartner } from "./MgrPartner";
export { MgrSkill } from "./MgrSkill";
