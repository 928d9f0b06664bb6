import type { Texts } from "../world";

/** The page of dungeons, what each is about, and what is said around its fights. */
export default {
	dungeon_title: { en: "Dungeons", zh: "副本" },
	// %{difficulty}: how hard it is, from 1
	dungeon_difficulty: { en: "Level %{difficulty}", zh: "难度%{difficulty}" },
	dungeon_too_hard: { en: "Still too hard? Tap the arrow for an easier one.", zh: "还太难？点箭头，换个容易点的。" },
	dungeon_enter: { en: "Enter", zh: "进入" },
	dungeon_reward: { en: "Victory!", zh: "胜利！" },
	dungeon_receive: { en: "Mine!", zh: "归我了！" },
	dungeon_leave: { en: "Run away", zh: "逃跑" },
	dungeon_leave_hint: { en: "Run, and you keep the key.", zh: "逃跑不费钥匙。" },
	rank_leave_hint: { en: "Run, and you keep the ticket.", zh: "逃跑不费门票。" },

	boss_rush_desc: {
		en: "Eight bosses, one minute. Bring them all down before the last torch goes out, and the diamonds are yours.",
		zh: "八位首领，一分钟。火把燃尽前全部打倒，钻石就归你。",
	},
	gold_rush_desc: {
		en: "Clink has swallowed the town's savings. Crack him within forty seconds, and he coughs it all up. If he holds out, he keeps every coin.",
		zh: "叮当吞了全镇的积蓄。四十秒内敲开它，金币全吐出来；敲不开，一枚也不给。",
	},
	DwarvenKing: { en: "Grumble's Forge", zh: "咕隆熔炉" },
	snow_monster_desc: {
		en: "Nobody fells King Grumble. But he loves a good thrashing, and pays for every blow in cards and quirk.",
		zh: "没人打得倒咕隆王。可他就爱挨揍，挨得越狠，卡片和脾气粉给得越多。",
	},
	cave_Rush_desc: {
		en: "Something lives in there, and it has friends. Clear five caves in forty seconds and keep the forks that relic hunters dig with.",
		zh: "洞里住着东西，还带着朋友。四十秒清空五个洞窟，拿走挖遗物用的叉子。",
	},
	legion_Rush: { en: "The Long Parade", zh: "长长的游行" },
	legion_Rush_desc: {
		en: "All your heroes march together. Before every wave the crowd gives you something, and out of all that comes a ring.",
		zh: "全体英雄一起上街。每一波前观众送上礼物，礼物会铸成一枚戒指。",
	},

	// {s}: the highest damage of one fight
	HighestRecord: { en: "Best fight: {s}", zh: "最高伤害：{s}" },
	king_title: { en: "He loved it!", zh: "国王很满意！" },
	// before the highest damage of one fight
	king_record: { en: "Your best fight", zh: "最高伤害" },

	keys_title: { en: "Keys", zh: "钥匙" },
	boss_level_tooltip_desc: {
		en: "Every dungeon has keys of its own. New ones come every morning at eight; a lost fight costs none.",
		zh: "每个副本都有自己的钥匙，每天早上八点发新的。打输了不扣钥匙。",
	},
} satisfies Texts;
