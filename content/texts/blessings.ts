/*
 * Pairs each blessing's name with a sentence on what it does, in English and Chinese; the key of
 * the sentence is the name's key plus "_desc".
 */
import type { Texts } from "../world";

export default {
	bless_1: { en: "Golden Drip", zh: "滴金" },
	bless_1_desc: {
		en: "More coins from enemies. Check their pockets!",
		zh: "敌人掉更多金币。反正他们也花不完。",
	},
	bless_2: { en: "High Flame", zh: "烈焰高涨" },
	bless_2_desc: {
		en: "More attack. Everything you swing burns a little brighter.",
		zh: "攻击力更高。挥什么都烧得更旺。",
	},
	bless_3: { en: "Quick Wick", zh: "快芯" },
	bless_3_desc: { en: "The pace of your skills. Mind your sleeves!", zh: "技能冷却的速度。小心袖子也着了。" },
} satisfies Texts;
