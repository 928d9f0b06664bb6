import { ASSET_TYPE, GAME_LEVEL_TYPE, NumberPlus, WAYS } from "../core";
import { helps, UserData } from "../player";
import { GoldRushCfg, LevelCfg } from "../tables";
import { MgrLevel } from "./levels/MgrLevel";

const { BossRush } = GAME_LEVEL_TYPE;

/** What the diamonds behind the gate bring. */
const DIAMONDS = 0.03;
/** Whoever has beaten a boss on the road who strikes so many times as hard needs half the time at most. */
const MARGIN = 2;

/** Whether the player has beaten a difficulty, or has long outgrown it. */
function isSure(difficulty: number): boolean {
	const levels = MgrLevel.Instance;
	if (levels.getBossLevelCompleteCount(BossRush, difficulty).count > 0) return true;
	const beaten = LevelCfg.Instance.get(levels.unlockLevel - 1);
	const { multiAttack } = GoldRushCfg.Instance.get(difficulty)!;
	return !!beaten && NumberPlus.compare(beaten.multiAttack, NumberPlus.mul(multiAttack, MARGIN));
}

/** A difficulty that is sure pays nearly as much as the next one. But only the highest one leads on. */
function wayToGate(): readonly number[] {
	const levels = MgrLevel.Instance;
	const difficulty = levels.getCurDifficulty(BossRush);
	const highest = levels.getMaxDifficulty(BossRush);
	if (difficulty === highest - 1 && isSure(highest)) return WAYS.harderGate;
	return difficulty === 1 || isSure(difficulty) ? WAYS.gate : WAYS.easierGate;
}

helps.gate = {
	count: () => UserData.Instance.getItem(ASSET_TYPE.BossRushKey),
	worth: () => DIAMONDS,
	way: wayToGate,
};
