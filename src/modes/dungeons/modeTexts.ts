import { GAME_LEVEL_TYPE } from "../../core";

/** How a mode presents itself. */
export interface ModeTexts {
	/** Language ids: its name, and what it is about. */
	readonly title: string;
	readonly text: string;
	/** A picture of the place. */
	readonly gate: string;
	/** What becomes of those who run away, where it isn't the usual. */
	readonly leaving?: string;
}

const GATES = "UI/Images/BossLevel";

export const modeTexts: Readonly<Partial<Record<GAME_LEVEL_TYPE, ModeTexts>>> = {
	[GAME_LEVEL_TYPE.BossRush]: { title: "BOSS RUSH", text: "boss_rush_desc", gate: `${GATES}/gate-boss` },
	[GAME_LEVEL_TYPE.GoldRush]: { title: "GOLD RUSH", text: "gold_rush_desc", gate: `${GATES}/gate-gold` },
	[GAME_LEVEL_TYPE.DwarvenKing]: { title: "DwarvenKing", text: "snow_monster_desc", gate: `${GATES}/gate-king` },
	[GAME_LEVEL_TYPE.CaveRush]: { title: "cave_Rush", text: "cave_Rush_desc", gate: `${GATES}/gate-cave` },
	[GAME_LEVEL_TYPE.LegionRush]: {
		...{ title: "legion_Rush", text: "legion_Rush_desc", gate: `${GATES}/gate-parade` },
		leaving: "legion_leave_hint",
	},
	[GAME_LEVEL_TYPE.RankActivity]: { title: "rank_name", text: "rank_desc", gate: `${GATES}/gate-fair` },
};
