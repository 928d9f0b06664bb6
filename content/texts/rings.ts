import { namesOf, rings, type Texts } from "../world";

export default { ...namesOf("ring", rings) } satisfies Texts;
