/** The second script of the game: every manager and view, and what loads the rest. */
import "../tables";
import "./scenes/Game";

export { Launder } from "./Launder";
export { UserData } from "./standIns";
