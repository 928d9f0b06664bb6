import { SKILL_STATE } from "../../core";
import { captureLog } from "../../core/testing";
import { type Node, services } from "../../engine";
import { SkillCfg } from "../../tables";
import { type EnemyEntity, EntityEvent } from "../fighters";
import { neighbours } from "../neighbours";
import { startTestBattle, type TestBattle } from "../testing";
import { BATTLE_STATE } from "../world/status";
import type { ISkill } from "./ISkill";
import type { SkillEntry } from "./SkillCtrl";

const FRAME = 1 / 60;

export interface Range extends TestBattle {
	/** Three enemies who stand still and never fall, 200 to 320 ahead of the hero. */
	targets: EnemyEntity[];
}

/** A field where nobody moves but skills. What is logged, such as sounds that don't exist yet, is kept quiet. */
export async function startTestRange(): Promise<Range> {
	const battle = await startTestBattle({ enemies: [ENEMY], hp: "1000000000000" });
	captureLog();
	neighbours.skills.getBattleValue = () => "100";
	return { ...battle, targets: lineUp(battle) };
}

/** Clears the field and puts new targets on it. */
export function lineUp({ world, mode }: TestBattle, places: readonly number[] = [200, 260, 320]): EnemyEntity[] {
	world.clear();
	world.resume();
	mode.state = BATTLE_STATE.Battle;
	const { x, y } = world.hero.node;
	const targets = places.map((way) => world.createEnemy(ENEMY, x + way, y)!);
	world.enemys.push(...targets);
	world.pause();
	return targets;
}

const ENEMY = 11001;

export function entryOf(id: number): SkillEntry {
	const { cd, duration } = SkillCfg.Instance.get(id)!;
	return { id, status: SKILL_STATE.Idle, cdTime: cd, duration, runningTime: 0 };
}

/** Releases a scripted skill; null when it refuses. */
export function release({ world }: TestBattle, id: number): ISkill | null {
	if (!world.skillCtrl.fire.fire(entryOf(id))) return null;
	return [...world.skillCtrl.fire.fireSkills].at(-1)!;
}

/** When each blow fell on a target, in seconds from now. */
export function countHits(target: EnemyEntity): number[] {
	const hits: number[] = [];
	const start = services.now();
	target.node.on(EntityEvent.Hurt, () => hits.push((services.now() - start) / 1000));
	return hits;
}

/** Runs until a node has left the field; answers after how many seconds. */
export async function untilGone(battle: TestBattle, node: Node, limit = 20): Promise<number> {
	let frames = 0;
	while (node.parent && frames * FRAME < limit) {
		await battle.run(FRAME);
		frames++;
	}
	return frames * FRAME;
}
