import type { Sound } from "./kit/sound";
import { blip, burst } from "./kit/voices";

const LENGTH = 3;

/** When the pointer ticks: ever faster for a second, then evenly, then ever slower. */
function ticks(): number[] {
	const times: number[] = [];
	for (let at = 0.05; at < LENGTH - 0.1; ) {
		times.push(at);
		const speed = Math.min(1, 0.35 + at * 0.65, 0.3 + (LENGTH - at) * 0.7);
		at += 0.085 / speed;
	}
	return times;
}

/** A prize wheel turns past its pointer. */
export default {
	length: LENGTH,
	loudness: 0.36,
	tones: ticks().flatMap((at, i) => [
		blip([i % 2 ? 880 : 940, 700], { at, length: 0.045, volume: 0.8 }),
		burst([4500], { at, length: 0.012, volume: 0.4, above: 1200 }),
	]),
} satisfies Sound;
