import { GAIN } from "../../src/ui/kit/colors";
import type { Texts } from "../world";

/** What the player is given, and how. */
export default {
	rewards_title: { en: "All yours!", zh: "都归你啦！" },
	rewards_collect: { en: "Tap to pocket it all", zh: "点一下，装进口袋" },
	rewards_receive: { en: "Thank you!", zh: "谢谢！" },

	video_none: { en: "The projector is warming up. Try again in a moment.", zh: "放映机还在预热，过会儿再来。" },
	native_ad: { en: "I am a simulated ad view!!", zh: "我是一段模拟广告！！" },
	native_ad_seen: { en: "Watch Succ", zh: "看完了" },
	native_ad_left: { en: "Watch failed", zh: "没看完" },
	video_cancelled: { en: "The present comes after the film.", zh: "看完视频才有礼物哦。" },

	idle_title: { en: "Look what I saved!", zh: "看我攒的！" },
	idle_time: {
		en: `This is what Wick has earned in <color=${GAIN}>%{time} min</color>.`,
		zh: `这是小烛<color=${GAIN}>%{time}分钟</color>攒下的收获。`,
	},
	idle_bonuses: { en: "+%{percent}% bonus", zh: "加成+%{percent}%" },
	// before the coins of a minute
	idle_now: { en: "Now", zh: "现在" },
	idle_receive: { en: "Collect", zh: "收下" },
	btn_obtain_bonus: { en: "More?", zh: "还要？" },
	idle_bonus_title: { en: "Six more hours", zh: "再来六小时" },
	idle_bonus_hint: { en: "A night's work for one short film.", zh: "看段视频，换一夜的活儿。" },
	idle_bonus_receive: { en: "Watch", zh: "看视频" },

	return_title: { en: "You came back!", zh: "你回来啦！" },
	return_message: { en: "We left a light on. And something under the mat.", zh: "灯给你留着，门垫底下还有样东西。" },
} satisfies Texts;
