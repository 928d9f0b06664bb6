/*
 * Checks which tune can be heard while LandMusic follows the player through lands and fights.
 * listen wraps the audio engine's calls, starts the component and hands back a function that
 * answers at any moment which looped clips sound. Each test then changes the level or the mode,
 * lets some game time pass and compares that answer. The time matters, because LandMusic changes
 * its tune only after an asynchronous load.
 */
import { expect, it } from "vitest";
import { GAME_LEVEL_TYPE, GlobalEvent } from "../../core";
import { type AudioClip, audioEngine, globalEvents, Node } from "../../engine";
import { LevelCfg } from "../../tables";
import { startLegion } from "../legion/testing";
import { MgrLevel } from "../levels/MgrLevel";
import { settle, startTestCampaign, type TestCampaign } from "../testing";
import { LandMusic } from "./LandMusic";

const { BossRush, CaveRush, DwarvenKing, LegionRush, Normal } = GAME_LEVEL_TYPE;

function beginMusic(canvas: Node): Node {
	const node = new Node("music");
	canvas.addChild(node);
	node.addComponent(LandMusic);
	return node;
}

/** Lets the theme begin. Answers what can be heard at any time: every tune that plays and isn't paused. */
async function listen({ canvas, run }: TestCampaign): Promise<() => AudioClip[]> {
	// Clips are kept by play id, so two copies of one tune sounding together count as two and fail
	// the length checks.
	const playing = new Map<number, AudioClip>();
	const paused = new Set<number>();
	const { play, stop, pause, resume } = audioEngine;
	Object.assign(audioEngine, {
		play(clip, loop, volume) {
			const id = play(clip, loop, volume);
			// Only looped clips count as music; a sound effect played once would otherwise spoil
			// the count.
			if (loop) playing.set(id, clip);
			return id;
		},
		stop(id) {
			playing.delete(id);
			stop(id);
		},
		pause(id) {
			paused.add(id);
			pause(id);
		},
		resume(id) {
			paused.delete(id);
			resume(id);
		},
	} satisfies Partial<typeof audioEngine>);
	// The component starts after the wrapping, as its onLoad asks for the theme at once and that
	// play has to be recorded.
	beginMusic(canvas);
	await run(0.1);
	return () => [...playing].filter(([id]) => !paused.has(id)).map(([, clip]) => clip);
}

it("plays one arrangement of the theme in every land, each as long as the others", async () => {
	const game = await startTestCampaign();
	const audible = await listen(game);

	const heard = new Set<string>();
	const lengths = new Set<number>();
	const lands = new Set<string>();
	for (let level = 1; LevelCfg.Instance.get(level); level++) {
		const { scene } = LevelCfg.Instance.get(level)!;
		// Levels of one land share an arrangement, so the first level of each scene is enough.
		if (lands.has(scene)) continue;
		lands.add(scene);
		MgrLevel.Instance.currNormalLevel = level;
		// LandMusic reads currNormalLevel only when an event comes, so the level is set before
		// this.
		globalEvents.emit(GlobalEvent.ChangeLevel);
		await game.run(0.1);
		expect(audible(), scene).toHaveLength(1);
		for (const { url, duration } of audible()) {
			heard.add(url);
			lengths.add(duration);
		}
	}
	// More than two different tunes, yet a single length: the next arrangement can only take over
	// at the same place if all last equally long.
	expect(heard.size).toBeGreaterThan(2);
	expect(lengths.size).toBe(1);
});

it.each([
	["a rush", BossRush],
	["a cave", CaveRush],
	["the king", DwarvenKing],
	["a parade", LegionRush],
])("lets %s have a tune of its own, and goes on afterwards", async (_, mode) => {
	const game = await startLegion();
	const audible = await listen(game);
	const theme = audible();
	expect(theme).toHaveLength(1);
	// The second visit shows that the first return left the state as it was, with the theme
	// neither doubled nor lost.
	for (let visit = 0; visit < 2; visit++) {
		game.world.switchGameMode(mode);
		await settle(game, mode);
		expect(audible()).toHaveLength(1);
		expect(audible()).not.toEqual(theme);
		void game.world.exitBossLevel();
		await settle(game, Normal);
		expect(audible()).toEqual(theme);
	}
});

it("begins as at home wherever the player is, and takes over the land's arrangement when he goes on", async () => {
	const game = await startLegion();
	// Turns an index into a level number. A missing scene gives −1 + 1 = 0, which the check for a
	// level above 1 at the end catches.
	const level = Object.values(LevelCfg.Instance.getAll()).findIndex(({ scene }) => scene === "scene005") + 1;
	MgrLevel.Instance.currNormalLevel = level;
	const audible = await listen(game);
	const urls = () => audible().map(({ url }) => url);
	const [atHome] = urls();
	game.world.switchGameMode(BossRush);
	await settle(game, BossRush);
	void game.world.exitBossLevel();
	await settle(game, Normal);
	// Now follow looks up scene005 and finds the frost arrangement, so the one audible url must
	// not contain the one from the start.
	globalEvents.emit(GlobalEvent.ChangeLevel);
	await game.run(0.1);
	expect([level > 1, urls()]).toEqual([true, [expect.not.stringMatching(atHome!)]]);
});

it("plays on when the game begins anew before the theme of the last one was there", async () => {
	const game = await startTestCampaign();
	// Destroyed while its playMusic is still pending. When that ends, the dead component must not
	// stop the tune, since its successor plays the same one.
	beginMusic(game.canvas).destroy();
	const audible = await listen(game);
	expect(audible()).toHaveLength(1);
});
