/** What the workshop's processes can do: each job is the default export of its module. */
export interface Jobs {
	/** Renders one drawing. */
	picture: typeof import("./jobs/picture").default;
	/** Draws the parts of one figure and makes its skeleton. */
	figure: typeof import("./jobs/figure").default;
	/** The same for an effect. */
	effect: typeof import("./jobs/effect").default;
	/** Lays out pictures on pages and paints these. */
	pages: typeof import("./jobs/pages").default;
	/** Photographs the clips of one figure for the gallery. */
	strips: typeof import("./jobs/strips").default;
	/** Plays a sound into a file. */
	sound: typeof import("./jobs/sound").default;
	/** Read the sources as they are now. */
	readArt: typeof import("./jobs/readArt").default;
	readData: typeof import("./jobs/readData").default;
	readTrees: typeof import("./jobs/readTrees").default;
	/** Finds out what a new player's first fight needs of the bundles with these versions. */
	firstFight: typeof import("./jobs/firstFight").default;
	/** Checks the tables as they are now. */
	checkTables: typeof import("./jobs/checkTables").default;
}
