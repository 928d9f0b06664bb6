/*
 * Plays the clip of a relic being found and lets the player close the view only after it. reuse()
 * must set the relic before onEnable, which hides everything and starts the clip. One timer
 * reveals the icon and texts partway through; the end of the clip starts another that allows
 * closing and fades in the tip. A touch on the background then emits the close event.
 */
import { AssetMgr, BUNDLE_NAMES, IMAGE_ICON_PATH, Language, SpecialGuideEnum, textOf } from "../../core";
import {
	Component,
	component,
	type Label,
	type Node,
	type Skeleton,
	type Sprite,
	stopTweens,
	tween,
} from "../../engine";
import { neighbours } from "../../player";
import { RelicCfg } from "../../tables";
import { VIEW_ANIM_EVENT } from "../../ui";

const CLIP = "open";
/** The share of the clip after which the relic is out of the ground. */
const REVEALED = 0.55;
const TIP_DELAY = 0.6;
const TIP_FADE = 0.12;
const TIP_OPACITY = 155;

/** A relic comes out of the ground. */
@component("UIRelicFindResult")
export class UIRelicFindResult extends Component {
	anim!: Skeleton;
	icon!: Sprite;
	nameLabel!: Label;
	descLabel!: Label;
	closeTip!: Node;

	relicId = 0;
	private canClose = false;

	get touchCloseEnable(): boolean {
		return this.canClose;
	}

	/**
	 * Keeps the flag and the tip together, so the tip is never active while touches are ignored.
	 */
	set touchCloseEnable(isOn: boolean) {
		this.canClose = isOn;
		this.closeTip.active = isOn;
	}

	override reuse(relicId: number): void {
		this.relicId = relicId;
	}

	override onLoad(): void {
		const background = this.node.getChildByName("background")!;
		background.on("touch-end", this.onTouch, this);
		neighbours.guide.pointAt(SpecialGuideEnum.TouchAnyWhere, background, { isReady: () => this.touchCloseEnable });
	}

	override onEnable(): void {
		const { icon, name, desc, effectValue } = RelicCfg.Instance.get(this.relicId)!;
		// Timers and tweens of an earlier showing would otherwise reveal the icon or allow closing
		// too soon in this one.
		this.unscheduleAll();
		stopTweens(this.icon.node);
		stopTweens(this.closeTip);
		this.icon.spriteFrame = AssetMgr.Instance.getSpriteFrame(BUNDLE_NAMES.Game, `${IMAGE_ICON_PATH}/${icon}`);
		this.icon.node.opacity = 0;
		this.nameLabel.string = "";
		this.descLabel.string = "";
		this.touchCloseEnable = false;
		this.anim.setCompleteListener(this.onOpened);
		this.anim.play(CLIP, false);
		// Timed by the clip's own length: a clip of 2 seconds reveals the relic after 1.1.
		this.scheduleOnce(() => {
			this.icon.node.opacity = 255;
			this.icon.node.scale = 0.3;
			void tween(this.icon.node).to(0.25, { scale: 1 }, { easing: "backOut" }).start();
			this.nameLabel.string = Language.Instance.getLangByID(name);
			this.descLabel.string = textOf(desc, { value: effectValue });
		}, REVEALED * this.anim.skeletonData!.clipLength(CLIP));
	}

	override onDisable(): void {
		this.anim.setCompleteListener(null);
	}

	/**
	 * An arrow function, so that it can be handed over as a listener and still find this view.
	 */
	private readonly onOpened = (): void => {
		this.anim.setCompleteListener(null);
		// Closing becomes possible 0.72 seconds after the clip ends, just as the tip begins to
		// fade in.
		this.scheduleOnce(() => {
			this.touchCloseEnable = true;
			this.closeTip.opacity = 0;
			this.closeTip.scale = 0.6;
			void tween(this.closeTip).to(TIP_FADE, { opacity: TIP_OPACITY, scale: 1 }).start();
		}, TIP_DELAY + TIP_FADE);
	};

	private onTouch(): void {
		if (this.touchCloseEnable) this.node.emit(VIEW_ANIM_EVENT.Close);
	}
}
