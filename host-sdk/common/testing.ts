import { vi } from "vitest";

/** A storage over these items; the record given is the one written to. */
export function storageOf(items: Record<string, string>) {
	return {
		get length() {
			return Object.keys(items).length;
		},
		key: (index: number) => Object.keys(items)[index] ?? null,
		getItem: (key: string) => items[key] ?? null,
		setItem: (key: string, value: string) => {
			items[key] = value;
		},
		removeItem: (key: string) => {
			delete items[key];
		},
		clear: () => {
			for (const key of Object.keys(items)) delete items[key];
		},
	};
}

/** Runs a script of the SDK afresh, as a page with these globals does, and answers all globals of the page. */
export async function runScript(load: () => Promise<unknown>, globals: Record<string, unknown>): Promise<any> {
	vi.resetModules();
	for (const name of Object.keys(globalThis)) if (name.startsWith("Vx")) Reflect.deleteProperty(globalThis, name);
	for (const [name, value] of Object.entries(globals)) vi.stubGlobal(name, value);
	await load();
	return globalThis;
}
