import type { Amount } from "../../core";

/** Seconds from a grant that flies to its landing: just before the counter has counted up to the new amount. */
const FLIGHT_TIME = 0.75;

interface PendingCredit {
	/** Coins that reach the wallet when it is due. */
	readonly coins: Amount;
	readonly complete: () => void;
	secondsLeft: number;
}

/**
 * Grants whose icons are still on their way to a counter. They are due by this clock, whatever becomes of the icons and
 * counters that show them.
 */
export class PendingCredits {
	/** The oldest first. */
	private credits: PendingCredit[] = [];

	get coins(): Amount[] {
		return this.credits.map(({ coins }) => coins);
	}

	add(coins: Amount, complete: () => void): void {
		this.credits.push({ coins, complete, secondsLeft: FLIGHT_TIME });
	}

	update(dt: number): void {
		if (this.credits.length === 0) return;
		for (const credit of this.credits) credit.secondsLeft -= dt;
		this.complete(this.credits.filter(({ secondsLeft }) => secondsLeft <= 0));
	}

	completeAll(): void {
		this.complete([...this.credits]);
	}

	clear(): void {
		this.credits = [];
	}

	private complete(due: readonly PendingCredit[]): void {
		for (const credit of due) {
			// Completing one may complete others; and one that fails leaves the rest for the next frame.
			const index = this.credits.indexOf(credit);
			if (index < 0) continue;
			this.credits.splice(index, 1);
			credit.complete();
		}
	}
}
