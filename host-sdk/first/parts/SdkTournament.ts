/*
 * Answers tournament calls with empty results or nothing and keeps no state between them.
 */
import { SdkPart } from "../SdkPart";

/** A tournament that accepts every call and holds nothing. */
export class SdkTournament extends SdkPart {
	readonly tag = "VxTournament";

	getTournamentListAsync(): Promise<never[]> {
		// Resolves with an empty list, while the operation of the same name on `VxSdk` itself
		// rejects with one.
		return this.resolve("getTournamentListAsync", []);
	}
	createAsync(): Promise<void> {
		return this.resolve("createAsync", undefined);
	}
	shareAsync(): Promise<void> {
		return this.resolve("shareAsync", undefined);
	}
	getId(): string {
		return this.answer("getId", "");
	}
	getID(): string {
		return this.answer("getID", "");
	}
	getLabel(): string {
		return this.answer("getLabel", "");
	}
	getExtra(): null {
		return this.answer("getExtra", null);
	}
}
