import { contentHash } from "./settings";

/** What a page names in its tags and styles. */
const NAMED = /(?<=\s(?:src|href|data-\w+)="|url\(")[^"]+(?=")/g;

/** Where a page wants to know its own hash. */
const OWN_HASH = "%build%";

/**
 * Gives every file that a page names an address that changes with its content, so that no cache hands out an old one.
 * Pages stay where they are: one that another page frames has its hash behind the name, and written in itself, since a site
 * answers with its newest page whatever hash is asked for.
 */
export function withHashes(files: ReadonlyMap<string, string | Uint8Array>): Map<string, string | Uint8Array> {
	const placed = new Map<string, string | Uint8Array>();
	const addresses = new Map<string, string>();

	const addressOf = (path: string): string => {
		const content = files.get(path);
		if (content === undefined) return path;
		let address = addresses.get(path);
		if (!address) addresses.set(path, (address = place(path, content)));
		return address;
	};
	const place = (path: string, content: string | Uint8Array): string => {
		if (isPage(path)) {
			const page = String(content).replace(NAMED, addressOf);
			const hash = contentHash(page);
			placed.set(path, page.replace(OWN_HASH, hash));
			return `${path}?v=${hash}`;
		}
		const address = path.replace(/\.\w+$/, (extension) => `.${contentHash(content)}${extension}`);
		placed.set(address, content);
		return address;
	};

	for (const path of files.keys()) if (isPage(path)) addressOf(path);
	for (const [path, content] of files) if (!addresses.has(path)) placed.set(path, content);
	return placed;
}

function isPage(path: string): boolean {
	return path.endsWith(".html");
}
