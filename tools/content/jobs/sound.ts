import { createMp3Encoder } from "wasm-media-encoders";
import type { Sound } from "../../../content/sounds/kit/sound";
import type { WriteFile } from "../pieces";
import { render, SAMPLE_RATE } from "../sounds/synthesizer";

/** From 0, the best, to 9. Music is long, and what it loses is not heard on a phone. */
const QUALITY = { music: 7, others: 5 };
/**
 * Seconds of a tune that stand once more before its beginning and after its end. An MP3 file begins with a moment of silence,
 * longer or shorter by player; whoever repeats the part between the margins never hears it.
 */
const MARGIN = 0.1;
/** Seconds. Longer tunes are cut: a phone stands still while it takes over what was decoded, half a second for two minutes. */
const LONGEST_PART = 15;

export interface SoundFile {
	readonly file: string;
	readonly duration: number;
	/** For music: the seconds before its beginning. */
	readonly lead?: number;
	/** Where each part begins in the file, in bytes; for music that has more than one. */
	readonly cuts?: readonly number[];
}

/** Renders a sound into an MP3 file, which every phone can play. */
export default async function makeSound(sound: Sound, write: WriteFile): Promise<SoundFile> {
	const channels = render(sound);
	const duration = channels[0].length / SAMPLE_RATE;
	if (sound.role !== "music") {
		const file = write(".mp3", await encode(channels, QUALITY.others));
		return { file, duration: Math.round(duration * 1000) / 1000 };
	}
	const count = Math.ceil(duration / LONGEST_PART);
	const encoded: Buffer[] = [];
	for (let i = 0; i < count; i++) {
		const part = channels.map((channel) => withMargins(channel, i / count, (i + 1) / count));
		encoded.push(await encode(part, QUALITY.music));
	}
	const file = write(".mp3", Buffer.concat(encoded));
	const cuts = encoded.map((_, i) => Buffer.concat(encoded.slice(0, i)).length);
	return { file, duration, lead: MARGIN, ...(count > 1 && { cuts }) };
}

async function encode(channels: readonly Float32Array[], vbrQuality: number): Promise<Buffer> {
	const encoder = await createMp3Encoder();
	encoder.configure({ sampleRate: SAMPLE_RATE, channels: channels.length as 1 | 2, vbrQuality });
	// the encoder uses the same memory again for its next answer
	return Buffer.concat([encoder.encode(channels).slice(), encoder.finalize().slice()]);
}

/** A part of a tune, given in shares of its length, with what is heard before and after it when the tune is repeated. */
function withMargins(channel: Float32Array, from: number, to: number): Float32Array {
	const { length } = channel;
	const margin = Math.round(MARGIN * SAMPLE_RATE);
	const first = Math.round(from * length) - margin;
	const end = Math.round(to * length) + margin;
	return Float32Array.from({ length: end - first }, (_, i) => channel[(first + i + length) % length]);
}
