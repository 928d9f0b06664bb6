/*
 * Draws walls, towers, doors and hangings from path data. Some functions return a strip along the
 * whole WIDTH, made of count equal steps; the others return a piece around its own 0,0 with a
 * reach. Base colours are passed in and mix derives lights and shades from them, so a new colour
 * carries its shading along. Shapes are joined from back to front.
 */
import { mix } from "../../rigs/kit/colors";
import { flat, large, line, oval, small } from "../../rigs/kit/shapes";
import { flame } from "./buildings";
import { type Piece, tidy, WIDTH } from "./place";

const INK = "#3B1F4A";

/**
 * Both top and foot are y values, so foot is the larger number. The pier has to be narrower than
 * WIDTH / count, or no opening is left.
 */
interface Arcade {
	readonly count: number;
	readonly top: number;
	readonly foot: number;
	/** What is left of the wall between two arches. */
	readonly pier: number;
	readonly stone: string;
	/** Seen through the arches; nothing leaves them open. */
	readonly inside?: string;
}

/** A wall of arches all along the way. */
export function arcade({ count, top, foot, pier, stone, inside }: Arcade): string {
	const step = WIDTH / count;
	const half = (step - pier) / 2;
	// Puts the crown of each arch 26 below top whatever its width: with half 80 the curve starts
	// at top + 106 and rises 80.
	const spring = top + half + 26;
	const arches = (inset: number, dx = 0) =>
		Array.from({ length: count }, (_, i) => {
			const x = (i + 0.5) * step + dx;
			const r = tidy(half - inset);
			return `M${tidy(x - r)} ${foot}V${tidy(spring)}a${r} ${r} 0 0 1 ${2 * r} 0V${foot}Z`;
		}).join("");
	// The stone may hold several colours with spaces between them; mix is given the first.
	const [plain] = stone.split(" ");
	// The even-odd rule turns the arches into holes in the wall, and in the next path leaves just
	// a rim of 9 around them. A pier under 18 would make neighbouring rims overlap. The inside is
	// inset and shifted by 4, so a darker strip of 8 shows at the left and 4 at the crown.
	return [
		inside ? flat(mix(inside.split(" ")[0], INK, 0.35), arches(0)) + flat(inside, arches(4, 4)) : "",
		`<path fill="${stone}" fill-rule="evenodd" d="M0 ${top}H${WIDTH}V${foot}H0Z${arches(0)}"/>`,
		`<path fill="${mix(plain, "#FFFFFF", 0.3)}" fill-rule="evenodd" d="${arches(-9)}${arches(0)}"/>`,
		flat(mix(plain, "#FFFFFF", 0.3), `M0 ${top - 8}H${WIDTH}V${top + 6}H0Z`),
		flat(mix(plain, INK, 0.25), `M0 ${top + 6}H${WIDTH}V${top + 11}H0Z`, 0.7),
	].join("");
}

/** Battlements for the upper edge of a wall. */
export function battlements(color: string, y: number, count: number): string {
	const step = WIDTH / count;
	// A stone takes the middle 0.6 of its step, so 20 to 80 in a step of 100. It starts 2 below y
	// to leave no gap to the wall.
	const stones = Array.from(
		{ length: count },
		(_, i) => `M${tidy(i * step + step * 0.2)} ${y + 2}v-20q0 -4 4 -4h${tidy(step * 0.6 - 8)}q4 0 4 4v20Z`,
	);
	return flat(color, stones.join(""));
}

/** A round tower under a great snuffer of brass. */
export function snufferTower(height: number, stone: string, brass: string): Piece {
	const roof = -height;
	return {
		reach: 62,
		drawing: [
			large(stone, `M-36 70V${roof}H36V70Z`),
			flat("#FFD27A", `M-9 ${roof + 50}v-18q9 -12 18 0v18Z`),
			large(
				brass,
				`M-56 ${roof + 12}Q-22 ${roof - 20} -10 ${roof - 92}Q0 ${roof - 104} 10 ${roof - 92}Q22 ${roof - 20} 56 ${roof + 12}Q0 ${roof + 28} -56 ${roof + 12}Z`,
			),
			flat(
				mix(brass, "#FFFFFF", 0.5),
				`M-24 ${roof - 4}Q-10 ${roof - 40} -5 ${roof - 80}Q-2 ${roof - 40} -10 ${roof - 2}Z`,
				0.6,
			),
			`<path fill="none" stroke="${brass}" stroke-width="6" d="${oval(0, roof - 108, 9)}"/>`,
		].join(""),
	};
}

/** A double door of brass in its frame, 170 high. */
export function gate(brass: string, stone: string): Piece {
	const dark = mix(brass, INK, 0.42);
	const rivets = [-52, -12, 12, 52].flatMap((x) => [-20, -58, -96].map((y) => oval(x, y, 4)));
	// The leaves stop at -3 and 3, so the dark recess shows as a gap between them.
	return {
		reach: 100,
		drawing: [
			large(stone, "M-96 8V-110Q-84 -176 0 -178Q84 -176 96 -110V8Z"),
			flat(dark, "M-70 8V-104Q-62 -150 0 -152Q62 -150 70 -104V8Z"),
			large(brass, "M-66 8V-102Q-58 -144 -3 -146V8Z"),
			large(brass, "M66 8V-102Q58 -144 3 -146V8Z"),
			line(dark, 5, "M-64 -38H-5M5 -38H64M-64 -78H-5M5 -78H64", 0.5),
			flat(mix(brass, "#FFFFFF", 0.45), rivets.join(""), 0.8),
			`<path fill="none" stroke="#FFE9A8" stroke-width="6" d="${oval(-24, -58, 10)}${oval(24, -58, 10)}"/>`,
			small(brass, "M-20 -152Q-8 -164 -6 -196Q0 -204 6 -196Q8 -164 20 -152Q0 -144 -20 -152Z"),
		].join(""),
	};
}

/** A pillar that carries something at a height. */
export function pillar(height: number, stone: string): Piece {
	// The capital covers the upper end of the shaft and has its flat top at exactly -height, where
	// the load stands.
	return {
		reach: 32,
		drawing: [
			large(stone, `M-17 4V${-height + 14}H17V4Z`),
			line(mix(stone, INK, 0.3), 3, `M-6 -12V${-height + 24}M6 -12V${-height + 24}`, 0.4),
			small(mix(stone, "#FFFFFF", 0.2), `M-26 6V-8Q0 -14 26 -8V6ZM-27 ${-height}H27L20 ${-height + 18}H-20Z`),
		].join(""),
	};
}

/** A pennant that hangs from 0,0. */
export function banner(cloth: string, sign = "#FFE27A", length = 86): Piece {
	return {
		reach: 28,
		drawing: [
			line("#8A5B48", 5, "M-25 0H25"),
			large(cloth, `M-21 0H21V${length}L0 ${length - 16}L-21 ${length}Z`),
			flame(0, length * 0.52, 0.8, [sign, mix(sign, "#FFFFFF", 0.5)]),
		].join(""),
	};
}
