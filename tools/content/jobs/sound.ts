import { writeFileSync } from "node:fs";
import { createMp3Encoder } from "wasm-media-encoders";
import type { Sound } from "../../../content/sounds/kit/sound";
import { render, SAMPLE_RATE } from "../sounds/synthesizer";

/** From 0, the best, to 9. Music is long, and what it loses is not heard on a phone. */
const QUALITY = { music: 7, others: 5 };
/**
 * Seconds of a tune that stand once more before its beginning and after its end. An MP3 file begins with a moment of silence,
 * longer or shorter by player; whoever repeats the part between the margins never hears it.
 */
const MARGIN = 0.1;

export interface SoundFile {
	readonly file: string;
	readonly duration: number;
	/** For music: the seconds before its beginning. */
	readonly lead?: number;
}

/** Renders a sound into an MP3 file, which every phone can play. */
export default async function makeSound(sound: Sound, output: string): Promise<SoundFile> {
	const isMusic = sound.role === "music";
	const rendered = render(sound);
	const channels = isMusic ? rendered.map(withMargins) : rendered;
	const encoder = await createMp3Encoder();
	encoder.configure({
		sampleRate: SAMPLE_RATE,
		channels: channels.length as 1 | 2,
		vbrQuality: isMusic ? QUALITY.music : QUALITY.others,
	});
	// the encoder uses the same memory again for its next answer
	const parts = [encoder.encode(channels).slice(), encoder.finalize().slice()];
	const file = `${output}.mp3`;
	writeFileSync(file, Buffer.concat(parts));
	const duration = rendered[0].length / SAMPLE_RATE;
	return isMusic ? { file, duration, lead: MARGIN } : { file, duration: Math.round(duration * 1000) / 1000 };
}

function withMargins(channel: Float32Array): Float32Array {
	const margin = Math.round(MARGIN * SAMPLE_RATE);
	const whole = new Float32Array(channel.length + 2 * margin);
	whole.set(channel.subarray(-margin));
	whole.set(channel, margin);
	whole.set(channel.subarray(0, margin), margin + channel.length);
	return whole;
}
