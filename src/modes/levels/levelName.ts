import { Language, LEVEL_DIFFICULTY_COLOR, LEVEL_DIFFICULTY_NAME } from "../../core";
import type { Label } from "../../engine";
import { difficultyName, FIRST_ABYSS, FIRST_HELL } from "../../player";
import { EnemyCfg, type LevelInfo } from "../../tables";
import { INK, WHITE } from "../../ui/kit/colors";

/** Writes a level's grade, in its colour, and its number. */
export function showLevelName(name: Label, number: Label, level: LevelInfo, toName = difficultyName): void {
	name.string = toName(level.difficulty);
	name.node.color = LEVEL_DIFFICULTY_COLOR[Math.min(level.difficulty, FIRST_ABYSS) - 1]!;
	name.outline = level.difficulty < FIRST_HELL ? INK : WHITE; // the last colours are nearly as dark as ink
	number.string = String(level.level);
}

/** The name of one who ends a level. */
export function bossName(enemyId: number): string {
	return Language.Instance.getLangByID(`enemy_${EnemyCfg.Instance.get(enemyId)?.uiAnim}`);
}

/** The short form for banners, which doesn't count the grades of hell. */
export function shortDifficultyName(difficulty: number): string {
	if (difficulty >= FIRST_ABYSS) return difficultyName(difficulty);
	return Language.Instance.getLangByID(LEVEL_DIFFICULTY_NAME[difficulty - 1]!);
}
