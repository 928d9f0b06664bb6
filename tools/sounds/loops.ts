import { readFileSync } from "node:fs";
import { openScript } from "../browser/openScript";
import { launchBrowser } from "../browser/phone";
import type { SoundFile } from "../content/jobs/sound";
import type {} from "./seamPage";

/** What happens where a tune begins anew or one part gives way to the next, as a browser plays the finished file. */
export interface Seam {
	/** Decibels of its quietest 10 ms beside the music around it. Silence is a gap that everybody hears. */
	readonly dip: number;
	/** The largest step from one sample to the next beside the largest in the music around it: more than 1 clicks. */
	readonly step: number;
}

/** Plays tunes over their seams; tells of each tune's worst. */
export async function measureSeams(tunes: readonly SoundFile[]): Promise<Seam[]> {
	const browser = await launchBrowser();
	try {
		const page = await openScript(browser, "tools/sounds/seamPage.ts");
		const worst: Seam[] = [];
		for (const tune of tunes) {
			const bytes = readFileSync(tune.file).toString("base64");
			const count = tune.cuts?.length ?? 1;
			const seams: Seam[] = [];
			for (let i = 0; i < count; i++) {
				const moment = (i * tune.duration) / count;
				const heard = await page.evaluate(([at, file, made]) => hear(at, file, made), [moment, bytes, tune] as const);
				seams.push(seamOf(heard));
			}
			worst.push({
				dip: Math.min(...seams.map(({ dip }) => dip)),
				step: Math.max(...seams.map(({ step }) => step)),
			});
		}
		return worst;
	} finally {
		await browser.close();
	}
}

/** Of two seconds, in the middle of which it lies. */
function seamOf(heard: readonly number[]): Seam {
	const middle = heard.length / 2;
	const powers = Array.from({ length: 200 }, (_, i) =>
		heard.slice(i * 441, i * 441 + 441).reduce((sum, x) => sum + x * x, 0),
	);
	const around = powers.reduce((sum, power) => sum + power, 0) / powers.length;
	let [atSeam, elsewhere] = [0, 0];
	for (let i = 1; i < heard.length; i++) {
		const step = Math.abs(heard[i] - heard[i - 1]);
		if (Math.abs(i - middle) < 441) atSeam = Math.max(atSeam, step);
		else elsewhere = Math.max(elsewhere, step);
	}
	const quietest = Math.min(...powers.slice(95, 106));
	return { dip: 10 * Math.log10(Math.max(quietest / around, 1e-12)), step: atSeam / elsewhere };
}
