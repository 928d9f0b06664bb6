import { type Amount, Language, NumberPlus, playRedDot, QUALITY_NAME, upToDate } from "../../core";
import type { Button, Label, Node, ProgressBar } from "../../engine";
import { IUIItem, paintQuality } from "../items";
import { shutButton } from "./shutButton";

/** What a detail popup is opened with. */
export interface DetailData {
	readonly id: number;
	/** Whether the card can be used and raised from here. */
	readonly showBtn: boolean;
}

/** What every card's table says of it. `name` is a language id. */
export interface CardLook {
	readonly icon: string;
	readonly quality: number;
	readonly name: string;
}

/** The base of popups that tell everything about one card. */
export abstract class UIDetailView extends IUIItem {
	/** In the colour of the quality. */
	qualityNameLabel!: Label;
	nameLabel!: Label;
	levelLabel!: Label;
	progressBar!: ProgressBar;
	progressText!: Label;
	/** What owning the card gives. */
	ownedValue!: Label;
	btnEquip!: Button;
	btnEnhance!: Button;
	/** Says that the card can be raised. */
	lvupEnableNode: Node | null = null;

	itemId = 0;
	protected _showBtn = true;

	protected abstract getCfgData(id: number): CardLook;
	/** Shows what only this kind of card has. */
	protected abstract refreshDetail(): void;
	protected abstract getBtnEequipInteractable(): boolean;
	protected abstract getBtnEnhanceInteractable(): boolean;
	/** What a tap on the grey button says that would raise the card. */
	protected abstract get whatIsShort(): string;
	protected abstract onClickEquip(): void;
	protected abstract onClickEnhance(): void;

	override reuse({ id, showBtn }: DetailData): void {
		this.itemId = id;
		this._showBtn = showBtn;
	}

	override onLoad(): void {
		this.btnEquip.node.on("click", () => this.onClickEquip(), this);
		this.btnEnhance.node.on("click", () => this.onClickEnhance(), this);
	}

	override onEnable(): void {
		if (this.lvupEnableNode) playRedDot(this.lvupEnableNode);
		this.refresh();
		upToDate(this, this.refreshAll);
	}

	/** Shows what changes while the card stays the same. */
	refreshAll(): void {
		this.refreshDetail();
		this.refreshBtnStatus();
	}

	refresh(): void {
		const { quality, name, icon } = this.getCfgData(this.itemId);
		this.setQuality(quality);
		this.setQualityName(quality);
		this.setName(name);
		this.setIcon(icon);
	}

	refreshBtnStatus(): void {
		const canRise = this.getBtnEnhanceInteractable();
		shutButton(this.btnEquip, "over", !this.getBtnEequipInteractable());
		shutButton(this.btnEnhance, "dear", !canRise, this.whatIsShort);
		this.setRedPoint(canRise);
		this.btnEquip.node.active = this._showBtn;
		this.btnEnhance.node.active = this._showBtn;
	}

	setQualityName(quality: number): void {
		this.qualityNameLabel.string = Language.Instance.getLangByID(QUALITY_NAME[quality]);
		paintQuality(this.qualityNameLabel, quality);
	}

	setName(languageId: string): void {
		this.nameLabel.string = Language.Instance.getLangByID(languageId);
	}

	setLevel(level: number): void {
		this.levelLabel.string = `LV${level}`;
	}

	/** A card that needs no more copies is complete. */
	setProgress(count: number, needed: number): void {
		this.progressBar.progress = needed > 0 ? count / needed : 1;
		this.progressText.string = needed > 0 ? `${count}/${needed}` : Language.Instance.getLangByID("Max");
	}

	setOwnedValue(percent: Amount): void {
		this.ownedValue.string = `+${NumberPlus.format(percent)}%`;
	}

	setRedPoint(isShown = false): void {
		if (this.lvupEnableNode) this.lvupEnableNode.active = isShown;
	}
}
