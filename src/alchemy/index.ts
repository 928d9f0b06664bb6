/** Where heroes are made, and the shop that takes what is left of the coins. */
import "./counts";

export { MgrAlchemy } from "./MgrAlchemy";
export { FRESH_BY_DAY, FRESH_BY_VIDEO, MgrAlchemyShop } from "./MgrAlchemyShop";
export { MAKE_STATUS } from "./makes";
export * from "./views";
