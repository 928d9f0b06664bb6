/*
 * Lists what players can collect besides gear: relics, treasures, rings and toys, as plain tables
 * that nothing here changes. The rows refer to other things by number. A relic or treasure names
 * its type by its place in the list of types above its table, a ring names a skill, and a toy
 * names a hero. The compiler sees ordinary numbers in these places, so a wrong one goes unnoticed
 * until something looks it up. Names and looks sit in the same rows, and the text files take their
 * wording from here.
 */
import type { Entry } from "./types";

/**
 * The type counts from 1, so its name is found at `relicTypes[type - 1]`: a relic of type 3
 * belongs to "Workshop", at index 2. A 0 or an 8 would compile and find no name.
 */
export interface RelicEntry extends Entry {
	/** 1 to 7; four of each. */
	readonly type: number;
}

/**
 * The order carries the meaning, since relics know their type only by its position. A new type
 * belongs at the end; put in front of "Garden", it would turn the watering can and its three
 * neighbours into something else.
 */
export const relicTypes = [
	{ en: "Hearth", zh: "炉边" },
	{ en: "Garden", zh: "花园" },
	{ en: "Workshop", zh: "工坊" },
	{ en: "Belfry", zh: "钟楼" },
	{ en: "Cellar", zh: "地窖" },
	{ en: "Observatory", zh: "观星台" },
	{ en: "Throne", zh: "王座" },
] as const;

/**
 * Ids run from 1 to 28 without a gap, four in a row to each type, so the type is also the id
 * divided by 4 and rounded up: 16 gives 4, and 17 gives 5. A relic added in the middle would break
 * this pattern, and renumbering the rest would make known ids mean other relics.
 */
export const relics: readonly RelicEntry[] = [
	{ id: 1, key: "tinderbox", en: "Tinderbox", zh: "火绒盒", type: 1, look: "tin box with sparks" },
	{ id: 2, key: "kettle", en: "Whistling Kettle", zh: "哨音水壶", type: 1, look: "copper kettle with steam" },
	{ id: 3, key: "slippers", en: "Warm Slippers", zh: "暖和拖鞋", type: 1, look: "red felt slippers" },
	{ id: 4, key: "bellows", en: "Old Bellows", zh: "旧风箱", type: 1, look: "leather bellows" },
	{ id: 5, key: "wateringcan", en: "Dented Can", zh: "瘪水壶", type: 2, look: "watering can with a sprout" },
	{ id: 6, key: "gnome", en: "Garden Gnome", zh: "花园地精", type: 2, look: "tiny gnome with a lantern" },
	{ id: 7, key: "sunflower", en: "Never-Wilt", zh: "不谢花", type: 2, look: "sunflower in a pot" },
	{ id: 8, key: "beehive", en: "Humming Hive", zh: "嗡嗡蜂巢", type: 2, look: "straw hive with a bee" },
	{ id: 9, key: "anvil", en: "Pocket Anvil", zh: "口袋铁砧", type: 3, look: "small anvil" },
	{ id: 10, key: "goggles", en: "Brass Goggles", zh: "黄铜护目镜", type: 3, look: "round goggles" },
	{ id: 11, key: "windupmouse", en: "Wind-up Mouse", zh: "发条老鼠", type: 3, look: "tin mouse with a key" },
	{ id: 12, key: "magnet", en: "Lodestone", zh: "磁石", type: 3, look: "red horseshoe magnet" },
	{ id: 13, key: "handbell", en: "Dinner Bell", zh: "开饭铃", type: 4, look: "hand bell" },
	{ id: 14, key: "hourglass", en: "Sandglass", zh: "沙漏", type: 4, look: "hourglass" },
	{ id: 15, key: "weathercock", en: "Weathercock", zh: "风向鸡", type: 4, look: "golden rooster on a vane" },
	{
		id: 16,
		key: "gargoyle",
		en: "Shy Gargoyle",
		zh: "害羞石像鬼",
		type: 4,
		look: "little stone gargoyle hiding its face",
	},
	{ id: 17, key: "cheese", en: "Moon Cheese", zh: "月亮奶酪", type: 5, look: "round cheese with holes" },
	{ id: 18, key: "skeletonkey", en: "Skeleton Key", zh: "骨头钥匙", type: 5, look: "key with a skull" },
	{ id: 19, key: "jampot", en: "Glowing Jam", zh: "发光果酱", type: 5, look: "jar of glowing jam" },
	{ id: 20, key: "spider", en: "Lucky Spider", zh: "幸运蜘蛛", type: 5, look: "smiling spider on a thread" },
	{ id: 21, key: "telescope", en: "Spyglass", zh: "望远镜", type: 6, look: "brass telescope" },
	{ id: 22, key: "starchart", en: "Star Chart", zh: "星图", type: 6, look: "rolled night-blue map" },
	{ id: 23, key: "meteorite", en: "Warm Meteorite", zh: "温热陨石", type: 6, look: "glowing pitted stone" },
	{ id: 24, key: "orrery", en: "Tiny Orrery", zh: "小小天象仪", type: 6, look: "rings and planets" },
	{ id: 25, key: "crown", en: "Paper Crown", zh: "纸王冠", type: 7, look: "yellow paper crown" },
	{ id: 26, key: "signet", en: "Wax Seal", zh: "火漆印", type: 7, look: "seal stamp and red wax" },
	{ id: 27, key: "goblet", en: "Cracked Goblet", zh: "裂口圣杯", type: 7, look: "gold goblet with a crack" },
	{
		id: 28,
		key: "lastcandle",
		en: "The Last Candle",
		zh: "最后的蜡烛",
		type: 7,
		look: "white candle with a golden halo",
	},
];

/**
 * It has the same fields as RelicEntry, and TypeScript compares shapes, so a relic would be
 * accepted wherever a treasure is expected. The type again counts from 1 but points into
 * treasureTypes: type 3 means "Masks" here and "Workshop" for a relic.
 */
export interface TreasureEntry extends Entry {
	/** 1 to 6; four of each. */
	readonly type: number;
}

/**
 * Besides naming the types, the order decides the text keys: content/texts/treasures.ts numbers
 * them from 1, so "Lamps" at index 3 becomes treasure_type_4. Swapping two entries changes both
 * the keys and the type of the treasures that point here.
 */
export const treasureTypes = [
	{ en: "Paintings", zh: "画作" },
	{ en: "Instruments", zh: "乐器" },
	{ en: "Masks", zh: "面具" },
	{ en: "Lamps", zh: "灯盏" },
	{ en: "Books", zh: "典籍" },
	{ en: "Statues", zh: "雕像" },
] as const;

/**
 * An id is the type times 100 plus a number from 1 to 4: 304 is the fourth of type 3, the Moth
 * Mask. The key matters outside this table too. Each treasure has a sentence in
 * content/texts/treasures.ts, such as treasure_bust_desc for "bust", and that one is written by
 * hand, so a renamed key leaves its sentence behind under the old name.
 */
export const treasures: readonly TreasureEntry[] = [
	{ id: 101, key: "landscape", en: "Meadow at Noon", zh: "正午草甸", type: 1, look: "small framed landscape" },
	{ id: 102, key: "portrait", en: "The Smirking Duke", zh: "偷笑公爵", type: 1, look: "framed portrait" },
	{ id: 103, key: "stilllife", en: "Still Life with Pie", zh: "馅饼静物", type: 1, look: "framed pie" },
	{
		id: 104,
		key: "nightscape",
		en: "Night without Stars",
		zh: "无星之夜",
		type: 1,
		look: "framed black square with one light",
	},
	{ id: 201, key: "fiddle", en: "Cricket's Fiddle", zh: "蟋蟀提琴", type: 2, look: "small fiddle" },
	{ id: 202, key: "horn", en: "Foghorn", zh: "雾号", type: 2, look: "curled horn" },
	{ id: 203, key: "drum", en: "Marching Drum", zh: "行军鼓", type: 2, look: "striped drum" },
	{ id: 204, key: "harp", en: "Spider Harp", zh: "蛛丝竖琴", type: 2, look: "harp with a web" },
	{ id: 301, key: "foxmask", en: "Fox Mask", zh: "狐狸面具", type: 3, look: "white and red fox mask" },
	{ id: 302, key: "sunmask", en: "Sun Mask", zh: "太阳面具", type: 3, look: "golden sun face" },
	{ id: 303, key: "grumpymask", en: "Grumpy Mask", zh: "生气面具", type: 3, look: "red horned mask" },
	{ id: 304, key: "mothmask", en: "Moth Mask", zh: "蛾子面具", type: 3, look: "purple wing mask" },
	{ id: 401, key: "oillamp", en: "Oil Lamp", zh: "油灯", type: 4, look: "brass oil lamp" },
	{ id: 402, key: "lampion", en: "Paper Lampion", zh: "纸灯笼", type: 4, look: "red lampion" },
	{ id: 403, key: "stormlamp", en: "Storm Lantern", zh: "防风灯", type: 4, look: "blue storm lantern" },
	{ id: 404, key: "chandelier", en: "Fallen Chandelier", zh: "坠落吊灯", type: 4, look: "crystal chandelier" },
	{ id: 501, key: "cookbook", en: "Burnt Cookbook", zh: "烧焦菜谱", type: 5, look: "charred book with a spoon" },
	{ id: 502, key: "atlas", en: "Atlas of Alleys", zh: "小巷地图册", type: 5, look: "green atlas" },
	{ id: 503, key: "grimoire", en: "Biting Grimoire", zh: "咬人魔典", type: 5, look: "book with teeth" },
	{ id: 504, key: "almanac", en: "Wick Almanac", zh: "烛芯年鉴", type: 5, look: "gold book with a flame bookmark" },
	{ id: 601, key: "frogstatue", en: "Jade Frog", zh: "翡翠蛙", type: 6, look: "jade frog" },
	{ id: 602, key: "bust", en: "Noseless Bust", zh: "无鼻胸像", type: 6, look: "marble bust without a nose" },
	{ id: 603, key: "knightstatue", en: "Tin Knight", zh: "锡骑士", type: 6, look: "tin knight" },
	{ id: 604, key: "lionstatue", en: "Sleeping Lion", zh: "睡狮", type: 6, look: "golden sleeping lion" },
];

/**
 * Each ring strengthens one skill, and no two rings in the table share one. The skill can't be
 * worked out from the ring's id or quality: rings 2301 and 2302 both have quality 3, but their
 * skills are 22103 and 23101.
 */
export interface RingEntry extends Entry {
	/**
	 * From 2 to 7 in the table, and repeated in the id as its hundreds: 2403 has quality 4 and is
	 * the third of that quality. The rows rise by quality, and a new ring must not be put in front
	 * of the first, which has a role of its own.
	 */
	readonly quality: number;
	/** The skill it strengthens. */
	readonly skill: number;
}

/** The first one stands for a ring that the player doesn't own yet. */
export const rings: readonly RingEntry[] = [
	{
		id: 2201,
		key: "stompring",
		en: "Stub's Band",
		zh: "蜡墩指环",
		quality: 2,
		skill: 21103,
		look: "tin ring with a candle stub",
	},
	{
		id: 2202,
		key: "matchring",
		en: "Match Ring",
		zh: "火柴指环",
		quality: 2,
		skill: 22102,
		look: "wooden ring with a match head",
	},
	{
		id: 2301,
		key: "thunderring",
		en: "Thunder Ring",
		zh: "雷鸣指环",
		quality: 3,
		skill: 22103,
		look: "blue ring with a bolt",
	},
	{
		id: 2302,
		key: "hammerring",
		en: "Smith's Ring",
		zh: "铁匠指环",
		quality: 3,
		skill: 23101,
		look: "iron ring with a hammer",
	},
	{
		id: 2401,
		key: "corkring",
		en: "Cork Ring",
		zh: "软木指环",
		quality: 4,
		skill: 23102,
		look: "cork ring with a target",
	},
	{ id: 2402, key: "rockring", en: "Pebble Ring", zh: "石子指环", quality: 4, skill: 24101, look: "stone ring" },
	{
		id: 2403,
		key: "bombring",
		en: "Short Fuse",
		zh: "短引信",
		quality: 4,
		skill: 24102,
		look: "black pearl with a fuse",
	},
	{ id: 2501, key: "fieldring", en: "Ember Ring", zh: "余烬指环", quality: 5, skill: 25101, look: "ring of embers" },
	{ id: 2502, key: "eyering", en: "Watchful Ring", zh: "凝视指环", quality: 5, skill: 25102, look: "ring with an eye" },
	{
		id: 2601,
		key: "cutring",
		en: "Razor Ring",
		zh: "利刃指环",
		quality: 6,
		skill: 26101,
		look: "silver ring of blades",
	},
	{
		id: 2602,
		key: "snowring",
		en: "Snow Ring",
		zh: "雪花指环",
		quality: 6,
		skill: 26102,
		look: "ice ring with a snowflake",
	},
	{
		id: 2603,
		key: "lampring",
		en: "Genie Ring",
		zh: "灯灵指环",
		quality: 6,
		skill: 26103,
		look: "purple ring with a lamp",
	},
	{
		id: 2701,
		key: "sunring",
		en: "Ring of Dawn",
		zh: "黎明指环",
		quality: 7,
		skill: 27101,
		look: "golden ring with a sun",
	},
	{
		id: 2702,
		key: "phoenixring",
		en: "Phoenix Ring",
		zh: "凤凰指环",
		quality: 7,
		skill: 27103,
		look: "red-gold ring with wings",
	},
];

/**
 * One row stands for six ids, which is why there is no quality here as there is in RingEntry. It
 * follows from the distance to the row's id: 5133 is 5131 + 2, so it is the Rag Hedgehog at
 * quality 2 + 2 = 4. Rows lie ten apart, so 5101 to 5106 never run into 5111.
 */
export interface ToyEntry extends Entry {
	/**
	 * The id of the hero that the toy belongs to; no hero appears twice in the table. The key
	 * repeats the hero's name, as in toy_wick, but this number is the actual link, so both have to
	 * change together if a toy moves to another hero.
	 */
	readonly hero: number;
}

/** One toy a hero, in six qualities from 2 to 7: the ids are id + 0 … id + 5. */
export const toys: readonly ToyEntry[] = [
	{ id: 5101, key: "toy_wick", en: "Wooden Sword", zh: "小木剑", hero: 41101, look: "toy sword" },
	{ id: 5111, key: "toy_nettle", en: "Nodding Flower", zh: "点头花", hero: 41102, look: "dancing flower in a pot" },
	{ id: 5121, key: "toy_tam", en: "Tin Drum", zh: "铁皮鼓", hero: 42101, look: "toy drum" },
	{ id: 5131, key: "toy_thistle", en: "Rag Hedgehog", zh: "布刺猬", hero: 42102, look: "stuffed hedgehog" },
	{ id: 5141, key: "toy_cooper", en: "Little Barrel", zh: "小木桶", hero: 42103, look: "barrel on wheels" },
	{ id: 5151, key: "toy_swan", en: "Bath Swan", zh: "浴盆天鹅", hero: 43101, look: "rubber swan" },
	{ id: 5161, key: "toy_belle", en: "Music Box", zh: "八音盒", hero: 43102, look: "music box with a dancer" },
	{ id: 5171, key: "toy_pestle", en: "Bubble Pipe", zh: "泡泡烟斗", hero: 43103, look: "pipe with bubbles" },
	{ id: 5181, key: "toy_stella", en: "Star Mobile", zh: "星星挂饰", hero: 44101, look: "mobile with stars" },
	{ id: 5191, key: "toy_flint", en: "Tin Train", zh: "铁皮火车", hero: 44102, look: "little engine" },
	{ id: 5201, key: "toy_puddle", en: "Paper Boat", zh: "纸船", hero: 44103, look: "paper boat" },
	{ id: 5211, key: "toy_lantern", en: "Toy Knight", zh: "玩具骑士", hero: 45101, look: "knight on a rocking horse" },
	{ id: 5221, key: "toy_wisp", en: "Bedsheet Ghost", zh: "床单幽灵", hero: 45102, look: "ghost doll" },
	{ id: 5231, key: "toy_ember", en: "Queen of Cards", zh: "纸牌王后", hero: 46101, look: "playing card with a queen" },
	{ id: 5241, key: "toy_luna", en: "Kite", zh: "风筝", hero: 46102, look: "moth kite" },
	{ id: 5251, key: "toy_dawn", en: "Sun Top", zh: "太阳陀螺", hero: 47101, look: "spinning top with rays" },
];
