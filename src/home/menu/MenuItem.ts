import { getPageViewUrl, type MenuPageId, type PrefabEntry } from "../../core";
import { Component, component } from "../../engine";

/** Says which page a toggle of the menu opens. */
@component("MenuItem")
export class MenuItem extends Component {
	pageId: MenuPageId = 0;

	getPageView(): PrefabEntry {
		return getPageViewUrl(this.pageId)!;
	}
}
