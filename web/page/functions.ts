/** What the game page offers the scripts it loads: the boot script and the game's own code. */
export interface PageFunctions {
	/** Eases the host's loading bar to a value from 0 to 100. */
	tweenTo(target: number): void;
	/** Adds a script to the page and calls back once it has run; a script that cannot be loaded ends the start. */
	loadSingleScript(address: string, loaded: () => void): void;
	/**
	 * Covers the page with one message for every failed start, with a button that loads the page again. It needs
	 * nothing but the page. The reason is logged and printed small; the first one stays. A start that misses a script
	 * begins anew before, once.
	 */
	showStartFailure(reason: string): void;
	/** A sign of life of the start. Without one for nearly half a minute the message shows, until the next. */
	startMoves(): void;
	/** The game shows: the start is over. */
	startEnds(): void;
}

/** The calls that the start makes on the host. */
export interface StartHost {
	initializeAsync(): Promise<unknown>;
	setLoadingProgress(percent: number): void;
	startGameAsync(): Promise<unknown>;
}

declare global {
	/** The boot script's record: when the engine began to run. */
	var fb: { startTime?: number } | undefined;
	var VxSdk: StartHost | undefined;
	var tweenTo: PageFunctions["tweenTo"] | undefined;
	var loadSingleScript: PageFunctions["loadSingleScript"] | undefined;
	var showStartFailure: PageFunctions["showStartFailure"] | undefined;
	var startMoves: PageFunctions["startMoves"] | undefined;
	var startEnds: PageFunctions["startEnds"] | undefined;
}
