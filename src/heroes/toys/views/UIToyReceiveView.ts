import { Component, component, type Node, stopTweens, tween } from "../../../engine";
import { turnForever, VIEW_ANIM_EVENT } from "../../../ui";
import type { ToyItem } from "./ToyItem";

/** The player shall see what he got before he touches it away. */
const PAUSE = 0.6;
const FADE = 0.12;
const TIP_OPACITY = 155;

/** Presents a toy that has just been made. */
@component("UIToyReceiveView")
export class UIToyReceiveView extends Component {
	toyItem!: ToyItem;
	/** "Touch to close". */
	closeTip!: Node;
	/** The rays behind the toy. */
	skinNode!: Node;

	private toyId = -1;
	private canClose = false;

	get touchCloseEnable(): boolean {
		return this.canClose;
	}

	set touchCloseEnable(canClose: boolean) {
		this.canClose = canClose;
		this.closeTip.active = canClose;
	}

	override reuse({ toyId }: { readonly toyId: number }): void {
		this.toyId = toyId;
	}

	override onLoad(): void {
		this.node.getChildByName("background")!.on("touch-start", this.onTouch, this);
	}

	override onEnable(): void {
		this.toyItem.init(this.toyId);
		turnForever(this.skinNode);
		this.touchCloseEnable = false;
		Object.assign(this.closeTip, { opacity: 0, scale: 0.8 });
		this.scheduleOnce(() => {
			this.touchCloseEnable = true;
			stopTweens(this.closeTip);
			void tween(this.closeTip).to(FADE, { opacity: TIP_OPACITY, scale: 1 }).start();
		}, PAUSE + FADE);
	}

	private onTouch(): void {
		if (this.canClose) this.node.emit(VIEW_ANIM_EVENT.Close);
	}
}
