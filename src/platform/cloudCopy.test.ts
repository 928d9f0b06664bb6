/*
 * Checks the save's cloud copy through the platform's entry module, with the page's host SDK
 * loaded over a storage that each test picks. `startOn` brings up a page with a host, and its
 * tests then read and write through `cloudCopy`. They cover a second page start, a storage that
 * throws and a host that stays silent. The last two tests look at a page without a host and at the
 * SDK's fit to `HostSdk`.
 */
import { expect, test, vi } from "vitest";
import { storageOf } from "../../host-sdk/common/testing";
import { loadSdk } from "../../host-sdk/first/testing";
import type { HostSdk } from "./hostSdk";
import { ChannelType } from "./index";

/** The platform on a page that has loaded its host SDK over this storage. */
async function startOn(storage: object = storageOf({})) {
	// `init` comes after the SDK is loaded, because `cloudCopy` answers by the channel: the
	// `cloudCopy()!` in the tests holds only while that is FACEBOOK.
	await loadSdk(storage);
	const platform = await import("./index");
	platform.ChannelManager.init();
	return platform;
}

test("the save's cloud copy outlives the page", async () => {
	// Both starts get a storage over this one object, which stands for what the browser keeps when
	// the page goes.
	const items = {};
	const { cloudCopy } = await startOn(storageOf(items));
	// A name that was never written is no error. `toEqual` would also accept a `save` that is
	// present but undefined.
	expect(await cloudCopy()!.read(["save"])).toEqual({});
	await cloudCopy()!.write({ save: "old" });
	await cloudCopy()!.write({ save: "new" });

	const next = await startOn(storageOf(items));
	expect(await next.cloudCopy()!.read(["save"])).toEqual({ save: "new" });
});

test("a host that cannot store refuses, and does not pretend", async () => {
	// The storage throws at once, yet `read` and `write` must hand the error on as a rejection: a
	// throw out of the call itself would never reach `rejects`.
	const forbidden = () => {
		throw new Error("SecurityError");
	};
	const { cloudCopy } = await startOn({ getItem: forbidden, setItem: forbidden });
	await expect(cloudCopy()!.read(["save"])).rejects.toThrow("SecurityError");
	await expect(cloudCopy()!.write({ save: "text" })).rejects.toThrow("SecurityError");
});

test("a host that never answers is given up: newer copies wait behind", async () => {
	const { cloudCopy } = await startOn();
	const { FbInstantSdkWrapper } = await import("./FbInstantSdkWrapper");
	// This promise never settles, so only the time limit in `write` can end its race.
	vi.spyOn(FbInstantSdkWrapper.getInstance(), "setDataAsync").mockReturnValue(new Promise(() => {}));
	vi.useFakeTimers();
	// The expectation is attached before the clock moves. Otherwise the rejection would come while
	// nobody handles it.
	const written = expect(cloudCopy()!.write({ save: "text" })).rejects.toThrow("doesn't answer");
	// 60 000 ms are the 60 seconds that `write` allows. The async variant also lets promise
	// callbacks run while the time passes.
	await vi.advanceTimersByTimeAsync(60_000);
	await written;
	vi.useRealTimers();
});

test("a page without a host has no cloud copy", async () => {
	// The import below then evaluates the platform anew, with no state from the pages of the
	// earlier tests.
	vi.resetModules();
	vi.stubGlobal("VxSdk", undefined);
	const { ChannelManager, cloudCopy } = await import("./index");
	ChannelManager.init();
	expect(ChannelManager.getChannelType()).toBe(ChannelType.Test);
	expect(cloudCopy()).toBeNull();
});

test("the page's host SDK offers what the game asks of a host", async () => {
	await loadSdk();
	const { InstantApi } = await import("../../host-sdk/first/InstantApi");
	// The annotation is half of the test: it compiles only if the SDK has every required member of
	// `HostSdk`. Vitest doesn't check types, so a missing member shows in the type check and not
	// in this run.
	const host: HostSdk = InstantApi.instance;
	expect(host.getEntryPointData()).toEqual({});
});
