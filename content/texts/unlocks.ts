import type { Texts } from "../world";

/** What a locked thing waits for. {s}: a level of the campaign, a depth, a quest's number, a stat's level. */
export default {
	LevelUnlockTip: { en: "Opens at level {s}", zh: "到达{s}关后开放" },
	MineUnlockTip: { en: "Opens {s} rows down the mine", zh: "矿洞挖到第{s}层后开放" },
	TaskUnlockTip: { en: "Opens after quest {s}", zh: "完成第{s}个任务后开放" },
	DoubleShotUnlockTip: { en: "Opens at attack speed level {s}", zh: "攻速升到{s}级后开放" },
	TripleShotUnlockTip: { en: "Opens at double shot level {s}", zh: "二连击升到{s}级后开放" },
} satisfies Texts;
