/*
 * Answers context calls with fixed results, as a plain value, a resolved promise or a rejection,
 * and logs them through `SdkPart`.
 */
import { SdkPart } from "../SdkPart";

/**
 * Builds the reason of a refusal as a plain object, not an `Error`, so it carries no stack.
 */
const contextError = (message: string) => ({ code: "CONTEXT_REFUSED", message });

/** The one context of the app: it exists and opens no other. */
export class SdkContext extends SdkPart {
	readonly tag = "VxContext";

	getID(): string {
		return this.answer("getID", "vx-context");
	}
	getType(): string {
		return this.answer("getType", "SOLO");
	}
	matchesRange(): boolean {
		return this.answer("matchesRange", false);
	}
	switchToAsync(): Promise<void> {
		// Resolves although the context stays the same, so a game that waits for the switch can go
		// on.
		return this.resolve("switchToAsync", undefined);
	}
	chooseAsync(): Promise<void> {
		return this.resolve("chooseAsync", undefined);
	}
	createAsync(): Promise<never> {
		return this.reject("createAsync", contextError("No context can be created here"));
	}
	createLinkedAsync(): Promise<never> {
		return this.reject("createLinkedAsync", contextError("No linked context can be created here"));
	}
	getLinkedAsync(): Promise<never> {
		return this.reject("getLinkedAsync", contextError("This context is linked to no other"));
	}
	getPlayersAsync(): Promise<never> {
		// Rejects with an empty list, so the caller finds the list in its catch branch.
		return this.reject("getPlayersAsync", []);
	}
}
