/*
 * Draws two places in the air as SVG strings and merges what their two `site` calls return into
 * the default export. Heights above the ground are negative y, and x = 0 is the middle of a
 * building. Strings joined with + paint in that order, so a later shape covers an earlier one. The
 * `lights` repeat the numbers given to `frameOf`, so a window that moves needs its `arched` twin
 * moved with it.
 */
import { arched, door, frameOf, site } from "../../../../../drawing/sites";
import { flat, huge, large, line, oval, puff, small, star } from "../../../../../rigs/kit/shapes";

/** A kite with its tail, and the letter that it carries. */
const kite = (x: number, y: number, color: string, angle: number) =>
	`<g transform="translate(${x} ${y}) rotate(${angle})">${[
		line("#FFFFFF", 3, "M0 34Q10 52 -2 66Q-12 80 2 94"),
		small(color, "M0 -38L28 0L0 36L-28 0Z"),
		flat("#FFFFFF", "M0 -38L28 0H-28Z", 0.35),
		small("#FFF6E6", "M-15 52H15V72H-15Z"),
		line("#E8907E", 2.5, "M-14 54L0 64L14 54"),
	].join("")}</g>`;

/**
 * Strings and kites come first so that the roof hides where the strings begin: at y = -236 both
 * starts, x = 20 and x = -12, lie inside its outline. Each kite then covers the far end of its own
 * string. House and door share y = -104, the top edge of the deck; raise one and the others must
 * follow.
 */
const kitepost = site("kitepost", {
	parts: [
		line("#FFFFFF", 3, "M20 -236Q70 -262 104 -246M-12 -236Q-70 -250 -110 -214"),
		kite(118, -252, "#F4609E", 18),
		kite(-122, -222, "#FFC62E", -16),
		line("#8E5A3E", 12, "M-54 6L-38 -112M54 6L38 -112M-18 4V-112M18 4V-112") +
			line("#B5724A", 7, "M-50 -24L40 -86M50 -24L-40 -86"),
		large("#B5724A", "M-74 -104H74V-90H-74Z") +
			line("#D9964E", 5, "M-68 -106V-130M68 -106V-130M-72 -130H-58M58 -130H72"),
		huge("#E8F4FF", "M-62 -104L-54 -204H54L62 -104Z") + flat("#9CC8F0", "M34 -104L30 -204H54L62 -104Z", 0.35),
		huge(
			"#3F8FF0",
			"M-74 -192Q-30 -218 -8 -278Q0 -290 8 -278Q30 -218 74 -192Q58 -178 42 -190Q28 -177 14 -189Q0 -177 -14 -189Q-28 -177 -42 -190Q-58 -178 -74 -192Z",
		) + flat("#B8DEFF", "M-42 -200Q-14 -226 -4 -266Q4 -240 -14 -208Q-28 -196 -42 -200Z", 0.5),
		line("#E2A04A", 5, "M0 -284V-304") + small("#F04A5C", "M0 -304H30L22 -294L30 -284H0Z"),
		door(0, -104, 36, 58, "#5E7AC8"),
		frameOf(-36, -140, 22, 30, "#FFFFFF", 5) + frameOf(36, -140, 22, 30, "#FFFFFF", 5),
		// the letter box at its foot
		line("#8E5A3E", 7, "M102 6V-30") +
			large("#F04A5C", "M78 -28V-50Q78 -68 102 -68Q126 -68 126 -50V-28Z") +
			flat("#7A2238", "M88 -50H116V-44H88Z") +
			small("#FFF6E6", "M92 -48L110 -60L116 -50L100 -42Z"),
	],
	lights: [arched(-36, -140, 22, 30), arched(36, -140, 22, 30)],
});

/**
 * Scaling happens before moving, so x and y stay in the units of the site: `cloud(64, -10, 0.9)`
 * shrinks the cloud but still puts it at 64, -10.
 */
const cloud = (x: number, y: number, size: number) =>
	`<g transform="translate(${x} ${y}) scale(${size})">${large("#FFFFFF", puff(0, 0, 92, 24, 9, 1.2))}</g>`;

/**
 * The yellow band comes after wall and dome to cover their seam. The three pieces of the telescope
 * turn together by -38 degrees around 10, -226, while the dark slit stays outside that group and
 * keeps its own slant. The clouds end the list because they have to hide the foot of the tower.
 */
const loft = site("loft", {
	ground: flat("#FFFFFF", oval(0, -2, 150, 26), 0.35),
	parts: [
		// a net that has caught something
		line("#C98A5A", 7, "M66 -150L128 -224") +
			line(
				"#E8F4FF",
				4,
				"M112 -238Q150 -250 152 -214Q146 -176 122 -176Q110 -204 112 -238ZM122 -236L132 -180M140 -236L128 -178M114 -216L150 -214M116 -196L144 -194",
			) +
			small("#FFE27A", star(130, -202, 17, 8)),
		huge("#C79BFF", "M-62 -30Q-72 -120 -58 -206H58Q72 -120 62 -30Z") +
			line("#9A6BE0", 5, "M-60 -70H-36M-64 -110H-44M36 -86H64M44 -150H62M-58 -164H-40M20 -48H44", 0.6) +
			flat("#FFFFFF", "M-50 -44Q-58 -120 -48 -196H-32Q-42 -120 -36 -44Z", 0.3),
		huge("#5B36AE", "M-74 -196Q-70 -262 0 -270Q70 -262 74 -196Q0 -180 -74 -196Z") +
			flat("#B79BFF", "M-56 -204Q-48 -250 -6 -260Q-32 -236 -34 -202Z", 0.55),
		large("#FFC62E", "M-80 -204Q0 -186 80 -204V-190Q0 -172 -80 -190Z"),
		// the telescope looks out of the dome
		flat("#34205E", "M8 -262L34 -254L22 -206L-6 -206Z") +
			`<g transform="rotate(-38 10 -226)">${large("#FFCB3D", "M4 -246H54V-212H4Z")}${large("#F59A2E", "M50 -254H86V-204H50Z")}${small("#9CE0FF", "M82 -250H92V-208H82Z")}</g>`,
		frameOf(-26, -118, 26, 34, "#FFE9FF") + frameOf(26, -118, 26, 34, "#FFE9FF"),
		door(0, -30, 42, 62, "#8A5BE8"),
		cloud(-58, -14, 1) + cloud(64, -10, 0.9),
		cloud(4, 2, 0.9),
	],
	lights: [arched(-26, -118, 26, 34), arched(26, -118, 26, 34)],
	busy: [small("#FFE27A", star(-104, -222, 14, 6.5)) + small("#FFE27A", star(-92, -150, 10, 4.5))],
});

/** Places up in the air. */
export default { ...kitepost, ...loft };
