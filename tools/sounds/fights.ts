/*
 * Plays one simulated game through several stages and sets the loudness of its effects against
 * that of the music. While a stage is heard, a listener in place of the audio engine notes the
 * moment, volume and rate of each sound that doesn't loop; the notes are then mixed into one track
 * and measured. The game carries on from stage to stage, so the stages have to ascend.
 */
import { basename } from "node:path";
import type { Sound } from "../../content/sounds/kit/sound";
import { AudioPlayer } from "../../src/core";
import { type AudioClip, services, setAudioEngine } from "../../src/engine";
import { SilentAudio } from "../../src/engine/audio";
import { Crowd, type Playing } from "../../src/engine/crowd";
import readArt from "../content/jobs/readArt";
import { render, SAMPLE_RATE } from "../content/sounds/synthesizer";
import { Playthrough } from "../sim/Playthrough";
import { soundContent } from "../site/soundContent";
import { loudnessOf } from "./measure";

/** Minutes of a keen player's life at which a fight is listened to, and for how many. */
const STAGES = [0, 30, 120, 360, 900];
const LENGTH = 5;

interface Heard extends Playing {
	readonly name: string;
	/** Seconds since the listening began. */
	readonly at: number;
	/** How many sounded with it. */
	readonly others: number;
}

/** Notes what would be heard, as the browser would play it. */
class Listener extends SilentAudio {
	heard: Heard[] = [];
	private readonly crowd = new Crowd();
	private readonly ends: number[] = [];
	private readonly start = services.now();

	override play(clip: AudioClip, loop: boolean, volume: number): number {
		if (!loop) {
			const at = (services.now() - this.start) / 1000;
			const others = this.ends.filter((end) => end > at).length;
			const playing = this.crowd.join(clip, others);
			// Forgets what has ended and adds this effect's own end. With ends at 2.0 and 3.5 s,
			// an effect at 2.0 s has one other beside it.
			this.ends.splice(0, this.ends.length, ...this.ends.filter((end) => end > at), at + clip.duration);
			this.heard.push({
				...playing,
				volume: playing.volume * volume,
				name: basename(clip.url).split(".")[0],
				at,
				others,
			});
		}
		return super.play(clip, loop, volume);
	}
}

/** Compares effects and music in fights, early and late. Effects that are much louder than the music tire. */
export async function listenToFights(): Promise<void> {
	await soundContent();
	const sounds = new Map((await readArt("content")).sounds.map(({ path, sound }) => [basename(path), sound]));
	const life = await Playthrough.begin(1);
	const player = AudioPlayer.Instance;
	// Volumes are factors of amplitude, hence 20 times the logarithm: a product of 0.5 lowers the
	// music by about 6 dB.
	const music = loudnessOf(render(sounds.get("bgm")!)) + 20 * Math.log10(player.masterVolume * player.musicVolume);
	console.log("from minute  effects a minute  at once  effects, LUFS  music, LUFS  difference");
	for (const stage of STAGES) {
		// Listening moves the game on as well: after the five minutes heard at stage 0, only 25
		// are left until minute 30.
		await life.play(stage - life.played);
		const listener = new Listener();
		setAudioEngine(listener);
		player.setSoundSwitch(true);
		await life.play(LENGTH);
		player.setSoundSwitch(false);
		const { heard } = listener;
		const effects = loudnessOf([mix(heard, sounds)]);
		// Three effects with 0, 1 and 2 others beside them give 2.0.
		const atOnce = 1 + heard.reduce((sum, { others }) => sum + others, 0) / heard.length;
		console.log(
			String(stage).padStart(11),
			String(Math.round(heard.length / LENGTH)).padStart(17),
			atOnce.toFixed(1).padStart(8),
			effects.toFixed(1).padStart(14),
			music.toFixed(1).padStart(12),
			`${(effects - music).toFixed(1)} dB`.padStart(11),
		);
	}
	process.exit(0);
}

function mix(heard: readonly Heard[], sounds: ReadonlyMap<string, Sound>): Float32Array {
	// Five seconds beyond the minutes heard let late effects ring out; what would run past even
	// those is cut off.
	const whole = new Float32Array((LENGTH * 60 + 5) * SAMPLE_RATE);
	const rendered = new Map<string, Float32Array>();
	for (const { name, at, volume, rate } of heard) {
		if (!rendered.has(name)) rendered.set(name, render(sounds.get(name)!)[0]);
		const samples = rendered.get(name)!;
		const first = Math.round(at * SAMPLE_RATE);
		const length = Math.min(Math.floor(samples.length / rate), whole.length - first);
		// Overlapping effects add up. At a rate of 2 every second sample is taken, so 1000 samples
		// fill 500 places.
		for (let i = 0; i < length; i++) whole[first + i] += volume * samples[Math.floor(i * rate)];
	}
	return whole;
}
