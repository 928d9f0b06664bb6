import type { Frame, Page } from "playwright-core";
import type { BattleWorld } from "../../src/battle";
import type { MgrPartner } from "../../src/cards";
import type { PartnerCfg, SkillCfg } from "../../src/tables";
import { gameFrame, launchBrowser, newPhone, waitForScene } from "../browser/phone";

/** Milliseconds of script for a frame. */
export interface FrameCost {
	median: number;
	/** One frame in a hundred takes longer. */
	slow: number;
}

/** What the page keeps after a collection, in MB, when a fight has just begun and when it has lasted. */
export interface KeptMemory {
	before: number;
	after: number;
}

/** Drawn for each second of a fight that runs as fast as it can. What stays in memory comes with the fighters' deeds, not with frames. */
const FRAMES_PER_SECOND = 12;
/** Seconds until pools and caches are nearly as full as they get. */
const WARMING = 20;

/** What a frame costs in a heavy fight; `slowdown` says how many times slower the processor works. */
export function measureDrawnFight(site: string, slowdown = 1): Promise<FrameCost> {
	return inHeavyFight(site, async (page, game) => {
		const processor = await page.context().newCDPSession(page);
		await processor.send("Emulation.setCPUThrottlingRate", { rate: slowdown });
		await page.waitForTimeout(4000);
		return game.evaluate(watchFrames, 20);
	});
}

/** What so many minutes of a heavy fight leave behind, all of it drawn. */
export function measureKeptMemory(site: string, minutes: number): Promise<KeptMemory> {
	return inHeavyFight(site, async (page, game) => {
		await game.evaluate(hurry, FRAMES_PER_SECOND);
		const fight = (seconds: number) => game.evaluate(drawFrames, seconds * FRAMES_PER_SECOND);
		await fight(WARMING);
		const before = await keptMemory(page);
		await fight(60 * minutes);
		return { before, after: await keptMemory(page) };
	});
}

/** The hero, five partners and six skills against twenty enemies who never fall. */
async function inHeavyFight<T>(site: string, measure: (page: Page, game: Frame) => Promise<T>): Promise<T> {
	const browser = await launchBrowser();
	try {
		// Small, because only the work of the script is measured: a machine without a graphics card must keep up.
		const page = await (await newPhone(browser, { width: 376, height: 668, frameRate: 60 })).newPage();
		await page.goto(site, { waitUntil: "commit" });
		const game = await gameFrame(page);
		await waitForScene(game, "Game");
		await game.waitForFunction(() => battleWorld?.enemys.length);
		await game.evaluate(() => tumblewick.skipGuide()); // its story would pause the fight
		await game.evaluate(crowdField);
		return await measure(page, game);
	} finally {
		await browser.close();
	}
}

/** What the page's scripts keep after a collection, in MB. */
async function keptMemory(page: Page): Promise<number> {
	const devtools = await page.context().newCDPSession(page);
	await devtools.send("HeapProfiler.collectGarbage");
	const { usedSize } = await devtools.send("Runtime.getHeapUsage");
	return usedSize / 2 ** 20;
}

// What follows runs in the page, where nothing else of this file is known.

async function crowdField(): Promise<void> {
	const world = battleWorld as BattleWorld;
	const partners = Object.keys((tumblewick.table("PartnerCfg") as PartnerCfg).cfg).map(Number);
	(tumblewick.manager("MgrPartner") as MgrPartner).getEquipedId = (slot) => partners[slot];
	for (let slot = 0; slot < 5; slot++) await world.changePartner(slot, partners[slot]);
	const skills = Object.values((tumblewick.table("SkillCfg") as SkillCfg).cfg).filter(({ type }) => type !== 1);
	for (const { id } of skills.slice(0, 6)) world.skillCtrl.addCustomSkill(id, 3);

	const mode = world.currBattleCtrl;
	mode.bornEnemy = (enemy, position, bulletId) => enemy.born(position, "1000000000000000", "0", bulletId);
	const kinds = mode.loadEnemyIds();
	const { x, y } = world.hero.node;
	world.clear();
	for (let i = 0; i < 20; i++) {
		const enemy = world.createEnemy(kinds[i % kinds.length], x + 250 + i * 12, y - 60 + ((i * 37) % 120));
		if (enemy) world.enemys.push(enemy);
	}
}

/** Gives the page its next picture at once, and lets it believe that as much time has passed as ever. */
function hurry(framesPerSecond: number): void {
	let time = performance.now();
	window.requestAnimationFrame = (callback) =>
		window.setTimeout(() => {
			time += 1000 / framesPerSecond;
			callback(time);
		});
}

async function drawFrames(count: number): Promise<void> {
	for (let i = 0; i < count; i++) await new Promise(requestAnimationFrame);
}

async function watchFrames(seconds: number): Promise<FrameCost> {
	const request = window.requestAnimationFrame;
	const costs: number[] = [];
	// The page may ask for more frames than the game runs.
	let isRun = false;
	const world = battleWorld as BattleWorld;
	const { lateUpdate } = world;
	world.lateUpdate = (dt) => {
		isRun = true;
		lateUpdate.call(world, dt);
	};
	window.requestAnimationFrame = (callback) =>
		request((time) => {
			isRun = false;
			const begin = performance.now();
			callback(time);
			if (isRun) costs.push(performance.now() - begin);
		});
	await new Promise((resolve) => setTimeout(resolve, seconds * 1000));
	window.requestAnimationFrame = request;
	costs.sort((a, b) => a - b);
	return { median: costs[costs.length >> 1], slow: costs[Math.floor(costs.length * 0.99)] };
}
