/*
 * Builds one flat table out of two sources: names that come from the lists of the world, and
 * descriptions written here by hand. Wallet items and buildings get their names through namesOf,
 * with a word for the kind passed along; leagues and homes go through wordsOf, which takes the key
 * straight from the entry. All of it is put together once, when the module loads, and nothing is
 * kept between calls. A new entry in one of the lists therefore brings its name along by itself,
 * but its description has to be added here.
 */
import { buildings, homes, leagues, namesOf, type SignEntry, type Texts, walletItems } from "../world";

/** Signs with a word of their own go by their picture's name. */
function wordsOf(signs: readonly SignEntry[]): Texts {
	// Turns each sign into one entry and drops whatever else the sign carries. The defaults step
	// in only where a language is undefined, so both fields are present even for a sign that has
	// just a name. A sign { name: "x", en: "A", zh: "B" } becomes x: { en: "A", zh: "B" }. The key
	// gets no prefix, so names must be unique among all signs and must not match another key of
	// the table: with two signs of one name, the later one wins without an error.
	return Object.fromEntries(signs.map(({ name, en = "", zh = "" }) => [name, { en, zh }]));
}

/**
 * The order matters where keys meet, because a later entry replaces an earlier one: homes win over
 * leagues, and the sentences written below win over everything spread in above them. The
 * descriptions keep clear of this by ending in "_desc". Amounts in them, such as the 11, 35 and 80
 * cards of the boxes or the two, six and twelve hours of the coin bags, are plain words and not
 * blanks to be filled, so a change to such an amount elsewhere has to be repeated here, in both
 * languages.
 */
export default {
	...namesOf("item", walletItems),
	...namesOf("building", buildings),
	...wordsOf(leagues),
	...wordsOf(homes),

	item_money_desc: { en: "The kind you have outside Tumblewick.", zh: "外面的世界用的那种钱。" },
	item_coin_desc: {
		en: "Make Wick stronger, one level at a time. Enemies drop them, and pretend not to mind.",
		zh: "一级一级把小烛喂壮。敌人掉了钱，还假装不心疼。",
	},
	item_diamond_desc: {
		en: "Summon cards, hurry things along, impress people.",
		zh: "能召唤卡牌，能催人干活，还能撑场面。",
	},
	item_shard_desc: { en: "Heroes hold one to their ear and learn something.", zh: "英雄把它贴在耳边，就能长点见识。" },
	item_gatekey_desc: {
		en: "Opens Snuffer's Gate once. All his bosses wait behind it.",
		zh: "打开灭烛之门一次。门后排着他手下所有的头目。",
	},
	item_piggykey_desc: {
		en: "Opens the Piggy Vault once. Hit Clink until he rattles.",
		zh: "打开金猪宝库一次。把叮当敲到哗啦响为止。",
	},
	item_hollowkey_desc: {
		en: "Opens the Dark Hollow once. Dowsing Forks grow in there, don't ask why.",
		zh: "打开幽暗洞窟一次。寻宝叉长在里面，别问为什么。",
	},
	item_forgekey_desc: {
		en: "Opens Grumble's Forge once. He's always in. He's always cross.",
		zh: "打开咕隆熔炉一次。他总在家，也总在生气。",
	},
	item_baton_desc: {
		en: "Starts one Long Parade. Your heroes march, and a ring is made on the way.",
		zh: "指挥一场长长的游行。英雄列队出发，路上会打好一枚戒指。",
	},
	item_keyring_desc: {
		en: "One key each for the gate, the vault, the hollow, the forge and the parade.",
		zh: "灭烛门、金猪库、幽洞、熔炉和游行，各来一把。",
	},
	item_idea_desc: { en: "Spend it on mastery before you forget it.", zh: "趁没忘掉，赶紧点到专精里。" },
	item_quirk_desc: { en: "A pinch of this, and a hero has a new character trait.", zh: "撒一撮，英雄就换个脾气。" },
	item_fork_desc: {
		en: "It trembles near old things. Finds relics and wakes them up.",
		zh: "靠近老物件就会抖。能找到遗物，也能把它们叫醒。",
	},
	item_token_desc: {
		en: "For the toy machine. Ten tokens, one turn of the handle.",
		zh: "攒够十枚投进扭蛋机，拧一下，掉一个玩具。",
	},
	item_tincture_desc: {
		en: "Thirty drops and sixteen hours, and a hero takes shape.",
		zh: "三十滴，十六个钟头，就能调出一位英雄的影子。",
	},
	item_shavings_desc: {
		en: "What is left of a ring. Makes another ring shine.",
		zh: "拆戒指剩下的，正好把另一枚擦亮。",
	},
	item_ticket_desc: {
		en: "One round against the Fair's Champion. Applause included.",
		zh: "和集市擂主较量一回合，附赠掌声。",
	},
	item_cogs_desc: {
		en: "Old toys come apart into these. New toys like to eat them.",
		zh: "旧玩具拆出来的零碎，新玩具最爱吃。",
	},
	item_wildidea_desc: {
		en: "Only heroes who have broken through know what to do with it.",
		zh: "只有突破过的英雄才懂怎么用。",
	},
	item_spore_desc: { en: "Lets a hero grow past the end.", zh: "让到顶的英雄再往上长一截。" },
	item_video_desc: { en: "Watch one to the end.", zh: "从头看到尾就行。" },
	item_cube_desc: {
		en: "Light from the old days, neatly packed. Research runs on it.",
		zh: "旧时光里的亮，码得整整齐齐。研究全靠它。",
	},
	item_pickaxe_desc: { en: "One swing for soil, two for rock.", zh: "挖土一下，凿石头两下。" },
	item_drill_desc: { en: "Goes straight down and doesn't apologise.", zh: "一路往下钻，从不说抱歉。" },
	item_firecracker_desc: { en: "Put it down, step back, count the pieces.", zh: "放下，后退，数碎片。" },
	item_applause_desc: { en: "The louder it gets, the higher you stand at the fair.", zh: "掌声越响，名次越高。" },
	item_rosette_desc: { en: "The stalls at the fair take nothing else.", zh: "集市的摊位只认这个。" },
	item_stamp_desc: { en: "One more stamp in your pass. Full pages pay.", zh: "通行证上再盖一枚，盖满就有礼。" },
	item_box_desc: { en: "Holds 11 cards. Shake it, they like that.", zh: "里面有11张卡。摇一摇，它们喜欢。" },
	item_bigbox_desc: { en: "Holds 35 cards and a smell of glue.", zh: "里面有35张卡，还有一股胶水味。" },
	item_hugebox_desc: { en: "Holds 80 cards. Ask somebody to help you carry it.", zh: "里面有80张卡。找个人帮你抬。" },
	item_penny_desc: {
		en: "Copper from the groves and ponds. Buys small treasures and big hammers.",
		zh: "林子和水塘挣来的铜钱，买得起小珍宝和大锤子。",
	},
	item_shilling_desc: {
		en: "Silver with antlers. Better treasures ask for it.",
		zh: "带鹿角的银币，好一点的珍宝就要它。",
	},
	item_crown_desc: {
		en: "Minted at full moon only. The best treasures wait for it.",
		zh: "只在满月时铸造，最好的珍宝都在等它。",
	},
	item_purse_desc: { en: "Two hours of coins, earned without getting up.", zh: "躺着挣的两小时金币。" },
	item_sack_desc: { en: "Six hours of coins. Somebody else did the carrying.", zh: "六小时的金币，有人替你扛来了。" },
	item_barrow_desc: { en: "Twelve hours of coins, and you keep the barrow.", zh: "十二小时的金币，小车也归你。" },
	item_satchel_desc: { en: "Two hours of takings from all your places.", zh: "你名下所有地方两小时的进账。" },
	item_strongbox_desc: { en: "Six hours of takings from all your places.", zh: "你名下所有地方六小时的进账。" },
	item_coach_desc: {
		en: "Twelve hours of takings from all your places. The horses are on loan.",
		zh: "你名下所有地方十二小时的进账。马是借的。",
	},

	building_grove_desc: {
		en: "The bees hum in the dark to keep the wax warm. They only ask for somebody to hum along.",
		zh: "蜜蜂在黑暗里哼歌，好让蜂蜡不凉。它们只求有人跟着哼。",
	},
	building_pond_desc: {
		en: "The fireflies stayed when everybody left. Now they're for hire, by the jar.",
		zh: "大家都走了，萤火虫没走。如今按罐出租。",
	},
	building_quarry_desc: { en: "Why build chimneys when you can dig them up?", zh: "烟囱何必去砌，挖出来不就行了？" },
	building_kitepost_desc: {
		en: "Letters go up on a string and come down somewhere else. Usually.",
		zh: "信顺着风筝线上去，再从别处落下来。一般都能到。",
	},
	building_inn_desc: { en: "Soft beds, round rooms. Please don't eat the walls.", zh: "床软，屋圆。请勿啃墙。" },
	building_mill_desc: {
		en: "Grinds grumpy oysters until they laugh. The pearls are the laughter.",
		zh: "把生闷气的牡蛎磨到笑出声，珍珠就是笑声。",
	},
	building_loft_desc: { en: "Catches the stars that fall out of bed.", zh: "专接从床上掉下来的星星。" },
	building_bathhouse_desc: {
		en: "The dragon heats the water. The dragon is ticklish. Bring a towel.",
		zh: "火龙烧水，火龙怕痒。请自备毛巾。",
	},
} satisfies Texts;
