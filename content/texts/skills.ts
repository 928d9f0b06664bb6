import { heroSkills, namesOf, skillCards, type Texts } from "../world";

/** %{value} is the strength of one hit in percent of the hero's attack, unless the text says otherwise. */
export default {
	...namesOf("skill", heroSkills),
	...namesOf("skill", skillCards),

	skill_sparkburst_desc: {
		en: "Shakes %{count} sparks out of his hair. Each burns for %{value}% of your attack.",
		zh: "头发一甩，迸出%{count}颗火星，每颗造成攻击力%{value}%的伤害。",
	},
	skill_hotcoals_desc: {
		en: "Tips out %{count} hot coals, %{value}% of your attack each. Mind your toes.",
		zh: "倒出%{count}块滚烫的煤，每块造成攻击力%{value}%的伤害。小心脚趾！",
	},
	skill_downpour_desc: {
		en: "A cloud with a grudge: %{count} fat drops, %{value}% of your attack each.",
		zh: "招来一朵记仇的云，落下%{count}颗大雨点，每颗造成攻击力%{value}%的伤害。",
	},
	skill_snapdragon_desc: {
		en: "Plants a hungry flower for %{duration} seconds. It spits seeds for %{value}% of your attack.",
		zh: "种下一朵饿坏了的花，%{duration}秒内不停吐籽，每粒造成攻击力%{value}%的伤害。",
	},
	skill_stampede_desc: {
		en: "%{count} Stubs run right through everybody, %{value}% of your attack a bump.",
		zh: "%{count}个蜡墩横冲直撞，每撞一下造成攻击力%{value}%的伤害。",
	},
	skill_brambles_desc: {
		en: "Brambles shoot up under the enemy: %{value}% of your attack.",
		zh: "荆棘从敌人脚下窜出，造成攻击力%{value}%的伤害。",
	},
	skill_chop_desc: {
		en: "One chop for everybody in front of you: %{value}% of your attack.",
		zh: "照着面前所有敌人来一斧，造成攻击力%{value}%的伤害。",
	},
	skill_swordflight_desc: {
		en: "The rapier fences on its own for %{duration} seconds, up to %{count} touches of %{value}% of your attack.",
		zh: "细剑自己比划%{duration}秒，最多刺中%{count}次，每次造成攻击力%{value}%的伤害。",
	},
	skill_peal_desc: {
		en: "Rings for dinner. Everybody near hears it for %{value}% of your attack.",
		zh: "摇铃开饭！附近的敌人耳朵嗡嗡响，受到攻击力%{value}%的伤害。",
	},
	skill_starfall_desc: {
		en: "Makes %{count} wishes at once. Each falls for %{value}% of your attack.",
		zh: "一口气许%{count}个愿，每颗流星砸出攻击力%{value}%的伤害。",
	},
	skill_beacon_desc: {
		en: "Opens the visor: %{count} beams of lantern light, %{value}% of your attack each.",
		zh: "掀开面罩，射出%{count}道灯光，每道造成攻击力%{value}%的伤害。",
	},
	skill_willowisp_desc: {
		en: "Lets go of %{count} pale flames. They find somebody, and it costs %{value}% of your attack.",
		zh: "放出%{count}朵幽蓝的鬼火，自己去找人，每朵造成攻击力%{value}%的伤害。",
	},
	skill_venom_desc: {
		en: "Throws a bottled bog. It bubbles %{count} times, %{value}% of your attack each.",
		zh: "扔出一瓶沼泽，咕嘟咕嘟冒泡%{count}次，每次造成攻击力%{value}%的伤害。",
	},
	skill_royalfire_desc: {
		en: "By royal order: %{count} fireballs, %{value}% of your attack each.",
		zh: "女王有令：赐火球%{count}颗，每颗造成攻击力%{value}%的伤害。",
	},
	skill_moondust_desc: {
		en: "A turn of the fan, %{count} crescents of moondust, %{value}% of your attack each.",
		zh: "折扇一转，撒出%{count}弯月尘，每弯造成攻击力%{value}%的伤害。",
	},
	skill_daybreak_desc: {
		en: "The sun comes up %{count} times in a row, for %{value}% of your attack each.",
		zh: "太阳连着升起%{count}次，每次造成攻击力%{value}%的伤害。",
	},

	skill_candledrop_desc: {
		en: "Throws %{count} lit candles, %{value}% of your attack each.",
		zh: "扔出%{count}根点着的蜡烛，每根造成攻击力%{value}%的伤害。",
	},
	skill_pebbles_desc: {
		en: "%{count} pebbles from above, %{value}% of your attack each. Small, but many.",
		zh: "头顶落下%{count}颗石子，每颗造成攻击力%{value}%的伤害。个头小，架不住多。",
	},
	skill_stomp_desc: {
		en: "%{count} Stubs jump, feet first. A landing is worth %{value}% of your attack.",
		zh: "%{count}个蜡墩双脚起跳，每次落地造成攻击力%{value}%的伤害。",
	},
	skill_frenzy_desc: {
		en: "Fireflies in your ears! +%{value} attacks a second for %{duration} seconds.",
		zh: "萤火虫钻进耳朵！%{duration}秒内每秒多出手%{value}次。",
	},
	skill_arrows_desc: {
		en: "Shoots %{count} burning matches, %{value}% of your attack each.",
		zh: "射出%{count}根燃烧的火柴，每根造成攻击力%{value}%的伤害。",
	},
	skill_thunder_desc: {
		en: "Lightning strikes once, and means it: %{value}% of your attack.",
		zh: "只劈一下，但很认真：造成攻击力%{value}%的伤害。",
	},
	skill_hammer_desc: {
		en: "Somebody up there drops a hammer: %{value}% of your attack.",
		zh: "天上有人没拿稳锤子，砸出攻击力%{value}%的伤害。",
	},
	skill_gunner_desc: {
		en: "A Stub runs in and fires %{count} salvos of three corks, %{value}% of your attack each.",
		zh: "蜡墩冲进来打%{count}轮，每轮三颗软木塞，每颗造成攻击力%{value}%的伤害。",
	},
	skill_piggyback_desc: {
		en: "%{count} Stubs charge on snails, lance first, for %{value}% of your attack. Faster than you'd think.",
		zh: "%{count}个蜡墩骑着蜗牛挺枪冲锋，每次造成攻击力%{value}%的伤害。别小看蜗牛。",
	},
	skill_rocks_desc: {
		en: "The mountain lets go of %{count} rocks, %{value}% of your attack each.",
		zh: "山坡一松手，滚下%{count}块石头，每块造成攻击力%{value}%的伤害。",
	},
	skill_bomb_desc: {
		en: "One wax bomb in the middle of the crowd: %{value}% of your attack for everybody.",
		zh: "往人堆里扔一颗蜡弹，人人有份，造成攻击力%{value}%的伤害。",
	},
	skill_bomber_desc: {
		en: "A Stub in a paper plane drops %{count} bombs, %{value}% of your attack each. No licence.",
		zh: "蜡墩开着纸飞机丢下%{count}颗炸弹，每颗造成攻击力%{value}%的伤害。无证驾驶。",
	},
	skill_firefield_desc: {
		en: "The ground catches fire in %{count} places, %{value}% of your attack each.",
		zh: "地上%{count}处起火，每处造成攻击力%{value}%的伤害。",
	},
	skill_eye_desc: {
		en: "An eye opens and stares everybody down for %{value}% of your attack.",
		zh: "半空睁开一只眼，把敌人瞪得受到攻击力%{value}%的伤害。",
	},
	skill_quake_desc: {
		en: "The ground jumps. Everybody on it takes %{value}% of your attack.",
		zh: "大地打了个喷嚏，站着的都受到攻击力%{value}%的伤害。",
	},
	skill_cuts_desc: {
		en: "Cuts everybody near you %{count} times and once for luck, %{value}% of your attack each.",
		zh: "把附近的敌人切%{count}刀，再饶一刀，每刀造成攻击力%{value}%的伤害。",
	},
	skill_blizzard_desc: {
		en: "Snow for everybody, for %{duration} seconds: up to %{count} hits of %{value}% of your attack.",
		zh: "全场下雪%{duration}秒，最多%{count}次，每次造成攻击力%{value}%的伤害。",
	},
	skill_spirit_desc: {
		en: "Rub the lamp: for %{duration} seconds a spirit shoots by your side, %{value}% of your attack a flame.",
		zh: "擦擦神灯，灯灵陪你打%{duration}秒，每团火造成攻击力%{value}%的伤害。",
	},
	skill_sunlance_desc: {
		en: "Throws %{count} spears of sunlight, %{value}% of your attack each.",
		zh: "掷出%{count}支阳光做的长矛，每支造成攻击力%{value}%的伤害。",
	},
	skill_comets_desc: {
		en: "%{count} comets, one after another, each with somebody in mind: %{value}% of your attack.",
		zh: "%{count}颗彗星排队出发，各有目标，每颗造成攻击力%{value}%的伤害。",
	},
	skill_phoenix_desc: {
		en: "%{count} phoenixes cross the field. What they touch takes %{value}% of your attack.",
		zh: "%{count}只凤凰掠过战场，碰到的敌人受到攻击力%{value}%的伤害。",
	},
} satisfies Texts;
