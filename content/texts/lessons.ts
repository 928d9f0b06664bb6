import type { Texts } from "../world";

/** What Wick says in the lessons, by the steps of the guide. Steps without a text only show a hand. */
export default {
	// mine
	lesson_201: {
		en: "There's a hole in the hill, and it's ours. Let's look inside!",
		zh: "山上有个洞，归咱们了。进去瞧瞧！",
	},
	lesson_202: { en: "Mind your head. Down we go!", zh: "小心碰头，下去喽！" },
	lesson_203: {
		en: "Tap the soil. Pickaxes grow back, don't ask me how.",
		zh: "点一下土。镐子会自己长回来，别问我为什么。",
	},
	// skills
	lesson_301: { en: "I want to do more than poke! The shop has skills.", zh: "光会捅可不行！商店里有技能。" },
	lesson_303: { en: "Eleven at once. The quests paid for it.", zh: "一口气来十一张，任务早替咱们付过账了。" },
	lesson_305: { en: "Now I have to learn one of them.", zh: "先挑一个学起来。" },
	lesson_307: { en: "This one! It looks loud.", zh: "就这个！看着就热闹。" },
	lesson_309: { en: "Got it. Let's try it on somebody.", zh: "学会了，找谁试试手呢？" },
	lesson_2001: { en: "Tap it, and off it goes!", zh: "点它，放出去！" },
	lesson_310: { en: "Or let skills go off by themselves. Very relaxing.", zh: "也可以让技能自己放，省心。" },
	// gear
	lesson_401: { en: "This sword has seen better days. Off to the shop!", zh: "这把剑早该退休了，去商店！" },
	lesson_403: { en: "Eleven pieces at once, paid for by our quests.", zh: "一口气来十一件，任务的赏钱刚好够。" },
	lesson_405: { en: "Let's try something on.", zh: "来试试合不合身。" },
	lesson_407: { en: "My weapon goes here.", zh: "武器放这儿。" },
	lesson_408: { en: "Ooh, that one!", zh: "哦，就要这个！" },
	lesson_411: { en: "And now something for the rest of me.", zh: "身上也得穿点什么。" },
	// partners
	lesson_501: { en: "Fighting alone is lonely. Let's find some company!", zh: "一个人打架怪寂寞的，找个伴儿吧！" },
	lesson_503: { en: "Eleven cards, and a friend behind each.", zh: "十一张卡，每张后面都有个朋友。" },
	lesson_505: { en: "They're waiting over here.", zh: "他们在这边等着呢。" },
	lesson_506: { en: "Hello there!", zh: "你好呀！" },
	lesson_507: { en: "Come along! Somebody has to carry the lunch.", zh: "一起走！总得有人背午饭。" },
	// rushes
	lesson_601: {
		en: "Snuffer's Gate is open. That's where he keeps the diamonds!",
		zh: "灭烛之门开了，他的钻石都藏在里面！",
	},
	lesson_602: { en: "One key, one fight. In we go!", zh: "一把钥匙打一场，进！" },
	lesson_701: { en: "Hear that clinking? The golden pig is at home.", zh: "听见叮当响了吗？金猪在家。" },
	lesson_702: { en: "Hit it as often as you can. It doesn't mind.", zh: "使劲敲，它不介意。" },
	// traits
	lesson_801: { en: "I feel a new side of me coming out.", zh: "我好像还有另一面，快冒出来了。" },
	lesson_802: { en: "A pinch of quirk, and I'm somebody else.", zh: "撒一撮脾气粉，我就换个脾气。" },
	lesson_803: {
		en: "Lock the ones that match, roll the rest. Five alike do wonders!",
		zh: "同类的锁住，其余接着重置。凑齐五个，威力大增！",
	},
	lesson_804: { en: "Grumble drops more of that powder.", zh: "咕隆那儿还有这种粉。" },
	lesson_805: { en: "Annoy him as long as you can!", zh: "惹他生气，能撑多久算多久！" },
	// research
	lesson_901: { en: "Cubes! The tinkers next door build things out of them.", zh: "蜡矿块！隔壁的学者拿它做研究。" },
	lesson_902: {
		en: "Let them start with this. They work while you sleep.",
		zh: "先研究这个。你睡着了，他们也不歇。",
	},
	// heroes
	lesson_1001: {
		en: "A shard! Heroes hold these to their ear and learn something.",
		zh: "碎片！英雄把它贴在耳边就能长见识。",
	},
	lesson_1003: { en: "Tap to listen. Hold to listen longer.", zh: "点一下听一段。按住，一路听、一路升级！" },
	lesson_1005: { en: "Growing up gives you ideas. They belong here.", zh: "长大了，灵光也多了，用在这儿。" },
	lesson_1006: { en: "Spend an idea on this!", zh: "把灵光用在这上面！" },
	// relics
	lesson_1101: { en: "The Dark Hollow. Something very old lies in there.", zh: "幽暗洞窟，里面有很老很老的东西。" },
	lesson_1102: { en: "Clear it out, and it pays in forks.", zh: "清空它，报酬是叉子。" },
	lesson_1201: { en: "Forks! They find relics. Really.", zh: "叉子！用它能找到遗物，真的。" },
	lesson_1203: { en: "Poke around a little!", zh: "叉来叉去找找看！" },
	lesson_1207: { en: "Old things like to be worn.", zh: "老物件就爱跟着人走。" },
	// parade and rings
	lesson_1301: { en: "The Long Parade is forming. Bring friends!", zh: "长长的游行要出发了，叫上朋友！" },
	lesson_1302: { en: "The further you march, the better the ring.", zh: "走得越远，戒指越好。" },
	lesson_1403: { en: "A ring, made on the march. Let's put it on!", zh: "路上打出来的戒指，戴上吧！" },
	lesson_1405: { en: "One finger is still free.", zh: "还有一根手指空着。" },
	// plunder and treasures
	lesson_1501: {
		en: "We've dug into somebody's island. It needs looking after.",
		zh: "我们挖到了别人的岛上，得有人照看它。",
	},
	lesson_1503: { en: "Let's begin with this one.", zh: "先从这座开始。" },
	lesson_1504: { en: "Put it back on its feet!", zh: "把它重新盖起来！" },
	lesson_1505: { en: "Now it needs a hero to mind the till.", zh: "还差一位看柜台的英雄。" },
	lesson_1509: { en: "It has earned something already.", zh: "这就赚到钱了。" },
	lesson_1513: { en: "Done! And somebody pays for that, too.", zh: "完成！这也有赏钱。" },
	lesson_1515: { en: "What we earn there buys treasures.", zh: "在那儿赚的钱能买珍宝。" },
	lesson_1518: { en: "We can afford this one!", zh: "这个买得起！" },
	// toys
	lesson_1601: { en: "Toys! Yes, we are heroes. Heroes have toys.", zh: "玩具！没错，我们是英雄。英雄也有玩具。" },
	lesson_1603: { en: "The first round is on the house.", zh: "第一轮我请客！" },
	lesson_1605: { en: "Every hero may take one along.", zh: "每位英雄可以带一个。" },
	lesson_1610: { en: "Three of one quality make a better one.", zh: "三个同品质的能拼成更好的。" },
	// alchemy
	lesson_1701: { en: "Something is bubbling below the mine.", zh: "矿洞底下有东西在咕嘟咕嘟。" },
	lesson_1703: { en: "A little tincture every day, for free.", zh: "每天都有一点免费的微光试剂。" },
	lesson_1705: { en: "Any drops to spare? Spend them here.", zh: "剩下的可以在这儿花。" },
	// breaks
	lesson_1801: { en: "I can't grow any further. Or can I?", zh: "我长不动了……还是说，还能长？" },
	lesson_1805: { en: "Deep breath … and through!", zh: "深吸一口气……冲过去！" },
	lesson_1901: { en: "Break through, and your ideas get wilder.", zh: "突破过的人，想法也更野。" },
	lesson_1904: { en: "This one first!", zh: "先来这个！" },
} satisfies Texts;
