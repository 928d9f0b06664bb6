/*
 * Asks for one sample banner; without a `GlobalNotify` instance nothing is queued.
 */
import { textOf } from "../../core";
import { GlobalNotify } from "./GlobalNotify";

export function open(): void {
	GlobalNotify.open(textOf("Game_Tips_02"));
}
