/** What players do with their heroes. */
export { MgrHero } from "./MgrHero";
