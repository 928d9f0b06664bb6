// Plain JavaScript and nothing but Node, because on a fresh clone it runs before the packages are there.
import { mkdirSync, readFileSync, rmSync, statSync, utimesSync, writeFileSync } from "node:fs";
import { dirname } from "node:path";
import { setTimeout as wait } from "node:timers/promises";

/** Milliseconds between two signs of life, and how long somebody may be silent on a busy machine. */
const BEAT = 1000;
const SILENCE = 20 * BEAT;
/** Milliseconds from one look at the sign to the next, and after how many of them it is a long wait. */
const LOOK = 200;
const LONG = 10;

/**
 * Lets one process at a time do a piece of work that others would only do again, or disturb. The file stands there
 * meanwhile.
 * @param {string} sign
 * @param {() => void} [waits] is called once when somebody else takes long
 * @returns {Promise<() => void>} what ends the turn
 */
export async function takeTurn(sign, waits) {
	mkdirSync(dirname(sign), { recursive: true });
	for (let looks = 1; !putUp(sign); looks++) {
		if (!isAtWork(sign)) {
			rmSync(sign, { force: true });
			continue;
		}
		if (looks === LONG) waits?.();
		await wait(LOOK);
	}
	const beat = setInterval(() => {
		try {
			utimesSync(sign, new Date(), new Date());
		} catch {
			// somebody has cleared the folder away: the work goes on
		}
	}, BEAT);
	beat.unref();
	return () => {
		clearInterval(beat);
		rmSync(sign, { force: true });
	};
}

/** @param {string} sign */
function putUp(sign) {
	try {
		writeFileSync(sign, String(process.pid), { flag: "wx" });
		return true;
	} catch (error) {
		if (/** @type {NodeJS.ErrnoException} */ (error).code === "EEXIST") return false;
		throw error;
	}
}

/**
 * Who was ended from outside leaves his sign behind, and his number may be another process's by now.
 * @param {string} sign
 */
function isAtWork(sign) {
	try {
		process.kill(Number(readFileSync(sign, "utf8")) || process.pid, 0);
		return Date.now() - statSync(sign).mtimeMs < SILENCE;
	} catch {
		return false;
	}
}
