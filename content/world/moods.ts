import type { Text } from "./names";

/** How the enemies of the campaign's grades feel about you, by the name that the code has for it. Levels are called after it: "Grumpy 12". */
export const moods: Readonly<Record<string, Text>> = {
	Normal: { en: "Sleepy", zh: "犯困" },
	Hard: { en: "Grumpy", zh: "生气" },
	"Very Hard": { en: "Very Grumpy", zh: "很生气" },
	Hell: { en: "Furious", zh: "暴怒" },
	Abyss: { en: "Hopping Mad", zh: "气炸" },
};
