import type { LevelRow, Pair, Tables } from "../../src/tables";
import { gear, scenes } from "../world";
import * as campaign from "./curves/campaign";
import { amount, eachLevel, rounded } from "./curves/curve";
import { boss, ordinaryWave } from "./curves/waves";
import enemyTable from "./enemy";

/** Chance in percent that ten idle minutes find a piece of gear. */
const idleGearRate = 11;

/** Gear found while idling: mostly one quality, now and then the next one. It rises every third grade. */
function idleGear(grade: number): readonly Pair[] {
	const quality = Math.min(6, 1 + Math.floor(grade / 3));
	const weights = { [quality]: 10, [quality + 1]: 1 };
	return gear
		.filter((piece) => weights[piece.quality])
		.map((piece) => `${piece.id}|${weights[piece.quality]}` as const);
}

function toughnessOf(number: number): number {
	if (number === campaign.levelsPerGrade) return campaign.gradeBoss;
	return number % 10 === 0 ? campaign.tenthBoss : 1;
}

function row(level: number): LevelRow {
	const grade = Math.ceil(level / campaign.levelsPerGrade);
	const number = level - (grade - 1) * campaign.levelsPerGrade;
	const stretch = campaign.stretchOf(level);
	const lord = boss(level);
	const figures = enemyTable[lord.id];
	// Enemies count in hundreds of health and tens of damage; a boss hits at his own pace.
	const health = campaign.bossHealth(level) / Number(figures.hp);
	const attack = campaign.bossAttack(level) / 10;
	const toughness = toughnessOf(number);
	return {
		difficulty: grade,
		level: number,
		scene: scenes.find(({ grades }) => grades && grades[0] <= stretch && stretch <= grades[1])!.name,
		wave1: ordinaryWave(level, 0),
		wave2: ordinaryWave(level, 1),
		wave3: ordinaryWave(level, 2),
		wave4: ordinaryWave(level, 3),
		wave5: [`${lord.id}|1`],
		obtain: amount(Math.round(campaign.coins(level) * campaign.idleKills)),
		obtainGearRate: idleGearRate,
		obtainWidget: idleGear(grade),
		multiAttack: amount(attack),
		multiHP: amount(health * toughness),
		multiGold: amount(campaign.coins(level) / 10),
		// A tougher boss leaves his followers as they are.
		multiBossHP: rounded(campaign.commonHealth * toughness),
		multiBossAttack: campaign.commonAttack,
	};
}

export default eachLevel(1, campaign.levelCount, row) satisfies Tables["level"];
