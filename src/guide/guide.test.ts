import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";
import { GlobalEvent, LocalStorage, MgrUi, PROP_TYPE, QUEST_ACTIVE_ID, QUEST_TYPE, UNLOCKSYS_ID } from "../core";
import type { TestGame } from "../core/testing";
import { Button, director, globalEvents, Node } from "../engine";
import { neutralNeighbours, UnlockData, UserProp } from "../player";
import { hear } from "../player/testing";
import { QuestChain } from "../quests";
import { questRow, startTestQuests } from "../quests/testing";
import type { GuideRow } from "../tables";
import { bundlesOf } from "../ui/testing";
import { GuideMgr, MgrGuide, pointAt } from "./index";
import prefabs from "./overlay/guide.prefab";

const quoted = (type: number, ...args: number[]) => JSON.stringify({ type, args }).replaceAll('"', "'");
const click = (place: number) => ({ command: quoted(0, place), verification: quoted(0, place) });

function row(type: GuideRow["type"], stage: number, id: number, more: Partial<GuideRow> = {}): GuideRow {
	const nothing = quoted(0, -1);
	return {
		...{ id, type, stage, step: 0, isStrict: 1, lockId: 0, recoverStep: 0, parentFullPath: "Canvas" },
		...click(id),
		...{ precondition: nothing, postCondition: nothing, conditions: nothing },
		...more,
	};
}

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
	for (const id of ids) pointAt(id, node);
	return node;
}

async function start(rows: readonly GuideRow[], save: Record<string, unknown> = {}): Promise<void> {
	game = await startTestQuests({
		quests: [
			questRow(QUEST_TYPE.Chain, 1, QUEST_ACTIVE_ID.DefeatEnemy, 1),
			questRow(QUEST_TYPE.Chain, 2, QUEST_ACTIVE_ID.DefeatEnemy, 1),
			questRow(QUEST_TYPE.Chain, 3, QUEST_ACTIVE_ID.SummonGear, 11),
		],
		bundles: bundlesOf(prefabs),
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
	await manager.loadData();
	manager.initLoadData();
}

const running = () => (guide.isInGuide() ? guide.getCurTask()?.id : null);
const layer = (name: string) => director.find(`App/${name}`)!;
const done = () => JSON.parse(LocalStorage.getItem(SAVED, "[]"));

afterEach(() => vi.restoreAllMocks());

describe("the main line", () => {
	const rows = [
		row(0, 0, 2, { precondition: quoted(1, 1) }),
		row(0, 1, 1, { conditions: quoted(1, 1) }),
		row(0, 2, 3, { recoverStep: -1 }),
	].map((one) => (one.conditions === quoted(0, -1) ? { ...one, conditions: quoted(0, one.id) } : one));

	it("tells its story, waits for its conditions, and takes only taps on its places", async () => {
		await start(rows);
		const clicks: string[] = [];
		const [bar, attack] = [place(0, 2, 3), place(200, 1)];
		for (const node of [bar, attack]) node.on("click", () => clicks.push(node.name));
		guide.check();
		expect([running(), layer("GuideTextUI").active]).toEqual([undefined, true]);
		game.tap(layer("GuideTextUI"));
		game.tap(layer("GuideTextUI"));
		expect([running(), layer("GuideTextUI").active, layer("GuideUI").active]).toEqual([2, false, true]);
		await game.run(0.5);
		game.tap(attack);
		expect([clicks, running()]).toEqual([[], 2]);
		game.tap(bar);
		expect([clicks, running(), LocalStorage.getItem("guideData")]).toMatchObject([
			[bar.name],
			null,
			expect.stringContaining('"0":{"stage":1'),
		]);

		// the quest lets it go on
		globalEvents.emit(GlobalEvent.QuestCommit, QUEST_ACTIVE_ID.DefeatEnemy);
		await game.run(0.1);
		expect(running()).toBe(1);
		game.tap(attack);
		expect(running()).toBe(3);
		game.tap(bar);
		expect([running(), guide.isEnd(), layer("GuideUI").active]).toEqual([null, true, false]);
	});

	it("pays for the first upgrade if the coins are gone", async () => {
		await start([row(0, 0, 1, { conditions: quoted(0, 1) })]);
		place(0, 1);
		expect(UserProp.Instance.levelUpEnable(PROP_TYPE.ATK)).toBe(false);
		guide.check();
		expect([running(), UserProp.Instance.levelUpEnable(PROP_TYPE.ATK)]).toEqual([1, true]);
	});

	it.each([
		["a stage begins again", { stage: 1, step: 0 }, 1],
		["one that counts as done is over", { stage: 2, step: 0 }, null],
	])("after a restart %s", async (_, progress, expected) => {
		await start(rows, { guideData: JSON.stringify({ 0: progress }), "user-chain-quest": { 2: [0, 1] } });
		place(0, 1, 3);
		guide.check();
		expect(running()).toBe(expected);
	});
});

describe("a lesson", () => {
	const rows = [
		row(1, 0, 401, { conditions: quoted(1, 2), recoverStep: 401 }),
		row(1, 1, 402, { lockId: 401, recoverStep: 403 }),
		row(1, 2, 403, { lockId: 402, recoverStep: 403 }),
	];
	const end = "COMPLETE_SPECIAL_GUIDE";

	beforeEach(() => start(rows));

	it("begins with its quest, is led on by the views, and keeps all other touches away meanwhile", async () => {
		const heard = hear(end);
		const [first, second, last] = [place(0, 401), place(100, 402), place(200, 403)];
		QuestChain.Instance.complete();
		QuestChain.Instance.receive(1);
		expect(running()).toBe(401);
		guide.checkSpecial(403);
		game.tap(first);
		expect([running(), layer("MaskUI").active, done()]).toEqual([null, true, [401]]);
		guide.checkSpecial(403); // locked
		guide.checkSpecial(402);
		expect([running(), layer("MaskUI").active]).toEqual([402, false]);
		game.tap(second);
		guide.checkSpecial(403);
		game.tap(last);
		expect([running(), done(), heard, layer("MaskUI").active]).toEqual([null, [401, 402, 403], [[end]], false]);
	});

	it("waits until its quest can be done, and for the end of another lesson", async () => {
		await start([...rows, row(1, 3, 501, { conditions: quoted(1, 3) })]);
		place(0, 501);
		for (const quest of [1, 2]) {
			QuestChain.Instance.complete();
			QuestChain.Instance.receive(quest);
			guide.stopSpecialGuide();
		}
		expect(running()).toBeNull();
		guide.checkSpecial(401);
		for (const system of [UNLOCKSYS_ID.Shop, UNLOCKSYS_ID.Equip]) UnlockData.Instance.unlock(system);
		globalEvents.emit(GlobalEvent.UnlockValueChange, 0, 0);
		expect(running()).toBe(401);
		guide.stopSpecialGuide();
		expect(running()).toBe(501);
	});

	it("leaves the player free while the rest of it waits for another lesson", async () => {
		await start([row(1, 0, 401), row(1, 1, 402, { lockId: 501 }), row(1, 2, 501)]);
		const first = place(0, 401);
		guide.checkSpecial(401);
		game.tap(first);
		expect([running(), layer("MaskUI").active]).toEqual([null, false]);
	});

	it("catches nobody: not when its place is gone, and not when its next step never comes", async () => {
		const first = place(0, 401);
		guide.checkSpecial(401);
		game.tap(first);
		await game.run(4);
		expect([layer("MaskUI").active, done()]).toEqual([false, [401]]);
		// the player gets there without the guide, but what it would show is hidden
		place(0, 402).active = false;
		guide.checkSpecial(402);
		expect(running()).toBe(402);
		await game.run(3);
		expect([running(), layer("GuideUI").active, done()]).toEqual([null, false, [401, 402, 403]]);
	});

	it.each([
		["interrupted at its second step", { lastGuideId: 402, [SAVED]: "[401]" }, 401],
		["interrupted behind what can't be done twice", { lastGuideId: 402, [SAVED]: "[401,402]" }, 403],
		["finished", { lastGuideId: 403, [SAVED]: "[401,402,403]" }, null],
		["missed, because the player was beyond it already", { "user-chain-quest": { 2: [1, 3] } }, null],
	])("%s goes on where it makes sense", async (_, save, expected) => {
		await start(rows, save);
		place(0, 401, 402, 403);
		guide.startCheckLastSpecial();
		guide.checkSpecial(401);
		expect(running()).toBe(expected);
	});
});
