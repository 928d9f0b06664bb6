/*
 * Packs one array of samples per channel into a buffer: a header of 44 bytes, then the samples of
 * all channels interleaved.
 */
import { SAMPLE_RATE } from "../content/sounds/synthesizer";

const HEADER = 44;

/** The samples as a WAV file in 16 bits, which everything plays. */
export function toWav(channels: readonly Float32Array[]): Buffer {
	// The first channel sets the length for all, so there must be at least one.
	const { length } = channels[0];
	const frame = channels.length * 2;
	const file = Buffer.alloc(HEADER + length * frame);
	file.write("RIFF", 0);
	file.writeUInt32LE(file.length - 8, 4);
	file.write("WAVEfmt ", 8);
	file.writeUInt32LE(16, 16);
	file.writeUInt16LE(1, 20);
	file.writeUInt16LE(channels.length, 22);
	file.writeUInt32LE(SAMPLE_RATE, 24);
	file.writeUInt32LE(SAMPLE_RATE * frame, 28);
	file.writeUInt16LE(frame, 32);
	file.writeUInt16LE(16, 34);
	file.write("data", 36);
	file.writeUInt32LE(length * frame, 40);
	channels.forEach((channel, index) => {
		for (let i = 0; i < length; i++) {
			// Values beyond full scale are clipped, as writeInt16LE throws outside its range: 1.5
			// becomes 1 and is written as 32767.
			const sample = Math.max(-1, Math.min(1, channel[i]));
			file.writeInt16LE(Math.round(sample * 32767), HEADER + i * frame + index * 2);
		}
	});
	return file;
}
