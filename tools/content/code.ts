import { existsSync, readFileSync } from "node:fs";
import { dirname, join } from "node:path";
import { filesIn } from "./sources";

/** Where the game's own scripts begin; the boot loads nothing else of it. */
const ENTRANCE = "app/index.ts";
const IMPORT = /(?:^|\s)(?:import|export)\s(?!type\b)[^;"]*"(\.[^"]+)"|\bimport\("(\.[^"]+)"\)/g;

/** What prefabs and tables may count on in the game's code. */
export interface Code {
	/** The files of component classes by the classes' registered names. */
	readonly components: Readonly<Record<string, string>>;
	/** Those files among them that the game never loads. */
	readonly unloaded: readonly string[];
	/** Texts that the code asks for by their ids, with the file that does. */
	readonly texts: Readonly<Record<string, string>>;
	/** Sounds that it names, with the file that does. */
	readonly sounds: Readonly<Record<string, string>>;
	/** What features tell quests of, by its name in QUEST_ACTIVE_ID. */
	readonly deeds: readonly string[];
}

/** Knows what deeds take, and does none itself. */
const WAYS = "quests/ways.ts";

export function readCode(folder: string): Code {
	const components: Record<string, string> = {};
	const texts: Record<string, string> = {};
	const sounds: Record<string, string> = {};
	const deeds = new Set<string>();
	for (const file of filesIn(folder, ".ts")) {
		const source = readFileSync(file, "utf8");
		for (const [, name] of source.matchAll(/@component\("(\w+)"/g)) components[name] = file;
		for (const [, id] of source.matchAll(/\b(?:getLangByID|textOf)\("([^"]+)"[,)]/g)) texts[id] = file;
		for (const [, path] of source.matchAll(/"(Audios\/\w+)"/g)) sounds[path] = file;
		if (file === join(folder, WAYS)) continue;
		for (const [, name] of source.matchAll(/\bQUEST_ACTIVE_ID\.(\w+)/g)) deeds.add(name);
	}
	const loaded = new Set<string>();
	load(join(folder, ENTRANCE), loaded);
	return {
		components,
		texts,
		sounds,
		deeds: [...deeds],
		unloaded: [...new Set(Object.values(components))].filter((file) => !loaded.has(file)),
	};
}

function load(file: string, loaded: Set<string>): void {
	if (loaded.has(file)) return;
	loaded.add(file);
	for (const [, name, late] of readFileSync(file, "utf8").matchAll(IMPORT)) {
		const path = join(dirname(file), name ?? late);
		const module = [`${path}.ts`, `${path}/index.ts`].find((candidate) => existsSync(candidate));
		if (module) load(module, loaded);
	}
}
