import { cp, readdir, readFile, rename, rm, writeFile } from "node:fs/promises";
import { join } from "node:path";

const HASH = /\b[0-9a-f]{8}\b/g;
/** The only file whose name has none; colours in the pages look like one, too. */
const HASH_OF_PAGE = /(?<=game\.html\?v=)[0-9a-f]{8}/g;
const NAMES_FILES = /\.(html|js|json)$/;

/**
 * Makes the build that follows a finished one. The game is the same, but all that has a hash in its address has another one,
 * as after a change of everything.
 */
export async function makeNextBuild(folder: string, next: string): Promise<void> {
	await rm(next, { recursive: true, force: true });
	await cp(folder, next, { recursive: true });
	const entries = await readdir(next, { recursive: true, withFileTypes: true });
	const files = entries.filter((entry) => entry.isFile()).map((entry) => join(entry.parentPath, entry.name));
	const outerPage = await readFile(join(next, "index.html"), "utf8");
	const known = new Set([...files.flatMap((file) => file.match(HASH) ?? []), ...(outerPage.match(HASH_OF_PAGE) ?? [])]);
	const renew = (text: string) => text.replace(HASH, (hash) => (known.has(hash) ? opposite(hash) : hash));
	for (const file of files) {
		if (NAMES_FILES.test(file)) await writeFile(file, renew(await readFile(file, "utf8")));
		await rename(file, renew(file));
	}
}

function opposite(hash: string): string {
	return hash.replace(/./g, (digit) => (15 - Number.parseInt(digit, 16)).toString(16));
}
