/*
 * Checks the whole cast as data, without drawing a page: paths and clips first, then the colours
 * of each figure, then motion. For motion a figure is turned into a list of bones, and frames
 * plays a clip on them and gives back the turns of each bone. Colours are checked for each member,
 * motion for one member per distinct set of clips. Importing cast already builds the list, so a
 * listed character without a figure stops the run before any test starts.
 */
import { describe, expect, test } from "vitest";
import { cast } from "./cast";
import { paint } from "./kit/colors";
import type { Figure, Part } from "./kit/figure";
import { type ClipName, REST, type Turn } from "./kit/motion";
import { type Bone, frames, inOrder } from "./kit/swing";

/**
 * A part holds either one drawing or a record of several; both become a plain list here, so the
 * colour test looks at each variant and not just at the first.
 */
const drawingsOf = ({ drawing }: Part) => (typeof drawing === "string" ? [drawing] : Object.values(drawing));

/** Bones whose pictures are 40 units away from their pivots: enough to make loose parts swing. */
function bonesOf({ parts, feet, faces }: Figure): Bone[] {
	// Mirrors horizontal distances for figures that face left; any other value, a missing one
	// included, leaves them as drawn. A pivot 30 units to the right of the feet gets x = 30, or
	// -30 when the figure faces left. Heights aren't touched.
	const side = faces === "left" ? -1 : 1;
	// Stands at the figure's feet, which is why it has 0, 0 while the other bones are measured
	// from there. It has no weight and no looseness, so it takes the clip's movement without any
	// swing of its own. The strike test reads it back under the name "root".
	const root: Bone = { name: "root", parent: null, x: 0, y: 0, weight: [0, 0], loose: 0 };
	// Figures may list a part before the one it hangs on, as abbess does with smoke, censer and
	// armF, so the list passes through inOrder first. Positions are measured from the feet, not
	// from the parent: with feet at [100, 200], a pivot of [130, 140] becomes x 30, y -60. A part
	// that names no looseness counts as stiff, with 0. The "as const" keeps the weight a pair
	// instead of a list of any length.
	const others = inOrder(parts).map(({ name, on, pivot, loose = 0 }) => ({
		name,
		parent: on,
		x: (pivot[0] - feet[0]) * side,
		y: pivot[1] - feet[1],
		weight: [0, -40] as const,
		loose,
	}));
	// The root is added in front by hand, because it is made here and isn't one of the figure's
	// parts.
	return [root, ...others];
}

/** Figures of one body move alike, so one of each is enough to look at motion. */
const movers = [...new Map(cast.map((member) => [JSON.stringify(member.figure.clips), member])).values()];

// Two members with the same path would shrink the set below the length of the list. The named
// paths are a sample, one for each way of building them: by id, by key, and the two entries
// written by hand. arrayContaining allows further paths, so a new character doesn't break this.
test("everybody can be found by the path that the game asks for", () => {
	const paths = cast.map(({ path }) => path);
	expect(new Set(paths).size).toBe(paths.length);
	expect(paths).toEqual(
		expect.arrayContaining([
			"Spines/plimber/41101",
			"Spines/monster/monster1",
			"Spines/monster/king",
			"Spines/helper/23103",
		]),
	);
	// The three checks cover the ways in which cast chooses clips. A role with the full list keeps
	// "standby", the king's list leaves out "be_hit", and a role with no list of its own falls
	// back to everything but "standby", which is what dripling gets.
	const clipsOf = (path: string) => cast.find((member) => member.path === path)?.clips;
	expect(clipsOf("Spines/monster/snuffer")).toContain("standby");
	expect(clipsOf("Spines/monster/king")).not.toContain("be_hit");
	expect(clipsOf("Spines/monster/dripling")).not.toContain("standby");
});

// Runs once per member, with its path in the title. A "$" left after painting means that a colour
// name found no value. Names can be shared ones that no figure defines, such as $ink, or can point
// to another name, as the snuffling's spoon points to "$iron"; both have to be resolved fully to
// pass.
test.each(cast.map((member) => [member.path, member.figure] as const))(
	"%s is drawn in colours that it has",
	(_, figure) => {
		// Names must be unique within a figure, since other parts hang on them through "on" and
		// extras find their slot by them, as in "behind scarf". Comparing the lists instead of
		// their sizes makes the failure show which name is repeated.
		const names = figure.parts.map(({ name }) => name);
		expect(names).toEqual([...new Set(names)]);
		for (const part of figure.parts) {
			for (const drawing of drawingsOf(part)) expect(paint(drawing, figure.colors).drawing).not.toContain("$");
		}
	},
);

// Runs the motion tests for each entry of movers. Building that map from pairs keeps the last
// member with a given set of clips, so its list of clip names decides which loops are tried. The
// distance is the largest of turn, x and y, which puts degrees and units under one limit. Turns
// are compared around the circle: 359 and 1 differ by 358, and the smaller of 358 and 2 counts. A
// full spin therefore ends where it began.
describe.each(movers.map((member) => [member.key, member] as const))("%s", (_, { figure, clips }) => {
	const bones = bonesOf(figure);
	const clipOf = (name: ClipName) => figure.clips[name];
	const distance = (a: Required<Turn>, b: Required<Turn>) => {
		const turn = Math.abs(a.a - b.a) % 360;
		return Math.max(Math.min(turn, 360 - turn), Math.abs(a.x - b.x), Math.abs(a.y - b.y));
	};

	// Takes the clips that this member has and that loop, and compares the first and last turn of
	// each bone; a jump between them would show at each repeat. Loose parts are included, and the
	// limit of 3 leaves them a little room: a turn from 358.5 to 0.5 is a distance of 2 and
	// passes, one from 356 to 0 fails. The message names the bone and the clip.
	test("ends its loops where they begin", () => {
		for (const name of clips.filter((clip) => clipOf(clip).loops)) {
			for (const [bone, turns] of frames(clipOf(name), bones)) {
				expect(distance(turns[0], turns[turns.length - 1]), `${bone} in ${name}`).toBeLessThan(3);
			}
		}
	});

	// The blow is the first key whose look is "shout"; a clip without one fails, as there is no
	// time to compare. The root alone must be back within 1 of REST, so loose parts may still be
	// swinging at the end. The last key has to lie exactly at the clip's length, which keeps the
	// clip from being cut short or from running on after its last pose. Both checks rely on the
	// keys being listed in order of time.
	test("strikes within a tenth of a second, and is back at rest at the end", () => {
		const { keys, length } = clipOf("play");
		const blow = keys.find(({ look }) => look === "shout");
		expect(blow?.at).toBeLessThanOrEqual(0.1);
		const end = frames(clipOf("play"), bones).get("root")!.at(-1)!;
		expect(distance(end, REST)).toBeLessThan(1);
		expect(keys.at(-1)!.at).toBe(length);
	});
});
