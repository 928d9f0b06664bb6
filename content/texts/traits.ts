import type { Texts } from "../world";

export default {
	Wick: { en: "Wick", zh: "灯芯" },
	Wax: { en: "Wax", zh: "蜡" },
	Oil: { en: "Oil", zh: "灯油" },
	Tinder: { en: "Tinder", zh: "火绒" },
	Glass: { en: "Glass", zh: "琉璃" },
} satisfies Texts;
