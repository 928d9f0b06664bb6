import { cast } from "../../../../../../rigs/cast";
import { portrait } from "../../../../../../rigs/portraits";

/** Folder of the skeletons, prefix of the portraits, and their size: cards show heroes and partners large. */
const KINDS = [
	{ folder: "Spines/plimber/", prefix: "hero", size: 128 },
	{ folder: "Spines/partner/", prefix: "partner", size: 128 },
	{ folder: "Spines/monster/", prefix: "enemy", size: 64 },
];

/** Portraits of everybody whom a card or a menu may show. */
export default Object.fromEntries(
	KINDS.flatMap(({ folder, prefix, size }) =>
		cast
			.filter(({ path }) => path.startsWith(folder))
			.map((member) => [`${prefix}_${member.key}`, portrait(member, size)]),
	),
);
