import type { Node } from "../../engine";
import { PAGE_EVENTS } from "../../ui";
import { grantSampleCards } from "./sampleCards";

export function fill(view: Node): void {
	grantSampleCards();
	view.emit(PAGE_EVENTS.PageEnter);
}
