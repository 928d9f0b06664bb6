/*
 * Draws a crystal cave around a bright opening and exports it as a backdrop. The view outside is a
 * string made beforehand and put first in the far layer, so the cave's own stones are painted over
 * it. Behind them the sky layer is rock, sparks and hanging teeth. Two hazed rows, at 0.45 and
 * 0.22, lead from the opening to the near floor.
 */
import { candles } from "../../../../drawing/scenery/buildings";
import { ground, hills, type Wave } from "../../../../drawing/scenery/land";
import { backdrop, behind, put, strewn } from "../../../../drawing/scenery/place";
import { mushroom } from "../../../../drawing/scenery/plants";
import { glow, sky } from "../../../../drawing/scenery/sky";
import { crystals, puddle, rock, stalagmite, teeth } from "../../../../drawing/scenery/stones";
import { flat, line } from "../../../../rigs/kit/shapes";

/** A cave that glitters: the way out is a far spot of daylight. */
const GLOOM = "#8E9BE8";

/**
 * Used for the farther ridge at 356; the one at 380 gets an empty list of waves.
 */
const floor: readonly Wave[] = [
	[14, 2, 0.2],
	[9, 5, 0.1],
];
/**
 * Rows with five crystals take i % 4, so the fifth is coloured like the first. Rows of four use
 * the index as it is and must not grow longer than this list.
 */
const lights = ["#5FE0F2", "#C48BFF", "#FF9AD0", "#7CF0B4"];
/**
 * The outline is used twice, filled with daylight first and drawn as a pale rim last, which tidies
 * the edges of the meadow. The two green shapes repeat some of its corners, such as 896 420, as
 * literals, so a change here has to be carried over to them.
 */
const exit =
	"M596 420L588 352L612 316L606 268L640 242L662 204L712 212L748 186L800 204L826 196L850 246L884 268L880 322L904 360L896 420Z";

/** The meadow, so far away that it is hardly more than light. */
const outside = [
	flat("#A9E2FF #F4FFEA@.62", exit),
	glow("#FFFFFF", 800, 262, 80),
	candles([[700, 44, 22]], { y: 326, air: "#FFFFFF", share: 0.3 }),
	flat("#BFF0B4", "M590 372L600 338Q660 304 736 322Q820 340 890 312L904 360L896 420H596Z"),
	flat("#9ADF94", "M594 400L590 364Q680 340 760 356Q840 370 902 346L896 420H596Z"),
	line("#DDE6FF", 7, exit, 0.6),
].join("");

/**
 * The far stalagmites leave a gap between 430 and 1010, which keeps the opening, 588 to 904 wide,
 * in view. Their sizes run 1.5, 2, 2.5 and begin again. In the sparks, undefined skips the fifth
 * argument of glow so that 0.9 lands in the sixth.
 */
export default backdrop({
	sky: [
		sky("#4A428E #6560B4@.25 #7F86D4@.5 #8E9BE0"),
		glow("#E9FBFF", 740, 310, 420, 300, 0.8),
		strewn(16, (x, chance) => glow("#C9D4FF", x, 60 + chance * 240, 5 + chance * 4, undefined, 0.9)),
		teeth("#5A54A4", 60, 20, 130),
		teeth("#46408A", 26, 15, 150, 6),
	].join(""),
	far:
		outside +
		behind(
			GLOOM,
			0.45,
			[60, 250, 430, 1010, 1180, 1400].map((x, i) => put(x, 366, stalagmite("#5A5AAE"), 1.5 + (i % 3) * 0.5)).join("") +
				hills("#5C5CB0", 356, floor),
		) +
		behind(
			GLOOM,
			0.22,
			[150, 560, 905, 1290].map((x, i) => put(x, 384, crystals(lights[i]), 0.8)).join("") + hills("#6563B8", 380, []),
		),
	mid: [
		hills("#7472C4 #5654A4", 392, [[5, 4]]),
		...[20, 330, 640, 1090, 1400].map((x, i) =>
			put(x, 396, stalagmite(i % 2 ? "#7C7ACC" : "#6C69BE"), 1 + (i % 3) * 0.3),
		),
		...[190, 480, 800, 980, 1240].map((x, i) => put(x, 396, crystals(lights[i % 4]), 1.05 + (i % 3) * 0.25)),
		...[90, 560, 1150].map((x, i) =>
			put(x, 396, mushroom(["#5FE0D2", "#FF9AD0", "#7CB4FF"][i], "#F2FFFF", "#E3E0FF"), 0.7),
		),
	].join(""),
	ground: [
		ground({
			land: "#8E8CDA #5F5CB0",
			brow: "#BDC4FF",
			dark: "#4A4690",
			path: "#D3D4F4 #B2B0E2",
			light: "#EBEEFF",
			mark: "#9A98D2",
			edge: "drifts",
		}),
		...[70, 420, 700, 1060, 1330].map((x, i) => put(x, 416, crystals(lights[i % 4]), 0.42)),
		...[240, 560, 900, 1210].map((x, i) => put(x, 418, rock(i % 2 ? "#7C7ACC" : "#8F8EDC"), 0.7)),
		...[130, 520, 880, 1240].map((x, i) =>
			put(x, 630 + (i % 2) * 14, i % 2 ? crystals(lights[i]) : rock("#7572C2"), i % 2 ? 0.5 : 0.8),
		),
		...[330, 1050].map((x) => put(x, 630, puddle("#8FD8F0", 74))),
	].join(""),
});
