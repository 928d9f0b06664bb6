/*
 * Names the collections in English and Chinese, in one flat table of plain literals with no logic
 * and no state. The blank lines only set groups apart for the reader: every entry sits at the same
 * level, so a key has to be unique across all the groups.
 */
import type { Texts } from "../world";

/**
 * The check at the end tests the shape of each entry but keeps the exact keys in the exported
 * type, which an annotation with a wider type would lose.
 */
export default {
	collection_kitchen: { en: "Kitchen Brigade", zh: "厨房小队" },
	collection_camping: { en: "Camping Trip", zh: "露营去" },
	collection_firstday: { en: "First Day Out", zh: "出门头一天" },
	collection_nightshift: { en: "Night Shift", zh: "夜班行头" },
	collection_overgrown: { en: "Overgrown", zh: "长草了" },
	collection_jingling: { en: "All That Jingles", zh: "叮叮当当" },
	collection_coldfeet: { en: "Cold Feet", zh: "手脚冰凉" },
	collection_lightson: { en: "Lights On", zh: "开灯啦" },
	collection_dustywings: { en: "Dusty Wings", zh: "一身蛾粉" },
	collection_woundup: { en: "All Wound Up", zh: "上紧发条" },
	collection_morning: { en: "Good Morning", zh: "早上好" },

	collection_handy: { en: "Whatever Is Handy", zh: "抄起啥扔啥" },
	collection_brigade: { en: "The Stub Brigade", zh: "蜡墩大队" },
	collection_weather: { en: "Terrible Weather", zh: "鬼天气" },
	collection_playingwithfire: { en: "Playing with Fire", zh: "玩火" },
	collection_strangers: { en: "Strange Company", zh: "怪朋友" },
	collection_toolbox: { en: "Blunt and Sharp", zh: "一钝一快" },
	collection_skywards: { en: "Look Up!", zh: "快看天上！" },

	collection_campfire: { en: "Round the Campfire", zh: "围着篝火" },
	collection_furclub: { en: "The Fur Club", zh: "毛茸茸俱乐部" },
	collection_swimmers: { en: "Swimming Lessons", zh: "游泳班" },
	collection_market: { en: "Market Day", zh: "赶集日" },
	collection_slowfood: { en: "No Hurry at All", zh: "不着急" },
	collection_moonlight: { en: "Moonlight Walk", zh: "月下散步" },
} satisfies Texts;
