/** The shop, the summon and the battle pass. */
import "./badges";

export { neighbours, type StoreNeighbours } from "./neighbours";
export { MgrPass, type PassLevel } from "./pass/MgrPass";
export { MgrShop } from "./shop/MgrShop";
export { type BoxCard, MgrSummon, type SummonLevel, type SummonResult } from "./summon/MgrSummon";
