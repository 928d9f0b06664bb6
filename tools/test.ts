import { spawn } from "node:child_process";
import { readFileSync, rmSync } from "node:fs";
import { findChromium } from "./browser/chromium";
import { buildContent } from "./content";

interface Result {
	passed: number;
	failed: number;
}

/** Runs a program to its end, then prints all that it said in one piece, so that several can run side by side. */
function run(title: string, program: string, ...rest: string[]): Promise<boolean> {
	return new Promise((resolve) => {
		const child = spawn(process.execPath, [`node_modules/${program}`, ...rest], { stdio: ["ignore", "pipe", "pipe"] });
		const said: Buffer[] = [];
		child.stdout.on("data", (data) => said.push(data));
		child.stderr.on("data", (data) => said.push(data));
		child.on("close", (code) => {
			console.log(`\n── ${title}: ${code === 0 ? "passed" : "FAILED"}\n${Buffer.concat(said).toString().trim()}`);
			resolve(code === 0);
		});
	});
}

async function check(title: string, program: string, ...rest: string[]): Promise<Result> {
	const passed = await run(title, program, ...rest);
	return { passed: Number(passed), failed: Number(!passed) };
}

async function tests(title: string, config: string): Promise<Result> {
	const report = `.cache/test/${config}.json`;
	rmSync(report, { force: true });
	const reporters = ["--reporter=default", "--reporter=json", `--outputFile.json=${report}`];
	const succeeded = await run(title, "vitest/vitest.mjs", "run", "--config", config, ...reporters);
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

findChromium();
await buildContent();
const results = await Promise.all([
	check("Types", "typescript/bin/tsc", "-p", "."),
	check("Style", "@biomejs/biome/bin/biome", "ci", "--colors=off"),
	check("Rooms", "tsx/dist/cli.mjs", "tools/checks/rooms.ts"),
	tests("Unit tests", "vitest.config.ts"),
]);
results.push(await tests("Browser tests", "tools/browser/vitest.config.ts"));

const passed = results.reduce((sum, result) => sum + result.passed, 0);
const failed = results.reduce((sum, result) => sum + result.failed, 0);
console.log(`\n${passed} passed, ${failed} failed`);
process.exitCode = failed ? 1 : 0;
