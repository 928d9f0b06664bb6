import { UNLOCKSYS_ID } from "../../core";
import { Component, component } from "../../engine";
import type { CardLook } from "./UIDetailView";
import { UISlot } from "./UISlot";

/** The page that a bar of slots belongs to. */
export interface SlotsDelegate {
	onSelectSlot(slot: number): void;
	removeEquipSlot?(slot: number): void;
	isLocked(slot: number): boolean;
	getItemInfo(id: number): CardLook;
}

/** The places for cards that fight. It shows what its page knows, and hands on the taps. */
@component("UISlots")
export class UISlots extends Component {
	/** In order; when empty, all that lie below. */
	slots: UISlot[] = [];
	delegate: SlotsDelegate | null = null;
	/** The system that opens the first place; those of the others follow it. */
	protected readonly firstSystem: UNLOCKSYS_ID = UNLOCKSYS_ID.Partner;

	override onLoad(): void {
		if (this.slots.length === 0) this.slots = this.getComponentsInChildren(UISlot);
		for (const [index, slot] of this.slots.entries()) {
			slot.slotIndex = index;
			slot.node.on("click", () => this.delegate?.onSelectSlot(index), this);
			slot.node.on("click-remove", () => this.delegate?.removeEquipSlot?.(index), this);
		}
	}

	refreshEquips(ids: readonly number[]): void {
		for (const index of this.slots.keys()) this.refreshSlot(ids[index] ?? -1, index);
	}

	/** Shows a card in a slot; −1 for none. */
	refreshSlot(id: number, index: number): void {
		const slot = this.slots[index];
		if (!slot || slot.isOpening || !this.delegate) return;
		if (index > 0 && this.delegate.isLocked(index)) {
			slot.showLock(this.firstSystem + index);
			return;
		}
		slot.hideLock();
		if (id < 0) {
			slot.showEmpty();
			return;
		}
		const { icon, quality } = this.delegate.getItemInfo(id);
		slot.showItem(icon, quality);
		slot.hideEmpty();
	}

	showCandidates(): void {
		for (const slot of this.slots) slot.showSelect();
	}

	hideCandidates(): void {
		for (const slot of this.slots) slot.hideSelect();
	}

	onSlotEquipChange(id: number, index: number): void {
		this.refreshSlot(id, index);
	}
}
