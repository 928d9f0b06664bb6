/*
 * Puts together the English and Chinese texts about treasures from three sources. What namesOf
 * makes of the treasures table comes first, then the names of the types, numbered in the order of
 * treasureTypes, and last the texts written out here. Those are labels, prices and one sentence
 * for each treasure about its effect. The sentences hold placeholders instead of numbers, so an
 * effect can grow with its level without a new text. Who has to be in the team is different: "two
 * Strong partners" is plain wording, and it has to be rewritten by hand whenever such a condition
 * changes.
 */
import { namesOf, type Texts, treasures, treasureTypes } from "../world";

/**
 * The type keys count from 1 while the index counts from 0, so "Paintings" at index 0 becomes
 * treasure_type_1 and "Statues" at index 5 becomes treasure_type_6. In the sentences, `%{value}`
 * as a whole is the placeholder and a % after it is an ordinary percent sign: with 15 filled in,
 * `%{value}%` reads "15%". Four of them have no sign after it because their value is a number of
 * seconds: nightscape, mothmask, chandelier and grimoire. There a smaller value is the stronger
 * effect. Both languages need the same placeholders, though their place in the sentence may
 * differ.
 */
export default {
	...namesOf("treasure", treasures),
	...Object.fromEntries(treasureTypes.map((type, index) => [`treasure_type_${index + 1}`, type])),

	treasure_title: { en: "Treasures", zh: "珍宝柜" },
	treasure_collection: { en: "All treasures", zh: "珍宝图鉴" },
	treasure_buy: { en: "Buy", zh: "购买" },
	treasure_material: { en: "It costs:", zh: "价格：" },
	intensify_material: { en: "The next level costs:", zh: "下一级需要：" },
	treasure_goal: { en: "At level %{level}: %{times} times as much", zh: "%{level}级时：变为%{times}倍" },
	desc_ATK: { en: "Attack %{value}%", zh: "攻击%{value}%" },
	desc_HP: { en: "Health %{value}%", zh: "生命%{value}%" },

	treasure_landscape_desc: {
		en: "Reminds enemies of better days. They drop %{value}% more coins.",
		zh: "让敌人想起好日子，手一松，金币多掉%{value}%。",
	},
	treasure_portrait_desc: {
		en: "He winks at your Townsfolk partners: each adds %{value}% to critical damage.",
		zh: "他冲镇民伙伴使眼色，每位让暴击伤害 +%{value}%。",
	},
	treasure_stilllife_desc: {
		en: "Two Strong partners at the table, and everybody eats properly: health +%{value}%.",
		zh: "两位强壮伙伴一上桌，大家都吃得饱：生命 +%{value}%。",
	},
	treasure_nightscape_desc: {
		en: "Two Nocturnal partners call will-o'-wisps out of the frame every %{value} seconds.",
		zh: "带两位夜行伙伴，每%{value}秒就有鬼火从画框里飘出来。",
	},

	treasure_fiddle_desc: {
		en: "Plays for your Swift partners. Each makes you attack %{value}% faster.",
		zh: "专给迅捷伙伴伴奏，每位让你的攻速 +%{value}%。",
	},
	treasure_horn_desc: {
		en: "Blown by a Watery partner, it makes your Blizzard %{value}% worse. For them.",
		zh: "让水生伙伴来吹，暴风雪的伤害提高%{value}%。",
	},
	treasure_drum_desc: {
		en: "Each Waxen partner drums %{value}% more of your attack into your Charging Stubs.",
		zh: "蜡质伙伴打拍子，每位让冲刺蜡墩多造成攻击力%{value}%的伤害。",
	},
	treasure_harp_desc: {
		en: "Very fine strings: your Thousand Cuts go %{value}% deeper.",
		zh: "弦细得很：千刃的伤害提高%{value}%。",
	},

	treasure_foxmask_desc: {
		en: "Three Furry partners and you're one of the pack: critical chance +%{value}%.",
		zh: "带三位毛茸茸伙伴就算入伙：暴击率 +%{value}%。",
	},
	treasure_sunmask_desc: {
		en: "With two Sparky partners to fan it, your Fire Field burns %{value}% hotter.",
		zh: "两位火花伙伴扇扇风，火场的伤害提高%{value}%。",
	},
	treasure_grumpymask_desc: {
		en: "You're not angry, you only look it. Plain attacks hit %{value}% harder.",
		zh: "没生气，就长这样。普通攻击的伤害提高%{value}%。",
	},
	treasure_mothmask_desc: {
		en: "Two Feathered partners flap, and moondust blows at your enemies every %{value} seconds.",
		zh: "两位羽翼伙伴扑扇翅膀，每%{value}秒吹敌人一脸月尘。",
	},

	treasure_oillamp_desc: {
		en: "Light to read by. Your Demon Eye stares %{value}% harder.",
		zh: "灯下看得真：魔眼的伤害提高%{value}%。",
	},
	treasure_lampion_desc: {
		en: "Somebody left a light on: all skills are back %{value}% sooner.",
		zh: "有人给你留了灯：全部技能冷却缩短%{value}%。",
	},
	treasure_stormlamp_desc: {
		en: "Every fourth Thunderbolt aims at the lamp, misses, and hits %{value}% harder.",
		zh: "每四道落雷就有一道本想劈灯，劈歪了，伤害提高%{value}%。",
	},
	treasure_chandelier_desc: {
		en: "Three Sparky partners light it again: it beams at enemies every %{value} seconds.",
		zh: "三位火花伙伴重新点亮它，每%{value}秒朝敌人照几束光。",
	},

	treasure_cookbook_desc: {
		en: "Give it to two Townsfolk partners. After dinner all partners hit %{value}% harder.",
		zh: "交给两位镇民伙伴做顿饭，全体伙伴攻击 +%{value}%。",
	},
	treasure_atlas_desc: {
		en: "Sharpshooter partners know the corner to wait at: each adds %{value}% to plain attacks.",
		zh: "神射伙伴知道该守哪个拐角，每位让普通攻击伤害 +%{value}%。",
	},
	treasure_grimoire_desc: {
		en: "Needs a Townsfolk partner to hold it. Every %{value} seconds it grows something that bites.",
		zh: "得有镇民伙伴捧着。每%{value}秒长出一朵会咬人的花。",
	},
	treasure_almanac_desc: {
		en: "Tells Sparky partners when to shine: each adds %{value}% to skill damage.",
		zh: "告诉火花伙伴哪天该亮，每位让技能伤害 +%{value}%。",
	},

	treasure_frogstatue_desc: {
		en: "Each Watery partner polishes it, and it spits out %{value}% more coins.",
		zh: "每位水生伙伴都来擦一擦，它就多吐%{value}%的金币。",
	},
	treasure_bust_desc: {
		en: "Two Stony partners find him very handsome. Your Earthquake hits %{value}% harder.",
		zh: "两位岩石伙伴都夸他英俊，地震的伤害提高%{value}%。",
	},
	treasure_knightstatue_desc: {
		en: "Salutes if three Strong partners march by: attack +%{value}%.",
		zh: "三位强壮伙伴列队走过，它就敬礼：攻击 +%{value}%。",
	},
	treasure_lionstatue_desc: {
		en: "Opens one eye when it's a boss: %{value}% more damage.",
		zh: "来的是首领才睁一只眼，对首领伤害 +%{value}%。",
	},
} satisfies Texts;
