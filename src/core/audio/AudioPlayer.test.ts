/*
 * Checks effects, music and stored settings of the audio player by the sounds that reach the audio
 * engine. A fake engine keeps a list of what is playing: `play` adds an entry, `stop` takes it
 * out, and volume changes are written into it. It is installed anew after each game start, so each
 * test begins with an empty list. Effects need a frame to pass before they show up there, while
 * music is there once its promise has resolved.
 */
import { beforeEach, describe, expect, it } from "vitest";
import { AudioClip, setAudioEngine } from "../../engine";
import { LocalStorage } from "../save/LocalStorage";
import { startTestGame, type TestGame } from "../testing";
import { AudioPlayer } from "./AudioPlayer";

const SETTINGS = "game_audio_data";

let game: TestGame;
let sounds: { id: number; url: string; loop: boolean; volume: number; end?: () => void }[];

/** Notes what plays, and how loud. */
function listen(): void {
	sounds = [];
	let lastId = 0;
	const find = (id: number) => sounds.find((sound) => sound.id === id);
	const stop = (id: number) => {
		sounds = sounds.filter((sound) => sound.id !== id);
	};
	setAudioEngine({
		play(clip, loop, volume) {
			sounds.push({ id: ++lastId, url: clip.url, loop, volume });
			return lastId;
		},
		stop,
		pause() {},
		resume() {},
		// An unknown id changes a throwaway object, so a call for a sound that has already stopped
		// does no harm.
		setVolume: (id, volume) => void Object.assign(find(id) ?? {}, { volume }),
		setFinishCallback: (id, end) => void Object.assign(find(id) ?? {}, { end }),
		prepare: async () => {},
		stopAll() {},
		uncacheAll() {},
	});
}

beforeEach(async () => {
	const clips = ["bgm", "fight", ...Array.from({ length: 10 }, (_, index) => `hit${index}`)];
	game = await startTestGame({
		bundles: { Game: Object.fromEntries(clips.map((name) => [`Audios/${name}`, new AudioClip(name, 1)])) },
	});
	listen();
});

const playing = () => sounds.map(({ url }) => url);
const frame = () => game.run(1 / 60);

describe("effects", () => {
	it("start together at the end of the frame, each once, nine at most", async () => {
		const clips = Array.from({ length: 10 }, (_, index) => new AudioClip(`hit${index}`));
		for (const clip of clips) for (let i = 0; i < 3; i++) AudioPlayer.Instance.playAudio(clip);
		AudioPlayer.Instance.stopEffect(clips[2]);
		expect(playing()).toEqual([]);
		await frame();
		// Of the ten clips `hit9` found no place among the nine. `hit2` was stopped, and `hit8`,
		// the last in line, now stands where it was.
		expect(playing()).toEqual([0, 1, 8, 3, 4, 5, 6, 7].map((index) => `hit${index}`));
	});

	it("are silent while they are switched off", async () => {
		await AudioPlayer.Instance.playEffect("Audios/hit1");
		await frame();
		AudioPlayer.Instance.setSoundSwitch(false);
		await AudioPlayer.Instance.playEffect("Audios/hit2");
		await frame();
		// Nothing ends `hit1` in the fake engine, so an empty list means that the switch stopped
		// it as well as keeping `hit2` from starting.
		expect(playing()).toEqual([]);
	});
});

it("plays music on at volume 0 while it is switched off, and restarts the same clip", async () => {
	const player = AudioPlayer.Instance;
	await player.playMusic("Audios/bgm");
	await player.playMusic("Audios/bgm");
	await player.playMusic("Audios/fight");
	await player.playMusic("Audios/missing");
	// The second `bgm` replaced the first, `fight` plays beside it, and the missing clip added
	// nothing.
	expect(playing()).toEqual(["bgm", "fight"]);
	player.setMusicSwitch(false);
	expect(sounds.map(({ volume }) => volume)).toEqual([0, 0]);
	player.setMusicSwitch(true);
	// The default master volume times the default music volume: 0.6 * 0.6.
	expect(sounds[0].volume).toBeCloseTo(0.36);
	player.stopMusic("Audios/bgm");
	expect(playing()).toEqual(["fight"]);
});

it("leaves out what was on its way when all music was stopped", async () => {
	const theme = AudioPlayer.Instance.playMusic("Audios/bgm");
	// The clip is still being loaded here, so there is no sound to stop yet; the request itself
	// must lapse.
	AudioPlayer.Instance.stopAllMusic();
	await theme;
	expect(playing()).toEqual([]);
});

describe("settings", () => {
	// The order is master, music and effect volume, then music and effect switch. Volumes above 1
	// are cut to 1, as the 2 in the list shows, and switches stored as 1 or 0 become true or
	// false.
	it.each([
		["none", null, [0.6, 0.6, 1, true, true]],
		["an empty text", "", [0.6, 0.6, 1, true, true]],
		["a list", [0.5, 2, 0.1, false, true], [0.5, 1, 0.1, false, true]],
		["a text", "[0.5,0.4,0.3,1,0]", [0.5, 0.4, 0.3, true, false]],
		[
			"an object",
			{ volume_master: 0.2, volume_music: 0.3, volume_effect: 0.4, switch_music: 1, switch_effect: 0 },
			[0.2, 0.3, 0.4, true, false],
		],
	])("are read from %s", (_form, stored, expected) => {
		LocalStorage.setItem(SETTINGS, stored);
		AudioPlayer.Instance.load();
		// Loading also writes the settings back, as a list whatever form they had before.
		expect(LocalStorage.getItem(SETTINGS)).toEqual(expected);
	});
});
