/*
 * Joins seven generated day labels with handwritten lines for the presents, the challenge, the
 * wheel and the mail. The labels are finished strings once the module has loaded, while %{count}
 * stays in its sentence as a blank, spelt alike in both languages.
 */
import type { Texts } from "../world";

/**
 * Each number gives one key and its label: 3 becomes day_3 with "Day 3" and "第3天".
 */
const days = [1, 2, 3, 4, 5, 6, 7];

/** Presents that come with the days. */
export default {
	...Object.fromEntries(days.map((day) => [`day_${day}`, { en: `Day ${day}`, zh: `第${day}天` }])),

	sign_title: { en: "Seven mornings", zh: "七个早晨" },
	sign_hint: { en: "One lantern, one present, every day you visit.", zh: "一盏灯笼，一份礼物，天天来天天有。" },
	sign_claim: { en: "Open!", zh: "打开！" },

	// before the days for which rewards can still be taken
	challenge_open: { en: "Open for", zh: "还开放" },
	challenge_done: { en: "Quests", zh: "任务" },
	challenge_claim_all: { en: "Claim all", zh: "一键领取" },
	NewTaskEveryDay: { en: "Tam drums up new quests every morning.", zh: "咚咚每天早上都会敲出新任务。" },

	wheel_spin: { en: "Spin!", zh: "转起来！" },
	wheel_left: { en: "Spins left today: %{count}", zh: "今天还能转%{count}次" },
	wheel_over: { en: "The wheel is dizzy. Come back tomorrow!", zh: "转盘转晕了，明天再来吧！" },

	mail_open: { en: "Take it", zh: "收下" },
	mail_open_all: { en: "Take all", zh: "全部收下" },
	mail_delete: { en: "Throw gifts away", zh: "扔掉未领礼物" },
	mail_empty: {
		en: "No letters yet. The postman is on his way. He is a snail.",
		zh: "还没有信。邮差在路上了，他是只蜗牛。",
	},
} satisfies Texts;
