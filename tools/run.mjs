#!/usr/bin/env node
// Runs one of the project's tools: node tools/run.mjs serve. Plain JavaScript and nothing but Node, because on a
// fresh clone it runs before the packages are there, and installs them.
import { spawn } from "node:child_process";
import { once } from "node:events";
import { existsSync, readFileSync } from "node:fs";
import { fileURLToPath } from "node:url";
import { takeTurn } from "./turn.mjs";

const root = fileURLToPath(new URL("..", import.meta.url));
const [tool, ...rest] = process.argv.slice(2);
process.chdir(root);

const [major, minor] = process.versions.node.split(".").map(Number);
if (major < 20 || (major === 20 && minor < 19)) {
	console.error(`Tumblewick needs Node 20.19 or newer; this is ${process.version}.`);
	process.exit(1);
}

function packagesOf(file) {
	return existsSync(file) ? JSON.parse(readFileSync(file, "utf8")).packages : {};
}

/** Whether every package that the lock file asks of this machine is there in its version. */
function isInstalled() {
	const installed = packagesOf("node_modules/.package-lock.json");
	return Object.entries(packagesOf("package-lock.json")).every(
		([path, wanted]) => path === "" || wanted.optional || installed[path]?.version === wanted.version,
	);
}

async function install() {
	console.log("Installing packages …");
	const npm = process.env.npm_execpath ? [process.execPath, process.env.npm_execpath] : ["npm"];
	const [program, ...words] = [...npm, "ci", "--include=dev", "--no-audit", "--no-fund", "--loglevel=error"];
	const installing = spawn(program, words, {
		stdio: ["ignore", "inherit", "inherit"],
		shell: npm.length === 1 && process.platform === "win32",
	});
	const [status] = await once(installing, "exit");
	if (status === 0) return;
	console.error("The packages could not be installed. Check the connection and run the command again.");
	process.exit(1);
}

if (!isInstalled()) {
	// somebody who tries two commands at once installs one time
	const endTurn = await takeTurn(".cache/installing");
	if (!isInstalled()) await install();
	endTurn();
}

const { register } = await import("tsx/esm/api");
register();
process.argv.splice(1, process.argv.length - 1, tool, ...rest);
await import(`./${tool}.ts`);
