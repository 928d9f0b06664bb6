/** What the main screen asks of features that it points to and that are built later. */
export interface HomeNeighbours {
	roulette: { getLastSpinCount(): number };
	sevenChallenge: {
		readonly isOpen: boolean;
		/** The day's place in its window. */
		getToggleIndex(): number;
		/** Begins the challenge, once. */
		begin(): void;
	};
	/** Queues the present for signing in, if it is due. */
	signIn: { OpenWeekDialog(done?: () => void): void };
}

const nothing = (): void => {};

/** Neutral until `src/app` introduces the real ones. */
export const neighbours: HomeNeighbours = {
	roulette: { getLastSpinCount: () => 0 },
	sevenChallenge: { isOpen: false, getToggleIndex: () => 0, begin: nothing },
	signIn: { OpenWeekDialog: (done) => done?.() },
};
