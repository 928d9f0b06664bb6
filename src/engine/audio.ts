import type { AudioClip } from "./assets/asset";
import { reportError, services } from "./services";

/** Plays sounds by number. Numbers that mean no sound (any more) are ignored everywhere. */
export interface AudioEngine {
	play(clip: AudioClip, loop: boolean, volume: number): number;
	stop(id: number): void;
	pause(id: number): void;
	resume(id: number): void;
	setVolume(id: number, volume: number): void;
	/** Called once when the sound has played to its end, not when it was stopped. */
	setFinishCallback(id: number, fn: (() => void) | null): void;
	/** Is through when a clip can be played at once; also when it can't be read. */
	prepare(clip: AudioClip): Promise<void>;
	stopAll(): void;
	/** Drops all decoded clips. */
	uncacheAll(): void;
}

interface SilentSound {
	left: number;
	/** When it went on last; none while it is paused. */
	since: number | null;
	loop: boolean;
	finished: (() => void) | null;
	cancel: () => void;
}

/** Plays nothing, but takes as long over it as the clips are. */
export class SilentAudio implements AudioEngine {
	private readonly sounds = new Map<number, SilentSound>();
	private lastId = 0;

	play(clip: AudioClip, loop: boolean, _volume: number): number {
		const id = ++this.lastId;
		this.sounds.set(id, { left: clip.duration, since: null, loop, finished: null, cancel: () => {} });
		this.resume(id);
		return id;
	}

	stop(id: number): void {
		this.sounds.get(id)?.cancel();
		this.sounds.delete(id);
	}

	pause(id: number): void {
		const sound = this.sounds.get(id);
		if (!sound || sound.since === null) return;
		sound.cancel();
		sound.left = Math.max(0, sound.left - (services.now() - sound.since) / 1000);
		sound.since = null;
	}

	resume(id: number): void {
		const sound = this.sounds.get(id);
		if (!sound || sound.since !== null) return;
		sound.since = services.now();
		if (!sound.loop) sound.cancel = services.after(sound.left, () => this.finish(id, sound));
	}

	setVolume(): void {}

	async prepare(): Promise<void> {}

	setFinishCallback(id: number, fn: (() => void) | null): void {
		const sound = this.sounds.get(id);
		if (sound) sound.finished = fn;
	}

	stopAll(): void {
		for (const id of [...this.sounds.keys()]) this.stop(id);
	}

	uncacheAll(): void {}

	private finish(id: number, sound: SilentSound): void {
		this.sounds.delete(id);
		try {
			sound.finished?.();
		} catch (error) {
			reportError(error, "End of a sound");
		}
	}
}

let engine: AudioEngine = new SilentAudio();

/** Makes sounds audible, or silent again. Whatever plays is stopped. */
export function setAudioEngine(next: AudioEngine): void {
	engine.stopAll();
	engine = next;
}

/** The game's sound, whoever makes it. */
export const audioEngine: AudioEngine = {
	play: (clip, loop, volume) => engine.play(clip, loop, volume),
	stop: (id) => engine.stop(id),
	pause: (id) => engine.pause(id),
	resume: (id) => engine.resume(id),
	setVolume: (id, volume) => engine.setVolume(id, volume),
	setFinishCallback: (id, fn) => engine.setFinishCallback(id, fn),
	prepare: (clip) => engine.prepare(clip),
	stopAll: () => engine.stopAll(),
	uncacheAll: () => engine.uncacheAll(),
};
