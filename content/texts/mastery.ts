/*
 * Supplies the words for the mastery trees: their two names, the buttons, the messages for missing
 * points and the help pages. The help describes rules that are not enforced here, so it has to be
 * reworded by hand when those rules change.
 */
import type { Texts } from "../world";

/**
 * "Not enough Sp" speaks of Bright Ideas and "Not enough PP" of Wild Ideas. Those keys are looked
 * up as they stand, spaces and capitals included.
 */
export default {
	mastery_candle: { en: "The Candle", zh: "蜡烛" },
	mastery_lantern: { en: "The Lantern", zh: "灯笼" },
	mastery_learn: { en: "Learn", zh: "学习" },
	mastery_reset: { en: "Reset", zh: "重置" },
	"Not enough Sp": { en: "You are out of Bright Ideas. Level up a hero!", zh: "灵光不够了，去升级英雄吧！" },
	"Not enough PP": {
		en: "You are out of Wild Ideas. Level up a hero who has broken through!",
		zh: "奇思不够了，去升级突破过的英雄吧！",
	},

	mastery_help: { en: "Mastery", zh: "专精说明" },
	mastery_help_points: {
		en: "Every level of every hero brings a Bright Idea. Spend them here: what you learn helps whoever leads.",
		zh: "任何英雄每升一级，都会得到一个灵光。在这里花掉它们，学到的东西对所有英雄有效。",
	},
	mastery_help_order: {
		en: "The tree grows upwards. A node opens when all that lead to it are complete.",
		zh: "专精自下而上生长。通往某个节点的节点全部满级后，它才会开启。",
	},
	mastery_help_knots: {
		en: "For a few diamonds you get back everything that you spent above the last complete knot.",
		zh: "花少量钻石，就能取回最后一个已完成绳结之上的全部投入。",
	},
	mastery_help_lantern: {
		en: "Heroes who have broken through bring Wild Ideas instead. They are for the Lantern.",
		zh: "突破过的英雄带来的是奇思妙想，它们用于灯笼。",
	},
} satisfies Texts;
