import { EngineEvent, globalEvents } from "../events";
import { wait } from "../services";

/** Seconds without a byte until a file is asked for again, and then until it is given up. */
const PATIENCE = { first: 7, second: 14 };
/** Seconds before a request that has failed is made again. */
const PAUSE = 1;

/** The site has no such file: asking again would change nothing. All other errors are the line's. */
export class MissingFile extends Error {}

/** How often a byte has come, of whatever file: browsers let some requests wait until others are through. */
let arrivals = 0;

/**
 * Fetches a file with all that is in it. What is refused, breaks off or stays silent is asked for once more; nobody else
 * needs to do so.
 */
export async function request(url: string): Promise<Response> {
	try {
		return await fetchWhole(url, PATIENCE.first);
	} catch (error) {
		if (error instanceof MissingFile) throw error;
		await wait(PAUSE);
		return fetchWhole(url, PATIENCE.second, "reload"); // past a first request that may still hang in the browser
	}
}

async function fetchWhole(url: string, patience: number, cache?: RequestCache): Promise<Response> {
	const silence = new Error(`${url}: nothing has come for ${patience} seconds`);
	const controller = new AbortController();
	let heard = arrivals;
	let quiet = 0;
	const watch = setInterval(() => {
		quiet = heard === arrivals ? quiet + 1 : 0;
		heard = arrivals;
		if (quiet === patience) controller.abort(silence);
	}, 1000);
	try {
		const answer = await fetch(url, { signal: controller.signal, cache });
		arrivals++;
		if (!answer.ok) throw refusal(answer, url);
		const parts: Uint8Array<ArrayBuffer>[] = [];
		const reader = answer.body?.getReader();
		for (let part = await reader?.read(); part && !part.done; part = await reader?.read()) {
			parts.push(part.value);
			arrivals++;
			globalThis.startMoves?.();
		}
		return new Response(new Blob(parts, { type: answer.headers.get("Content-Type") ?? "" }));
	} catch (error) {
		throw controller.signal.aborted ? silence : error; // older browsers don't hand on the reason
	} finally {
		clearInterval(watch);
	}
}

function refusal({ status, statusText }: Response, url: string): Error {
	const reason = `${url}: ${status} ${statusText}`;
	if (status !== 404 && status !== 410) return new Error(reason);
	globalEvents.emit(EngineEvent.FileMissing, url);
	return new MissingFile(reason);
}
