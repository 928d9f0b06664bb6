import { box, flute } from "./kit/instruments";
import { BEAT, theme } from "./kit/theme";
import { burst, thump } from "./kit/voices";

/** The road through town and orchards: a music box, a flute, and a drummer who doesn't want to wake anybody. */
export default theme({
	lead: box,
	second: flute,
	answer: box,
	drums: (at) => [
		...[0, 2].map((beat) => thump([150, 90], { at: at + beat * BEAT, length: 0.3, volume: beat ? 0.22 : 0.3 })),
		...[1, 3].map((beat) => burst([3200, 1400], { at: at + beat * BEAT, length: 0.05, volume: 0.12, above: 900 })),
		...Array.from({ length: 8 }, (_, i) =>
			burst([9000, 7000], { at: at + (i * BEAT) / 2, length: 0.05, volume: i % 2 ? 0.06 : 0.03, above: 5000 }),
		),
	],
});
