import { type ChildProcess, fork } from "node:child_process";
import { join } from "node:path";
import type { Jobs } from "./jobs";

export type Input<K extends keyof Jobs> = Parameters<Jobs[K]>[0];
export type Result<K extends keyof Jobs> = Awaited<ReturnType<Jobs[K]>>;

/** Starts a module of this folder as a process of its own. */
export function start(module: "worker" | "reader"): ChildProcess {
	const file = join(import.meta.dirname, `${module}.ts`);
	return fork(file, { execArgv: ["--import", "tsx"], serialization: "advanced" });
}

/** Where a job keeps what it has made. */
export interface Shelf {
	readonly folder: string;
	readonly key: string;
}

/** The process is gone, and whatever it worked on with it. */
export class ProcessEnded extends Error {
	constructor() {
		super("it ends the process that works on it. Does a shape with a filter lie far outside the picture?");
	}
}

/** Has a process do one job; it must not be busy with another. */
export function ask<K extends keyof Jobs>(
	process: ChildProcess,
	job: K,
	input: Input<K>,
	shelf?: Shelf,
): Promise<Result<K>> {
	return new Promise((resolve, reject) => {
		const finish = () => {
			process.off("message", answered);
			process.off("exit", died);
		};
		const answered = (answer: { result: Result<K> } | { error: string }) => {
			finish();
			if ("error" in answer) reject(new Error(answer.error));
			else resolve(answer.result);
		};
		const died = () => {
			finish();
			reject(new ProcessEnded());
		};
		process.on("message", answered);
		process.on("exit", died);
		process.send({ job, input, shelf });
	});
}

/** Whoever asked may be gone by now. */
function answer(message: object): void {
	if (process.connected) process.send!(message);
}

/** Lets a process do the jobs that it is sent. */
export function serve(work: (job: string, input: unknown, shelf: Shelf) => Promise<unknown>): void {
	process.on("message", async ({ job, input, shelf }: { job: string; input: unknown; shelf: Shelf }) => {
		try {
			answer({ result: await work(job, input, shelf) });
		} catch (error) {
			answer({ error: error instanceof Error ? error.message : String(error) });
		}
	});
	process.on("disconnect", () => process.exit());
}
