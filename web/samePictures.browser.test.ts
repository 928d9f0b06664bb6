import type { Frame, Page } from "playwright-core";
import { expect, inject, test } from "vitest";
import type { BattleWorld } from "../src/battle";
import type { Skeleton } from "../src/engine";
import { gameFrame, launchBrowser, newPhone, waitForScene } from "../tools/browser/phone";
import { passMinutes } from "../tools/browser/tour";

const FIGHT = "the fight";
/** Full of figures, icons, nine-slice panels and pictures of their own; none of them changes by being looked at. */
const SUBJECTS = [
	FIGHT,
	"UIHeroView",
	"UIPartnerView",
	"UIShopView",
	"UIBossView",
	"UIRouletteView",
	"UIPassView",
	"UIAlchemyView",
	"UIMineView",
];
/** Pictures are compared by the mean colours of so many squares. */
const SQUARES = { across: 25, down: 44 };
/** In red, green and blue together. Letters are a little darker or lighter on a sharper screen. */
const FAR = 60;
/** A badge or a number may have changed, a figure or a picture may not. */
const MOST_CHANGED = 12;

const WINDOW = { width: 188, height: 334 };

/** Red, green, blue and opacity of each square, at several moments, because much in a view moves. */
type Look = number[][];

/** Loads the whole page. */
async function play(page: Page): Promise<Frame> {
	await page.goto(inject("site"));
	const game = await gameFrame(page);
	await waitForScene(game, "Game");
	await game.evaluate(() => tumblewick.skipGuide());
	return game;
}

async function lookAtAll(game: Frame): Promise<Map<string, Look>> {
	const looks = new Map<string, Look>();
	for (const subject of SUBJECTS) {
		await game.evaluate(subject === FIGHT ? showFight : showView, subject);
		await game.waitForFunction(() => gallery.isComplete());
		// what comes late makes its entrance late, and the game says for three seconds that it is still loading
		await game.evaluate(() => tumblewick.advance(4));
		looks.set(subject, await game.evaluate(photograph, SQUARES));
	}
	return looks;
}

// These three run in the page, where nothing else of this file is known.

async function showView(name: string): Promise<void> {
	for (const part of tumblewick.find("Canvas/game")!.children) part.opacity = 255;
	await gallery.show(name);
	await tumblewick.advance(1);
}

/** The same hero before the same enemies, and nobody moves or says a word. */
async function showFight(): Promise<void> {
	gallery.clear();
	const isOfFight = (name: string) => ["battle", "title", "lower", "menu"].includes(name);
	for (const part of tumblewick.find("Canvas/game")!.children) if (!isOfFight(part.name)) part.opacity = 0;
	const world = battleWorld as BattleWorld;
	world.clear();
	world.reset();
	const { x, y } = world.hero.node;
	const kind = Math.min(...world.currBattleCtrl.loadEnemyIds());
	for (let i = 0; i < 4; i++) {
		const enemy = world.createEnemy(kind, x + 150 + i * 60, y - 60 + ((i * 47) % 120));
		if (enemy) world.enemys.push(enemy);
	}
	world.pause();
	const fighters = [world.hero, ...world.partners, ...world.enemys];
	const nodes = fighters.flatMap((fighter) => fighter?.node ?? []);
	for (const node of nodes) {
		nodes.push(...node.children);
		const figure = node.getComponent<Skeleton>("Skeleton");
		if (!figure) continue;
		figure.clip = figure.skeletonData!.clipNames[0];
		figure.paused = true;
	}
	await tumblewick.advance(1);
}

async function photograph({ across, down }: typeof SQUARES): Promise<Look> {
	const look: Look = [];
	for (let i = 0; i < 2; i++) {
		await tumblewick.advance(0.4);
		look.push(await gallery.photograph(across, down));
	}
	return look;
}

/** How many squares show at no moment what they showed before. */
function changedSquares(before: Look, after: Look): number {
	let count = 0;
	for (let at = 0; at < before[0].length; at += 4) {
		const distance = (a: number[], b: number[]) =>
			[0, 1, 2].reduce((sum, i) => sum + Math.abs(a[at + i] - b[at + i]), 0);
		if (before.every((a) => after.every((b) => distance(a, b) > FAR))) count++;
	}
	return count;
}

/** Does so while a view is on its way, as hasty players do. */
async function restart(game: Frame, language: string): Promise<void> {
	await game.evaluate((code) => {
		void gallery.show("UIRouletteView").catch(() => {});
		tumblewick.language(code);
		tumblewick.restart();
	}, language);
	await game.waitForFunction(() => tumblewick.scene !== "Game");
	await waitForScene(game, "Game");
	await game.evaluate(() => tumblewick.skipGuide());
}

/** Wishes for the second start while the first one is still on its way. */
async function restartTwice(game: Frame): Promise<void> {
	await game.evaluate(() => tumblewick.restart());
	const first = await game.waitForFunction(() => tumblewick.scene !== "Game" && tumblewick.manager("MgrUi")?.node);
	await game.evaluate(() => tumblewick.restart());
	await game.waitForFunction((old) => tumblewick.scene === "Game" && tumblewick.find("App") !== old, first);
}

async function loseGraphicsCard(game: Frame): Promise<void> {
	await game.evaluate(async () => {
		const canvas = document.querySelector("canvas")!;
		const card = canvas.getContext("webgl2")!.getExtension("WEBGL_lose_context")!;
		card.loseContext();
		await tumblewick.advance(0.5);
		card.restoreContext();
		await new Promise((resolve) => canvas.addEventListener("webglcontextrestored", resolve, { once: true }));
	});
}

/** Another window on another screen, and back to the old size there. */
async function moveToSharpScreen(page: Page): Promise<void> {
	const devtools = await page.context().newCDPSession(page);
	const screen = { screenWidth: 1080, screenHeight: 2400, deviceScaleFactor: 2, mobile: true };
	for (const { width, height } of [{ width: 300, height: 400 }, WINDOW]) {
		await devtools.send("Emulation.setDeviceMetricsOverride", { ...screen, width, height });
		await page.waitForTimeout(500);
	}
}

test.runIf(inject("driver"))("the fight and the views look as before, whatever has happened meanwhile", async () => {
	const browser = await launchBrowser();
	const phone = await newPhone(browser, { width: 2 * WINDOW.width, height: 2 * WINDOW.height });
	const page = await phone.newPage();
	// Some views bring sample presents, which the whole game tells of from then on. The partners come last: others make room
	// for them.
	const visit = await play(page);
	for (const view of SUBJECTS.slice(1).reverse()) await visit.evaluate(showView, view);
	const game = await play(page);
	const first = await lookAtAll(game);

	const changes: Record<string, number> = {};
	const compare = async (event: string) => {
		for (const [subject, look] of await lookAtAll(game)) {
			const count = changedSquares(first.get(subject)!, look);
			if (count > MOST_CHANGED) changes[`${subject} after ${event}`] = count;
		}
	};
	await restartTwice(game);
	for (const language of ["zh", "en", "zh", "en", "zh", "en"]) await restart(game, language);
	await compare("changes of language");
	await loseGraphicsCard(game);
	await compare("the loss of the graphics card");
	await moveToSharpScreen(page);
	await game.evaluate(() => gallery.clear());
	await passMinutes(game, 4); // whatever rests is read again there
	await compare("a move to another screen");
	const errors = await game.evaluate(() => tumblewick.errors);
	await browser.close();
	expect({ changes, errors }).toEqual({ changes: {}, errors: [] });
});
