import type { Texts } from "../world";

export default {
	share_button: { en: "Tell a friend", zh: "分享给朋友" },
	hud_record: { en: "Record", zh: "录屏" },
	hud_recording: { en: "Stop", zh: "停止" },
	record_too_short: { en: "That was very short. Record a little longer!", zh: "录屏时间较短，请稍后重试！" },
	hud_invite: { en: "Friends", zh: "好友" },
	share_invitation: {
		en: "All the lights have gone out here. Come and bring a match!",
		zh: "我们这儿灯全灭了，快带根火柴来！",
	},
} satisfies Texts;
