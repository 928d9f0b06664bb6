import type { Texts } from "../world";

export default {
	share_button: { en: "Tell a friend", zh: "分享给朋友" },
	hud_invite: { en: "Friends", zh: "好友" },
	share_invitation: {
		en: "All the lights have gone out here. Come and bring a match!",
		zh: "我们这儿灯全灭了，快带根火柴来！",
	},
} satisfies Texts;
