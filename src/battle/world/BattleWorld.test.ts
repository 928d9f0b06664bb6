/*
 * Plays whole fights and checks the battlefield from outside: how waves and defeats follow each
 * other, what a pause or a clearing leaves, where enemies appear, how targets are found and what
 * comes of requests that overlap. The tests share one variable for the battle, which the helpers
 * read, so it has to be set before they are called. Many tests start without enemies, then set
 * TestMode.enemies, wait for the mode's loadRes and call createEnemys, which gives them a wave at
 * a moment of their choice.
 */
import { afterEach, describe, expect, it, vi } from "vitest";
import { ENEMY_TYPE, ENTITY_GROUP, GAME_LEVEL_TYPE, GlobalEvent } from "../../core";
import { captureLog } from "../../core/testing";
import { appEvents, globalEvents, services, sleep, type Vec2 } from "../../engine";
import { HeroData } from "../../player";
import { EnemyCfg, PartnerCfg } from "../../tables";
import { HpDisplay, HpMgr } from "../fighters";
import { neighbours } from "../neighbours";
import { startTestBattle, type TestBattle, TestMode } from "../testing";
import { Factory } from "./Factory";
import { BATTLE_STATUS } from "./status";

let battle: TestBattle;
const { partners } = neighbours;
// equip replaces the partners on an object that all tests here share. Without this, the next fight
// would begin with the partners of the last one.
afterEach(() => {
	neighbours.partners = partners;
});

const ordinary = () => Object.keys(EnemyCfg.Instance.cfg).map(Number);
/**
 * The table must hold at least one enemy of the type, else the result is undefined.
 */
const firstOf = (type: ENEMY_TYPE) => ordinary().find((id) => EnemyCfg.Instance.get(id)!.type === type)!;

/** Runs until something is so, for ten seconds at most. */
async function until(isSo: () => boolean): Promise<void> {
	// The condition is checked before each frame, so no time passes if it holds already.
	for (let frame = 0; frame < 600 && !isSo(); frame++) await battle.run(1 / 60);
	// Makes the test fail when time has run out, rather than go on with a fight in the wrong
	// state.
	expect(isSo()).toBe(true);
}

/**
 * The hero can attack from here on, so whatever a test does next happens in mid-fight.
 */
const fight = () => until(() => battle.world.hero.ai.attackEnable());

/**
 * Changes only what the slots answer. Partners on the field stay until an event or a call makes
 * the world ask again.
 */
function equip(partnerOf: (slot: number) => number): void {
	neighbours.partners = { ...partners, getEquipedId: partnerOf };
}

const partnerIds = () => Object.keys(PartnerCfg.Instance.cfg).map(Number);

describe("a fight", () => {
	it("goes on from wave to wave, and the same seed gives the same fight", async () => {
		const outcomes = [];
		// Seed 7 comes twice and must give equal outcomes; 8 shows that the seed matters at all.
		for (const seed of [7, 7, 8]) {
			battle = await startTestBattle({ seed, hp: "30" });
			await battle.run(60);
			const { world, mode } = battle;
			outcomes.push([mode.wave, mode.fallen, world.hero.node.x, world.hero.hp]);
		}
		// Guards the comparison below: two fights in which nothing happened would be equal as
		// well.
		expect(outcomes[0]![0]).toBeGreaterThan(3);
		expect(outcomes[0]).toEqual(outcomes[1]);
		expect(outcomes[2]).not.toEqual(outcomes[0]);
	});

	it("is lost when the hero falls, and begins anew with him alive and one wave before him", async () => {
		battle = await startTestBattle({ damage: "1000000" });
		const { world, mode } = battle;
		await until(() => world.battleStatus === BATTLE_STATUS.Failed);
		// The status is Failed as soon as the hero isn't alive, but the mode hears of the defeat
		// only when he has vanished.
		expect(mode.defeats).toBe(0);
		await until(() => mode.defeats === 1);
		await until(() => world.battleStatus === BATTLE_STATUS.Battle);
		expect(world.hero.isAlive()).toBe(true);
		expect(world.hero.hp).toBe(world.hero.maxHp);
		expect(world.enemys).toHaveLength(TestMode.enemies.length);
		// The fight is on again while the cover is still fully closed; it opens within the next
		// half second.
		expect(world.blackNode.opacity).toBe(255);
		await battle.run(0.5);
		expect(world.blackNode.opacity).toBe(0);
	});

	it("shows the hero's health again after a defeat, however long the next try takes to load", async () => {
		battle = await startTestBattle({ damage: "1000000" });
		const { world, mode } = battle;
		// Each load of the mode now takes a second, so the restart spans many frames.
		vi.spyOn(mode, "loadRes").mockImplementation(() => sleep(world, 1));
		await until(() => mode.defeats === 1);
		await until(() => world.battleStatus === BATTLE_STATUS.Battle);
		const bars = HpMgr.instance!.content!.children.map((bar) => bar.getComponent(HpDisplay)?.entity);
		// Exactly one bar belongs to the hero: it is neither lost in the rebuild nor made twice.
		expect(bars.filter((entity) => entity === world.hero)).toHaveLength(1);
	});

	it("stands before a backdrop that covers the view, however far the hero has come", async () => {
		battle = await startTestBattle({ hp: "1" });
		const { world } = battle;
		const { node: camera } = world.worldCamera;
		const start = camera.x;
		const bare = [];
		// Goes on until the camera has moved by three times its own width.
		while (camera.x < start + 3 * camera.width) {
			await battle.run(0.1);
			// Pieces are grouped by zIndex, because each layer has to cover the view by itself.
			const layers = new Map<number, { left: number; right: number }[]>();
			for (const { node } of world.scene!.layers) {
				// The left edge depends on the anchor: at x 100, with width 200 and anchor 0.5, it
				// lies at 0.
				const left = node.x - node.width * node.anchorX;
				layers.set(node.zIndex, [...(layers.get(node.zIndex) ?? []), { left, right: left + node.width }]);
			}
			for (const [order, pieces] of layers) {
				// Walks from the left edge of the view to the right, piece by piece, and allows
				// gaps of up to 1. In a view from 0 to 640, pieces from 0 to 400 and from 400.5 to
				// 800 move this to 400 and then to 800, so nothing is bare.
				let covered = camera.x - camera.width / 2;
				for (const { left, right } of pieces.sort((a, b) => a.left - b.left)) if (left <= covered + 1) covered = right;
				// Gaps are collected instead of failing at once, so the result names each layer
				// and camera place.
				if (covered < camera.x + camera.width / 2) bare.push([order, Math.round(camera.x)]);
			}
		}
		expect(bare).toEqual([]);
	});

	it("leaves nothing behind when it is cleared in the middle", async () => {
		equip((slot) => partnerIds()[slot]!);
		// No enemies at the start, so that each round below begins with its own createEnemys.
		battle = await startTestBattle({ hp: "100000", enemies: [] });
		TestMode.enemies = ordinary().slice(0, 12);
		await battle.mode.loadRes();
		const left = [];
		// The field is cleared at four different moments, with different things in the air each
		// time.
		for (const seconds of [5, 0.3, 4, 6.13]) {
			battle.world.createEnemys();
			await battle.run(seconds);
			battle.world.clearLevel();
			// Keeps the fighters still during the second in which the effects run out.
			battle.world.pause();
			await battle.run(1); // numbers and sparks end by themselves
			left.push(battle.counters());
			battle.world.resume();
		}
		// The first round is the measure rather than zero, since it may leave filled pools. Later
		// rounds must add nothing to it.
		expect(left.slice(1)).toEqual(Array(3).fill(left[0]));
		// The hero and five partners; no enemy and no bullet is left on the ground.
		expect(battle.world.ground.children.filter(({ __pool__ }) => __pool__)).toHaveLength(6);
	});

	it("stands still while the game is paused, also for those who come meanwhile", async () => {
		battle = await startTestBattle();
		const { world } = battle;
		appEvents.emit("game-pause");
		// These enemies are born after the pause has gone through the fighters, and must stand
		// still all the same.
		world.createEnemys();
		const places = () => [world.hero, ...world.enemys].map(({ node }) => node.x);
		const before = places();
		await battle.run(2);
		expect(places()).toEqual(before);
		const heard = vi.fn();
		globalEvents.on(GlobalEvent.UnlockBless, heard);
		appEvents.emit("game-resume");
		// Coming back sends UnlockBless just once, with the number of the Bless system.
		expect(heard.mock.calls.map(([system]) => system)).toEqual([707]);
		await battle.run(1);
		expect(places()).not.toEqual(before);
	});

	it("stays paused when it was before the player looked at another app", async () => {
		battle = await startTestBattle();
		const { world } = battle;
		// First the fight is paused beforehand and must stay so, then it is running and must go
		// on.
		for (const isPaused of [true, false]) {
			if (isPaused) world.pause();
			else world.resume();
			for (const event of ["game-pause", "game-resume"] as const) appEvents.emit(event);
			expect(world.PauseStatus).toBe(isPaused);
		}
	});
});

describe("a wave", () => {
	it("begins beyond the screen, in the order of the list, at the heights that its kinds have", async () => {
		const enemies = [ENEMY_TYPE.House, ENEMY_TYPE.Normal, ENEMY_TYPE.Boss, ENEMY_TYPE.Normal, ENEMY_TYPE.House];
		battle = await startTestBattle({ enemies: [] });
		const { world } = battle;
		TestMode.enemies = enemies.map(firstOf);
		await battle.mode.loadRes();
		// Gaps and heights are drawn by chance, so one round alone would prove little.
		for (let round = 0; round < 30; round++) {
			world.clear();
			world.createEnemys();
			// The first gap is counted from 900 beyond the hero, each later one from the enemy
			// before.
			let last = world.hero.node.x + 900;
			world.enemys.forEach(({ node, enemyType }, place) => {
				expect(enemyType).toBe(enemies[place]);
				const gap = node.x - last;
				last = node.x;
				const { y } = world.heroBornPosition;
				// Houses leave nothing to chance: with the hero at 0, a house that comes first
				// stands at 950, and 20 above the height where he is born.
				if (enemyType === ENEMY_TYPE.House) expect([gap, node.y]).toEqual([50, y + 20]);
				else expect(gap).toBeGreaterThanOrEqual(30);
				expect(gap).toBeLessThan(110);
				if (enemyType === ENEMY_TYPE.Boss) expect(node.y).toBe(y);
				// spawnNode lies in the middle of the band, so half its height is the limit both
				// ways.
				expect(Math.abs(node.y - world.spawnNode.y)).toBeLessThanOrEqual(world.spawnNode.height / 2);
			});
		}
	});

	it("has its ordinary enemies anywhere in the band, by chance", async () => {
		battle = await startTestBattle({ enemies: [] });
		const { world } = battle;
		const { y, height } = world.spawnNode;
		TestMode.enemies = [firstOf(ENEMY_TYPE.Normal)];
		await battle.mode.loadRes();
		const heights = [0, 0.5, 0.999].map((chance) => {
			// Each draw now gives the same number, which shows the ends and the middle of the
			// band.
			services.random = () => chance;
			world.clear();
			world.createEnemys();
			return world.enemys[0]!.node.y - y;
		});
		// The heights are whole steps, and the upper edge itself is never reached: in a band 200
		// high, 0.999 would give 99, not 100.
		expect(heights).toEqual([-height / 2, 0, height / 2 - 1]);
	});

	it("whose enemies aren't loaded is loaded and comes all the same", async () => {
		// Creating enemies that aren't loaded is reported as an error, which must not end this
		// test.
		battle = await startTestBattle({ enemies: [], toleratesErrors: true });
		captureLog();
		TestMode.enemies = ordinary().slice(3, 5);
		battle.world.createEnemys();
		// Nobody is there at once. The wave follows by itself when loading is done, without a
		// second call.
		expect(battle.world.enemys).toHaveLength(0);
		await until(() => battle.world.enemys.length === 2);
	});
});

describe("who is where", () => {
	it("counts as on screen with the left edge, both ends included", async () => {
		battle = await startTestBattle({ enemies: [] });
		const { world } = battle;
		TestMode.enemies = [ordinary()[0]!];
		await battle.mode.loadRes();
		world.createEnemys();
		const [enemy] = world.enemys;
		const { x, width } = world.worldCamera.node;
		const half = enemy!.node.width / 2;
		const seen = (edge: number) => {
			// Puts the enemy's left edge, not its middle, at the given place.
			enemy!.node.x = edge + half;
			return world.getScreenTargets(ENTITY_GROUP.Enemy).length === 1;
		};
		const [left, right] = [x - width / 2, x + width / 2];
		expect([left - 0.5, left, right, right + 0.5].map(seen)).toEqual([false, true, true, false]);
		expect(world.getScreenTargets(ENTITY_GROUP.HERO)).toEqual([world.hero]);
		expect(world.getScreenTargets(ENTITY_GROUP.Partner)).toEqual([]);
	});

	it("is found by reach, by side distance, by chance and by who stands furthest left", async () => {
		battle = await startTestBattle({ enemies: [] });
		const { world } = battle;
		TestMode.enemies = Array(3).fill(ordinary()[0]!);
		await battle.mode.loadRes();
		// An empty field has no range, and says so with null instead of 0.
		expect(world.getAllEnemyRang()).toEqual({ minX: null, maxX: null });
		const nearest = (...from: [Vec2, number?]) => world.getNearEnemys(...from)?.uid;
		expect(nearest({ x: 0, y: 0 })).toBeUndefined();
		world.createEnemys();
		const [low, high, last] = world.enemys as [TestEnemy, TestEnemy, TestEnemy];
		low.node.setPosition(0, -100);
		high.node.setPosition(0, 300);
		last.node.setPosition(200, 0);
		const { x, y, width } = low.body.node;
		// A target counts as soon as its body's side is within reach, so half the body's width is
		// taken off the distance of 100.
		const reach = 100 - width / 2;
		// Seen from here, low is exactly 100 to the side. The body of last is 100 to the side and
		// 100 up, about 141 away, and high is 400 further up.
		const point = { x: x + 100, y: y - 100 };
		expect(world.getRangTragets(point, reach, ENTITY_GROUP.Enemy)).toEqual([low]);
		expect(world.getRangTragets(point, reach - 1, ENTITY_GROUP.Enemy)).toEqual([]);
		// Only the distance to the side counts here, and it is 100 for all three.
		expect(world.getXRangTragets(point, reach, ENTITY_GROUP.Enemy)).toEqual([low, high, last]);
		// A reach of 0 means no limit.
		expect(world.getRangTragets(point, 0, ENTITY_GROUP.Enemy)).toHaveLength(3);
		// Without a reach the choice falls on whoever stands furthest left, even when asked from
		// the place of last. low and high share x 0, and high is chosen once low is dead.
		expect(nearest(last.node)).toBe(low.uid);
		expect(nearest({ x: 200 + x, y }, 1)).toBe(last.uid);
		expect(world.getAllEnemyRang()).toEqual({ minX: 0, maxX: 200 });
		// Asking for 9 of 3 gives those there are. The sets leave the order open, as it depends on
		// chance.
		expect(new Set(world.getRandomTarget(9))).toEqual(new Set([low, high, last]));
		expect(world.getRandomTarget()).toHaveLength(1);
		low.kill();
		expect(nearest(last.node)).toBe(high.uid);
	});
});
type TestEnemy = TestBattle["world"]["enemys"][number];

describe("requests that meet", () => {
	/** The dungeon's cover is down, nothing waits, and one wave stands before one hero. */
	async function expectOneOfAll(partnerCount = 0): Promise<void> {
		const { world } = battle;
		// Time enough for waiting rebuilds to finish and for the cover to open.
		await battle.run(3);
		// The dead may still be in the list for a while, so only the living are counted as the
		// wave.
		const alive = world.enemys.filter((enemy) => enemy.isAlive());
		expect(alive).toHaveLength(TestMode.enemies.length);
		// The 1 is the hero. Dead enemies count here, because their nodes are still on the ground;
		// anything beyond this sum was left by a request that another overtook.
		const fighters = 1 + partnerCount + world.enemys.length + world.bullets.length;
		expect(world.ground.children.filter(({ __pool__ }) => __pool__)).toHaveLength(fighters);
		expect(world.blackNode.opacity).toBe(0);
		expect(world.battleStatus).toBe(BATTLE_STATUS.Battle);
		expect(world.hero.isAlive()).toBe(true);
	}

	it("a dungeon is entered as the hero falls", async () => {
		battle = await startTestBattle({ damage: "1000000" });
		await until(() => battle.world.battleStatus === BATTLE_STATUS.Failed);
		// The dungeon's enemies are born with this value too, so the hero survives there.
		TestMode.damage = "0";
		battle.world.switchGameMode(GAME_LEVEL_TYPE.BossRush);
		await expectOneOfAll();
		// Entering the dungeon took the place of the restart, so the campaign's mode never heard
		// of a defeat.
		expect(battle.mode.defeats).toBe(0);
		expect(battle.world.currGameModeType).toBe(GAME_LEVEL_TYPE.BossRush);
	});

	it("a dungeon ends twice, and another is entered before the way back is done", async () => {
		battle = await startTestBattle({ hp: "1000000" });
		const { world } = battle;
		world.switchGameMode(GAME_LEVEL_TYPE.BossRush);
		// Has no effect: another mode can be entered only from the campaign, and the first call
		// has already left it.
		world.switchGameMode(GAME_LEVEL_TYPE.GoldRush);
		expect(world.exitBossLevelEnable()).toBe(false); // nobody runs away before it has begun
		await until(() => world.exitBossLevelEnable() && world.battleStatus === BATTLE_STATUS.Battle);
		await battle.run(1);
		void world.exitBossLevel();
		// The second call comes while the first is still under way, and must not lead out twice.
		void world.exitBossLevel();
		await until(() => world.currGameModeType === GAME_LEVEL_TYPE.Normal);
		// The mode is the campaign's again, but its field may still be in the making.
		world.switchGameMode(GAME_LEVEL_TYPE.BossRush);
		await expectOneOfAll();
		expect(world.currGameModeType).toBe(GAME_LEVEL_TYPE.BossRush);
		void world.exitBossLevel();
		await expectOneOfAll();
		expect(world.currGameModeType).toBe(GAME_LEVEL_TYPE.Normal);
	});

	it("a dungeon is left before it has begun", async () => {
		battle = await startTestBattle({ hp: "1000000" });
		battle.world.switchGameMode(GAME_LEVEL_TYPE.BossRush);
		// Works in the same moment, because switchGameMode sets the new mode before its transition
		// begins.
		void battle.world.exitBossLevel();
		await expectOneOfAll();
		expect(battle.world.currGameModeType).toBe(GAME_LEVEL_TYPE.Normal);
	});

	it("the hero is changed as a wave ends", async () => {
		battle = await startTestBattle({ hp: "1000000" });
		const { world } = battle;
		await fight();
		const other = [...HeroData.Instance.getAllDatas().keys()].length ? 41102 : 0;
		HeroData.Instance.unlock(other);
		HeroData.Instance.battleId = other;
		globalEvents.emit(GlobalEvent.ChangeBattleHero);
		for (const enemy of world.enemys) enemy.kill();
		// Asked for before and after the wave's end, with no frame in between, so both changes
		// meet the wave's completion.
		globalEvents.emit(GlobalEvent.ChangeBattleHero);
		await expectOneOfAll();
		expect(world.hero.cfgId).toBe(other);
		// The wave's end counts once: it is neither lost in the rebuilds nor doubled by them.
		expect(battle.mode.wave).toBe(1);
	});

	it("a partner takes the place of another in mid-fight", async () => {
		battle = await startTestBattle({ hp: "1000000" });
		const { world } = battle;
		const [first, second] = partnerIds();
		// Loaded beforehand, so that only the change in the slot is tested and not the loading.
		await battle.world.load(() => Factory.Instance.loadPartners([first!, second!]));
		for (const id of [first!, second!]) {
			await fight();
			// Both go to slot 1, so the second has to send the first off the field.
			world.createPartner(id, 1);
		}
		await expectOneOfAll(1);
		expect(world.partners[1]!.cfgId).toBe(second);
	});

	it("a partner's slot changes faster than partners load", async () => {
		battle = await startTestBattle({ hp: "1000000" });
		captureLog();
		const ids = partnerIds();
		// Slot 1 is filled, emptied and filled again without a frame in between. Loads may end in
		// any order, yet the last choice, ids[2], has to win.
		for (const id of [ids[0]!, -1, ids[1]!, ids[0]!, ids[2]!]) {
			equip((slot) => (slot === 1 ? id : -1));
			globalEvents.emit(GlobalEvent.PartnerEquipedChange, 1, 0);
		}
		// Asks for all slots once more while the loads are under way; this must not put a second
		// partner in slot 1.
		battle.world.createPartners();
		await expectOneOfAll(1);
		expect(battle.world.partners[1]!.cfgId).toBe(ids[2]);
	});
});
