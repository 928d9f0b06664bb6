import { DAY, Tools } from "../../core";
import { services, storage } from "../../engine";
import { openId } from "./backend/openId";

const START_TIME = "by_hotCloudStartTime";
const WATCH_NUM = "by_hotCloudWatchNum";
const REGISTERED = "reyun_register";
/** Milestones beyond this one count as this one. */
const LAST_MILESTONE = 29;

/** The tracking service's script; only one platform brings it. */
interface Tracking {
	event(name: string, params: object): void;
	register(id: string, params: object): void;
}

/** Tells a tracking service of installs, and of the videos that a new player sees on the first day. */
class TrackingIOManager {
	private TKIO: Tracking | undefined;
	startTime = -1;
	/** Videos seen to their end, ever. */
	watchNum = 0;

	init(): void {
		this.TKIO = (globalThis as { TrackingIO?: Tracking }).TrackingIO;
		this.startTime = storedNumber(START_TIME, services.now());
		this.watchNum = storedNumber(WATCH_NUM, 0);
	}

	addWatchNum(): void {
		this.watchNum++;
		remember(WATCH_NUM, this.watchNum);
	}

	/** Reports the video that was just counted. */
	reportEvent(): void {
		if (Tools.GetNowTime() > this.startTime + DAY) return;
		const milestone = Math.min(this.watchNum, LAST_MILESTONE);
		this.TKIO?.event(`event_${milestone}`, { customParams_1: `RV${milestone}` });
	}

	reportRegister(id: string): void {
		this.TKIO?.register(id, {});
	}

	/** Registers this installation unless it is known already. */
	registerOnce(): void {
		if (!this.TKIO || storage.getItem(REGISTERED)) return;
		this.reportRegister(openId() || `UUID_${Tools.GenerateUUID(30)}`);
		remember(REGISTERED, true);
	}

	reportNewPlayer(openId: string): void {
		this.TKIO?.event("event_30", { openId });
	}
}

export const TrackingIOMgr = new TrackingIOManager();

/** A number of the device's storage, which keeps `first` from now on if there is none. */
function storedNumber(key: string, first: number): number {
	const stored = Number.parseFloat(storage.getItem(key) ?? "");
	if (Number.isFinite(stored)) return stored;
	remember(key, first);
	return first;
}

/** Tracking is not worth a word to the player when the device refuses. */
function remember(key: string, value: number | boolean): void {
	try {
		storage.setItem(key, String(value));
	} catch (error) {
		services.log.warn(`"${key}" is not kept:`, error);
	}
}
