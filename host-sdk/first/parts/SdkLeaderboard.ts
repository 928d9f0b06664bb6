/*
 * Serves a leaderboard from constants: no score or entry is stored, and the answers are logged.
 * Operations that tell the player's own entry build a new `SdkLeaderboardEntry`, whose getters
 * give fixed values.
 */
import { SdkPart } from "../SdkPart";

/** A leaderboard without entries. Whatever score is sent, the player's own entry is the same sample. */
export class SdkLeaderboard extends SdkPart {
	readonly tag = "VxLeaderboard";

	getContextRef(): void {
		this.answer("getContextRef", undefined);
	}
	getBoardName(): string {
		return this.answer("getBoardName", "vx-board");
	}
	countEntriesAsync(): Promise<number> {
		return this.resolve("countEntriesAsync", 0);
	}
	setScoreAsync(): Promise<SdkLeaderboardEntry> {
		// A score passed in is ignored: after sending 500, `getScore` on this entry still gives
		// 100.
		return this.resolve("setScoreAsync", new SdkLeaderboardEntry());
	}
	getOwnEntryAsync(): Promise<SdkLeaderboardEntry> {
		return this.resolve("getOwnEntryAsync", new SdkLeaderboardEntry());
	}
	getEntriesAsync(): Promise<SdkLeaderboardEntry[]> {
		// Empty, in keeping with the count of 0; the player's own entry isn't listed either.
		return this.resolve("getEntriesAsync", []);
	}
	getFriendEntriesAsync(): Promise<SdkLeaderboardEntry[]> {
		return this.resolve("getFriendEntriesAsync", []);
	}
}

export class SdkLeaderboardEntry extends SdkPart {
	readonly tag = "VxLeaderboardEntry";

	getRank(): number {
		return this.answer("getRank", 2);
	}
	getScore(): number {
		return this.answer("getScore", 100);
	}
	getExtraData(): { race: string; level: number } {
		// A new object at each call, so a caller that changes it doesn't affect later answers.
		return this.answer("getExtraData", { race: "none", level: 3 });
	}
}
