/*
 * Plays one-second clips in a test engine and notes whose finish callback has run at each point.
 */
import { expect, test } from "vitest";
import { AudioClip, audioEngine } from "./index";
import { startTestEngine } from "./testing";

test("silent sounds end when their clip would, unless stopped, paused or endless", async () => {
	const engine = startTestEngine();
	const clip = new AudioClip("hit.mp3", 1);
	const ended: string[] = [];
	const play = (name: string, loop = false) => {
		const id = audioEngine.play(clip, loop, 1);
		audioEngine.setFinishCallback(id, () => ended.push(name));
		return id;
	};
	play("plain");
	play("endless", true);
	const paused = play("paused");
	audioEngine.stop(play("stopped"));
	// A number that no sound has must be ignored.
	audioEngine.stop(999);
	await engine.run(0.5);
	audioEngine.pause(paused);
	await engine.run(1);
	expect(ended).toEqual(["plain"]);
	audioEngine.resume(paused);
	// Half a second was left at the pause: 0.4 is too short, and the next 0.2 brings the end.
	await engine.run(0.4);
	expect(ended).toEqual(["plain"]);
	await engine.run(0.2);
	expect(ended).toEqual(["plain", "paused"]);
});
