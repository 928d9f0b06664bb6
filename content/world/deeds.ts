/*
 * Lists what quests can ask for, with the wording in both languages. The id says what is counted,
 * while the key picks the text, so one count can serve two quests: one that asks for the total and
 * one that starts from zero. The deed about reaching a level stands apart from the table because
 * it has no single wording.
 */
import type { QUEST_ACTIVE_ID } from "../../src/core";
import type { Text } from "./names";

/** Something that players are asked to do. Its text is "quest_" + key. */
export interface DeedEntry extends Text {
	/**
	 * Not unique: 3, 4, 25, 27 and 34 stand in the table twice, once with `isTotal` and once
	 * without, and 2 is shared by "rounds" and levelDeed. Only the id together with `isTotal`
	 * points to one row.
	 */
	readonly id: QUEST_ACTIVE_ID;
	/**
	 * Unique in the table, and part of the text's name: "gate" leads to "quest_gate". The ending
	 * says nothing reliable about the way of counting, since "gatefar" and "gear" are both totals.
	 */
	readonly key: string;
	/** Asks how far one has come in all; the others count from the day they are asked. */
	readonly isTotal?: true;
}

/** Levels are asked for by name, so each has a text of its own. */
export const levelDeed = { id: 2, key: "level", isTotal: true } as const;

/**
 * Searching by id alone gives whichever row comes first, and that differs: for 3 it is the one
 * that counts afresh, for 27 the total. Gaps such as 9 and 18 are no reason to renumber, because
 * the ids come from QUEST_ACTIVE_ID.
 */
export const deeds: readonly DeedEntry[] = [
	{ id: 1, key: "pop", en: "Pop enemies", zh: "打跑敌人" },
	{ id: 2, key: "rounds", en: "Clear levels", zh: "闯关" },
	{ id: 3, key: "gate", en: "Win at Snuffer's Gate", zh: "打赢灭烛之门" },
	{ id: 3, key: "gatefar", isTotal: true, en: "Win levels at Snuffer's Gate", zh: "通关灭烛之门" },
	{ id: 4, key: "piggy", en: "Rattle the Golden Pig", zh: "敲响叮当金猪" },
	{ id: 4, key: "piggyfar", isTotal: true, en: "Win levels in the Piggy Vault", zh: "通关金猪宝库" },
	{ id: 5, key: "draw", en: "Summon anything", zh: "召唤卡牌" },
	{ id: 6, key: "gear", isTotal: true, en: "Summon gear", zh: "召唤装备" },
	{ id: 7, key: "skills", isTotal: true, en: "Summon skills", zh: "召唤技能" },
	{ id: 8, key: "partners", isTotal: true, en: "Summon partners", zh: "召唤伙伴" },
	{ id: 10, key: "daily", en: "Finish daily quests", zh: "完成每日任务" },
	{ id: 11, key: "attack", isTotal: true, en: "Train attack", zh: "训练攻击" },
	{ id: 12, key: "health", isTotal: true, en: "Train health", zh: "训练生命" },
	{ id: 13, key: "recovery", isTotal: true, en: "Train recovery", zh: "训练回复" },
	{ id: 14, key: "speed", isTotal: true, en: "Train attack speed", zh: "训练攻速" },
	{ id: 15, key: "crit", isTotal: true, en: "Train critical chance", zh: "训练暴击率" },
	{ id: 16, key: "critdamage", isTotal: true, en: "Train critical damage", zh: "训练暴击伤害" },
	{ id: 17, key: "double", isTotal: true, en: "Train double shot", zh: "训练二连击" },
	{ id: 19, key: "skillup", en: "Improve skills", zh: "强化技能" },
	{ id: 20, key: "gearup", en: "Improve gear", zh: "强化装备" },
	{ id: 22, key: "dig", isTotal: true, en: "Dig in the mine", zh: "在矿洞里挖土" },
	{ id: 23, key: "research", isTotal: true, en: "Finish research", zh: "完成研究" },
	{ id: 25, key: "idle", en: "Empty the idle chest", zh: "领取挂机收益" },
	{ id: 25, key: "idlechest", isTotal: true, en: "Empty the idle chest", zh: "领取挂机收益" },
	{ id: 27, key: "grumble", isTotal: true, en: "Annoy Grumble", zh: "惹咕隆生气" },
	{ id: 27, key: "grumbles", en: "Annoy Grumble again", zh: "再去惹惹咕隆" },
	{ id: 30, key: "pickaxes", en: "Swing a pickaxe", zh: "挥镐子" },
	{ id: 31, key: "chest", en: "Catch a flying chest", zh: "接住飞来的宝箱" },
	{ id: 32, key: "bless", en: "Accept a blessing", zh: "接受祝福" },
	{ id: 33, key: "heroes", isTotal: true, en: "Level up your heroes", zh: "提升英雄等级" },
	{ id: 34, key: "hollow", en: "Clear out the Dark Hollow", zh: "清空幽暗洞窟" },
	{ id: 34, key: "hollowfar", isTotal: true, en: "Win levels in the Dark Hollow", zh: "通关幽暗洞窟" },
	{ id: 35, key: "relics", isTotal: true, en: "Find relics", zh: "找到遗物" },
	{ id: 36, key: "relicup", en: "Improve relics", zh: "强化遗物" },
	{ id: 37, key: "paradefar", isTotal: true, en: "Win levels in the Long Parade", zh: "闯过长长的游行" },
];
