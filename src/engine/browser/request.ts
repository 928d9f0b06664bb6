/** How long a request may go without a byte, in milliseconds. */
const PATIENCE = 15_000;

/**
 * Fetches a file with all that is in it; an answer that is no success is an error too. In a dead zone a request may hang
 * for ever: one that brings nothing for a while is given up and made once more.
 */
export async function request(url: string): Promise<Response> {
	const silence = new Error(`${url}: nothing has come for ${PATIENCE / 1000} seconds`);
	try {
		return await fetchWhole(url, silence);
	} catch (error) {
		if (error !== silence) throw error;
		return fetchWhole(url, silence);
	}
}

async function fetchWhole(url: string, silence: Error): Promise<Response> {
	const controller = new AbortController();
	let timer: ReturnType<typeof setTimeout>;
	const listen = () => {
		clearTimeout(timer);
		timer = setTimeout(() => controller.abort(silence), PATIENCE);
	};
	listen();
	try {
		const answer = await fetch(url, { signal: controller.signal });
		if (!answer.ok) throw new Error(`${url}: ${answer.status} ${answer.statusText}`);
		const parts: Uint8Array<ArrayBuffer>[] = [];
		const reader = answer.body?.getReader();
		for (let part = await reader?.read(); part && !part.done; part = await reader?.read()) {
			parts.push(part.value);
			listen();
			globalThis.startMoves?.();
		}
		return new Response(new Blob(parts, { type: answer.headers.get("Content-Type") ?? "" }));
	} catch (error) {
		throw controller.signal.aborted ? silence : error; // older browsers don't hand on the reason
	} finally {
		clearTimeout(timer!);
	}
}
