/*
 * Holds parts that have nothing behind them: two refuse by rejecting, one echoes values or gives
 * empty lists, and one just logs. The first three settle through `SdkPart`, which logs the result
 * before the promise is made.
 */
import { SdkKit } from "../SdkKit";
import { SdkPart } from "../SdkPart";

/** Nothing can be opened or linked from here. */
export class SdkCapabilityStub extends SdkPart {
	readonly tag = "VxCapabilities";

	canOpenAsync(): Promise<never> {
		// Rejects with false rather than resolving to it, so a caller needs a catch branch to
		// learn the answer.
		return this.reject("canOpenAsync", false);
	}
	canLinkAsync(): Promise<never> {
		return this.reject("canLinkAsync", false);
	}
}

/** Refuses every request. */
export class SdkRequestStub extends SdkPart {
	readonly tag = "VxRequests";

	requestAsync(): Promise<never> {
		return this.reject("requestAsync", { success: false });
	}
}

/** Gives back what it gets. */
export class EchoStubPart extends SdkPart {
	readonly tag = "VxEcho";

	listOneAsync(): Promise<never[]> {
		return this.resolve("listOneAsync", []);
	}
	listTwoAsync(): Promise<never[]> {
		return this.resolve("listTwoAsync", []);
	}
	echoOneAsync<T>(value: T): Promise<T> {
		// Passes the same reference on, without a copy. A promise given as the value is unwrapped,
		// so the caller gets what it resolves to.
		return this.resolve("echoOneAsync", value);
	}
	echoTwoAsync<T>(value: T): Promise<T> {
		return this.resolve("echoTwoAsync", value);
	}
	echoThreeAsync<T>(value: T): Promise<T> {
		return this.resolve("echoThreeAsync", value);
	}
	markCalled(): void {
		this.answer("markCalled", undefined);
	}
}

/** Takes reports and writes them to the log. */
export class ReportStub {
	/**
	 * Held here because this class doesn't extend `SdkPart` and calls the log itself.
	 */
	readonly tag = "VxReport";

	report(first: unknown, second: unknown): void {
		// Nothing is kept, so with logging off a report leaves no trace.
		SdkKit.log(this.tag, "report", first, second);
	}
}
