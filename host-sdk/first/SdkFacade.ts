/*
 * Builds one facade on first access and lets it publish globals according to the channel code. The
 * ad calls go out before the channel is read, so they don't depend on it. A mirror name holds the
 * very same object as the plain one, so state changed through one shows through the other.
 */
import { publish } from "../common/page";
import { NativeAdBridge } from "./ads/NativeAdBridge";
import { NativeAdCalls } from "./ads/NativeAdCalls";
import { InstantApi } from "./InstantApi";
import { ReportStub } from "./parts/stubs";
import { SdkApiBase } from "./SdkApiBase";
import { SdkKit } from "./SdkKit";

/** Puts the SDK's objects on the page. The channel decides which: a channel it doesn't know gets no `VxSdk`. */
export class SdkFacade {
	private static facade: SdkFacade | null = null;

	static get instance(): SdkFacade {
		if (!SdkFacade.facade) {
			// Stored before `init` runs, so an access to `instance` during `init` would get this
			// facade instead of building a second one.
			SdkFacade.facade = new SdkFacade();
			SdkFacade.facade.init();
		}
		return SdkFacade.facade;
	}

	init(): void {
		publish({ VxNativeAds: NativeAdCalls });
		const channel = SdkKit.getChannelCode();
		if (channel === "FA") {
			publish({ VxSdk: InstantApi.instance, VxSdkMirror: InstantApi.instance });
		} else if (channel === "MG") {
			const bridge = new NativeAdBridge();
			publish({
				VxAdBridge: bridge,
				VxAdBridgeMirror: bridge,
				VxSdk: new SdkApiBase(),
				VxHostApi: InstantApi.instance,
				VxHostApiMirror: InstantApi.instance,
				VxReport: new ReportStub(),
			});
		}
	}
}
