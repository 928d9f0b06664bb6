import { flat, line, oval, place, small } from "../../rigs/kit/shapes";

/** Small things that many pictures share. They are drawn around 0,0 and some 40 units high; `at` puts them where they belong. */
export const at = (x: number, y: number, drawing: string, scale = 1, angle = 0) => place(x, y, angle, drawing, scale);

export const flame = (outer = "#FF7A2E", inner = "#FFE04A") =>
	small(
		outer,
		"M2 -25C5 -14 18 -7 17 7C16 18 9 22 0 22C-10 22 -17 17 -17 7C-17 -2 -11 -5 -9 -12C-5 -10 -4 -7 -3 -5C1 -10 3 -17 2 -25Z",
	) + flat(inner, "M1 -4C3 3 10 6 9 12C8 17 4 19 0 19C-5 19 -9 16 -9 11C-9 6 -4 4 -3 0C-1 0 1 -2 1 -4Z");

export const spark = (color = "#FFE04A", core = "#FFFFFF") =>
	small(color, "M0 -21Q4 -5 21 0Q5 4 0 21Q-4 5 -21 0Q-5 -4 0 -21Z") +
	flat(core, "M0 -10Q2 -2 10 0Q2 2 0 10Q-2 2 -10 0Q-2 -2 0 -10Z");

export const drop = (color = "#5BB8F5", light = "#D3F1FF") =>
	small(color, "M0 -22C6 -10 15 -3 15 7C15 16 8 21 0 21C-8 21 -15 16 -15 7C-15 -3 -6 -10 0 -22Z") +
	flat(light, oval(-6, 6, 3.5, 6));

export const bell = (metal = "#FFC62E", shade = "#E8922A") =>
	small(shade, "M-7 16H7Q6 25 0 25Q-6 25 -7 16Z") +
	small(metal, "M-4 -20Q0 -26 4 -20C15 -17 15 -6 16 3Q17 10 23 14V19H-23V14Q-17 10 -16 3C-15 -6 -15 -17 -4 -20Z") +
	flat("#FFF0A8", "M-7 -12Q-11 -6 -11 4L-7 4Q-7 -6 -3 -13Z");

export const leaf = (color = "#5FC84A", vein = "#2E8B4A") =>
	small(color, "M-16 18C-24 -4 -8 -22 18 -20C22 4 6 22 -12 16Z") + line(vein, 3.5, "M-19 21Q-6 2 8 -10");

export const candle = (wax = "#FFF1D6") =>
	small(wax, "M-10 -6Q0 -10 10 -6V18Q0 24 -10 18Z") +
	flat("#F2C98A", "M-10 -5Q0 -1 10 -5V2Q7 7 5 2Q2 10 -1 3Q-5 7 -7 2Q-9 3 -10 1Z") +
	at(0, -16, flame(), 0.42);

/** What looks out of a candle, a flame or a flask. */
export const eyes = (x: number, y: number, gap: number, size = 1) =>
	flat("#3B1F4A", oval(x - gap / 2, y, 2.6 * size, 4.2 * size) + oval(x + gap / 2, y, 2.6 * size, 4.2 * size));

export const cloud = (color = "#C9D6F5") =>
	small(color, "M16 36C0 36 -1 20 11 17C12 2 32 -3 39 9C52 6 62 14 58 24C62 32 54 36 48 36Z");

/** Its root is on the left. */
export const wing = (feathers = "#FFFFFF", shade = "#B9C8E8") =>
	small(feathers, "M-20 10C-24 -8 -8 -20 22 -22C22 -15 20 -11 16 -9L21 -8C20 -1 15 3 10 4L14 6C9 14 -6 20 -17 17Z") +
	line(shade, 3, "M-8 -2Q4 -6 15 -9M-9 7Q0 6 9 4");

/** A volume with holes: rings, frames. */
export const pierced = (fill: string, d: string) => `<path class="c1" fill-rule="evenodd" fill="${fill}" d="${d}"/>`;

export const plus = small("#6BE25A", "M-6 -18H6V-6H18V6H6V18H-6V6H-18V-6H-6Z");

/** Flat shapes that are turned or mirrored together: the light still falls on them from the upper left. */
export const lit = (transform: string, ...shapes: readonly string[]) =>
	`<g class="c1"><g transform="${transform}">${shapes.join("")}</g></g>`;
export const MIRRORED = "matrix(-1 0 0 1 64 0)";
