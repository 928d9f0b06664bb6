/** What players do with their heroes: raise them, teach them, equip them, and give them toys. */
import "./counts";
import "./helps";
import "./mastery/views";
import "./toys/views";
import "./traits/views";

export { MgrHero } from "./MgrHero";
export { MgrBreakMastery } from "./mastery/MgrBreakMastery";
export { MgrMastery } from "./mastery/MgrMastery";
export { neighbours } from "./neighbours";
export { MgrToy } from "./toys/MgrToy";
export { ToyItem } from "./toys/views/ToyItem";
export { MgrTrait } from "./traits/MgrTrait";
export * from "./views";
