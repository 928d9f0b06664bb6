/*
 * Builds the game and measures it in one long run from top to bottom, printing each figure beside
 * its goal. Timings of a start come from fresh browsers on a build without the driver; graphics
 * memory, frames, holds and kept memory come from a second build that has it, since those
 * measurements steer the game from within the page. The runtime comparison opens a page of its
 * own, and the cipher and the fights without a screen run in this process. The goals are mere
 * text: nothing compares them with the figures, so a missed one doesn't stop the run.
 */
import { readFile } from "node:fs/promises";
import { basename, join } from "node:path";
import { gzipSync } from "node:zlib";
import { decipher, encipher } from "../src/core/save/cipher";
import { measureDrawnFight, measureKeptMemory } from "./bench/drawnFight";
import { measureGrowth, measureSpeed, type Population } from "./bench/headlessFights";
import { measureHolds } from "./bench/holds";
import { measureRuntime } from "./bench/runtime";
import { type FirstStart, LINES, MOST_GRAPHICS, measureFirstStart, measureGraphicsMemory } from "./bench/smallPhones";
import { gameFrame, launchBrowser, newPhone, waitForScene } from "./browser/phone";
import type { Line } from "./browser/traffic";
import { buildSite } from "./site/build";
import { serveBuild, serveNewBuild } from "./site/serveBuild";
import { soundContent } from "./site/soundContent";

/**
 * Built into, served from and read again for the compressed sizes, so all three speak of the same
 * files.
 */
const FOLDER = "dist";
/**
 * Odd, like SLOW_STARTS, so that the median is a run that really happened.
 */
const STARTS = 5;
const SLOW_STARTS = 3;
/** Of the processor, as a cheap phone has it. */
const SLOWDOWN = 4;
/**
 * Digits take one byte each in UTF-8. The label printed with the result says 200 KB in plain text
 * and doesn't follow this number.
 */
const SAVE_BYTES = 200_000;
const CIPHER_ROUNDS = 50;
/** Of the fight that must not grow. */
const MINUTES = 30;

interface Start {
	/** From opening the page until the game scene runs. */
	seconds: number;
	/** Paths of the scripts that were loaded before the launch picture, and before the game scene ran. */
	scriptsTo: { Splash: string[]; Game: string[] };
}

/** Opens the game in a new browser, whose cache is empty. */
async function measureStart(site: string): Promise<Start> {
	const browser = await launchBrowser();
	// Launching the browser and making the page come before the clock starts, so they don't count
	// as loading time.
	const page = await (await newPhone(browser, { frameRate: 60 })).newPage();
	const scripts = new Set<string>();
	let untilSplash: string[] = [];
	page.on("request", (request) => {
		// Without the site's address the path fits below FOLDER, where compressedSize reads it.
		// The set counts a script once, even if it is requested again.
		if (request.resourceType() === "script") scripts.add(request.url().slice(site.length));
		// A copy, because the set keeps growing until the game scene runs. If such a request comes
		// more than once, the last one decides.
		if (request.url().includes("/main/loading.")) untilSplash = [...scripts];
	});
	const begin = performance.now();
	// Returns as soon as the answer begins to arrive; the wait for the scene below decides when
	// the start is over.
	await page.goto(site, { waitUntil: "commit" });
	const game = await gameFrame(page);
	await waitForScene(game, "Game");
	const seconds = (performance.now() - begin) / 1000;
	await browser.close();
	return { seconds, scriptsTo: { Splash: untilSplash, Game: [...scripts] } };
}

/** The start of middling length, over a line like that. */
async function usualFirstStart(site: string, line: Line, hasLargeScreen = true): Promise<FirstStart> {
	const starts: FirstStart[] = [];
	// One after the other, so that the runs don't compete for the processor.
	for (let i = 0; i < SLOW_STARTS; i++) starts.push(await measureFirstStart(site, line, hasLargeScreen));
	// Picks a whole run, so seconds, megabytes and requests belong together: of 9, 7 and 8 seconds
	// it returns the run with 8.
	return starts.sort((a, b) => a.seconds - b.seconds)[starts.length >> 1];
}

/** What the network carries for these files, in KB. */
async function compressedSize(files: string[]): Promise<number> {
	const contents = await Promise.all(files.map((file) => readFile(join(FOLDER, file))));
	// Each file is compressed by itself and the sizes are added, as they travel separately. No
	// files give 0.
	return contents.reduce((sum, content) => sum + gzipSync(content).length, 0) / 1024;
}

/** Milliseconds to seal a large save and to open it again. */
function measureCipher(): { seal: number; open: number } {
	// 20,000 times ten digits, and 11 characters of JSON around them.
	const save = JSON.stringify({ text: "0123456789".repeat(SAVE_BYTES / 10) });
	const seal: number[] = [];
	const open: number[] = [];
	for (let round = 0; round < CIPHER_ROUNDS; round++) {
		const begin = performance.now();
		const text = encipher(save);
		// One reading ends the sealing and begins the opening.
		const sealed = performance.now();
		decipher(text);
		seal.push(sealed - begin);
		open.push(performance.now() - sealed);
	}
	return { seal: median(seal), open: median(open) };
}

function median(values: number[]): number {
	// Sorts the caller's array in place. With an even count it takes the upper of the two middle
	// values, so 50 rounds give the 26th; an empty array gives undefined.
	return values.sort((a, b) => a - b)[values.length >> 1];
}

/** "348 nodes, 66 timers, …" */
function tell({ nodes, timers, tweens, nodeListeners, memory }: Population): string {
	return `${nodes} nodes, ${timers} timers, ${tweens} tweens, ${nodeListeners} listeners, ${memory.toFixed(0)} MB`;
}

/** Says what is measured next: most of it takes minutes. */
function begin(what: string): void {
	console.log(`\n${what} …`);
}

function print(what: string, value: string, goal = ""): void {
	// Pads to columns but never cuts: a longer label pushes its value to the right.
	console.log(`  ${what.padEnd(52)}${value.padStart(10)}   ${goal}`);
}

begin(`Building the game, and starting it ${STARTS} times`);
await buildSite(FOLDER, await soundContent(), { driver: false });
const server = await serveBuild(FOLDER);
const starts: Start[] = [];
for (let i = 0; i < STARTS; i++) starts.push(await measureStart(server.url));
/**
 * The script lists come from the first start alone; the other starts add only their seconds.
 */
const { scriptsTo } = starts[0];
print(
	"From opening the page to the running game scene",
	`${median(starts.map((s) => s.seconds)).toFixed(2)} s`,
	"at most 4 s",
);
print(
	"Scripts before the launch scene, compressed",
	`${(await compressedSize(scriptsTo.Splash)).toFixed(0)} KB`,
	"at most 250 KB",
);
print(
	"Scripts until the game scene runs, compressed",
	`${(await compressedSize(scriptsTo.Game)).toFixed(0)} KB`,
	"at most 600 KB",
);

begin(`First starts over slow lines, each ${SLOW_STARTS} times`);
const slow4G = await usualFirstStart(server.url, LINES.slow4G);
print("Until the first fight on slow 4G", `${slow4G.seconds.toFixed(1)} s`, "at most 12 s");
print("Carried until then", `${slow4G.megabytes.toFixed(2)} MB`, "at most 2.1 MB");
print("Requests until then", String(slow4G.requests));
const fast4G = await usualFirstStart(server.url, LINES.fast4G);
print("The same on 4G", `${fast4G.seconds.toFixed(1)} s`, "at most 5 s");
/**
 * The last argument asks for a phone without a large screen; the line is the same slow one as
 * above, so the two results can be compared.
 */
const smallScreen = await usualFirstStart(server.url, LINES.slow4G, false);
print("On a small screen and slow 4G", `${smallScreen.seconds.toFixed(1)} s`);
print("Carried there", `${smallScreen.megabytes.toFixed(2)} MB`);
await server.close();

begin("Graphics memory, in the first fight and through all views");
/**
 * Stays open for the frames, the holds and the kept memory below, and is closed after the last of
 * them.
 */
const withDriver = await serveNewBuild();
const graphics = await measureGraphicsMemory(withDriver.url);
print("In the first fight", `${graphics.fight.toFixed(0)} MB`, `at most ${MOST_GRAPHICS.fight} MB`);
print("When every view was open once", `${graphics.afterTour.toFixed(0)} MB`, `at most ${MOST_GRAPHICS.afterTour} MB`);
print("And five minutes later", `${graphics.later.toFixed(0)} MB`, `at most ${MOST_GRAPHICS.later} MB`);

begin("What the engine and the save cost");
const runtime = await measureRuntime();
print("A frame of 1,000 nodes, 300 of them moving", `${runtime.engine.toFixed(2)} ms`);
print("The same picture with bare PixiJS", `${runtime.bare.toFixed(2)} ms`);
// A ratio depends less on the machine than milliseconds do: 3 ms against 2 ms gives x 1.50.
print("The runtime's share", `x ${(runtime.engine / runtime.bare).toFixed(2)}`, "at most x 1.5");
const cipher = measureCipher();
print("Sealing a save of 200 KB", `${cipher.seal.toFixed(1)} ms`, "at most 5 ms");
print("Opening it", `${cipher.open.toFixed(1)} ms`);

begin("Frames of a heavy fight");
const frame = await measureDrawnFight(withDriver.url);
print("Script in a frame, median", `${frame.median.toFixed(1)} ms`, "at most 4 ms");
print("One frame in a hundred takes longer than", `${frame.slow.toFixed(1)} ms`, "at most 8 ms");
const slowFrame = await measureDrawnFight(withDriver.url, SLOWDOWN);
// in milliseconds it would only tell how fast this machine is, and how busy
print(`The processor ${SLOWDOWN} times slower, median`, `${slowFrame.median.toFixed(1)} ms`);
// Again a ratio, for the same reason: a slow frame of 40 ms at a median of 10 ms gives x 4.0.
print(
	"One in a hundred there takes so many times as long",
	`x ${(slowFrame.slow / slowFrame.median).toFixed(1)}`,
	"at most x 5",
);

begin(`What holds up a phone that is ${SLOWDOWN} times slower`);
const holds = await measureHolds(withDriver.url, SLOWDOWN);
// The list comes sorted with the longest first, and always holds at least the entry for the music.
// Browsers report tasks only from 50 ms on, so 0 means that none was that long.
print("The game stands still for", `${holds[0].length} ms`, "at most 200 ms");
// Only the last part of each path is shown: "Audios/bgm_woods" becomes "bgm_woods".
console.log(`  ${holds.map(({ by, length }) => `${basename(by)} ${length}`).join(", ")}`);

begin(`Memory that ${MINUTES} minutes of a heavy fight keep, drawn`);
/**
 * Both values are taken after a forced garbage collection, the first once the fight has warmed up,
 * so a difference is memory that is still held.
 */
const kept = await measureKeptMemory(withDriver.url, MINUTES);
print("After a moment", `${kept.before.toFixed(0)} MB`);
print("In the end", `${kept.after.toFixed(0)} MB`, "as before");
await withDriver.close();

begin("Fights without a screen");
const speed = await measureSpeed();
// Here more is better: ten minutes of fight in 1.5 seconds would be x 400.
print("An ordinary one", `x ${speed.toFixed(0)}`, "at least x 300");
/**
 * The counts are the highest seen over 25 seconds of fight, and the memory is the heap of this
 * very process, including what the steps above have left in it.
 */
const { before, after } = await measureGrowth(MINUTES);
console.log(`  A heavy one after a minute: ${tell(before)}\n  and ${MINUTES} minutes later: ${tell(after)}`);
