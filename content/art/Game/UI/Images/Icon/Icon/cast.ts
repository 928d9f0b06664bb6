import { cast } from "../../../../../../rigs/cast";
import { portrait } from "../../../../../../rigs/portraits";

/**
 * Folder of the skeletons, prefix of the portraits, and their size. All of them are fetched before the first fight, so they
 * are no larger than phones can show them on a card.
 */
const KINDS = [
	{ folder: "Spines/plimber/", prefix: "hero", size: 96 },
	{ folder: "Spines/partner/", prefix: "partner", size: 96 },
	{ folder: "Spines/monster/", prefix: "enemy", size: 56 },
];

/** Portraits of everybody whom a card or a menu may show. */
export default Object.fromEntries(
	KINDS.flatMap(({ folder, prefix, size }) =>
		cast
			.filter(({ path }) => path.startsWith(folder))
			.map((member) => [`${prefix}_${member.key}`, portrait(member, size)]),
	),
);
