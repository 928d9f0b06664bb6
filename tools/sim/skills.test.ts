/*
 * Measures each skill that builds on attack against a boss with practically endless health, and
 * compares its damage per second with the strength set for its quality. All skills share one
 * running game, so each measurement has to clear the level first and take its skill away
 * afterwards.
 */
import { beforeAll, expect, it } from "vitest";
import { cardStrength, heroStrength } from "../../content/tables/curves/skills";
import skills from "../../content/tables/skill";
import { BattleWorld, Factory } from "../../src/battle";
import { GlobalEvent, NumberPlus, PROP_TYPE, SKILL_TYPE } from "../../src/core";
import { globalEvents } from "../../src/engine";
import { BattleNormal } from "../../src/modes";
import { SkillCfg } from "../../src/tables";
import { type HeadlessGame, startHeadless } from "./headless";

/** The first boss; no wave ends and no time runs out while he stands there. */
const BOSS = 11019;
const ENDLESS = "1e40";
const RELEASES = 3;
const LONGEST_CYCLE = 30;

let game: HeadlessGame;
beforeAll(async () => {
	game = await startHeadless(1);
	await Factory.Instance.loadEnemys([BOSS]);
	BattleNormal.Instance.pause();
	const { skillCtrl } = BattleWorld.Instance;
	// The hero's own skill would add its damage to that of the skill under test.
	skillCtrl.removeCustomSkill(skillCtrl.heroSkillIdx);
});

/** Hero attacks that one release takes from a boss. */
async function damageOfRelease(skillId: number): Promise<number> {
	const world = BattleWorld.Instance;
	await Factory.Instance.loadSkills(skillId);
	world.clearLevel();
	const boss = world.createEnemy(BOSS, world.hero.node.x + 400, world.heroBornPosition.y)!;
	boss.born(boss.node, ENDLESS, "0", 0);
	boss.ai.startup();
	world.enemys.push(boss);
	world.hero.criticalChange = -1;
	world.hero.fireProxy.fire = () => {}; // his own blows don't count
	await game.run(3, 1 / 30);
	let releases = 0;
	const count = () => void releases++;
	globalEvents.on(GlobalEvent.ReleaseSkill, count);
	world.skillCtrl.addCustomSkill(skillId, SkillCfg.Instance.get(skillId)!.cd, 7);
	// Counting stops at the fourth release, so that three whole cycles lie between the first and
	// the end. If releases fail to come, it gives up after 3 * 30 = 90 seconds and still divides
	// by three, which shows as a low strength.
	for (let s = 0; releases <= RELEASES && s < RELEASES * LONGEST_CYCLE; s += 0.1) await game.run(0.1, 1 / 30);
	globalEvents.off(GlobalEvent.ReleaseSkill, count);
	world.skillCtrl.removeCustomSkill(7);
	return Number(NumberPlus.sub(ENDLESS, boss.hp)) / Number(world.hero.damage) / RELEASES;
}

it.each(Object.values(skills).filter(({ baseProp }) => baseProp === PROP_TYPE.ATK))(
	"skill $id does to a boss what its quality stands for",
	async ({ id, type, quality, cd, duration }) => {
		const strengths = type === SKILL_TYPE.Hero ? heroStrength : cardStrength;
		// Hero attacks per second, as a share of what is expected: 60 attacks per release in a
		// cycle of 8 + 2 seconds make 6, and an expected 5 gives 1.2. Qualities count from 1, the
		// list from 0.
		const strength = (await damageOfRelease(id)) / (cd + duration) / strengths[quality - 1];
		expect(strength).toBeGreaterThan(0.6);
		expect(strength).toBeLessThan(1.4);
	},
	30_000,
);
