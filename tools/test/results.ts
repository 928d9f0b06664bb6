import { spawn } from "node:child_process";
import { readFileSync, rmSync } from "node:fs";

export interface Result {
	passed: number;
	failed: number;
}

/** Runs a program to its end, then prints all that it said in one piece, so that several can run side by side. */
function run(title: string, program: string[], settings: NodeJS.ProcessEnv = {}): Promise<boolean> {
	return new Promise((resolve) => {
		const [file, ...rest] = program;
		const child = spawn(process.execPath, [`node_modules/${file}`, ...rest], {
			stdio: ["ignore", "pipe", "pipe"],
			env: { ...process.env, ...settings },
		});
		const said: Buffer[] = [];
		child.stdout.on("data", (data) => said.push(data));
		child.stderr.on("data", (data) => said.push(data));
		child.on("close", (code) => {
			console.log(`\n── ${title}: ${code === 0 ? "passed" : "FAILED"}\n${Buffer.concat(said).toString().trim()}`);
			resolve(code === 0);
		});
	});
}

/** Something that holds or doesn't; counts as one test. */
export async function check(title: string, ...program: string[]): Promise<Result> {
	const passed = await run(title, program);
	return { passed: Number(passed), failed: Number(!passed) };
}

/** Work of this process that must succeed; counts as one test. */
export async function attempt(title: string, work: () => Promise<unknown>): Promise<Result> {
	try {
		await work();
		return { passed: 1, failed: 0 };
	} catch (error) {
		console.error(`\n── ${title}: FAILED\n${error instanceof Error ? error.message : error}`);
		return { passed: 0, failed: 1 };
	}
}

interface TestChoice {
	/** Part of the names of the files to run; all of them by default. */
	files?: string;
	/** Added to the environment. */
	settings?: NodeJS.ProcessEnv;
}

/** Runs the tests of a configuration. */
export async function tests(title: string, config: string, { files, settings }: TestChoice = {}): Promise<Result> {
	const report = `.cache/test/${title.toLowerCase().replaceAll(" ", "-")}.json`;
	rmSync(report, { force: true });
	const reporters = ["--reporter=dot", "--reporter=json", `--outputFile.json=${report}`];
	const vitest = ["vitest/vitest.mjs", "run", "--config", config, ...reporters];
	const succeeded = await run(title, files ? [...vitest, files] : vitest, settings);
	const { passed, failed } = readReport(report);
	// a file that does not even load, or an error outside any test, is a failure too
	return { passed, failed: succeeded ? failed : Math.max(failed, 1) };
}

function readReport(file: string): Result {
	try {
		const { numPassedTests, numFailedTests } = JSON.parse(readFileSync(file, "utf8"));
		return { passed: numPassedTests, failed: numFailedTests };
	} catch {
		return { passed: 0, failed: 1 };
	}
}

/** Prints the sum as the last line and makes failures the program's own. */
export function conclude(results: Result[]): void {
	const passed = results.reduce((sum, result) => sum + result.passed, 0);
	const failed = results.reduce((sum, result) => sum + result.failed, 0);
	console.log(`\n${passed} passed, ${failed} failed`);
	process.exitCode = failed ? 1 : 0;
}
