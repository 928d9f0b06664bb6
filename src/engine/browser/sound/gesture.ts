const GESTURES = ["pointerdown", "pointerup", "touchend", "click", "keydown"];

/** Calls `fn` at each of the player's gestures until it answers true. */
export function atGestures(fn: () => boolean): void {
	const listen = () => {
		if (!fn()) return;
		for (const name of GESTURES) window.removeEventListener(name, listen, true);
	};
	for (const name of GESTURES) window.addEventListener(name, listen, true);
}
