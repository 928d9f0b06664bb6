import { bossGuide } from "../../battle/world/IBattleCtrl";
import { GlobalEvent, Language, Stage, Utils } from "../../core";
import { component, director, easings, globalEvents, moveKeepingPlace, type Node, type Vec2 } from "../../engine";
import { WeakGuide, WeakGuideType } from "./WeakGuide";

const PLACE = { x: 0, y: -50 };
const PLACE_LATER = { x: 0, y: -60 };
/** Seconds for which the bubble is there to be read, and for which it folds up. */
const READ = 6;
const FOLD = 0.3;
/** From the button's middle to the mark that is left then: at its upper right corner, where nothing else stands. */
const CORNER = { x: 84, y: 38 };

/**
 * Tells who has lost how to call the boss again: with some light the first time, in a bubble ever after. That lies on other
 * buttons, so it soon folds up into a small mark, until the next defeat.
 */
@component("BossWeakGuide")
export class BossWeakGuide extends WeakGuide {
	override readonly weakGuideType = WeakGuideType.Boss;

	private place: Vec2 = PLACE;
	/** The words about the defeat come first. */
	private hasJustLost = false;
	/** Seconds for which the bubble has been there since it was asked for. */
	private seen = 0;
	/** The light is on the button; ends the player's look at it. */
	private darken: (() => void) | null = null;

	override onLoad(): void {
		globalEvents.on(GlobalEvent.RestartLevel, this.onRestart, this);
		globalEvents.on(GlobalEvent.BossTip, this.comeBack, this);
		this.node.on("click", this.hide, this);
		void this.showHint();
	}

	override onDestroy(): void {
		super.onDestroy();
		globalEvents.targetOff(this);
	}

	/** The button swells and shrinks; words to be read keep still. */
	override lateUpdate(dt: number): void {
		if (Stage.Instance.isSilent) this.hasJustLost = false;
		super.lateUpdate(dt);
		const hint = this.guideNode;
		if (hint?.parent === this.node) this.keepStill(hint);
		if (hint?.opacity) this.fold(hint, dt);
	}

	protected override doAction(): void {
		this.setFinger({ x: 0, y: 0 }, 0);
		this.pulse();
	}

	/** It makes way for everything else. */
	protected override get isWelcome(): boolean {
		if (this.darken) return true;
		return !this.hasJustLost && Stage.Instance.hasRoomForRemarks;
	}

	/** The scale between two of the button's heartbeats. */
	private readonly restScale = 1.2;

	private keepStill(hint: Node): void {
		const { scale } = this.node;
		hint.scale = 1 / scale;
		hint.setPosition((this.place.x * this.restScale) / scale, (this.place.y * this.restScale) / scale);
	}

	private fold(hint: Node, dt: number): void {
		this.seen += dt;
		const folded = easings.smooth(Math.min(1, Math.max(0, this.seen - READ) / FOLD));
		hint.getChildByName("textDilalog")!.scale = 1 - folded;
		const mark = hint.getChildByName("mark")!;
		mark.scale = folded;
		mark.setPosition(CORNER.x, CORNER.y - this.place.y * this.restScale);
	}

	private onRestart(): void {
		this.hasJustLost = true;
		if (bossGuide.value) void this.showHint();
		else Stage.Instance.whenQuiet(() => this.emphasise());
	}

	private async showHint(): Promise<void> {
		this.seen = 0;
		await this.show();
		this.place = PLACE;
		this.showTxt(Language.Instance.getLangByID("Boss_Guide_Tip"));
		this.hideFinger();
	}

	/** The campaign's title leaves light on its button only; the hint lies above the darkness meanwhile. */
	private async emphasise(): Promise<void> {
		if (bossGuide.value || !this.node.activeInHierarchy) return;
		bossGuide.value = 1;
		const isDark = new Promise<void>((resolve) => {
			this.darken = resolve;
		});
		globalEvents.emit(GlobalEvent.BossGuide);
		await Utils.wait(0.5);
		await this.showHint();
		const app = director.find("App");
		if (this.guideNode && app) {
			this.keepStill(this.guideNode);
			moveKeepingPlace(this.guideNode, app);
			this.guideNode.scale = 1; // the button's own size doesn't count here
		}
		await isDark;
	}

	private comeBack(): void {
		this.darken?.();
		this.darken = null;
		if (!this.guideNode) return;
		this.guideNode.parent = this.node;
		this.place = PLACE_LATER;
	}
}
