import type { Texts } from "../world";

export default {
	bless_1: { en: "Golden Drip", zh: "滴金" },
	bless_1_desc: {
		en: "Enemies find more coins in their pockets. You find them next.",
		zh: "敌人兜里的金币变多了，很快就归你了。",
	},
	bless_2: { en: "High Flame", zh: "烈焰高涨" },
	bless_2_desc: { en: "Everything you swing burns a little brighter.", zh: "不管你挥什么，都烧得更旺一点。" },
	bless_3: { en: "Quick Wick", zh: "快芯" },
	bless_3_desc: { en: "Skills catch fire sooner. So do sleeves.", zh: "技能转得飞快，小心袖子也着了。" },
} satisfies Texts;
