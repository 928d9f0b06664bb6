import type { AudioClip } from "../../assets/asset";
import { request } from "../../assets/request";
import type { AudioEngine } from "../../audio";
import { Crowd } from "../../crowd";
import { appEvents } from "../../events";
import { reportError, services } from "../../services";
import { larder } from "../larder";
import { atGestures } from "./gesture";
import { TuneInParts } from "./tune-in-parts";

interface Sound {
	readonly clip: AudioClip;
	readonly loop: boolean;
	readonly rate: number;
	/** The volume that was asked for, times this. */
	readonly share: number;
	readonly output: GainNode;
	/** Seconds of the clip that were heard before the last pause. */
	played: number;
	paused: boolean;
	voice: Voice | null;
	finished: (() => void) | null;
}

/** What is heard of a sound from one moment on. */
interface Voice {
	readonly source: AudioBufferSourceNode | TuneInParts;
	/** Lets music come and go. Effects, of which a fight has many, have none. */
	readonly fader: GainNode | null;
	readonly startedAt: number;
}

/** Seconds in which music comes and goes. */
const FADE = 0.6;
/** Seconds in which it becomes louder or softer. */
const EASE = 0.2;
/** Ahead of the clock, so that music begins exactly in time with other music. */
const AHEAD = 0.02;
/** Seconds. The files of longer tunes are large, and nobody should wait for a picture because of them. */
const LONG = 60;
/** Seconds until music that couldn't be fetched is tried again: the line may be back. */
const RETRY = 30;

/** What a sound is played from: all of it decoded, or the file of a tune in parts. */
type Material = AudioBuffer | ArrayBuffer;

/**
 * Plays through the page's Web Audio. Browsers are silent until the player's first gesture: loops asked for earlier begin
 * then, and other sounds of that time pass unheard.
 */
export class WebAudio implements AudioEngine {
	private readonly context = new AudioContext();
	/** Loops are music, all else is effects; the host page may turn down either. */
	private readonly music = this.outputTo(this.context.destination);
	private readonly effects = this.outputTo(this.context.destination);
	private readonly sounds = new Map<number, Sound>();
	private readonly materials = new Map<string, Promise<Material>>();
	private readonly crowd = new Crowd();
	/** Of effects that are over. A fight needs so many that it would be slowed down by new ones. */
	private readonly idleOutputs: GainNode[] = [];
	private lastId = 0;
	private isUnlocked = this.context.state === "running";

	constructor() {
		// The first gesture lets the page be heard; later ones do so again after a call or another interruption.
		atGestures(() => this.unlock());
		appEvents.on("hide", () => void this.context.suspend());
		appEvents.on("show", () => this.wake());
	}

	setMusicVolume(volume: number): void {
		this.music.gain.value = volume;
	}

	setEffectsVolume(volume: number): void {
		this.effects.gain.value = volume;
	}

	play(clip: AudioClip, loop: boolean, volume: number): number {
		const id = ++this.lastId;
		const others = [...this.sounds.values()].filter((sound) => !sound.loop && sound.voice).length;
		const { rate, volume: share } = this.crowd.join(clip, others);
		const output = loop ? this.outputTo(this.music) : (this.idleOutputs.pop() ?? this.outputTo(this.effects));
		output.gain.value = volume * share;
		const sound: Sound = {
			clip,
			loop,
			rate,
			share,
			output,
			played: 0,
			paused: false,
			voice: null,
			finished: null,
		};
		this.sounds.set(id, sound);
		if (loop || this.isUnlocked) void this.start(id, sound);
		else services.after(clip.duration, () => this.finish(id, sound));
		return id;
	}

	stop(id: number): void {
		const sound = this.sounds.get(id);
		if (!sound) return;
		this.sounds.delete(id);
		this.halt(sound);
		if (!sound.loop) this.idleOutputs.push(sound.output);
	}

	pause(id: number): void {
		const sound = this.sounds.get(id);
		if (!sound || sound.paused) return;
		sound.paused = true;
		sound.played = this.positionOf(sound, this.context.currentTime);
		this.halt(sound);
	}

	resume(id: number): void {
		const sound = this.sounds.get(id);
		if (!sound?.paused) return;
		sound.paused = false;
		void this.start(id, sound);
	}

	setVolume(id: number, volume: number): void {
		const sound = this.sounds.get(id);
		if (!sound) return;
		const { gain } = sound.output;
		if (sound.loop && sound.voice) gain.setTargetAtTime(volume, this.context.currentTime, EASE);
		else gain.value = volume * sound.share;
	}

	setFinishCallback(id: number, fn: (() => void) | null): void {
		const sound = this.sounds.get(id);
		if (sound) sound.finished = fn;
	}

	async prepare(clip: AudioClip): Promise<void> {
		await this.materialOf(clip);
	}

	stopAll(): void {
		for (const id of [...this.sounds.keys()]) this.stop(id);
	}

	uncacheAll(): void {
		this.materials.clear();
	}

	private outputTo(next: AudioNode): GainNode {
		const output = this.context.createGain();
		output.connect(next);
		return output;
	}

	private unlock(): void {
		this.isUnlocked = this.context.state === "running";
		if (!this.isUnlocked) this.wake();
	}

	private wake(): void {
		// Refused before the first gesture; the next one tries again.
		this.context.resume().catch(() => {});
	}

	private async start(id: number, sound: Sound): Promise<void> {
		const material = await this.materialOf(sound.clip);
		if (this.sounds.get(id) !== sound || sound.paused || sound.voice) return;
		if (!material) {
			if (sound.loop) services.after(RETRY, () => this.sounds.get(id) === sound && void this.start(id, sound));
			else this.finish(id, sound);
			return;
		}
		const { loop, clip, output } = sound;
		const startedAt = this.context.currentTime + (loop ? AHEAD : 0);
		if (loop) sound.played = this.placeToBegin(sound, startedAt);
		const fader = loop ? this.context.createGain() : null;
		if (fader) fade(fader, 0, 1, startedAt);
		fader?.connect(output);
		if (material instanceof ArrayBuffer) {
			const source = new TuneInParts(clip, material, fader ?? output);
			void source.start(startedAt, sound.played);
			sound.voice = { source, fader, startedAt };
			return;
		}
		const source = this.context.createBufferSource();
		source.buffer = material;
		source.loop = loop;
		source.loopStart = clip.lead;
		source.loopEnd = clip.lead && clip.lead + clip.duration;
		source.playbackRate.value = sound.rate;
		source.onended = () => {
			if (sound.voice?.source === source) this.finish(id, sound);
		};
		source.connect(fader ?? output);
		source.start(startedAt, clip.lead + sound.played);
		sound.voice = { source, fader, startedAt };
	}

	/** Music goes on where it was left. What joins other music falls in with it: drums with the tune, a tune with its other arrangement. */
	private placeToBegin(sound: Sound, at: number): number {
		if (sound.played) return sound.played;
		const leader = [...this.sounds.values()].find((other) => other !== sound && other.loop && other.voice);
		return leader ? this.positionOf(leader, at) % sound.clip.duration : 0;
	}

	private positionOf({ clip, played, voice }: Sound, at: number): number {
		const heard = played + (voice ? Math.max(0, at - voice.startedAt) : 0);
		return clip.duration ? heard % clip.duration : heard;
	}

	private halt(sound: Sound): void {
		const { voice } = sound;
		sound.voice = null;
		if (!voice) return;
		const now = this.context.currentTime;
		if (voice.fader) fade(voice.fader, voice.fader.gain.value, 0, now);
		voice.source.stop(voice.fader ? now + FADE : 0);
	}

	private finish(id: number, sound: Sound): void {
		if (this.sounds.get(id) !== sound) return;
		this.stop(id);
		try {
			sound.finished?.();
		} catch (error) {
			reportError(error, "End of a sound");
		}
	}

	/** Null when the clip cannot be read, which must not stop the game. */
	private async materialOf(clip: AudioClip): Promise<Material | null> {
		let material = this.materials.get(clip.url);
		if (!material) {
			material = (clip.duration > LONG ? larder.rest() : Promise.resolve())
				.then(() => request(clip.url))
				.then((answer) => answer.arrayBuffer())
				.then<Material>((bytes) => (clip.cuts.length > 0 ? bytes : this.context.decodeAudioData(bytes)));
			this.materials.set(clip.url, material);
		}
		try {
			return await material;
		} catch (error) {
			this.materials.delete(clip.url);
			services.log.error(`The sound ${clip.url} cannot be played:`, error);
			return null;
		}
	}
}

function fade({ gain }: GainNode, from: number, to: number, at: number): void {
	gain.cancelScheduledValues(at);
	gain.setValueAtTime(from, at);
	gain.linearRampToValueAtTime(to, at + FADE);
}
