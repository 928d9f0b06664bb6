import type { Texts } from "../world";

/** The main screen: its menu, its panel, its settings. */
export default {
	menu_hero: { en: "Heroes", zh: "英雄" },
	menu_partner: { en: "Partners", zh: "伙伴" },
	menu_dungeon: { en: "Dungeons", zh: "副本" },
	menu_mine: { en: "Mine", zh: "矿洞" },
	menu_shop: { en: "Shop", zh: "商店" },

	stats_title: { en: "Training", zh: "训练" },
	title_quest: { en: "Quest", zh: "任务" },
	"Not enough Coins!": { en: "Not enough coins!", zh: "金币不够！" },

	// the first blank becomes a new line
	"AUTO ON": { en: "AUTO ON", zh: "自动 开" },
	"AUTO OFF": { en: "AUTO OFF", zh: "自动 关" },

	hud_settings: { en: "Settings", zh: "设置" },
	hud_mail: { en: "Mail", zh: "邮件" },
	hud_pass: { en: "Pass", zh: "通行证" },
	hud_challenge: { en: "7 Days", zh: "七日" },
	hud_ranking: { en: "Fair", zh: "集市" },
	hud_quests: { en: "Daily", zh: "每日" },
	hud_wheel: { en: "Wheel", zh: "转盘" },
	hud_album: { en: "Album", zh: "图鉴" },
	hud_blessing: { en: "Blessings", zh: "祝福" },
	hud_idle: { en: "Chest", zh: "宝箱" },
	hud_debug: { en: "Debug", zh: "调试" },

	chest_title: { en: "Caught it!", zh: "接住啦！" },
	chest_message: { en: "Somebody's lantern has flown off with this:", zh: "不知谁家的灯笼，带着这些飞走了：" },
	chest_cancel: { en: "Let it fly", zh: "放它走" },
	chest_watch: { en: "Open it", zh: "打开" },

	Update_Compensation_Title: { en: "For your patience", zh: "感谢你的耐心" },
	Update_Compensation_Content: {
		en: "A few of our lamps went out last time you were here. They're all lit again. Please take this.",
		zh: "上次你来的时候灭了几盏灯，现在全点亮了。请收下这个。",
	},
	Update_title: { en: "New candles!", zh: "换新蜡烛啦！" },
	Update_content: {
		en: "The game has a new version. You were here first, so this is for you.",
		zh: "游戏更新了。你是老朋友，这份是给你的。",
	},

	set_title: { en: "Settings", zh: "设置" },
	set_music: { en: "Music", zh: "音乐" },
	set_sound: { en: "Sounds", zh: "音效" },
	set_battery: { en: "Save battery", zh: "省电模式" },
	set_battery_remark: { en: "Half the frames, twice the patience", zh: "画面慢一点，电量多一点" },
	set_licences: { en: "Made with the help of …", zh: "鸣谢与许可" },
	// on channels where the host keeps the sound
	set_tips: { en: "The app around the game has a volume of its own.", zh: "音量也受外部应用控制。" },

	bless_title: { en: "Blessings", zh: "祝福" },
	bless_free: { en: "Free", zh: "免费" },
	bless_watch: { en: "Bless", zh: "祝福" },
	// follows a number at once
	minutes: { en: " minutes", zh: "分钟" },
	MaxLevel: { en: "MAX", zh: "满级" },
} satisfies Texts;
