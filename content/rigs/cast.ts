import { enemies as enemyList } from "../world/enemies";
import { heroes as heroList } from "../world/heroes";
import { partners as partnerList } from "../world/partners";
import { enemies } from "./enemies";
import { helpers } from "./helpers";
import { heroes } from "./heroes";
import type { Figure } from "./kit/figure";
import type { ClipName } from "./kit/motion";
import { partners } from "./partners";

/** A character of the game: its figure and where the game looks for it. */
export interface CastMember {
	readonly key: string;
	/** Path of its skeleton. */
	readonly path: string;
	/** Figures that are drawn from one page. */
	readonly page: string;
	readonly figure: Figure;
	readonly clips: readonly ClipName[];
	/** Where it looks on the battlefield. */
	readonly shown: "right" | "left";
}

/** Who is on the road from the first day is drawn from one page, so that the first fight has little to fetch. */
const FIRST = new Set(["wick", "snuffer"]);
const pageOf = (key: string, page: string) => (FIRST.has(key) ? "enemies" : page);

const ALL: readonly ClipName[] = ["standby", "run", "play", "be_hit", "dead"];
const without = (...names: readonly ClipName[]) => ALL.filter((clip) => !names.includes(clip));

function figureOf(figures: Record<string, Figure>, key: string): Figure {
	const figure = figures[key];
	if (!figure) throw new Error(`Nobody has drawn "${key}" yet`);
	return figure;
}

/** Bosses have an entrance, for which they stand; the king takes blows without a wince. */
const clipsOfRole: Partial<Record<string, readonly ClipName[]>> = {
	boss: ALL,
	king: without("standby", "be_hit"),
};

export const cast: readonly CastMember[] = [
	...heroList.map(
		({ id, key }): CastMember => ({
			key,
			path: `Spines/plimber/${id}`,
			page: pageOf(key, "heroes"),
			figure: figureOf(heroes, key),
			clips: ALL,
			shown: "right",
		}),
	),
	...partnerList.map(
		({ key }): CastMember => ({
			key,
			path: `Spines/partner/${key}`,
			page: "partners",
			figure: figureOf(partners, key),
			clips: ALL,
			shown: "right",
		}),
	),
	...enemyList
		// The cave doesn't move: it is a row of pictures.
		.filter(({ role }) => role !== "cave")
		.map(
			({ key, role }): CastMember => ({
				key,
				path: `Spines/monster/${key}`,
				page: role === "common" || role === "runaway" ? "enemies" : pageOf(key, "bosses"),
				figure: figureOf(enemies, key),
				clips: clipsOfRole[role] ?? without("standby"),
				shown: "left",
			}),
		),
	{
		key: "monster1",
		path: "Spines/monster/monster1",
		page: "bosses",
		figure: figureOf(enemies, "monster1"),
		clips: ALL,
		shown: "left",
	},
	{ key: "rider", path: "Spines/helper/23103", page: "partners", figure: helpers.rider, clips: ALL, shown: "right" },
];
