/*
 * Renders two seconds of a tune inside a browser page, faster than they would sound, and hands the
 * samples back through a global function that a script driving the page can call.
 */
import { AudioClip } from "../../src/engine";
import { TuneInParts } from "../../src/engine/browser/sound/tune-in-parts";
import type { SoundFile } from "../content/jobs/sound";

const RATE = 44100;

/** Plays a finished tune as the game does: the second before a moment of it, and the one after. */
async function playAround(moment: number, bytes: string, tune: SoundFile): Promise<number[]> {
	const { duration, lead = 0, cuts } = tune;
	const context = new OfflineAudioContext(1, 2 * RATE, RATE);
	const file = Uint8Array.from(atob(bytes), (character) => character.charCodeAt(0)).buffer;
	// Starts a second early, so that the moment lies in the middle of the rendering. For moment 0
	// of a 60 s tune this gives 59 s, and the tune runs across its own end.
	const from = (moment - 1 + duration) % duration;
	if (cuts) {
		await new TuneInParts(new AudioClip("", duration, "music", lead, cuts), file, context.destination).start(0, from);
	} else {
		const source = context.createBufferSource();
		source.buffer = await context.decodeAudioData(file);
		Object.assign(source, { loop: true, loopStart: lead, loopEnd: lead + duration });
		source.connect(context.destination);
		source.start(0, lead + from);
	}
	return [...(await context.startRendering()).getChannelData(0)];
}

declare global {
	var hear: typeof playAround;
}

globalThis.hear = playAround;
