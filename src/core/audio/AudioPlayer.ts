/*
 * Keeps the playing music and effects by the ids that audioEngine hands out, and applies the
 * player's volumes and switches to them. Music starts as soon as its clip is loaded and prepared,
 * while effects wait in an EffectQueue until lateUpdate starts them. The static getter creates the
 * component on a persistent node and loads the settings before handing it out. A setter changes
 * its field, brings the sounds already playing in line and saves.
 */
import { AudioClip, audioEngine, Component, component, director, Node } from "../../engine";
import { AssetMgr } from "../assets/AssetMgr";
import { BUNDLE_NAMES, type BundleRef } from "../assets/AssetRes";
import { flag, number, packed } from "../save/forms";
import { Kept } from "../save/Kept";
import { EffectQueue } from "./EffectQueue";

/**
 * The five values share one stored entry, so save writes the whole set even if only one has
 * changed.
 */
const settings = new Kept(
	"game_audio_data",
	packed({
		volume_master: number(0.6),
		volume_music: number(0.6),
		volume_effect: number(1),
		switch_music: flag(true),
		switch_effect: flag(true),
	}),
);

/**
 * The game's music and sounds, with the player's settings. Effects start together at the end of the frame, each once
 * however often it was asked for.
 */
@component("AudioPlayer")
export class AudioPlayer extends Component {
	private static _instance: AudioPlayer | null = null;

	private _masterVolume = 1;
	private _musicVolume = 1;
	private _effectVolume = 1;
	/**
	 * Until load has run both switches are off, so both audible volumes are 0.
	 */
	private _musicSwitch = false;
	private _soundSwitch = false;
	/**
	 * Play ids by clip: different clips may play at once, but each has one run at most.
	 */
	private readonly _music = new Map<AudioClip, number>();
	/**
	 * Play id of the latest run of each effect, by the url of its clip.
	 */
	private readonly _effects = new Map<string, number>();
	/**
	 * Clips by the path they were loaded from, so that stopping by path finds the same clip object
	 * that was started.
	 */
	private readonly _audios = new Map<string, AudioClip>();
	private readonly soundPending_ = new EffectQueue();
	/** How often all music was stopped. */
	private silences = 0;

	static get Instance(): AudioPlayer {
		// Asks isValid and not just for null, so that a destroyed component is replaced by a fresh
		// one.
		if (!AudioPlayer._instance?.isValid) {
			const node = new Node("AudioManage");
			director.addPersistRootNode(node);
			AudioPlayer._instance = node.addComponent(AudioPlayer);
			AudioPlayer._instance.load();
		}
		return AudioPlayer._instance;
	}

	get masterVolume(): number {
		return this._masterVolume;
	}

	get musicVolume(): number {
		return this._musicVolume;
	}

	get effectVolume(): number {
		return this._effectVolume;
	}

	get musicSwitch(): boolean {
		return this._musicSwitch;
	}

	get soundSwitch(): boolean {
		return this._soundSwitch;
	}

	override lateUpdate(): void {
		for (const { clip, loop } of this.soundPending_.takeAll()) this.startEffect(clip, loop);
	}

	/** Plays a clip, or the one at a path, over and over. Other music goes on. Is through when the clip can be heard. */
	async playMusic(music: AudioClip | string, bundle: BundleRef = BUNDLE_NAMES.Game): Promise<void> {
		// Noted before the first wait. If stopAllMusic runs while the clip is loading or being
		// prepared, say from 2 to 3, the comparison below fails to match and the clip does not
		// start.
		const { silences } = this;
		const clip = typeof music === "string" ? await this.clipAt(music, bundle) : music;
		if (!clip) return;
		await audioEngine.prepare(clip);
		if (silences !== this.silences) return;
		// Ends an earlier run of the same clip. Overwriting its id would leave that run playing
		// with no way to stop it.
		this.stopMusic(clip);
		this._music.set(clip, audioEngine.play(clip, true, this.audibleMusic));
	}

	stopMusic(music: AudioClip | string): void {
		const clip = this.known(music);
		const id = clip && this._music.get(clip);
		// Compares with undefined, since a plain truth test would skip an id of 0. A path that was
		// not loaded here finds no clip, and nothing happens.
		if (id === undefined || !clip) return;
		audioEngine.stop(id);
		this._music.delete(clip);
	}

	/** Also what is still on its way. */
	stopAllMusic(): void {
		this.silences++;
		for (const clip of [...this._music.keys()]) this.stopMusic(clip);
	}

	/**
	 * The id stays in the map during the pause, so resumeMusic finds it and volume changes still
	 * reach it.
	 */
	pauseMusic(clip: AudioClip): void {
		const id = this._music.get(clip);
		if (id !== undefined) audioEngine.pause(id);
	}

	resumeMusic(clip: AudioClip): void {
		const id = this._music.get(clip);
		if (id !== undefined) audioEngine.resume(id);
	}

	pauseAllMusic(): void {
		for (const id of this._music.values()) audioEngine.pause(id);
	}

	resumeAllMusic(): void {
		for (const id of this._music.values()) audioEngine.resume(id);
	}

	/** Plays the sound at a path. */
	async playEffect(path: string, loop = false, bundle: BundleRef = BUNDLE_NAMES.Game): Promise<void> {
		if (!this._soundSwitch) return;
		const clip = await this.clipAt(path, bundle);
		// Queued only once loaded, so a slow load delays the sound to a later frame.
		if (clip) this.soundPending_.add(clip, loop);
	}

	playAudio(clip: AudioClip, loop = false): void {
		if (this._soundSwitch) this.soundPending_.add(clip, loop);
	}

	stopEffect(effect: AudioClip | string): void {
		const clip = this.known(effect);
		if (clip) this.stopSound(clip);
	}

	stopAllEffect(): void {
		for (const id of this._effects.values()) audioEngine.stop(id);
		this._effects.clear();
	}

	setMusicSwitch(isOn: boolean): void {
		this._musicSwitch = isOn;
		this.applyVolumes();
		this.save();
	}

	setSoundSwitch(isOn: boolean): void {
		this._soundSwitch = isOn;
		// Effects are stopped for good, whereas music merely drops to volume 0.
		if (!isOn) this.stopAllEffect();
		this.save();
	}

	setMasterVolume(volume: number): void {
		this._masterVolume = clamped(volume);
		this.applyVolumes();
		this.save();
	}

	setMusicVolume(volume: number): void {
		this._musicVolume = clamped(volume);
		this.applyVolumes();
		this.save();
	}

	setEffectVolume(volume: number): void {
		this._effectVolume = clamped(volume);
		this.applyVolumes();
		this.save();
	}

	/**
	 * Leaves the master volume alone: 0.5 here with a master of 0.6 is heard at 0.3.
	 */
	setVolume(volume: number): void {
		this.setMusicVolume(volume);
		this.setEffectVolume(volume);
	}

	mute(): void {
		this.setMasterVolume(0);
	}

	/** Reads the player's settings, in whichever form they were stored. */
	load(): void {
		const { volume_master, volume_music, volume_effect, switch_music, switch_effect } = settings.value;
		this._masterVolume = clamped(volume_master);
		this._musicVolume = clamped(volume_music);
		this._effectVolume = clamped(volume_effect);
		this._musicSwitch = switch_music;
		this._soundSwitch = switch_effect;
		this.applyVolumes();
		this.save();
	}

	save(): void {
		settings.value = {
			volume_master: this._masterVolume || 1,
			volume_music: this._musicVolume || 1,
			volume_effect: this._effectVolume || 1,
			switch_music: this._musicSwitch,
			switch_effect: this._soundSwitch,
		};
	}

	/** Muted music plays on, so that it is there at once when it is switched on again. */
	private get audibleMusic(): number {
		return this._musicSwitch ? this._masterVolume * this._musicVolume : 0;
	}

	private get audibleEffects(): number {
		return this._soundSwitch ? this._masterVolume * this._effectVolume : 0;
	}

	private applyVolumes(): void {
		for (const id of this._music.values()) audioEngine.setVolume(id, this.audibleMusic);
		for (const id of this._effects.values()) audioEngine.setVolume(id, this.audibleEffects);
	}

	private startEffect(clip: AudioClip, loop: boolean): void {
		const id = audioEngine.play(clip, loop, this.audibleEffects);
		this._effects.set(clip.url, id);
		// A loop does not end by itself, so its entry stays until it is stopped or the clip is
		// started again.
		if (loop) return;
		audioEngine.setFinishCallback(id, () => {
			// The clip may have started again meanwhile. If run 7 ends after run 8 was stored, the
			// entry must stay, or run 8 could no longer be stopped.
			if (this._effects.get(clip.url) === id) this._effects.delete(clip.url);
		});
	}

	private stopSound(clip: AudioClip): void {
		const id = this._effects.get(clip.url);
		// Has not started yet, or is over: a request from this frame may still wait in the queue.
		if (id === undefined) {
			this.soundPending_.remove(clip);
			return;
		}
		audioEngine.stop(id);
		this._effects.delete(clip.url);
	}

	private known(audio: AudioClip | string): AudioClip | undefined {
		return typeof audio === "string" ? this._audios.get(audio) : audio;
	}

	private async clipAt(path: string, bundle: BundleRef): Promise<AudioClip | null> {
		const clip = (await AssetMgr.Instance.loadAsync(bundle, path, AudioClip)).assetOf(AudioClip);
		if (clip) this._audios.set(path, clip);
		return clip;
	}
}

function clamped(volume: number): number {
	// NaN would pass through both Math.max and Math.min, so it becomes 0 first. 1.4 becomes 1, and
	// -0.2 becomes 0.
	return Math.min(1, Math.max(0, volume || 0));
}
