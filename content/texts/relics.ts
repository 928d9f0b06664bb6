import { namesOf, relics, relicTypes, type Texts } from "../world";

/** One sentence each: what it does, in the words of the card it changes or the partners it likes. */
export default {
	...namesOf("relic", relics),
	...Object.fromEntries(relicTypes.map((type, index) => [`relic_type_${index + 1}`, type])),
	discovered_relic: { en: "Found", zh: "已发现" },
	relic_find: { en: "Search", zh: "寻宝" },
	relic_collection: { en: "All relics", zh: "遗物图鉴" },
	relic_go_on: { en: "Tap to continue", zh: "点击继续" },
	relic_goal: { en: "At level %{level}: +%{value}%", zh: "%{level}级时：+%{value}%" },
	relic_owned: { en: "Just for owning it:", zh: "拥有即生效：" },
	"You do not own this type of relic.": {
		en: "This room is still empty. A fork may find something for it.",
		zh: "这个房间还是空的，用寻宝叉找找看。",
	},
	"Not enough Fork": { en: "You are out of Dowsing Forks.", zh: "寻宝叉用完了。" },

	relic_tinderbox_desc: {
		en: "Strikes a fan of sparks of its own every %{value} seconds.",
		zh: "每%{value}秒自己打出一片火星。",
	},
	relic_kettle_desc: {
		en: "Tea break: every enemy that falls gives you %{value}% of your health back.",
		zh: "喝口热的：每倒下一个敌人，你回复%{value}%的生命。",
	},
	relic_slippers_desc: {
		en: "So comfortable that you mend %{value}% of your health every second.",
		zh: "太舒服了，每秒回复%{value}%的生命。",
	},
	relic_bellows_desc: {
		en: "Every skill fans the flame: %{value} more attacks a second for 5 seconds.",
		zh: "每放一个技能就鼓一次风，5秒内每秒多攻击%{value}次。",
	},

	relic_wateringcan_desc: {
		en: "With a Watery partner along, it pours on your enemies every %{value} seconds.",
		zh: "带着水生伙伴时，每%{value}秒浇敌人一场大雨。",
	},
	relic_gnome_desc: {
		en: "Gossips with the neighbours: each Townsfolk partner means %{value}% more coins.",
		zh: "爱和街坊聊天：每带一位镇民伙伴，金币多%{value}%。",
	},
	relic_sunflower_desc: {
		en: "With a Leafy partner along, enemies stop to smell the flowers and walk %{value}% slower.",
		zh: "带着草木伙伴时，敌人停下来闻花，走路慢%{value}%。",
	},
	relic_beehive_desc: {
		en: "Something buzzes behind your Swift partners: %{value} more attacks a second.",
		zh: "迅捷伙伴身后嗡嗡作响，每秒多攻击%{value}次。",
	},

	relic_anvil_desc: {
		en: "The Giant Hammer finally has something to land on, and hits %{value}% harder.",
		zh: "巨锤终于有地方落了，伤害提高%{value}%。",
	},
	relic_goggles_desc: {
		en: "You see where it hurts: %{value}% of your critical chance counts as skill damage, too.",
		zh: "看得见要害：%{value}%的暴击率同时算作技能伤害加成。",
	},
	relic_windupmouse_desc: {
		en: "Every skill gives it a turn of the key, and another skill is back %{value} s sooner.",
		zh: "每放一个技能就给它拧一圈，另一个技能提前%{value}秒转好。",
	},
	relic_magnet_desc: {
		en: "Attracts lightning: your Thunderbolt is back %{value}% sooner.",
		zh: "专吸闪电：落雷的冷却缩短%{value}%。",
	},

	relic_handbell_desc: {
		en: "Ring when the boss comes: %{value}% chance that all your skills are at the table.",
		zh: "首领一到就摇铃，有%{value}%的概率全部技能立刻就位。",
	},
	relic_hourglass_desc: {
		en: "You may turn it over once: %{value} more seconds for every boss.",
		zh: "可以偷偷倒过来一次：每场首领战多%{value}秒。",
	},
	relic_weathercock_desc: {
		en: "The wind is with you: Match Arrows keep coming %{value}% longer.",
		zh: "风向正好：火柴箭多飞%{value}%的时间。",
	},
	relic_gargoyle_desc: {
		en: "Peeks out at the wrong moment. Bosses arrive with %{value}% of their health gone.",
		zh: "总在不该探头时探头，首领还没开打就吓掉%{value}%的生命。",
	},

	relic_cheese_desc: {
		en: "Stubs jump for it: %{value}% chance of one more Stub Stomp, and above 100% of yet another.",
		zh: "蜡墩都为它跳：蜡墩踩踏有%{value}%的概率多跳一次，超过100%还能再多。",
	},
	relic_skeletonkey_desc: {
		en: "One Wax Bomb hit in four finds the gap in the armour, for %{value}% more damage.",
		zh: "蜡弹每四次命中就有一次炸开锁眼，伤害提高%{value}%。",
	},
	relic_jampot_desc: {
		en: "Fireflies adore it. During Firefly Frenzy your partners attack %{value}% faster.",
		zh: "萤火虫的最爱：萤火狂热期间，伙伴攻速提高%{value}%。",
	},
	relic_spider_desc: {
		en: "Spins on: %{value}% chance of one more Candle Toss, and above 100% of yet another.",
		zh: "多牵一根丝：投掷蜡烛有%{value}%的概率多扔一次，超过100%还能再多。",
	},

	relic_telescope_desc: {
		en: "Your Sharpshooter partners take turns: each gets in %{value} more attacks a second.",
		zh: "神射伙伴轮流看一眼，每秒多攻击%{value}次。",
	},
	relic_starchart_desc: {
		en: "With two Nocturnal partners to read it, stars fall every %{value} seconds.",
		zh: "带两位夜行伙伴来看图，每%{value}秒就有流星落下。",
	},
	relic_meteorite_desc: {
		en: "Every twelfth enemy that falls sends it hopping: all others take %{value}% of your attack.",
		zh: "每倒下十二个敌人它就蹦一次，其余敌人受到攻击力%{value}%的伤害。",
	},
	relic_orrery_desc: {
		en: "Each Sparky partner becomes a small sun: skill damage +%{value}%.",
		zh: "每位火花伙伴都当一颗小太阳，技能伤害 +%{value}%。",
	},

	relic_crown_desc: {
		en: "Every relic in your house bows: attack +%{value}% for each.",
		zh: "家里每件遗物都向你鞠躬，每件让攻击 +%{value}%。",
	},
	relic_signet_desc: {
		en: "Promotes your Strong partners. They swell with pride and hit %{value}% harder.",
		zh: "给强壮伙伴升官，他们骄傲得胀大一圈，攻击 +%{value}%。",
	},
	relic_goblet_desc: {
		en: "To your health! %{value}% of it is added to your attack.",
		zh: "为健康干杯！生命的%{value}%加进攻击里。",
	},
	relic_lastcandle_desc: {
		en: "Somebody has to: brings the sun up every %{value} seconds.",
		zh: "总得有人来做：每%{value}秒让太阳升起一次。",
	},
} satisfies Texts;
