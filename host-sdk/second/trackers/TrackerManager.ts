/*
 * Chooses one tracker by the page's provider code and hands later notifications to it. The first
 * read of `instance` builds the manager and runs `init`, which fills the map and sets `current`;
 * the notify methods rely on that having happened. Each logs before it passes the call on, so a
 * moment appears under the manager's tag and then under the tracker's.
 */
import { SdkUtil } from "../SdkUtil";
import type { EventTracker } from "./EventTracker";
import {
	DefaultEventTracker,
	GpEventTracker,
	MgEventTracker,
	PkEventTracker,
	TsEventTracker,
	XmEventTracker,
} from "./platformTrackers";

/** Tells the platform that the page runs on about moments in the game's life. */
export class TrackerManager {
	private static manager: TrackerManager | null = null;

	readonly trackers = new Map<string, EventTracker>();
	current!: EventTracker;
	readonly name = "VxTracker";

	static get instance(): TrackerManager {
		if (!TrackerManager.manager) {
			// Stored before `init` runs, so code that asks for the instance meanwhile gets this
			// one instead of building another.
			TrackerManager.manager = new TrackerManager();
			TrackerManager.manager.init();
		}
		return TrackerManager.manager;
	}

	init(): void {
		this.trackers
			.set("GP", new GpEventTracker("VxTrackerGP"))
			.set("MG", new MgEventTracker("VxTrackerMG"))
			.set("PK", new PkEventTracker("VxTrackerPK"))
			.set("TS", new TsEventTracker("VxTrackerTS"))
			.set("XM", new XmEventTracker("VxTrackerXM"));
		// A code without an entry gets the default tracker, which still logs and counts but tells
		// no platform.
		this.current = this.trackers.get(SdkUtil.getProviderCode()) ?? new DefaultEventTracker("VxTrackerDefault");
		SdkUtil.logAds(this.name, "init", "tracker", this.current);
	}

	notifyStartup(): void {
		SdkUtil.logEvents(this.name, "notifyStartup");
		this.current.notifyStartup();
	}

	notifyEngineReady(): void {
		SdkUtil.logEvents(this.name, "notifyEngineReady");
		this.current.notifyEngineReady();
	}

	notifyBreak(): void {
		SdkUtil.logEvents(this.name, "notifyBreak");
		this.current.notifyBreak();
	}

	notifyStep(): void {
		SdkUtil.logEvents(this.name, "notifyStep");
		this.current.notifyStep();
	}

	notifyValue(value: unknown): void {
		SdkUtil.logEvents(this.name, "notifyValue", value);
		this.current.notifyValue(value);
	}

	notifyCount(value: unknown): void {
		SdkUtil.logEvents(this.name, "notifyCount", value);
		this.current.notifyCount(value);
	}

	notifyNextCount(): void {
		SdkUtil.logEvents(this.name, "notifyNextCount");
		this.current.notifyNextCount();
	}
}
