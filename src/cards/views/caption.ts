import { LanguageLabel } from "../../core";
import type { Button } from "../../engine";

/** Gives a button the text of another language id, from the next frame on. */
export function caption(button: Button, languageId: string): void {
	button.getComponentInChildren(LanguageLabel)!.dataID = languageId;
}
