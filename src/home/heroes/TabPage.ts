import { AssetPool, BUNDLE_NAMES } from "../../core";
import { Component, component, type Node, services } from "../../engine";
import { PAGE_EVENTS, UIBase } from "../../ui";

/** A tab whose page is made when somebody first looks at it. The page hears when it is entered and left. */
@component("TabPage")
export class TabPage extends Component {
	/** The path of the page's prefab. */
	url = "";

	private page: Node | null = null;
	private isEntered = false;
	private isLoading = false;

	override onLoad(): void {
		this.node.on(PAGE_EVENTS.PageEnter, this.onEnter, this);
		this.node.on(PAGE_EVENTS.PageExit, this.onExit, this);
	}

	private onEnter(): void {
		this.isEntered = true;
		if (this.page) this.page.emit(PAGE_EVENTS.PageEnter);
		else if (!this.isLoading) void this.create();
	}

	private onExit(): void {
		this.isEntered = false;
		this.page?.emit(PAGE_EVENTS.PageExit);
	}

	private async create(): Promise<void> {
		this.isLoading = true;
		try {
			const page = await AssetPool.Instance.createObjAsync(BUNDLE_NAMES.Game, this.url);
			if (this.isValid) this.add(page);
			else page.destroy();
		} catch (error) {
			services.log.error(`The page "${this.url}" cannot be shown:`, error);
		}
		this.isLoading = false;
	}

	private add(page: Node): void {
		this.page = page;
		this.node.addChild(page);
		// What was there when the view opened has been asked to subscribe then.
		for (const part of page.getComponentsInChildren(UIBase)) part.onGlobalEvent();
		if (this.isEntered) page.emit(PAGE_EVENTS.PageEnter);
	}
}
