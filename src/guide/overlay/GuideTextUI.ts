import { BattleWorld } from "../../battle";
import { AudioPlayer, GlobalEvent, GlobalEventTarget, GuideEvent, type GuideType, Language, MgrUi } from "../../core";
import {
	Component,
	component,
	globalEvents,
	type Label,
	type Node,
	type Sprite,
	type SpriteFrame,
	stopTweens,
	tween,
} from "../../engine";
import type { GuideTextRow } from "../../tables";
import { GuideMgr } from "../GuideMgr";

/** Opacity of a text that has come far enough for somebody to have seen it. */
const READABLE = 200;

/** Tells a story page by page; a tap turns them. Then the guide goes on. */
@component("GuideTextUI")
export class GuideTextUI extends Component {
	textLabel!: Label;
	/** Shows the picture that has the name of the page's text. */
	picture!: Sprite;
	pictures: SpriteFrame[] = [];

	private row: GuideTextRow | null = null;
	private page = 0;

	override onLoad(): void {
		this.node.on("touch-end", this.onTap, this);
		globalEvents.on(GlobalEvent.GuideTextShow, this.open, this);
		GlobalEventTarget.on(GuideEvent.END, this.hide, this);
	}

	override onDestroy(): void {
		globalEvents.targetOff(this);
		GlobalEventTarget.targetOff(this);
	}

	open(_isBefore: boolean, _type: GuideType, row: GuideTextRow): void {
		Object.assign(this, { row, page: 0 });
		MgrUi.Instance?.closeAll();
		BattleWorld.Instance?.pause();
		this.node.active = true;
		this.nextPage();
	}

	private onTap(): void {
		if (this.textLabel.node.opacity < READABLE) return; // two quick taps turn one page
		void AudioPlayer.Instance.playEffect("Audios/button");
		this.nextPage();
	}

	private nextPage(): void {
		const text = this.row?.text[this.page];
		if (text === undefined) {
			this.close();
			return;
		}
		this.page++;
		this.textLabel.string = Language.Instance.getLangByID(text);
		fadeIn(this.textLabel.node);
		void this.show(this.pictures.find(({ name }) => name === text) ?? null);
	}

	/** The first pictures of all may still be on their way. */
	private async show(picture: SpriteFrame | null): Promise<void> {
		this.picture.spriteFrame = picture;
		this.picture.node.opacity = 0;
		await picture?.texture?.fetchPixels();
		if (this.picture.spriteFrame === picture) fadeIn(this.picture.node);
	}

	private hide(): void {
		if (!this.node.active) return;
		this.node.active = false;
		BattleWorld.Instance?.resume();
	}

	private close(): void {
		this.hide();
		GuideMgr.instance.storyTold();
	}
}

function fadeIn(node: Node): void {
	stopTweens(node);
	node.opacity = 0;
	void tween(node).to(0.4, { opacity: 255 }).start();
}
