/*
 * Tests how the platform layer picks a channel, contains failures and sends the player's ids.
 * `start` puts a fake host and page services in place, imports the modules afresh, picks the
 * channel and loads its scripts; tests call `initSdk` themselves where they need a wrapper.
 * `SdkBridge` keeps static state, so the loaded modules are dropped before each test.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from "vitest";
import type { PageServices } from "../engine";
import { ChannelType, VideoStatus } from "./index";

const player = { getASIDAsync: vi.fn(), getID: () => "player-1" };
const host = { getSupportedAPIs: () => [], player };

/** The platform as a fresh run of the game has it, on a page with these globals and services. */
async function start({ VxSdk, ...services }: Partial<PageServices> & { VxSdk?: object } = { VxSdk: host }) {
	// The default applies only when `start` gets no argument at all; an object without `VxSdk`
	// gives a page without a host.
	vi.stubGlobal("VxSdk", VxSdk);
	// Has to be a dynamic import: one at the top would hold the copy from before `resetModules`,
	// which the freshly loaded modules don't share.
	const { setPage } = await import("../engine");
	setPage(services);
	const log = (await import("../core/testing")).captureLog();
	const platform = await import("./index");
	platform.ChannelManager.init();
	await (await import("./channelScripts")).loadChannelScripts();
	return { ...platform, log };
}

beforeEach(() => {
	// Without this, `SdkBridge.inited` would still be true from an earlier test and `initSdk`
	// would return at once.
	vi.resetModules();
	player.getASIDAsync.mockReset().mockResolvedValue("asid-1");
});
afterEach(() => vi.unstubAllGlobals());

// The platform outranks the host: Android and `wechat` keep their own channel although a host is
// there. Only the two `web` rows differ by the host alone.
test.each([
	["a page with a host", "web", host, ChannelType.FACEBOOK, "facebook", false],
	["a page without one", "web", undefined, ChannelType.Test, "test", false],
	["an Android app", "android", host, ChannelType.ANDROID, "android", false],
	["one mini-game platform", "wechat", host, ChannelType.WECHAT, "wx", true],
	["the other", "bytedance", undefined, ChannelType.BYTEDANCE, "tt", true],
] as const)("the channel of %s", async (_name, platform, VxSdk, channel, sdkName, isMiniGame) => {
	const { ChannelManager, SdkBridge } = await start({ platform, VxSdk });
	SdkBridge.initSdk({});
	expect(ChannelManager.getChannelType()).toBe(channel);
	expect(SdkBridge.getSdkName()).toBe(sdkName);
	expect(ChannelManager.isMiniGame()).toBe(isMiniGame);
});

describe("a platform that fails", () => {
	test("is started once and takes nothing but its ads away", async () => {
		const getSupportedAPIs = vi.fn(() => {
			throw new Error("broken host");
		});
		const { SdkBridge } = await start({ VxSdk: { ...host, getSupportedAPIs } });
		SdkBridge.initSdk({});
		SdkBridge.initSdk({});
		// `inited` is set before the wrapper starts, so a failed start isn't tried again by the
		// second call.
		expect(getSupportedAPIs).toHaveBeenCalledTimes(1);
		expect(SdkBridge.isRewardVideoAvailable()).toBe(false);
		expect(SdkBridge.isSupportShare()).toBe(false);
	});

	test("fails a video once", async () => {
		const { FbInstantSdkWrapper, SdkBridge } = await start();
		SdkBridge.initSdk({});
		// The spy has to sit on the singleton of this run's modules, the one that `initSdk` handed
		// to `SdkBridge`.
		vi.spyOn(FbInstantSdkWrapper.getInstance(), "showVideo").mockRejectedValue(new Error("broken ad"));
		const onFail = vi.fn();
		expect(await SdkBridge.showVideo({ onFail })).toBe(VideoStatus.Fail);
		expect(onFail).toHaveBeenCalledTimes(1);
	});

	test("refuses a shortcut, while refused messages end in a line of the log", async () => {
		const refused = vi.fn().mockRejectedValue(false);
		const { SdkBridge, log } = await start({
			VxSdk: { ...host, canCreateShortcutAsync: refused, player: { ...player, canSubscribeBotAsync: refused } },
		});
		SdkBridge.initSdk({});
		await expect(SdkBridge.createShortcutAsync()).rejects.toBe(false);
		await expect(SdkBridge.tryToSubscribeBotAsync()).resolves.toBeUndefined();
		expect(log).toContain("tryToSubscribeBotAsync error false");
	});
});

describe("the player's ids", () => {
	// The order of the keys matters, because the request body is compared as a JSON string.
	const sent = { asid: "asid-1", psid: "player-1", appid: "tumblewick", timezone: -120 };

	async function startWithHook(webHook: string) {
		// `doMock` isn't hoisted, so it can use `webHook`, but it affects only later imports and
		// therefore has to come before `start`.
		vi.doMock("../../settings.json", async (original) => ({ ...(await original<object>()), webHook }));
		const post = vi.fn().mockRejectedValue(new Error("offline"));
		return { ...(await start({ VxSdk: host, post, timezoneOffset: () => -120 })), post };
	}

	test("stay here when no address is set", async () => {
		const { SdkBridge, post } = await startWithHook("");
		// Goes to the host directly rather than through the wrapper, so no `initSdk` is needed.
		await SdkBridge.getASIDAsync();
		expect(player.getASIDAsync).not.toHaveBeenCalled();
		expect(post).not.toHaveBeenCalled();
	});

	test("go to the address set, and its answer does not matter", async () => {
		const { SdkBridge, post } = await startWithHook("https://game.test");
		await SdkBridge.getASIDAsync();
		expect(post).toHaveBeenCalledExactlyOnceWith("https://game.test/game-fallback", JSON.stringify(sent), {
			headers: { "content-type": "application/json" },
		});
	});

	test("are not sent when the host refuses them", async () => {
		player.getASIDAsync.mockRejectedValue("no id");
		const { SdkBridge, post } = await startWithHook("https://game.test");
		await expect(SdkBridge.getASIDAsync()).rejects.toBe("no id");
		expect(post).not.toHaveBeenCalled();
	});
});
