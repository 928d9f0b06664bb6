import { cast } from "../../../../../../rigs/cast";
import { headOf } from "../../../../../../rigs/portraits";

const SIZE = 48;

/** The heads of the heroes, which toys wear as a badge. */
export default Object.fromEntries(
	cast
		.filter(({ path }) => path.startsWith("Spines/plimber/"))
		.map((member) => [`icon_h${member.path.slice(member.path.lastIndexOf("/") + 1)}`, headOf(member, SIZE)]),
);
