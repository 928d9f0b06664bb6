type Properties = Readonly<Record<string, unknown>>;

/** What the platform's services depend on; built on top of the platform. */
export interface PlatformNeighbours {
	/** What every report tells of the game; nothing before it runs. */
	game: { describe(): Properties };
	levels: {
		readonly currNormalLevel: number;
		/** When the dungeons got their keys back last, in milliseconds since 1970. */
		readonly lastAutoReplenished: number;
	};
	/** The same of the shop's presents. */
	shop: { readonly dailyOpenMoment: number };
	/** Waits while an ad covers it. */
	battle: { pause(): void; resume(): void };
	guide: { isInGuide(): boolean };
	/** Switches of the debug panel. */
	debug: { readonly reportGetGold: boolean; readonly reportLevelComplete: boolean };
	/** Tells the player something in passing. */
	toast: { tip(text: string): unknown };
}

/** Neutral until `src/app` introduces the real ones. */
export const neighbours: PlatformNeighbours = {
	game: { describe: () => ({}) },
	levels: { currNormalLevel: 1, lastAutoReplenished: 0 },
	shop: { dailyOpenMoment: 0 },
	battle: { pause: () => {}, resume: () => {} },
	guide: { isInGuide: () => false },
	debug: { reportGetGold: false, reportLevelComplete: false },
	toast: { tip: () => {} },
};
