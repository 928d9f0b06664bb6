import { watch } from "chokidar";
import { assemble, type Content } from "./assemble";
import { Workshop } from "./workshop";

export type { Content };

/** The bundles as the game loads them: one folder each, with `config.<version>.json` as its table of contents. */
export const CONTENT_FOLDER = ".cache/content/assets";
export const STORE = ".cache/content/made";

/** What must be mended in the sources; all that is sound has been built nevertheless. */
export class ContentError extends Error {
	constructor(readonly content: Content) {
		super(`The content has faults:\n${content.faults.map(({ at, what }) => `  ${at}: ${what}`).join("\n")}`);
	}
}

/** Builds all content from its sources; what is unchanged is taken from the last time. Throws a `ContentError` for faults. */
export async function buildContent(): Promise<Content> {
	const workshop = new Workshop(STORE);
	try {
		return checked(await build(workshop));
	} finally {
		workshop.close();
	}
}

/**
 * Builds again after each change of a source and hands on the new versions. Faults are printed, and the game goes on with
 * what is sound. Answers what ends the watch.
 */
export function watchContent(changed: (content: Content) => void): () => Promise<void> {
	const workshop = new Workshop(STORE);
	let building: Promise<void> | null = null;
	let isStale = false;
	let last = "";

	const rebuild = async () => {
		while (isStale) {
			isStale = false;
			const content = await build(workshop);
			for (const { at, what } of content.faults) console.error(`${at}: ${what}`);
			const versions = JSON.stringify(content.versions);
			if (last && versions !== last) changed(content);
			last = versions;
		}
		building = null;
	};
	const renew = () => {
		isStale = true;
		building ??= rebuild().catch(console.error);
	};
	const watcher = watch(["content", "src"], { ignoreInitial: true, ignored: /\.test\.ts$/ });
	watcher.on("all", renew);
	renew();
	return async () => {
		await watcher.close();
		await building;
		workshop.close();
	};
}

function build(workshop: Workshop): Promise<Content> {
	return assemble(workshop, { content: "content", trees: "src", output: CONTENT_FOLDER });
}

function checked(content: Content): Content {
	if (content.faults.length) throw new ContentError(content);
	return content;
}
