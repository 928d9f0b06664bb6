/*
 * Fills the view with a step from level 4 to 5, and a message in which a coloured quality name
 * takes the place of "{s}".
 */
import { Language, QUALITY_COLOR, QUALITY_NAME } from "../../core";
import type { Node } from "../../engine";
import { ToastSummonLvup } from "./ToastSummonLvup";

export function fill(view: Node): void {
	const language = Language.Instance;
	const quality = `<color=#${QUALITY_COLOR[7]}>${language.getLangByID(QUALITY_NAME[7])}</color>`;
	const news = language.getLangByID("UpgradeTip").replace("{s}", quality);
	view.getComponent(ToastSummonLvup)?.setLevel(4, 5, news);
}
