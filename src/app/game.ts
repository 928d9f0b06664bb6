/** The second script of the game: every manager and view, and what loads the rest. */
import "../tables";
import "./neighbours";
import "../quests";
import "../events";
import "../alchemy";
import "../mine";
import "../plunder";
import "../guide";
import "../home";

import { AppConst } from "../core";

if (AppConst.OPEN_GM) void import("./debug/UIGameGM");

export { MgrSubscribe } from "../platform";
export { UserData } from "../player";
export { Launder } from "./Launder";
