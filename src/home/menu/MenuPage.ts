import { GlobalEvent, MgrUi, type PrefabEntry } from "../../core";
import { Component, component, globalEvents, type Node, showWhole } from "../../engine";

/** Holds the page that is open. While there is none, the stat panel shows. Its node emits "page-closed" when a page closes itself. */
@component("MenuPage")
export class MenuPage extends Component {
	userPropView!: Node;

	currOpenView: Node | null = null;
	/** The number of the last wish; pages that arrive for an earlier one are sent back. */
	private wish = 0;

	override onEnable(): void {
		globalEvents.on(GlobalEvent.CloseAllView, this.hide, this);
	}

	override onDisable(): void {
		globalEvents.off(GlobalEvent.CloseAllView, this.hide, this);
	}

	/** Opens a page in place of the one that is open. Answers false when it could not be opened. */
	async show(entry: PrefabEntry, data?: unknown): Promise<boolean> {
		this.hide();
		const wish = this.wish;
		const page = await MgrUi.Instance.openViewAsync(entry, { root: this.node, data });
		if (wish !== this.wish) {
			// who has looked elsewhere while it was loading, and come back, has got the same one
			if (page !== this.currOpenView) page?.emit("remove", page);
			return true;
		}
		if (!page) return false;
		this.currOpenView = page;
		page.once("removed", this.onRemoved, this);
		void this.coverPanel(page);
		return true;
	}

	hide(): void {
		this.wish++;
		const page = this.currOpenView;
		this.currOpenView = null;
		page?.off("removed", this.onRemoved, this);
		page?.emit("remove", page);
		this.userPropView.active = true;
	}

	/** The panel stays until the page shows: there is nothing behind it. */
	private async coverPanel(page: Node): Promise<void> {
		await showWhole(page);
		if (page === this.currOpenView) this.userPropView.active = false;
	}

	private onRemoved(): void {
		this.currOpenView = null;
		this.userPropView.active = true;
		this.node.emit("page-closed");
	}
}
