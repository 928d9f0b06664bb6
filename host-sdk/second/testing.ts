import { vi } from "vitest";
import type { EngineGlobal, EngineNode } from "../common/engine";
import { runScript, storageOf } from "../common/testing";

/** A page on which the script has run, before the engine comes; `globals` are those of its platform. */
export async function openPage(channelItem: string | null, globals: Record<string, unknown> = {}) {
	vi.unstubAllGlobals();
	vi.spyOn(console, "log").mockImplementation(() => {});
	const items: Record<string, string> = channelItem === null ? {} : { "vx-channel": channelItem };
	const common = { localStorage: storageOf(items), window: { addEventListener() {} } };
	const page = await runScript(() => import("./index"), { ...common, ...globals });
	return { page, items };
}

/** Lets the engine come, and the script find it. `calls` tells what the script does to the game. */
export async function startEngine(scene: EngineNode | null = null) {
	const calls: string[] = [];
	const launched: (() => void)[] = [];
	const own: Record<string, string> = {};
	const engine = {
		localStorage: storageOf(own),
		loop: { pause: () => calls.push("pause"), resume: () => calls.push("resume") },
		audioEngine: { setMusicVolume: (volume: number) => calls.push(`music ${volume}`), setEffectsVolume() {} },
		director: {
			scene,
			onSceneLaunched: (fn: () => void) => launched.push(fn),
			onceSceneLaunched: (fn: () => void) => launched.push(fn),
		},
		view: { frameSize: { width: 360, height: 640 }, visibleSize: { width: 750, height: 1334 } },
		classes: { Sprite: class Sprite {}, Label: class Label {}, RichText: class RichText {}, Canvas: class Canvas {} },
	} as unknown as EngineGlobal;
	vi.stubGlobal("VxEngine", engine);
	await vi.advanceTimersByTimeAsync(100);
	const launchScene = () => {
		for (const fn of launched) fn();
	};
	return { engine, calls, own, launchScene };
}
