import { SdkKit } from "./SdkKit";

/** A part of the API object. Its operations answer at once with fixed results and log what they answer. */
export abstract class SdkPart {
	abstract readonly tag: string;

	protected answer<T>(operation: string, result: T): T {
		SdkKit.log(this.tag, operation, result);
		return result;
	}

	protected resolve<T>(operation: string, value: T): Promise<T> {
		return SdkKit.resolvedWith(this.answer(operation, value));
	}

	protected reject(operation: string, reason: unknown): Promise<never> {
		return SdkKit.rejectedWith(this.answer(operation, reason));
	}
}
