import { assets } from "../assets/assets";
import { setAudioEngine } from "../audio";
import { loop } from "../loop";
import { page, setPage } from "../page";
import { setRenderer } from "../renderer";
import { services } from "../services";
import { storage, tabStorage } from "../storage";
import { view } from "../view";
import { PictureStore } from "./drawing/pictures";
import { giveBackSparePages } from "./drawing/spare-pages";
import { Stage } from "./drawing/stage";
import { runFrames } from "./frames";
import { larder } from "./larder";
import { pageStorage } from "./page-storage";
import { listenToPointers } from "./pointers";
import { publishEngine } from "./published";
import { drawSkeletons } from "./skeletons";
import { WebAudio } from "./sound/web-audio";
import { Texts } from "./texts";
import { webPage } from "./web-page";
import { fitToWindow } from "./window-size";

export interface BrowserEngineOptions {
	canvas: HTMLCanvasElement;
	/** 60 or 30. */
	frameRate?: number;
	/** Shows frame statistics, and the game's debug lines on the console. */
	debug?: boolean;
}

/** Begins to fetch what the start will ask for; to be called as early as possible. */
export function fetchAhead(urls: readonly string[]): void {
	larder.stock(urls, true);
}

/** Fetches one after another what may be asked for later, while the game itself waits for nothing. */
export function fetchInRests(urls: readonly string[]): void {
	larder.stock(urls);
}

/**
 * Gives the engine the page's storage and services, and the host's scripts the engine. To be called before anything is
 * loaded, so that a host that keeps the save elsewhere is in time.
 */
export function prepareBrowserEngine(canvas: HTMLCanvasElement | null): void {
	const published = publishEngine();
	storage.backend = {
		getItem: (key) => published.localStorage.getItem(key),
		setItem: (key, text) => published.localStorage.setItem(key, text),
		removeItem: (key) => published.localStorage.removeItem(key),
		get isForgetful() {
			return published.localStorage.isForgetful;
		},
	};
	tabStorage.backend = pageStorage("sessionStorage");
	setPage(webPage(canvas));
}

/** Lets the engine draw on the canvas, be heard and be touched, and runs its frames. Settles when it can draw. */
export async function startBrowserEngine({
	canvas,
	frameRate = 60,
	debug = false,
}: BrowserEngineOptions): Promise<void> {
	if (!globalThis.VxEngine) prepareBrowserEngine(canvas);
	// Built on the console, not copied from it: it may be muted later.
	if (!debug) services.log = Object.assign(Object.create(services.log), { debug() {} });
	page.showStatistics(debug);
	loop.frameRate = frameRate;

	const stage = new Stage();
	await stage.open(canvas);
	const pictures = new PictureStore(stage);
	assets.source = pictures;
	const texts = new Texts(stage);
	fitToWindow(canvas, (size) => {
		stage.resize(size, view.designSize.width);
		texts.setDensity((size.width / view.designSize.width) * size.density);
	});
	canvas.addEventListener("webglcontextrestored", () => {
		void pictures.restore();
		texts.redraw();
	});
	giveBackSparePages(pictures);
	drawSkeletons(stage);
	setRenderer(stage);

	const audio = new WebAudio();
	setAudioEngine(audio);
	globalThis.VxEngine!.audioEngine = audio;
	listenToPointers(canvas);
	runFrames();
}
