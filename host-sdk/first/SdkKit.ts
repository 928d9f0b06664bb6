import { readChannelItem, writeLogLine } from "../common/page";

const DEFAULT_CHANNEL = "FA";

/** What every part of the host SDK shares: the log, the test mode, the channel code and settled promises. */
export class SdkKit {
	static loggingEnabled = false;
	static testMode = false;

	static setLogEnabled(value: boolean): void {
		SdkKit.loggingEnabled = value;
	}

	/** Simulates the outcome of ads until the page is loaded again. */
	static enableTestMode(): void {
		SdkKit.testMode = true;
	}

	static isTestMode(): boolean {
		return SdkKit.testMode;
	}

	/** The first two characters of the channel item that the hosting environment stored, "FA" when it stored none. */
	static getChannelCode(): string {
		return (readChannelItem() ?? DEFAULT_CHANNEL).slice(0, 2);
	}

	static log(scope: string, name: string, ...values: unknown[]): void {
		if (SdkKit.loggingEnabled) writeLogLine(scope, name, values);
	}

	static async resolvedWith<T>(value: T): Promise<T> {
		return value;
	}

	static async rejectedWith(reason: unknown): Promise<never> {
		throw reason;
	}
}
