import { watch } from "chokidar";
import { assemble, type Content } from "./assemble";
import { Readings } from "./readings";
import { takeTurn } from "./turn";
import { Workshop } from "./workshop";

export type { Content };

/** The bundles as the game loads them: one folder each, with `config.<version>.json` as its table of contents. */
export const CONTENT_FOLDER = ".cache/content/assets";
export const STORE = ".cache/content/made";
/** Art, data, trees and the check are read side by side. */
const READERS = 4;
const FOLDERS = { content: "content", trees: "src" };

/** What must be mended in the sources; all that is sound has been built nevertheless. */
export class ContentError extends Error {
	constructor(readonly content: Content) {
		super(`The content has faults:\n${content.faults.map(({ at, what }) => `  ${at}: ${what}`).join("\n")}`);
	}
}

/** Builds all content from its sources; what is unchanged is taken from the last time. Throws a `ContentError` for faults. */
export async function buildContent(): Promise<Content> {
	const workshop = new Workshop(STORE);
	const endTurn = await takeTurn(STORE);
	try {
		const sources = await new Readings(workshop, FOLDERS).read();
		const [content, { faults, pending }] = await Promise.all([
			assemble(workshop, sources, CONTENT_FOLDER),
			workshop.read("checkTables", sources),
		]);
		const all = { ...content, faults: [...content.faults, ...faults], pending };
		if (all.faults.length) throw new ContentError(all);
		return all;
	} finally {
		workshop.close();
		endTurn();
	}
}

/**
 * Builds again after each change of a source and hands on the new versions. Faults are printed, and the game goes on with
 * what is sound. Answers what ends the watch.
 */
export function watchContent(changed: (content: Content) => void): () => Promise<void> {
	const workshop = new Workshop(STORE, READERS);
	const readings = new Readings(workshop, FOLDERS);
	let building: Promise<void> | null = null;
	let isStale = true;
	let last = "";

	const rebuild = async () => {
		while (isStale) {
			isStale = false;
			const sources = await readings.read();
			const content = await assemble(workshop, sources, CONTENT_FOLDER);
			const versions = JSON.stringify(content.versions);
			if (last && versions !== last) changed(content);
			last = versions;
			// the check is not waited for: the change is seen first
			const { faults } = isStale ? { faults: [] } : await workshop.read("checkTables", sources);
			for (const { at, what } of [...content.faults, ...faults]) console.error(`${at}: ${what}`);
		}
	};
	const renew = () => {
		building ??= rebuild()
			.catch((error) => console.error(error))
			.finally(() => {
				building = null;
				if (isStale) renew();
			});
	};
	const watcher = watch(Object.values(FOLDERS), { ignoreInitial: true, ignored: /\.test\.ts$/ });
	watcher.on("all", (_event, file) => {
		readings.forget(file);
		isStale = true;
		renew();
	});
	renew();
	return async () => {
		await watcher.close();
		isStale = false;
		await building;
		workshop.close();
	};
}
