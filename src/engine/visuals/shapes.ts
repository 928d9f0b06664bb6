import type { Vec2 } from "../geometry";
import { clamp } from "./numbers";
import type { Edges, PackedColor, Picture } from "./picture";

/** A rectangle whose corners are arcs; a circle is one whose radius is half its sides. */
export interface RoundBox extends Edges {
	radius: number;
}

const ARC_STEPS = 12;

/** A filled rounded box. Its curved edge fades out over `softness`, which hides the steps of the screen's pixels. */
export function drawRoundBox(picture: Picture, box: RoundBox, color: PackedColor, softness = 1): void {
	picture.use(null);
	if (box.radius <= 0) {
		picture.box(box, null, color);
		return;
	}
	const clear = (color & 0xffffff) >>> 0;
	const inner = outline(inset(box, softness / 2));
	const outer = outline(inset(box, -softness / 2));
	const center = { x: (box.left + box.right) / 2, y: (box.bottom + box.top) / 2 };
	const corner = (point: Vec2, shade: PackedColor) => picture.corner(point.x, point.y, 0, 0, shade);
	for (let i = 0; i < inner.length; i++) {
		const next = (i + 1) % inner.length;
		corner(center, color);
		corner(inner[i]!, color);
		corner(inner[next]!, color);
		corner(inner[next]!, color);
		corner(inner[i]!, color);
		corner(outer[i]!, clear);
		corner(outer[next]!, clear);
		corner(inner[next]!, color);
	}
}

/**
 * Covers `area` except for a rounded hole, whose edge grows from clear to solid over the last `feather` inside it.
 * `corner` adds one corner of the cover with its share of opacity.
 */
export function drawAroundHole(
	area: Edges,
	hole: RoundBox,
	feather: number,
	corner: (x: number, y: number, opacity: number) => void,
): void {
	const put = (x: number, y: number, opacity: number) =>
		corner(clamp(x, area.left, area.right), clamp(y, area.bottom, area.top), opacity);
	const solid = (left: number, bottom: number, right: number, top: number) => {
		put(left, top, 1);
		put(right, top, 1);
		put(right, bottom, 1);
		put(left, bottom, 1);
	};
	solid(area.left, hole.top, area.right, area.top);
	solid(area.left, area.bottom, area.right, hole.bottom);
	solid(area.left, hole.bottom, hole.left, hole.top);
	solid(hole.right, hole.bottom, area.right, hole.top);
	if (hole.radius <= 0) return;

	const outer = outline(hole);
	const inner = outline(inset(hole, feather));
	const tips = [
		{ x: hole.right, y: hole.top },
		{ x: hole.left, y: hole.top },
		{ x: hole.left, y: hole.bottom },
		{ x: hole.right, y: hole.bottom },
	];
	for (let i = 0; i < outer.length; i++) {
		const next = (i + 1) % outer.length;
		const [from, to] = [outer[i]!, outer[next]!];
		put(inner[i]!.x, inner[i]!.y, 0);
		put(from.x, from.y, 1);
		put(to.x, to.y, 1);
		put(inner[next]!.x, inner[next]!.y, 0);
		const tip = tips[Math.floor(i / (ARC_STEPS + 1))]!;
		if ((i + 1) % (ARC_STEPS + 1) === 0) continue;
		put(tip.x, tip.y, 1);
		put(from.x, from.y, 1);
		put(to.x, to.y, 1);
		put(to.x, to.y, 1);
	}
}

function inset(box: RoundBox, by: number): RoundBox {
	return {
		left: box.left + by,
		bottom: box.bottom + by,
		right: box.right - by,
		top: box.top - by,
		radius: Math.max(0, box.radius - by),
	};
}

/** Points along the edge from the right, counter-clockwise: four arcs of as many points whatever the radius. */
function outline(box: RoundBox): Vec2[] {
	const radius = Math.min(box.radius, (box.right - box.left) / 2, (box.top - box.bottom) / 2);
	const points: Vec2[] = [];
	const arc = (x: number, y: number, quarter: number) => {
		for (let step = 0; step <= ARC_STEPS; step++) {
			const angle = ((quarter + step / ARC_STEPS) * Math.PI) / 2;
			points.push({ x: x + radius * Math.cos(angle), y: y + radius * Math.sin(angle) });
		}
	};
	arc(box.right - radius, box.top - radius, 0);
	arc(box.left + radius, box.top - radius, 1);
	arc(box.left + radius, box.bottom + radius, 2);
	arc(box.right - radius, box.bottom + radius, 3);
	return points;
}
