/*
 * Checks how the player's answers to an alert settle purchases and ads, and how a device gets its
 * benchmark. Each test starts a new game with the alert loaded, but all share one bridge, whose
 * stored benchmark outlives a test.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { GlobalEvent } from "../core";
import { startTestGame, type TestGame } from "../core/testing";
import { director, globalEvents } from "../engine";
import { ChannelManager, ChannelType, channelScripts } from "../platform";
import { loadChannelScripts } from "../platform/channelScripts";
import { Alert } from "../ui/alert";
import alertPrefab from "../ui/alert/AlertView.prefab";
import { bundlesOf } from "../ui/testing";
import { NativeBridge } from "./NativeBridge";

const phone = NativeBridge.Instance;
let game: TestGame;

beforeEach(async () => {
	game = await startTestGame({ bundles: bundlesOf([alertPrefab]) });
	await new Promise<void>(Alert.load);
});

/**
 * The button is looked up only after the first run, when the alert has had time to open; the
 * second lets the tap take effect.
 */
async function press(button: "ok" | "cancel"): Promise<void> {
	await game.run(1);
	game.tap(director.find(`Canvas/AlertView/panel/buttons/${button}`)!);
	await game.run(1);
}

it.each([
	["ok", true],
	["cancel", false],
] as const)("takes a press of %j for the player's answer: %j", async (button, isTrue) => {
	const quests: unknown[] = [];
	globalEvents.on(GlobalEvent.QuestCommit, (quest) => quests.push(quest));
	const purchase = phone.requestBuy("gems", 4.99);
	await press(button);
	expect(await purchase).toBe(isTrue);
	const ad = phone.requestAd();
	await press(button);
	expect(await ad).toBe(isTrue);
	// Only a film that was seen commits a quest, so two presses of "ok" leave one entry and the
	// purchase adds none.
	expect(quests).toEqual(isTrue ? [9] : []);
});

it("takes a question for declined that a change of scene has taken away", async () => {
	const purchase = phone.requestBuy("gems", 4.99);
	await game.run(1);
	// Nobody presses a button here: the answer comes from the alert's `unanswered` handler.
	globalEvents.emit(GlobalEvent.LaunchSceneBefore);
	expect(await purchase).toBe(false);
});

// 50 is not below 20, hence false twice. The single result shows that the second call used the
// stored level, so no earlier test may call checkIsLowPhone.
it("measures a device once, and takes it for a usual one where nobody can", () => {
	const measure = vi.spyOn(phone, "getBenchmarkLevel");
	expect([phone.checkIsLowPhone(), phone.checkIsLowPhone()]).toEqual([false, false]);
	expect(measure.mock.results).toEqual([{ type: "return", value: 50 }]);
});

// Off iOS the measured 7 passes through, whatever the model. On iOS it is ignored and the name
// decides: "iPhone 11<iPhone12,1>" matches by "iPhone12", as "iPhone11" has no space, and an iPad
// matches nothing, which gives -1.
it.each([
	{ platform: "android", model: "iPhone12,1", benchmarkLevel: 7, level: 7 },
	{ platform: "ios", model: "iPhone 11<iPhone12,1>", benchmarkLevel: -1, level: 30 },
	{ platform: "ios", model: "iPhone10,3", benchmarkLevel: 7, level: 20 },
	{ platform: "ios", model: "iPhone6,1", benchmarkLevel: 7, level: 10 },
	{ platform: "ios", model: "iPhone5,2", benchmarkLevel: 7, level: 5 },
	{ platform: "ios", model: "iPad8,1", benchmarkLevel: 7, level: -1 },
])("a mini-game on $platform, $model, has the benchmark $level", async ({ level, ...device }) => {
	await loadChannelScripts();
	vi.spyOn(ChannelManager, "getChannelType").mockReturnValue(ChannelType.WECHAT);
	vi.spyOn(channelScripts().wechat, "api", "get").mockReturnValue({ getSystemInfoSync: () => device } as never);
	expect(phone.getBenchmarkLevel()).toBe(level);
	vi.restoreAllMocks();
});
