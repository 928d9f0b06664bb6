/*
 * Holds the letters of the game's mail in English and Chinese. Each letter is a pair of entries
 * that share a stem: the plain key carries the subject, and the same key with _desc carries the
 * body. The object is checked against Texts where it is written, and the export still keeps its
 * own exact keys. Nothing is computed here, and the texts have no placeholders, so a letter reads
 * the same for every player.
 */
import type { Texts } from "../world";

/**
 * A new letter needs both keys, because nothing in this object ties a subject to its body: a _desc
 * that is misspelled still compiles as an entry of its own. The \n in a body is a real line break
 * that sets off a greeting, a signature or a postscript, and it stands at the same places in both
 * languages. Several bodies speak of what comes with them, such as a key, coins, forks or silver,
 * but no amount is set here. Numbers inside a letter are plain words: the fifty of mail_clerk
 * stands in subject and body, in both languages, so changing it means four edits.
 */
export default {
	mail_town: { en: "From everybody in Candlewick", zh: "烛芯镇全体居民来信" },
	mail_town_desc: {
		en: "Dear Wick,\nthe baker can see his buns again. The rest of us can see the baker. We passed a hat round, then threw in the hat, too. Keep burning!",
		zh: "亲爱的小烛：\n面包师又看得见面包了，我们也看得见面包师了。大伙儿传着帽子凑了点钱，最后帽子也搭进去了。继续亮着！",
	},
	mail_snuffer: { en: "To the boy with the hair", zh: "致头上冒火的小子" },
	mail_snuffer_desc: {
		en: "Kindly go out. Some of us are trying to sit in the dark.\nOld Snuffer\nP.S. I have lost a key. If it is in this envelope, send it back.",
		zh: "请你自觉熄灭，有人想安安静静待在黑地里。\n灭烛老怪\n另：我丢了把钥匙，要是夹在信里了，给我寄回来。",
	},
	mail_nettle: { en: "From Nettle, up a tree", zh: "荨荨从树上来信" },
	mail_nettle_desc: {
		en: "The orchard glows! I climbed up to count the apples and forgot how to climb down. It is lovely up here. I am throwing you whatever I can reach.",
		zh: "果园亮了！我爬上树数苹果，忘了怎么下来。上面风景真好。手边够得着的，全扔给你啦。",
	},
	mail_grumble: { en: "Noise complaint", zh: "噪音投诉信" },
	mail_grumble_desc: {
		en: "You come in here, you hit me, you leave. You never shut the door. Here is a key. Now you have no excuse.\nGrumble, King",
		zh: "进门就打，打完就走，还从来不关门！给你把钥匙，看你还有什么借口。\n国王 咕隆",
	},
	mail_clerk: { en: "Receipt for 50 good deeds", zh: "五十件好事的收据" },
	mail_clerk_desc: {
		en: "The town clerk confirms: fifty good deeds, in good condition, none returned. Please find your change enclosed.",
		zh: "镇公所确认：收到好事五十件，件件完好，无一退货。找零随信附上。",
	},
	mail_pestle: { en: "Do not shake!", zh: "切勿摇晃！" },
	mail_pestle_desc: {
		en: "I have invented a drink. It is not for drinking. Pour it on the floor and stand back: sometimes there is a hero in it.\nPestle",
		zh: "我发明了一种饮料，不能喝的那种。倒在地上，退后几步：有时会冒出个英雄来。\n药罐子",
	},
	mail_hoot: { en: "Your library books", zh: "你借的书" },
	mail_hoot_desc: {
		en: "They are nine years overdue. You are nine. How did you do that? As a reward, all the forks that people used as bookmarks.\nProfessor Hoot",
		zh: "你借的书逾期九年了，可你才九岁，怎么办到的？特此奖励：大家夹在书里当书签的寻宝叉，全归你。\n咕咕教授",
	},
	mail_gran: { en: "Wear a scarf", zh: "围巾戴好" },
	mail_gran_desc: {
		en: "I hear there is snow where you are. I knitted you a hat. Then I remembered your head, so I sold it. Here is the money.\nGran",
		zh: "听说你那边下雪了。奶奶给你织了顶帽子，织完才想起你那脑袋……就卖了，钱给你寄去。\n奶奶",
	},
	mail_tinker: { en: "Mind your fingers", zh: "小心手指" },
	mail_tinker_desc: {
		en: "So you are at the Lamp Works! I worked there for forty years and took home one screw a day. You will need them more than I do.\nNan Tinker",
		zh: "到灯具工厂啦！我在那儿干了四十年，每天顺一颗螺丝回家。现在你比我更用得上。\n修补婆婆",
	},
	mail_abbess: { en: "(whispered)", zh: "（小声）" },
	mail_abbess_desc: {
		en: "This is an abbey. We do not shout here, we do not run, and we do not glow. Take the silver from the kitchen and go round the other way.\nThe Grey Abbess",
		zh: "这里是修道院。不许喊，不许跑，不许发光。厨房里的银器都拿去，麻烦你绕道走。\n灰衣院长",
	},
	mail_umbra: { en: "A letter as black as ink", zh: "一封墨黑的信" },
	mail_umbra_desc: {
		en: "So you are coming. Nobody has ever come this far. I have tidied up a little. You can't see it, it is dark.\nUmbra",
		zh: "你真的要来了。从没人走到过这里。我稍微收拾了一下，不过太黑，你看不见。\n安布拉",
	},
	mail_saturday: { en: "Saturday soup", zh: "周六热汤" },
	mail_saturday_desc: {
		en: "It is Saturday and the big kettle is on. Your bowl went cold, so we filled it with coins. They keep better.",
		zh: "周六啦，大锅开煮！你那碗放凉了，我们就改装了金币，这个放得住。",
	},
	mail_lanterns: { en: "Lantern Festival", zh: "元宵节快乐" },
	mail_lanterns_desc: {
		en: "Tonight every lantern in the land is on its way to somewhere. One of them stopped at your door with something in it.",
		zh: "今晚，满世界的灯笼都在赶路。有一盏停在你家门口，里头圆滚滚的，还热着呢。",
	},
	mail_longestnight: { en: "The longest night", zh: "一年里最长的夜" },
	mail_longestnight_desc: {
		en: "From tomorrow on there is a little more light every day. We would like to think that is you.\nEverybody",
		zh: "从明天起，天会一天比一天亮。我们觉得，这里头有你的功劳。\n大家",
	},
	mail_pictures: { en: "Moving pictures!", zh: "会动的画！" },
	mail_pictures_desc: {
		en: "Hurry, hurry! The pictures move, the seats don't! Watch one to the end and the management pays you. No, the management does not know why either.",
		zh: "快来瞧，快来看！画会动，板凳不动！从头看到尾，老板倒贴钱。为什么？老板自己也不明白。",
	},
} satisfies Texts;
