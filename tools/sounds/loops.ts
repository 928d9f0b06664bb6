import { readFileSync } from "node:fs";
import { launchBrowser } from "../browser/phone";
import type { SoundFile } from "../content/jobs/sound";

/** What happens where a tune begins anew, as a browser plays the finished file. */
export interface Seam {
	/** Decibels of its quietest 10 ms beside the music around it. Silence is a gap that everybody hears. */
	readonly dip: number;
	/** The largest step from one sample to the next beside the largest in the music around it: more than 1 clicks. */
	readonly step: number;
}

/** Plays the ends of tunes into their beginnings. */
export async function measureSeams(tunes: readonly SoundFile[]): Promise<Seam[]> {
	const browser = await launchBrowser();
	try {
		const page = await browser.newPage();
		const seams: Seam[] = [];
		for (const { file, duration, lead = 0 } of tunes) {
			const bytes = readFileSync(file).toString("base64");
			seams.push(await page.evaluate(playSeam, { bytes, duration, lead }));
		}
		return seams;
	} finally {
		await browser.close();
	}
}

/** Runs in the page: the second before the end and the one after it. Has no functions of its own with names, which compilers mark. */
async function playSeam({ bytes, duration, lead }: { bytes: string; duration: number; lead: number }): Promise<Seam> {
	const RATE = 44100;
	const context = new OfflineAudioContext(1, 2 * RATE, RATE);
	const source = context.createBufferSource();
	source.buffer = await context.decodeAudioData(Uint8Array.from(atob(bytes), (c) => c.charCodeAt(0)).buffer);
	Object.assign(source, { loop: true, loopStart: lead, loopEnd: lead + duration });
	source.connect(context.destination);
	source.start(0, lead + duration - 1);
	const heard = (await context.startRendering()).getChannelData(0);
	const powers = Array.from({ length: 200 }, (_, i) =>
		heard.subarray(i * 441, i * 441 + 441).reduce((sum, x) => sum + x * x, 0),
	);
	const around = powers.reduce((sum, power) => sum + power, 0) / powers.length;
	let [atSeam, elsewhere] = [0, 0];
	for (let i = 1; i < heard.length; i++) {
		const step = Math.abs(heard[i] - heard[i - 1]);
		if (Math.abs(i - RATE) < 441) atSeam = Math.max(atSeam, step);
		else elsewhere = Math.max(elsewhere, step);
	}
	const quietest = Math.min(...powers.slice(95, 106));
	return { dip: 10 * Math.log10(Math.max(quietest / around, 1e-12)), step: atSeam / elsewhere };
}
