import { existsSync } from "node:fs";
import { setTimeout as wait } from "node:timers/promises";
import { isDeepStrictEqual } from "node:util";
import { watch } from "chokidar";
import { takeTurn } from "../turn.mjs";
import { assemble, type Content } from "./assemble";
import { Readings, readOnce } from "./readings";
import { Workshop } from "./workshop";

export type { Content };

/** The bundles as the game loads them: one folder each, with `config.<version>.json` as its table of contents. */
export const CONTENT_FOLDER = ".cache/content/assets";
export const STORE = ".cache/content/made";
const SOURCES = ["content", "src"];
/** Milliseconds in which the running game takes a change. */
const SEEN = 2000;

/** What must be mended in the sources; all that is sound has been built nevertheless. */
export class ContentError extends Error {
	constructor(readonly content: Content) {
		super(`The content has faults:\n  ${tell(content).join("\n  ")}`);
	}
}

/** A line for each fault. What can't be read is missing everywhere: then only the first causes are told. */
function tell({ faults, unread }: Pick<Content, "faults" | "unread">): string[] {
	const lines = faults.map(({ at, what }) => `${at}: ${what}`);
	if (unread === 0 || unread === lines.length) return lines;
	return [...lines.slice(0, unread), `${lines.length - unread} more may only follow from that`];
}

/** Builds all content from its sources; what is unchanged is taken from the last time. Throws a `ContentError` for faults. */
export function buildContent(): Promise<Content> {
	const workshop = new Workshop(STORE);
	return inTurn(async () => {
		const sources = await readOnce(workshop);
		const [content, { faults, pending }] = await Promise.all([
			assemble(workshop, sources, CONTENT_FOLDER),
			workshop.make("checkTables", sources),
		]);
		const all = { ...content, faults: [...content.faults, ...faults], pending };
		if (all.faults.length) throw new ContentError(all);
		return all;
	}).finally(() => workshop.close());
}

/** Builds when no other build is at work, which would only make the same pieces. */
async function inTurn<T>(build: () => Promise<T>): Promise<T> {
	if (!existsSync(STORE)) console.log("Making all pictures and sounds. The first time, that takes a minute or two …");
	const endTurn = await takeTurn(`${STORE}/builder`, () => console.log("Another build is at work. Waiting for it …"));
	try {
		return await build();
	} catch (error) {
		if (error instanceof ContentError) throw error;
		const reason = error instanceof Error ? error.message : error;
		throw new Error(
			`The content could not be built: ${reason}\nRun the command again. If it says the same, delete the folder .cache: all that it holds can be made anew.`,
			{ cause: error },
		);
	} finally {
		endTurn();
	}
}

export interface ContentWatch {
	/** The content as it was when the watch began. */
	readonly content: Content;
	close(): Promise<void>;
}

/**
 * Builds the content, and again after each change of a source: then it hands on the new versions. Faults are printed, and
 * the game goes on with what is sound.
 */
export async function watchContent(changed: (content: Content) => void): Promise<ContentWatch> {
	const workshop = new Workshop(STORE);
	const readings = new Readings();
	let checking: Promise<void> = Promise.resolve();
	let isClosed = false;

	const build = async (read = () => readings.read()) => {
		const sources = await read();
		const content = await assemble(workshop, sources, CONTENT_FOLDER);
		// a change is seen first, and checked when the game has taken it
		checking = checking
			.then(() => wait(SEEN, undefined, { ref: false }))
			.then(() => (isClosed ? { faults: [], pending: [] } : readings.check(sources)))
			.then(({ faults }) => {
				for (const line of tell({ ...content, faults: [...content.faults, ...faults] })) console.error(line);
			})
			.catch((error) => console.error(error));
		return content;
	};
	const watcher = watch(SOURCES, { ignoreInitial: true, ignored: /\.test\.ts$/ });
	const first = inTurn(() => build(() => readOnce(workshop))); // at once, when nothing has changed since the last time
	// The readers learn the sources while nobody waits for them, so that the first change shows as soon as any other.
	let latest = first.then(async (content) => {
		await wait(SEEN, undefined, { ref: false });
		if (!isClosed) await readings.read().catch(() => {}); // who reads next is told
		return content;
	});
	let isQueued = false;
	watcher.on("all", () => {
		if (isQueued) return;
		isQueued = true;
		latest = latest.then(async (last) => {
			isQueued = false;
			const content = await build().catch((error) => {
				console.error(error);
				return last;
			});
			if (!isDeepStrictEqual(content.versions, last.versions)) changed(content);
			return content;
		});
	});
	return {
		content: await first,
		async close() {
			isClosed = true;
			await watcher.close();
			await latest;
			readings.close();
			workshop.close();
		},
	};
}
