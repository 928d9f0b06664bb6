import {
	GlobalEvent,
	GuidePlace,
	type LanguageLabel,
	MenuToggleType,
	MgrUi,
	SpecialGuideEnum as Step,
	textOf,
	UIPrefabs,
} from "../../../core";
import { type Button, Component, component, globalEvents, type Label, Sprite, type SpriteFrame } from "../../../engine";
import { InsertAdType, MgrAds, OpenUIType } from "../../../platform";
import { currentHelps, helps, helpText, isWayOpen, leadToHelp } from "../../../player";
import { shutButton, VIEW_ANIM_EVENT } from "../../../ui";

/** The places behind the rows' buttons. The first row leads to the main screen, and so to everything else. */
const DOORS: readonly (readonly number[])[] = [
	[],
	[Step.TouchGearShopMenu, Step.TouchSkillShopMenu, Step.TouchPartnerShopMenu],
	[GuidePlace.Blessings],
	[Step.TouchBossMenu],
];

/** After a defeat: where the player can grow stronger. */
@component("UIGameLost")
export class UIGameLost extends Component {
	/** To the stats on the main screen. */
	btnGo!: Button;
	btnGo1!: Button;
	btnGo2!: Button;
	btnGo3!: Button;
	btnClose!: Button;
	/** Says what helps most now. */
	message!: Label;
	/** What the first row is about: training, or whatever the hand will show. */
	firstRow!: LanguageLabel;
	/** In the order of the buttons; the best one has the second face, and so has its button. */
	rows: Sprite[] = [];
	faces: SpriteFrame[] = [];
	/** At rest and pressed. */
	buttonFaces: SpriteFrame[] = [];

	private help: string | undefined;

	override onLoad(): void {
		const acts = [
			() => {},
			() => globalEvents.emit(GlobalEvent.ShowPageView, MenuToggleType.Shop),
			() => void MgrUi.Instance.openViewAsync(UIPrefabs.BlessPropView),
			() => globalEvents.emit(GlobalEvent.ShowPageView, MenuToggleType.Battle),
		];
		for (const [row, button] of this.buttons.entries()) {
			button.node.on("click", () => this.leaveFor(row, acts[row]!), this);
		}
		this.btnClose.node.on("click", this.close, this);
	}

	override onEnable(): void {
		MgrAds.Instance.showBanner(OpenUIType.LevelFailed);
		[this.help] = currentHelps();
		const best = this.bestRow;
		for (const [row, sprite] of this.rows.entries()) {
			const isBest = row === best;
			sprite.spriteFrame = this.faces[Number(isBest)] ?? null;
			const [face, pressed] = this.buttonFaces.slice(isBest ? 2 : 0);
			const button = this.buttons[row]!;
			button.getComponent(Sprite)!.spriteFrame = face ?? null;
			button.pressedSprite = pressed ?? null;
			shutButton(button, "locked", !isWayOpen(DOORS[row]!), textOf("Jump_Unlock_System"));
		}
		const isShown = best === 0 && this.way[0]! < GuidePlace.Stat;
		this.firstRow.dataID = isShown ? "lost_follow" : "lost_train";
		this.message.string = this.help ? helpText(this.help) : textOf("lost_message");
	}

	override onDisable(): void {
		MgrAds.Instance.hideBanner();
	}

	private close(): void {
		MgrAds.Instance.showInterstitial(InsertAdType.LevelAd, OpenUIType.LevelFailed);
		this.node.emit(VIEW_ANIM_EVENT.Close);
	}

	private get buttons(): readonly Button[] {
		return [this.btnGo, this.btnGo1, this.btnGo2, this.btnGo3];
	}

	private get way(): readonly number[] {
		return this.help ? helps[this.help]!.way() : [];
	}

	/** The row that leads to what helps most, −1 for none. */
	private get bestRow(): number {
		if (!this.help) return -1;
		return Math.max(
			0,
			DOORS.findIndex((places) => places.includes(this.way[0]!)),
		);
	}

	/** Closes this view, then all others, and goes where the player wants to. Who follows the advice is led to its end. */
	private leaveFor(row: number, act: () => void): void {
		const help = row === this.bestRow ? this.help : undefined;
		this.node.once("removed", () => {
			MgrUi.Instance.closeAll();
			act();
			if (help) leadToHelp(help);
		});
		this.node.emit(VIEW_ANIM_EVENT.Close);
	}
}
