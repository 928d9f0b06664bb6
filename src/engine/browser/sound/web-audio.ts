import type { AudioClip } from "../../assets/asset";
import type { AudioEngine } from "../../audio";
import { appEvents } from "../../events";
import { reportError, services } from "../../services";
import { request } from "../request";
import { atGestures } from "./gesture";

interface Sound {
	clip: AudioClip;
	loop: boolean;
	output: GainNode;
	/** Seconds of the clip that were heard before the last pause. */
	played: number;
	paused: boolean;
	source: AudioBufferSourceNode | null;
	startedAt: number;
	finished: (() => void) | null;
}

/**
 * Plays through the page's Web Audio. Browsers are silent until the player's first gesture: loops asked for earlier begin
 * then, and other sounds of that time pass unheard.
 */
export class WebAudio implements AudioEngine {
	private readonly context = new AudioContext();
	/** Loops are music, all else is effects; the host page may turn down either. */
	private readonly music = this.bus();
	private readonly effects = this.bus();
	private readonly sounds = new Map<number, Sound>();
	private readonly buffers = new Map<string, Promise<AudioBuffer>>();
	private lastId = 0;
	private isUnlocked = this.context.state === "running";

	constructor() {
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
		const output = this.context.createGain();
		output.gain.value = volume;
		output.connect(loop ? this.music : this.effects);
		const sound: Sound = {
			clip,
			loop,
			output,
			played: 0,
			paused: false,
			source: null,
			startedAt: 0,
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
		halt(sound);
		sound.output.disconnect();
	}

	pause(id: number): void {
		const sound = this.sounds.get(id);
		if (!sound || sound.paused) return;
		sound.paused = true;
		if (sound.source) sound.played += this.context.currentTime - sound.startedAt;
		halt(sound);
	}

	resume(id: number): void {
		const sound = this.sounds.get(id);
		if (!sound?.paused) return;
		sound.paused = false;
		void this.start(id, sound);
	}

	setVolume(id: number, volume: number): void {
		const sound = this.sounds.get(id);
		if (sound) sound.output.gain.value = volume;
	}

	setFinishCallback(id: number, fn: (() => void) | null): void {
		const sound = this.sounds.get(id);
		if (sound) sound.finished = fn;
	}

	stopAll(): void {
		for (const id of [...this.sounds.keys()]) this.stop(id);
	}

	uncacheAll(): void {
		this.buffers.clear();
	}

	private bus(): GainNode {
		const bus = this.context.createGain();
		bus.connect(this.context.destination);
		return bus;
	}

	private unlock(): boolean {
		this.isUnlocked = this.context.state === "running";
		if (!this.isUnlocked) this.wake();
		return this.isUnlocked;
	}

	private wake(): void {
		// Refused before the first gesture; the next one tries again.
		this.context.resume().catch(() => {});
	}

	private async start(id: number, sound: Sound): Promise<void> {
		const buffer = await this.bufferOf(sound.clip);
		if (this.sounds.get(id) !== sound || sound.paused || sound.source) return;
		if (!buffer) return this.finish(id, sound);
		const source = this.context.createBufferSource();
		source.buffer = buffer;
		source.loop = sound.loop;
		source.connect(sound.output);
		source.onended = () => {
			if (sound.source === source) this.finish(id, sound);
		};
		source.start(0, sound.played % buffer.duration);
		sound.source = source;
		sound.startedAt = this.context.currentTime;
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
	private async bufferOf(clip: AudioClip): Promise<AudioBuffer | null> {
		let buffer = this.buffers.get(clip.url);
		if (!buffer) {
			buffer = request(clip.url)
				.then((answer) => answer.arrayBuffer())
				.then((bytes) => this.context.decodeAudioData(bytes));
			this.buffers.set(clip.url, buffer);
		}
		try {
			return await buffer;
		} catch (error) {
			this.buffers.delete(clip.url);
			services.log.error(`The sound ${clip.url} cannot be played:`, error);
			return null;
		}
	}
}

function halt(sound: Sound): void {
	const source = sound.source;
	sound.source = null;
	source?.stop();
}
