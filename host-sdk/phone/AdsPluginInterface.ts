type Callback = (value?: unknown) => void;

/** What the phone app brings into its pages: calls to its native services, and a place for the scripts that make them. */
export interface PhoneBridge {
	exec(
		success: Callback | undefined,
		error: Callback | undefined,
		service: string,
		action: string,
		values: unknown[],
	): void;
	define(id: string, plugin: object): void;
}

/** The phone's own ads. The native side answers by one of the two callbacks. */
export class AdsPluginInterface {
	static readonly id = "AdsManager.AdsManager";

	constructor(private readonly bridge: PhoneBridge) {}

	showRewardAd(success?: Callback, error?: Callback): void {
		this.call("showRewardAd", [], success, error);
	}

	showInsertAd(success?: Callback, error?: Callback): void {
		this.call("showInsertAd", [], success, error);
	}

	/** Hands a value through, to try the way there and back. */
	coolMethod(value: unknown, success?: Callback, error?: Callback): void {
		this.call("coolMethod", [value], success, error);
	}

	private call(action: string, values: unknown[], success?: Callback, error?: Callback): void {
		this.bridge.exec(success, error, "AdsManager", action, values);
	}
}
