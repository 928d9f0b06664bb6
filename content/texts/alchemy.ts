import type { Texts } from "../world";

/** The kitchen in which heroes are made, drop by drop. */
export default {
	alchemy_title: { en: "Alchemy", zh: "炼金术" },
	alchemy_coin_not_enough: { en: "Not enough Glow Tincture!", zh: "试剂不足!" },
	make_need_time_tip: { en: "Takes %{value} hours", zh: "需要%{value}小时" },
	making: { en: "%{value} is taking shape", zh: "%{value}正在成形" },
	alchemy_make: { en: "Brew", zh: "调制" },
	alchemy_change: { en: "Recipes", zh: "配方" },
	alchemy_confirm: { en: "Lift the lid!", zh: "揭开看看！" },
	alchemy_faster: { en: "-1 h", zh: "-1小时" },
	alchemy_free: { en: "Today's drops", zh: "今日试剂" },

	alchemy_heroes: { en: "Recipes", zh: "配方" },
	alchemy_finished: { en: "Finished", zh: "已完成" },
	alchemy_brewing: { en: "Brewing", zh: "调制中" },
	alchemy_select: { en: "Choose", zh: "选定" },

	alchemy_full_title: { en: "The bottle is nearly full", zh: "瓶子快满了" },
	alchemy_full: {
		en: "It holds 300 drops. Some of today's would spill. Take them anyway?",
		zh: "瓶子只装得下300滴，今天的会洒掉一些。还是要领吗？",
	},

	alchemy_help_title: { en: "How it works", zh: "怎么玩" },
	alchemy_help_1: {
		en: "Thirty drops of glow tincture and a long night bring a hero one step nearer.",
		zh: "三十滴微光试剂，加上一个长夜，英雄就又近了一步。",
	},
	alchemy_help_2: {
		en: "At 100% the hero steps out and joins you. Rare heroes take more nights.",
		zh: "到100%，英雄就会走出来加入你。越稀有，夜晚越多。",
	},
	alchemy_help_3: {
		en: "Every morning at eight there are free drops. More heroes, more drops.",
		zh: "每天早上八点有免费试剂。英雄越多，试剂越多。",
	},
	alchemy_help_4: {
		en: "Drops to spare? The shelf below takes them for all sorts of things.",
		zh: "试剂有富余？下面货架上什么都能换。",
	},

	alchemy_shop: { en: "The shelf", zh: "货架" },
	alchemy_fresh: { en: "New goods", zh: "换一批" },
	alchemy_fresh_none: { en: "No more new goods today.", zh: "刷新次数已用完" },
	alchemy_sold: { en: "Sold", zh: "已售" },
} satisfies Texts;
