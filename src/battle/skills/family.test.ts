/*
 * Plays skills against a line of enemies and checks when they strike, how often, where, and
 * whether clearing the field leaves anything behind. Expected figures come from clip lengths and
 * skill rows: courses is checked by counting calls of hurt, lasting by counting what each enemy
 * feels. One range and its loaded skeletons serve every test, while the enemies are lined up
 * afresh before each. Tests that change battle speed, relics or spies rely on afterEach to put
 * them back.
 */
import { afterEach, beforeAll, beforeEach, describe, expect, it, vi } from "vitest";
import { AssetMgr, BUNDLE_NAMES, SPINE_DATA_PATH } from "../../core";
import { SkillCfg, type SkillInfo } from "../../tables";
import { type EnemyEntity, Fire } from "../fighters";
import { neighbours } from "../neighbours";
import { battleSpeed } from "../speed";
import { Factory } from "../world/Factory";
import * as family from "./family";
import { ISkill } from "./ISkill";
import { countHits, entryOf, lineUp, type Range, release, startTestRange, untilGone } from "./testing";

let range: Range;
let targets: EnemyEntity[];

/** Seconds of a clip. */
function clip(name: string, effect = "effects"): number {
	// Finds only skeletons that beforeAll has loaded, which is why the tables hold functions
	// called inside a test and not finished numbers.
	const seconds = AssetMgr.Instance.getSkeleton(BUNDLE_NAMES.Game, SPINE_DATA_PATH, effect)!.clipLength(name);
	expect(seconds, name).toBeGreaterThan(0);
	return seconds;
}

/**
 * Times count from the release on the clock that range.run drives, so battle speed is already
 * worked in.
 */
interface Course {
	/** How often it strikes, whoever may be there. */
	strikes: number;
	/** Seconds until the first strike, and until the play ends. */
	first: number;
	end: number;
}

/** What each member does at battle speed g. A star is half a second in the air, a bottle as well. */
const courses: Readonly<Record<number, (g: number, row: SkillInfo) => Course>> = {
	// The blow falls as the second clip starts, so only the opening counts towards the first
	// strike.
	1006: (g) => ({
		strikes: 1,
		first: clip("jingji_open") / g,
		end: (clip("jingji_open") + clip("jingji_attack") + clip("jingji_close")) / g,
	}),
	1007: (g) => ({ strikes: 1, first: 0.2 / g, end: clip("chop") / g }),
	// The same course as 1006 at pace 2, hence half of each length.
	1009: (g) => ({
		strikes: 1,
		first: clip("chongjibo_open") / 2 / g,
		end: (clip("chongjibo_open") + clip("chongjibo") + clip("chongjibo_close")) / 2 / g,
	}),
	// Stars come one gap apart and the first waits a gap too. With a duration of 4, 8 stars and g
	// = 2, it strikes at 4 / 8 / 2 + 0.5 = 0.75 s; the fall itself ignores battle speed.
	1010: (g, { tiggerCnt, duration }) => ({
		strikes: tiggerCnt,
		first: duration / tiggerCnt / g + 0.5,
		end: duration / g + 0.5 + clip("stardaji", "starfall") / g,
	}),
	// The pool bites as soon as it is open, so only tiggerCnt - 1 gaps lie between the first bite
	// and the last, which starts the closing clip.
	1013: (g, { tiggerCnt, duration }) => ({
		strikes: tiggerCnt,
		first: 0.5 + clip("duye_open") / g,
		end: 0.5 + (clip("duye_open") + (duration * (tiggerCnt - 1)) / tiggerCnt + clip("duye_close")) / g,
	}),
	// The first fellow drops without waiting a gap, unlike the stars of 1010.
	21103: (g, { tiggerCnt, duration }) => ({
		strikes: tiggerCnt,
		first: clip("zarn_ya") / g,
		end: ((duration * (tiggerCnt - 1)) / tiggerCnt + clip("zarn_ya") + clip("zarn_ya_close")) / g,
	}),
	22103: (g) => ({ strikes: 1, first: 0, end: clip("luolei") / g }),
	23101: (g) => ({ strikes: 1, first: clip("luochui") / g, end: (clip("luochui") + clip("luochui_close")) / g }),
	// Nothing is divided by g: 0.5 s of running, 0.5 s of waiting and 0.2 s of aiming make 1.2.
	// With 4 bursts of three bullets there are 12 strikes, and the end comes at 5 s.
	23102: (_, { tiggerCnt }) => ({ strikes: 3 * tiggerCnt, first: 1.2, end: 3 + 0.5 * tiggerCnt }),
	24101: (g, { tiggerCnt, duration }) => ({
		strikes: tiggerCnt,
		first: duration / tiggerCnt / g + 0.5,
		end: duration / g + 0.5 + clip("luoshi_close", "rocks") / g,
	}),
	24102: (g) => ({ strikes: 1, first: clip("zarn_zhadan") / g, end: (clip("zarn_zhadan") + clip("explosion1")) / g }),
	// The wait before the first bomb ignores battle speed, while its fall and the whole flight
	// follow it.
	24103: (g, { tiggerCnt, duration }) => ({
		strikes: tiggerCnt,
		first: duration / tiggerCnt + 0.3 / g,
		end: (2 * duration) / g,
	}),
	25101: (g, { tiggerCnt, duration }) => ({
		strikes: tiggerCnt,
		first: (duration / tiggerCnt + clip("huochang_open", "firefield")) / g,
		end:
			(duration +
				["huochang_open", "huochang", "huochang_close"].reduce((sum, name) => sum + clip(name, "firefield"), 0)) /
			g,
	}),
	// The shorter of the two ray clips decides when the closing begins.
	25102: (g) => ({
		strikes: 1,
		first: clip("moyan_open") / g,
		end: (clip("moyan_open") + Math.min(clip("moyan_ray"), clip("moyan_rayeye")) + clip("moyan_close")) / g,
	}),
	25103: (g) => ({ strikes: 1, first: 0.2 / g, end: clip("earthquake") / g }),
};

/** Strikes that come from their own clock: how often each enemy feels them, and when the play ends. */
const lasting: Readonly<Record<number, (g: number, row: SkillInfo) => { hits: number; end: number }>> = {
	// The first blow comes at the first tick, the others an interval apart: a duration of 3 with 6
	// hits gives 0.1, 0.6 and so on up to 2.6, and the next would come too late.
	1008: (g, { tiggerCnt, duration }) => ({ hits: tiggerCnt, end: 0.15 + duration / g }),
	// One hit and one gap more than the row says: 4 s with 8 hits becomes 4.5 s with 9.
	26101: (g, { tiggerCnt, duration }) => ({ hits: tiggerCnt + 1, end: ((duration / tiggerCnt) * (tiggerCnt + 1)) / g }),
	26102: (g, { tiggerCnt, duration }) => ({ hits: tiggerCnt, end: duration / g }),
};

const BLESSING = 22101;
/**
 * The number is read from the export's name, Skill1004 giving 1004. A new export thus joins the
 * refusal and clearing tests by itself, but its timing must be added to a table by hand.
 */
const FAMILY = Object.keys(family).map((name) => Number(name.slice("Skill".length)));
const SCRIPTED = FAMILY.filter((id) => id !== BLESSING);
/**
 * At 1 a division by g changes nothing; only 2 tells the delays that follow battle speed from
 * those that don't.
 */
const SPEEDS = [1, 2];
/** Clips end with a frame, and one may begin in the next. */
const FRAMES = 0.06;

beforeAll(async () => {
	range = await startTestRange();
	await Factory.Instance.loadSkills(FAMILY);
	for (const effect of ["effects", "starfall", "rocks", "firefield"]) {
		await AssetMgr.Instance.loadSkeleton(BUNDLE_NAMES.Game, SPINE_DATA_PATH, effect);
	}
});
beforeEach(() => {
	targets = lineUp(range);
});
// Speed and relics are shared by the whole module and set by plain assignment, which restoring the
// mocks does not undo.
afterEach(() => {
	battleSpeed.factor = 1;
	vi.restoreAllMocks();
	neighbours.relics.applySkill = () => null;
});

describe.each(SPEEDS)("at speed %i", (g) => {
	beforeEach(() => {
		battleSpeed.factor = g;
	});

	it.each(Object.keys(courses).map(Number))("skill %i strikes as often and ends when it should", async (id) => {
		const { strikes, first, end } = courses[id]!(g, SkillCfg.Instance.get(id)!);
		// The spy lets the real method run and sees each skill that inherits hurt. LastingSkill
		// has a hurt of its own, so 1008 is counted on the enemies instead.
		const hurt = vi.spyOn(ISkill.prototype, "hurt");
		const skill = release(range, id)!;
		let start = 0;
		// Steps one frame at a time to catch the first strike. The limit of one second more makes
		// a skill that never strikes fail below instead of looping forever.
		while (!hurt.mock.calls.length && start < first + 1) {
			await range.run(1 / 60);
			start += 1 / 60;
		}
		const rest = await untilGone(range, skill.node);
		// 23102 looks for hits only every 0.1 s, so its first strike may come that much later.
		expect(Math.abs(start - first)).toBeLessThan(FRAMES + (id === 23102 ? 0.1 : 0));
		expect(Math.abs(start + rest - end)).toBeLessThan(2 * FRAMES);
		expect(hurt).toHaveBeenCalledTimes(strikes);
	});

	it.each(Object.keys(lasting).map(Number))("skill %i hurts each enemy as often as it should", async (id) => {
		const { hits, end } = lasting[id]!(g, SkillCfg.Instance.get(id)!);
		// Counting must begin before the release, or a blow at the very start would be missed.
		const counted = targets.map(countHits);
		const seconds = await untilGone(range, release(range, id)!.node);
		expect(Math.abs(seconds - end)).toBeLessThan(2 * FRAMES);
		expect(counted.map(({ length }) => length)).toEqual([hits, hits, hits]);
	});
});

it("the plant spits while it is open, a seed every 0.4 seconds", async () => {
	const { duration } = SkillCfg.Instance.get(1004)!;
	const hurt = vi.spyOn(ISkill.prototype, "hurt");
	await untilGone(range, release(range, 1004)!.node);
	// Seeds start one pause after the opening and stop when the duration is over: with 5 s and an
	// opening of 0.8 s, 4.2 / 0.4 gives 10 seeds.
	expect(hurt).toHaveBeenCalledTimes(Math.floor((duration - clip("man-eater_open")) / 0.4));
});

// Places are functions because the enemies don't exist yet when this table is built.
it.each([
	["seed", "the first enemy", 1004, () => targets[0]!.node.x],
	["bottle", "the midst of them", 1013, () => (targets[0]!.node.x + targets[2]!.node.x) / 2],
])("a thrown %s strikes %s", async (_, _where, id, place) => {
	const struck: number[] = [];
	// Taken before the spy is set, otherwise the replacement would call itself.
	const { hurt } = ISkill.prototype;
	vi.spyOn(ISkill.prototype, "hurt").mockImplementation(function (this: ISkill, at = this.node, tint) {
		struck.push(at.x);
		return hurt.call(this, at, tint);
	});
	await untilGone(range, release(range, id)!.node);
	// Without this, a skill that never struck would pass the loop below.
	expect(struck.length).toBeGreaterThan(1);
	for (const x of struck) expect(x).toBeCloseTo(place());
});

it.each(SPEEDS)("nobody slips through the stampede at speed %i", async (g) => {
	battleSpeed.factor = g;
	// The gaps of 70 are wider than the leader's wake of 20, so each enemy has to be caught by the
	// leader's own passing.
	targets = lineUp(range, [60, 130, 200, 270, 340]);
	const counted = targets.map(countHits);
	const seconds = await untilGone(range, release(range, 1005)!.node);
	expect(Math.min(...counted.map(({ length }) => length))).toBeGreaterThan(0);
	// Eight runners start 0.1 s apart at any speed, and only the run of 2 s is shortened: 1.8 s in
	// all at speed 2.
	expect(Math.abs(seconds - 0.8 - 2 / g)).toBeLessThan(FRAMES);
});

it("the spirit shoots through its time and its farewell, and with nobody there it waits", async () => {
	const { duration, tiggerCnt } = SkillCfg.Instance.get(26103)!;
	const fire = vi.spyOn(Fire.prototype, "fire");
	const seconds = await untilGone(range, release(range, 26103)!.node);
	expect(Math.abs(seconds - 0.3 - duration - 1.3)).toBeLessThan(FRAMES);
	// One shot per gap, farewell included: a duration of 5 with 10 shots gives 6.3 / 0.5, so 12.
	expect(fire).toHaveBeenCalledTimes(Math.floor((duration + 1.3) / (duration / tiggerCnt)));
	// Forgets the shots so far but keeps the spy in place for the second play.
	fire.mockClear();
	lineUp(range, []);
	await untilGone(range, release(range, 26103)!.node);
	expect(fire).not.toHaveBeenCalled();
});

it("only these three refuse when nobody is near, and they leave nothing behind", () => {
	lineUp(range, []);
	const before = range.counters();
	expect(SCRIPTED.filter((id) => !range.world.skillCtrl.fire.fire(entryOf(id))).sort()).toEqual([1007, 1008, 26101]);
	// The skills that did not refuse are still playing; a new line-up clears them before the
	// counters are compared.
	lineUp(range, []);
	expect(range.counters()).toEqual(before);
});

it("relics add whole strikes and raise the damage of each", async () => {
	const { tiggerCnt } = SkillCfg.Instance.get(21103)!;
	// Only the whole part counts: 1.9 adds one strike, not two.
	neighbours.relics.applySkill = () => 1.9;
	const hurt = vi.spyOn(ISkill.prototype, "hurt");
	await untilGone(range, release(range, 21103)!.node);
	expect(hurt).toHaveBeenCalledTimes(tiggerCnt + 1);

	range.world.hero.criticalChange = -1;
	const [first] = targets;
	// Measures one play of 1007, which strikes once, by the health the first enemy loses.
	const taken = async () => {
		const before = Number(first!.hp);
		await untilGone(range, release(range, 1007)!.node);
		return before - Number(first!.hp);
	};
	neighbours.relics.applySkill = () => null;
	const plain = await taken();
	neighbours.relics.applySkill = () => ({ calcHurt: (damage) => 3 * Number(damage) });
	expect(await taken()).toBeCloseTo(3 * plain);
});

describe("a field that is cleared in the middle of a skill", () => {
	/** Seconds until hit effects and damage numbers have faded. */
	const SETTLING = 2;

	// Clears the field and waits, so that fading effects are not mistaken for leftovers.
	async function calm() {
		lineUp(range, []);
		await range.run(SETTLING);
		return range.counters();
	}

	it.each(FAMILY)(
		"has nothing left of skill %i",
		async (id) => {
			range.world.hero.damage = "1000";
			// Pools are filled by a first play.
			lineUp(range);
			range.world.skillCtrl.fire.fire(entryOf(id));
			await range.run(8);
			const before = await calm();
			// The moments reach from the very release to late in the play, so clearing cuts into
			// openings, flights and strikes alike.
			for (const moment of [0, 0.05, 0.3, 0.7, 1.3, 2.1, 4]) {
				const [target] = lineUp(range);
				range.world.skillCtrl.fire.fire(entryOf(id));
				await range.run(moment);
				expect(await calm(), `after ${moment} s`).toEqual(before);
				expect(target!.node.parent).toBeNull();
			}
		},
		20_000,
	);

	it("lets nothing that was thrown before hit those who come after", async () => {
		release(range, 1004);
		// One seed pause and a hundredth of a second after the opening, so the first seed has just
		// left the mouth.
		await range.run(clip("man-eater_open") + 0.41);
		const hits = lineUp(range).flatMap(countHits);
		await range.run(3);
		expect(hits).toEqual([]);
	});
});
