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
	lost_follow: { en: "Follow the hand", zh: "跟着小手走" },
	lost_shop: { en: "Look round the shop", zh: "去商店转转" },
	lost_bless: { en: "Ask for a blessing", zh: "求个祝福" },
	lost_gate: { en: "Win some diamonds", zh: "去副本赢钻石" },
	lost_go: { en: "Go", zh: "前往" },
} satisfies Texts;
