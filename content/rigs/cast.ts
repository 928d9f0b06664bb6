import { enemies as enemyList } from "../world/enemies";
import { heroes as heroList } from "../world/heroes";
import { partners as partnerList } from "../world/partners";
import { enemies } from "./enemies";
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

const ALL: readonly ClipName[] = ["standby", "run", "play", "be_hit", "dead"];

export const cast: readonly CastMember[] = [
	...heroList
		.filter(({ key }) => heroes[key])
		.map(
			({ id, key }): CastMember => ({
				key,
				path: `Spines/plimber/${id}`,
				page: "heroes",
				figure: heroes[key],
				clips: ALL,
				shown: "right",
			}),
		),
	...partnerList
		.filter(({ key }) => partners[key])
		.map(
			({ key }): CastMember => ({
				key,
				path: `Spines/partner/${key}`,
				page: "partners",
				figure: partners[key],
				clips: ALL,
				shown: "right",
			}),
		),
	...enemyList
		.filter(({ key }) => enemies[key])
		.map(
			({ key, role }): CastMember => ({
				key,
				path: `Spines/monster/${key}`,
				page: role === "common" ? "enemies" : "bosses",
				figure: enemies[key],
				clips: ALL.filter((clip) => (clip === "standby" ? role === "boss" : clip !== "be_hit" || role !== "king")),
				shown: "left",
			}),
		),
];
