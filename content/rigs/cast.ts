import { type EnemyEntry, enemies as enemyList } from "../world/enemies";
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

/** Figures of the road's first stretch have a small page of their own: a new player sees them at once. */
const FIRST_STRETCH = 1;

const ALL: readonly ClipName[] = ["standby", "run", "play", "be_hit", "dead"];
const without = (...names: readonly ClipName[]) => ALL.filter((clip) => !names.includes(clip));

function figureOf(figures: Record<string, Figure>, key: string): Figure {
	const figure = figures[key];
	if (!figure) throw new Error(`nobody has drawn "${key}" yet: add a figure to content/rigs`);
	return figure;
}

/** Lords stand still now and then; the king takes blows without a wince. */
const clipsOfRole: Partial<Record<string, readonly ClipName[]>> = {
	henchman: ALL,
	boss: ALL,
	gold: ALL,
	king: without("be_hit"),
};

function pageOf(role: EnemyEntry["role"], firstGrade = Number.POSITIVE_INFINITY): string {
	if (role !== "common" && role !== "runaway" && role !== "henchman") return "bosses";
	return firstGrade === FIRST_STRETCH ? "first" : "enemies";
}

export const cast: readonly CastMember[] = [
	...heroList.map(
		({ id, key, from }): CastMember => ({
			key,
			path: `Spines/plimber/${id}`,
			page: from === "start" ? "first" : "heroes",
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
			({ key, role, grades }): CastMember => ({
				key,
				path: `Spines/monster/${key}`,
				page: pageOf(role, grades?.[0]),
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
