/*
 * Runs the adapter against small fake platforms and checks what its callbacks hear. Each test
 * opens a page first, then loads the adapter, and starts the engine when the platform is to start.
 * The store's delay runs on fake timers, so the time before it opens can be tested without
 * waiting.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { openPage, startEngine } from "../testing";

const failing = async () => {
	throw new Error("no");
};

beforeEach(() => {
	vi.useFakeTimers();
	vi.spyOn(console, "error").mockImplementation(() => {});
});

async function startOn(minigame: object) {
	await openPage("FAMG", { minigame, MiniGameAds: {} });
	// Imported only once the page is set up, because the adapter reads the preview address while
	// its module loads.
	const { MiniGameAdapter } = await import("./MiniGameAdapter");
	return { MiniGameAdapter, start: startEngine };
}

test("what was paid for and never consumed is handed out once the store opens", async () => {
	const store = {
		onReady: (fn: () => void) => setTimeout(fn, 500),
		getPurchasesAsync: async () => ["gems", "coins"].map((productId) => ({ productId, purchaseToken: productId })),
		// The token "gems" is consumed; "coins" rejects, which the callback hears as false.
		consumeAsync: async (token: string) => token === "gems" || failing(),
		purchaseAsync: async (item: { productId: string }) => ({ ...item, purchaseToken: "gems" }),
	};
	const { MiniGameAdapter, start } = await startOn({ store });
	const handed = vi.fn();
	MiniGameAdapter.settlePendingPurchases(handed); // refused: the platform has not started
	await start();
	MiniGameAdapter.settlePendingPurchases(handed);
	await MiniGameAdapter.purchaseItem({ productId: "ring" }, handed); // refused: the store is closed
	expect(handed).not.toHaveBeenCalled();
	await vi.advanceTimersByTimeAsync(500);
	// Two calls, not four: the request made before the start was dropped, not kept for later.
	expect(handed.mock.calls).toEqual([
		["gems", true],
		["coins", false],
	]);
	await MiniGameAdapter.purchaseItem({ productId: "ring" }, handed);
	// Now the purchase itself fails. The one before got the token "gems", so it could be consumed
	// and gave true.
	store.purchaseAsync = failing;
	await MiniGameAdapter.purchaseItem({ productId: "ring" }, handed);
	expect(handed.mock.calls.slice(2)).toEqual([
		["ring", true],
		["ring", false],
	]);
});

// The last column lists the arguments of each callback call: `[[true]]` is one call with true,
// `[]` is silence, which only a plain "no" from the platform gives.
test.each([
	["possible", async () => true, async () => {}, [[true]]],
	["refused", async () => true, failing, [[false]]],
	["impossible", async () => false, failing, []],
	["not to be asked", failing, failing, [[false]]],
])("a place on the home screen: %s", async (_name, canAddShortcutAsync, addShortcutAsync, heard) => {
	const { MiniGameAdapter, start } = await startOn({ canAddShortcutAsync, addShortcutAsync });
	await start();
	const callback = vi.fn();
	await MiniGameAdapter.askThenAct(callback);
	expect(callback.mock.calls).toEqual(heard);
});

test("a preview brings its own platform", async () => {
	const addresses: string[] = [];
	// No script is fetched, so the load is reported as soon as someone listens for it.
	const script = { setAttribute() {}, addEventListener: (name: string, fn: () => void) => name === "load" && fn() };
	const started = vi.fn(async () => {});
	await openPage("FAMG", {
		document: {
			currentScript: { dataset: { miniGamePreview: "https://host.test/platform.js" } },
			createElement: () => script,
			head: {
				append(added: { src: string }) {
					addresses.push(added.src);
					// The platform's global appears only when the tag is added, so starting it any
					// earlier would fail.
					vi.stubGlobal("minigame", { initializeAsync: started, startGameAsync: started });
				},
			},
		},
	});
	await startEngine();
	expect(addresses).toEqual(["https://host.test/platform.js"]);
	// One mock stands for both `initializeAsync` and `startGameAsync`, hence two calls.
	expect(started).toHaveBeenCalledTimes(2);
	const { MiniGameAdapter } = await import("./MiniGameAdapter");
	expect(MiniGameAdapter.inited).toBe(true);
});
