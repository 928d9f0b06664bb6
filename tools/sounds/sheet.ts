/*
 * Renders the chosen sounds one after another, writes each as a WAV file and prints a row of
 * figures measured from the same channels. Sounds whose role is music then go through the workshop
 * as well, and the files it makes are measured where they loop. The heading and the rows line up
 * only through fixed widths, so they must change together.
 */
import { mkdirSync, writeFileSync } from "node:fs";
import { basename } from "node:path";
import { STORE } from "../content";
import readArt from "../content/jobs/readArt";
import { render } from "../content/sounds/synthesizer";
import { Workshop } from "../content/workshop";
import { measureSeams } from "./loops";
import { type Measures, measure } from "./measure";
import { toWav } from "./wav";

const FOLDER = ".cache/sheets/sounds";

/** Renders all sounds, or only those whose name begins so, for who can listen, and prints figures for who can't. */
export async function listenToSounds(beginnings: readonly string[]): Promise<void> {
	const { sounds } = await readArt("content");
	// An empty list takes every sound. Otherwise the last part of the path counts: "co" takes
	// "jobs/coin" but not "jobs/icon".
	const chosen = sounds
		.map(({ path, sound }) => ({ name: basename(path), sound }))
		.filter(({ name }) => !beginnings.length || beginnings.some((beginning) => name.startsWith(beginning)));
	mkdirSync(FOLDER, { recursive: true });
	console.log("                 seconds    LUFS  loudest  lost on a phone  above 2 kHz   peak");
	for (const { name, sound } of chosen) {
		const channels = render(sound);
		writeFileSync(`${FOLDER}/${name}.wav`, toWav(channels));
		console.log(name.padEnd(14), row(sound.length, measure(channels)));
	}
	await checkLoops(chosen.filter(({ sound }) => sound.role === "music"));
	console.log(`${chosen.length} sounds are in ${FOLDER}/`);
}

/**
 * The fraction in bright is printed as a percentage, so 0.125 becomes "12.5 %".
 */
function row(length: number, { loudness, loudest, phoneLoss, bright, peak }: Measures): string {
	return [
		length.toFixed(2).padStart(9),
		loudness.toFixed(1).padStart(7),
		loudest.toFixed(1).padStart(8),
		`${phoneLoss.toFixed(1)} dB`.padStart(16),
		`${(100 * bright).toFixed(1)} %`.padStart(12),
		`${peak.toFixed(1)} dB`.padStart(9),
	].join(" ");
}

async function checkLoops(tunes: readonly { name: string; sound: Parameters<typeof render>[0] }[]): Promise<void> {
	// Without music no workshop is opened and no heading printed.
	if (!tunes.length) return;
	const workshop = new Workshop(STORE);
	try {
		// Promise.all keeps the order of the tunes, however soon each is made; the index below
		// needs it to put the right name beside each seam.
		const files = await Promise.all(tunes.map(({ sound }) => workshop.make("sound", sound)));
		const seams = await measureSeams(files);
		console.log("\nWhere tunes begin anew: quietest 10 ms beside the music around, sharpest step beside the others");
		seams.forEach(({ dip, step }, i) => {
			console.log(tunes[i].name.padEnd(14), `${dip.toFixed(1)} dB`.padStart(9), `× ${step.toFixed(2)}`.padStart(8));
		});
	} finally {
		workshop.close();
	}
}
