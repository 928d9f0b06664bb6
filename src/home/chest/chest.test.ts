/*
 * Runs the flying chest and its popup together on a test game, from unlocking through the wait and
 * the flight to the payout. Each test starts with the chest still locked, a fixed collecting speed
 * and videos that succeed at once. The kind stored in `BattleChestData` tells whether a chest has
 * been used up, since it changes at that moment.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { headFromTop } from "../../battle/world/measures";
import { GameConst, GlobalEvent, MgrUi, QUEST_ACTIVE_ID, UNLOCKSYS_ID } from "../../core";
import type { TestGame } from "../../core/testing";
import { director, globalEvents, instantiate, type Label, type Node, Prefab, view } from "../../engine";
import { prefab } from "../../engine/prefab";
import { type AdVideoOption, SdkBridge, VideoStatus } from "../../platform";
import { BattleChestData, MgrObtain, UnlockData, UserData } from "../../player";
import { hear } from "../../player/testing";
import { startTestQuests } from "../../quests/testing";
import { bundlesOf } from "../../ui/testing";
import popup from "./BattleChestView.prefab";
import { battleChest } from "./battleChestNode";
import { MgrBattleChest } from "./MgrBattleChest";

/**
 * The wait in seconds; `CHEST_CD` counts minutes.
 */
const WAIT = 60 * GameConst.CHEST_CD;
/** Of the chest with its balloon. */
const HALF_HEIGHT = 85;
const POPUP = "Canvas/UIBattleChestView/panel";
let game: TestGame;
let flyer: Node;

beforeEach(async () => {
	const sky = prefab("Game", "sky", battleChest("sky"));
	game = await startTestQuests({ bundles: bundlesOf([popup, sky]) });
	game.app.addComponent(MgrUi);
	// Loads the chest's record before the node joins the canvas, because `BattleChest` reads it as
	// soon as it is enabled.
	game.app.addComponent(MgrBattleChest).load();
	const node = instantiate(new Prefab(sky.root, "Game"));
	game.canvas.addChild(node);
	flyer = node.getChildByPath("chest/flyer")!;
	vi.spyOn(MgrObtain.Instance, "getCollectSpeed").mockReturnValue("35");
	vi.spyOn(SdkBridge, "showVideo").mockImplementation(async (option: AdVideoOption) => {
		option.onSucceed?.();
		return VideoStatus.Success;
	});
});
afterEach(() => vi.restoreAllMocks());

/**
 * The event is needed besides the unlocking: it makes the wait begin anew. Without it, time that
 * passed under lock would count and the chest would come at once.
 */
function unlock(): void {
	UnlockData.Instance.unlock(UNLOCKSYS_ID.FlyChest);
	globalEvents.emit(GlobalEvent.UnlockFlyChest, UNLOCKSYS_ID.FlyChest);
}
const type = () => BattleChestData.Instance.getData().type;

it("comes a while after it has opened, crosses the sky twice, and makes way for the other kind", async () => {
	// Longer than a whole wait, yet a locked chest stays away.
	await game.run(WAIT + 5, 1);
	expect(flyer.active).toBe(false);
	unlock();
	await game.run(WAIT - 5, 1);
	expect(flyer.active).toBe(false);
	// Two seconds past the end of the wait, as the chest is looked for only once a second.
	await game.run(7, 1);
	expect([flyer.active, type()]).toEqual([true, 0]);
	const edge = 750 / 2 - 170;
	// The edge is 205, so a crossing takes about 410 frames at a step each. Two trips there and
	// back need some 1640 at most, well within these 2460.
	for (let frame = 0; frame < 12 * edge; frame++) {
		await game.run(1 / 60);
		// The turn on the left comes only after the chest has passed the edge, hence one step
		// more.
		expect(Math.abs(flyer.parent!.x)).toBeLessThanOrEqual(edge + 1);
		// The kind changes when the chest starts to leave, while it can still be seen.
		if (type() === 1) break;
	}
	// Outlasts the second in which it glides out, after which it is hidden.
	await game.run(1.1);
	expect([flyer.active, type()]).toEqual([false, 1]);
});

it("is used up by a tap, and pays for a video", async () => {
	unlock();
	await game.run(WAIT + 2, 1);
	const heard = hear(GlobalEvent.QuestCommit);
	game.tap(flyer);
	await game.run(0.5);
	expect([flyer.active, type()]).toEqual([false, 1]);
	// 7A stands for 7000, the collecting speed of 35 times `CHEST_GOLD_AMOUNT`.
	expect(director.find(`${POPUP}/worth/amount`)!.getComponent<Label>("Label")!.string).toBe("7A");
	game.tap(director.find(`${POPUP}/video`)!);
	await game.run(2);
	expect([UserData.Instance.coins, director.find(POPUP)]).toEqual(["7000", null]);
	expect(heard).toContainEqual([GlobalEvent.QuestCommit, QUEST_ACTIVE_ID.ReceiveChest]);

	// The second chest holds diamonds. Cancelling pays none, but the kind is back at 0, since the
	// tap had already used the chest up.
	await game.run(WAIT + 2, 1);
	game.tap(flyer);
	await game.run(0.5);
	game.tap(director.find(`${POPUP}/cancel`)!);
	await game.run(1);
	expect([UserData.Instance.diams, type(), director.find(POPUP)]).toEqual(["0", 0, null]);
});

it.each([
	[640, 960],
	[750, 1334],
	[750, 1624],
])("flies above the hero's head on a screen of %d x %d", async (width, height) => {
	view.resize({ width, height });
	unlock();
	await game.run(WAIT + 2, 1);
	// it may begin lower than it flies
	await game.run(5);
	const { y } = game.canvas.convertToNodeSpaceAR(flyer.convertToWorldSpaceAR());
	// Distance from the screen's upper edge down to the chest's lower end. With a height of 1334,
	// y at 400 and a scale of 1 it is 667 - 400 + 85 = 352. The scale is read two nodes up, where
	// `ChestSky` sets it.
	const foot = view.visibleSize.height / 2 - y + HALF_HEIGHT * flyer.parent!.parent!.scale;
	expect(foot).toBeLessThanOrEqual(headFromTop());
	expect(foot).toBeGreaterThan(100);
});
