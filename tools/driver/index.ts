import { GlobalEvent, LocalStorage } from "../../src/core";
import { type Component, director, globalEvents, loop, type Node, touch } from "../../src/engine";
import type { MgrGuide } from "../../src/guide";
import * as tables from "../../src/tables";
import { errors } from "./errors";
import "../gallery/views";
import "../live";

/**
 * Steers the running game, for tests and for people at the console: `tumblewick.tap("Canvas/menu/shop")`. Paths start at
 * the scene's root. Only development and test builds have it.
 */
const driver = {
	/** Name of the running scene; empty until there is one. */
	get scene(): string {
		return director.sceneName;
	},

	find(path: string): Node | null {
		return director.find(path);
	},

	/** Puts a finger on the middle of a node and lifts it again, as a player would: what covers the node gets the touch. */
	tap(path: string): void {
		const node = director.find(path);
		if (!node) throw new Error(`There is no node "${path}"`);
		touch.tap(node);
	},

	/** A manager by its class name, or null before it is added. */
	manager<T extends Component>(name: string): T | null {
		return director.find("App")?.getComponent<T>(name) ?? null;
	},

	/** The reader of a design table by its class name. */
	table(name: string): unknown {
		const reader = (tables as Record<string, { Instance?: unknown } | undefined>)[name];
		if (!reader?.Instance) throw new Error(`There is no table reader "${name}"`);
		return reader.Instance;
	},

	/** Runs every frame of that time without waiting for it. */
	advance(seconds: number): Promise<void> {
		return loop.run(seconds);
	},

	/** Lets nobody explain the game to whoever plays, until the page is loaded again. */
	skipGuide(): void {
		driver.manager<MgrGuide>("MgrGuide")?.skip();
	},

	/** Writes the save at once. */
	save(): void {
		LocalStorage.flush(true);
	},

	/** Chooses the language of the next start: "en" or "zh". */
	language(code: string): void {
		LocalStorage.setItem("language", code);
		LocalStorage.flush(true);
	},

	/** Starts the game anew within its page, as a change of language does. */
	restart(): void {
		globalEvents.emit(GlobalEvent.Restart);
	},

	/** Everything that went wrong since the page loaded. */
	errors: errors as readonly string[],
};

export type Driver = typeof driver;

declare global {
	var tumblewick: Driver;
}

globalThis.tumblewick = driver;
