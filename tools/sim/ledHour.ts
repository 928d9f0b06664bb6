import { Chronicle } from "./Chronicle";
import { Playthrough } from "./Playthrough";

/** By then the quick ones have met all that the first hour holds, and play on with it. */
const LAST_NEWS = 50;

/** What the first hour was like for who goes only where a hand points. */
export interface LedHour extends Pick<Chronicle, "newPlay"> {
	/** The longest wait for a new kind of play until then, in minutes. */
	readonly pause: number;
}

// A process of its own, which gets the seed: the hours of several lives pass side by side.
process.once("disconnect", () => process.exit());
const life = await Playthrough.begin(Number(process.argv[2]), "led");
const chronicle = new Chronicle();
await life.play(60);
const { newPlay } = chronicle;
process.send!({ newPlay, pause: chronicle.longestPause(0, LAST_NEWS).minutes } satisfies LedHour);
