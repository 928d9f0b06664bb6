/*
 * Holds what is told and said while a new player is guided: first the story in three parts, then
 * short hints about quests, coins and rewards. Everything is a fixed sentence without blanks to
 * fill, so the code that shows one needs nothing but its key and a language.
 */
import type { Texts } from "../world";

/**
 * The \n in the first two Chinese story parts are real line breaks and belong to the text; the
 * English parts have none.
 */
export default {
	guide_story_1: {
		en: "Tumblewick was the brightest land of all. Then Old Snuffer came down from the hills, and one night all the lights went out.",
		zh: "这里曾是天底下最亮的地方。\n后来，灭烛老怪下了山，\n一夜之间，灯全灭了。",
	},
	guide_story_2: {
		en: "All but one. Wick's hair caught fire the day he was born, and nobody has ever managed to put it out.",
		zh: "只剩下一处还亮着。\n小烛出生那天头发就着了火，\n谁也没能把它弄灭。",
	},
	guide_story_3: {
		en: "So off he went to light the others again. He does the fighting. You do the thinking!",
		zh: "于是他上路了，要把灯一盏盏点回来。打架归他，动脑归你！",
	},
	guide_next: { en: "Tap to continue", zh: "点击继续" },
	guide_quests: {
		en: "Your next job is always here. Let's start small: pop three enemies!",
		zh: "接下来干什么，看这里就知道。先来个小的：打跑三个！",
	},
	guide_attack: { en: "Coins! Tap here, and I hit harder.", zh: "有金币了！点这里，我打得更狠。" },
	guide_reward: { en: "And we get paid for it, too. Tap!", zh: "干活还有赏钱拿。点一下！" },

	guide_letter: { en: "That A is a thousand. Wow!", zh: "一个A就是一千。我真强！" },
	Boss_Guide_Tip: { en: "Stronger now? Call him back!", zh: "变强了？叫他回来！" },
	guide_legionRush4: { en: "Every victory makes this ring better.", zh: "每赢一场，这枚戒指就更好。" },
	guide_toy12: { en: "Cogs! They make your toys even better.", zh: "齿轮！能让手里的玩具变得更强。" },
} satisfies Texts;
