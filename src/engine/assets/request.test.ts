/*
 * Checks request against a stubbed fetch under a simulated clock. Each test lists the answers for
 * its URLs; the stub takes one off the front for each try and notes what was asked for and when.
 * Time moves only when a test advances it, so a request is begun first and awaited after that.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { MissingFile, request } from "./request";

type Answer = (signal: AbortSignal) => Response | Promise<Response>;

const whole = () => new Response("all of it");
const refused = () => new Response("busy", { status: 503 });
const missing = () => new Response("what?", { status: 404 });
const unreachable = () => Promise.reject(new TypeError("Failed to fetch"));
/**
 * The second part is pulled only when the first has been read, so the line breaks after an ok
 * status and some bytes.
 */
const cutOff = () =>
	new Response(
		new ReadableStream({
			start(body) {
				body.enqueue(new TextEncoder().encode("all"));
			},
			pull(body) {
				body.error(new TypeError("network error"));
			},
		}),
	);
/**
 * Settles only when the caller aborts.
 */
const silent = (signal: AbortSignal) =>
	new Promise<Response>((_, reject) => signal.addEventListener("abort", () => reject(signal.reason)));

let asked: string[];
let begun: number;
/** Seconds after which the last request was made: reading an answer takes real time, in which simulated hours may pass. */
let lastAsked: number;
let answers: Record<string, Answer[]>;

beforeEach(() => {
	vi.useFakeTimers();
	asked = [];
	begun = Date.now();
	vi.stubGlobal("fetch", async (url: string, { signal }: { signal: AbortSignal }) => {
		asked.push(url);
		lastAsked = (Date.now() - begun) / 1000;
		return answers[url]!.shift()!(signal);
	});
});
afterEach(() => {
	vi.useRealTimers();
	vi.unstubAllGlobals();
});

// The limits are for the moment of the second request: after a failure it follows a pause of 1
// second, after silence it comes at 7 + 1 = 8.
test.each<[string, Answer, number]>([
	["refused", refused, 2],
	["cut off in the middle", cutOff, 2],
	["not reached", unreachable, 2],
	["silent", silent, 10],
])("a file that is once %s comes at the second try", async (_, failure, limit) => {
	answers = { file: [failure, whole] };
	const answer = request("file");
	await vi.advanceTimersByTimeAsync(60_000);
	expect(await (await answer).text()).toBe("all of it");
	expect(lastAsked).toBeLessThan(limit);
});

test("what stays silent is given up within half a minute", async () => {
	answers = { file: [silent, silent] };
	const reasons: string[] = [];
	request("file").catch((error) => reasons.push(String(error)));
	// Both tries are over by then: 7 seconds, a pause of 1 and 14 more make 22.
	await vi.advanceTimersByTimeAsync(25_000);
	expect(reasons).toEqual([expect.stringContaining("nothing has come")]);
});

test("a file that the site doesn't have is asked for once, and told apart from a bad line", async () => {
	answers = { gone: [missing], refused: [refused, refused] };
	const errors = Promise.all(["gone", "refused"].map((url) => request(url).catch((error) => error)));
	await vi.advanceTimersByTimeAsync(5000);
	expect((await errors).map((error) => error instanceof MissingFile)).toEqual([true, false]);
	expect(asked).toEqual(["gone", "refused", "refused"]);
});

test("a file that waits behind others on a slow line is not given up", async () => {
	const slow = (seconds: number) => () =>
		new Promise<Response>((resolve) => setTimeout(() => resolve(whole()), seconds * 1000));
	// An answer every 5 seconds resets the quiet count of all waiting requests, so the last one
	// outlives a patience of 7 seconds without a second try.
	answers = { last: [slow(20)], first: [slow(5)], second: [slow(10)], third: [slow(15)] };
	const all = Promise.all(["first", "second", "third", "last"].map((url) => request(url)));
	await vi.advanceTimersByTimeAsync(20_000);
	expect((await all).map(({ ok }) => ok)).toEqual([true, true, true, true]);
	expect(asked).toHaveLength(4);
});
