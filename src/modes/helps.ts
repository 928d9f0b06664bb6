import { ASSET_TYPE, GAME_LEVEL_TYPE, WAYS } from "../core";
import { helps, UserData } from "../player";
import { MgrLevel } from "./levels/MgrLevel";

const { BossRush } = GAME_LEVEL_TYPE;

/** What the diamonds behind the gate bring. */
const DIAMONDS = 0.03;

function isNewDifficulty(): boolean {
	const difficulty = MgrLevel.Instance.getCurDifficulty(BossRush);
	return difficulty > 1 && MgrLevel.Instance.getBossLevelCompleteCount(BossRush, difficulty).count === 0;
}

helps.gate = {
	count: () => UserData.Instance.getItem(ASSET_TYPE.BossRushKey),
	worth: () => DIAMONDS,
	/** A difficulty that he has beaten pays nearly as much as the next one, and is sure. */
	way: () => (isNewDifficulty() ? WAYS.easierGate : WAYS.gate),
};
