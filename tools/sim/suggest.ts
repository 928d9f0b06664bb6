import { through } from "../../content/tables/curves/curve";
import { BattleWorld, EntityEvent } from "../../src/battle";
import { NumberPlus } from "../../src/core";
import { BattleNormal, MgrLevel } from "../../src/modes";
import { MgrUser, UserData } from "../../src/player";
import { EnemyCfg } from "../../src/tables";
import { promisedPace, sessions } from "../economy/plan";
import { coinsEarned } from "./Diary";
import { FRAME, Playthrough } from "./Playthrough";

/** Seconds that the boss should take whom a player meets on time: quick at first, a close thing from the first day on. */
const bossSeconds = through({ 2: 9, 10: 18, 25: 21, 40: 23, 80: 25, 200: 26, 800: 26 });
/** Share of the health that such a fight costs. */
const bossCosts = 0.5;

/** Minutes that are played of each sitting after the first day; the rest goes on as they went. */
const SAMPLE = 0.5;
const TIME_LIMIT = 30;
const MINUTES_PER_DAY = 1440;

/** The level that the player should have reached on a day. */
function plannedLevel(day: number): number {
	const next = promisedPace.findIndex(([at]) => at > day);
	if (next === 0) return 1;
	if (next < 0) return promisedPace[promisedPace.length - 1][1];
	const [[from, low], [to, high]] = [promisedPace[next - 1], promisedPace[next]];
	return Math.floor(low + ((high - low) * Math.log(day / from)) / Math.log(to / from));
}

/** How strong a boss should be at a level. */
export interface Point {
	readonly level: number;
	readonly health: number;
	readonly attack: number;
}

/**
 * Takes a player along the promised pace, whatever stands in his way, and measures on the way how strong the bosses must
 * be that he should just beat.
 */
export async function measurePace(seed: number): Promise<Point[]> {
	const life = await Playthrough.begin(seed);
	life.player.callsBosses = false;
	const points: Point[] = [];
	const keepPace = () => {
		const mode = BattleNormal.Instance;
		const level = plannedLevel(life.day);
		mode.loop = true;
		if (level === mode.currLevel) return;
		mode.currLevel = level;
		MgrLevel.Instance.unlockNormalLevel(level);
		void mode.restart();
	};
	for (const { from, minutes } of sessions(Number.POSITIVE_INFINITY)) {
		if (from > 0) life.returnAt(from);
		await life.play(0.1, keepPace); // takes what has waited
		const sample = from < MINUTES_PER_DAY ? minutes : SAMPLE;
		for (let played = 0; played < sample; played += SAMPLE) {
			const earned = coinsEarned();
			await life.play(SAMPLE, keepPace);
			if (sample < minutes) UserData.Instance.addCoin(((coinsEarned() - earned) * (minutes - sample)) / sample);
			const [day, level] = promisedPace[points.length];
			if (life.day >= day) points.push(await measureBoss(life, level));
			if (points.length === promisedPace.length) return points;
		}
	}
	return points;
}

/** Sends a boss who neither strikes nor falls, and looks how far the hero gets with him. */
async function measureBoss({ game }: Playthrough, level: number): Promise<Point> {
	const mode = BattleNormal.Instance;
	const world = BattleWorld.Instance;
	while (!mode.bossWave || world.enemys.length === 0) {
		mode.challengeBoss();
		await game.run(1, FRAME);
	}
	const [boss] = world.enemys;
	const endless = "1e60";
	boss.damage = "0";
	boss.maxHp = endless;
	boss.hp = endless;
	let blows = 0;
	world.hero.node.on(EntityEvent.Hurt, () => void blows++, boss);
	const seconds = bossSeconds(level);
	while (mode.bossWaveDuration > TIME_LIMIT - seconds) await game.run(FRAME, FRAME);
	world.hero.node.targetOff(boss);
	const user = MgrUser.Instance;
	const bearable = bossCosts * Number(user.calcHp()) + seconds * Number(user.calcHpRecovery());
	const usual = Number(EnemyCfg.Instance.get(boss.cfgId)!.damage) / 10;
	const health = Number(NumberPlus.sub(endless, boss.hp));
	boss.kill();
	await game.run(4, FRAME);
	return { level, health, attack: bearable / Math.max(1, blows) / usual };
}
