import { SAMPLE_RATE } from "../content/sounds/synthesizer";

/** Two poles and two zeros: y = b0 x + b1 x' + b2 x'' − a1 y' − a2 y''. */
type Section = readonly [b0: number, b1: number, b2: number, a1: number, a2: number];

const BLOCK = 0.4;
const HOP = 0.1;
/** Quieter moments are pauses, not part of how loud something is. */
const SILENCE = -70;
/** Hertz below which a phone's speaker plays nothing. */
const SMALL_SPEAKER = 300;
const BRIGHT = 2000;

export interface Measures {
	/** LUFS over the whole, and of the loudest 0.4 s. */
	readonly loudness: number;
	readonly loudest: number;
	/** Decibels that are lost on a phone's speaker. */
	readonly phoneLoss: number;
	/** Share of the energy above 2 kHz. */
	readonly bright: number;
	readonly peak: number;
}

export function measure(channels: readonly Float32Array[]): Measures {
	const heard = channels.map(asHeard);
	const blocks = blockLoudness(heard);
	const onPhone = channels.map((channel) => filtered(channel, highPass(SMALL_SPEAKER), highPass(SMALL_SPEAKER)));
	const bright = channels.map((channel) => filtered(channel, highPass(BRIGHT), highPass(BRIGHT)));
	return {
		loudness: gated(blocks),
		loudest: Math.max(...blocks),
		phoneLoss: decibels(energy(channels) / energy(onPhone)),
		bright: energy(bright) / energy(channels),
		peak: 2 * decibels(Math.max(...channels.map(peakOf))),
	};
}

/** LUFS of the whole: the mean of all moments that are not far quieter than the rest. */
export function loudnessOf(channels: readonly Float32Array[]): number {
	return gated(blockLoudness(channels.map(asHeard)));
}

/** As the ear weighs it: deep tones less, bright ones more (ITU-R BS.1770). */
function asHeard(channel: Float32Array): Float32Array {
	return filtered(channel, shelf(1681.97, 4, 0.7072), highPass(38.14, 0.5003));
}

function blockLoudness(channels: readonly Float32Array[]): number[] {
	const [size, hop] = [Math.round(BLOCK * SAMPLE_RATE), Math.round(HOP * SAMPLE_RATE)];
	const { length } = channels[0];
	const blocks: number[] = [];
	for (let from = 0; from === 0 || from + size <= length; from += hop) {
		// one channel is heard from both speakers
		const parts = channels.length === 1 ? [channels[0], channels[0]] : channels;
		blocks.push(-0.691 + decibels(energy(parts.map((part) => part.subarray(from, from + size))) / size));
	}
	return blocks;
}

function gated(blocks: readonly number[]): number {
	const mean = (list: readonly number[]) =>
		decibels(list.reduce((sum, block) => sum + 10 ** (block / 10), 0) / list.length);
	const audible = blocks.filter((block) => block > SILENCE);
	if (!audible.length) return Number.NEGATIVE_INFINITY;
	const threshold = mean(audible) - 10;
	return mean(audible.filter((block) => block > threshold));
}

function peakOf(channel: Float32Array): number {
	return channel.reduce((top, sample) => Math.max(top, Math.abs(sample)), 0);
}

function energy(channels: readonly Float32Array[]): number {
	let sum = 0;
	for (const channel of channels) for (const sample of channel) sum += sample * sample;
	return sum;
}

const decibels = (ratio: number) => 10 * Math.log10(Math.max(ratio, 1e-12));

function filtered(channel: Float32Array, ...sections: readonly Section[]): Float32Array {
	let samples = channel;
	for (const [b0, b1, b2, a1, a2] of sections) {
		const out = new Float32Array(samples.length);
		let [x1, x2, y1, y2] = [0, 0, 0, 0];
		for (let i = 0; i < samples.length; i++) {
			const x = samples[i];
			const y = b0 * x + b1 * x1 + b2 * x2 - a1 * y1 - a2 * y2;
			[x2, x1, y2, y1] = [x1, x, y1, y];
			out[i] = y;
		}
		samples = out;
	}
	return samples;
}

function highPass(frequency: number, quality = Math.SQRT1_2): Section {
	const w = (2 * Math.PI * frequency) / SAMPLE_RATE;
	const [cos, alpha] = [Math.cos(w), Math.sin(w) / (2 * quality)];
	const a0 = 1 + alpha;
	return [(1 + cos) / 2 / a0, -(1 + cos) / a0, (1 + cos) / 2 / a0, (-2 * cos) / a0, (1 - alpha) / a0];
}

/** Lifts what lies above a frequency by so many decibels. */
function shelf(frequency: number, gain: number, quality: number): Section {
	const w = (2 * Math.PI * frequency) / SAMPLE_RATE;
	const lift = 10 ** (gain / 40);
	const [cos, alpha] = [Math.cos(w), Math.sin(w) / (2 * quality)];
	const root = 2 * Math.sqrt(lift) * alpha;
	const a0 = lift + 1 - (lift - 1) * cos + root;
	return [
		(lift * (lift + 1 + (lift - 1) * cos + root)) / a0,
		(-2 * lift * (lift - 1 + (lift + 1) * cos)) / a0,
		(lift * (lift + 1 + (lift - 1) * cos - root)) / a0,
		(2 * (lift - 1 - (lift + 1) * cos)) / a0,
		(lift + 1 - (lift - 1) * cos - root) / a0,
	];
}
