import { storage } from "../../../engine";

const SAVE_KEY = "userOpenId";

/** By what a mini-game's platform knows the player; empty before the first login. */
export function openId(): string {
	return storage.getItem(SAVE_KEY) ?? "";
}

export function saveOpenId(id: string): void {
	storage.setItem(SAVE_KEY, id);
}
