/*
 * Shows the details of one toy and sends the player's answer as a global event with the toy's
 * number. UIToyMergeView acts on it: a yes adds the toy, a no only redraws its list.
 */
import { GlobalEvent } from "../../../core";
import { type Button, Component, component, type EventName, globalEvents } from "../../../engine";
import { VIEW_ANIM_EVENT } from "../../../ui";
import type { UIToyDetailView } from "./UIToyDetailView";

/** Shows a toy before it goes into a merge. */
@component("UIToySelectedView")
export class UIToySelectedView extends Component {
	detailView!: UIToyDetailView;
	btnSure!: Button;
	btnClose!: Button;

	private toyId = -1;

	override reuse({ toyId }: { readonly toyId: number }): void {
		// Must be set before onEnable, which draws the toy from it.
		this.toyId = toyId;
	}

	override onLoad(): void {
		this.btnSure.node.on("click", () => this.answer(GlobalEvent.SelectToySure), this);
		this.btnClose.node.on("click", () => this.answer(GlobalEvent.SelectToyCancell), this);
	}

	override onEnable(): void {
		this.detailView.init(this.toyId);
	}

	private answer(event: EventName<[toyId: number]>): void {
		// The answer goes out before the window asks to be closed.
		globalEvents.emit(event, this.toyId);
		this.node.emit(VIEW_ANIM_EVENT.Close);
	}
}
