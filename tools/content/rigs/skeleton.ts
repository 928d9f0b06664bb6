import type { Figure, Look, Part } from "../../../content/rigs/kit/figure";
import { type ClipName, looksOf, REST, type Turn } from "../../../content/rigs/kit/motion";
import { type Bone, FRAMES_PER_SECOND, frames, inOrder } from "../../../content/rigs/kit/swing";
import { draw, type Picture } from "./draw";
import { keysOf } from "./keys";

/** Pictures hold this many pixels for each design pixel. */
export const RESOLUTION = 2;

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

interface Shown {
	readonly part: Part;
	readonly looks: ReadonlyMap<Look, number>;
	readonly pictures: readonly Picture[];
}

/** Turns a figure into a skeleton that faces right, with its clips and its pictures. */
export async function rigOf(figure: Figure, { name, clips, shown }: Options): Promise<Rig> {
	const { scale, feet } = figure;
	const mirrored = figure.faces === "left";
	const side = mirrored ? -1 : 1;
	const forwards = (x: number) => (x - feet[0]) * side;
	const light = figure.faces === shown ? "left" : "right";
	const density = scale * RESOLUTION;

	const parts: Shown[] = await Promise.all(
		figure.parts.map(async (part) => {
			const drawings = typeof part.drawing === "string" ? { calm: part.drawing } : part.drawing;
			const looks = Object.entries(drawings) as [Look, string][];
			const pictures = await Promise.all(
				looks.map(([, drawing]) =>
					draw({ drawing, colors: figure.colors, line: part.line ?? figure.line ?? LINE, light, density, mirrored }),
				),
			);
			return { part, pictures, looks: new Map(looks.map(([look], i) => [look, i])) };
		}),
	);
	const shadow = await draw({
		drawing: `<ellipse cx="0" cy="0" rx="${SHADOW.width / 2}" ry="${SHADOW.height / 2}" fill="$ink" opacity=".28"/>`,
		colors: {},
		line: 0,
		light: "left",
		density: 1,
		mirrored: false,
	});

	const lift = figure.hover ?? 0;
	const root: Bone = { name: "root", parent: null, x: 0, y: -lift, weight: [0, 0], loose: 0 };
	const bones: Bone[] = inOrder(figure.parts).map(({ name, on, pivot, loose = 0 }) => {
		const [middle] = parts.find(({ part }) => part.name === name)!.pictures;
		const [x, y] = [forwards(pivot[0]), pivot[1] - feet[1] - lift];
		return { name, parent: on, x, y, weight: [forwards(middle.x) - x, middle.y - feet[1] - lift - y], loose };
	});
	const all = [root, ...bones];
	const originOf = (bone: Bone) => all.find((other) => other.name === bone.parent) ?? { x: 0, y: 0 };

	const display = (picture: Picture, pivot: { x: number; y: number }, y = picture.y - feet[1] - lift) => ({
		name: picture.name,
		transform: { x: round((forwards(picture.x) - pivot.x) * scale), y: round((y - pivot.y) * scale) },
	});
	const box = bounds(parts, forwards, feet[1] + lift, scale);
	const shadowStretch = (figure.shadow * scale) / (SHADOW.width / RESOLUTION);

	const json = {
		version: "5.5",
		compatibleVersion: "5.5",
		frameRate: FRAMES_PER_SECOND,
		name,
		armature: [
			{
				type: "Armature",
				name,
				frameRate: FRAMES_PER_SECOND,
				aabb: box,
				bone: [
					{ name: "shadow" },
					...all.map((bone) => ({
						name: bone.name,
						...(bone.parent === null ? {} : { parent: bone.parent }),
						transform: {
							x: round((bone.x - originOf(bone).x) * scale),
							y: round((bone.y - originOf(bone).y) * scale),
						},
					})),
				],
				slot: [
					{ name: "shadow", parent: "shadow" },
					...parts.map(({ part }) => ({
						name: part.name,
						parent: part.name,
						...(part.glows ? { blendMode: "add" } : {}),
					})),
				],
				skin: [
					{
						slot: [
							{
								name: "shadow",
								display: [
									{ name: shadow.name, transform: { scX: round(shadowStretch, 3), scY: round(shadowStretch, 3) } },
								],
							},
							...parts.map(({ part, pictures }) => {
								const pivot = bones.find((bone) => bone.name === part.name)!;
								return { name: part.name, display: pictures.map((picture) => display(picture, pivot)) };
							}),
						],
					},
				],
				animation: clips.map((clip) => animation(clip, figure, all, parts, box.height / scale)),
			},
		],
	};
	return { json, pictures: [shadow, ...parts.flatMap(({ pictures }) => pictures)], box };
}

function animation(name: ClipName, figure: Figure, bones: readonly Bone[], parts: readonly Shown[], height: number) {
	const { scale } = figure;
	const clip = figure.clips[name];
	const turns = frames(clip, bones);
	const duration = Math.round(clip.length * FRAMES_PER_SECOND);
	const timelines = [...turns].map(([bone, at]) => ({ name: bone, ...keysOf(at, scale) }));
	const shadows = turns.get("root")!.map((turn) => shadowUnder(turn, figure.shadow, height));
	timelines.push({ name: "shadow", ...keysOf(shadows, scale) });
	const looks = looksOf(clip);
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
	const size = 1 - Math.min(0.45, Math.max(0, -root.y) / (width * 1.6));
	const fallen = Math.sin((root.a * Math.PI) / 180);
	return { ...REST, x: root.x + (fallen * height) / 2, sx: size * root.sx * (1 + 0.3 * Math.abs(fallen)), sy: size };
}

function bounds(parts: readonly Shown[], forwards: (x: number) => number, ground: number, scale: number) {
	const edges = parts.map(({ pictures: [{ x, y, width, height }] }) => {
		const [w, h] = [width / RESOLUTION / 2, height / RESOLUTION / 2];
		const [cx, cy] = [forwards(x) * scale, (y - ground) * scale];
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

function round(value: number, digits = 1): number {
	return Number(value.toFixed(digits));
}
