/*
 * Turns the outcome of a run into lines on the console. One function sums each bundle's files by
 * ending and then names tables and assets that are still missing; the other sets the weight of the
 * first fight beside its limit. Both only print: going over the limit stops nothing here.
 */
import type { Content } from "./assemble";
import type { Weight } from "./firstFight";

/** More than this, and a new player on a phone waits too long. */
const FIRST_FIGHT = 2.5 * 1024 * 1024;

/** Prints how large the bundles became and what was made anew. */
export function printReport({ bundles, unwritten, pending = [], made }: Content, seconds: number): void {
	for (const { name, pages, assets, files } of bundles) {
		const sizes = new Map<string, number>();
		for (const file of files) {
			// Takes what follows the last dot; a name without a dot counts whole, since -1 + 1 is
			// 0.
			const ending = file.name.slice(file.name.lastIndexOf(".") + 1);
			sizes.set(ending, (sizes.get(ending) ?? 0) + file.bytes);
		}
		const total = files.reduce((sum, { bytes }) => sum + bytes, 0);
		const kinds = [...sizes].map(([ending, bytes]) => `${ending} ${kilobytes(bytes)}`).join(", ");
		console.log(`${name.padEnd(10)} ${kilobytes(total).padStart(9)}  ${assets} assets on ${pages} pages (${kinds})`);
	}
	if (unwritten.length) console.log(`Empty until somebody writes them: the tables ${unwritten.join(", ")}`);
	if (pending.length) console.log(`Named by tables and still to be made: ${countKinds(pending)}`);
	console.log(`${made} pieces made in ${seconds.toFixed(1)} s; the others were there.`);
}

export function printFirstFight({ pictures, bytes }: Weight): void {
	const room = `at most ${kilobytes(FIRST_FIGHT)}`;
	console.log(`Before the first fight, ${pictures} pictures load: ${kilobytes(bytes)} (${room})`);
}

/**
 * Whole units of 1024 bytes: the limit of 2.5 * 1024 * 1024 prints as "2560 KB".
 */
function kilobytes(bytes: number): string {
	return `${(bytes / 1024).toFixed(0)} KB`;
}

/** "12 frame, 3 sound" for things like "frame UI/Images/coin". */
function countKinds(things: readonly string[]): string {
	// The kind is the text before the first space; kinds appear in the order in which they first
	// occur.
	const kinds = things.map((thing) => thing.split(" ")[0]);
	return [...new Set(kinds)].map((kind) => `${kinds.filter((other) => other === kind).length} ${kind}`).join(", ");
}
