import { bytedance } from "./MiniGamePlatform";
import { ScreenRecorder } from "./ScreenRecorder";
import { WxAdManager } from "./WxAdManager";

/** The channel of the ByteDance mini-games. That platform answers the same calls, and knows the game by ids of its own. */
export class TtAdManager extends WxAdManager {
	private static readonly ttInstance = new TtAdManager(bytedance);

	readonly recorder = new ScreenRecorder(bytedance);

	getMenuBottom(): number {
		const { api } = bytedance;
		return (api.getMenuButtonLayout?.().bottom ?? 0) / api.getSystemInfoSync().screenHeight;
	}

	static override getInstance(): TtAdManager {
		return TtAdManager.ttInstance;
	}
}
