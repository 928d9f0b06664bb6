import { page } from "../page";
import type { XmPlatform } from "../platforms";
import { SdkUtil } from "../SdkUtil";
import { EventTracker } from "./EventTracker";

export class GpEventTracker extends EventTracker {
	override notifyValue(value: unknown): void {
		super.notifyValue(value);
		page.GpPlatform?.sendValue(value);
	}

	override notifyCount(value: unknown): void {
		super.notifyCount(value);
		page.GpPlatform?.sendCount(value);
	}

	override notifyNextCount(): void {
		super.notifyNextCount();
		this.notifyCount(this.getEventCount());
	}
}

export class MgEventTracker extends EventTracker {
	override notifyEngineReady(): void {
		super.notifyEngineReady();
		this.log("notifyEngineReady", page.minigame);
		page.minigame?.ready();
	}
}

export class PkEventTracker extends EventTracker {
	override notifyEngineReady(): void {
		super.notifyEngineReady();
		page.PkPlatform?.ready();
	}

	/** The game stands still for as long as the platform's break lasts, also when the break fails. */
	override notifyBreak(): void {
		super.notifyBreak();
		const platform = page.PkPlatform;
		if (!platform) return;
		platform.prepareBreak();
		const shown = platform.startBreak(() => page.VxAds?.onAdStart());
		SdkUtil.letRun(
			this.name,
			"notifyBreak",
			shown.finally(() => page.VxAds?.onAdEnd()),
		);
	}

	override notifyStep(): void {
		super.notifyStep();
		page.PkPlatform?.step();
	}
}

export class TsEventTracker extends EventTracker {
	override notifyEngineReady(): void {
		super.notifyEngineReady();
		page.VxHost?.tsGame?.ready();
	}
}

/** The platform wants to know how long the game loads. */
export class XmEventTracker extends EventTracker {
	override notifyStartup(): void {
		super.notifyStartup();
		for (const platform of xmPlatforms()) platform.loadingStart();
		console.log("loadingStart");
	}

	override notifyEngineReady(): void {
		super.notifyEngineReady();
		for (const platform of xmPlatforms()) platform.loadingEnd();
		console.log("loadingEnd");
	}
}

/** Some pages have it in the host's object, some as a global, some both. */
function xmPlatforms(): XmPlatform[] {
	return [page.VxHost?.XmPlatform, page.XmPlatform].filter((platform) => platform !== undefined);
}

/** For platforms that want to know nothing. */
export class DefaultEventTracker extends EventTracker {}
