/*
 * Draws small objects as Pieces with fixed shapes, where callers choose little more than a colour.
 * Beehive, basket, apple and torch stand on 0,0 and rise into negative y; the lampion hangs from
 * it into positive y, which suits the points of a `garland`. Its `size` scales the reach along
 * with the drawing, so that `put` still judges the edges correctly. The glows are drawn first,
 * behind what shines.
 */
import { flat, large, line, oval, small } from "../../rigs/kit/shapes";
import { flame } from "./buildings";
import type { Piece } from "./place";

/** A beehive of straw on its bench. */
export const beehive = (straw = "#F6C453"): Piece => ({
	reach: 40,
	drawing: [
		line("#8A5E4E", 6, "M-22 4V-12M22 4V-12"),
		small("#B07A55", "M-34 -18H34V-10H-34Z"),
		large(straw, "M-28 -18C-34 -40 -22 -68 0 -70C22 -68 34 -40 28 -18Z"),
		line("#C98A2E", 4, "M-29 -32Q0 -25 29 -32M-27 -46Q0 -39 27 -46M-18 -59Q0 -53 18 -59", 0.6),
		flat("#7A4636", oval(2, -24, 7, 6)),
	].join(""),
});

/** A basket full of something round. */
export const basket = (fruit = "#F2503F", straw = "#D9964E"): Piece => ({
	reach: 30,
	drawing: [
		small(fruit, `${oval(-12, -24, 8)}${oval(3, -28, 8)}${oval(15, -23, 8)}`),
		small(straw, "M-26 -22H26L20 4H-20Z"),
		line("#A5643C", 3, "M-23 -13H23M-21 -4H21", 0.6),
	].join(""),
});

/**
 * A single fruit that stands on the ground, with its stem up to -17, unlike `apples`, which belong
 * in a crown.
 */
export const apple = (color = "#F2503F"): Piece => ({
	reach: 9,
	drawing:
		small(color, oval(0, -6, 7.5, 7)) + line("#7A4636", 2.5, "M0 -12L2 -17") + flat("#FFE3D2", oval(-3, -8, 2, 1.6)),
});

/** A paper lantern that hangs from 0,0. */
export const lampion = (color: string, size = 1): Piece => ({
	reach: 34 * size,
	drawing: `<g transform="scale(${size})">${[
		flat(`~${color}`, oval(0, 22, 34), 0.6),
		line("#8A5E4E", 2.5, "M0 0V8"),
		small(color, "M-9 8H9Q18 22 9 38H-9Q-18 22 -9 8Z"),
		flat("#FFF6C2", oval(0, 24, 6, 9), 0.8),
		flat("#8A4B5E", "M-8 6H8V10H-8ZM-8 36H8V40H-8Z"),
	].join("")}</g>`,
});

/** A bowl of fire on a post. */
export const torch = (metal = "#B5793C"): Piece => ({
	reach: 60,
	drawing: [
		flat("~#FFB04A", oval(0, -92, 58), 0.7),
		small(metal, "M-5 2L-4 -66H4L5 2ZM-18 -80H18Q14 -62 0 -62Q-14 -62 -18 -80Z"),
		flame(0, -84, 1.2, ["#FF8A3C", "#FFE27A"]),
	].join(""),
});
