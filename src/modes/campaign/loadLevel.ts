import { Factory } from "../../battle";
import type { LevelInfo } from "../../tables";

const FALLBACK_SCENE = "scene001";

/** The backdrop of a level; the first one for a level that the table lacks. */
export function sceneOf(level: LevelInfo | undefined): string {
	return level?.scene ?? FALLBACK_SCENE;
}

/** Loads the backdrop of a level, and all who come in its waves. */
export async function loadLevel(level: LevelInfo | undefined): Promise<void> {
	const ids = (level?.Waves ?? []).flat().map(({ id }) => id);
	await Promise.all([Factory.Instance.loadScene(sceneOf(level)), Factory.Instance.loadEnemys(ids)]);
}
