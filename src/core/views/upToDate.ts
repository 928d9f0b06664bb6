import type { Component } from "../../engine";
import { watch } from "../save/facts";

type Show = () => void;

/** What looks at each frame whether a view is still right, by what shows it. */
const looks = new WeakMap<Component, Map<Show, Show>>();

/**
 * Shows something, and anew as soon as anything has changed that `show` reads: what is kept, what the player has, the day.
 * It belongs into `onEnable`, and rests while the view is away.
 *
 *     override onEnable(): void {
 *         upToDate(this, this.refresh);
 *     }
 *
 * Only what moves once, when something happens, still needs an event.
 */
export function upToDate(view: Component, show: Show): void {
	const own = looks.get(view) ?? new Map<Show, Show>();
	looks.set(view, own);
	let hasChanged = watch(() => show.call(view));
	const look = () => {
		if (hasChanged()) hasChanged = watch(() => show.call(view));
	};
	const before = own.get(show);
	if (before) view.unschedule(before);
	own.set(show, look);
	view.schedule(look);
}
