/*
 * Draws two places of stone, a quarry in a rock and a bathhouse with a dragon on its roof. Both go
 * through site in the same form: layers from back to front, then the lit windows, then the smoke.
 * The numbers of a window stand twice, once for its frame and once for its light, and have to stay
 * equal. Heights are negative, with the ground near 0.
 */
import { arched, door, frameOf, site } from "../../../../../drawing/sites";
import { flat, huge, large, line, oval, puff, small } from "../../../../../rigs/kit/shapes";

/**
 * The place is the middle of the puff, so scaling leaves it where it is.
 */
const smoke = (x: number, y: number, size: number) =>
	`<g transform="translate(${x} ${y}) scale(${size})">${large("#F4EEFF", puff(0, 0, 26, 16, 7, 1.2))}</g>`;

/**
 * Foot and top are heights, the top being the smaller number. The two lines of mortar lie 34 and
 * 58 below the top, so a stack has to be taller than that. With x -72, top -270 and width 34, the
 * shaft spans -89 to -55 at the top, 5 more on each side at the foot, and its cap runs from -282
 * to -264.
 */
const stack = (x: number, foot: number, top: number, width: number, brick: string) => {
	const half = width / 2;
	return (
		large(brick, `M${x - half - 5} ${foot}L${x - half} ${top}H${x + half}L${x + half + 5} ${foot}Z`) +
		line("#A84A3A", 4, `M${x - half} ${top + 34}H${x + half}M${x - half - 2} ${top + 58}H${x + half + 2}`, 0.5) +
		small("#FFE2B0", `M${x - half - 7} ${top - 12}H${x + half + 7}V${top + 6}H${x - half - 7}Z`)
	);
};

/**
 * The chimneys are first, so the rock hides their feet at -150. The crane stands in front of the
 * rock, and its rope starts at x 24 on the arm and ends on the bucket at -150. The first two puffs
 * are joined into one entry and so count as a single shape.
 */
const quarry = site("quarry", {
	parts: [
		stack(-72, -150, -270, 34, "#E0705A"),
		stack(4, -150, -226, 30, "#E88A62"),
		huge(
			"#A9A3C4",
			"M-156 8Q-166 -60 -128 -90Q-130 -150 -82 -166Q-40 -200 10 -172Q66 -176 80 -128Q122 -110 118 -58Q150 -40 146 8Q0 22 -156 8Z",
		) +
			flat(
				"#D9D4EC",
				"M-140 -70Q-118 -92 -114 -130Q-84 -160 -52 -160Q-92 -130 -90 -92Q-112 -76 -140 -70ZM-30 -160Q10 -176 34 -160Q4 -150 -10 -130Q-28 -142 -30 -160Z",
				0.7,
			) +
			line("#7E789E", 5, "M-60 -60L-40 -84L-8 -78M70 -100L92 -84M84 -34L112 -24M-128 -30L-108 -40", 0.6),
		line("#D9964E", 11, "M112 6V-196M112 -188L20 -226M112 -150L72 -204") +
			line("#FFE2B0", 4, "M24 -224V-150") +
			small("#E0705A", "M8 -150H40V-122H8Z") +
			small("#8E5236", "M98 0H128V14H98Z"),
		door(-92, 6, 46, 62),
		frameOf(-20, -10, 44, 44, "#8E7AA8"),
		frameOf(-78, -92, 24, 28, "#FFE2B0", 6) + frameOf(-28, -92, 24, 28, "#FFE2B0", 6),
		small("#C4BEDC", "M38 8Q36 -16 56 -18Q78 -16 78 8Z") + small("#E0705A", "M66 10V-8H100V10Z"),
	],
	lights: [arched(-20, -10, 44, 44), arched(-78, -92, 24, 28), arched(-28, -92, 24, 28)],
	busy: [smoke(-58, -296, 0.9) + smoke(-26, -316, 0.6), smoke(16, -252, 0.8)],
});

/** It lies on the roof and keeps the water hot. */
const dragon = [
	// tail and back with their spikes
	small("#FFCB3D", "M74 -152L84 -172L96 -150ZM102 -146L118 -160L122 -136ZM124 -122L144 -126L134 -106Z") +
		large(
			"#4FC27A",
			"M50 -148Q100 -170 130 -130Q148 -98 126 -72Q116 -60 104 -64L98 -50L84 -70L106 -80Q118 -98 104 -112Q86 -122 56 -112Z",
		),
	// wing
	large("#FFB04A", "M70 -150Q80 -196 122 -204Q118 -190 124 -180Q110 -178 110 -166Q98 -168 96 -154Q82 -158 70 -150Z"),
	// head
	small("#FFF1D6", "M18 -190Q8 -206 14 -220Q26 -212 32 -194ZM58 -194Q60 -212 74 -220Q80 -204 72 -188Z"),
	large(
		"#5FD08A",
		"M10 -162Q10 -200 46 -200Q80 -198 80 -164Q80 -150 72 -142Q74 -118 44 -116Q16 -118 18 -142Q10 -150 10 -162Z",
	) +
		flat("#C9F5B8", "M20 -136Q44 -152 70 -136Q70 -122 44 -120Q20 -122 20 -136Z") +
		flat("#34183F", `${oval(30, -168, 6.5, 9.5)}${oval(60, -168, 6.5, 9.5)}`) +
		flat("#FFFFFF", `${oval(32, -172, 2.6)}${oval(62, -172, 2.6)}`) +
		flat("#2E8B5A", `${oval(36, -138, 3, 2.4)}${oval(53, -138, 3, 2.4)}`) +
		flat("#FF8A8A", `${oval(20, -154, 6, 4)}${oval(71, -154, 6, 4)}`, 0.8),
].join('</g><g class="ink">');

/**
 * The dragon is last, so that it lies over the roofs. It is one entry, but its pieces are joined
 * by closing a group and opening an inked one; that only balances inside a group that is already
 * open around the entry. It begins at x 10, to the right of the upper window, and leaves that
 * window's light free. Two of the three puffs share an entry.
 */
const bathhouse = site("bathhouse", {
	parts: [
		huge("#B08A9A", "M-162 8Q-150 -92 -112 -150Q-96 -170 -84 -150H84Q96 -172 112 -150Q150 -92 162 8Q0 24 -162 8Z") +
			flat("#DDBCC6", "M-146 -14Q-134 -92 -104 -140Q-94 -150 -90 -138Q-116 -84 -118 -18Q-132 -6 -146 -14Z", 0.7) +
			flat("#FF8A4A", "M-100 -152Q-94 -126 -84 -118Q-72 -124 -74 -152ZM98 -152Q96 -132 86 -126Q78 -132 80 -152Z"),
		huge("#FFE9C8", "M-76 8V-146H76V8Z") + line("#D9A873", 6, "M-76 -64H76M-38 -146V-66M38 -146V-66", 0.8),
		huge("#F0705A", "M-118 -136Q-82 -150 -66 -190H66Q82 -150 118 -136Q104 -120 88 -130H-88Q-104 -120 -118 -136Z") +
			line(
				"#C84A42",
				5,
				"M-58 -186Q-66 -154 -84 -136M-28 -188V-134M0 -188V-134M28 -188V-134M58 -186Q66 -154 84 -136",
				0.5,
			),
		large("#FFE9C8", "M-54 -186V-222H20V-186Z") +
			huge("#F0705A", "M-84 -214Q-56 -226 -44 -256H10Q22 -226 50 -214Q40 -202 28 -210H-62Q-74 -202 -84 -214Z"),
		frameOf(-22, -190, 36, 22, "#C98A5A", 5),
		door(0, 8, 54, 66, "#C4703C") +
			small("#3F8FF0", "M-34 -66H34V-36Q26 -28 17 -36Q8 -28 0 -36Q-8 -28 -17 -36Q-26 -28 -34 -36Z") +
			line("#FFFFFF", 3.5, "M-8 -56q4 -5 0 -9M0 -54q4 -5 0 -9M8 -56q4 -5 0 -9M-12 -50H12"),
		frameOf(-54, -18, 24, 30, "#C98A5A", 6) + frameOf(54, -18, 24, 30, "#C98A5A", 6),
		frameOf(-54, -84, 22, 26, "#C98A5A", 6) + frameOf(54, -84, 22, 26, "#C98A5A", 6),
		dragon,
	],
	lights: [
		arched(-22, -190, 36, 22),
		arched(-54, -18, 24, 30),
		arched(54, -18, 24, 30),
		arched(-54, -84, 22, 26),
		arched(54, -84, 22, 26),
	],
	busy: [smoke(-112, -184, 0.7), smoke(-88, -224, 1.1) + smoke(-56, -258, 0.8)],
});

/** Places of stone. */
export default { ...quarry, ...bathhouse };
