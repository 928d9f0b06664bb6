import { Language, LEVEL_DIFFICULTY_NAME, LEVEL_NAME_NUM, UNLOCKSYS_LAN_ID, UnlockSysType } from "../../core";
import { LevelCfg, type SysUnlockRow } from "../../tables";

/** Grades from here on share a name, and are told apart by a numeral. */
export const FIRST_HELL = 4;
export const FIRST_ABYSS = 7;
/** Chain quests are numbered from here. */
const QUEST_NUMBERS = 20000;

/** What a grade of the campaign is called: "Hard", "HellⅡ". */
export function difficultyName(difficulty: number): string {
	const name = LEVEL_DIFFICULTY_NAME[Math.min(difficulty, FIRST_ABYSS) - 1];
	const first = difficulty < FIRST_ABYSS ? FIRST_HELL : FIRST_ABYSS;
	return Language.Instance.getLangByID(name) + (LEVEL_NAME_NUM[difficulty - first] ?? "");
}

/** Tells what a locked system waits for. */
export function lockTip({ unlockType, unlockValue }: SysUnlockRow): string {
	const template = Language.Instance.getLangByID(UNLOCKSYS_LAN_ID[unlockType] ?? "");
	return template.replace("{s}", threshold(unlockType, unlockValue));
}

function threshold(kind: UnlockSysType, value: number): string {
	const level = kind === UnlockSysType.Level && LevelCfg.Instance.get(value);
	if (level) return `${difficultyName(level.difficulty)} ${level.level}`;
	return String(kind === UnlockSysType.Task ? value - QUEST_NUMBERS : value);
}
