import { setFlagsFromString } from "node:v8";
import { runInNewContext } from "node:vm";
import { neighbours } from "../../src/battle/neighbours";
import { startTestBattle, type TestBattle } from "../../src/battle/testing";
import { AudioPlayer, SKILL_TYPE } from "../../src/core";
import { services } from "../../src/engine";
import type { Counters } from "../../src/engine/testing";
import { PartnerCfg, SkillCfg } from "../../src/tables";

const MINUTE = 60;
const ENEMIES = 20;
const SKILLS = 6;
const ENDLESS = "1000000000000000";

setFlagsFromString("--expose-gc");
const collectGarbage = runInNewContext("gc") as () => void;

/** How many times faster than on a screen an ordinary fight goes when nobody watches. */
export async function measureSpeed(): Promise<number> {
	const battle = await startTestBattle();
	quiet();
	await battle.run(MINUTE);
	const begin = performance.now();
	await battle.run(10 * MINUTE);
	return (10 * MINUTE * 1000) / (performance.now() - begin);
}

/** What is alive in a fight that never ends, and the memory that it takes in MB. */
export type Population = Counters & { memory: number };

/** Everybody and everything against twenty enemies: after one minute, and after so many more. */
export async function measureGrowth(minutes: number): Promise<{ before: Population; after: Population }> {
	const battle = await startHeavyFight();
	await battle.run(MINUTE);
	const before = await census(battle);
	await battle.run(minutes * MINUTE);
	return { before, after: await census(battle) };
}

async function startHeavyFight(): Promise<TestBattle> {
	const skills = () =>
		Object.values(SkillCfg.Instance.cfg)
			.filter(({ type }) => type !== SKILL_TYPE.Hero)
			.slice(0, SKILLS)
			.map(({ id }) => id);
	neighbours.partners = { ...neighbours.partners, getEquipedId: (slot) => idsOf(PartnerCfg.Instance.cfg)[slot] };
	neighbours.skills = { ...neighbours.skills, auto: true, getBattleValue: () => "100" };
	Object.defineProperty(neighbours.skills, "equippedIds", { get: skills });
	const battle = await startTestBattle({ hp: ENDLESS, damage: "0" });
	quiet();
	const { world } = battle;
	const kinds = world.currBattleCtrl.loadEnemyIds();
	for (let i = world.enemys.length; i < ENEMIES; i++) {
		const enemy = world.createEnemy(kinds[i % kinds.length], world.hero.node.x + 900 + 20 * i, world.hero.node.y);
		if (enemy) world.enemys.push(enemy);
	}
	return battle;
}

const idsOf = (table: object) => Object.keys(table).map(Number);

function quiet(): void {
	AudioPlayer.Instance.setSoundSwitch(false);
	services.log = { ...services.log, debug() {}, log() {}, warn() {} };
}

/** The most of each in some seconds: numbers and sparks come and go. */
async function census(battle: TestBattle): Promise<Population> {
	const most: Record<string, number> = {};
	for (let i = 0; i < 100; i++) {
		await battle.run(0.25);
		for (const [kind, count] of Object.entries(battle.counters())) most[kind] = Math.max(most[kind] ?? 0, count);
	}
	collectGarbage();
	return { ...(most as unknown as Counters), memory: process.memoryUsage().heapUsed / 2 ** 20 };
}
