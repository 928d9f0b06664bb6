/*
 * Builds the workshop and factory scenery as strings of SVG shapes. Single things come back as a
 * Piece, drawn around 0,0 with negative y going up, together with a reach to either side. The
 * roofs and the pipes come back as bare strings instead, since they span the whole WIDTH at a y
 * the caller gives. Shapes are joined in painting order, so whatever comes later in a list covers
 * what comes before it.
 */
import { mix } from "../../rigs/kit/colors";
import { flat, large, line, oval, puff, small } from "../../rigs/kit/shapes";
import { flame } from "./buildings";
import { type Piece, tidy, WIDTH } from "./place";

/**
 * Blended into a material's own colour to get its darker parts, so shades follow whatever colour
 * the caller passes.
 */
const INK = "#3B1F4A";

/** A chimney with its smoke, which drifts to the right. */
export function chimney(height: number, brick: string, smoke: string): Piece {
	// Up is negative: a height of 200 puts the rim at -200 and the lowest smoke at -224. The stack
	// itself runs on down to 70, below the origin.
	const top = -height;
	return {
		reach: 110,
		drawing: [
			flat(smoke, puff(16, top - 24, 20, 13, 6, 1.25), 0.9),
			flat(smoke, puff(50, top - 50, 28, 16, 6, 1.25), 0.75),
			flat(smoke, puff(84, top - 76, 18, 11, 6, 1.25), 0.55),
			large(brick, `M-24 70L-15 ${top}H15L24 70Z`),
			small(mix(brick, INK, 0.2), `M-20 ${top - 2}H20V${top + 12}H-20Z`),
			flat("#FFF1D6", `M-17 ${top + 30}H17L18 ${top + 42}H-18Z`, 0.8),
		].join(""),
	};
}

/** Halls whose roofs look like a saw, with light in their windows, all along the way. */
export function sawRoofs(wall: string, glass: string, y: number, count: number): string {
	const step = WIDTH / count;
	// Fragments are joined without a separator, so each one must begin with a path command letter.
	const each = (make: (x: number) => string) => Array.from({ length: count }, (_, i) => make(tidy(i * step))).join("");
	// With a step of 100, a roof climbs 58 until x 84 and drops back to y at x 100. Wall, slopes
	// and windows are one path each, shared by all halls.
	return [
		flat(wall, `M0 ${y}${each((x) => `L${tidy(x + step * 0.84)} ${y - 58}L${tidy(x + step)} ${y}`)}V460H0Z`),
		flat(
			mix(wall, "#FFFFFF", 0.3),
			each((x) => `M${x} ${y}L${tidy(x + step * 0.84)} ${y - 58}V${y - 48}L${x} ${y + 10}Z`),
		),
		flat(
			glass,
			each(
				(x) =>
					`M${x + step * 0.2} ${y + 52}V${y + 22}H${x + step * 0.42}V${y + 52}ZM${x + step * 0.54} ${y + 52}V${y + 22}H${x + step * 0.76}V${y + 52}Z`,
			),
		),
	].join("");
}

/** A cog wheel that stands half in the ground or hangs on a wall; 0,0 is its middle. */
export function cog(size: number, metal: string): Piece {
	const teeth = Array.from({ length: 10 }, (_, i) => {
		const at = (offset: number, r: number) => {
			// Offsets count in tenths of the wheel: 0.25 is a fortieth of a turn, or 9 degrees.
			const turn = ((i + offset) / 10) * 2 * Math.PI;
			return `${tidy(r * size * Math.cos(turn))} ${tidy(r * size * Math.sin(turn))}`;
		};
		// Only the first tooth moves the pen; the others draw on from it, which makes one outline
		// that is closed later.
		return `${i ? "L" : "M"}${at(-0.25, 0.8)}L${at(-0.17, 1)}L${at(0.17, 1)}L${at(0.25, 0.8)}`;
	});
	// The axle hole is an oval inside the same path, and the even-odd rule is what leaves it open.
	return {
		reach: size + 4,
		drawing: [
			`<path class="c2" fill-rule="evenodd" fill="${metal}" d="${teeth.join("")}Z${oval(0, 0, size * 0.3)}"/>`,
			`<path fill="none" stroke="${mix(metal, INK, 0.25)}" stroke-width="4" d="${oval(0, 0, size * 0.56)}" opacity=".6"/>`,
		].join(""),
	};
}

/** A lamp as large as a house, 170 high. */
export function bulb(metal: string, light = "#FFE27A"): Piece {
	return {
		reach: 120,
		drawing: [
			flat(`~${light}`, oval(0, -106, 118), 0.8),
			large(
				"#FFF6CE",
				"M0 -168C38 -168 56 -142 56 -112C56 -84 34 -70 28 -46H-28C-34 -70 -56 -84 -56 -112C-56 -142 -38 -168 0 -168Z",
			),
			flat(light, oval(0, -108, 34, 36), 0.7),
			flame(0, -96, 1.5, ["#FFA93C", "#FFF3B0"]),
			flat("#FFFFFF", "M-40 -118Q-38 -148 -14 -156Q-30 -140 -30 -114Z", 0.9),
			large(metal, "M-32 -48H32V-30H-32ZM-28 -30H28V-16H-28ZM-44 -16H44V6H-44Z"),
		].join(""),
	};
}

/** Pipes that run along the whole way, with a flange here and there. */
export function pipes(metal: string, y: number, width: number, flanges: number): string {
	const step = WIDTH / flanges;
	// Each flange sits in the middle of its share of the way: four of them stand at 1/8, 3/8, 5/8
	// and 7/8 of WIDTH. They stick out 5 above and below the pipe.
	const rings = Array.from(
		{ length: flanges },
		(_, i) => `M${tidy((i + 0.5) * step - 8)} ${y - 5}h16v${width + 10}h-16Z`,
	);
	return [
		flat(metal, `M0 ${y}H${WIDTH}V${y + width}H0Z`),
		flat(mix(metal, "#FFFFFF", 0.45), `M0 ${y + width * 0.16}H${WIDTH}V${y + width * 0.36}H0Z`, 0.8),
		flat(mix(metal, INK, 0.3), `M0 ${y + width * 0.74}H${WIDTH}V${y + width}H0Z`, 0.6),
		small(mix(metal, "#FFE0A0", 0.25), rings.join("")),
	].join("");
}

export const anvil = (iron: string): Piece => ({
	reach: 50,
	drawing: [
		large("#A8643C", "M-26 6V-22H26V6Z"),
		large(iron, "M-16 -20L-10 -36Q-44 -38 -48 -56H40V-42Q16 -38 12 -34L18 -20Z"),
		flat(mix(iron, "#FFFFFF", 0.5), "M-42 -53H36V-49H-40Z", 0.8),
		small("#FFB04A", "M-8 -62H22V-56H-8Z"),
	].join(""),
});

/** A furnace with its fire, 170 high. */
export const furnace = (stone: string): Piece => ({
	reach: 110,
	drawing: [
		flat("~#FF9A3C", oval(0, -50, 108, 92), 0.6),
		large(stone, "M-34 -100V-170H34V-100Z"),
		large(stone, "M-70 6L-62 -84Q-50 -116 0 -118Q50 -116 62 -84L70 6Z"),
		flat(mix(stone, INK, 0.45), "M-40 6V-42Q-34 -76 0 -78Q34 -76 40 -42V6Z"),
		flat("#FF8A2E #FFD24A", "M-32 6V-40Q-28 -66 0 -68Q28 -66 32 -40V6Z"),
		flame(-12, -6, 1.1, ["#FFC04A", "#FFF6C2"]),
		flame(14, -4, 0.9, ["#FFC04A", "#FFF6C2"]),
	].join(""),
});

/** Lava that falls from a height into its basin. */
export function lavaFall(height: number, width: number): Piece {
	const half = width / 2;
	// For a width of 40 the stream is 40 wide at the top and 52 at its foot. The reach equals the
	// glow's radius, 88, so change both together.
	return {
		reach: width * 2.2,
		drawing: [
			flat("~#FF9A3C", oval(0, -height / 2, width * 2.2, height * 0.7), 0.55),
			flat(
				"#FF7A2E #FFB03C",
				`M${-half} ${-height}H${half}Q${half - 4} ${-height / 2} ${half + 6} 30H${-half - 6}Q${-half + 4} ${-height / 2} ${-half} ${-height}Z`,
			),
			flat(
				"#FFE27A",
				`M${-half * 0.5} ${-height}h${half * 0.34}V20h${-half * 0.4}ZM${half * 0.2} ${-height}h${half * 0.4}L${half * 0.7} 24h${-half * 0.4}Z`,
				0.85,
			),
			flat("#FFD24A", puff(0, 6, half + 18, 10, 9), 0.95),
		].join(""),
	};
}

/** A crown of candles that hangs from 0,0 on a chain. */
export const chandelier = (chain: number, iron = "#F2B33E"): Piece => ({
	reach: 100,
	drawing: [
		flat("~#FFD27A", oval(0, chain + 20, 98, 70), 0.6),
		line(iron, 4, `M0 0V${chain}L-50 ${chain + 34}M0 ${chain}L50 ${chain + 34}`),
		...[-50, -17, 17, 50].map((x) => flat("#FFF6E0", `M${x - 6} ${chain + 34}v-20h12v20Z`) + flame(x, chain + 8, 0.55)),
		small(iron, `M-62 ${chain + 32}H62L54 ${chain + 46}H-54Z`),
	].join(""),
});
