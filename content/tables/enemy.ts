import { ENEMY_TYPE } from "../../src/core";
import type { EnemyRow, Tables } from "../../src/tables";
import { type EnemyEntry, enemies, shotOf } from "../world";
import { planFor } from "./curves/curve";

const { Normal, Boss, Boss2, House } = ENEMY_TYPE;

/**
 * Figures before the factors of level or mode. An ordinary enemy has 100 health, strikes for 10 once a second and leaves
 * 10 coins; what is tougher or quicker than that is written here. The hero walks at about 230, so everybody is slower.
 * Kinds that meet in a wave stop at different distances: `range` is about 30 for those that bite, 80 for those that swing
 * something, and 160 for shooters, which is still within the hero's reach.
 */
type Figures = Partial<
	Pick<EnemyRow, "type" | "multi" | "speed" | "fre" | "range" | "damage" | "hp" | "gold" | "hurtEffect">
>;

const henchman: Figures = { type: Boss, speed: 75, range: 80 };

const figures: Readonly<Record<string, Figures>> = {
	dripling: { speed: 60, range: 25, hp: 80 },
	capling: { speed: 70, range: 70 },
	burrkin: { speed: 100, range: 20, hp: 70, damage: 8 },
	mothling: { speed: 80, range: 150, hp: 60, fre: 0.7 },
	sootling: { speed: 95, range: 30, hp: 70 },
	snuffling: { speed: 75, range: 80, hp: 110 },
	puffcap: { speed: 45, range: 160, hp: 90, damage: 14, fre: 0.6 },
	mudlop: { speed: 45, range: 35, hp: 180, damage: 12, fre: 0.7, gold: 16 },
	thornrat: { speed: 110, range: 25, hp: 80, damage: 6, fre: 1.5 },
	batkin: { speed: 110, range: 75, hp: 70, damage: 7, fre: 1.3 },
	frostdrip: { speed: 55, range: 70, hp: 120, hurtEffect: "ice" },
	crowkin: { speed: 90, range: 155, hp: 80, damage: 12, fre: 0.8, gold: 14 },
	woodknock: { speed: 40, range: 85, hp: 220, damage: 20, fre: 0.5, multi: 1.1, gold: 20 },
	lampjaw: { speed: 80, range: 25, hp: 100, damage: 12 },
	hoodling: { speed: 85, range: 165, hp: 90, fre: 1.1 },
	saltling: { speed: 65, range: 30, hp: 140, fre: 0.8 },
	rustkin: { speed: 55, range: 85, hp: 170, damage: 12, fre: 0.8, gold: 15 },
	owlbear: { speed: 75, range: 35, hp: 160, damage: 14, fre: 0.8, multi: 1.1, gold: 15 },
	emberdrip: { speed: 50, range: 150, hp: 110, damage: 15, fre: 0.7 },
	gearbug: { speed: 100, range: 20, hp: 90, damage: 6, fre: 1.6 },
	ghostling: { speed: 85, range: 75, hp: 80, damage: 11, hurtEffect: "night" },
	ashmonk: { speed: 60, range: 170, hp: 120, damage: 16, fre: 0.6 },
	dreadcap: { speed: 55, range: 75, hp: 150, damage: 12, hurtEffect: "venom" },
	wolfling: { speed: 115, range: 25, hp: 90, damage: 8, fre: 1.4, hurtEffect: "lianqie" },
	starbane: { speed: 70, range: 160, hp: 100, damage: 14, fre: 0.8 },
	obsidian: { speed: 40, range: 85, hp: 240, damage: 20, fre: 0.5, multi: 1.15, gold: 22 },
	nightling: { speed: 80, range: 80, hp: 110, damage: 12, hurtEffect: "night" },

	// keep the first land for their master, in turns: one is as strong as the other
	ladle: henchman,
	crowncap: henchman,
	crowndrip: henchman,

	// the lords of the lands: alone, slow, and each with a rhythm of his own
	snuffer: { type: Boss, speed: 60, range: 90, damage: 12, fre: 0.8 },
	broodmoth: { type: Boss, speed: 70, range: 120, damage: 7, fre: 1.4, hurtEffect: "night" },
	bogking: { type: Boss, speed: 45, range: 80, damage: 20, fre: 0.5, gold: 10, hurtEffect: "splash" },
	hollowoak: { type: Boss, speed: 40, range: 110, damage: 17, fre: 0.6, hurtEffect: "leaf" },
	frostwarden: { type: Boss, speed: 45, range: 100, damage: 14, fre: 0.7, hurtEffect: "ice" },
	ironjaw: { type: Boss, speed: 90, range: 70, damage: 6, fre: 1.6, hurtEffect: "lianqie" },
	abbess: { type: Boss, speed: 50, range: 130, damage: 10, hurtEffect: "venom" },
	umbra: { type: Boss, speed: 55, range: 120, damage: 12, fre: 0.8, hurtEffect: "night" },

	// one place, one guest; the title tells how the two proudest are
	piggy: { type: Boss, speed: 50, range: 80, damage: 5, fre: 0.5, gold: 0, hurtEffect: "star" },
	champion: { type: Boss2, speed: 70, range: 90, damage: 10, gold: 0 },
	/** His health is multiplied beyond all measure: he is there to be hit, not to fall. */
	king: { type: Boss2, speed: 50, range: 100, hp: 1, gold: 0, hurtEffect: "stone" },
	cave: { type: House, speed: 0, range: 0, damage: 0, gold: 0 },
	/** Runs as soon as he sees the hero, so he must be slower than half of him; worth the chase. */
	pilfer: { speed: 100, range: 30, hp: 250, damage: 0, gold: 120 },
};

const lordsGold = 60;

function row(enemy: EnemyEntry): EnemyRow {
	const own = planFor(figures, enemy);
	return {
		viewUrl: `Enemy/Prefabs/${enemy.key}`,
		type: Normal,
		multi: 1,
		bulletId: shotOf(enemy),
		speed: 70,
		fre: 1,
		range: 50,
		damage: 10,
		hp: 100,
		gold: own.type === Boss ? lordsGold : 10,
		// a house is pictures, not a figure
		...(enemy.body !== "house" && { uiAnim: enemy.key }),
		...own,
	};
}

export default Object.fromEntries(enemies.map((enemy) => [enemy.id, row(enemy)])) satisfies Tables["enemy"];
