/** What the game needs on channels other than the host's. Loaded by `channelScripts.ts` alone. */
import { ChannelType } from "../ChannelManager";
import type { SdkWrapper } from "../SdkWrapper";
import { AndroidSdkWrapper } from "./AndroidSdkWrapper";
import { DummySdkWrapper } from "./DummySdkWrapper";
import { TtAdManager } from "./miniGame/TtAdManager";
import { WxAdManager } from "./miniGame/WxAdManager";
import { TestSdkWrapper } from "./TestSdkWrapper";

export { QmSdk } from "./backend/QmSdk";
export { DummyReporter } from "./DummyReporter";
export { logIn } from "./miniGame/logIn";
export { wechat } from "./miniGame/MiniGamePlatform";
export { TrackingIOMgr } from "./TrackingIOMgr";
export { WxAdManager };

/**
 * There is no default case: the parameter type makes callers rule out FACEBOOK beforehand, and a
 * value outside the listed cases would come back as undefined at run time.
 */
export function getWrapper(channel: Exclude<ChannelType, ChannelType.FACEBOOK>): SdkWrapper {
	switch (channel) {
		case ChannelType.Test:
			return TestSdkWrapper.getInstance();
		case ChannelType.Dummy:
			return DummySdkWrapper.getInstance();
		// Both mini-game singletons are built as soon as their modules load, whichever channel
		// runs. Their constructors don't touch the platform's global, which may be absent here.
		case ChannelType.WECHAT:
			return WxAdManager.getInstance();
		case ChannelType.BYTEDANCE:
			return TtAdManager.getInstance();
		case ChannelType.ANDROID:
			return AndroidSdkWrapper.getInstance();
	}
}
