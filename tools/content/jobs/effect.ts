/*
 * Turns an effect into DragonBones skeleton data and hands its pictures to the given writer. The
 * drawings are rendered first, because the armature of a clip looks them up by key for their names
 * and offsets. Within a clip, each piece becomes a slot on a bone of the same name: the bone
 * carries the movement, sampled frame by frame, and the slot carries visibility and opacity.
 * Seconds become whole frames on the way.
 */
import type { Effect, EffectClip, EffectPiece } from "../../../content/effects/kit/effect";
import { keyAt } from "../../../content/effects/kit/time";
import type { Turn } from "../../../content/rigs/kit/motion";
import { FRAMES_PER_SECOND } from "../../../content/rigs/kit/swing";
import type { WriteFile } from "../pieces";
import { RESOLUTION } from "../resolution";
import { draw, type Picture } from "../rigs/draw";
import { keysOf, SPARKS } from "../rigs/keys";
import type { SkeletonParts } from "./figure";

/** A piece of a clip, with the slot that shows it. */
interface PieceSlot {
	readonly name: string;
	readonly piece: EffectPiece;
}

/** Makes a skeleton of an effect. Each clip has an armature of its own, so that a spark costs no more than a spark. */
export default async function drawEffect(
	{ name, effect }: { name: string; effect: Effect },
	write: WriteFile,
): Promise<SkeletonParts> {
	const pictures = await drawPictures(effect);
	const armature = Object.entries(effect.clips).map(([clip, source]) => armatureOf(clip, source, pictures));
	const json = { version: "5.5", compatibleVersion: "5.5", frameRate: FRAMES_PER_SECOND, name, armature };
	const files = [...pictures.values()].map(({ picture: { name, png, width, height }, page }, index) => {
		return { name, file: write(`-${index}.png`, png), width, height, ...(page && { page }) };
	});
	return { json, pictures: files };
}

/**
 * A slot starts with displayIndex -1, which shows nothing, until the animation switches it to 0,
 * the one display that its skin holds.
 */
function armatureOf(name: string, clip: EffectClip, pictures: Pictures): object {
	const slots = slotsOf(clip);
	return {
		type: "Armature",
		name,
		frameRate: FRAMES_PER_SECOND,
		bone: slots.map((slot) => ({ name: slot.name })),
		slot: slots.map((slot) => ({
			name: slot.name,
			parent: slot.name,
			displayIndex: -1,
			...(slot.piece.glows && { blendMode: "add" }),
		})),
		skin: [{ slot: slots.map(({ name, piece }) => ({ name, display: [display(piece.picture, pictures)] })) }],
		animation: [animation(name, clip, slots)],
	};
}

interface Drawn {
	readonly picture: Picture;
	/** Design pixels for each unit of its drawing. */
	readonly scale: number;
	/** Share of the usual resolution. */
	readonly detail: number;
	readonly page?: string;
}

type Pictures = ReadonlyMap<string, Drawn>;

async function drawPictures({ pictures }: Effect): Promise<Pictures> {
	const drawn = Object.entries(pictures).map(async ([key, source]) => {
		const {
			drawing,
			line = 0,
			scale = 1,
			colors = {},
			detail = 1,
			page,
		} = typeof source === "string" ? { drawing: source } : source;
		// With scale 2 and detail 0.5 a drawing is rendered at RESOLUTION * 1, and display()
		// enlarges it by 1 / 0.5 = 2, so it fills the same room with fewer pixels.
		const density = RESOLUTION * scale * detail;
		const picture = await draw({ drawing, colors, line, light: "left", density, mirrored: false });
		return [key, { picture, scale, detail, page }] as const;
	});
	// Promise.all keeps the order of the entries whichever drawing finishes first, so the numbers
	// in the file names don't change from run to run.
	return new Map(await Promise.all(drawn));
}

function display(key: string, pictures: Pictures): object {
	const found = pictures.get(key);
	if (!found) throw new Error(`there is no picture "${key}"`);
	const { picture, scale, detail } = found;
	const place = { x: rounded(picture.x * scale), y: rounded(picture.y * scale) };
	return { name: picture.name, transform: detail === 1 ? place : { ...place, scX: 1 / detail, scY: 1 / detail } };
}

/** From back to front; light lies over everything else. */
function slotsOf({ pieces }: EffectClip): PieceSlot[] {
	// Names are given before sorting and so follow the source: a glowing piece followed by a plain
	// one comes out as piece1, piece0.
	const slots = pieces.map((piece, i) => ({ name: `piece${i}`, piece }));
	return [...slots.filter(({ piece }) => !piece.glows), ...slots.filter(({ piece }) => piece.glows)];
}

function animation(name: string, clip: EffectClip, slots: readonly PieceSlot[]): object {
	const duration = Math.round(clip.length * FRAMES_PER_SECOND);
	return {
		name,
		duration,
		playTimes: clip.loops ? 0 : 1,
		bone: slots.map((slot) => ({ name: slot.name, ...keysOf(turns(slot.piece, duration), 1, SPARKS) })),
		slot: slots.map(({ name, piece }) => {
			// A piece shows from its first key to its last, so keys must be in order of time and
			// there must be at least one. In a clip of 30 frames, keys from frame 6 to 18 give 6
			// hidden, 12 shown and 12 hidden frames; spans without length are left out.
			const [first, last] = [piece.keys[0].at, piece.keys[piece.keys.length - 1].at].map(frameAt);
			return {
				name,
				displayFrame: [
					{ duration: first, value: -1 },
					{ duration: last - first, value: 0 },
					{ duration: duration - last, value: -1 },
				].filter((frame) => frame.duration > 0),
				colorFrame: opacities(piece, duration),
			};
		}),
	};
}

function turns(piece: EffectPiece, duration: number): Required<Turn>[] {
	// Both ends are sampled: 30 frames give 31 turns, from 0 to 30.
	return Array.from({ length: duration + 1 }, (_, frame) => {
		const { angle, x, y, size } = keyAt(piece, frame / FRAMES_PER_SECOND);
		return { a: angle, x, y, sx: size[0], sy: size[1] };
	});
}

function opacities({ keys }: EffectPiece, duration: number): object[] {
	// Of the opacities 1, 1, 1, 0 only the second is dropped below. The first and last key stay,
	// since a missing neighbour counts as different.
	const all = keys.map(({ at, opacity = 1 }) => ({ at: frameAt(at), opacity }));
	// Where it neither changes before nor after a key, that key says nothing.
	const frames = all.filter(({ opacity }, i) => opacity !== all[i - 1]?.opacity || opacity !== all[i + 1]?.opacity);
	// Frames have durations and no start times, so the row must begin at 0 or everything after it
	// would come too early.
	if (frames[0].at > 0) frames.unshift({ at: 0, opacity: frames[0].opacity });
	// Each frame lasts until the next, the last until the clip ends: opacity 1 at frame 6 and 0 at
	// 18, in 30 frames, gives durations of 6, 12 and 12.
	return frames.map(({ at, opacity }, i) => ({
		duration: (frames[i + 1]?.at ?? duration) - at,
		tweenEasing: 0,
		value: { aM: Math.round(opacity * 100) },
	}));
}

function frameAt(seconds: number): number {
	return Math.round(seconds * FRAMES_PER_SECOND);
}

function rounded(value: number): number {
	return Math.round(value * 10) / 10;
}
