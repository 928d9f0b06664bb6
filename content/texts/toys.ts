/*
 * Builds the English and Chinese texts of the toy box. The names come from the toys table, so they
 * are written down in one place, and the fixed titles, hints and buttons follow them.
 */
import { type Texts, toys } from "../world";

/**
 * Each row of the table gives one entry: toy_wick becomes "Wooden Sword" and "小木剑", without its
 * id, hero or look. The fixed texts come after the spread and would win on an equal key, so a toy
 * can't be called toy_new, for instance.
 */
export default {
	// toys carry their prefix in the key already
	...Object.fromEntries(toys.map(({ key, en, zh }) => [key, { en, zh }])),

	toy_title: { en: "Toy box", zh: "玩具箱" },
	toy_none: { en: "Not a single toy yet. The shop has some.", zh: "一个玩具也没有，去商店看看吧。" },
	toy_most: { en: "To the max", zh: "一键强化" },
	toy_by_hero: { en: "By hero", zh: "按英雄" },
	toy_by_level: { en: "By level", zh: "按等级" },
	toy_by_quality: { en: "By quality", zh: "按品质" },
	// {value}: the name of a quality, in its colour
	reach_to_unlock: { en: "Unlocks at %{value}", zh: "达到%{value}后解锁" },

	toy_merge_title: { en: "Merge toys", zh: "合成玩具" },
	toy_merge_hint: {
		en: "Choose a toy to upgrade, then others of its quality to build it from.",
		zh: "先选择要升阶的玩具，再选择同品质的玩具作为材料。",
	},
	toy_merge_needs: { en: "A merge takes %{count} toys of one quality.", zh: "合成需要%{count}个同品质的玩具。" },
	toy_source: { en: "Upgrade", zh: "升阶" },
	toy_material: { en: "Material", zh: "材料" },
	toy_skill: { en: "Skill damage", zh: "技能伤害" },
	toy_levels: { en: "Highest level", zh: "等级上限" },
	toy_new_gift: { en: "And it unlocks a new bonus!", zh: "还会解锁一条新属性！" },
	toy_selected: { en: "This one?", zh: "选它吗？" },
	toy_choose: { en: "Yes, this one", zh: "就选它" },
	不可升阶: { en: "It can't get any better.", zh: "已是最高品质" },
	toy_new: { en: "Better than new!", zh: "焕然一新！" },
	toy_close: { en: "Tap to continue", zh: "点击继续" },
} satisfies Texts;
