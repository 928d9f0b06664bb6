import { Language, QUALITY_NAME } from "../../core";
import type { Node } from "../../engine";
import { ToastSummonLvup } from "./ToastSummonLvup";

export function fill(view: Node): void {
	const language = Language.Instance;
	const news = language.getLangByID("UpgradeTip").replace("{s}", language.getLangByID(QUALITY_NAME[4]));
	view.getComponent(ToastSummonLvup)?.setLevel(4, 5, news);
}
