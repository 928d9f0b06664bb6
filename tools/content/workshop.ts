import type { ChildProcess } from "node:child_process";
import {
	existsSync,
	mkdirSync,
	readdirSync,
	readFileSync,
	renameSync,
	rmSync,
	statSync,
	utimesSync,
	writeFileSync,
} from "node:fs";
import { availableParallelism } from "node:os";
import { dirname, join } from "node:path";
import { hashOf } from "./hash";
import type { Jobs } from "./jobs";
import { ask, type Input, type Result, start } from "./processes";
import type { Fault } from "./sources";

const A_WEEK = 7 * 24 * 3600 * 1000;

/** What every step of the build gets: who does the slow work, and where faults are noted. */
export interface Work {
	readonly workshop: Workshop;
	readonly faults: Fault[];
}

/**
 * Does the slow work of the build in processes side by side, and keeps what was made: the same input is never worked on
 * twice, in this run or the next. Processes and not threads, because a drawing can take down the process that renders it.
 */
export class Workshop {
	private readonly idle: ChildProcess[] = [];
	private readonly waiting: (() => void)[] = [];
	private busy = 0;
	/** How many pieces were made anew. */
	made = 0;

	constructor(
		/** Where finished pieces are kept. */
		private readonly store: string,
		private readonly places = availableParallelism(),
	) {
		mkdirSync(store, { recursive: true });
	}

	/**
	 * What the job makes of the input, and of a state of things that it looks up. Files that it writes are named after the
	 * `output` that it is given.
	 */
	async make<K extends keyof Jobs>(job: K, input: Input<K>, ...state: string[]): Promise<Result<K>> {
		const key = hashOf(job, codeHash(job), JSON.stringify(input), ...state);
		const record = join(this.store, `${key}.json`);
		if (existsSync(record)) {
			const now = new Date();
			utimesSync(record, now, now);
			return JSON.parse(readFileSync(record, "utf8"));
		}
		const worker = await this.hire();
		let result: Result<K>;
		try {
			result = await ask(worker, job, input, join(this.store, key));
		} finally {
			this.release(worker);
		}
		this.made++;
		writeWhole(record, JSON.stringify(result));
		return result;
	}

	/** Throws away what nobody has asked for lately, and lets the processes go. */
	close(): void {
		for (const worker of this.idle.splice(0)) worker.kill();
		for (const file of readdirSync(this.store).filter((name) => name.endsWith(".json"))) {
			if (Date.now() - statSync(join(this.store, file)).mtimeMs < A_WEEK) continue;
			const key = file.slice(0, -".json".length);
			for (const part of readdirSync(this.store))
				if (part.startsWith(key)) rmSync(join(this.store, part), { force: true });
		}
	}

	private async hire(): Promise<ChildProcess> {
		if (this.busy >= this.places) await new Promise<void>((resolve) => this.waiting.push(resolve));
		this.busy++;
		return this.idle.pop() ?? start("worker");
	}

	private release(worker: ChildProcess): void {
		this.busy--;
		if (worker.connected) this.idle.push(worker);
		this.waiting.shift()?.();
	}
}

/** Writes a file so that nobody ever sees half of it. */
export function writeWhole(file: string, content: string | Uint8Array): void {
	const draft = `${file}.${process.pid}.part`;
	mkdirSync(dirname(file), { recursive: true });
	writeFileSync(draft, content);
	renameSync(draft, file);
}

const codeHashes = new Map<string, string>();

/** Changes with the code of a job, so that what an older version made is not taken for new. */
function codeHash(job: keyof Jobs): string {
	let hash = codeHashes.get(job);
	if (!hash) codeHashes.set(job, (hash = hashOf(...codeOf(join(import.meta.dirname, "jobs", `${job}.ts`)))));
	return hash;
}

/** A module's text with all that it imports; of packages, the version. */
function codeOf(file: string, seen = new Set<string>()): string[] {
	if (seen.has(file)) return [];
	seen.add(file);
	const code = readFileSync(file, "utf8");
	const imports = code.matchAll(/^(?:import|export) (?!type )[^"]*from "([^"]+)";$/gm);
	return [
		code,
		...[...imports].flatMap(([, name]) =>
			name.startsWith(".") ? codeOf(moduleAt(file, name), seen) : versionOf(name),
		),
	];
}

function moduleAt(importer: string, name: string): string {
	const path = join(dirname(importer), name);
	return [path, `${path}.ts`, join(path, "index.ts")].find((file) =>
		statSync(file, { throwIfNoEntry: false })?.isFile(),
	)!;
}

function versionOf(name: string): string {
	if (name.startsWith("node:")) return process.version;
	const [scope, rest] = name.split("/");
	const manifest = join("node_modules", scope, name.startsWith("@") ? rest : "", "package.json");
	return `${name} ${JSON.parse(readFileSync(manifest, "utf8")).version}`;
}
