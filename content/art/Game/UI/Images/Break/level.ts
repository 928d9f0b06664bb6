import { capsule } from "../../../../../drawing/capsule";

/** Behind the level of a hero who has broken through. */
export default { "level-orange-bg": capsule("#FFC44A", "#EB6A1C") };
