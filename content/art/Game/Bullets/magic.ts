/*
 * Builds bullets of fire, light, water and air as strings of SVG markup, put together once when
 * the module loads. Small helpers return either path data or finished coloured pieces, and the
 * table joins these and hands them to shot or thing together with two size numbers. Joining is
 * plain text, so the order of the pieces is the order of painting: a later piece covers an earlier
 * one. Shapes are drawn around the point 0 0, and those that have a front turn it to the right.
 * The export is the whole table, with three entries passed through onPage first.
 */
import { sparkle } from "../../../drawing/lights";
import { onPage } from "../../../drawing/picture";
import { halo, shot, thing, wake } from "../../../drawing/shots";
import { flat, line, oval, place, puff, small, soft, star } from "../../../rigs/kit/shapes";

const WHITE = "#FFFFFF";

/** A ball of fire that flies to the right, its flames behind. */
const fireball = (dark: string, middle: string, light: string, core: string) =>
	flat(
		dark,
		soft(
			[34, 0],
			[22, -22],
			[0, -26],
			[-22, -30],
			[-44, -20, 1],
			[-32, -10],
			[-56, -2, 1],
			[-34, 8],
			[-46, 22, 1],
			[-20, 24],
			[4, 26],
			[24, 20],
		),
	) +
	flat(
		middle,
		soft([31, 0], [18, -17], [-4, -18], [-34, -14, 1], [-22, -4], [-40, 4, 1], [-20, 12], [-4, 19], [20, 16]),
	) +
	flat(light, soft([27, 0], [14, -12], [-4, -9], [-22, -1, 1], [-4, 9], [14, 12])) +
	flat(core, oval(13, -1, 9, 8));

/**
 * The point x, y is the middle of the left eye, not of the pair: the right eye sits 13 further on,
 * and both offsets and radii grow with size, so the face keeps its proportions. The white glints
 * come last because they lie on top of the dark ovals, 1.2 to the right and 2 up. With eyes(5, 0)
 * the dark ovals stand at x 5 and 18 and the glints at 6.2 and 19.2, both at y -2.
 */
const eyes = (x: number, y: number, size = 1) =>
	flat("#34183F", oval(x, y, 3.6 * size, 5.4 * size)) +
	flat("#34183F", oval(x + 13 * size, y, 3.4 * size, 5.2 * size)) +
	flat(WHITE, oval(x + 1.2 * size, y - 2 * size, 1.4 * size)) +
	flat(WHITE, oval(x + 14.2 * size, y - 2 * size, 1.4 * size));

/**
 * Drawn upright around 0 0, from -17 to 17 across and from -15 to 10 down, so that place can tilt
 * it and set it down anywhere. The red stone is joined after the gold, or the gold would hide it.
 */
const crown = small("#FFCB3D", "M-17 10L-20 -10L-9 -2L0 -15L9 -2L20 -10L17 10Z") + flat("#F04A5C", oval(0, 3, 3.2));

/** A crescent that bulges to the right. */
const crescent = (height: number, thick: number, bend: number) =>
	`M0 ${-height}Q${bend + thick} ${-height * 0.55} ${bend + thick} 0Q${bend + thick} ${height * 0.55} 0 ${height}Q${bend} ${height * 0.45} ${bend * 0.72} 0Q${bend} ${-height * 0.45} 0 ${-height}Z`;

/**
 * Three sound waves that spread to the right: each one starts 17 further on, is 9 taller in each
 * half, bends a little more and is one unit thinner. For i = 0 the line is 9 wide and runs from
 * -18 -12 over the control point -4 0 to -18 12; for i = 2 it is 7 wide and runs from 16 -30 over
 * 36 0 to 16 30. The colour list needs an entry for each index.
 */
const arcs = [0, 1, 2].map((i) =>
	line(
		["#FFE9A0", "#FFD23E", "#FFB52E"][i],
		9 - i,
		`M${-18 + i * 17} ${-12 - i * 9}Q${-4 + i * 20} 0 ${-18 + i * 17} ${12 + i * 9}`,
	),
);

/**
 * One outline serves for both wings, since side multiplies each y and leaves each x alone. SVG
 * counts y downwards, so 1 gives the lower wing and -1 its mirror image above: the tip at -44 lies
 * at y 56 or at -56. A new point needs the same factor on its y, or the wings stop matching. The
 * yellow part is smaller and joined second, so an orange rim stays visible. The phoenix paints its
 * body after both wings, which hides the place where they meet.
 */
const wingOf = (side: 1 | -1) =>
	flat(
		"#FF8A2E",
		`M6 ${4 * side}Q-6 ${44 * side} -44 ${56 * side}Q-34 ${44 * side} -36 ${38 * side}Q-48 ${42 * side} -58 ${36 * side}Q-44 ${30 * side} -42 ${24 * side}Q-54 ${22 * side} -58 ${14 * side}Q-34 ${12 * side} -20 ${2 * side}Z`,
	) +
	flat(
		"#FFD84A",
		`M0 ${6 * side}Q-8 ${34 * side} -34 ${44 * side}Q-28 ${32 * side} -36 ${28 * side}Q-28 ${16 * side} -14 ${4 * side}Z`,
	);

/**
 * A gradient and the url that names it stand in the same drawing and must be renamed together. In
 * smoke both outlines share one path, because evenodd then cuts the inner puff out as a hole. The
 * fireball's points run from -56 to 34, and moving it by 8 makes that -48 to 42. The sunrise is
 * drawn upright, nine rays from -88 to 88 degrees, then turned by 90 to face right. The matcharrow
 * shrinks its fireball by replacing the text rotate(0), so it relies on place writing exactly
 * that; otherwise replace changes nothing and the flame stays full size.
 */
const bullets = {
	slash: shot(
		76,
		92,
		`${flat("#FF9A2E", crescent(42, 18, 26), 0.9)}${flat("#FFE27A", crescent(36, 12, 27))}${flat(WHITE, crescent(26, 6, 30))}` +
			sparkle(-10, -24, 0.35, "#FFD23E") +
			sparkle(-18, 8, 0.45, "#FFE9A0") +
			sparkle(-8, 28, 0.3, "#FFD23E"),
	),
	drop: thing(
		76,
		50,
		small("#5CB8FF", "M-36 -4Q-14 -6 -4 -16A20 20 0 1 1 -2 20Q-14 10 -36 -4Z") +
			flat("#BFE8FF", "M-4 10Q8 18 20 8Q22 14 12 19Q2 21 -4 10Z", 0.9) +
			flat(WHITE, oval(8, -8, 6, 4.5)),
	),
	chime: shot(70, 84, arcs.join("") + sparkle(-22, -26, 0.4, WHITE)),
	glow: shot(
		84,
		84,
		halo(0, 0, 42, "#FFC84A", "halo", "#FFF6D0") + flat("#FFF8DC", oval(0, 0, 15)) + flat(WHITE, oval(-3, -3, 8)),
	),
	wisp: thing(
		84,
		56,
		small(
			"#9FE3FF",
			soft(
				[28, 2],
				[18, -18],
				[-4, -20],
				[-22, -22],
				[-38, -14, 1],
				[-28, -6],
				[-40, 4, 1],
				[-24, 8],
				[-28, 20, 1],
				[-6, 20],
				[16, 20],
			),
		) +
			flat("#E6F9FF", soft([22, 4], [10, -10], [-14, -8, 1], [-6, 6], [8, 14]), 0.9) +
			eyes(5, 0),
	),
	fireball: shot(96, 64, place(8, 0, 0, fireball("#F4472E", "#FF8A2E", "#FFD84A", "#FFFBE0"))),
	ray: shot(
		100,
		28,
		`${wake(34, 84, 26, "#FF9A2E", "outer", 1)}${wake(36, 74, 16, "#FFE45C", "middle", 1)}${wake(38, 58, 7, "#FFFFFF", "inner", 1)}${flat("#FFF3B0", oval(34, 0, 12, 11))}${flat(WHITE, oval(36, 0, 7, 6))}`,
	),
	bubble: shot(
		58,
		58,
		`<radialGradient id="g-film"><stop offset=".5" stop-color="#FFFFFF" stop-opacity=".25"/><stop offset=".78" stop-color="#9FDCFF" stop-opacity=".75"/><stop offset=".9" stop-color="#F79BE4"/><stop offset="1" stop-color="#8DF0B0"/></radialGradient>` +
			`<circle r="24" fill="url(#g-film)"/><circle r="25.5" fill="none" stroke="#4F6BC0" stroke-width="4"/>` +
			flat(WHITE, oval(-9, -10, 7, 5)) +
			line(WHITE, 4, "M16 6Q13 14 5 17"),
	),
	gust: shot(
		100,
		66,
		line("#2FBFB4", 10, "M-42 4H16Q34 2 32 -12Q28 -25 14 -20Q6 -16 9 -9") +
			line("#8BF0E2", 8, "M-30 -10H-4M-38 18H10Q24 18 21 27") +
			line(WHITE, 3.5, "M-36 4H16Q30 2 29 -12Q26 -21 16 -18"),
	),
	dust: shot(
		84,
		62,
		flat("#B79AF0", puff(2, 0, 27, 21, 9), 0.85) +
			flat("#E3D4FF", puff(-3, -5, 17, 12, 8), 0.95) +
			flat("#B79AF0", oval(-32, 6, 7, 6), 0.7) +
			sparkle(10, 2, 0.45, WHITE) +
			sparkle(-12, 10, 0.35, WHITE) +
			sparkle(-30, -10, 0.3, "#E3D4FF"),
	),
	ember: shot(
		84,
		50,
		`${wake(6, 46, 28, "#FF8A2E")}<g class="ink">${small("#FF9A2E", "M-24 0Q-4 -6 4 -14A17 17 0 1 1 4 15Q-6 6 -24 0Z")}</g>${flat("#FFE873", oval(12, 2, 9, 8))}${flat(WHITE, oval(8, -5, 4, 3))}`,
	),
	smoke: shot(
		74,
		70,
		`<path fill="#8E8AA8" fill-rule="evenodd" opacity=".92" d="${puff(0, 0, 30, 28, 10)}${puff(0, 0, 12, 11, 7)}"/>` +
			`<path fill="#C9C6DC" fill-rule="evenodd" d="${puff(-2, -3, 24, 21, 9)}${puff(0, 0, 15, 14, 7)}"/>`,
	),
	darkstar: shot(
		76,
		76,
		`${halo(0, 0, 38, "#8A5BE8", "halo", "#8A5BE8")}<g class="ink">${small("#4A3A9A", star(0, 2, 30, 14))}</g>${flat("#A98BFF", star(-2, 0, 14, 6.5))}`,
	),
	spark: shot(
		88,
		52,
		`${wake(14, 56, 22, "#FF8A2E")}${halo(14, 0, 26, "#FFB52E")}${sparkle(14, 0, 1.15, "#FFF3B0")}${sparkle(14, 0, 0.7, WHITE)}`,
	),
	beam: shot(
		150,
		44,
		`${wake(58, 130, 40, "#FF9A2E", "outer", 0.9)}${wake(62, 120, 25, "#FFE04A", "middle", 1)}${wake(64, 96, 11, WHITE, "inner", 1)}${halo(60, 0, 21, "#FFD84A")}`,
	),
	crownfire: shot(
		104,
		84,
		`${place(10, 8, 0, fireball("#C8204A", "#F4573E", "#FFB03A", "#FFF6C8"))}<g class="ink">${place(14, -22, -8, crown)}</g>`,
	),
	crescent: shot(
		74,
		92,
		`${flat("#8FA8E8", crescent(42, 18, 24), 0.85)}${flat("#DCE6FF", crescent(37, 12, 25))}${flat(WHITE, crescent(27, 6, 28))}` +
			sparkle(-16, -20, 0.45, WHITE) +
			sparkle(-6, 2, 0.35, "#DCE6FF") +
			sparkle(-20, 20, 0.4, WHITE),
	),
	sunrise: shot(
		116,
		116,
		place(
			0,
			0,
			90,
			Array.from({ length: 9 }, (_, i) =>
				place(0, 14, -88 + i * 22, flat(i % 2 ? "#FFB0C8" : "#FFD23E", "M-6 -34L0 -60L6 -34Z")),
			).join("") +
				`<linearGradient id="g-sun" x1="0" x2="0" y1="0" y2="1"><stop offset="0" stop-color="#FFE45C"/><stop offset="1" stop-color="#FF7FA8"/></linearGradient>` +
				`<path fill="url(#g-sun)" d="M-32 16A32 32 0 0 1 32 16Z"/>` +
				flat("#FFF8D0", "M-20 12A20 20 0 0 1 6 -6Q-10 -2 -14 12Z", 0.9),
		),
	),
	matcharrow: shot(
		132,
		56,
		`${wake(40, 74, 30, "#FFB52E")}<g class="ink">${small("#F0C27B", "M-56 -4.5H34V4.5H-56Z")}${small("#FFF1D6", "M-62 -14L-48 -13L-38 -3H-54ZM-62 14L-48 13L-38 3H-54Z")}</g>` +
			place(44, 0, 0, fireball("#F4472E", "#FF8A2E", "#FFD84A", "#FFFBE0")).replace(
				"rotate(0)",
				"rotate(0) scale(.55)",
			),
	),
	lampflame: thing(
		96,
		72,
		small(
			"#A066F0",
			soft(
				[26, 0],
				[20, -20],
				[2, -27],
				[-16, -18],
				[-24, -2],
				[-44, 4, 1],
				[-28, 10],
				[-36, 24, 1],
				[-10, 18],
				[8, 22],
				[22, 16],
			),
		) +
			flat("#D9B8FF", soft([18, -6], [4, -20], [-10, -10], [-14, 4], [-2, 8], [12, 8]), 0.7) +
			eyes(3, -4) +
			line("#34183F", 3.2, "M5 7Q10 12 16 7") +
			small("#FFCB3D", "M-6 -25Q2 -36 12 -25Q4 -21 -6 -25Z"),
	),
	sunlance: shot(
		160,
		50,
		`${wake(20, 92, 30, "#FFC23A", "wake", 0.8)}<g class="ink">${small("#FFE45C", "M-54 -4H20L26 -17Q56 -9 74 0Q56 9 26 17L20 4H-54Z")}</g>` +
			flat(WHITE, "M28 -10Q48 -6 64 -1H24Z", 0.9) +
			sparkle(32, 0, 0.55, WHITE),
	),
	comet: shot(
		132,
		66,
		`${wake(30, 94, 48, "#5CB8FF", "outer", 0.95)}${wake(32, 82, 30, WHITE, "inner", 1)}<g class="ink">${small("#4F9BF5", oval(32, 0, 22))}</g>` +
			flat("#A9DBFF", "M18 -8A18 18 0 0 1 44 -12Q30 -12 22 -2Z") +
			sparkle(-20, -20, 0.4, WHITE) +
			sparkle(-40, 14, 0.35, WHITE),
	),
	phoenix: shot(
		150,
		128,
		`${wake(-10, 62, 26, "#FF8A2E")}${wingOf(1)}${wingOf(-1)}` +
			flat("#F4573E", soft([44, -2], [30, -15], [6, -13], [-24, -7], [-46, 0, 1], [-24, 8], [6, 13], [30, 12])) +
			flat("#FFB52E", soft([38, -2], [24, -9], [2, -7], [-26, 0, 1], [2, 8], [24, 7])) +
			flat("#FFE873", "M42 -8L62 0L42 6Z") +
			flat("#FFD84A", "M20 -13Q10 -30 -4 -32Q4 -22 6 -12Z") +
			flat("#34183F", oval(33, -4, 3.6, 4.6)) +
			flat(WHITE, oval(34, -5.5, 1.4)),
	),
};

/**
 * These three are taken out by name so that they can go to onPage as a group of their own. In the
 * export the result of onPage is spread after the full table, and a later key wins over an earlier
 * one of the same name. With the two spreads swapped, the plain drawings would overwrite what
 * onPage returned under these names.
 */
const { slash, spark, dust } = bullets;

/** What flies in the first fights need not wait for the others. */
export default { ...bullets, ...onPage("early", { slash, spark, dust }) };
