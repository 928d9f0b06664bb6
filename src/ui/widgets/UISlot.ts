import { type Button, component, FrameClips, type Node, Sprite, type SpriteFrame } from "../../engine";
import { UnlockCtrl } from "../../player";
import { SysUnlockCfg } from "../../tables";
import { IUIItem } from "../items";
import { dropLock, focusOn } from "./lockFall";

/** One place for a card that fights. */
@component("UISlot")
export class UISlot extends IUIItem {
	/** Covers a place that isn't open yet; its last child is the padlock. */
	lockNode!: Node;
	/** Shown while the player chooses a place for a card. Its child "finger" may point at it. */
	checkNode!: Node;
	emptyNode!: Node;
	btnRemove: Button | null = null;
	/** Grounds for the child "ying": while the place can be chosen, and otherwise. */
	spriteDiFrame: SpriteFrame[] = [];

	slotIndex = -1;
	/** Its padlock is falling off. Until that is over, nothing else shows here. */
	isOpening = false;
	/** The system that opens the place. */
	private system = 0;
	private isFilled = false;

	override onLoad(): void {
		this.btnRemove?.node.on("click", () => this.node.emit("click-remove", this), this);
		this.lockNode.on("click", this.tellWhatIsMissing, this);
	}

	showItem(icon: string, quality: number): void {
		this.setIcon(icon);
		this.setQuality(quality);
		this.qualitySprite!.node.opacity = 255;
		this.isFilled = true;
		this.showRemove(true);
	}

	showEmpty(): void {
		this.setEmpty();
		this.qualitySprite!.node.opacity = 0;
		this.emptyNode.active = true;
		this.isFilled = false;
		this.showRemove(false);
	}

	hideEmpty(): void {
		this.emptyNode.active = false;
	}

	/** A tap on the lock says what the system waits for. */
	showLock(system: number): void {
		this.system = system;
		this.lockNode.active = true;
		this.showRemove(false);
	}

	hideLock(): void {
		this.lockNode.active = false;
	}

	showSelect(): void {
		if (this.lockNode.active) return;
		this.checkNode.active = true;
		this.finger?.play();
		this.setGround(0);
		this.showRemove(false);
	}

	hideSelect(): void {
		this.checkNode.active = false;
		this.finger?.stop();
		this.setGround(1);
		this.showRemove(this.isFilled && !this.lockNode.active);
	}

	/** Points the light at the place; then its padlock falls off. */
	async playUnlockAni(done?: () => void): Promise<void> {
		this.isOpening = true;
		const darken = await focusOn(this.node);
		this.showEmpty();
		const isThere = await dropLock(this.node, this.lockNode, darken);
		this.isOpening = false;
		if (!isThere) return;
		this.showEmpty();
		done?.();
	}

	private get finger(): FrameClips | null {
		return this.checkNode.getChildByName("finger")?.getComponent(FrameClips) ?? null;
	}

	private setGround(index: number): void {
		const ground = this.node.getChildByName("ying")?.getComponent(Sprite);
		if (ground && this.spriteDiFrame[index]) ground.spriteFrame = this.spriteDiFrame[index];
	}

	/** Not while the player chooses a place: a tap on it puts the chosen card there. */
	private showRemove(isShown: boolean): void {
		if (this.btnRemove) this.btnRemove.node.active = isShown && !this.checkNode.active;
	}

	private tellWhatIsMissing(): void {
		const row = SysUnlockCfg.Instance.getUnlockDataBySysType(this.system);
		if (row) UnlockCtrl.Instance.showUnclockTips(row);
	}
}
