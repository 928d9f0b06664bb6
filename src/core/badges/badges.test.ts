/*
 * Tests the badges from count function to visible dot, on a test game with a real MgrRed and the
 * real table. The first group asks the nodes directly and checks sums, held counts and broadcasts.
 * The second puts badges on the canvas and lets frames pass, since dots first look after a drawn
 * frame and some counts are cleared only by time.
 */
import { beforeEach, describe, expect, it } from "vitest";
import { event, globalEvents, Node } from "../../engine";
import { ASSET_TYPE, assetItemChange, GlobalEvent } from "../const";
import { startTestGame, type TestGame } from "../testing";
import { MgrRed, redDotCounts } from "./MgrRed";
import { RED_DOT } from "./RED_DOT";
import { RedDotComponent } from "./RedDotComponent";
import { RedDotParam } from "./RedDotParam";

let game: TestGame;
/**
 * Names of the count functions called, in order; shows whether a count was held or asked for anew.
 */
let asked: string[];

/** Says how much waits behind a count function, and notes each question. */
function count(name: string, answer: (parameter?: any) => number | boolean): void {
	redDotCounts[name] = (parameter) => {
		asked.push(name);
		return answer(parameter);
	};
}

beforeEach(async () => {
	// The record belongs to the module and outlives a test, so counts left in it would leak into
	// the next one.
	for (const name of Object.keys(redDotCounts)) delete redDotCounts[name];
	asked = [];
	game = await startTestGame();
	game.app.addComponent(MgrRed).load();
	// Must follow load: this registers the events and starts the timer for looking again.
	MgrRed.Instance.initLoadData();
});

const result = (id: RED_DOT) => MgrRed.Instance.getNode(id)!.getResult();
const gold = assetItemChange(ASSET_TYPE.Sp);

describe("the tree", () => {
	it("sums what its leaves count; unknown ones count nothing", () => {
		// A result of 0 is not held, so the functions added below are seen without any event.
		expect(result(RED_DOT.HeroMenu)).toBe(0);
		count("calcWeaponRedCount", () => 2);
		count("calcSkillCount", () => 1);
		count("calceMasteryCount", () => true);
		// 2 for the weapon, 1 for the skill and 1 for true.
		expect(result(RED_DOT.HeroMenu)).toBe(4);
		expect(result(RED_DOT.HeroToggle)).toBe(2);
		expect(MgrRed.Instance.getNode(RED_DOT.RedRoot)).toBeNull();
	});

	it("asks again for zeros, and for the rest only after their events", () => {
		let mastery = 0;
		count("calceMasteryCount", () => mastery);
		count("calcSkillCount", () => 1);
		expect(result(RED_DOT.MasteryToggle)).toBe(0);
		mastery = 3;
		expect(result(RED_DOT.HeroMenu)).toBe(4);
		mastery = 0;
		asked = [];
		// Another event whose name merely begins the same. The old sum of 4 must hold, with no
		// function asked.
		globalEvents.emit(event(`${gold}0`));
		expect(result(RED_DOT.HeroMenu)).toBe(4);
		expect(asked).toEqual([]);
		globalEvents.emit(gold);
		// The event clears mastery and the menu above it. Mastery now gives 0, while the skill's 1
		// is still held and not asked for again.
		expect(result(RED_DOT.HeroMenu)).toBe(1);
		expect(asked).toEqual(["calceMasteryCount"]);
	});

	it("broadcasts once for each badge that an event touches", () => {
		const refreshed: number[] = [];
		globalEvents.on(GlobalEvent.RedDotRefresh, (id) => refreshed.push(id!));
		globalEvents.emit(GlobalEvent.GearOwnedChange);
		// Ids arrive in ascending order, as the table's whole-number keys do. The broadcast
		// without an id waits for a drawn frame, and none runs here.
		expect(refreshed).toEqual([12, 13, 10001, 10002]);
		game.app.getComponent(MgrRed)!.destroy();
		globalEvents.emit(GlobalEvent.GearOwnedChange);
		expect(refreshed).toHaveLength(4);
	});
});

describe("a badge", () => {
	class SummonParam extends RedDotParam {
		type = 0;

		getRedDotParam(): unknown {
			return this.type;
		}
	}

	function addBadge(redId: RED_DOT, set: (badge: RedDotComponent) => void = () => {}): Node {
		const dot = new Node("dot");
		const item = new Node("item");
		item.addChild(dot);
		const badge = item.addComponent(RedDotComponent);
		badge.redId = redId;
		badge.redNodes = [dot];
		// Runs before the item joins the canvas, because onEnable reads the parameter component
		// and the interval only then.
		set(badge);
		game.canvas.addChild(item);
		return dot;
	}

	it("shows after the first drawn frame, and follows its events", async () => {
		let skills = 0;
		count("calcSkillCount", () => skills);
		const dot = addBadge(RED_DOT.HeroMenu);
		expect(dot.active).toBe(true);
		await game.run(1 / 60);
		expect(dot.active).toBe(false);
		skills = 2;
		globalEvents.emit(GlobalEvent.SkillOwnedChange);
		expect(dot.active).toBe(true);
		// A disabled badge no longer listens, so its dot keeps its last state.
		dot.parent!.active = false;
		skills = 0;
		globalEvents.emit(GlobalEvent.SkillOwnedChange);
		expect(dot.active).toBe(true);
	});

	it("is right again when a deed is paid before it is done", async () => {
		let canPay = true;
		count("calceMasteryCount", () => canPay);
		const dot = addBadge(RED_DOT.MasteryToggle);
		await game.run(1 / 60);
		globalEvents.emit(gold);
		// The event has already been answered with 1, and that count holds. Only the clearing
		// after the next drawn frame lets the badge see the change.
		canPay = false;
		expect(dot.active).toBe(true);
		await game.run(1 / 60);
		expect(dot.active).toBe(false);
	});

	it("counts for the parameter beside it", async () => {
		// Both badges share one node, yet a parameter makes each ask directly instead of taking
		// the held count.
		count("calcSummonItemCount", (type) => (type === 2 ? 3 : 0));
		const dots = [1, 2].map((type) =>
			addBadge(RED_DOT.SummonAdItem, (badge) => {
				badge.node.addComponent(SummonParam).type = type;
			}),
		);
		await game.run(1 / 60);
		expect(dots.map((dot) => dot.active)).toEqual([false, true]);
	});

	it("looks again by itself where a cool-down may end", async () => {
		let spins = 0;
		count("calcRouletteCount", () => spins);
		const dot = addBadge(RED_DOT.RouletteCount, (badge) => {
			badge.refreshInterval = 1;
		});
		await game.run(0.5);
		spins = 5;
		expect(dot.active).toBe(false);
		// 1.1 seconds in all, just past the interval of 1.
		await game.run(0.6);
		expect(dot.active).toBe(true);
	});

	it("goes out by itself when what waited is over", async () => {
		let quests = 3;
		count("calcAllDailyCount", () => quests);
		const dot = addBadge(RED_DOT.QUEST_ALL_DAILY);
		await game.run(0.1);
		quests = 0; // a new day has begun
		// The 3 is held and no event comes, so only the manager's look every 10 seconds can clear
		// it.
		await game.run(11);
		expect(dot.active).toBe(false);
	});

	it("pulses, and leaves nothing behind", async () => {
		const before = game.counters();
		const dot = addBadge(RED_DOT.Mail);
		count("calcMailRedDot", () => 1);
		// The dot grows to 1.2 in 0.2 seconds and shrinks back in the next 0.2.
		await game.run(0.2);
		expect(dot.scale).toBeGreaterThan(1.1);
		await game.run(0.2);
		expect(dot.scale).toBeLessThan(1.1);
		dot.parent!.destroy();
		await game.run(1 / 60);
		expect(game.counters()).toEqual(before);
	});
});
