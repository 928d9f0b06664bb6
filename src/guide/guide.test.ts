/*
 * Plays the guide through as a player would, with the main line first and then the lessons. Each
 * test starts a game with its own guide rows and save, puts buttons on the canvas and ties them to
 * step numbers, then lets time pass and taps. What it checks is the step shown, the steps saved as
 * done and the clicks that got through. The guide looks around at intervals, so a change needs
 * some time to run before its effect can be expected.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";
import { GlobalEvent, LocalStorage, MgrUi, PROP_TYPE, QUEST_ACTIVE_ID, QUEST_TYPE, Stage, UIPrefabs } from "../core";
import type { TestGame } from "../core/testing";
import { BlockInputEvents, Button, director, globalEvents, Node, Toggle, touch } from "../engine";
import { node, prefab, type TreeSource, use } from "../engine/prefab";
import { neutralNeighbours, UserProp } from "../player";
import { hear } from "../player/testing";
import { QuestChain } from "../quests";
import { questRow, startTestQuests } from "../quests/testing";
import type { GuideRow } from "../tables";
import { bundlesOf } from "../ui/testing";
import { GuideMgr, MgrGuide, pointAt } from "./index";
import prefabs from "./overlay/guide.prefab";

/**
 * Conditions stand in the table as JSON with single quotes: quoted(1, 2) gives
 * {'type':1,'args':[2]}.
 */
const quoted = (type: number, ...args: number[]) => JSON.stringify({ type, args }).replaceAll('"', "'");
const click = (place: number) => ({ command: quoted(0, place), verification: quoted(0, place) });

/**
 * A row whose place has the number of the row itself, and which asks for nothing. What a test
 * passes in more comes last and so wins, even over the click.
 */
function row(type: GuideRow["type"], stage: number, id: number, more: Partial<GuideRow> = {}): GuideRow {
	const nothing = quoted(0, -1);
	return {
		id,
		type,
		stage,
		step: 0,
		isStrict: 1,
		lockId: 0,
		recoverStep: 0,
		parentFullPath: "Canvas",
		...click(id),
		precondition: nothing,
		postCondition: nothing,
		conditions: nothing,
		...more,
	};
}

/**
 * One instance serves all tests of the file, so start() has to load its data anew for each game.
 */
const guide = GuideMgr.instance;
const SAVED = "specialGuideData";
let game: TestGame;

/** A button on the screen that the steps of these numbers point at. */
function place(x: number, ...ids: number[]): Node {
	const node = new Node(`place ${ids}`);
	node.setContentSize(80, 80);
	node.x = x;
	node.addComponent(Button);
	game.canvas.addChild(node);
	// Several steps may share a button, as the bar does in the main line.
	for (const id of ids) pointAt(id, node);
	return node;
}

async function start(
	rows: readonly GuideRow[],
	save: Record<string, unknown> = {},
	views: readonly TreeSource[] = [],
): Promise<void> {
	// The neighbours are neutral but for the guide's check, which goes to the real guide; without
	// it, the progress of quests wouldn't reach the lessons.
	game = await startTestQuests({
		quests: [
			questRow(QUEST_TYPE.Chain, 1, QUEST_ACTIVE_ID.DefeatEnemy, 1),
			questRow(QUEST_TYPE.Chain, 2, QUEST_ACTIVE_ID.DefeatEnemy, 1),
			questRow(QUEST_TYPE.Chain, 3, QUEST_ACTIVE_ID.SummonGear, 11),
		],
		bundles: bundlesOf([...prefabs, ...views]),
		tables: {
			guide: Object.fromEntries(rows.map((one) => [one.id, one])),
			guideText: { 1: { text: ["once", "upon"] } },
		},
		neighbours: { guide: { ...neutralNeighbours().guide, check: () => guide.check() } },
		save,
	});
	game.app.setContentSize(750, 1334);
	game.app.addComponent(MgrUi);
	const manager = game.app.addComponent(MgrGuide);
	// The data has to be there before initLoadData builds on it.
	await manager.loadData();
	manager.initLoadData();
}

/** The step that is shown; null while there is none. */
const running = () => (layer("GuideUI").active ? guide.getCurTask()?.id : null);
/**
 * Throws nothing when a layer is missing, as the assertion is for the types alone; reading its
 * active does.
 */
const layer = (name: string) => director.find(`App/${name}`)!;
/**
 * Ids in the order in which they were done; an empty list before the first save.
 */
const done = () => JSON.parse(LocalStorage.getItem(SAVED, "[]"));

afterEach(() => vi.restoreAllMocks());

/** Long enough for the next look of the guide. */
const look = () => game.run(0.2);

describe("the main line", () => {
	// The stages set the order, not the ids: step 2 comes first, then 1, then 3. A row that names
	// no condition gets its own id as one, while row 1 keeps the quest it waits for.
	const rows = [
		row(0, 0, 2, { precondition: quoted(1, 1) }),
		row(0, 1, 1, { conditions: quoted(1, 1) }),
		row(0, 2, 3, { recoverStep: -1, pause: 2 }),
	].map((one) => (one.conditions === quoted(0, -1) ? { ...one, conditions: quoted(0, one.id) } : one));

	it("tells its story, waits for its conditions, and takes only taps on its places", async () => {
		await start(rows);
		const clicks: string[] = [];
		const [bar, attack] = [place(0, 2, 3), place(200, 1)];
		for (const node of [bar, attack]) node.on("click", () => clicks.push(node.name));
		await look();
		expect([running(), layer("GuideTextUI").active]).toEqual([null, true]);
		await game.run(0.4);
		// Two taps in quick succession may turn one page only: the story has two texts and must
		// still be there afterwards.
		await game.doubleTap(layer("GuideTextUI"));
		expect(layer("GuideTextUI").active).toBe(true);
		await game.run(0.4);
		game.tap(layer("GuideTextUI"));
		expect([running(), layer("GuideTextUI").active]).toEqual([2, false]);
		await game.run(0.5);
		// The wrong button: neither does it get the click, nor does the step move on.
		game.tap(attack);
		expect([clicks, running()]).toEqual([[], 2]);
		// The right tap does two things at once: the button gets its click, and the next stage is
		// saved.
		game.tap(bar);
		expect([clicks, running(), LocalStorage.getItem("guideData")]).toMatchObject([
			[bar.name],
			null,
			expect.stringContaining('"0":{"stage":1'),
		]);

		// the quest lets it go on
		globalEvents.emit(GlobalEvent.QuestCommit, QUEST_ACTIVE_ID.DefeatEnemy);
		await look();
		expect(running()).toBe(1);
		game.tap(attack);
		// Row 3 asks for a pause of 2 seconds, so it is still missing after 1.8 and there after
		// 2.3.
		await game.run(1.8); // some blows in peace
		expect(running()).toBe(null);
		await game.run(0.5);
		expect(running()).toBe(3);
		game.tap(bar);
		expect([running(), guide.isEnd()]).toEqual([null, true]);
	});

	it("pays for the first upgrade if the coins are gone", async () => {
		await start([row(0, 0, 1, { conditions: quoted(0, 1) })]);
		place(0, 1);
		// Makes sure that the coins are really short beforehand, or the check after the look would
		// prove nothing.
		expect(UserProp.Instance.levelUpEnable(PROP_TYPE.ATK)).toBe(false);
		await look();
		expect([running(), UserProp.Instance.levelUpEnable(PROP_TYPE.ATK)]).toEqual([1, true]);
	});

	it.each([
		["a stage begins again", { stage: 1, step: 0 }, 1],
		["one that counts as done is over", { stage: 2, step: 0 }, null],
	])("after a restart %s", async (_, progress, expected) => {
		// Stage 2 holds row 3, whose recoverStep of -1 lets it count as done after a restart.
		// Stage 1 has no such mark and is shown again.
		await start(rows, { guideData: JSON.stringify({ 0: progress }), "user-chain-quest": { 2: [0, 1] } });
		place(0, 1, 3);
		await look();
		expect(running()).toBe(expected);
	});

	it("begins anew when its save can't be read", async () => {
		// Two kinds of damage: the first isn't JSON at all, the second is JSON but no list.
		await start(rows, { guideData: "{", [SAVED]: "7" });
		place(0, 2);
		await look();
		expect(layer("GuideTextUI").active).toBe(true);
	});
});

describe("a lesson", () => {
	// The first three make up one lesson, from door to goal to exit; the fourth is a lesson of its
	// own, for the tests that need two.
	const [door, goal, exit, other] = [2101, 2102, 2103, 2201];
	const rows = [
		row(1, 0, door, { conditions: quoted(1, 2) }),
		row(1, 1, goal, { doors: [door] }),
		row(1, 2, exit, { closes: 1, isStrict: 0 }),
	];
	const end = "COMPLETE_SPECIAL_GUIDE";
	const popup = prefab(
		"Game",
		UIPrefabs.UISetView.url,
		node("popup", { width: 700, height: 900 }, [use(BlockInputEvents)]),
	);

	/** Something that covers all places. */
	const cover = () => MgrUi.Instance.openViewAsync(UIPrefabs.UISetView);

	// A test that needs the other lesson too calls start() again with more rows, which replaces
	// this game.
	beforeEach(() => start(rows, {}, [popup]));

	it("begins with its quest and goes on by itself from place to place", async () => {
		const heard = hear(end);
		const [first, last] = [place(0, door), place(200, exit)];
		// The lesson isn't asked for here: the door's condition is bound to the chain of quests,
		// and taking the reward moves that on.
		QuestChain.Instance.complete();
		QuestChain.Instance.receive(1);
		await look();
		expect(running()).toBe(door);
		game.tap(last);
		expect(running()).toBe(door);
		game.tap(first);
		// The goal has no place yet. The mask holds back touches meanwhile, but lets go within
		// half a second.
		expect([running(), layer("MaskUI").active, done()]).toEqual([null, true, [door]]);
		await game.run(0.5); // a second tap does nothing, but nobody waits for long
		expect([running(), layer("MaskUI").active]).toEqual([null, false]);
		// The place turns up late, as in a view that has just opened, and the lesson finds it
		// without being asked again.
		const second = place(100, goal);
		await look();
		expect(running()).toBe(goal);
		game.tap(second);
		await look();
		expect(running()).toBe(exit);
		game.tap(last);
		// The end is announced once for the whole lesson, and not for each step.
		expect([running(), done(), heard, layer("MaskUI").active]).toEqual([null, [door, goal, exit], [[end]], false]);
	});

	it("waits for a quiet main screen, and for the end of another lesson", async () => {
		await start([...rows, row(1, 3, other, { doors: [] })], {}, [popup]);
		place(0, door, other);
		await cover();
		// Both are asked for while the screen is covered; neither may be lost, and they come in
		// this order.
		guide.checkSpecial(door);
		guide.checkSpecial(other);
		await look();
		expect(running()).toBeNull();
		MgrUi.Instance.closeAll();
		Stage.Instance.say(1); // which the veil would cover
		// The popup is gone, but the remark lasts a second: after 0.2 seconds it still holds the
		// lesson back, after 1.2 no longer.
		await look();
		expect(running()).toBeNull();
		await game.run(1);
		expect(running()).toBe(door);
		guide.stopSpecialGuide();
		// The gap between two lessons is longer than 1 second and over after 2.2.
		await game.run(1); // a breath in between
		expect(running()).toBeNull();
		await game.run(1.2);
		expect(running()).toBe(other);
	});

	it("waits until no button is held, which would go on unseen", async () => {
		place(0, door);
		// A finger that is down somewhere is enough; it needn't be on the lesson's button.
		touch.begin(1, 0, 0);
		guide.checkSpecial(door);
		await look();
		expect(running()).toBeNull();
		touch.end(1);
		await look();
		expect(running()).toBe(door);
	});

	it("waits for the end of a boss fight", async () => {
		Stage.Instance.fight = { isTimed: true };
		place(0, door);
		guide.checkSpecial(door);
		await look();
		expect(running()).toBeNull();
		Stage.Instance.fight = null;
		await look();
		expect(running()).toBe(door);
	});

	it("never presses what the player can't see: what covers its place gets the touch, and the step waits", async () => {
		const clicks: string[] = [];
		place(0, door).on("click", () => clicks.push("place"));
		guide.checkSpecial(door);
		const view = (await cover())!;
		view.on("touch-end", () => clicks.push("popup"));
		// Even after 5 seconds the step isn't given up: it stays in the guide, but unseen and
		// without a hold on the touches.
		await game.run(5);
		expect([guide.isInGuide(), layer("GuideUI").opacity]).toEqual([true, 0]);
		game.tap(view);
		expect(clicks).toEqual(["popup"]);
		MgrUi.Instance.closeAll();
		await look();
		expect([running(), layer("GuideUI").opacity]).toEqual([door, 255]);
		// The closed view may have lost its parent, hence the canvas. The tap isn't aimed at the
		// place's node, yet has to reach it, as nothing lies above it any more.
		game.tap(view.parent ?? game.canvas);
		expect(clicks).toEqual(["popup", "place"]);
	});

	it("passes over doors that are open, and what the player has closed himself", async () => {
		const tab = place(0, door);
		// A checked toggle means that its tab is open already, so the door needs no tap.
		tab.addComponent(Toggle).isChecked = true;
		guide.checkSpecial(door);
		await look();
		expect(running()).toBeNull();
		const button = place(100, goal);
		await look();
		expect(running()).toBe(goal);
		game.tap(button);
		await game.run(2);
		// The exit never had a place here and is passed over as closed. The door comes last in the
		// list, since it was skipped and not tapped.
		expect([running(), done()]).toEqual([null, [goal, exit, door]]);
	});

	it("needs nobody who has tapped its button before", async () => {
		place(0, door);
		// No lesson runs yet, but the tap is noted all the same. That is why the goal stands first
		// in the list, before the door that leads to it.
		game.tap(place(100, goal));
		guide.checkSpecial(door);
		await game.run(2);
		expect([running(), done()]).toEqual([null, [goal, door, exit]]);
	});

	it("waits for what its feature names, with a free screen", async () => {
		const coins = { isThere: false };
		const first = place(0, door);
		pointAt(goal, place(100), { isReady: () => coins.isThere });
		guide.checkSpecial(door);
		game.tap(first);
		// The lesson isn't over, but has nothing to show, so the mask must not keep the player
		// from earning what is missing.
		await game.run(0.5);
		expect([running(), layer("MaskUI").active]).toEqual([null, false]);
		// After so long the lesson lets go altogether; the look after the coins have come shows
		// that it is still remembered.
		await game.run(30);
		expect(guide.isInGuide()).toBe(false);
		coins.isThere = true;
		await look();
		expect(running()).toBe(goal);
		// gone in another way: a tap would do nothing, and the step would keep all touches for itself
		coins.isThere = false;
		await game.run(3);
		expect(guide.isInGuide()).toBe(false);
	});

	it("lets go when its place is gone, and comes back with it", async () => {
		const first = place(0, door);
		guide.checkSpecial(door);
		// The place vanishes before the guide's first look, so the step is never shown and nothing
		// may be saved as done.
		first.active = false;
		await game.run(5);
		expect([guide.isInGuide(), layer("GuideUI").active, done()]).toEqual([false, false, []]);
		first.active = true;
		await look();
		expect(running()).toBe(door);
	});

	it("leads the player there again who has left it midway, but not at once, and whatever he was taught meanwhile", async () => {
		await start([...rows, row(1, 3, other, { doors: [] })], {}, [popup]);
		const first = place(0, door);
		guide.checkSpecial(door);
		game.tap(first);
		await game.run(30);
		expect(running()).toBeNull();
		const button = place(100, other);
		guide.checkSpecial(other);
		game.tap(button);
		// 50 seconds after the door was tapped it is still too early, even with another lesson
		// learnt in between; 20 more bring the door back.
		await game.run(20);
		expect([running(), done()]).toEqual([null, [door, other]]);
		await game.run(20);
		expect(running()).toBe(door);
	});

	it.each([
		["interrupted behind its first door", { lastGuideId: goal, [SAVED]: `[${door}]` }, door],
		["interrupted with its work done", { lastGuideId: exit, [SAVED]: `[${door},${goal}]` }, null],
		["finished", { lastGuideId: exit, [SAVED]: `[${door},${goal},${exit}]` }, null],
		["wanted, but never begun", { wantedGuides: `[${door}]` }, door],
		["missed, because its quest was over in a moment", { "user-chain-quest": { 2: [1, 3] } }, door],
	])("%s goes on where it makes sense", async (_, save, expected) => {
		// This replaces the game from beforeEach, as a save has to be there before the guide
		// loads.
		await start(rows, save);
		// The door is the one step with a place, so each case expects either it or nothing.
		place(0, door);
		await look();
		expect(running()).toBe(expected);
	});
});
