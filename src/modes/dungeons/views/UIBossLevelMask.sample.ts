import { BattleWorld } from "../../../battle";
import { GAME_LEVEL_TYPE } from "../../../core";

/** The whole fight with it. */
export function open(): void {
	BattleWorld.Instance.switchGameMode(GAME_LEVEL_TYPE.CaveRush);
}
