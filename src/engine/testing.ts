import { assets } from "./assets/assets";
import { MemoryBundle, type MemoryContent } from "./assets/memory-bundle";
import { SilentAudio, setAudioEngine } from "./audio";
import { director } from "./director";
import { appEvents, globalEvents } from "./events";
import type { Vec2 } from "./geometry";
import { loop } from "./loop";
import { Node, Scene } from "./node";
import { noPage, setPage } from "./page";
import { setRenderer } from "./renderer";
import { endAllTimers, timerCount } from "./scheduler";
import { missingContent, services } from "./services";
import { MemoryStorage, storage, tabStorage } from "./storage";
import { middleOnScreen, touch } from "./touch";
import { stopAllTweens, tweenCount } from "./tween";
import { view } from "./view";
import { hideApp, showApp } from "./visibility";

export interface TestEngineOptions {
	/** What the clock shows at first, in milliseconds since 1970. */
	now?: number;
	/** Decides all chance. */
	seed?: number;
	bundles?: Record<string, Record<string, MemoryContent>>;
	/** Errors of game code are logged, as in the game, instead of failing the test. */
	toleratesErrors?: boolean;
}

/** What is alive; equal counts before and after say that something cleaned up behind itself. */
export interface Counters {
	/** In the running scene. */
	nodes: number;
	timers: number;
	tweens: number;
	globalListeners: number;
	appListeners: number;
	/** Listeners on the nodes of the running scene. */
	nodeListeners: number;
}

export interface TestEngine {
	scene: Scene;
	/** 750 x 1334, its middle at (0, 0). */
	canvas: Node;
	/** Runs all frames of that time; the clock and page timers go along. */
	run(seconds: number, frameTime?: number): Promise<void>;
	tap(node: Node | string): void;
	/** Taps twice in the middle of a node, as quickly as people do: whatever is there by then gets the second tap. */
	doubleTap(node: Node | string): Promise<void>;
	/** Draws a finger from the middle of a node along a way, in a few moves with a frame between them. */
	drag(node: Node | string, way: Vec2): Promise<void>;
	/** Keeps a finger on the middle of a node. */
	hold(node: Node | string, seconds: number): Promise<void>;
	hide(): void;
	show(): void;
	counters(): Counters;
	/** Classes, clips and pictures that were asked for and don't exist. */
	missing(): string[];
}

const finger = 100;
const dragMoves = 5;
/** Seconds. */
const betweenTaps = 0.15;

/** Starts afresh: an empty running scene, memory in place of the device, silence, and time that only `run` moves. */
export function startTestEngine(options: TestEngineOptions = {}): TestEngine {
	reset();
	useSimulatedTime(options.now ?? Date.UTC(2024, 0, 1, 12));
	services.random = seededRandom(options.seed ?? 1);
	services.fatalErrors = !options.toleratesErrors;
	for (const [name, contents] of Object.entries(options.bundles ?? {})) {
		assets.addBundle(name, new MemoryBundle(name, contents));
	}

	const scene = new Scene("Test");
	const canvas = new Node("Canvas");
	scene.addChild(canvas);
	director.runScene(scene, true);

	return {
		scene,
		canvas,
		run: (seconds, frameTime) => loop.run(seconds, frameTime),
		tap: (target) => touch.tap(find(target)),
		async doubleTap(target) {
			const { x, y } = middleOnScreen(find(target));
			touch.tap(find(target));
			await loop.run(betweenTaps);
			touch.begin(finger, x, y);
			touch.end(finger);
		},
		async drag(target, way) {
			const { x, y } = middleOnScreen(find(target));
			touch.begin(finger, x, y);
			for (let i = 1; i <= dragMoves; i++) {
				await loop.run(1 / 60);
				touch.move(finger, x + (way.x * i) / dragMoves, y + (way.y * i) / dragMoves);
			}
			touch.end(finger);
		},
		async hold(target, seconds) {
			const { x, y } = middleOnScreen(find(target));
			touch.begin(finger, x, y);
			await loop.run(seconds);
			touch.end(finger);
		},
		hide: hideApp,
		show: showApp,
		counters,
		missing: () => [...missingContent],
	};
}

function reset(): void {
	showApp();
	touch.reset();
	missingContent.clear();
	setRenderer(null);
	director.worldCamera = null;
	for (const node of director.scene?.children ?? []) director.removePersistRootNode(node);
	director.runScene(new Scene(), true);
	globalEvents.removeAllListeners();
	appEvents.removeAllListeners();
	loop.reset();
	stopAllTweens();
	endAllTimers();
	for (const bundle of assets.bundles) assets.removeBundle(bundle);
	setAudioEngine(new SilentAudio());
	storage.backend = new MemoryStorage();
	tabStorage.backend = new MemoryStorage();
	setPage(noPage);
	view.resize(view.designSize, { top: 0, bottom: 0, left: 0, right: 0 });
}

/** Lets the clock and the page's timers follow the simulated frames, also while the loop is paused. */
function useSimulatedTime(start: number): void {
	let now = start;
	let waiting: { due: number; fn: () => void }[] = [];
	services.now = () => now;
	services.after = (seconds, fn) => {
		const timer = { due: now + seconds * 1000, fn };
		waiting.push(timer);
		return () => {
			waiting = waiting.filter((other) => other !== timer);
		};
	};
	loop.onStep = (dt) => {
		now += dt * 1000;
		const due = waiting.filter((timer) => timer.due <= now + 1e-3).sort((a, b) => a.due - b.due);
		waiting = waiting.filter((timer) => !due.includes(timer));
		for (const timer of due) timer.fn();
	};
}

/** Numbers from 0 to 1 that are the same for the same seed. */
export function seededRandom(seed: number): () => number {
	let state = seed >>> 0;
	return () => {
		state = (state + 0x6d2b79f5) >>> 0;
		let mixed = Math.imul(state ^ (state >>> 15), state | 1);
		mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
		return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
	};
}

function find(target: Node | string): Node {
	const node = typeof target === "string" ? director.find(target) : target;
	if (!node) throw new Error(`There is no node at "${target}"`);
	return node;
}

function counters(): Counters {
	let nodes = 0;
	let nodeListeners = 0;
	const visit = (node: Node): void => {
		nodes++;
		nodeListeners += node.listenerCount;
		for (const child of node.children) visit(child);
	};
	if (director.scene) visit(director.scene);
	return {
		nodes,
		timers: timerCount(),
		tweens: tweenCount(),
		globalListeners: globalEvents.listenerCount,
		appListeners: appEvents.listenerCount,
		nodeListeners,
	};
}
