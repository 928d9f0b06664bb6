/** The mine below the candle town: digging, and what its cubes are researched for. */
import "./counts";
import "./helps";
import "./views";

export { MgrMine } from "./MgrMine";
export { MgrMineResearch } from "./MgrMineResearch";
export { neighbours } from "./neighbours";
export { MINE_RESEARCH_STATUS } from "./research";
export * from "./tiles";
