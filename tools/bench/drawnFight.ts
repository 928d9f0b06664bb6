import type { BattleWorld } from "../../src/battle";
import type { MgrPartner } from "../../src/cards";
import type { PartnerCfg, SkillCfg } from "../../src/tables";
import { gameFrame, launchBrowser, newPhone, waitForScene } from "../browser/phone";
import { serveNewBuild } from "../site/serveBuild";

/** Milliseconds of script for a frame. */
export interface FrameCost {
	median: number;
	/** One frame in a hundred takes longer. */
	slow: number;
}

/** What a frame costs while the hero, five partners and six skills fight twenty enemies who never fall; `slowdown` says how many times slower the processor works. */
export async function measureDrawnFight(slowdown = 1): Promise<FrameCost> {
	const server = await serveNewBuild();
	const browser = await launchBrowser();
	try {
		// Small, because only the work of the script is measured: a machine without a graphics card must keep up.
		const page = await (await newPhone(browser, { width: 376, height: 668, frameRate: 60 })).newPage();
		await page.goto(server.url, { waitUntil: "commit" });
		const game = await gameFrame(page);
		await waitForScene(game, "Game");
		await game.waitForFunction(() => battleWorld?.enemys.length);
		await game.evaluate(crowdField);
		const processor = await page.context().newCDPSession(page);
		await processor.send("Emulation.setCPUThrottlingRate", { rate: slowdown });
		await page.waitForTimeout(4000);
		return await game.evaluate(watchFrames, 20);
	} finally {
		await browser.close();
		await server.close();
	}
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
