/*
 * Plays the parade mode in a simulated campaign, with a real MgrLegionRush but a fake ring bag
 * from the testing helpers. Some tests go through the views as a player would, others call the
 * manager directly or put a choice into it. Game time passes only with run(), so a test must let
 * time go by before it looks at what a tap or a kill has led to. Bag, key count and player
 * attributes serve as evidence of when a ring is made, paid for and forgotten.
 */
import { afterEach, expect, it, vi } from "vitest";
import { BATTLE_STATE } from "../../battle";
import { ASSET_TYPE, AssetMgr, GAME_LEVEL_TYPE, LegionUpType, MgrUi, PROP_TYPE, UIPrefabs } from "../../core";
import { AnalyticsManager } from "../../platform";
import { HeroData, MgrUser, UserData } from "../../player";
import { hear } from "../../player/testing";
import { LegionHeroCfg, type LegionOffer, LegionRandCfg, LegionRushCfg, LegionWaveCfg } from "../../tables";
import { BattleNormal, MgrLevel } from "..";
import type { TestCampaign } from "../testing";
import { BattleLegionRush, type LegionEndData } from "./BattleLegionRush";
import { MgrLegionRush } from "./MgrLegionRush";
import { bag, SQUAD, startLegion, takeGift, tapTwice, view } from "./testing";
import { UILegionRushLevelItem } from "./views/UILegionRushLevelItem";

const { LegionRush, Normal } = GAME_LEVEL_TYPE;
const { Plimber, Ring } = LegionUpType;
const { LegionAddHeroView, LegionSelectPropView, LegionPropDetailView } = UIPrefabs;

/**
 * Enters through the level manager, as the game does, and gives the mode two seconds to open its
 * first choice. A refused entry fails here and not in some later step.
 */
async function enterLegion(game: TestCampaign): Promise<BattleLegionRush> {
	expect(await MgrLevel.Instance.enterBossLevel(LegionRush)).toBe(true);
	await game.run(2);
	return BattleLegionRush.Instance;
}

/**
 * Each call returns a fresh object, which matters because makeRing() may overwrite the id of the
 * offer it gets. The enemy entries add up to 2 + 1 = 3 enemies for the wave.
 */
function boon(upType: LegionUpType, propId: number, upNumValue = 5): LegionOffer {
	return { id: 1, propId, upType, upNumValue, enemy: ["11001|2", "11002|1"], isPowerEnemy: false };
}

function fell(game: TestCampaign): void {
	// Loops over a copy, so that no enemy is skipped if kill() takes it out of the world's list.
	for (const enemy of [...game.world.enemys]) enemy.kill();
}

/**
 * Item counts are strings, hence the comparisons with "1" and "0".
 */
const keys = () => UserData.Instance.getItem(ASSET_TYPE.HeroLegion);

afterEach(() => vi.restoreAllMocks());

it("leads quick fingers from choice to choice to the last wave, and leaves the campaign where it was", async () => {
	const game = await startLegion();
	const opened = vi.spyOn(MgrUi.prototype, "openViewAsync");
	HeroData.Instance.battleMembers = SQUAD;
	const mode = await enterLegion(game);
	const level = game.mode.currLevel;
	// No enemies yet: the mode stays in the Change state until a choice is made.
	expect([game.world.enemys.length, mode.state]).toEqual([0, BATTLE_STATE.Change]);

	const attack = MgrUser.Instance.calcPropAddation(PROP_TYPE.ATK);
	await tapTwice(game, LegionAddHeroView, "panel/enter");
	await takeGift(game, boon(Ring, PROP_TYPE.ATK));
	expect([game.world.enemys.length, game.world.getMembers().length, mode.state]).toEqual([3, 2, BATTLE_STATE.Battle]);
	// Choosing a boon neither makes a ring nor costs the key. Both wait until the wave is won, so
	// a squad that falls in the first wave keeps its key.
	expect([bag, keys()]).toEqual([[], "1"]);

	// A boon for the ring counts when its wave is won.
	const quests = hear("quest-commit");
	fell(game);
	await game.run(1.5);
	// The ring is the first in the fake bag, hence id 100. Its bonuses are looked up for three
	// heroes, the captain and the two of SQUAD, on top of quality 2 and difficulty 1.
	expect(bag).toEqual([
		{
			id: 100,
			originId: 2201,
			quality: 2 + LegionHeroCfg.Instance.getTotalAddValue(3, 2),
			ringLevel: 1 + LegionHeroCfg.Instance.getTotalAddValue(3, 1),
			propData: [{ propId: PROP_TYPE.ATK, value: 5 }],
		},
	]);
	expect([keys(), quests.filter(([, id]) => id === 37)]).toEqual(["0", [["quest-commit", 37, 1]]]);
	expect(Number(MgrUser.Instance.calcPropAddation(PROP_TYPE.ATK))).toBe(Number(attack) + 5);
	await tapTwice(game, LegionPropDetailView, "panel/close");

	const report = vi.spyOn(AnalyticsManager.getInstance(), "reportLegionRush_GetRing");
	// Stubbed, so that the won cards are recorded but not added to the player.
	const granted = vi.spyOn(MgrUser.Instance, "addAsset").mockReturnValue();
	// Starts at 2 because the first wave is already won, while currWave counts from 0. Middle
	// waves take squad boons, so the ring gains no attribute until the last wave.
	for (let wave = 2; wave <= LegionWaveCfg.Instance.getWavesNum(); wave++) {
		expect([mode.currWave + 1, game.world.PauseStatus]).toEqual([wave, true]);
		const isLast = wave === LegionWaveCfg.Instance.getWavesNum();
		await takeGift(game, isLast ? boon(Ring, PROP_TYPE.HP, 7) : boon(Plimber, PROP_TYPE.ATK));
		fell(game);
		// Goes frame by frame to stop right when the battle ends. A longer run would also pass if
		// the cards were granted late.
		while (mode.state === BATTLE_STATE.Battle) await game.run(1 / 60);
		expect(granted.mock.calls.length > 0).toBe(isLast); // also for who closes the game now
		await game.run(1.5);
	}
	await game.run(2);
	// The first matching call is taken apart and the others land in "more", which must be empty:
	// the end view opens exactly once.
	const [[, result], ...more] = opened.mock.calls.filter(([entry]) => entry === UIPrefabs.LegionEndView);
	const { gifts, ...end } = result!.data as LegionEndData;
	expect([end, more]).toEqual([{ wave: 15, ringId: 100 }, []]);
	const { nums } = LegionRushCfg.Instance.get(1)!;
	expect(granted.mock.calls).toEqual(gifts!.map(({ id, num }) => [id, num]));
	// Equal cards are merged into one gift with a higher num, so the sum of num is compared and
	// not the number of gifts.
	expect(gifts!.reduce((sum, { num }) => sum + num, 0)).toBe(nums.reduce((sum, num) => sum + num, 0));
	expect(bag[0]!.propData.at(-1)).toEqual({ propId: PROP_TYPE.HP, value: 7 });
	expect(report.mock.calls).toMatchObject([[{ LegionRush_Level: 1, LegionRush_Wave: 15 }]]);
	// The win raises the player's difficulty to 2, while the report above still has 1, the one
	// that was played. The key count stays at 0, as later boons find a ring and cost nothing.
	expect([MgrLevel.Instance.getCurDifficulty(LegionRush), keys(), bag.length]).toEqual([2, "0", 1]);
	expect([game.world.currGameModeType, game.world.currBattleCtrl, BattleNormal.Instance.currLevel]).toEqual([
		Normal,
		game.mode,
		level,
	]);
	expect(game.world.enemys.length).toBeGreaterThan(0);
	expect([game.world.getMembers(), game.world.PauseStatus]).toEqual([[], false]);
	// Attack is back at its value from before the parade, though the ring in the bag still carries
	// the boon.
	expect(MgrUser.Instance.calcPropAddation(PROP_TYPE.ATK)).toBe(attack);
});

it("doesn't begin when the film for its key ends in another dungeon", async () => {
	const game = await startLegion();
	// Another mode takes over before the entry handler runs, so the handler must neither open the
	// squad view nor pause the world.
	game.world.switchGameMode(GAME_LEVEL_TYPE.BossRush);
	await game.run(1);
	new UILegionRushLevelItem().onClicKEnter();
	await game.run(2);
	expect([view(LegionAddHeroView), game.world.PauseStatus]).toEqual([null, false]);
});

it("needs nothing from the line for its choices, and asks again whatever has closed them", async () => {
	const game = await startLegion();
	await enterLegion(game);
	// From here on prefab loads fail, so the views must make do with what was loaded before.
	vi.spyOn(AssetMgr.Instance, "loadPrefabAsync").mockRejectedValue(new Error("offline"));
	// The same view twice: the second pass proves that it came back after closeAll(). It returns
	// once more for the tap below.
	for (const entry of [LegionAddHeroView, LegionAddHeroView]) {
		expect([view(entry) !== null, game.world.PauseStatus]).toEqual([true, true]);
		MgrUi.Instance.closeAll();
		await game.run(0.1);
	}
	await tapTwice(game, LegionAddHeroView, "panel/enter");
	await tapTwice(game, LegionSelectPropView, "panel/ring/info");
	expect(view(LegionPropDetailView)).not.toBeNull();
});

it("goes on under the next in line, and ends with the last", async () => {
	const game = await startLegion();
	// No view opens in this test, so the choice is set by hand below.
	const opened = vi.spyOn(MgrUi.prototype, "openViewAsync").mockResolvedValue(null);
	const mode = await enterLegion(game);
	HeroData.Instance.battleMembers = SQUAD;
	MgrLegionRush.Instance.setCurWaveData({ waveData: boon(Ring, PROP_TYPE.HP), heroNum: 3 });
	await mode.enterBattle();
	const captains = [game.world.hero.cfgId];
	for (const _ of SQUAD) {
		game.world.hero.kill();
		await game.run(3);
		captains.push(game.world.hero.cfgId);
	}
	// The captain comes first, then the squad in its order: 41101, 41102, 42101.
	expect([captains, game.world.exitBossLevelEnable()]).toEqual([[41101, ...SQUAD], true]);
	opened.mockClear();
	game.world.hero.kill();
	await game.run(5);
	// No wave was won, so there is no ring and the key is still there.
	expect([game.world.currGameModeType, game.world.hero.cfgId, bag, keys()]).toEqual([Normal, 41101, [], "1"]);
	expect(opened.mock.calls.filter(([entry]) => entry === UIPrefabs.LegionEndView)).toEqual([]);
});

it("makes a better ring of the first boon, and forgets all but the ring", async () => {
	await startLegion();
	const legion = MgrLegionRush.Instance;
	const polish = boon(Ring, 0);
	legion.makeRing(polish, 1);
	// The boon with propId 0 makes the ring with quality 2 and at once raises it to 3. The fake
	// bag changes the id from 100 to 101 with that, and both the run and the offer must follow.
	expect([bag[0]!.quality, legion.getCurRingId(), polish.id]).toEqual([3, 101, 101]);
	for (const offer of [boon(Plimber, PROP_TYPE.HP), boon(Ring, PROP_TYPE.HP, 7)]) legion.makeRing(offer, 1);
	// Both boons share one addation, 5 + 7 = 12. It keeps the type of the boon that came first, so
	// none is found under Ring.
	expect([legion.getAddation(PROP_TYPE.HP)!.value, legion.getAddationByType(Ring)]).toEqual(["12", []]);
	// The ring's share is read from the ring itself, 7, and the squad gets the rest, 12 − 7 = 5.
	expect([Ring, Plimber].map((type) => [...legion.giftsFor(type)])).toEqual([[[PROP_TYPE.HP, 7]], [[PROP_TYPE.HP, 5]]]);
	expect([bag[0]!.propData, keys()]).toEqual([[{ propId: PROP_TYPE.HP, value: 7 }], "0"]);
	legion.exit();
	expect([legion.getCurRingId(), legion.getAddation(PROP_TYPE.HP), bag.length]).toEqual([-1, null, 1]);
});

it("never offers a boon twice, nor the excluded one, nor polish for a perfect ring", async () => {
	await startLegion();
	const legion = MgrLegionRush.Instance;
	// Turns a position into an id, which holds as long as the table's ids run from 1 without gaps.
	const polish = Object.values(LegionRandCfg.Instance.cfg).findIndex(({ propId }) => propId === 0) + 1;
	// Draws are random, so 300 of them are pooled to make it very likely that each possible boon
	// turns up. Four distinct ids per draw show that none repeats within it.
	const drawnIn = (excluded: number) => {
		const draws = Array.from({ length: 300 }, () => legion.getRandomProps(5, excluded));
		for (const { ids, waveType } of draws) expect([new Set(ids).size, waveType]).toEqual([4, 2]);
		return new Set(draws.flatMap(({ ids }) => ids));
	};
	expect(drawnIn(-1).size).toBe(21);
	expect([drawnIn(3).has(3), drawnIn(3).has(polish)]).toEqual([false, true]);
	// A draw looks at the quality of the parade's ring, so there has to be one. A squad boon makes
	// it without polishing it.
	legion.makeRing(boon(Plimber, PROP_TYPE.HP), 1);
	Object.assign(bag[0]!, { quality: 7 });
	expect(drawnIn(-1).has(polish)).toBe(false);
});
