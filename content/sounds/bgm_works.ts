import { box, clarinet, horn } from "./kit/instruments";
import { BEAT, theme } from "./kit/theme";
import { burst, clink, thump } from "./kit/voices";

/** Where the lamps were made, and where they go out: horns, a hammer on iron, and steps that don't turn back. */
export default theme({
	lead: clarinet,
	second: horn,
	answer: box,
	drums: (at, bar) => [
		...[0, 2, 2.5].map((beat) => thump([230, 140], { at: at + beat * BEAT, length: 0.32, volume: beat ? 0.2 : 0.3 })),
		...[1, 3].map((beat) => burst([4200, 1800], { at: at + beat * BEAT, length: 0.11, volume: 0.14, above: 700 })),
		...(bar % 2 ? clink(1180, { at: at + 3 * BEAT, length: 0.3, volume: 0.05 }) : []),
	],
});
