import { readChannelItem, writeLogLine } from "../common/page";

/** The codes of the app's own channel, for pages whose environment stored no channel item. */
const OWN_CHANNEL = "FAFA";

export const LOG_ALL = "all";
export const LOG_SCENE = "scene";
export const LOG_EVENTS = "events";
export const LOG_STORAGE = "storage";
export const LOG_ADS = "ads";

const WAIT_LIMIT_MS = 60_000;
const SECONDS_BETWEEN_LOOKS = 0.1;

/**
 * What the whole second script shares: its log, waits, and the channel item. Of the item's text, the first two
 * characters name the channel, the next two the provider of storage, events and ads; what follows the fifth names
 * small changes to the screens.
 */
export class SdkUtil {
	private static readonly loggedCategories = new Set<string>();
	private static reportEnabled = true;

	static setLogAll(on: boolean): void {
		if (on) SdkUtil.loggedCategories.add(LOG_ALL);
		else SdkUtil.loggedCategories.delete(LOG_ALL);
	}

	/** Adds to what is logged already; names that are no category change nothing. */
	static enableLogs(categories: readonly string[] = []): void {
		for (const category of categories) SdkUtil.loggedCategories.add(category);
	}

	static log(tag: string, subTag: string, ...values: unknown[]): void {
		writeLogLine(tag, subTag, values);
	}

	static logStorage(tag: string, subTag: string, ...values: unknown[]): void {
		SdkUtil.logCategory(LOG_STORAGE, tag, subTag, values);
	}

	static logAds(tag: string, subTag: string, ...values: unknown[]): void {
		SdkUtil.logCategory(LOG_ADS, tag, subTag, values);
	}

	static logScene(tag: string, subTag: string, ...values: unknown[]): void {
		SdkUtil.logCategory(LOG_SCENE, tag, subTag, values);
	}

	static logEvents(tag: string, subTag: string, ...values: unknown[]): void {
		SdkUtil.logCategory(LOG_EVENTS, tag, subTag, values);
	}

	static sleep(seconds: number): Promise<void> {
		return new Promise((resolve) => setTimeout(resolve, seconds * 1000));
	}

	/** Settles once the predicate is true, which it is asked at once and then ten times a second; gives up after a minute. */
	static async waitUntil(predicate: () => unknown): Promise<true> {
		const start = Date.now();
		while (!predicate()) {
			if (Date.now() - start > WAIT_LIMIT_MS) throw new Error("What the host SDK waits for did not come");
			await SdkUtil.sleep(SECONDS_BETWEEN_LOOKS);
		}
		return true;
	}

	/** Lets something run that nobody waits for. Should it fail, the log says so. */
	static letRun(tag: string, subTag: string, work: Promise<unknown>): void {
		work.catch((error) => SdkUtil.log(tag, subTag, error));
	}

	static setReportEnabled(on: boolean): void {
		SdkUtil.reportEnabled = on;
	}

	/** Whether ad events are reported to the page. */
	static isReportEnabled(): boolean {
		return SdkUtil.reportEnabled;
	}

	static getChannelItem(): string | null {
		return readChannelItem();
	}

	static getChannelCode(): string {
		return (SdkUtil.getChannelItem() ?? OWN_CHANNEL).slice(0, 2);
	}

	static getProviderCode(): string {
		return (SdkUtil.getChannelItem() ?? OWN_CHANNEL).slice(2, 4);
	}

	static getChannelTail(): string {
		return (SdkUtil.getChannelItem() ?? OWN_CHANNEL).slice(5);
	}

	static getBaseUrl(): string {
		return (location.origin + location.pathname).replace(/index\.html$/, "");
	}

	static isMissing(value: unknown): value is undefined {
		return typeof value === "undefined";
	}

	private static logCategory(category: string, tag: string, subTag: string, values: unknown[]): void {
		const { loggedCategories } = SdkUtil;
		if (loggedCategories.has(LOG_ALL) || loggedCategories.has(category)) writeLogLine(tag, subTag, values);
	}
}
