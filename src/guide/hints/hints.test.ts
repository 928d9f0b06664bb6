/*
 * Plays the hints in a small test game and checks which button carries a hand or bubble, after how
 * long, and whether it can be seen. A test hangs guides on nodes, registers places with pointAt,
 * changes coins, quests or helps, and then lets game time run, since hints load asynchronously and
 * the leading hand looks for a target only four times a second. A hint that was hidden is gone
 * from its node, while one that is outdone or unwelcome stays there with opacity 0. Constants and
 * tables such as GameConst and helps are shared, so the setup before each test has to come first.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import {
	ASSET_TYPE,
	GameConst,
	GlobalEvent,
	GlobalEventTarget,
	GuidePlace,
	GuideVerifactionEvent,
	LocalStorage,
	MainPlace,
	MgrUi,
	PROP_TYPE,
	QUEST_ACTIVE_ID,
	QUEST_TYPE,
	redDotCounts,
	Stage,
	UIPrefabs,
	UNLOCKSYS_ID,
} from "../../core";
import type { TestGame } from "../../core/testing";
import { globalEvents, HoldButton, type Label, Node } from "../../engine";
import { helps, leadToHelp, UnlockData, UserData } from "../../player";
import { hear, withoutHelps } from "../../player/testing";
import { QuestChain, wayTo } from "../../quests";
import { questRow, startTestQuests } from "../../quests/testing";
import { bundlesOf } from "../../ui/testing";
import guideUnlock from "../focus/GuideUnlock.prefab";
import { BossWeakGuide, GuideMgr, pointAt, TaskCompleteWeakGuide, TaskWeakGuide } from "../index";
import fingerGuide from "./FingerGuide.prefab";

const { DefeatEnemy, EnhanceAtk, EnhanceGear } = QUEST_ACTIVE_ID;
let game: TestGame;
let button: Node;
/**
 * Finds only a hint that hangs on the button itself; null means none is wanted or it is still
 * loading, whatever its opacity would be.
 */
const hint = () => button.getChildByName("FingerGuide");

beforeEach(withoutHelps);
beforeEach(async () => {
	// Hands at stats end with the quest numbered GUIDE_END, so 3 keeps the whole chain early. One
	// test lowers the number, and this sets it back for the next.
	Object.assign(GameConst, { CHAIN_QUEST_DEFAULT_ID: 1, GUIDE_END: 3 });
	game = await startTestQuests({
		quests: [
			questRow(QUEST_TYPE.Chain, 1, DefeatEnemy, 1),
			questRow(QUEST_TYPE.Chain, 2, EnhanceAtk, 3),
			questRow(QUEST_TYPE.Chain, 3, EnhanceGear, 3),
		],
		bundles: bundlesOf([fingerGuide, guideUnlock]),
	});
	button = new Node("Button");
	game.canvas.addChild(button);
});
// The spies sit on GuideMgr.instance, which outlives a single test, so they are taken off again
// here.
afterEach(() => vi.restoreAllMocks());

it("the hint at a stat shows while an early quest asks for it and the coins are there", async () => {
	// With the lessons counted as done, only the quest, its status and the coins decide whether
	// the hand is due.
	vi.spyOn(GuideMgr.instance, "isCompleteGuide").mockReturnValue(true);
	// An activity lies 10 above its stat; the guide takes the 10 off again before comparing it
	// with the stat that is due.
	button.addComponent(TaskWeakGuide).setTaskType(PROP_TYPE.ATK + 10);
	// The short run gives the hint time to load after the change, or the node would still be
	// without it.
	const shows = async (change: () => void) => {
		change();
		await game.run(0.1);
		return hint() !== null;
	};
	// Changing the constant tells nobody. The added coin sends the event on which the guide checks
	// again.
	const endGuideAfter = (quest: number) => {
		GameConst.GUIDE_END = quest;
		UserData.Instance.addItem(ASSET_TYPE.Coin, 1);
	};
	// Quest 1 asks for no stat, so 10 coins bring no hand. On quest 2 they do, 9 are too few, and
	// 10 are enough again. Then 2 lies past an end of 1 but not past an end of 2, and a completed
	// quest no longer asks for anything.
	expect(await shows(() => UserData.Instance.addItem(ASSET_TYPE.Coin, 10))).toBe(false);
	expect(await shows(() => QuestChain.Instance.gotoQuest(2))).toBe(true);
	expect(await shows(() => UserData.Instance.subItem(ASSET_TYPE.Coin, 1))).toBe(false);
	expect(await shows(() => UserData.Instance.addItem(ASSET_TYPE.Coin, 1))).toBe(true);
	expect(await shows(() => endGuideAfter(1))).toBe(false);
	expect(await shows(() => endGuideAfter(2))).toBe(true);
	expect(await shows(() => QuestChain.Instance.complete())).toBe(false);
});

// The order in which the hands were added to the shared set decides here; hiding the second takes
// it out, so the first becomes the latest.
it("only the latest of several hands is seen, and the next one when that has gone", async () => {
	vi.spyOn(GuideMgr.instance, "isCompleteGuide").mockReturnValue(true);
	const hints = [PROP_TYPE.ATK, PROP_TYPE.HP].map((stat) => {
		const node = new Node("Button");
		game.canvas.addChild(node);
		const guide = node.addComponent(TaskWeakGuide);
		guide.setTaskType(stat + 10);
		return guide;
	});
	const seen = async () => {
		await game.run(0.1);
		// A hint that isn't there gives undefined and so counts as unseen, just like one with
		// opacity 0.
		return hints.map(({ node }) => node.getChildByName("FingerGuide")?.opacity === 255);
	};
	// Calling show directly passes over the check for quest and coins. Waiting for each one fixes
	// the order, as a hand joins the set only once it has loaded.
	for (const guide of hints) await guide.show();
	expect(await seen()).toEqual([false, true]);
	hints[1]!.hide();
	expect(await seen()).toEqual([true, false]);
});

it("a hand on an open page isn't put out by one that begins below it", async () => {
	vi.spyOn(GuideMgr.instance, "isCompleteGuide").mockReturnValue(true);
	game.app.addComponent(MgrUi);
	const page = new Node("page");
	game.canvas.addChild(page);
	// The hand on the page is shown first and the one on the canvas last, so without an open page
	// the latter wins.
	const hints = [page, game.canvas].map((parent) => {
		const node = new Node("Button");
		parent.addChild(node);
		return node.addComponent(TaskWeakGuide);
	});
	for (const guide of hints) await guide.show();
	const seen = async () => {
		await game.run(0.1);
		return hints.findIndex(({ node }) => node.getChildByName("FingerGuide")?.opacity === 255);
	};
	const before = await seen();
	// From here the page counts as open, and the hand on it is preferred to the later one below:
	// the index goes from 1 to 0.
	MgrUi.Instance.viewList = [page];
	expect([before, await seen()]).toEqual([1, 0]);
});

// The errand of an open page is kept even when a finished quest turns up; only after the page has
// closed does the hand go to the quest bar.
it("who stands on the page of a help is led to its end, though his quest is done meanwhile", async () => {
	vi.spyOn(GuideMgr.instance, "isMainGuideEnd").mockReturnValue(true);
	game.app.addComponent(MgrUi);
	game.canvas.addComponent(TaskCompleteWeakGuide);
	const [page, bar] = [0, 200].map((x) => {
		const node = new Node("place");
		node.setContentSize(60, 60);
		node.x = x;
		game.canvas.addChild(node);
		return node;
	});
	pointAt(1, page!);
	pointAt(MainPlace.QuestBar, bar!);
	helps.sword = { count: () => 1, worth: () => 1, way: () => [1] };
	MgrUi.Instance.viewList = [page!];
	const pointed = async () => {
		// Ten seconds outlast the head start of 8, the wait for the next look and the loading of
		// the hint.
		await game.run(10);
		return [page, bar].findIndex((node) => node!.getChildByName("FingerGuide"));
	};
	const first = await pointed();
	QuestChain.Instance.complete();
	const then = await pointed();
	MgrUi.Instance.viewList = [];
	expect([first, then, await pointed()]).toEqual([0, 0, 1]);
});

it("the hand that the player has asked for outdoes all others", async () => {
	vi.spyOn(GuideMgr.instance, "isMainGuideEnd").mockReturnValue(true);
	vi.spyOn(GuideMgr.instance, "isCompleteGuide").mockReturnValue(true);
	// The guide hears of a request only while it is enabled, so it must be on the canvas before
	// leadToHelp is called.
	game.canvas.addComponent(TaskCompleteWeakGuide);
	const sword = new Node("sword");
	sword.setContentSize(60, 60);
	game.canvas.addChild(sword);
	pointAt(1, sword);
	let swords = 1;
	helps.sword = { count: () => swords, worth: () => 1, way: () => [1] };
	leadToHelp("sword");
	await game.run(1);
	// This hand is the later one and would win by order alone; being asked for counts before that.
	await button.addComponent(TaskWeakGuide).show();
	const seen = async () => {
		await game.run(0.5);
		return [sword, button].map((node) => node.getChildByName("FingerGuide")?.opacity === 255);
	};
	expect(await seen()).toEqual([true, false]);
	// Nothing is left to do with the sword, so its errand ends at the next look, its hand goes,
	// and the one at the stat comes to light.
	swords = 0;
	expect(await seen()).toEqual([false, true]);
});

it("while the quest takes only a stronger hero, the hand offers what helps most, for no film, and goes on", async () => {
	vi.spyOn(GuideMgr.instance, "isMainGuideEnd").mockReturnValue(true);
	game.canvas.addComponent(TaskCompleteWeakGuide);
	const places = ["film", "sword", "shield"].map((name, index) => {
		const node = new Node(name);
		node.setContentSize(60, 60);
		// Places 60 wide and 80 apart don't overlap, so none of them covers another.
		node.x = 80 * index;
		game.canvas.addChild(node);
		pointAt(10 + index, node);
		const costsFilm = () => name === "film";
		// The film is worth 3, the sword 2 and the shield 1. The film would come first if its cost
		// didn't rule it out.
		helps[name] = { count: () => 1, worth: () => 3 - index, way: () => [10 + index], costsFilm };
		return node;
	});
	const pointed = async (seconds: number) => {
		await game.run(seconds);
		return places.find((node) => node.getChildByName("FingerGuide"))?.name;
	};
	// After 7 seconds the head start of 8 still runs; after 9 the hand is there.
	expect([await pointed(7), await pointed(2)]).toEqual([undefined, "sword"]);
	game.tap(places[1]!);
	// The tap on the last button of the way settles the sword's errand, and the shield gets its
	// own head start within the 10 seconds. Its hand, left untapped, is gone a minute later.
	expect([await pointed(10), await pointed(60)]).toEqual(["shield", undefined]);
});

it("who taps the quest bar is shown the stat that the quest asks for, not what else would help", async () => {
	vi.spyOn(GuideMgr.instance, "isMainGuideEnd").mockReturnValue(true);
	vi.spyOn(GuideMgr.instance, "isCompleteGuide").mockReturnValue(true);
	const [bar, sword] = [new Node("bar"), new Node("sword")];
	for (const [id, node] of [
		[MainPlace.QuestBar, bar],
		[1, sword],
	] as const) {
		node.setContentSize(60, 60);
		node.x = 200 * id;
		game.canvas.addChild(node);
		pointAt(id, node);
	}
	game.canvas.addComponent(TaskCompleteWeakGuide);
	helps.sword = { count: () => 1, worth: () => 1, way: () => [1] };
	QuestChain.Instance.gotoQuest(2);
	UserData.Instance.addItem(ASSET_TYPE.Coin, 10);
	// Quest and coins are there already, so setting the activity shows this hand at once, long
	// before the leading one.
	button.addComponent(TaskWeakGuide).setTaskType(PROP_TYPE.ATK + 10);
	const seen = async (seconds: number) => {
		await game.run(seconds);
		return [button, sword].find((node) => node.getChildByName("FingerGuide")?.opacity === 255)?.name;
	};
	const before = await seen(10);
	// As a stat is due, the tap doesn't ask for the quest but drops the sword's errand. That
	// leaves the hand at the stat as the one to be seen, and the sword's doesn't return within the
	// next 10 seconds.
	GlobalEventTarget.emit(GuideVerifactionEvent.CLICK_IN_REGIN, bar);
	expect([before, await seen(0.5), await seen(10)]).toEqual(["sword", "Button", "Button"]);
});

it("the hand that leads on stays while the one at a stat comes and goes with the coins", async () => {
	vi.spyOn(GuideMgr.instance, "isMainGuideEnd").mockReturnValue(true);
	vi.spyOn(GuideMgr.instance, "isCompleteGuide").mockReturnValue(true);
	game.canvas.addComponent(TaskCompleteWeakGuide);
	const sword = new Node("sword");
	sword.setContentSize(60, 60);
	game.canvas.addChild(sword);
	pointAt(1, sword);
	helps.sword = { count: () => 1, worth: () => 1, way: () => [1] };
	QuestChain.Instance.gotoQuest(2);
	button.addComponent(TaskWeakGuide).setTaskType(PROP_TYPE.ATK + 10);
	await game.run(10);
	// The coins come only now, so the hand at the stat is the latest, yet it must not put out the
	// leading one.
	UserData.Instance.addItem(ASSET_TYPE.Coin, 10);
	await game.run(0.5);
	// The 0 matters: the second hint exists and is merely unseen, where undefined would mean that
	// it never came.
	expect([sword, button].map((node) => node.getChildByName("FingerGuide")?.opacity)).toEqual([255, 0]);
});

it("the hand leads to the stats only who has saved coins for far too long", async () => {
	vi.spyOn(GuideMgr.instance, "isMainGuideEnd").mockReturnValue(true);
	game.canvas.addComponent(TaskCompleteWeakGuide);
	pointAt(GuidePlace.Stat, button);
	const points = async (worth: number) => {
		helps.training = { count: () => 1, worth: () => worth, way: () => [GuidePlace.Stat] };
		await game.run(10);
		return hint() !== null;
	};
	// For this help the limit lies above 0.4 and no higher than 0.5; both runs are long enough for
	// the head start to pass.
	expect([await points(0.4), await points(0.5)]).toEqual([false, true]);
});

it("the hand leaves a button alone until that does what was promised", async () => {
	vi.spyOn(GuideMgr.instance, "isMainGuideEnd").mockReturnValue(true);
	game.canvas.addComponent(TaskCompleteWeakGuide);
	const [sword, wear] = [0, 200].map((x) => {
		const node = new Node("place");
		node.setContentSize(60, 60);
		node.x = x;
		game.canvas.addChild(node);
		return node;
	});
	let isSwordChosen = false;
	pointAt(1, sword!);
	// Until the sword is chosen this place isn't ready and drops out of the way, which leaves the
	// sword as its last button. Afterwards the hand moves on to this one, without delay because
	// the player has asked.
	pointAt(2, wear!, { isReady: () => isSwordChosen });
	helps.sword = { count: () => 1, worth: () => 1, way: () => [1, 2] };
	leadToHelp("sword");
	const pointed = async () => {
		await game.run(1);
		return [sword, wear].findIndex((place) => place!.getChildByName("FingerGuide")?.opacity === 255);
	};
	const first = await pointed();
	isSwordChosen = true;
	expect([first, await pointed()]).toEqual([0, 1]);
});

it("who has held a button on a page until a part of it was done is led on, and left alone when nothing comes of it", async () => {
	vi.spyOn(GuideMgr.instance, "isMainGuideEnd").mockReturnValue(true);
	game.app.addComponent(MgrUi);
	MgrUi.Instance.viewList = [button];
	game.canvas.addComponent(TaskCompleteWeakGuide);
	button.setContentSize(60, 60);
	button.addComponent(HoldButton);
	pointAt(1, button);
	let shards = 9;
	helps.hero = { count: () => shards, worth: () => 1, way: () => [1] };
	leadToHelp("hero");
	const isLedAfterHold = async () => {
		await game.run(1);
		await game.hold(button, 1);
		await game.run(1);
		return hint() !== null;
	};
	// Only the first hold uses shards, from 9 down to 5. The second changes nothing, and so the
	// hand stays away after it.
	button.once("hold-start", () => {
		shards = 5;
	});
	expect([await isLedAfterHold(), await isLedAfterHold()]).toEqual([true, false]);
});

it("a hint doesn't show through the dark around what alone stands in the light", async () => {
	vi.spyOn(GuideMgr.instance, "isCompleteGuide").mockReturnValue(true);
	game.app.addComponent(MgrUi);
	button.addComponent(TaskWeakGuide).setTaskType(PROP_TYPE.ATK + 10);
	UserData.Instance.addItem(ASSET_TYPE.Coin, 10);
	QuestChain.Instance.gotoQuest(2);
	await game.run(0.1);
	expect(hint()?.opacity).toBe(255);
	// An open GuideUnlock view makes hints unwelcome without hiding them for good: the hint keeps
	// its node, goes to opacity 0, and returns when the view has closed.
	await MgrUi.Instance.openViewAsync(UIPrefabs.GuideUnlock);
	await game.run(0.1);
	expect(hint()?.opacity).toBe(0);
	MgrUi.Instance.closeView(UIPrefabs.GuideUnlock.url);
	await game.run(0.1);
	expect(hint()?.opacity).toBe(255);
});

it("who hasn't found the way to a quest is led from button to button, once more when he asks, and to a reward that he leaves", async () => {
	vi.spyOn(GuideMgr.instance, "isMainGuideEnd").mockReturnValue(true);
	game.canvas.addComponent(TaskCompleteWeakGuide);
	const places = wayTo(EnhanceGear)!.map((id, index) => {
		const node = new Node(`place ${index}`);
		node.setContentSize(60, 60);
		node.x = 80 * index;
		// Only the first place can be tapped at the start, so the hand has to begin there although
		// the way goes on.
		node.active = index === 0;
		game.canvas.addChild(node);
		pointAt(id, node);
		return node;
	});
	const pointed = () => places.findIndex((node) => node.getChildByName("FingerGuide"));
	for (const system of [UNLOCKSYS_ID.Shop, UNLOCKSYS_ID.Equip]) UnlockData.Instance.unlock(system);
	let improvable = 0;
	// Both counters read the variable anew at each call, so setting it later is enough to make the
	// quest possible.
	for (const count of ["calcWeaponLvupCount", "calcArmorLvupCount"]) redDotCounts[count] = () => improvable;
	QuestChain.Instance.gotoQuest(3);
	await game.run(20);
	expect(pointed()).toBe(-1);
	improvable = 1;
	// The head start begins when there is something to lead to, not when the quest does: no hand
	// after 7 seconds, one after 9.
	await game.run(7);
	expect(pointed()).toBe(-1);
	await game.run(2);
	expect(pointed()).toBe(0);
	// A later button of the way has come up, and the hand prefers the last one that can be tapped.
	places.at(-1)!.active = true;
	await game.run(9);
	expect(pointed()).toBe(places.length - 1);
	game.tap(places.at(-1)!);
	await game.run(20);
	expect(pointed()).toBe(-1);
	pointAt(MainPlace.QuestBar, button);
	button.setContentSize(60, 60);
	button.y = 200;
	// No stat is due for this quest, so a tap on the bar asks for the quest itself and revives the
	// errand that the tap on its goal had ended.
	GlobalEventTarget.emit(GuideVerifactionEvent.CLICK_IN_REGIN, button);
	await game.run(9);
	expect(pointed()).toBe(places.length - 1);
	// Now the reward is waiting, and the bar becomes the target with a head start of its own;
	// receiving it takes the hand away.
	QuestChain.Instance.complete();
	await game.run(7);
	expect(hint()).toBeNull();
	await game.run(2);
	expect(hint()).not.toBeNull();
	QuestChain.Instance.receive(3);
	await game.run(0.5);
	expect(hint()).toBeNull();
});

it("the first defeat puts light on the boss button when its words are read; its hint makes way for everything else", async () => {
	game.app.addComponent(MgrUi);
	button.addComponent(BossWeakGuide);
	await game.run(0.1);
	const light = hear(GlobalEvent.BossGuide);
	// The words take 2 seconds. At 1.9 the hint is already on the button but unseen, and no light
	// has been asked for.
	Stage.Instance.say(2);
	globalEvents.emit(GlobalEvent.RestartLevel);
	await game.run(1.9);
	expect([light.length, hint()?.opacity]).toEqual([0, 0]);
	await game.run(1);
	// Once the words are over the light is asked for a single time, this is stored, and the
	// button's own hint gives way to one that hangs on the app.
	expect([light.length, LocalStorage.getItem("bossWeakGuide"), hint()]).toEqual([1, 1, null]);
	const bubble = game.app.getChildByPath("FingerGuide/textDilalog/text")!.getComponent<Label>("Label")!;
	expect(bubble.string).toBe("Boss_Guide_Tip");
	const { y } = game.app.getChildByName("FingerGuide")!.convertToWorldSpaceAR();
	expect(y).toBeCloseTo(button.convertToWorldSpaceAR().y - 60); // it leaves the lit button free

	globalEvents.emit(GlobalEvent.BossTip);
	globalEvents.emit(GlobalEvent.RestartLevel);
	await game.run(1);
	// A further defeat brings back the hint on the button, but the light isn't asked for again:
	// the count stays at 1.
	expect([light.length, hint()?.opacity]).toEqual([1, 255]);
	Stage.Instance.showStrip(1);
	await game.run(0.1);
	expect(hint()?.opacity).toBe(0);
	// in the end a small mark is left of it, which lies on no other button
	const sizes = () => ["textDilalog", "mark"].map((part) => hint()!.getChildByName(part)!.scale);
	// The strip lasts 1 second, so after 2 the hint is back with its bubble at full size. Some 30
	// seconds later only the mark is left, until the next defeat opens the bubble again.
	await game.run(2);
	expect([hint()?.opacity, sizes()]).toEqual([255, [1, 0]]);
	await game.run(30);
	expect([hint()?.opacity, sizes()]).toEqual([255, [0, 1]]);
	globalEvents.emit(GlobalEvent.RestartLevel);
	await game.run(1);
	expect(sizes()).toEqual([1, 0]);
	// A click on the button does away with the hint altogether, mark included.
	button.emit("click");
	await game.run(0.1);
	expect(hint()).toBe(null);
});
