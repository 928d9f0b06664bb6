/*
 * Holds the world's wallet items, places, studies, parade gifts, league medals and home signs as
 * plain lists, with names in English and Chinese beside a description of the picture. Nothing runs
 * here beyond building the arrays, and `Entry` is imported as a type only, so loading this module
 * pulls in no other. A key gets a prefix for its list before it serves as language id and icon
 * name, so it has to be unique within its own list only: `soup` yields both "research_soup" and
 * "boon_soup". Ids work alike, as 1 is the coin, the Hat Lamp and the Marching Song. An id isn't a
 * position: 20 sits at index 15 of `walletItems`.
 */
import type { Entry } from "./types";

/** Everything the wallet holds. Names and icons are "item_" + key. */
export const walletItems: readonly Entry[] = [
	{ id: 0, key: "money", en: "Money", zh: "现金", look: "green banknote with a candle in an oval" },
	{ id: 1, key: "coin", en: "Coins", zh: "金币", look: "thick gold coin stamped with a flame" },
	{ id: 2, key: "diamond", en: "Diamonds", zh: "钻石", look: "pink cut diamond with a white sparkle" },
	{ id: 3, key: "shard", en: "Glow Shard", zh: "微光碎片", look: "pale blue shard that glows from inside" },
	{
		id: 4,
		key: "gatekey",
		en: "Snuffer's Key",
		zh: "灭烛门钥匙",
		look: "brass key, its bow shaped like a candle snuffer",
	},
	{
		id: 5,
		key: "piggykey",
		en: "Piggy Key",
		zh: "金猪钥匙",
		look: "gold key, its bow a pig's snout with a curly tail",
	},
	{ id: 6, key: "hollowkey", en: "Hollow Key", zh: "幽洞钥匙", look: "grey stone key with a violet crystal" },
	{ id: 7, key: "forgekey", en: "Forge Key", zh: "熔炉钥匙", look: "black iron key, its teeth still glowing orange" },
	{ id: 8, key: "baton", en: "Parade Baton", zh: "游行指挥棒", look: "red baton with a gold ball and two ribbons" },
	{ id: 9, key: "keyring", en: "Bunch of Keys", zh: "一大串钥匙", look: "big iron ring with five different keys" },
	{ id: 10, key: "idea", en: "Bright Idea", zh: "灵光一闪", look: "yellow light bulb with a flame for a filament" },
	{ id: 11, key: "quirk", en: "Pinch of Quirk", zh: "脾气粉", look: "open paper twist with sparkling purple powder" },
	{ id: 12, key: "fork", en: "Dowsing Fork", zh: "寻宝叉", look: "forked hazel twig with a green leaf, trembling" },
	{ id: 13, key: "token", en: "Tin Tokens", zh: "铁皮币", look: "tin token with a square hole and a rocking horse" },
	{
		id: 14,
		key: "tincture",
		en: "Glow Tincture",
		zh: "微光试剂",
		look: "round flask of golden liquid with tiny stars",
	},
	{ id: 20, key: "shavings", en: "Silver Shavings", zh: "银屑", look: "curls of silver in a small heap" },
	{
		id: 21,
		key: "ticket",
		en: "Fair Ticket",
		zh: "集市门票",
		look: "red and white striped ticket with a star, torn edge",
	},
	{ id: 22, key: "cogs", en: "Cogs and Buttons", zh: "齿轮纽扣", look: "brass cog, a red button and a spring" },
	{ id: 24, key: "wildidea", en: "Wild Idea", zh: "奇思妙想", look: "violet light bulb that sprouts lightning" },
	{ id: 25, key: "spore", en: "Moonlit Spore", zh: "月光孢子", look: "round silver spore with a soft halo and a curl" },
	{ id: 99, key: "video", en: "Video", zh: "视频", look: "small stage with a red curtain and a white triangle" },
	{ id: 100, key: "cube", en: "Wax Cube", zh: "蜡矿块", look: "honey-coloured wax cube with a spark caught inside" },
	{ id: 101, key: "pickaxe", en: "Pickaxe", zh: "镐子", look: "steel pickaxe with a wooden handle" },
	{ id: 102, key: "drill", en: "Corkscrew Drill", zh: "螺旋钻", look: "giant corkscrew with a crank" },
	{ id: 103, key: "firecracker", en: "Fat Firecracker", zh: "大炮仗", look: "fat red firecracker with a lit fuse" },
	{ id: 200, key: "applause", en: "Applause", zh: "掌声", look: "two clapping hands with yellow strokes around them" },
	{ id: 201, key: "rosette", en: "Fair Ribbons", zh: "集市缎带", look: "blue rosette with a gold button" },
	{
		id: 1000,
		key: "stamp",
		en: "Travel Stamp",
		zh: "旅行印章",
		look: "purple ink stamp of a lantern, wooden stamp beside it",
	},
	{ id: 2000, key: "box", en: "Lucky Box", zh: "幸运盒", look: "small blue gift box with a white bow" },
	{ id: 2001, key: "bigbox", en: "Big Lucky Box", zh: "大幸运盒", look: "purple gift box with a gold bow" },
	{
		id: 2002,
		key: "hugebox",
		en: "Enormous Lucky Box",
		zh: "超大幸运盒",
		look: "towering red gift box with a gold bow, rays behind it",
	},
	{ id: 3001, key: "penny", en: "Moth Penny", zh: "蛾子便士", look: "square copper coin with a moth" },
	{ id: 3002, key: "shilling", en: "Stag Shilling", zh: "雄鹿先令", look: "six-sided silver coin with antlers" },
	{ id: 3003, key: "crown", en: "Moon Crown", zh: "月亮克朗", look: "round violet-gold coin with a crescent" },
	{ id: 5001, key: "purse", en: "Purse of Coins", zh: "一袋金币", look: "small leather purse, two coins beside it" },
	{ id: 5002, key: "sack", en: "Sack of Coins", zh: "一麻袋金币", look: "bulging sack of coins, tied with string" },
	{ id: 5003, key: "barrow", en: "Barrow of Coins", zh: "一车金币", look: "wheelbarrow heaped with gold coins" },
	{
		id: 5011,
		key: "satchel",
		en: "Toll Satchel",
		zh: "收租包",
		look: "postman's satchel with copper and silver coins peeping out",
	},
	{
		id: 5012,
		key: "strongbox",
		en: "Toll Strongbox",
		zh: "收租箱",
		look: "small iron strongbox, copper and silver coins on the lid",
	},
	{ id: 5013, key: "coach", en: "Toll Coach", zh: "收租马车", look: "tiny coach with a coin chest on its roof" },
];

/** Places that heroes look after. Names and pictures are "building_" + key. */
export interface BuildingEntry extends Entry {
	/** Whose kind of place it is: 1 forest, 2 waters, 3 sky, 4 mountain. */
	readonly home: 1 | 2 | 3 | 4;
	/** Where it stands on the island, from the middle, y up. */
	readonly at: readonly [x: number, y: number];
}

/**
 * Ids 4001 to 4008 don't occur in `walletItems`, so a number can't mean both a place and an item;
 * new places have to stay below 5001, where the purses of coins begin. `home` counts from 1 in the
 * order of `homes` below, so the matching sign is `homes[home - 1]`: the quarry has 4, which is
 * index 3, "mountain". Reordering `homes` would break that match. In `at` a minus means left of
 * the middle or below it: the loft at [-60, 330] stands 60 left and 330 up, while the pond at [50,
 * -790] is the lowest. Where y counts downwards, its sign has to be flipped.
 */
export const buildings: readonly BuildingEntry[] = [
	{
		id: 4001,
		key: "grove",
		en: "Beeswax Grove",
		zh: "蜂蜡林",
		home: 1,
		at: [-330, -700],
		look: "three hollow trees full of beehives, honey dripping, a little ladder",
	},
	{
		id: 4002,
		key: "pond",
		en: "Firefly Pond",
		zh: "萤火塘",
		home: 2,
		at: [50, -790],
		look: "round pond with lily pads, glowing jars on a jetty",
	},
	{
		id: 4003,
		key: "quarry",
		en: "Chimney Quarry",
		zh: "烟囱采石场",
		home: 4,
		at: [380, -600],
		look: "rock face with smoking chimneys and a wooden crane",
	},
	{
		id: 4004,
		key: "kitepost",
		en: "Kite Post",
		zh: "风筝邮局",
		home: 3,
		at: [310, -140],
		look: "tower on stilts, letters on kite strings",
	},
	{
		id: 4005,
		key: "inn",
		en: "Mushroom Inn",
		zh: "蘑菇旅店",
		home: 1,
		at: [-90, -270],
		look: "giant red mushroom with a door, lit windows and a sign",
	},
	{
		id: 4006,
		key: "mill",
		en: "Pearl Mill",
		zh: "珍珠水磨",
		home: 2,
		at: [-360, 40],
		look: "water mill made of a shell, pearls on the wheel",
	},
	{
		id: 4007,
		key: "loft",
		en: "Star Loft",
		zh: "摘星阁",
		home: 3,
		at: [-60, 330],
		look: "round tower above a cloud, telescope and nets for stars",
	},
	{
		id: 4008,
		key: "bathhouse",
		en: "Dragon Bathhouse",
		zh: "火龙澡堂",
		home: 4,
		at: [320, 400],
		look: "steaming bathhouse in a crater, a small dragon heats the kettle",
	},
];

/** What the mine's scholars study. Names and icons are "research_" + key. */
export const researches: readonly Entry[] = [
	{ id: 1, key: "hatlamp", en: "Hat Lamp", zh: "帽灯", look: "miner's hat with a candle on it" },
	{ id: 2, key: "whetstone", en: "Whetstone", zh: "磨刀石", look: "round whetstone with a crank, sparks" },
	{ id: 3, key: "canary", en: "Brave Canary", zh: "勇敢金丝雀", look: "canary with a tiny helmet" },
	{ id: 4, key: "rack", en: "Tool Rack", zh: "工具架", look: "wooden rack with three pickaxes" },
	{ id: 5, key: "sieve", en: "Fine Sieve", zh: "细筛子", look: "sieve with glowing crumbs" },
	{ id: 6, key: "soup", en: "Hot Soup", zh: "热汤", look: "bowl of soup, steam shaped like a heart" },
	{ id: 7, key: "abacus", en: "Fast Abacus", zh: "快手算盘", look: "abacus with flying beads" },
	{ id: 8, key: "pockets", en: "Deep Pockets", zh: "深口袋", look: "trouser pocket overflowing with coins" },
	{
		id: 9,
		key: "burningglass",
		en: "Burning Glass",
		zh: "聚光镜",
		look: "magnifying glass with a beam and a smoking dot",
	},
	{ id: 10, key: "school", en: "Night School", zh: "夜校", look: "blackboard with a star and a lit candle" },
	{ id: 11, key: "whistle", en: "Tin Whistle", zh: "铁哨子", look: "tin whistle with paw prints around it" },
	{ id: 12, key: "forge", en: "Coal Forge", zh: "煤火炉", look: "small forge with a glowing blade in it" },
	{ id: 13, key: "beams", en: "Oak Beams", zh: "橡木梁", look: "mine entrance propped by thick beams" },
	{ id: 14, key: "cart", en: "Rail Cart", zh: "轨道车", look: "mine cart full of pickaxes, speed lines" },
	{ id: 15, key: "alembic", en: "Alembic", zh: "蒸馏器", look: "copper still dripping blue light" },
	{ id: 16, key: "boltgun", en: "Boss Bolt", zh: "巨怪弩", look: "oversized crossbow with a horned target" },
	{ id: 17, key: "lodestone", en: "Cube Magnet", zh: "吸块磁铁", look: "horseshoe magnet with wax cubes flying to it" },
	{ id: 18, key: "library", en: "Library Below", zh: "地下图书馆", look: "bookshelf in a cave, lit by a glow-worm" },
	{ id: 19, key: "worksong", en: "Work Song", zh: "劳动号子", look: "three open mouths and dancing notes" },
	{ id: 20, key: "heart", en: "The Ember Below", zh: "地心余烬", look: "glowing heart of coal deep in cracked rock" },
];

/** Gifts of the crowd in the Long Parade. Names are "boon_" + key, pictures too, in the parade's own folder. */
export const boons: readonly Entry[] = [
	{ id: 1, key: "march", en: "Marching Song", zh: "进行曲", look: "brass trumpet with three notes" },
	{ id: 2, key: "soup", en: "Free Soup", zh: "免费热汤", look: "soup kettle on a cart, a ladle waving" },
	{ id: 3, key: "quickstep", en: "Quickstep", zh: "快步舞", look: "two dancing shoes with speed lines" },
	{ id: 4, key: "confetti", en: "Confetti", zh: "彩纸屑", look: "paper cone bursting with confetti" },
	{ id: 5, key: "crackers", en: "String of Crackers", zh: "一挂鞭炮", look: "string of red firecrackers going off" },
	{ id: 6, key: "plaster", en: "Sticking Plaster", zh: "创可贴", look: "crossed plasters with a small heart" },
	{ id: 7, key: "crowd", en: "Cheering Crowd", zh: "欢呼的人群", look: "row of little waving hands and hats" },
	{ id: 8, key: "drumroll", en: "Drum Roll", zh: "鼓点", look: "drum with blurred sticks" },
	{ id: 9, key: "torches", en: "Row of Torches", zh: "火把队", look: "three torches side by side" },
	{ id: 10, key: "stilts", en: "Stilts", zh: "高跷", look: "striped trousers on very long stilts" },
	{ id: 11, key: "tuba", en: "Big Tuba", zh: "大号", look: "golden tuba that blows a ring of air" },
	{ id: 12, key: "ember", en: "Ember Stone", zh: "余烬石", look: "red gem with a flame inside" },
	{ id: 13, key: "moss", en: "Moss Stone", zh: "苔藓石", look: "green gem with a leaf inside" },
	{ id: 14, key: "luck", en: "Lucky Stone", zh: "好运石", look: "rainbow opal with a four-leaved clover" },
	{ id: 15, key: "spite", en: "Spite Stone", zh: "赌气石", look: "dark red gem with a frown" },
	{ id: 16, key: "dream", en: "Dream Stone", zh: "做梦石", look: "violet gem with a sleeping star" },
	{ id: 17, key: "giant", en: "Giant's Stone", zh: "巨人石", look: "huge orange gem with a footprint" },
	{ id: 18, key: "copper", en: "Penny Stone", zh: "铜板石", look: "yellow gem with a coin inside" },
	{ id: 19, key: "hurry", en: "Hurry Stone", zh: "急性子石", look: "blue gem with a little clock" },
	{ id: 20, key: "clever", en: "Clever Stone", zh: "聪明石", look: "white pearl with spectacles" },
	{ id: 21, key: "polish", en: "Silver Polish", zh: "擦银粉", look: "tin of polish with a cloth and a gleaming ring" },
];

/** A picture that the code asks for by this very name; where the player reads a word for it, the name is that text's id too. */
export interface SignEntry {
	/**
	 * Complete as it stands, unlike the `key` of an `Entry`, which gets a prefix from `nameId`:
	 * the sign is plain "forest", while the grove becomes "building_grove". With no prefix to keep
	 * lists apart, the name has to differ from the other bare names used for the same purpose. To
	 * the compiler it is just a string, so a rename here that misses the code asking for it goes
	 * unnoticed until the picture is wanted. Signs carry no id either; besides the name, only the
	 * place in the list tells them apart. In `leagues` that place is the rank, from "heitie" at
	 * index 0 to "zuanshi" at index 4.
	 */
	readonly name: string;
	/**
	 * Optional, because a sign may be a picture without a word. Both lists below do fill it, so a
	 * missing text is a case that the type allows and the present data doesn't contain. Under
	 * strict checks, code that reads it through `SignEntry` gets `string | undefined` and has to
	 * decide what happens without a text. A sign can't go through `namesOf` as it is: that
	 * function wants entries with `id`, `key` and both texts, and the sign "sky" has neither id
	 * nor key. Its words have to be put under its bare name in another way, once both are known to
	 * be there.
	 */
	readonly en?: string;
	/**
	 * The type doesn't tie this to `en`: one may be set without the other and the compiler stays
	 * silent, though `Text` demands both languages. Whoever adds a sign with a word has to fill in
	 * the pair, or one language is left with nothing to read. Equal words are no clash, because
	 * texts are told apart by their id and not by their content: 钻石 is the top league here and
	 * also the diamonds in `walletItems`, under the ids "zuanshi" and "item_diamond".
	 */
	readonly zh?: string;
	/**
	 * Required even where the words are left out, since a picture is what makes a sign. It says
	 * what to draw and isn't one of the translated texts, so it needs one language only. Signs of
	 * a list should stay distinct by shape as well: in `leagues` bronze has one star and silver
	 * two. In `homes` each description starts with "white", and a new one has to as well: where a
	 * tint multiplies the colours of a picture, white takes on the tint exactly, while a red of
	 * (255, 0, 0) under a blue of (0, 0, 255) would turn black.
	 */
	readonly look: string;
}

/** Leagues of the Summer Fair, from the lowest up: medals in the folder "Rank". */
export const leagues: readonly SignEntry[] = [
	{ name: "heitie", en: "Iron", zh: "黑铁", look: "plain iron medal on a grey ribbon" },
	{ name: "qingtong", en: "Bronze", zh: "青铜", look: "bronze medal with one star, orange ribbon" },
	{ name: "baiyin", en: "Silver", zh: "白银", look: "silver medal with two stars, pale blue ribbon" },
	{ name: "huangjin", en: "Gold", zh: "黄金", look: "gold medal with laurels, red ribbon" },
	{ name: "zuanshi", en: "Diamond", zh: "钻石", look: "diamond in a gold setting with wings" },
];

/** Kinds of heroes and of the places they like, among the icons. White, because views tint them. */
export const homes: readonly SignEntry[] = [
	{ name: "forest", en: "Forest", zh: "森林", look: "white fir tree" },
	{ name: "waters", en: "Waters", zh: "水域", look: "white drop over a wave" },
	{ name: "sky", en: "Sky", zh: "天空", look: "white cloud with a wing" },
	{ name: "mountain", en: "Mountain", zh: "山岳", look: "white mountain peak" },
];
