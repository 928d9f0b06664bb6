/*
 * Wraps audioEngine's play and stop to keep a set of the sounds still playing, then turns
 * BossDrums on and off around the loading of its clip.
 */
import { expect, test } from "vitest";
import { BUNDLE_NAMES } from "../../core";
import { startTestGame } from "../../core/testing";
import { AudioClip, audioEngine, loop } from "../../engine";
import { BossDrums } from "./BossDrums";

test("drums sound while a boss is there, and not after one who fell while they were loading", async () => {
	await startTestGame({ bundles: { [BUNDLE_NAMES.Game]: { "Audios/bgm_boss": new AudioClip("drums.mp3", 12) } } });
	const playing = new Set<number>();
	const { play, stop } = audioEngine;
	audioEngine.play = (...sound) => {
		const id = play.apply(audioEngine, sound);
		playing.add(id);
		return id;
	};
	audioEngine.stop = (id) => {
		playing.delete(id);
		stop.call(audioEngine, id);
	};

	const drums = new BossDrums();
	drums.follow(true);
	// Comes while begin() still waits for playMusic, so the check after that wait has to silence
	// the drums.
	drums.follow(false);
	await loop.run(0.2);
	expect(playing.size).toBe(0);

	drums.follow(true);
	await loop.run(0.2);
	expect(playing.size).toBe(1);
	drums.follow(false);
	expect(playing.size).toBe(0);
});
