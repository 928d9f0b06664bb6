import { flat, line, oval, small } from "../rigs/kit/shapes";
import { INK } from "./colors";
import { glow, gradient, picture } from "./picture";

/*
 * The buildings of the land that heroes look after. They are drawn around the middle of their foot, at 0,0, and stand
 * dark until somebody moves in: then their lights are laid over them.
 */
export const SITE = { width: 380, height: 360, foot: 322 };

const FILLS =
	gradient("dusk", "#7D6BB8", "#4A3A7E") +
	gradient("lit", "#FFF6B8", "#FFD24A", "#FF9A2E") +
	glow("halo", [0, "#FFE08A", 0.85], [0.4, "#FFC04A", 0.4], [1, "#FF9A2E", 0]);

export interface Site {
	/** Lies on the ground without a line: a shadow, water, a path to the door. */
	readonly ground?: string;
	/** Parts from back to front, each with its own line around it. */
	readonly parts: readonly string[];
	/** What shines when somebody is at home. */
	readonly lights: readonly Light[];
	/** What else shows that somebody is busy: smoke, bees. */
	readonly busy?: readonly string[];
}

/** A window, a lamp or a fire: its shape, and how far its shine reaches. */
export interface Light {
	readonly shape: string;
	readonly at: readonly [x: number, y: number];
	readonly reach: number;
}

/** A building, and its lights as a picture of their own. */
export function site(name: string, { ground = "", parts, lights, busy = [] }: Site): Record<string, string> {
	const dark = lights.map(({ shape }) => flat("url(#g-dusk)", shape)).join("");
	const bright = lights.map(
		({ shape, at: [x, y], reach }) => flat("url(#g-halo)", oval(x, y, reach)) + flat("url(#g-lit)", shape),
	);
	return {
		[`building_${name}`]: framed(flat(INK, oval(6, 4, 142, 22), 0.22) + ground + inked(parts) + dark),
		[`building_${name}_lit`]: framed(bright.join("") + inked(busy)),
	};
}

const inked = (parts: readonly string[]) => parts.map((part) => `<g class="ink2">${part}</g>`).join("");

function framed(drawing: string): string {
	const svg = picture(
		SITE.width,
		SITE.height,
		`${FILLS}<g transform="translate(${SITE.width / 2} ${SITE.foot})">${drawing}</g>`,
		{
			margin: 24,
		},
	);
	return svg.replace("<svg", '<svg data-density="1.5"');
}

/** A window with a round top; 0,0 is the middle of its sill. */
export function arched(x: number, y: number, width: number, height: number): Light {
	const half = width / 2;
	const shape = `M${x - half} ${y}V${y - height + half}a${half} ${half} 0 0 1 ${width} 0V${y}Z`;
	return { shape, at: [x, y - height / 2], reach: height * 1.5 };
}

export function round(x: number, y: number, size: number): Light {
	return { shape: oval(x, y, size), at: [x, y], reach: size * 3.4 };
}

/** The frame behind an arched window, or a door case. */
export const frameOf = (x: number, y: number, width: number, height: number, wood: string, edge = 7) => {
	const outer = width / 2 + edge;
	return small(
		wood,
		`M${x - outer} ${y + 5}V${y - height + outer - edge}a${outer} ${outer} 0 0 1 ${2 * outer} 0V${y + 5}Z`,
	);
};

/** A plank door with a round top. */
export const door = (x: number, y: number, width: number, height: number, wood = "#A8643C") => {
	const half = width / 2;
	const top = y - height + half;
	return (
		frameOf(x, y, width, height, "#FFE2B0", 6) +
		small(wood, `M${x - half} ${y}V${top}a${half} ${half} 0 0 1 ${width} 0V${y}Z`) +
		line("#7A4632", 3, `M${x - half / 3} ${y}V${top - half * 0.8}M${x + half / 3} ${y}V${top - half * 0.8}`, 0.7) +
		flat("#FFD24A", oval(x + half * 0.6, y - height * 0.4, 3.5))
	);
};
