/*
 * Popup with two ways out: ok emits ObtainAchemyCoin and then closes, cancel only closes. It hands
 * out nothing itself; that is left to whoever listens for the event.
 */
import { GlobalEvent } from "../../core";
import { type Button, Component, component, globalEvents } from "../../engine";
import { VIEW_ANIM_EVENT } from "../../ui";

/** Asks before free drops run over. */
@component("UIAlchemyRewardTip")
export class UIAlchemyRewardTip extends Component {
	okBtn!: Button;
	cancellBtn!: Button;

	override onLoad(): void {
		const close = () => this.node.emit(VIEW_ANIM_EVENT.Close);
		this.okBtn.node.on("click", () => globalEvents.emit(GlobalEvent.ObtainAchemyCoin), this);
		this.okBtn.node.on("click", close, this);
		this.cancellBtn.node.on("click", close, this);
	}
}
