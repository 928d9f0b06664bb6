import { bytedance } from "./MiniGamePlatform";
import { WxAdManager } from "./WxAdManager";

/** The channel of the ByteDance mini-games. That platform answers the same calls, and knows the game by ids of its own. */
export class TtAdManager extends WxAdManager {
	private static readonly ttInstance = new TtAdManager(bytedance);

	static override getInstance(): TtAdManager {
		return TtAdManager.ttInstance;
	}
}
