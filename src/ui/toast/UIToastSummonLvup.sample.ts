import type { Node } from "../../engine";
import { ToastSummonLvup } from "./ToastSummonLvup";

export function fill(view: Node): void {
	view.getComponent(ToastSummonLvup)?.setLevel(4, 5, "<color=#8741DA>Epic</color> partners can appear now");
}
