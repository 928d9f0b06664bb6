import { AssetMgr, AudioPlayer, BUNDLE_NAMES, IMAGE_ICON_PATH, MgrUi, textOf, UIPrefabs } from "../../core";
import { Component, component, type Label, type Sprite, tween } from "../../engine";
import { VIEW_ANIM_EVENT } from "../anim";

/** A tap before anybody can have read it would be a slip. */
const LOCK_SECONDS = 0.8;

/** What somebody has worked for, for days or weeks, and has now. */
export interface Milestone {
	/** Language id of the cheer on the ribbon. */
	readonly title: string;
	/** The name of its picture among the icons. */
	readonly icon: string;
	readonly name: string;
	/** What is better from now on. */
	readonly gain: string;
}

/** Gives a great step a moment of its own. Items that somebody has won are shown by `UIAssetReceiveView`. */
@component("UIMilestoneView")
export class UIMilestoneView extends Component {
	titleLabel!: Label;
	icon!: Sprite;
	nameLabel!: Label;
	gainLabel!: Label;
	closeTip!: Label;

	private milestone!: Milestone;
	private canClose = false;

	static celebrate(milestone: Milestone): void {
		void MgrUi.Instance.openViewAsync(UIPrefabs.MilestoneView, { data: milestone });
	}

	override reuse(milestone: Milestone): void {
		this.milestone = milestone;
	}

	override onLoad(): void {
		this.node.getChildByName("background")!.on("touch-end", this.close, this);
	}

	override onEnable(): void {
		const { title, icon, name, gain } = this.milestone;
		this.titleLabel.string = textOf(title);
		this.icon.spriteFrame = AssetMgr.Instance.getSpriteFrame(BUNDLE_NAMES.Game, `${IMAGE_ICON_PATH}/${icon}`);
		this.nameLabel.string = name;
		this.gainLabel.string = gain;
		this.canClose = false;
		this.closeTip.node.opacity = 0;
		this.scheduleOnce(this.unlock, LOCK_SECONDS);
		void AudioPlayer.Instance.playEffect("Audios/present");
	}

	override onDisable(): void {
		this.unschedule(this.unlock);
	}

	private readonly unlock = (): void => {
		this.canClose = true;
		void tween(this.closeTip.node).to(0.12, { opacity: 255 }).start();
	};

	private close(): void {
		if (this.canClose) this.node.emit(VIEW_ANIM_EVENT.Close);
	}
}
