import type { Node } from "../../engine";
import { ToastSummonLvup } from "./ToastSummonLvup";

export function fill(view: Node): void {
	view.getComponent(ToastSummonLvup)?.setLevel(4, 5, "<color=#DF6DD8>Epic</color> partners can appear now");
}
