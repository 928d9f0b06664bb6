/*
 * Runs the real prefab of the title bars in a test game and checks what it shows. The campaign and
 * the dungeon modes are plain objects put in place of the real ones; a test changes them, emits
 * the event that goes with the change, and reads labels, bars and visible nodes by path. Where a
 * tween or a frame's update has to do its work first, the game is run for a moment.
 */
import { beforeEach, describe, expect, it, vi } from "vitest";
import { BattleWorld } from "../../battle";
import { AssetMgr, BUNDLE_NAMES, GAME_LEVEL_TYPE, GameConst, GlobalEvent, LEVEL_DIFFICULTY_COLOR } from "../../core";
import type { TestGame } from "../../core/testing";
import { globalEvents, instantiate, Label, type Node, ProgressBar } from "../../engine";
import { prefab } from "../../engine/prefab";
import { startTestPlayer } from "../../player/testing";
import { bundlesOf } from "../../ui/testing";
import { BattleNormal } from "../campaign/BattleNormal";
import { MgrLevel } from "../levels/MgrLevel";
import { battleTitles } from "./titleBars";

const source = prefab("Game", "titles", battleTitles("titles"));
/**
 * Levels 1, 2 and 3 of the king begin at 0, 100 and 300 damage.
 */
const tables = {
	dwarvenKing: Object.fromEntries([0, 100, 300].map((hp, k) => [k + 1, { id: k + 1, hp, atkMulit: 1 }])),
};

let game: TestGame;
let titles: Node;
/** The campaign as the title sees it. */
let campaign: Pick<BattleNormal, "loop" | "bossWave" | "bossWaveDuration" | "challengeBoss"> & {
	currWave: number;
	bossHealth: number;
};

const at = (path: string) => titles.getChildByPath(path)!;
const textAt = (path: string) => at(path).getComponent(Label)!.string;
const barAt = (path: string) => at(path).getComponent(ProgressBar)!.progress;
/**
 * A node counts as shown only if its parents are active too.
 */
const shownOf = (...names: string[]) => names.filter((name) => at(name).activeInHierarchy);

beforeEach(async () => {
	game = await startTestPlayer({ tables, bundles: bundlesOf([source]) });
	await game.app.addComponent(MgrLevel).loadData();
	campaign = {
		loop: false,
		bossWave: false,
		currWave: 2,
		bossWaveDuration: 0,
		bossHealth: 1,
		challengeBoss: vi.fn(),
	};
	// Object.assign returns campaign itself, so what a test changes there is what the title reads.
	// It has to be in place before the titles join the canvas, for the campaign's title reads it
	// as soon as it is enabled.
	BattleNormal.Instance = Object.assign(campaign, {
		getCurrLevelCfg: () => ({ difficulty: 5, level: 12 }),
	}) as unknown as BattleNormal;
	const loading = AssetMgr.Instance.loadPrefabAsync(BUNDLE_NAMES.Game, "titles");
	await game.run(0.1);
	titles = instantiate(await loading);
	game.canvas.addChild(titles);
});

/** The game enters a dungeon, or leaves it for the campaign. */
function enter(type: GAME_LEVEL_TYPE, mode: object = {}): void {
	// The world comes first: the controller reads it while the event is being sent.
	BattleWorld.Instance = { currGameModeType: type, currBattleCtrl: mode } as unknown as BattleWorld;
	globalEvents.emit(GlobalEvent.SwitchGameMode);
}

describe("the campaign's title", () => {
	const parts = ["normal/waves", "normal/time", "normal/loop", "normal/boss"];

	it("names the level in the colour of its grade, and follows the waves", async () => {
		expect([textAt("normal/level/grade"), textAt("normal/level/number")]).toEqual(["HellⅡ", "12"]);
		expect(at("normal/level/grade").color).toBe(LEVEL_DIFFICULTY_COLOR[4]);
		// Wave 2 is the third entry of WAVE_PROGRESS. The bar is set outright when the title is
		// enabled, so the value is exact; later changes glide for 0.15 seconds.
		expect(barAt("normal/waves")).toBe(0.55);
		campaign.currWave = 3;
		globalEvents.emit(GlobalEvent.ChangeLevelWave);
		await game.run(0.2);
		expect(barAt("normal/waves")).toBeCloseTo(0.76);
		expect(shownOf(...parts)).toEqual(["normal/waves"]);
	});

	it("shows the boss's time in the place of the waves, full as long as it is more than usual, and his health", async () => {
		// Above the limit the share is more than 1, and the bar stops at full.
		Object.assign(campaign, { bossWave: true, bossWaveDuration: GameConst.LIMITTIME_STAGE + 5 });
		globalEvents.emit(GlobalEvent.ChangeLevelWave);
		await game.run(0.1);
		expect(shownOf(...parts)).toEqual(["normal/time"]);
		expect(barAt("normal/time")).toBe(1);
		Object.assign(campaign, { bossWaveDuration: 14.4, bossHealth: 0.305 });
		await game.run(0.1);
		// 14.4 of 30 seconds is 0.48. Seconds and percent are rounded up, 14.4 to 15 and 30.5 to
		// 31.
		expect(barAt("normal/time")).toBeCloseTo(0.48);
		expect(textAt("normal/time/seconds")).toBe("15");
		expect([barAt("normal/health"), textAt("normal/health/share")]).toEqual([0.305, "31%"]);
		expect([textAt("normal/level/grade"), textAt("normal/level/number")]).toEqual(["HellⅡ", "12"]);
		expect(at("normal/level").activeInHierarchy).toBe(true);
	});

	it("offers the boss in the loop, once", () => {
		campaign.loop = true;
		globalEvents.emit(GlobalEvent.RestartLevel);
		expect(shownOf(...parts)).toEqual(["normal/loop", "normal/boss"]);
		// The button hides itself before it calls the boss. The mock changes nothing, so the
		// loop's sign stays.
		at("normal/boss").emit("click");
		expect(campaign.challengeBoss).toHaveBeenCalledOnce();
		expect(shownOf(...parts)).toEqual(["normal/loop"]);
	});
});

describe("the title of a dungeon", () => {
	it("takes the campaign's place, and gives it back; the parade has none", () => {
		const all = titles.children.map(({ name }) => name);
		enter(GAME_LEVEL_TYPE.BossRush, { battleDuration: 61.4, currWave: 0, maxWave: 8 });
		expect(shownOf(...all)).toEqual(["bossRush"]);
		expect(textAt("bossRush/waves/text")).toBe("1/8");
		enter(GAME_LEVEL_TYPE.Normal);
		expect(shownOf(...all)).toEqual(["normal"]);
		enter(GAME_LEVEL_TYPE.LegionRush);
		expect(shownOf(...all)).toEqual([]);
	});

	it("counts the time, and the gold that blows have won", async () => {
		const mode = { battleDuration: 39.9, getReward: () => "2000", getGoldProgress: () => 0.5 };
		enter(GAME_LEVEL_TYPE.GoldRush, mode);
		await game.run(0.1);
		expect([textAt("goldRush/time/text"), textAt("goldRush/gold/text")]).toEqual(["00:39", "0"]);
		globalEvents.emit(GlobalEvent.GoldRushBossHurt);
		await game.run(0.6);
		// Half of 2000 is 1000, written as 1A; the count takes 0.5 seconds of the 0.6 that ran.
		expect(textAt("goldRush/gold/text")).toBe("1A");
		// Another fight without a switch event: the title keeps the mode it was opened with.
		BattleWorld.Instance.currBattleCtrl = {} as BattleWorld["currBattleCtrl"];
		await game.run(0.1);
		expect(textAt("goldRush/time/text")).toBe("00:39");
	});

	it("shows how seriously the king takes what he took", () => {
		const mode = { battleDuration: 50, curLevel: 1, totalDamage: "0" };
		enter(GAME_LEVEL_TYPE.DwarvenKing, mode);
		Object.assign(mode, { curLevel: 2, totalDamage: "150" });
		globalEvents.emit(GlobalEvent.DwarvenKingBossHurt, "150");
		expect([textAt("dwarvenKing/hurt/level"), textAt("dwarvenKing/hurt/damage")]).toEqual(["2", "150"]);
		// Between 100 and 300, the damage of 150 has gone a quarter of the way, so three quarters
		// are left.
		expect(barAt("dwarvenKing/hurt")).toBeCloseTo(0.75);
	});
});
