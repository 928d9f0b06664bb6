import { expect, it } from "vitest";
import { GlobalEvent } from "../../core";
import { audioEngine, globalEvents, Node } from "../../engine";
import { LevelCfg } from "../../tables";
import { MgrLevel } from "../levels/MgrLevel";
import { startTestCampaign } from "../testing";
import { LandMusic } from "./LandMusic";

it("plays one arrangement of the theme in every land, each as long as the others", async () => {
	const game = await startTestCampaign();
	const playing = new Map<number, { url: string; duration: number }>();
	const { play, stop } = audioEngine;
	audioEngine.play = (clip, loop, volume) => {
		const id = play(clip, loop, volume);
		if (loop) playing.set(id, clip);
		return id;
	};
	audioEngine.stop = (id) => {
		playing.delete(id);
		stop(id);
	};
	const node = new Node("music");
	game.canvas.addChild(node);
	node.addComponent(LandMusic);
	await game.run(0.1);

	const heard = new Set<string>();
	const lengths = new Set<number>();
	const lands = new Set<string>();
	for (let level = 1; LevelCfg.Instance.get(level); level++) {
		const { scene } = LevelCfg.Instance.get(level)!;
		if (lands.has(scene)) continue;
		lands.add(scene);
		MgrLevel.Instance.currNormalLevel = level;
		globalEvents.emit(GlobalEvent.ChangeLevel);
		await game.run(0.1);
		expect([...playing.values()], scene).toHaveLength(1);
		for (const { url, duration } of playing.values()) {
			heard.add(url);
			lengths.add(duration);
		}
	}
	expect(heard.size).toBeGreaterThan(2);
	expect(lengths.size).toBe(1);
});
