/*
 * Tests the way from a tap to the reward, with the SDK's video and the toast's tip replaced by
 * mocks. A video stays open until the test calls `end` with a status, which resolves the promise
 * and calls the matching callback. What follows is read from the calls to `pay` and `tip`.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { startTestGame, type TestGame } from "../../core/testing";
import { instantiate, type Node, Prefab } from "../../engine";
import { type AdVideoOption, neighbours, SdkBridge, VideoStatus } from "../../platform";
import { videoButton } from "../kit";
import { RewardedButton } from "./RewardedButton";

let game: TestGame;
let button: Node;
/** Ends the video that runs. */
let end: (status: VideoStatus) => void;
const pay = vi.fn();
const tip = vi.fn();

beforeEach(async () => {
	vi.clearAllMocks();
	game = await startTestGame();
	vi.spyOn(neighbours.toast, "tip").mockImplementation(tip);
	vi.spyOn(SdkBridge, "showVideo").mockImplementation(
		(option: AdVideoOption) =>
			new Promise((resolve) => {
				end = (status) => {
					resolve(status);
					// The status is the index here, so the callbacks must stand in the order of
					// the numbers in VideoStatus.
					[option.onSucceed, option.onFail, option.onCancel][status]!();
				};
			}),
	);
	button = instantiate(new Prefab(videoButton("watch")));
	button.getComponent(RewardedButton)!.offer = { ad: "AdObtain", pay };
	game.canvas.addChild(button);
});
afterEach(() => vi.restoreAllMocks());

it("asks for one video, however often it is tapped, and pays once", async () => {
	// The first tap shuts the button until the video has ended, so the other two ask for nothing.
	for (let tap = 0; tap < 3; tap++) game.tap(button);
	expect(SdkBridge.showVideo).toHaveBeenCalledOnce();
	end(VideoStatus.Success);
	// The button opens again only after the awaited promise has settled, which needs a moment
	// before the next tap can count.
	await game.run(0.1);
	expect([pay.mock.calls.length, tip.mock.calls.length]).toEqual([1, 0]);
	game.tap(button);
	end(VideoStatus.Success);
	expect(pay).toHaveBeenCalledTimes(2);
});

it.each([
	[VideoStatus.Fail, "video_none"],
	[VideoStatus.Cancel, "video_cancelled"],
])("says why there is no reward when a video ends with %i", async (status, reason) => {
	game.tap(button);
	end(status);
	await game.run(0.1);
	expect([pay.mock.calls.length, tip.mock.calls]).toEqual([0, [[reason]]]);
});

// The success callback holds the offer itself and does not need the node. The button is only
// opened again if its node is still valid.
it("pays even when its view has been closed meanwhile", async () => {
	game.tap(button);
	button.destroy();
	await game.run(0.1);
	end(VideoStatus.Success);
	expect(pay).toHaveBeenCalledOnce();
});
