/*
 * Holds the English and Chinese words for rolling traits: the five kinds, the labels, and the
 * warning before an unlocked trait of grade S or better is rolled away.
 */
import type { Texts } from "../world";

/**
 * `satisfies` checks the shape of the entries while the exported type keeps their exact keys.
 */
export default {
	// the kinds
	Wick: { en: "Wick", zh: "灯芯" },
	Wax: { en: "Wax", zh: "蜡" },
	Oil: { en: "Oil", zh: "灯油" },
	Tinder: { en: "Tinder", zh: "火绒" },
	Glass: { en: "Glass", zh: "琉璃" },

	trait_roll: { en: "Roll", zh: "重置特性" },
	trait_sets: { en: "Sets", zh: "套装效果" },
	trait_rules: { en: "All traits", zh: "特性一览" },
	"Acquisition probability by grade": { en: "How often each grade turns up", zh: "各等级获得概率" },
	Empty: { en: "Nothing here yet", zh: "空" },
	"Not enough Trait": { en: "You are out of Quirk.", zh: "脾气粉用完了。" },
	"trait change tips": {
		en: "One of your unlocked slots holds a trait of grade S or better. Roll it away?",
		zh: "未锁定的特性中有S级以上的稀有特性，确定要重置吗？",
	},
} satisfies Texts;
