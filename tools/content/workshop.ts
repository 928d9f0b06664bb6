import type { ChildProcess } from "node:child_process";
import { readFileSync, statSync } from "node:fs";
import { availableParallelism } from "node:os";
import { dirname, join } from "node:path";
import { hashOf } from "./hash";
import type { Jobs } from "./jobs";
import { Pieces } from "./pieces";
import { ask, type Input, ProcessEnded, type Result, start } from "./processes";
import type { Fault } from "./sources";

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
	private readonly pieces: Pieces;
	private readonly workers = new Set<ChildProcess>();
	private readonly idle: ChildProcess[] = [];
	private readonly waiting: (() => void)[] = [];
	/** What is being made: who asks for the same meanwhile gets the same. */
	private readonly underWay = new Map<string, Promise<unknown>>();
	private busy = 0;
	private isClosed = false;
	/** How many pieces were made anew. */
	made = 0;

	constructor(
		/** Where finished pieces are kept. */
		private readonly store: string,
		private readonly places = availableParallelism(),
	) {
		this.pieces = new Pieces(store);
	}

	/** What the job makes of the input, and of a state of things that it looks up. */
	make<K extends keyof Jobs>(job: K, input: Input<K>, ...state: string[]): Promise<Result<K>> {
		const key = hashOf(job, codeHash(job), JSON.stringify(input), ...state);
		const work = (this.underWay.get(key) as Promise<Result<K>> | undefined) ?? this.findOrMake(key, job, input);
		this.underWay.set(key, work);
		return work;
	}

	private async findOrMake<K extends keyof Jobs>(key: string, job: K, input: Input<K>): Promise<Result<K>> {
		try {
			const found = this.pieces.find<Result<K>>(key);
			if (found) return found;
			const result = await this.work(key, job, input);
			this.made++;
			return result;
		} finally {
			this.underWay.delete(key);
		}
	}

	private async work<K extends keyof Jobs>(
		key: string,
		job: K,
		input: Input<K>,
		isSecondTry = false,
	): Promise<Result<K>> {
		const worker = await this.hire();
		try {
			return await ask(worker, job, input, { folder: this.store, key });
		} catch (error) {
			// a machine that is short of memory ends processes, too
			if (!(error instanceof ProcessEnded) || isSecondTry || this.isClosed) throw error;
		} finally {
			this.release(worker);
		}
		return this.work(key, job, input, true);
	}

	/** Lets the processes go, also those at work, and throws away what nobody has asked for lately. */
	close(): void {
		this.isClosed = true;
		for (const worker of this.workers) worker.kill();
		for (const goOn of this.waiting.splice(0)) goOn();
		this.pieces.sweep();
	}

	private async hire(): Promise<ChildProcess> {
		if (this.busy >= this.places) await new Promise<void>((resolve) => this.waiting.push(resolve));
		if (this.isClosed) throw new Error("the build has ended");
		this.busy++;
		return this.idle.pop() ?? this.startWorker();
	}

	private startWorker(): ChildProcess {
		const worker = start("worker");
		this.workers.add(worker);
		worker.once("exit", () => this.workers.delete(worker));
		return worker;
	}

	private release(worker: ChildProcess): void {
		this.busy--;
		if (this.workers.has(worker)) this.idle.push(worker);
		this.waiting.shift()?.();
	}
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
