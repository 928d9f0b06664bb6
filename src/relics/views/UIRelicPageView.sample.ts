import type { Node } from "../../engine";
import { findSampleRelics } from "./sampleRelics";
import { UIRelicPageView } from "./UIRelicPageView";

export function fill(page: Node): void {
	findSampleRelics();
	const view = page.getComponent(UIRelicPageView)!;
	view.enabled = false;
	view.enabled = true;
}
