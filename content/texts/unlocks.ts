import type { Texts } from "../world";

/** What a locked thing waits for. {s}: a level of the campaign, a depth, a quest's number, a stat's level. */
export default {
	LevelUnlockTip: { en: "Opens at {s}", zh: "打到「{s}」就开放" },
	MineUnlockTip: { en: "Opens {s} m down the mine", zh: "矿洞挖到{s}米深后开放" },
	TaskUnlockTip: { en: "Opens after quest {s}", zh: "完成第{s}个任务后开放" },
	DoubleShotUnlockTip: { en: "Opens at attack speed level {s}", zh: "攻速升到{s}级后开放" },
	TripleShotUnlockTip: { en: "Opens at double shot level {s}", zh: "二连击升到{s}级后开放" },

	system_new: { en: "Open now!", zh: "开放啦！" },
	system_Skill: { en: "Skills", zh: "技能" },
	system_Partner: { en: "Partners", zh: "伙伴" },
	system_Equip: { en: "Weapons and armour", zh: "武器和护甲" },
	system_Hero: { en: "More heroes", zh: "更多英雄" },
	system_Mastery: { en: "Mastery", zh: "专精" },
	system_Trait: { en: "Traits", zh: "特性" },
	system_Relices: { en: "Relics", zh: "遗物" },
	system_Toy: { en: "Toys", zh: "玩具" },
	system_BossRush: { en: "Snuffer's Gate", zh: "灭烛之门" },
	system_GoldRush: { en: "The Piggy Vault", zh: "金猪宝库" },
	system_HeroRush: { en: "The Long Parade", zh: "长长的游行" },
	system_Mine: { en: "The mine", zh: "矿洞" },
	system_Alchemy: { en: "Alchemy", zh: "炼金术" },
	system_Shop: { en: "The shop", zh: "商店" },
	system_Task: { en: "Daily quests", zh: "每日任务" },
	system_Wheel: { en: "The wheel", zh: "幸运转盘" },
	system_Atlas: { en: "The album", zh: "图鉴" },
	system_Bless: { en: "Blessings", zh: "祝福" },
	system_Pass: { en: "The pass", zh: "通行证" },
	system_SevenChallenge: { en: "Seven-day challenge", zh: "七日挑战" },
	system_Rank: { en: "The Summer Fair", zh: "夏日集市" },
	system_Hangup: { en: "Coins while you sleep", zh: "睡觉也赚金币" },
} satisfies Texts;
