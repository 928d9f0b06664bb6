import { appEvents } from "./events";
import { loop } from "./loop";

let isHidden = false;

/** The page went out of sight: the game hears "hide" at once, its last chance to save, and then no frames run. */
export function hideApp(): void {
	if (isHidden) return;
	isHidden = true;
	appEvents.emit("hide");
	loop.sleep(true);
}

/** The page is seen again. */
export function showApp(): void {
	if (!isHidden) return;
	isHidden = false;
	loop.sleep(false);
	appEvents.emit("show");
}
