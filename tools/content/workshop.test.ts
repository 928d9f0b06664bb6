/*
 * Runs real workshops, worker processes included, on a small SVG dot in a temporary folder that is
 * fresh for each test. The tests ask for pictures, then harm the stored files or close early.
 * Answers, files and the count of pieces made show what was reused.
 */
import { mkdtempSync, readFileSync, rmSync, truncateSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import sharp from "sharp";
import { afterEach, beforeEach, expect, test } from "vitest";
import { Workshop } from "./workshop";

const dot =
	'<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 20 20"><circle cx="10" cy="10" r="6" fill="red"/></svg>';
let folder: string;
beforeEach(() => {
	folder = mkdtempSync(join(tmpdir(), "workshop-"));
});
afterEach(() => rmSync(folder, { recursive: true }));

test("Who asks twice for the same gets one piece, and so do others who make it at the same time", async () => {
	const workshops = [new Workshop(folder), new Workshop(folder)];
	const asked = workshops.flatMap((workshop) => [workshop.make("picture", dot), workshop.make("picture", dot)]);
	const [first, ...others] = await Promise.all(asked);
	for (const picture of others) expect(picture).toEqual(first);
	// The second request joins the promise under way, so each workshop counts 1, not 2, though
	// both share the folder.
	expect(workshops.map(({ made }) => made)).toEqual([1, 1]);
	expect(await sharp(first.file).metadata()).toMatchObject({ width: first.width, height: first.height });
	for (const workshop of workshops) workshop.close();
});

test.each([
	["an empty picture", (picture: string) => truncateSync(picture, 0)],
	["no picture", (picture: string) => rmSync(picture)],
	["half a record", (picture: string) => truncateSync(picture.replace(".png", ".json"), 20)],
])("What an accident has left as %s is made anew", async (_, accident) => {
	const workshop = new Workshop(folder);
	const { file } = await workshop.make("picture", dot);
	const whole = readFileSync(file);
	accident(file);
	expect((await workshop.make("picture", dot)).file).toBe(file);
	expect(readFileSync(file)).toEqual(whole);
	// One for the first making, one for the repair; a piece found in the store adds nothing.
	expect(workshop.made).toBe(2);
	workshop.close();
});

test("A workshop that closes ends all that is under way and all that waits", async () => {
	// With one place, red takes the worker while blue and green wait in hire().
	const workshop = new Workshop(folder, 1);
	const asked = ["red", "blue", "green"].map((color) => workshop.make("picture", dot.replace("red", color)));
	// Listens before close(), so that no rejection goes unhandled.
	const answers = Promise.allSettled(asked);
	await new Promise(setImmediate);
	workshop.close();
	expect((await answers).map(({ status }) => status)).toEqual(["rejected", "rejected", "rejected"]);
});
