/*
 * Fills a view with a sample gain, and leaves a node without ToastAtkView as it is.
 */
import type { Node } from "../../engine";
import { ToastAtkView } from "./ToastAtkView";

export function fill(view: Node): void {
	view.getComponent(ToastAtkView)?.tip("128.4A", "+3.2A", true);
}
