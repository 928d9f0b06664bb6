/*
 * Gives the rings their names and the ring box its words, from choosing a ring to salvaging one or
 * many.
 */
import { namesOf, rings, type Texts } from "../world";

/**
 * The names are spread first, so an entry below would win if it had the same key. Keys such as
 * Ring_BreaktTips_01 are spelled that way on purpose of lookup: keep them.
 */
export default {
	...namesOf("ring", rings),

	ring_title: { en: "Ring box", zh: "戒指盒" },
	ring_health: { en: "Health", zh: "生命" },
	ring_choose: { en: "Tap a ring to look at it.", zh: "点一枚戒指看看。" },
	ring_none: { en: "No rings yet. The Long Parade makes them.", zh: "还没有戒指，去参加长长的游行吧。" },
	ring_salvage: { en: "Salvage", zh: "分解" },
	ring_worn: { en: "Take it off first.", zh: "先把它摘下来。" },
	ring_salvage_many: { en: "Salvage many", zh: "批量分解" },
	ring_choose_all: { en: "Choose all", zh: "全选" },
	ring_nothing_spare: { en: "There is no ring to spare.", zh: "没有可以分解的戒指。" },
	// after the name of a skill
	"Skill Damage": { en: " damage", zh: "伤害" },
	"Skill Effect": { en: " effect", zh: "效果" },
	// before how many
	Ring_Break_02: { en: "Chosen", zh: "已选" },
	Ring_BreaktTips_01: { en: "Salvage?", zh: "分解戒指" },
	Ring_BreaktTips_02: {
		en: "Gone for good. You keep %{count} silver shavings.",
		zh: "戒指会永久消失，留下%{count}份银屑。",
	},
} satisfies Texts;
