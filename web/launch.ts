import { LaunchEvent } from "../src/app/LaunchEvent";
import { assets, type Bundle, director, globalEvents, type SceneAsset, services, wait } from "../src/engine";
import { fetchAhead, fetchInRests, prepareBrowserEngine, startBrowserEngine } from "../src/engine/browser";
import type { BootSettings } from "./settings";

declare global {
	/** Whether this build carries the driver of tests and of people at the console. */
	const __DRIVER__: boolean;
}

/** Browsers on Android choke on more downloads at once while the game is still starting. */
const ANDROID_DOWNLOADS = 2;
/** Scripts of the host look for the engine this often, in seconds. */
const HOST_LOOKS = 0.1;
const TYPEFACES = ['32px "Lilita One"', '700 32px "Baloo 2"', '800 32px "Baloo 2"'];

/** Starts the engine, loads what the launch scene needs and runs it as soon as the host agrees. */
export async function launch(settings: BootSettings): Promise<void> {
	if (__DRIVER__) await import("../tools/driver");
	const canvas = document.getElementById("GameCanvas") as HTMLCanvasElement;
	globalThis.fb = {};
	fetchAhead(settings.ahead.fight);
	const typefaces = Promise.allSettled(TYPEFACES.map((face) => document.fonts.load(face)));
	globalEvents.once(LaunchEvent.Launched, () => fetchInRests(settings.ahead.later));
	prepareBrowserEngine(canvas);
	// A host may keep the save in a storage of its own; that must be in place before the launch scene reads it.
	const hostStorage = wait(HOST_LOOKS);
	assets.versions = settings.bundleVers;
	const roots = settings.hasResourcesBundle ? ["internal", "resources"] : ["internal"];
	await Promise.all([...roots.map(loadBundle), ...settings.jsList.map(loadPlugin)]);
	await Promise.all([loadBundle("main"), import("../src/app")]);

	await startBrowserEngine({ canvas, frameRate: 60, debug: settings.debug === true });
	globalThis.fb.startTime = services.now();
	globalThis.tweenTo?.(50);
	holdScreen(settings.orientation);
	if (navigator.userAgent.includes("Android")) assets.downloader.maxConcurrency = ANDROID_DOWNLOADS;

	// Texts are drawn as pictures, so the letters should be there first; but no start waits long for them.
	const letters = Promise.race([typefaces, wait(1)]);
	const [scene] = await Promise.all([loadLaunchScene(settings.launchScene), letters, hostStorage]);
	globalThis.VxSdk?.setLoadingProgress(100);
	await globalThis.VxSdk?.startGameAsync();
	globalThis.startMoves?.();
	services.log.log("Success to load scene:", settings.launchScene);
	director.runScene(scene, true);
}

function loadBundle(name: string): Promise<Bundle> {
	return new Promise((resolve, reject) => {
		assets.loadBundle(name, (error, bundle) => {
			if (bundle) resolve(bundle);
			else reject(new Error(`The bundle "${name}" could not be loaded`, { cause: error }));
		});
	});
}

function loadPlugin(script: string): Promise<unknown> {
	return import(/* @vite-ignore */ new URL(`src/${script}`, document.baseURI).href);
}

function loadLaunchScene(address: string): Promise<SceneAsset> {
	const name = address.slice(address.lastIndexOf("/") + 1);
	const bundle = assets.findSceneBundle(name);
	return new Promise((resolve, reject) => {
		if (!bundle) throw new Error(`No loaded bundle holds the scene "${address}"`);
		bundle.loadScene(name, reportProgress, (error, scene) => {
			if (scene) resolve(scene);
			else reject(new Error(`The scene "${address}" could not be loaded`, { cause: error }));
		});
	});
}

function reportProgress(done: number, total: number): void {
	globalThis.VxSdk?.setLoadingProgress(Math.min(50 + (50 * done) / total, 100));
}

/** Holds the screen where the web view lets a page decide that; elsewhere it turns as its owner wishes. */
function holdScreen(orientation: BootSettings["orientation"]): void {
	const { orientation: screenOrientation } = screen as { orientation?: { lock?(to: string): Promise<void> } };
	screenOrientation?.lock?.(orientation).catch(() => {});
}
