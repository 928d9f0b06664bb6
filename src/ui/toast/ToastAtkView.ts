/*
 * Shows a battle value and its change on a strip that fades in, stays and fades out. A
 * StripTimeline made on load is started on each enable and fed with each frame's time; it works on
 * the strip through callbacks. The last of them emits "remove" with the component, so whoever
 * listens has to take the node away.
 */
import { AssetMgr, BUNDLE_NAMES, COLOR_GREEN } from "../../core";
import { IMAGE_ICON_PATH } from "../../core/const";
import { Component, component, type Label, type Sprite, tween } from "../../engine";
import { StripTimeline } from "./StripTimeline";

const FADE_SECONDS = 0.1;
const LOSS_COLOR = "#DF1AFF";

/** Tells the new battle value and its change. */
@component("ToastAtkView")
export class ToastAtkView extends Component {
	atkLabel: Label | null = null;
	atkAddLabel: Label | null = null;
	arrawSprite: Sprite | null = null;
	private timeline!: StripTimeline;

	override onLoad(): void {
		this.timeline = new StripTimeline(this.node, {
			staySeconds: 2,
			show: () => this.fade(255),
			hide: () => this.fade(0),
			done: () => this.node.emit("remove", this),
		});
	}

	override onEnable(): void {
		this.node.opacity = 0;
		this.timeline.start();
	}

	override lateUpdate(dt: number): void {
		this.timeline.update(dt);
	}

	/**
	 * Only `up` picks the colour and the arrow. The sign in `change` is not read: "+3.2A" with
	 * false would stand in the loss colour beside a down arrow.
	 */
	tip(value: string, change: string, up: boolean): void {
		if (this.atkLabel) this.atkLabel.string = value;
		if (this.atkAddLabel) {
			this.atkAddLabel.string = change;
			this.atkAddLabel.node.color = up ? COLOR_GREEN : LOSS_COLOR;
		}
		const arrow = up ? "icon_arrow_up" : "icon_arrow_down";
		if (this.arrawSprite)
			this.arrawSprite.spriteFrame = AssetMgr.Instance.getSpriteFrame(BUNDLE_NAMES.Game, `${IMAGE_ICON_PATH}/${arrow}`);
	}

	private fade(opacity: number): void {
		tween(this.node).to(FADE_SECONDS, { opacity }).start();
	}
}
