/** Where the battlefield stands. */
export enum BATTLE_STATUS {
	/** Before it was built for the first time. */
	None = 0,
	/** Being rebuilt behind the cover. */
	Load = 1,
	Battle = 2,
	/** The hero has fallen. */
	Failed = 3,
}

/** Where a battle mode stands. */
export enum BATTLE_STATE {
	/** Another mode runs. */
	None = 0,
	Battle = 1,
	/** Between two fights. */
	Change = 2,
	/** The level is cleared; the next one begins with the next tick. */
	NextLevel = 3,
	/** The same for a wave. */
	NextWave = 4,
}

export enum BATTLE_FAILED_REASON {
	HeroDead = 1,
	TimeOut = 2,
}
