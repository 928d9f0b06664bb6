/*
 * Tries takeTurn on sign files in a temporary folder: once with a holder who is at work, and twice
 * with a sign that was left behind.
 */
import { existsSync, mkdtempSync, rmSync, utimesSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { afterAll, expect, test, vi } from "vitest";
import { takeTurn } from "./turn.mjs";

const folder = mkdtempSync(join(tmpdir(), "turn-"));
afterAll(() => rmSync(folder, { recursive: true }));

test("Two who want the same turn get it one after the other", async () => {
	const sign = join(folder, "two");
	const endFirst = await takeTurn(sign);
	const waits = vi.fn();
	const second = takeTurn(sign, waits);
	// The call comes at the tenth look, after nine pauses of 200 ms, so about 1.8 seconds pass;
	// the default limit of one second would be too short.
	await vi.waitFor(() => expect(waits).toHaveBeenCalledOnce(), 10_000);
	endFirst();
	const endSecond = await second;
	expect(existsSync(sign)).toBe(true);
	endSecond();
	expect(existsSync(sign)).toBe(false);
});

// The first number is too high for a running process. The second belongs to this one, which lives,
// but 60 seconds of silence exceed the 20 allowed.
test.each([
	["is gone", 2 ** 30, 0],
	["left his number to another process", process.pid, 60_000],
])("Nobody waits for somebody who %s", async (_, pid, silence) => {
	const sign = join(folder, "left");
	writeFileSync(sign, String(pid));
	const lastSeen = new Date(Date.now() - silence);
	utimesSync(sign, lastSeen, lastSeen);
	const waits = vi.fn();
	(await takeTurn(sign, waits))();
	expect(waits).not.toHaveBeenCalled();
});
