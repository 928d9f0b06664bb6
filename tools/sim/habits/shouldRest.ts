import { BattleNormal } from "../../../src/modes";
import { ownsHelp } from "../../../src/player";

/** Defeats by one boss after which more of the same is no use. */
const ENOUGH = 3;

/** Whether a beaten player does best to come back later: he has tried enough, and owns nothing more that would help. */
export function shouldRest(): boolean {
	// the campaign may not have begun yet
	return BattleNormal.Instance?.boosFailTimes >= ENOUGH && !ownsHelp();
}
