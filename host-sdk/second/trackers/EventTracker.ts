import { SdkUtil } from "../SdkUtil";
import { StorageAdapter } from "../storage/StorageAdapter";
import { StorageManager } from "../storage/StorageManager";
import type { KeyValueStorage } from "../storage/storages";

const EVENT_COUNT_KEY = "vx-event-count";

/** Hears of moments in the game's life and counts steps; subclasses pass on what their platform wants to know. */
export class EventTracker {
	/** The name is the tag of the log's lines. */
	constructor(readonly name: string) {}

	/** The SDK has started. */
	notifyStartup(): void {
		this.log("notifyStartup");
	}

	/** The first scene runs. */
	notifyEngineReady(): void {
		this.log("notifyEngineReady");
	}

	/** The platform may show something of its own now. */
	notifyBreak(): void {
		this.log("notifyBreak", `count ${this.getEventCount()}`);
	}

	notifyStep(): void {
		this.addEventCount();
		this.log("notifyStep", `count ${this.getEventCount()}`);
	}

	notifyValue(value: unknown): void {
		this.log("notifyValue", `value ${value}`);
	}

	notifyCount(value: unknown): void {
		this.log("notifyCount", `value ${value}`);
	}

	notifyNextCount(): void {
		this.addEventCount();
		this.log("notifyNextCount", `count ${this.getEventCount()}`);
	}

	/** How many steps and counts there were, over all starts of the page. */
	getEventCount(): number {
		const count = Number(eventStorage().getItem(EVENT_COUNT_KEY));
		this.log("getEventCount", `count ${count}`);
		return count;
	}

	addEventCount(): void {
		const count = this.getEventCount();
		this.log("addEventCount", `count ${count}`);
		eventStorage().setItem(EVENT_COUNT_KEY, String(count + 1));
	}

	protected log(operation: string, ...values: unknown[]): void {
		SdkUtil.logEvents(this.name, operation, ...values);
	}
}

/** The platform's storage; the page's own where the platform's would answer too late to count with. */
function eventStorage(): KeyValueStorage {
	const { current } = StorageManager.instance;
	return current instanceof StorageAdapter ? current.getStorage() : localStorage;
}
