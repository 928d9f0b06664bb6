import { readFileSync, rmSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { setTimeout as wait } from "node:timers/promises";

/** Lets one build at a time work in a folder: a second one would make the same pieces again. Answers what ends the turn. */
export async function takeTurn(folder: string): Promise<() => void> {
	const sign = join(folder, "builder");
	while (!putUp(sign)) {
		if (isAtWork(sign)) await wait(200);
		else rmSync(sign, { force: true });
	}
	return () => rmSync(sign, { force: true });
}

function putUp(sign: string): boolean {
	try {
		writeFileSync(sign, String(process.pid), { flag: "wx" });
		return true;
	} catch (error) {
		if ((error as NodeJS.ErrnoException).code === "EEXIST") return false;
		throw error;
	}
}

/** A build that was ended from outside leaves its sign behind. */
function isAtWork(sign: string): boolean {
	try {
		process.kill(Number(readFileSync(sign, "utf8")) || process.pid, 0);
		return true;
	} catch {
		return false;
	}
}
