/*
 * Plays the views inside a running arena and checks which clips, colours and scales come out.
 * Every test starts with a fresh arena at speed 1, a hero and one enemy that has already lived for
 * 0.1 seconds. Time moves on only through `arena.run`, so a test asks for something, runs the
 * arena, and then looks. Houses and effects are built by hand on nodes of their own.
 */
import { beforeEach, describe, expect, it, test, vi } from "vitest";
import { AssetMgr, AssetPool } from "../../../core";
import { Node, type Skeleton, Sprite, SpriteFrame } from "../../../engine";
import { battleSpeed } from "../../speed";
import type { EnemyEntity } from "../entities/EnemyEntity";
import { type Arena, CLIPS, startArena } from "../testing";
import type { EnemyView } from "./EnemyView";
import type { HeroView } from "./HeroView";
import { HouseView } from "./HouseView";
import { HurtView } from "./HurtView";
import { EntityDir } from "./IEntityView";

let arena: Arena;
let hero: HeroView;
let enemy: EnemyEntity;
let view: EnemyView;

beforeEach(async () => {
	// The speed is shared by all views, and one test below doubles it.
	battleSpeed.factor = 1;
	arena = await startArena();
	hero = arena.hero.view as HeroView;
	enemy = arena.add();
	view = enemy.view as EnemyView;
	await arena.run(0.1);
});

/** Notes every clip that begins. */
function clipsOf(figure: Skeleton): string[] {
	const clips: string[] = [];
	const play = figure.play.bind(figure);
	vi.spyOn(figure, "play").mockImplementation((name, loop) => {
		clips.push(name);
		play(name, loop);
	});
	return clips;
}

test("keeps facing where it looked when its size changes", () => {
	view.setDir(EntityDir.Left);
	enemy.setViewScale(0.8);
	expect([view.node.scaleX, view.node.scaleY]).toEqual([-0.8, 0.8]);
	expect(enemy.body.node.width).toBeCloseTo(0.8 * enemy.bodySize.width);
});

describe.each(["hero", "enemy"] as const)("the %s", (who) => {
	const look = () => (who === "hero" ? hero : view);

	// The clip lasts 0.5 seconds: a whole second leaves it at its usual speed, as the factor never
	// falls below 1, and 0.25 seconds need 0.5 / 0.25 = 2.
	it.each([
		[1, 1],
		[0.25, 2],
	])("fits a blow into %d seconds", async (interval, timeScale) => {
		look().playAttack(interval);
		// The hero changes at once, but an enemy starts its clip only in `lateUpdate`.
		await arena.run(0.02);
		expect([look().sp.clip, look().sp.timeScale]).toEqual(["play", timeScale]);
		await arena.run(interval);
		expect(look().sp.clip).not.toBe("play");
	});

	it("flinches and goes on with what it was doing", async () => {
		look().playMove();
		await arena.run(0.1);
		const clips = clipsOf(look().sp);
		look().playHit();
		await arena.run(0.1);
		// The second blow lands in mid-flinch. It must not make the flinch itself the thing to go
		// back to.
		look().playHit();
		expect(look().node.color).not.toBe("#FFFFFF");
		await arena.run(0.5);
		expect(clips.at(-1)).toBe("run");
		expect(look().node.color).toBe("#FFFFFF");
	});

	it("takes as long to fall as the clip says", () => {
		expect(look().playDead()).toBeCloseTo(CLIPS.dead);
	});
});

test("a hero flinches at every hit, also in the middle of a blow, and is ready again", async () => {
	hero.playAttack(1);
	await arena.run(0.1);
	hero.playHit();
	expect(hero.sp.clip).toBe("be_hit");
	// The flinch took over the blow's own ending, which leads to standing and not back into the
	// blow.
	await arena.run(CLIPS.be_hit + 0.05);
	expect(hero.sp.clip).toBe("standby");
});

test("an enemy plays the last clip asked for in a frame, and none twice", async () => {
	const clips = clipsOf(view.sp);
	view.playMove();
	view.playAttack(1);
	await arena.run(0.1);
	// The clip still plays, so the same name makes nothing dirty and it isn't started anew.
	view.playAttack(1);
	await arena.run(0.1);
	expect(clips).toEqual(["play"]);
});

test("an enemy that falls in the very frame in which a flinch or a blow ends stays down", async () => {
	for (const begin of [() => view.playHit(), () => view.playAttack(1)]) {
		for (const clip of [CLIPS.be_hit, CLIPS.play]) {
			// From two frames before the clip's end to two after it, so that the fall also meets
			// the frame in which the listener fires.
			for (let frames = -2; frames <= 2; frames++) {
				view.playMove();
				await arena.run(0.1);
				begin();
				await arena.run(clip + frames / 60);
				view.playDead();
				await arena.run(0.1);
				expect(view.sp.clip).toBe("dead");
			}
		}
	}
});

test("comes back from the pool opaque and in its own colours", async () => {
	enemy.kill();
	view.node.color = "#FF0000";
	await arena.run(CLIPS.dead + 0.15);
	arena.recycle(enemy);
	arena.add();
	await arena.run(0.5);
	expect([view.node.opacity, view.node.color]).toEqual([255, "#FFFFFF"]);
});

test("a house falls apart in five steps and keeps the last", async () => {
	const node = new Node("house");
	const house = node.addComponent(HouseView);
	house.houseSprites = [node.addComponent(Sprite)];
	const shown: string[] = [];
	vi.spyOn(AssetMgr.Instance, "loadSpriteFrame").mockImplementation(async (_bundle, path) => {
		shown.push(path.slice(-6));
		return new SpriteFrame(null, { x: 0, y: 0, w: 1, h: 1, rawW: 1, rawH: 1, offX: 0, offY: 0 });
	});
	// Each state covers 20 percent, rounded up: 81 still gives 5, 80 gives 4, and 0 is ignored, so
	// the last ruin stays. The paths are noted before the first await, hence no waiting here.
	for (const hp of ["100", "81", "80", "61", "60", "21", "20", "1", "0"]) house.updateHp(hp, "100");
	expect(shown).toEqual(["shi1-0", "shi1-1", "shi1-2", "shi1-3", "shi1-4"]);
	vi.restoreAllMocks();
});

describe("an effect", () => {
	let effect: HurtView;
	const calls: string[] = [];

	beforeEach(() => {
		calls.length = 0;
		const node = new Node("effect");
		effect = node.addComponent(HurtView);
		effect.sp = node.addComponent(enemy.view.getComponent("Skeleton")!.constructor as typeof Skeleton);
		effect.sp.skeletonData = view.sp.skeletonData;
		arena.ground.addChild(node);
	});

	it("asked for twice calls back for the second time only, at the speed of the battle", async () => {
		battleSpeed.factor = 2;
		effect.play("standby", () => calls.push("first"));
		effect.play("play", () => calls.push("second"));
		// At double speed the clip of 0.5 seconds ends after 0.25.
		await arena.run(0.24);
		expect(calls).toEqual([]);
		await arena.run(0.05);
		expect([calls, effect.spTrack]).toEqual([["second"], null]);
	});

	it("can begin again, end at once, or be forgotten", async () => {
		effect.play("play", () => calls.push("end"));
		await arena.run(0.4);
		effect.resetPlay("play");
		// 0.8 seconds have passed, more than the clip lasts, but only 0.4 since it began again.
		await arena.run(0.4);
		expect(calls).toEqual([]);
		effect.stop();
		// Nothing plays any more, so this one tells nobody.
		effect.stop();
		expect(calls).toEqual(["end"]);
		effect.play("play", () => calls.push("never"));
		effect.clear();
		await arena.run(1);
		expect(calls).toEqual(["end"]);
	});
});

test("a second level-up begins the same lights again, and they go with the hero", async () => {
	await hero.playLvup();
	const lights = [hero.lvupBehid, hero.lvupFront];
	// Moving the hero fires `position-changed`, which takes both lights along.
	arena.hero.node.x = 50;
	await hero.playLvup();
	expect([hero.lvupBehid, hero.lvupFront]).toEqual(lights);
	expect(lights.map((light) => light!.node.x)).toEqual([50, 50]);
	expect(lights[0]!.node.zIndex).toBeLessThan(arena.hero.node.zIndex);
	await arena.run(1);
	expect([hero.lvupBehid, hero.lvupFront]).toEqual([null, null]);
	// Both lights are back in their pool once their clips have ended.
	expect(AssetPool.Instance.getPool("Effect/Prefabs/LevelUp").size).toBeGreaterThan(1);
});
