/*
 * Builds the quest texts from the quest tables and adds the fixed words of the quest lists. Deeds
 * bring their own wording, while quests for clearing a level get theirs from levelName.
 */
import { LEVEL_DIFFICULTY_NAME, LEVEL_NAME_NUM } from "../../src/core";
import { levelsPerGrade } from "../tables/curves/campaign";
import quest from "../tables/quest";
import { barEnding, levelTitle } from "../tables/quests/task";
import { deeds, moods, nameId, type Text, type Texts } from "../world";

/** The name of a level as it stands above the battle: "FuriousⅡ 30". */
function levelName(level: number): Text {
	// Rounding up keeps the last level of a grade in it: with 10 levels a grade, level 20 is grade
	// 2, number 10.
	const grade = Math.ceil(level / levelsPerGrade);
	const mood = LEVEL_DIFFICULTY_NAME[Math.min(grade, LEVEL_DIFFICULTY_NAME.length) - 1];
	// From the fourth grade on several share a name, and are numbered.
	const numeral = grade > 3 ? LEVEL_NAME_NUM[grade - 1 - LEVEL_DIFFICULTY_NAME.indexOf(mood)] : "";
	// Counts from 1 within the grade.
	const ending = `${numeral} ${level - (grade - 1) * levelsPerGrade}`;
	return { en: moods[mood].en + ending, zh: moods[mood].zh + ending };
}

/**
 * Keeps the quests whose title is the one levelTitle makes from their own max, so max is a level
 * number here.
 */
const levels = Object.values(quest)
	.filter(({ title, max }) => title === levelTitle(max))
	.map(({ max }) => max);

export default {
	...Object.fromEntries(
		deeds.flatMap((deed) => {
			// Each deed gets two keys; the one with barEnding has a trailing space in English.
			const id = nameId("quest", deed);
			return [
				[id, { en: deed.en, zh: deed.zh }],
				[id + barEnding, { en: `${deed.en} `, zh: deed.zh }],
			];
		}),
	),
	...Object.fromEntries(
		levels.map((level) => {
			const { en, zh } = levelName(level);
			return [levelTitle(level), { en: `Clear ${en}`, zh: `通关「${zh}」` }];
		}),
	),

	"Claim Rewards": { en: "Claim", zh: "领取" },
	Claimed: { en: "Claimed", zh: "已领取" },
	Complete: { en: "Done!", zh: "完成！" },

	daily_title: { en: "Today's quests", zh: "每日任务" },
	daily_rest: { en: "New ones in", zh: "距离刷新" },
	daily_more: { en: "The further you get, the more there is to do.", zh: "走得越远，能做的事就越多。" },
	daily_watch: { en: "Watch", zh: "观看" },
	daily_not_done: { en: "Not quite there yet. Finish it first!", zh: "还差一点，先做完再来领！" },
	"Watch an ad and get advanced task reward": {
		en: "The big reward is yours for a short film. Watch it now?",
		zh: "看段视频就能领取这份大奖，现在看吗？",
	},
} satisfies Texts;
