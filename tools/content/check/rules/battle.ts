/*
 * Holds the rules for levels, enemies, helpers and the rushes. Much of what they compare isn't in
 * the tables: the role and body of an enemy come from `content/world` and are looked up by id, so
 * the two sources have to agree on the ids. Waves are first brought into pairs of enemy and number
 * by `wavesOf`, which the rules for levels share. Amounts are compared after decoding, because
 * they may be written as texts.
 */
import { enemies } from "../../../../content/world";
import { ENEMY_TYPE, GameConst, NumberPlus, type SKILL_FIRE_TYPE } from "../../../../src/core";
import type { Tables } from "../../../../src/tables";
import { every, isExactly, keysOf, type Rules, repeated, rowsOf, span, split } from "./rule";

/**
 * Gives `undefined` for an id that the world doesn't know, which equals none of the roles.
 */
const roleOf = (enemy: number) => enemies.find(({ id }) => id === enemy)?.role;
/**
 * Typed by the result of `roleOf`, `undefined` included, so that `includes` accepts whatever that
 * returns.
 */
const BOSSES: readonly ReturnType<typeof roleOf>[] = ["henchman", "boss", "gold", "ranking", "king"];
const bodyOf = (enemy: number) => enemies.find(({ id }) => id === enemy)?.body;
const withRole = (role: (typeof enemies)[number]["role"]) =>
	enemies.filter((entry) => entry.role === role).map(({ id }) => id);

/**
 * Gives five waves for any row: one that is left out becomes an empty list. So rules can ask for
 * the length of each and find the fifth at index 4.
 */
const wavesOf = (row: Tables["level"][number]) =>
	[row.wave1, row.wave2, row.wave3, row.wave4, row.wave5].map((wave = []) => wave.map(split));
type Wave = ReturnType<typeof wavesOf>[number];

/** A crowd of one kind would stop in one column. */
function isMixed(wave: Wave, { enemy }: Tables): boolean {
	// Counts the enemies, not the entries: "9|3" adds 3. Up to five in total may be of one kind.
	// From six on, the wave needs at least two different ranges and two different bodies, and both
	// at once.
	const isCrowd = wave.reduce((all, [, number]) => all + number, 0) > 5;
	return (
		!isCrowd ||
		(new Set(wave.map(([id]) => enemy[id]?.range)).size > 1 && new Set(wave.map(([id]) => bodyOf(id))).size > 1)
	);
}

/**
 * Offenders are numbers of levels, the keys of the table. The rule on crowds leaves out the fifth
 * wave, which has its own rule and consists of a single boss.
 */
export const levelRules: Rules = {
	"grades and their levels follow one another": ({ level }) =>
		every(level, (row, number) => {
			// Level 1 has nothing before it and is compared with 0 and 0, so that it can begin as
			// difficulty 1, level 1.
			const before = level[number - 1] ?? { difficulty: 0, level: 0 };
			// After difficulty 1, level 10 may come 1 and 11, or the first level of difficulty 2,
			// but neither 1 and 12 nor 2 and 2.
			const goesOn = row.difficulty === before.difficulty && row.level === before.level + 1;
			return goesOn || (row.difficulty === before.difficulty + 1 && row.level === 1);
		}),
	"every level has five waves": ({ level }) => every(level, (row) => wavesOf(row).every((wave) => wave.length > 0)),
	"the fifth wave is one boss": ({ level, enemy }) =>
		every(level, (row) => {
			// The first entry is taken apart and the rest kept, as a second entry breaks the rule
			// even if it names a boss too.
			const [[id, number], ...others] = wavesOf(row)[4];
			return number === 1 && others.length === 0 && enemy[id]?.type !== ENEMY_TYPE.Normal;
		}),
	"crowds are mixed: enemies of several widths stop at several distances": (tables) =>
		every(tables.level, (row) =>
			wavesOf(row)
				.slice(0, 4)
				.every((wave) => isMixed(wave, tables)),
		),
	"who runs away is alone": ({ level }) =>
		every(level, (row) =>
			wavesOf(row).every(
				(wave) => !wave.some(([id]) => roleOf(id) === "runaway") || (wave.length === 1 && wave[0][1] === 1),
			),
		),
};

/**
 * The first rule ties the ids of the table to those of the world; the others look up roles by
 * these ids. Where a rule concerns one role, rows of other roles pass by the first half of an
 * "or".
 */
export const enemyRules: Rules = {
	"the enemies are those of the world": ({ enemy }) =>
		isExactly(
			enemy,
			enemies.map(({ id }) => id),
		),
	"the dwarven king is 11016": () => roleOf(GameConst.DWARVENKING_BOSS_ID) === "king",
	"there is one cave, and only the cave is a house": ({ enemy }) =>
		every(enemy, ({ type }, id) => (type === ENEMY_TYPE.House) === (roleOf(id) === "cave")),
	"common enemies fight as ordinary ones, bosses never": ({ enemy }) =>
		every(enemy, ({ type }, id) => {
			// The two halves are no mirror images: an enemy of type Normal may have any role
			// outside `BOSSES`, while one of another type is merely forbidden to be "common".
			const role = roleOf(id)!;
			return type === ENEMY_TYPE.Normal ? !BOSSES.includes(role) : role !== "common";
		}),
	"ordinary enemies stop 20 to 170 away": ({ enemy }) =>
		every(enemy, ({ range }, id) => roleOf(id) !== "common" || (range >= 20 && range <= 170)),
	"the hero outruns everybody, and twice over who runs away": ({ enemy, hero }) => {
		// The slowest hero sets the limit, so that the rule holds whichever hero is played. At a
		// speed of 200 a runaway may have up to 100, and anybody else must stay below 200.
		const slowest = Math.min(...rowsOf(hero).map(({ speed }) => speed));
		return every(enemy, ({ speed }, id) => (roleOf(id) === "runaway" ? speed <= slowest / 2 : speed < slowest));
	},
};

/**
 * `SKILL_FIRE_TYPE` is imported as a type and isn't there at run time. Hence the bare 1, which
 * `satisfies` ties to the enum: the compiler objects if the member gets another number.
 */
export const bulletRules: Rules = {
	"ids lie above 0": ({ bullet }) => keysOf(bullet).filter((id) => id <= 0),
	"helpers belong to a skill that summons": ({ helper, skill }) =>
		every(helper, (_row, id) => skill[id]?.bulletType === (1 satisfies SKILL_FIRE_TYPE.Summon)),
};

/**
 * Compares each amount with the one before it. The first has none and passes, so an empty list or
 * a single row passes too. Decoding is needed because as strings "9" would come after "10".
 */
const isRisingAmount = (amounts: readonly (string | number)[]) =>
	amounts.every(
		(value, k) => k === 0 || !NumberPlus.compare(NumberPlus.decode(amounts[k - 1]), NumberPlus.decode(value)),
	);

export const rushRules: Rules = {
	"every boss of the rush comes once": ({ bossRush, enemy }) => {
		// The same boss twice is one offence, an enemy of type Normal another; both are listed by
		// the enemy's id and not by the place in the rush.
		const bosses = bossRush.map((wave) => wave.enemy);
		return [...repeated(bosses), ...bosses.filter((id) => enemy[id]?.type === ENEMY_TYPE.Normal)];
	},
	"the gold rush has the gold boss": ({ goldRush }) => every(goldRush, ({ enemy }) => withRole("gold").includes(enemy)),
	"the cave rush has the cave": ({ caveRush }) => every(caveRush, ({ caveId }) => withRole("cave").includes(caveId)),
	"the first row of the cave rush has the waves of all": ({ caveRush: { 1: first } }) =>
		[first.wave1, first.wave2, first.wave3, first.wave4, first.wave5].every((wave) => wave?.length),
	"the dwarven king starts at 0 and takes more from level to level": ({ dwarvenKing }) =>
		Number(dwarvenKing[1].hp) === 0 && isRisingAmount(rowsOf(dwarvenKing).map(({ hp }) => hp)),
	"rewards and enemies of the rushes grow": ({ goldRush, caveRush }) =>
		[rowsOf(goldRush), rowsOf(caveRush)].flatMap((rows) =>
			(["reward", "multiHP", "multiAttack"] as const).filter((field) => !isRisingAmount(rows.map((row) => row[field]))),
		),
	"difficulties count from 1": ({ goldRush, caveRush }) =>
		[goldRush, caveRush].flatMap((table) => isExactly(table, span(1, keysOf(table).length)) as number[]),
};
