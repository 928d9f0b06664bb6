/*
 * Shows the wait overlay with a message, after closing any open one.
 */
import { textOf } from "../../core";
import { Wait } from "./Wait";

export function open(): void {
	Wait.close();
	Wait.open(textOf("Still_loading"));
}
