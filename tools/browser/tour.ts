import type { Frame } from "playwright-core";

/** Frames without an end, or parts of views that show nothing by themselves. */
const SHOWN_FOR = 0.4;

/** Opens every view of the game once, each for a moment. */
export async function tourViews(game: Frame): Promise<number> {
	const names = await game.evaluate(() => gallery.names().filter((name) => /^UI|View$/.test(name)));
	for (const name of names) {
		await game.evaluate((view) => gallery.show(view).catch(() => {}), name);
		await game.page().waitForTimeout(SHOWN_FOR * 1000);
	}
	await game.evaluate(() => gallery.clear());
	return names.length;
}

/** Lets the page believe that minutes have passed; what looks at the time does so within seconds. */
export async function passMinutes(game: Frame, minutes: number): Promise<void> {
	await game.evaluate((time) => {
		const now = performance.now.bind(performance);
		performance.now = () => now() + time;
	}, minutes * 60_000);
	await game.page().waitForTimeout(6000);
}
