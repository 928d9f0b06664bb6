import { HOUR, Tools } from "../../core";
import { MgrLevel } from "../../modes";

const NIGHT = 8.5 * HOUR;

/** Somebody who has come far enough to find gear was away from the game for a night. */
export function sleepOver(): void {
	MgrLevel.Instance.unlockNormalLevel(40);
	Tools.serverTime += NIGHT;
}
