import { writeFileSync } from "node:fs";
import { createMp3Encoder } from "wasm-media-encoders";
import type { Sound } from "../../../content/sounds/kit/sound";
import { render, SAMPLE_RATE } from "../sounds/synthesizer";

/** From 0, the best, to 9. */
const QUALITY = 5;

/** Renders a sound into an MP3 file, which every phone can play. */
export default async function makeSound(sound: Sound, output: string): Promise<{ file: string; duration: number }> {
	const channels = render(sound);
	const encoder = await createMp3Encoder();
	encoder.configure({ sampleRate: SAMPLE_RATE, channels: channels.length as 1 | 2, vbrQuality: QUALITY });
	// the encoder uses the same memory again for its next answer
	const parts = [encoder.encode(channels).slice(), encoder.finalize().slice()];
	const file = `${output}.mp3`;
	writeFileSync(file, Buffer.concat(parts));
	return { file, duration: Math.round(sound.length * 1000) / 1000 };
}
