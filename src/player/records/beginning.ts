import { LocalStorage, Tools } from "../../core";

const SAVE_KEY = "createTime";

/** The moment of the player's first day; 0 if nobody has noted it. */
export function beganAt(): number {
	return LocalStorage.getItem(SAVE_KEY, 0);
}

/** The same, noted when it is first asked for. */
export function noteBeginning(): number {
	if (!beganAt()) LocalStorage.setItem(SAVE_KEY, Tools.GetNowTime());
	return beganAt();
}
