import type { Curve, Sound, Tone, Wave } from "../../../content/sounds/kit/sound";
import { Room } from "./room";

export const SAMPLE_RATE = 44100;
/** Every tone comes and goes within this time, every sound ends so: no clicks. */
const SOFT_EDGE = 0.004;
const SOFT_END = 0.03;
/** Seconds after which the last notes of a tune have died away. */
const RINGING = 3;
/** Loudness that all sounds are brought to, as the root mean square of their loudest moment, as it is heard. */
const LOUDNESS = 0.22;
const MOMENT = 0.1;
const PEAK = 0.92;
/** A phone's speaker plays little below the first; the ear is keener above the second, by so much. */
const [DEEP, BRIGHT, KEENNESS] = [180, 1500, 0.6];
/** Curves are read once per so many samples. */
const STEP = 32;

/** Plays a sound into one or two channels. */
export function render(sound: Sound): Float32Array[] {
	const isMusic = sound.role === "music";
	const length = Math.round(sound.length * SAMPLE_RATE);
	const end = length + (isMusic ? Math.ceil(RINGING * SAMPLE_RATE) : 0);
	const channels = Array.from({ length: isMusic ? 2 : 1 }, () => new Float32Array(end));
	sound.tones.forEach((tone, index) => {
		playTone(tone, channels, index + 1);
	});
	if (sound.room) new Room(SAMPLE_RATE).fill(channels, sound.room);
	fadeOut(channels);
	const heard = isMusic ? channels.map((channel) => ringOn(channel, length)) : channels;
	level(heard, LOUDNESS * (sound.loudness ?? 1));
	return heard;
}

/** Lays what rings after the end of a tune over its beginning, where it is heard when the tune is played over and over. */
function ringOn(channel: Float32Array, length: number): Float32Array {
	const tune = channel.slice(0, length);
	for (let i = length; i < channel.length; i++) tune[(i - length) % length] += channel[i];
	return tune;
}

function playTone(tone: Tone, channels: Float32Array[], seed: number): void {
	const { at = 0, length, pan = 0 } = tone;
	const first = Math.round(at * SAMPLE_RATE);
	const count = Math.min(Math.ceil(length * SAMPLE_RATE), channels[0].length - first);
	const edge = Math.min(SOFT_EDGE, length / 4);
	const gains =
		channels.length === 1 ? [1] : [Math.cos(((pan + 1) * Math.PI) / 4), Math.sin(((pan + 1) * Math.PI) / 4)];
	const next = waveOf(tone, seed);
	const filter = new Filter();
	let volume = 0;
	let pitch = 0;
	for (let i = 0; i < count; i++) {
		const time = i / SAMPLE_RATE;
		if (i % STEP === 0) {
			pitch = valueAt(tone.pitch ?? 0, time);
			filter.tune(tone.lowPass && valueAt(tone.lowPass, time), tone.highPass && valueAt(tone.highPass, time));
		}
		const target = valueAt(tone.volume, time) * Math.min(1, time / edge, (length - time) / edge);
		volume = target;
		const sample = filter.pass(next(pitch / SAMPLE_RATE)) * volume;
		for (let channel = 0; channel < channels.length; channel++) channels[channel][first + i] += sample * gains[channel];
	}
}

/** The value of a curve: straight between its points, level beyond them. */
function valueAt(curve: Curve, time: number): number {
	if (typeof curve === "number") return curve;
	let [before, after] = [curve[0], curve[0]];
	for (const point of curve) {
		after = point;
		if (point[0] >= time) break;
		before = point;
	}
	if (after[0] <= before[0] || time <= before[0]) return time <= before[0] ? before[1] : after[1];
	if (time >= after[0]) return after[1];
	return before[1] + ((after[1] - before[1]) * (time - before[0])) / (after[0] - before[0]);
}

/** Answers a function that gives the next sample for a step of so many turns. */
function waveOf({ wave, overtones = [] }: Tone, seed: number): (step: number) => number {
	let phase = 0;
	if (wave === "noise") return noise(seed);
	const shape = shapes[wave];
	return (step) => {
		phase += step;
		if (phase >= 1) phase -= 1;
		let sample = shape(phase, step);
		for (let i = 0; i < overtones.length; i++) {
			if (step * (i + 2) < 0.45) sample += overtones[i] * Math.sin(2 * Math.PI * phase * (i + 2));
		}
		return sample;
	};
}

const shapes: Record<Exclude<Wave, "noise">, (phase: number, step: number) => number> = {
	sine: (phase) => Math.sin(2 * Math.PI * phase),
	triangle: (phase) => 1 - 4 * Math.abs(phase - 0.5),
	square: (phase, step) => (phase < 0.5 ? 1 : -1) + corner(phase, step) - corner((phase + 0.5) % 1, step),
	saw: (phase, step) => 2 * phase - 1 - corner(phase, step),
};

/** Rounds the jump of a wave, which would sound harsh. */
function corner(phase: number, step: number): number {
	if (phase < step) {
		const t = phase / step;
		return t + t - t * t - 1;
	}
	if (phase > 1 - step) {
		const t = (phase - 1) / step;
		return t * t + t + t + 1;
	}
	return 0;
}

/** The same noise for the same seed: a sound is the same in every build. */
function noise(seed: number): () => number {
	let state = seed * 2654435769;
	return () => {
		state = (Math.imul(state, 1664525) + 1013904223) | 0;
		return state / 2147483648;
	};
}

/** A low pass and a high pass, one after the other. */
class Filter {
	private low: Pass | null = null;
	private high: Pass | null = null;

	tune(lowPass?: number, highPass?: number): void {
		if (lowPass !== undefined) (this.low ??= new Pass()).tune(lowPass);
		if (highPass !== undefined) (this.high ??= new Pass()).tune(highPass);
	}

	pass(sample: number): number {
		const below = this.low ? this.low.step(sample) : sample;
		return this.high ? below - this.high.step(below) : below;
	}
}

/** Two poles that let through what lies under the cut-off; steady while it moves. */
class Pass {
	private share = 1;
	private first = 0;
	private second = 0;

	tune(frequency: number): void {
		this.share = 1 - Math.exp((-2 * Math.PI * Math.min(frequency, SAMPLE_RATE * 0.45)) / SAMPLE_RATE);
	}

	step(sample: number): number {
		this.first += this.share * (sample - this.first);
		this.second += this.share * (this.first - this.second);
		return this.second;
	}
}

function fadeOut(channels: Float32Array[]): void {
	const count = Math.min(Math.round(SOFT_END * SAMPLE_RATE), channels[0].length);
	for (const channel of channels) {
		for (let i = 0; i < count; i++) channel[channel.length - 1 - i] *= i / count;
	}
}

/** What reaches the player: deep tones lose, bright ones gain. */
function asHeard(channel: Float32Array): Float32Array {
	const [deep, dull] = [new Pass(), new Pass()];
	deep.tune(DEEP);
	dull.tune(BRIGHT);
	return channel.map((sample) => sample - deep.step(sample) + KEENNESS * (sample - dull.step(sample)));
}

/** Brings the loudest moment to the wanted loudness, without cutting off peaks. */
function level(channels: Float32Array[], loudness: number): void {
	const moment = Math.round(MOMENT * SAMPLE_RATE);
	let loudest = 0;
	let peak = 0;
	for (const channel of channels) {
		const heard = asHeard(channel);
		for (let start = 0; start < channel.length; start += moment) {
			const sum = heard.subarray(start, start + moment).reduce((total, sample) => total + sample * sample, 0);
			loudest = Math.max(loudest, Math.sqrt(sum / moment));
		}
		peak = channel.reduce((highest, sample) => Math.max(highest, Math.abs(sample)), peak);
	}
	if (!peak) throw new Error("it is silent");
	const gain = Math.min(loudness / loudest, PEAK / peak);
	for (const channel of channels) for (let i = 0; i < channel.length; i++) channel[i] *= gain;
}
