import type { Sound, Tone } from "./kit/sound";
import { burst, thump } from "./kit/voices";

/** The pace of "bgm", over which these drums are played while a boss stands there. Drums have no key: they fit anywhere. */
const BEAT = 60 / 78;
const BARS = 4;

/** Where the big drum falls, in beats. */
const STEPS = [0, 0.75, 2, 2.5];
/** The small drum runs up to the next round. */
const PICKUP = [2, 2.5, 3, 3.25, 3.5, 3.75];

const big = (at: number, volume: number): Tone[] => [
	thump([210, 120], { at, length: 0.55, volume }),
	burst([900, 200], { at, length: 0.09, volume: volume * 0.35 }),
];
const small = (at: number, volume: number): Tone[] => [
	thump([250, 180], { at, length: 0.16, volume }),
	burst([3600, 1200], { at, length: 0.06, volume: volume * 0.5, above: 600 }),
];
const shaker = (at: number, volume: number): Tone => burst([9000, 6000], { at, length: 0.05, volume, above: 4500 });

function bar(number: number): Tone[] {
	const start = number * 4 * BEAT;
	const time = (beat: number) => start + beat * BEAT;
	const isLast = number === BARS - 1;
	return [
		...STEPS.flatMap((beat, i) => big(time(beat), i % 2 ? 0.6 : 1)),
		...Array.from({ length: 8 }, (_, i) => shaker(time(i / 2), i % 2 ? 0.16 : 0.08)),
		...(isLast ? PICKUP.flatMap((beat, i) => small(time(beat), 0.25 + i * 0.07)) : small(time(3), 0.45)),
	];
}

export default {
	length: BARS * 4 * BEAT,
	loudness: 1.1,
	room: 0.35,
	role: "music",
	tones: Array.from({ length: BARS }, (_, number) => bar(number)).flat(),
} satisfies Sound;
