import { SpriteFrame, Texture } from "../assets/asset";
import { assets } from "../assets/assets";
import { director } from "../director";
import { EngineEvent, globalEvents } from "../events";
import { loop } from "../loop";
import { services } from "../services";
import type { TextStorage } from "../storage";
import { view } from "../view";
import { Canvas } from "../visuals/canvas";
import { Sprite } from "../visuals/sprite";
import { Label } from "../visuals/text/label";
import { RichText } from "../visuals/text/rich-text";
import { pageStorage } from "./page-storage";

/** Two volumes over all that plays. */
export interface HostVolumes {
	setMusicVolume(volume: number): void;
	setEffectsVolume(volume: number): void;
}

/** What scripts of the host page may do with the running engine; they wait for `VxEngine` to appear. */
const published = {
	/** May be replaced by a storage that wraps the page's own; it is read anew at each use. */
	localStorage: pageStorage("localStorage") as TextStorage,
	loop: { pause: () => loop.pause(), resume: () => loop.resume() },
	audioEngine: null as HostVolumes | null,
	director: {
		get scene() {
			return director.scene;
		},
		/** Calls `fn` whenever a scene has begun to run. Returns what ends it. */
		onSceneLaunched(fn: () => void): () => void {
			globalEvents.on(EngineEvent.SceneRuns, fn, published);
			return () => globalEvents.off(EngineEvent.SceneRuns, fn, published);
		},
		onceSceneLaunched(fn: () => void): void {
			globalEvents.once(EngineEvent.SceneRuns, fn, published);
		},
	},
	view: {
		get frameSize() {
			return view.frameSize;
		},
		get visibleSize() {
			return view.visibleSize;
		},
	},
	/** `options.ext` says what kind of picture it is where the address doesn't. */
	loadRemoteTexture(
		url: string,
		_options: { ext?: string },
		done: (error: Error | null, texture: Texture | null) => void,
	): void {
		assets.loadRemote(url, Texture, done);
	},
	frameFromTexture: (texture: Texture) => SpriteFrame.ofTexture(texture),
	logError: (message: unknown) => services.log.error(message),
	classes: { Sprite, Label, RichText, Canvas },
};

declare global {
	var VxEngine: typeof published | undefined;
}

/** Makes the engine reachable for the host page's scripts. */
export function publishEngine(): typeof published {
	globalThis.VxEngine = published;
	return published;
}
