/*
 * Words for inviting friends and for recording a fight: the buttons, the two windows and the
 * invitation itself.
 */
import type { Texts } from "../world";

/**
 * %{count} in share_left is a number filled in when the text is shown, so 3 reads "Left today: 3".
 * The placeholder has to keep its name in both languages.
 */
export default {
	share_button: { en: "Tell a friend", zh: "分享给朋友" },
	hud_record: { en: "Record", zh: "录屏" },
	hud_recording: { en: "Stop", zh: "停止" },
	record_too_short: { en: "That was very short. Record a little longer!", zh: "录屏时间较短，请稍后重试！" },
	hud_invite: { en: "Friends", zh: "好友" },
	share_title: { en: "Friends", zh: "邀请好友" },
	share_message: {
		en: "More friends, more light! Each invitation brings you diamonds.",
		zh: "朋友越多，灯火越亮！每次邀请都能获得钻石。",
	},
	share_left: { en: "Left today: %{count}", zh: "今日剩余：%{count}次" },
	share_invite: { en: "Invite", zh: "邀请" },
	share_tomorrow: { en: "That's all for today. Come back tomorrow!", zh: "今天的邀请次数用完了，明天再来吧！" },
	record_title: { en: "Your film", zh: "精彩录像" },
	record_message: { en: "Show your friends how brightly you fight!", zh: "让朋友们看看你的精彩战斗吧！" },
	record_share: { en: "Share", zh: "分享" },
	share_invitation: {
		en: "All the lights have gone out here. Come and bring a match!",
		zh: "我们这儿灯全灭了，快带根火柴来！",
	},
} satisfies Texts;
