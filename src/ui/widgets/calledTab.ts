import { RedDotComponent } from "../../core";
import type { Toggle } from "../../engine";

/** The first of these tabs to which a badge calls. */
export function calledTab(tabs: readonly Toggle[]): Toggle | undefined {
	return tabs.find((tab) => Number(tab.getComponentInChildren(RedDotComponent)?.count) > 0);
}
