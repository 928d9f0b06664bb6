/*
 * Builds the DragonBones data of a figure from its parts and clips. The parts are drawn first,
 * because bones, skins and bounds all need the size and middle of the finished pictures. Positions
 * then pass from the drawing through a Measure into units forwards and down from the feet, and are
 * multiplied by the figure's scale when they are written out. The clips come last: their frames
 * are computed on the same bones and thinned to keys.
 */
import type { Figure, Look, Part } from "../../../content/rigs/kit/figure";
import { type ClipName, looksOf, REST, type Turn } from "../../../content/rigs/kit/motion";
import { type Bone, FRAMES_PER_SECOND, frames, inOrder } from "../../../content/rigs/kit/swing";
import { draw, type Picture } from "./draw";
import { keysOf } from "./keys";

/** Pictures hold this many pixels for each design pixel. */
const RESOLUTION = 2;

export interface Rig {
	/** DragonBones 5.5. */
	readonly json: object;
	readonly pictures: readonly Picture[];
	/** Design pixels around the figure at rest, from the feet: x forwards, y down. */
	readonly box: { x: number; y: number; width: number; height: number };
}

interface Options {
	readonly name: string;
	readonly clips: readonly ClipName[];
	/** Which way the game shows the figure: the light falls from the upper left there. */
	readonly shown: "right" | "left";
}

/** Ordinary line around a part, in units. */
const LINE = 4.2;
/** The shadow is one picture for all, stretched. */
const SHADOW = { width: 100, height: 24 };

/**
 * A part with its pictures, one for each look. The numbers in `looks` are indexes into `pictures`,
 * and the animation uses them to choose a display, so both must keep the same order.
 */
interface Shown {
	readonly part: Part;
	readonly looks: ReadonlyMap<Look, number>;
	readonly pictures: readonly Picture[];
}

/** Turns a figure into a skeleton that faces right, with its clips and its pictures. */
export async function rigOf(figure: Figure, { name, clips, shown }: Options): Promise<Rig> {
	// The skeleton always faces right, so light must be chosen before any turning over. A figure
	// drawn facing left and shown left is lit from the left, mirrored by draw, and lit from the
	// left again once the game shows it turned.
	const [shadow, ...parts] = await Promise.all([
		drawShadow(),
		...figure.parts.map((part) => drawPart(part, figure, figure.faces === shown ? "left" : "right")),
	]);
	const measure = measureOf(figure);
	const bones = bonesOf(figure, parts, measure);
	const box = bounds(parts, measure);
	const armature = {
		type: "Armature",
		name,
		frameRate: FRAMES_PER_SECOND,
		aabb: box,
		bone: [{ name: "shadow" }, ...bones.map((bone) => joint(bone, bones, figure.scale))],
		slot: [
			{ name: "shadow", parent: "shadow" },
			...parts.map(({ part }) => ({
				name: part.name,
				parent: part.name,
				...(part.glows ? { blendMode: "add" } : {}),
			})),
		],
		skin: [{ slot: [shadowSkin(shadow, figure), ...parts.map((part) => skin(part, bones, measure))] }],
		animation: clips.map((clip) => animation(clip, figure, bones, parts, box.height / figure.scale)),
	};
	return {
		json: { version: "5.5", compatibleVersion: "5.5", frameRate: FRAMES_PER_SECOND, name, armature: [armature] },
		pictures: [shadow, ...parts.flatMap(({ pictures }) => pictures)],
		box,
	};
}

// Its pictures

async function drawPart(part: Part, figure: Figure, light: "left" | "right"): Promise<Shown> {
	const { colors, scale, faces } = figure;
	// A single drawing counts as the look "calm".
	const drawings = typeof part.drawing === "string" ? { calm: part.drawing } : part.drawing;
	const looks = Object.entries(drawings) as [Look, string][];
	const line = part.line ?? figure.line ?? LINE;
	// Density is pixels for each drawing unit: at a scale of 0.5 that is 1, which still gives 2
	// pixels for each design pixel.
	const how = { colors, line, light, density: scale * RESOLUTION, mirrored: faces === "left" };
	const pictures = await Promise.all(looks.map(([, drawing]) => draw({ drawing, ...how })));
	return { part, pictures, looks: new Map(looks.map(([look], i) => [look, i])) };
}

function drawShadow(): Promise<Picture> {
	return draw({
		drawing: `<ellipse cx="0" cy="0" rx="${SHADOW.width / 2}" ry="${SHADOW.height / 2}" fill="$ink" opacity=".28"/>`,
		colors: {},
		line: 0,
		light: "left",
		density: 1,
		mirrored: false,
	});
}

// Where they are

/** Leads from a figure's drawing to where it stands: x forwards from the feet, y down from the ground below them. */
interface Measure {
	/**
	 * Design pixels for each unit. The two functions below answer in units, so their results still
	 * need this factor.
	 */
	readonly scale: number;
	/** How high above the ground it hovers. */
	readonly lift: number;
	forwards(x: number): number;
	down(y: number): number;
}

/**
 * With feet at [100, 200], facing left and hovering 10, the point (80, 150) becomes 20 forwards
 * and -60 down.
 */
function measureOf({ feet, faces, scale, hover = 0 }: Figure): Measure {
	const side = faces === "left" ? -1 : 1;
	return { scale, lift: hover, forwards: (x) => (x - feet[0]) * side, down: (y) => y - feet[1] - hover };
}

/** The root first. */
function bonesOf(figure: Figure, parts: readonly Shown[], { lift, forwards, down }: Measure): Bone[] {
	// A bone sits at its part's pivot. Its weight is the way from there to the middle of the
	// part's first picture, so other looks don't change how it swings.
	const bones = inOrder(figure.parts).map(({ name, on, pivot, loose = 0 }): Bone => {
		const [middle] = parts.find(({ part }) => part.name === name)!.pictures;
		const [x, y] = [forwards(pivot[0]), down(pivot[1])];
		return { name, parent: on, x, y, weight: [forwards(middle.x) - x, down(middle.y) - y], loose };
	});
	// The root lies at the feet, which a hovering figure has `lift` above the ground; hence the
	// minus, as y points down.
	return [{ name: "root", parent: null, x: 0, y: -lift, weight: [0, 0], loose: 0 }, ...bones];
}

/**
 * Bones hold places measured from the ground, but the skeleton wants them relative to the parent.
 * A part at y -60 on a root at -10 gets -25 at a scale of 0.5. Without a parent the place stays as
 * it is.
 */
function joint({ name, parent, x, y }: Bone, bones: readonly Bone[], scale: number) {
	const origin = bones.find((other) => other.name === parent) ?? { x: 0, y: 0 };
	return {
		name,
		...(parent === null ? {} : { parent }),
		transform: { x: round((x - origin.x) * scale), y: round((y - origin.y) * scale) },
	};
}

/**
 * Places the middle of each picture relative to the part's pivot. The displays keep the order of
 * `pictures`, to which the animation's display numbers refer.
 */
function skin({ part, pictures }: Shown, bones: readonly Bone[], { scale, forwards, down }: Measure) {
	const pivot = bones.find((bone) => bone.name === part.name)!;
	const display = pictures.map(({ name, x, y }) => ({
		name,
		transform: { x: round((forwards(x) - pivot.x) * scale), y: round((down(y) - pivot.y) * scale) },
	}));
	return { name: part.name, display };
}

/**
 * The shared shadow is 100 pixels wide, thus 50 design pixels. A figure with a shadow of 80 units
 * at a scale of 0.5 needs 40, so it is stretched by 0.8. Three digits, because an error in a
 * factor grows with the picture.
 */
function shadowSkin({ name }: Picture, { shadow, scale }: Figure) {
	const stretch = round((shadow * scale) / (SHADOW.width / RESOLUTION), 3);
	return { name: "shadow", display: [{ name, transform: { scX: stretch, scY: stretch } }] };
}

/**
 * Covers the first picture of each part at rest, without the shadow. Picture sizes are pixels and
 * are divided by RESOLUTION, while the middles are units and are multiplied by scale.
 */
function bounds(parts: readonly Shown[], { scale, forwards, down }: Measure) {
	const edges = parts.map(({ pictures: [{ x, y, width, height }] }) => {
		const [w, h] = [width / RESOLUTION / 2, height / RESOLUTION / 2];
		const [cx, cy] = [forwards(x) * scale, down(y) * scale];
		return { left: cx - w, right: cx + w, top: cy - h, bottom: cy + h };
	});
	const x = Math.min(...edges.map(({ left }) => left));
	const y = Math.min(...edges.map(({ top }) => top));
	return {
		x: round(x),
		y: round(y),
		width: round(Math.max(...edges.map(({ right }) => right)) - x),
		height: round(Math.max(...edges.map(({ bottom }) => bottom)) - y),
	};
}

// How they move

function animation(name: ClipName, figure: Figure, bones: readonly Bone[], parts: readonly Shown[], height: number) {
	// `height` comes in units, not design pixels, since shadows are computed before keysOf applies
	// the scale.
	const { scale } = figure;
	const clip = figure.clips[name];
	const turns = frames(clip, bones);
	const duration = Math.round(clip.length * FRAMES_PER_SECOND);
	const timelines = [...turns].map(([bone, at]) => ({ name: bone, ...keysOf(at, scale) }));
	const shadows = turns.get("root")!.map((turn) => shadowUnder(turn, figure.shadow, height));
	// The shadow is no child of the root, so it needs a timeline of its own that follows the
	// root's turns.
	timelines.push({ name: "shadow", ...keysOf(shadows, scale) });
	const looks = looksOf(clip);
	// Parts with one picture have nothing to switch. For the others a look lasts until the next
	// begins, the last one until the clip ends; a look that a part lacks falls back to its first
	// picture.
	const slots = parts.filter(({ pictures }) => pictures.length > 1);
	return {
		name,
		duration,
		playTimes: clip.loops ? 0 : 1,
		bone: timelines.filter((timeline) => Object.keys(timeline).length > 1),
		slot: slots.map(({ part, looks: pictures }) => ({
			name: part.name,
			displayFrame: looks.map(({ at, look }, i) => ({
				duration: Math.round(((looks[i + 1]?.at ?? clip.length) - at) * FRAMES_PER_SECOND),
				value: pictures.get(look) ?? 0,
			})),
		})),
	};
}

/** The shadow stays on the ground below the figure: small under a leap, long under one that lies. */
function shadowUnder(root: Required<Turn>, width: number, height: number): Required<Turn> {
	// A leap of 40 over a shadow 100 wide takes away 40 / 160, leaving 0.75; from a leap of 72 on
	// it stays at 0.55. Below the ground nothing shrinks.
	const size = 1 - Math.min(0.45, Math.max(0, -root.y) / (width * 1.6));
	// Upright gives 0. At 90 degrees it is 1: the shadow moves forwards by half the height, to the
	// middle of the lying figure, and grows 1.3 times as long.
	const fallen = Math.sin((root.a * Math.PI) / 180);
	return { ...REST, x: root.x + (fallen * height) / 2, sx: size * root.sx * (1 + 0.3 * Math.abs(fallen)), sy: size };
}

function round(value: number, digits = 1): number {
	return Number(value.toFixed(digits));
}
