import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { storageOf } from "../common/testing";
import { SdkUtil } from "./SdkUtil";

beforeEach(() => {
	vi.useFakeTimers();
});
afterEach(() => {
	vi.unstubAllGlobals();
});

test.each([
	["MGPK-far", ["MG", "PK", "far"]],
	["MGPK-", ["MG", "PK", ""]],
	["M", ["M", "", ""]],
	[null, ["FA", "FA", ""]],
])("the channel item %j", (item, parts) => {
	vi.stubGlobal("localStorage", storageOf(item === null ? {} : { "vx-channel": item }));
	expect([SdkUtil.getChannelCode(), SdkUtil.getProviderCode(), SdkUtil.getChannelTail()]).toEqual(parts);
});

test("a wait looks at once, then ten times a second, and gives up after a minute", async () => {
	expect(await SdkUtil.waitUntil(() => true)).toBe(true);
	expect(vi.getTimerCount()).toBe(0);

	let isThere = false;
	const late = SdkUtil.waitUntil(() => isThere);
	await vi.advanceTimersByTimeAsync(59_950);
	isThere = true;
	await vi.advanceTimersByTimeAsync(100);
	expect(await late).toBe(true);

	const failed = vi.fn();
	SdkUtil.waitUntil(() => false).catch(failed);
	await vi.advanceTimersByTimeAsync(60_000);
	expect(failed).not.toHaveBeenCalled();
	await vi.advanceTimersByTimeAsync(100);
	expect(failed).toHaveBeenCalled();
});

test("the log writes the categories that are on, or all", () => {
	const written = vi.spyOn(console, "log").mockImplementation(() => {});
	const linesOfAll = () => {
		written.mockClear();
		for (const log of [SdkUtil.logAds, SdkUtil.logStorage, SdkUtil.logScene, SdkUtil.logEvents]) log("Tag", "name", 1);
		return written.mock.calls.length;
	};
	expect(linesOfAll()).toBe(0);
	SdkUtil.enableLogs(["ads", "nonsense"]);
	expect(linesOfAll()).toBe(1);
	SdkUtil.setLogAll(true);
	expect(linesOfAll()).toBe(4);
	SdkUtil.setLogAll(false);
	expect(linesOfAll()).toBe(1);
});
