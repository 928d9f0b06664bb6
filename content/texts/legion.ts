import { boons, namesOf, type Texts } from "../world";

export default { ...namesOf("boon", boons) } satisfies Texts;
