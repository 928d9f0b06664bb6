import { capsule } from "../../../../../../drawing/capsule";

/** Behind the level of a hero. */
export default { "level-bg": capsule("#A87BF0", "#6B3FC4") };
