import type { Frame } from "playwright-core";
import type { MgrPartner, MgrSkill } from "../../src/cards";
import type { AudioPlayer, MgrUi, PrefabEntry } from "../../src/core";
import { UIPrefabs } from "../../src/core/const";
import type { UnlockCtrl } from "../../src/player";
import type { PartnerCfg, SkillCfg } from "../../src/tables";
import { gameFrame, launchBrowser, newPhone, waitForScene } from "../browser/phone";

/** Views that most players open, each for the first time. */
const { PageHero, PagePartner, PageShop, PageMine, PageBoss, RouletteView, UISetView, MailView } = UIPrefabs;
const VIEWS: readonly PrefabEntry[] = [
	UISetView,
	PageShop,
	PagePartner,
	PageHero,
	RouletteView,
	PageMine,
	PageBoss,
	MailView,
];
const TUNE = "Audios/bgm_woods";

/** How long nothing could be touched at a stretch, in milliseconds, and what held the game. */
export interface Hold {
	readonly by: string;
	readonly length: number;
}

/**
 * The longest hold while each common view opens and while a new land's music begins, the longest first. In Chinese, whose
 * letters are many, and with plenty to list.
 */
export async function measureHolds(site: string, slowdown: number): Promise<Hold[]> {
	const browser = await launchBrowser();
	try {
		const page = await (await newPhone(browser, { width: 376, height: 668, frameRate: 30 })).newPage();
		await page.goto(site, { waitUntil: "commit" });
		const english = await gameFrame(page);
		await waitForScene(english, "Game");
		await english.evaluate(() => tumblewick.language("zh"));
		await page.reload();
		const game = await gameFrame(page);
		await waitForScene(game, "Game");
		await game.evaluate(playMinutes, 2); // what is prepared in quiet moments is ready by then
		const processor = await page.context().newCDPSession(page);
		await processor.send("Emulation.setCPUThrottlingRate", { rate: slowdown });
		const holds = [{ by: TUNE, length: await longestHold(game, playTune, TUNE) }];
		for (const view of VIEWS) holds.push({ by: view.url, length: await longestHold(game, openView, view) });
		return holds.sort((a, b) => b.length - a.length);
	} finally {
		await browser.close();
	}
}

async function longestHold<T>(game: Frame, act: (what: T) => Promise<void>, what: T): Promise<number> {
	await game.evaluate(watchHolds);
	await game.evaluate(act as (what: unknown) => Promise<void>, what);
	await game.page().waitForTimeout(2000);
	return game.evaluate(() => Math.max(0, ...holds));
}

// What follows runs in the page, where nothing else of this file is known.

declare global {
	var holds: number[];
	var holdWatch: PerformanceObserver | undefined;
}

function watchHolds(): void {
	globalThis.holds = [];
	globalThis.holdWatch?.disconnect();
	globalThis.holdWatch = new PerformanceObserver((list) => {
		for (const { duration } of list.getEntries()) holds.push(duration);
	});
	globalThis.holdWatch.observe({ type: "longtask" });
}

/** By a player who may open everything, and owns every card. */
async function playMinutes(minutes: number): Promise<void> {
	tumblewick.skipGuide();
	(tumblewick.manager("UnlockCtrl") as UnlockCtrl).isUnlock = () => true;
	const partners = Object.values((tumblewick.table("PartnerCfg") as PartnerCfg).cfg);
	(tumblewick.manager("MgrPartner") as MgrPartner).addPartners(partners.map(({ id }) => ({ id, count: 5 })));
	const skills = Object.values((tumblewick.table("SkillCfg") as SkillCfg).cfg);
	(tumblewick.manager("MgrSkill") as MgrSkill).addSkills(skills.map(({ id }) => ({ id, count: 5 })));
	await tumblewick.advance(60 * minutes);
}

async function openView(entry: PrefabEntry): Promise<void> {
	const views = tumblewick.manager("MgrUi") as MgrUi;
	views.closeAll();
	await views.openViewAsync(entry);
}

async function playTune(path: string): Promise<void> {
	await tumblewick.find("AudioManage")!.getComponent<AudioPlayer>("AudioPlayer")!.playMusic(path);
}
