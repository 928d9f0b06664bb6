/*
 * Checks that the tables of gear, partners and skills are complete and fit together. Each rule
 * receives all the tables, picks out the ones it needs and answers with a boolean or a list of
 * offenders, where an empty list means that the rule holds. The rules for levels are built from
 * three table names in a loop, so gear, partners and skills meet the same two demands.
 */
import { GEAR_TYPE, SKILL_FIRE_TYPE, SKILL_TYPE } from "../../../../src/core";
import { count, every, isExactly, keysOf, type Rules, rowsOf, span } from "./rule";

const { Bullet, Summon, Buff, Script } = SKILL_FIRE_TYPE;
export const gearRules: Rules = {
	"weapons come first, then armour, each by rising quality": ({ gear }) => {
		// Quality runs from 1 to 7 and so never outweighs the type: type 1 of quality 7 gives 17,
		// type 2 of quality 1 gives 21.
		const order = keysOf(gear).map((id) => 10 * gear[id].type + gear[id].quality);
		return keysOf(gear).filter((_id, index) => index > 0 && order[index] < order[index - 1]);
	},
	"weapons and armour can be drawn in every quality": ({ gear }) =>
		[GEAR_TYPE.WEAPON, GEAR_TYPE.ARMOR].flatMap((type) =>
			span(1, 7)
				.filter((quality) => !rowsOf(gear).some((row) => row.type === type && row.quality === quality && row.rate > 0))
				.map((quality) => `${GEAR_TYPE[type]} of quality ${quality}`),
		),
};

export const partnerRules: Rules = {
	"there are twelve tags": ({ partnerTag }) => isExactly(partnerTag, span(1, 12)),
	"every tag has partners": ({ partner, partnerTag }) =>
		every(partnerTag, (_row, tag) => rowsOf(partner).some(({ flg }) => flg.includes(tag))),
	"partners can be drawn in every quality": ({ partner }) =>
		span(1, 7).filter((quality) => !rowsOf(partner).some((row) => row.quality === quality && row.rate > 0)),
};

/**
 * Conditions of the form "other kind, or ..." let rows of other kinds pass. A summon card of
 * quality 3 needs 201 + 30 = 231 in front, so its id lies between 23100 and 23199.
 */
export const skillRules: Rules = {
	"cards tell their quality by their id": ({ skill }) =>
		every(skill, ({ type, quality }, id) => type !== SKILL_TYPE.Summon || Math.floor(id / 100) === 201 + 10 * quality),
	"there are at least three cards of each quality": ({ skill }) =>
		span(1, 7).filter(
			(q) => count(rowsOf(skill), ({ type, quality }) => type === SKILL_TYPE.Summon && quality === q) < 3,
		),
	"skills that shoot have a bullet and a number of shots": ({ skill, bullet }) =>
		every(skill, ({ bulletType, fireId, tiggerCnt }) => bulletType !== Bullet || (fireId in bullet && tiggerCnt > 0)),
	"skills that summon have a helper": ({ skill, helper }) =>
		every(skill, ({ bulletType }, id) => bulletType !== Summon || id in helper),
	"blessings and scripted skills, and no others, have a prefab": ({ skill }) =>
		every(skill, ({ bulletType, skilPrefab }) => [Buff, Script].includes(bulletType) === Boolean(skilPrefab)),
};

/**
 * The inner check lists the levels of one quality that cost nothing although they aren't the
 * highest; the quality passes when that list is empty. With levels 1 to 20, only level 20 may have
 * a cost of 0.
 */
export const cardLevelRules: Rules = Object.fromEntries(
	(["gearLevel", "partnerLevel", "skillLevel"] as const).flatMap((name) => [
		[`${name}: all qualities have levels`, ({ [name]: levels }) => isExactly(levels, span(1, 7))],
		[
			`${name}: every level but the last takes copies`,
			({ [name]: levels }) =>
				every(
					levels,
					(group) => every(group, ({ cost }, level) => cost > 0 || level === Math.max(...keysOf(group))).length === 0,
				),
		],
	]) satisfies [string, Rules[string]][],
);
