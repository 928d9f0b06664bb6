/*
 * Checks when, and from which place of the file, WebAudio starts its sources. A fake audio context
 * notes each start in `started` and takes its time from `clock`, which the tests set by hand.
 * Addresses are answered with their own text, and decoding turns it back into the name by which a
 * test recognises a source. Lists and clock are shared, so they are reset before each test, and
 * each test builds its WebAudio after that.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { AudioClip } from "../../assets/asset";
import { WebAudio } from "./web-audio";

interface Started {
	url: string;
	/** When it began, at which place of the file, and how fast it plays. */
	at: number;
	from: number;
	rate: number;
}

const started: Started[] = [];
/** Ends the sounds, in the order in which they began. */
const ends: (() => void)[] = [];
let clock = 0;

/** As much of the page's sound as it takes to see what would be heard. */
class Context {
	/**
	 * Lets WebAudio count as unlocked from the beginning, so effects start at once instead of
	 * passing unheard.
	 */
	readonly state = "running";
	readonly destination = {};

	get currentTime(): number {
		return clock;
	}

	createGain() {
		const gain = { value: 1, cancelScheduledValues() {}, setValueAtTime() {}, linearRampToValueAtTime() {} };
		return { gain, context: this, connect: <T>(to: T) => to, disconnect() {} };
	}

	createBufferSource() {
		const playbackRate = { value: 1 };
		return {
			buffer: { url: "" },
			playbackRate,
			onended() {},
			connect: <T>(to: T) => to,
			start(at: number, from: number) {
				started.push({ url: this.buffer.url, at, from, rate: playbackRate.value });
				// Looks the handler up only when called. Nothing ends by itself here, not even
				// after `stop`: a test calls `ends[i]` to end `started[i]`.
				ends.push(() => this.onended());
			},
			stop() {},
		};
	}

	async decodeAudioData(file: ArrayBuffer) {
		return { url: new TextDecoder().decode(file) };
	}
}

beforeEach(() => {
	started.length = ends.length = 0;
	clock = 0;
	vi.stubGlobal("AudioContext", Context);
	vi.stubGlobal("window", { addEventListener() {}, removeEventListener() {} });
	vi.stubGlobal("fetch", async (url: string) => new Response(url));
});
afterEach(() => vi.unstubAllGlobals());

/**
 * `from` includes the lead, so the tests subtract it to get the place in the music.
 */
const LEAD = 0.1;
const tune = new AudioClip("tune", 148, "music", LEAD);
const drums = new AudioClip("drums", 12, "music", LEAD);

/** Plays music from a moment on; answers where it began, and when. */
async function playAt(audio: WebAudio, clip: AudioClip, time: number) {
	clock = time;
	const id = audio.play(clip, true, 1);
	// The clip must differ from the one started last, or the old entry would satisfy this at once.
	await vi.waitFor(() => expect(started.at(-1)?.url).toBe(clip.url));
	return { id, ...started.at(-1)! };
}

it("lets drums fall in with the tune that plays, and a tune go on where it was left", async () => {
	const audio = new WebAudio();
	const { id, at } = await playAt(audio, tune, 1);
	const joined = await playAt(audio, drums, 32.7);
	// The tune begins at 1.02 and the drums at 32.72, 31.7 seconds later: 7.7 seconds into a round
	// of 12.
	expect(joined.from - LEAD).toBeCloseTo((joined.at - at) % 12, 6);
	audio.stop(joined.id);
	clock = 50;
	audio.pause(id);
	clock = 90;
	audio.resume(id);
	await vi.waitFor(() => expect(started).toHaveLength(3));
	expect(started[2].from - LEAD).toBeCloseTo(50 - at, 6);
});

it("plays a long tune part by part without a gap, and drums fall in with it", async () => {
	const audio = new WebAudio();
	// The nine bytes are cut into "one", "two" and "six", of 40 seconds each.
	const long = new AudioClip("onetwosix", 120, "music", LEAD, [0, 3, 6]);
	audio.play(long, true, 1);
	await vi.waitFor(() => expect(started).toHaveLength(2));
	const begin = started[0].at;
	const { at, from } = await playAt(audio, drums, 30);
	expect(from - LEAD).toBeCloseTo((at - begin) % 12, 6);
	clock = begin + 40;
	// The end of part 0 brings on part 2; that of part 1 brings on part 3, which is "one" again.
	// `ends[2]` belongs to the drums.
	ends[0]();
	await vi.waitFor(() => expect(started).toHaveLength(4));
	clock = begin + 80;
	ends[1]();
	await vi.waitFor(() => expect(started).toHaveLength(5));
	const parts = started.filter(({ url }) => url !== "drums");
	expect(parts.map(({ url }) => url)).toEqual(["one", "two", "six", "one"]);
	parts.forEach((part, i) => {
		expect(part.at - (part.from - LEAD) - begin).toBeCloseTo(40 * i, 6);
	});
});

it("plays music as soon as the line is back", async () => {
	vi.useFakeTimers();
	const log = vi.spyOn(console, "error").mockImplementation(() => {});
	vi.stubGlobal("fetch", () => Promise.reject(new Error("no line")));
	new WebAudio().play(drums, true, 1);
	await vi.advanceTimersByTimeAsync(5000);
	vi.stubGlobal("fetch", async (url: string) => new Response(url));
	// The next try comes 30 seconds after the failure, so 5 and 30 seconds together reach it.
	await vi.advanceTimersByTimeAsync(30_000);
	vi.useRealTimers();
	log.mockRestore();
	await vi.waitFor(() => expect(started).toHaveLength(1));
});

it("never plays a common sound twice in a row in the same way", async () => {
	const audio = new WebAudio();
	const hit = new AudioClip("hit", 0.2, "common");
	for (let i = 0; i < 40; i++) audio.play(hit, false, 1);
	await vi.waitFor(() => expect(started).toHaveLength(40));
	const steps = started.slice(1).map(({ rate }, i) => Math.abs(rate - started[i].rate));
	expect(Math.min(...steps)).toBeGreaterThan(0.03);
});
