import type { CastMember } from "../../../content/rigs/cast";
import { engage } from "../../gallery/stage";
import { strips } from "../../gallery/strips";
import type { WriteFile } from "../pieces";
import type { Workshop } from "../workshop";
import drawFigure from "./figure";
import makePages from "./pages";

const works = { figure: drawFigure, pages: makePages } as const;

/** Photographs all clips of a figure, frame by frame. */
export default async function drawStrips(member: CastMember, write: WriteFile): Promise<{ file: string }> {
	// It has a process of its own already: what the figure needs is made right here.
	const alone = {
		make: (job: keyof typeof works, input: never) =>
			works[job](input, (ending, content) => write(`-${job}${ending}`, content)),
	} as unknown as Pick<Workshop, "make">;
	const [actor] = await engage([member], alone);
	return { file: write(".png", await strips(actor)) };
}
