import { enemies, namesOf, type Texts } from "../world";

/** Titles, banners and good advice between the fights. */
export default {
	...namesOf(
		"enemy",
		enemies.filter(({ role }) => role === "boss" || role === "henchman"),
	),
	"BOSS RUSH": { en: "Snuffer's Gate", zh: "灭烛之门" },
	"GOLD RUSH": { en: "The Piggy Vault", zh: "金猪宝库" },
	cave_Rush: { en: "The Dark Hollow", zh: "幽暗洞窟" },
	level_loop: { en: "Lap after lap", zh: "原地绕圈" },
	level_boss: { en: "Boss!", zh: "挑战首领" },
	"Watch an ad and get tickets": {
		en: "No keys left. Watch a short film, and somebody will let you in round the back.",
		zh: "钥匙用完了。看段视频，有人从后门放你进去。",
	},
	"Can't enter the dungeon anymore": {
		en: "Closed for today. New keys come at eight in the morning.",
		zh: "今天打烊了。明早八点发新钥匙。",
	},
	Jump_Unlock_System: { en: "Not open yet. Keep walking!", zh: "还没开放，继续往前走！" },
	lost_title: { en: "Blown out?", zh: "被吹灭了？" },
	lost_message: { en: "Wicks can be relit. A little more wax will help:", zh: "灯芯灭了能再点。先添点蜡：" },
	lost_train: { en: "Train for a few coins", zh: "花金币训练" },
	lost_shop: { en: "Look round the shop", zh: "去商店转转" },
	lost_bless: { en: "Ask for a blessing", zh: "求个祝福" },
	lost_gate: { en: "Win some diamonds", zh: "去副本赢钻石" },
	lost_why_shop: {
		en: "You have %{count} diamonds. They buy you a lot of help!",
		zh: "你还有%{count}颗钻石，能换来不少帮手！",
	},
	lost_why_slot: {
		en: "You have a skill to spare, and a slot for it. Tap the plus!",
		zh: "你有闲着的技能，也有空位。点那个加号！",
	},
	lost_why_hero: {
		en: "Your heroes are ready for more. Level them up under Heroes!",
		zh: "你的英雄可以升级了，去“英雄”页看看吧！",
	},
	lost_why_bless: {
		en: "No blessing burns for you right now. They're strong!",
		zh: "现在没有祝福在为你燃烧，它们可厉害了！",
	},
	lost_why_gate: {
		en: "Keys for the gate: %{count}. Diamonds lie behind it!",
		zh: "%{count}把钥匙正等着开门，门后全是钻石！",
	},
	lost_why_forgotten: {
		en: "You forgot to train something. The finger shows you what!",
		zh: "有一项能力你忘了练，手指会指给你看！",
	},
	lost_why_train: { en: "You have the coins to hit harder. Go on!", zh: "你的金币够再练一招，练吧！" },
	lost_go: { en: "Go", zh: "前往" },
} satisfies Texts;
