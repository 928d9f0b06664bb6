import type { Component } from "./component";
import { callHook, hookName, newcomers } from "./lifecycle";
import { reportError } from "./services";

/**
 * The components that one phase of the frame calls, by execution order and then in order of enabling. The list changes only
 * at the beginning of a frame: whoever is disabled or enabled later is passed over until then.
 */
export class UpdateList {
	private readonly components: Component[] = [];

	constructor(private readonly hook: "update" | "animate" | "lateUpdate") {}

	run(dt: number): void {
		for (const component of this.components) {
			if (!isListed(component)) continue;
			try {
				component[this.hook]!(dt);
			} catch (error) {
				reportError(error, hookName(component, this.hook));
			}
		}
	}

	prune(): void {
		let kept = 0;
		for (const component of this.components) if (isListed(component)) this.components[kept++] = component;
		this.components.length = kept;
	}

	admit(component: Component): void {
		if (!component[this.hook]) return;
		let low = 0;
		let high = this.components.length;
		while (low < high) {
			const middle = (low + high) >> 1;
			if (this.components[middle]!.executionOrder > component.executionOrder) high = middle;
			else low = middle + 1;
		}
		this.components.splice(low, 0, component);
	}
}

function isListed(component: Component): boolean {
	return component._isRunning && component._listedSerial === component._enableSerial;
}

/** Runs the `start` of newly enabled components, also of those that a `start` brings in, and lists them for updates. */
export function startNewcomers(lists: readonly UpdateList[]): void {
	for (let i = 0; i < newcomers.length; i++) {
		const component = newcomers[i]!;
		if (!component._isRunning || component._isStarted) continue;
		component._isStarted = true;
		callHook(component, "start");
	}
	for (const list of lists) list.prune();
	for (const component of newcomers) {
		if (!component._isRunning || isListed(component)) continue;
		component._listedSerial = component._enableSerial;
		for (const list of lists) list.admit(component);
	}
	newcomers.length = 0;
}
