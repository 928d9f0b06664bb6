import type { Texts } from "../world";

/** What the player is given, and how. */
export default {
	rewards_title: { en: "All yours!", zh: "都归你啦！" },
	rewards_collect: { en: "Tap to put it in your pockets", zh: "点一下，装进口袋" },
	rewards_receive: { en: "Thank you!", zh: "谢谢！" },

	video_none: { en: "The projector is warming up. Try again in a moment.", zh: "放映机还在预热，过会儿再来。" },
	video_cancelled: { en: "The present comes after the film.", zh: "看完片子才有礼物哦。" },
} satisfies Texts;
