import type { Texts } from "../world";

/** The Summer Fair. */
export default {
	fair_title: { en: "The Summer Fair", zh: "夏日集市" },
	rank_name: { en: "The Summer Fair", zh: "夏日集市" },
	rank_desc: {
		en: "One minute with the Champion. Make him stagger to earn applause, and applause decides who's who when the fair closes on Monday.",
		zh: "和擂主较量一分钟。打得他越狼狈，掌声越多；周一集市收摊时，按掌声排名。",
	},
	// %{value}: how tough the champion is by now
	level_num: { en: "LV %{value}", zh: "%{value}级" },

	// follows the name of a league
	league: { en: " league", zh: "组" },

	rank_fight: { en: "Fight", zh: "挑战" },
	rank_shop: { en: "Stalls", zh: "摊位" },
	rank_sold: { en: "Sold", zh: "售罄" },
	rank_fresh: { en: "New goods", zh: "换货" },
	// before a time that counts down
	selltime: { en: "Time left", zh: "剩余时间" },
	btn_free: { en: "Free", zh: "免费" },
	hours: { en: " h", zh: "小时" },
	rank_won: { en: "What a fight!", zh: "精彩！" },
	rank_lost: { en: "Well fought!", zh: "虽败犹荣！" },
	rank_settle: { en: "See the prizes", zh: "领取奖品" },
	rank_over: { en: "The fair is over!", zh: "集市收摊啦！" },
	rank_from: { en: "Until now", zh: "本期" },
	rank_to: { en: "From now on", zh: "下期" },
	// the player's name among the others
	Player: { en: "You", zh: "你" },
} satisfies Texts;
