import type { Texts } from "../world";

export default {
	fair_title: { en: "The Summer Fair", zh: "夏日集市" },
} satisfies Texts;
