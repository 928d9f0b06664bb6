import type { Texts } from "../world";

/** What is told above the fight now and then, each while it is news. */
export default {
	Game_Tips_02: { en: "Hold a training button, and Wick won't stop.", zh: "按住训练按钮，小烛就停不下来。" },
	Game_Tips_03: {
		en: "Lost to a boss? He'll wait. Train a little, then knock again.",
		zh: "打不过首领？他跑不了。练一练再去敲门。",
	},
	Game_Tips_04: {
		en: "Wick goes on fighting while you are away. Somebody has to.",
		zh: "你不在的时候，小烛也在打。总得有人干活。",
	},
	Game_Tips_05: { en: "Never blow on an enemy. He might like it.", zh: "千万别朝敌人吹气，他可能会喜欢。" },
	Game_Tips_06: {
		en: "Cards make you stronger even in the bag. Collect them all!",
		zh: "卡牌放在包里也能让你变强，多多收集吧！",
	},
	Game_Tips_07: { en: "Tap AUTO, and Wick casts his skills by himself.", zh: "点一下“自动”，小烛会自己放技能。" },
	Game_Tips_08: {
		en: "Critical hits need two things: the chance, and the damage.",
		zh: "暴击要两样都练：概率和伤害。",
	},
	Game_Tips_09: { en: "A boss gives you half a minute. Hit hard!", zh: "首领只给你半分钟，下手要狠！" },
	Game_Tips_10: {
		en: "Blessings burn for twenty minutes. Call the boss meanwhile!",
		zh: "祝福能烧二十分钟，趁热去叫首领！",
	},
	Game_Tips_11: {
		en: "Sets in the album make you stronger. Look in now and then!",
		zh: "图鉴里的套组能让你变强，常去看看！",
	},
	Game_Tips_12: { en: "Snow doesn't put Wick out. He has tried it.", zh: "雪浇不灭小烛，他试过。" },
	Game_Tips_13: { en: "New keys come at eight in the morning. So does the milk.", zh: "新钥匙早上八点到，牛奶也是。" },
	Game_Tips_14: { en: "Heroes make each other stronger, even from the bench.", zh: "英雄坐在板凳上，也能给队友加力。" },
	Game_Tips_15: {
		en: "Pickaxes grow back, but only until the box is full.",
		zh: "镐子会自己长回来，箱子满了就不长了。",
	},
	Game_Tips_16: { en: "Studies in the mine go on while you sleep.", zh: "你睡觉的时候，矿洞里的研究也在继续。" },
	Game_Tips_17: {
		en: "The golden pig isn't angry. He only wants his coins back.",
		zh: "金猪没生气，他只是想要回他的金币。",
	},
	Game_Tips_18: {
		en: "Wick sleeps with a bucket beside his bed. For the bed.",
		zh: "小烛床边放着一桶水，是给床准备的。",
	},
	Game_Tips_19: {
		en: "Traits that belong together count more. Keep them, roll the rest!",
		zh: "同一套的特性更厉害。留住它们，其余的再抽！",
	},
	Game_Tips_20: {
		en: "Old Snuffer can't whistle. He only ever learned to blow.",
		zh: "灭烛老怪不会吹口哨，他只学过吹蜡烛。",
	},
	Game_Tips_21: {
		en: "Forks find relics. Nobody knows why it's forks.",
		zh: "叉子能找到遗物。为什么是叉子？没人知道。",
	},
	Game_Tips_22: { en: "A toy takes one hand. The other one waves.", zh: "玩具占一只手，另一只手负责打招呼。" },
	Game_Tips_23: {
		en: "Wick needs no lamp to read. He needs a new book each time.",
		zh: "小烛看书不用点灯，只是每次都得换本新书。",
	},
	Game_Tips_24: { en: "Nobody plays hide-and-seek with Wick at night.", zh: "晚上没人肯跟小烛玩捉迷藏。" },
	Game_Tips_25: { en: "A hundred bosses, and not one has said sorry.", zh: "打了一百个首领，没一个说过对不起。" },
	Game_Tips_26: {
		en: "The parade has no clock. It ends when nobody is left standing.",
		zh: "游行没有时限，走到没人站得住为止。",
	},
	Game_Tips_27: {
		en: "Birthday cakes are afraid of Wick. It's the candles.",
		zh: "生日蛋糕都怕小烛，因为上面插着他亲戚。",
	},
	Game_Tips_28: { en: "Ribbons from the fair buy things at its stalls.", zh: "集市上赢来的丝带，能在摊位上换东西。" },
	Game_Tips_29: {
		en: "Five partners, one lunch box. Somebody will be late.",
		zh: "五个伙伴，一个饭盒，总有人要迟到。",
	},
	Game_Tips_30: { en: "Wick's barber wears gloves.", zh: "给小烛理发的师傅，从来都戴手套。" },
	Game_Tips_31: {
		en: "Two hundred lights behind you. Look back sometimes!",
		zh: "身后已经亮起两百盏灯，偶尔也回头看看！",
	},
	Game_Tips_32: { en: "If Wick sneezes, stand behind him.", zh: "小烛要打喷嚏时，请站到他身后。" },
	Game_Tips_33: {
		en: "Old Snuffer has a sore throat. He has been blowing too much.",
		zh: "灭烛老怪嗓子疼，他最近吹得太多了。",
	},
	Game_Tips_34: { en: "Wick has never had a cold marshmallow.", zh: "小烛从来没吃过凉的棉花糖。" },
	Game_Tips_35: { en: "Nettle once hugged Wick. Both remember it.", zh: "荨荨抱过小烛一次，两个人都忘不了。" },
	Game_Tips_36: { en: "Flint and Wick may not enter the barn together.", zh: "燧石和小烛不准一起进谷仓。" },
	Game_Tips_37: { en: "Somewhere ahead it's still dark. Not for long!", zh: "前面还有黑着的地方，不过也黑不久了！" },
	Game_Tips_38: {
		en: "Puddle and Wick are friends. From some way off.",
		zh: "水洼和小烛是好朋友，隔着一段距离的那种。",
	},
	Game_Tips_39: { en: "Moths write letters to Wick. He reads them quickly.", zh: "飞蛾常给小烛写信，他得读得很快。" },
	Game_Tips_40: { en: "The last land is near. Keep your hair on!", zh: "最后一片土地不远了，头发可要护好！" },
} satisfies Texts;
