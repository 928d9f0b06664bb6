import type { ChildProcess } from "node:child_process";
import { readFileSync } from "node:fs";
import type { CheckResult } from "./check";
import { hashOf } from "./hash";
import type { Jobs } from "./jobs";
import type { ArtSources } from "./jobs/readArt";
import type { DataSources } from "./jobs/readData";
import type { TreeSources } from "./jobs/readTrees";
import { ask, type Input, type Result, start } from "./processes";
import { filesIn } from "./sources";
import type { Workshop } from "./workshop";

export interface Sources {
	art: ArtSources;
	data: DataSources;
	trees: TreeSources;
}

/** What each reading looks at, and what that depends on. */
const READINGS = {
	readArt: { folder: "content", grounds: ["art", "drawing", "effects", "rigs", "sounds", "world"].map(inContent) },
	readData: {
		folder: "content",
		grounds: [...["tables", "texts", "world"].map(inContent), "src/core", "src/engine", "src/player", "src/tables"],
	},
	readTrees: { folder: "src", grounds: ["src", "content/world"] },
};

function inContent(name: string): string {
	return `content/${name}`;
}

/** The sources as they are now; what is unchanged is not read again. */
export async function readOnce(workshop: Workshop): Promise<Sources> {
	const read = <K extends keyof typeof READINGS>(job: K) =>
		workshop.make(job, READINGS[job].folder, stateOf(READINGS[job].grounds));
	const [art, data, trees] = await Promise.all([read("readArt"), read("readData"), read("readTrees")]);
	return { art, data, trees };
}

/** Changes with every file in the folders. */
function stateOf(folders: readonly string[]): string {
	const files = folders.flatMap((folder) => filesIn(folder, ".ts", ".svg", ".json"));
	return hashOf(...files.flatMap((file) => [file, readFileSync(file)]));
}

/** Reads the sources as they are now, each kind in a process that stays, so that a change is read at once. */
export class Readings {
	private readonly readers = new Map<keyof Jobs, ChildProcess>();

	async read(): Promise<Sources> {
		const read = <K extends keyof typeof READINGS>(job: K) => this.ask(job, READINGS[job].folder);
		const [art, data, trees] = await Promise.all([read("readArt"), read("readData"), read("readTrees")]);
		return { art, data, trees };
	}

	/** Checks the tables against their rules and against everything that they name. */
	check(sources: Sources): Promise<CheckResult> {
		return this.ask("checkTables", sources);
	}

	close(): void {
		for (const reader of this.readers.values()) reader.kill();
		this.readers.clear();
	}

	private ask<K extends keyof Jobs>(job: K, input: Input<K>): Promise<Result<K>> {
		const reader = this.readers.get(job) ?? start("reader");
		this.readers.set(job, reader);
		return ask(reader, job, input);
	}
}
