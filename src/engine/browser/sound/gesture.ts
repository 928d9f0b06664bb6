const GESTURES = ["pointerdown", "pointerup", "touchend", "click", "keydown"];

/** Calls `fn` at each of the player's gestures: browsers allow some things only then. */
export function atGestures(fn: () => void): void {
	for (const name of GESTURES) window.addEventListener(name, fn, true);
}
