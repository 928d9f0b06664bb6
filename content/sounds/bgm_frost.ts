import { flute, glass } from "./kit/instruments";
import { BEAT, theme } from "./kit/theme";
import { clink, thump } from "./kit/voices";

/** Over the pass: bells of ice, a flute far off, and a sledge somewhere below. */
export default theme({
	lead: glass,
	second: flute,
	answer: glass,
	drums: (at) => [
		thump([130, 80], { at, length: 0.4, volume: 0.22 }),
		...Array.from({ length: 8 }, (_, i) =>
			clink(2900, { at: at + (i * BEAT) / 2, length: 0.12, volume: i % 2 ? 0.012 : 0.026 }),
		).flat(),
	],
});
