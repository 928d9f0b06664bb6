import { heroes, namesOf, type Texts } from "../world";

export default namesOf("hero", heroes) satisfies Texts;
