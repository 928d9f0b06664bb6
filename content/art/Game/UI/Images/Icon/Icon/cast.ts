import { cast } from "../../../../../../rigs/cast";
import { portrait } from "../../../../../../rigs/portraits";
import { heroes } from "../../../../../../world/heroes";

/** Folder of the skeletons, and prefix of the portraits. */
const KINDS = [
	{ folder: "Spines/plimber/", prefix: "hero" },
	{ folder: "Spines/partner/", prefix: "partner" },
];
/** They lie on one page, so they are no larger than phones can show them on a card. */
const size = 96;

/** The main screen shows the first hero. */
const firstHero = heroes.find(({ from }) => from === "start")?.key;

/** Portraits of everybody whom a card or a menu may show. */
export default Object.fromEntries(
	KINDS.flatMap(({ folder, prefix }) =>
		cast
			.filter(({ path }) => path.startsWith(folder))
			.map((member) => [
				`${prefix}_${member.key}`,
				portrait(member, member.key === firstHero ? { size, page: "main" } : { size }),
			]),
	),
);
