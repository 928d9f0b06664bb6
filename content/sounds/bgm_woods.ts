import { clarinet, marimba } from "./kit/instruments";
import { BEAT, theme } from "./kit/theme";
import { blip, burst, thump } from "./kit/voices";

/** Fen and woods: wood on wood, a clarinet among the reeds, hands on a drum, and now and then a frog. */
export default theme({
	lead: marimba,
	second: clarinet,
	answer: marimba,
	register: -1,
	drums: (at, bar) => [
		...[0, 1.5, 3].map((beat) => thump([210, 150], { at: at + beat * BEAT, length: 0.22, volume: beat ? 0.2 : 0.3 })),
		...[1, 2.5, 3.5].map((beat) => thump([390, 320], { at: at + beat * BEAT, length: 0.1, volume: 0.13 })),
		...[1, 3].map((beat) => burst([5200, 3600], { at: at + beat * BEAT, length: 0.09, volume: 0.05, above: 2600 })),
		...(bar % 4 === 3
			? [0, 0.16].map((late) => blip([300, 420], { at: at + 3.5 * BEAT + late, length: 0.08, volume: 0.12 }))
			: []),
	],
});
