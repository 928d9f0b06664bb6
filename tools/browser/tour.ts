import type { Frame } from "playwright-core";

/** Opens every view of the game once, each until all that it shows is there. */
export async function tourViews(game: Frame): Promise<number> {
	// Frames without an end, or parts of views, show nothing by themselves.
	const names = await game.evaluate(() => gallery.names().filter((name) => /^UI|View$/.test(name)));
	for (const name of names) {
		await game.evaluate(async (view) => {
			await gallery.show(view).catch(() => {});
			await tumblewick.advance(0.4);
		}, name);
		await game.waitForFunction(() => gallery.isComplete());
		await game.evaluate(() => tumblewick.advance(0.1)); // only what was drawn lies on the graphics card
	}
	await game.evaluate(() => gallery.clear());
	return names.length;
}

/** Waits by the page's own clock: what was to happen there until then has happened, however busy the machine is. */
export async function passSeconds(game: Frame, seconds: number): Promise<void> {
	await game.evaluate(async (time) => {
		await new Promise((passed) => setTimeout(passed, time));
		await tumblewick.advance(0.1); // what a picture no longer needs is given back with the next one
	}, seconds * 1000);
}

/** Lets the page believe that minutes have passed; what looks at the time does so within seconds. */
export async function passMinutes(game: Frame, minutes: number): Promise<void> {
	await game.evaluate((time) => {
		const now = performance.now.bind(performance);
		performance.now = () => now() + time;
	}, minutes * 60_000);
	await passSeconds(game, 6);
}
