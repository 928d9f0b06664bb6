import { still } from "../drawing/embed";
import { boxOf } from "../drawing/measure";
import { picture } from "../drawing/picture";
import type { CastMember } from "./cast";
import type { Figure, Part } from "./kit/figure";

/** Room for the ink line, in design pixels. */
const LINE_ROOM = 3;
/** Filters need this much around a drawing, or they cut it off. */
const FILTER_ROOM = 90;

/** Everything that hangs on a part, and the part itself. */
function withAllOn(figure: Figure, name: string): Set<string> {
	const names = new Set([name]);
	for (let size = 0; size !== names.size; ) {
		size = names.size;
		for (const part of figure.parts) if (names.has(part.on)) names.add(part.name);
	}
	return names;
}

/** Cuts off round what reaches below a height, inside the ink line, so that the rest stands by itself. */
function cutBelow(figure: Figure, edge: number, whole: ReadonlySet<string>): Figure {
	const [x] = figure.feet;
	const side = `${x - 400} ${edge - 60}`;
	const path = `M${x - 400} -400H${x + 400}V${edge - 60}H${x + 110}A110 60 0 0 1 ${x - 110} ${edge - 60}L${side}Z`;
	const cut = (drawing: string) =>
		`<clipPath id="cut"><path d="${path}"/></clipPath><g clip-path="url(#cut)">${drawing}</g>`;
	const trimmed = (part: Part): Part =>
		whole.has(part.name) && part.name !== "hairBehind"
			? part
			: { ...part, drawing: cut(typeof part.drawing === "string" ? part.drawing : part.drawing.calm) };
	return { ...figure, parts: figure.parts.map(trimmed) };
}

interface Cropped {
	readonly figure: Figure;
	/** Where it is cut off; parts that stay whole may hang lower. */
	readonly edge: number;
	readonly whole: ReadonlySet<string>;
}

/** Head and chest. */
function bust(figure: Figure): Cropped {
	const hidden = new Set([...withAllOn(figure, "handB"), "legB", "legF"]);
	const edge = figure.feet[1] - 36;
	const parts = figure.parts.filter(({ name }) => !hidden.has(name));
	const whole = withAllOn(figure, "head");
	return { figure: cutBelow({ ...figure, parts }, edge, whole), edge, whole };
}

function head(figure: Figure): Cropped {
	const names = withAllOn(figure, "head");
	const edge = figure.feet[1] - 54;
	const parts = figure.parts.filter(({ name }) => names.has(name));
	return { figure: cutBelow({ ...figure, parts }, edge, names), edge, whole: names };
}

interface PortraitOptions {
	readonly size: number;
	/** Where it is painted, if not with everybody else. */
	readonly page?: string;
}

/** Fits a figure into a square as large as it goes, standing on its lower edge. */
function framed(
	{ figure, edge, whole }: Cropped,
	{ shown, key }: CastMember,
	{ size, page = "cast" }: PortraitOptions,
): string {
	const turned = figure.faces !== shown;
	const measure = (parts: readonly Part[]) => boxOf(still({ ...figure, parts }, key, { x: 0, y: 0, scale: 1, turned }));
	const box = measure(figure.parts);
	const uncut = measure(figure.parts.filter(({ name }) => whole.has(name) && name !== "hairBehind"));
	const bottom = Math.min(box.y + box.height, Math.max(edge - figure.feet[1], uncut.y + uncut.height));
	const room = size - 2 * LINE_ROOM;
	const scale = Math.min(room / box.width, room / (bottom - box.y));
	const x = size / 2 - (box.x + box.width / 2) * scale;
	const y = size - LINE_ROOM - bottom * scale;
	return picture(size, size, still(figure, key, { x, y, scale, turned }), { margin: FILTER_ROOM, page });
}

const hasNeck = ({ parts }: Figure) =>
	parts.some(({ name }) => name === "head") && parts.some(({ name }) => name === "legF");

/** For cards and menus: people and animals as busts, everybody else whole. */
export function portrait(member: CastMember, options: PortraitOptions): string {
	const { figure } = member;
	const whole = new Set(figure.parts.map(({ name }) => name));
	return framed(hasNeck(figure) ? bust(figure) : { figure, edge: figure.feet[1], whole }, member, options);
}

export const headOf = (member: CastMember, size: number): string => framed(head(member.figure), member, { size });
