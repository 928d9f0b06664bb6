/*
 * Loads the phone script with a fake bridge and checks that each plugin call becomes an `exec`
 * call with its service, action and values.
 */
import { afterEach, expect, it, vi } from "vitest";
import type { AdsPluginInterface } from "./AdsPluginInterface";

afterEach(() => vi.unstubAllGlobals());

it("hands the calls of its plugin to the phone", async () => {
	const plugins: Record<string, AdsPluginInterface> = {};
	const exec = vi.fn();
	const define = (id: string, plugin: AdsPluginInterface) => void (plugins[id] = plugin);
	// Must stand before the import, because the script reads `VxPhone` once, while it loads.
	vi.stubGlobal("VxPhone", { exec, define });
	await import("./index");
	const [success, error] = [() => {}, () => {}];
	const ads = plugins["AdsManager.AdsManager"];
	ads.showRewardAd(success, error);
	// The omitted callback keeps its place as undefined, so the service name stays the third
	// argument.
	ads.showInsertAd(success);
	ads.coolMethod(7, success, error);
	expect(exec.mock.calls).toEqual([
		[success, error, "AdsManager", "showRewardAd", []],
		[success, undefined, "AdsManager", "showInsertAd", []],
		[success, error, "AdsManager", "coolMethod", [7]],
	]);
});
