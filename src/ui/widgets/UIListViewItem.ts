import { Language, playRedDot } from "../../core";
import {
	type Button,
	component,
	globalEvents,
	type Label,
	type Node,
	type ProgressBar,
	stopTweens,
	tween,
} from "../../engine";
import { IUIItem } from "../items";

/** What a list's screen does when one of its cards is tapped. */
export interface ListItemDelegate {
	onListItemClick(item: UIListViewItem): void;
	onListItemEquip?(item: UIListViewItem): void;
}

/** A card in a list: its level, its copies, and whether it is in use. */
@component("UIListViewItem")
export class UIListViewItem extends IUIItem {
	levelLabel!: Label;
	progressText!: Label;
	progressBar!: ProgressBar;
	btnEquip: Button | null = null;
	/** Marks a card that is in use. */
	equippedFlg!: Node;
	/** Covers a card that the player doesn't have. */
	locked!: Node;
	/** Jumps while the card can be raised. */
	lvupEnableNode: Node | null = null;
	maxNode: Node | null = null;

	itemId = 0;
	delegate: ListItemDelegate | null = null;

	private rest: { readonly y: number; readonly scaleX: number; readonly scaleY: number } | null = null;

	override onLoad(): void {
		this.node.on("click", () => this.delegate?.onListItemClick(this), this);
		this.btnEquip?.node.on("click", () => this.delegate?.onListItemEquip?.(this), this);
		if (this.maxNode) playRedDot(this.maxNode);
	}

	override onEnable(): void {
		this.bounce();
	}

	override onDisable(): void {
		globalEvents.targetOff(this);
	}

	setLevel(level: number): void {
		this.levelLabel.string = `LV${level}`;
	}

	setProgress(count: number, needed: number, isMax = false): void {
		this.progressText.string = isMax ? Language.Instance.getLangByID("Max") : `${count}/${needed}`;
		this.progressBar.progress = isMax ? 1 : count / needed;
	}

	setRedPoint(isShown = false): void {
		if (this.lvupEnableNode) this.lvupEnableNode.active = isShown;
	}

	setMaxPoint(isShown: boolean): void {
		if (this.maxNode) this.maxNode.active = isShown;
	}

	showLocked(): void {
		this.showState({ isOwned: false, isEquipped: false });
	}

	showEquiped(): void {
		this.showState({ isOwned: true, isEquipped: true });
	}

	showNormal(): void {
		this.showState({ isOwned: true, isEquipped: false });
	}

	protected showState({ isOwned, isEquipped }: { isOwned: boolean; isEquipped: boolean }): void {
		this.equippedFlg.active = isEquipped;
		this.locked.active = !isOwned;
		this.levelLabel.node.active = isOwned;
		if (this.btnEquip) this.btnEquip.node.active = isOwned;
	}

	/** The badge hops up and down, and is squashed whenever it lands. */
	private bounce(): void {
		const badge = this.lvupEnableNode;
		if (!badge) return;
		this.rest ??= { y: badge.y, scaleX: badge.scaleX, scaleY: badge.scaleY };
		stopTweens(badge);
		Object.assign(badge, this.rest);
		void tween(badge).by(0.3, { y: 10 }).by(0.3, { y: -10 }).forever().start();
		void tween(badge)
			.by(0.15, { scaleX: 0.4, scaleY: -0.2 }, { easing: "cubicInOut" })
			.by(0.1, { scaleX: -0.4, scaleY: 0.2 })
			.wait(0.35)
			.forever()
			.start();
	}
}
