/*
 * Takes all its texts from the researches list through namesOf.
 */
import { namesOf, researches, type Texts } from "../world";

export default { ...namesOf("research", researches) } satisfies Texts;
