/*
 * Opens the real settings prefab in a test game and taps its way through it. After each tap it
 * compares the state behind the window with what the window shows, and at the end checks the ad
 * call and that the view is gone.
 */
import { expect, it, vi } from "vitest";
import { AudioPlayer, LocalStorage, MgrUi, UIPrefabs } from "../../core";
import { loop } from "../../engine";
import { MgrAds } from "../../platform";
import { UserData } from "../../player";
import { hear, startTestPlayer } from "../../player/testing";
import { bundlesOf } from "../../ui/testing";
import view from "./UISetView.prefab";

it("the settings switch at once what they say, and stay", async () => {
	const game = await startTestPlayer({ bundles: bundlesOf([view]) });
	game.app.addComponent(MgrUi);
	game.app.addComponent(MgrAds);
	const ad = vi.spyOn(MgrAds.Instance, "showInterstitial").mockImplementation(() => {});
	const root = (await MgrUi.Instance.openViewAsync(UIPrefabs.UISetView))!;
	await game.run(0.5);
	const tap = (path: string) => game.tap(root.getChildByPath(`panel/${path}`)!);
	const isOn = (path: string) => root.getChildByPath(`panel/${path}/on`)!.active;

	// The values from before the taps are kept, so the test holds whichever way the switches
	// start.
	const { musicSwitch, soundSwitch } = AudioPlayer.Instance;
	tap("musicRow/music");
	tap("soundRow/sound");
	expect([AudioPlayer.Instance.musicSwitch, AudioPlayer.Instance.soundSwitch]).toEqual([!musicSwitch, !soundSwitch]);
	expect([isOn("musicRow/music"), isOn("soundRow/sound")]).toEqual([!musicSwitch, !soundSwitch]);

	tap("batteryRow/battery");
	expect([loop.frameRate, UserData.Instance.modeLow]).toEqual([30, true]);
	// A second tap brings back 60 frames, proving that the switch works both ways.
	tap("batteryRow/battery");
	expect([loop.frameRate, UserData.Instance.modeLow]).toEqual([60, false]);

	const heard = hear("restart");
	tap("zh");
	expect([heard.length, LocalStorage.getItem("language")]).toEqual([1, "zh"]);

	tap("close");
	await game.run(0.5);
	// One interstitial with these two arguments, and no view left in the list.
	expect([ad.mock.calls, MgrUi.Instance.viewList]).toEqual([[["UICloseAd", "Setting"]], []]);
	vi.restoreAllMocks();
});
