/*
 * Ties the popup of one card to the family its subclass names, so partners and skills can share
 * this code. What it shows is read from the family's manager by item id and not kept here. A tap
 * on equip goes through toggleCard and closes the popup, while a tap on enhance goes through
 * growCard and sends no close.
 */
import { neighbours } from "../../player";
import { type CardLook, UIDetailView, VIEW_ANIM_EVENT } from "../../ui";
import { caption } from "./caption";
import { type CardFamily, toggleCard } from "./families";
import { copiesShort, growCard, queueMerges } from "./growing";

/** The popup of a card that stands in slots: it can be put into one, taken out, raised and merged from here. */
export abstract class UISlotCardDetail extends UIDetailView {
	protected abstract readonly family: CardFamily;

	override onLoad(): void {
		super.onLoad();
		neighbours.guide.pointAt(this.family.guide.equip, this.btnEquip.node);
	}

	protected override getCfgData(id: number): CardLook {
		return this.family.rows.get(id)!;
	}

	protected override refreshDetail(): void {
		const { level, count, needed } = this.family.manager.getProgress(this.itemId);
		this.setLevel(level);
		this.setProgress(count, needed);
	}

	override refreshBtnStatus(): void {
		super.refreshBtnStatus();
		// Slot 0 counts as equipped; a negative index means the card stands in no slot.
		const isInSlot = this.family.manager.getEquipedIdx(this.itemId) >= 0;
		caption(this.btnEquip, isInSlot ? "btn_remove" : "btn_equip");
		caption(this.btnEnhance, this.isComplete ? "btn_merge" : "btn_enhance");
	}

	protected override getBtnEequipInteractable(): boolean {
		return this.isOwned;
	}

	protected override getBtnEnhanceInteractable(): boolean {
		return this.family.manager.getProgress(this.itemId).canGrow;
	}

	protected override onClickEquip(): void {
		if (!this.isOwned) return;
		toggleCard(this.family, this.itemId);
		// Closes also when toggleCard found no free slot and only emitted selectSlot.
		this.node.emit(VIEW_ANIM_EVENT.Close);
	}

	protected override onClickEnhance(): void {
		const { manager, enhanceType } = this.family;
		const merge = growCard(manager, this.itemId);
		// growCard answers null for a plain rise in level or an empty merge, so neither queues a
		// result.
		if (merge) queueMerges({ type: enhanceType, results: [merge] });
	}

	protected override get whatIsShort(): string {
		return copiesShort(this.family.manager, this.itemId);
	}

	private get isOwned(): boolean {
		return this.family.manager.getData(this.itemId) !== undefined;
	}

	private get isComplete(): boolean {
		// A card that isn't owned keeps the enhance caption, whatever its progress says.
		return this.isOwned && this.family.manager.getProgress(this.itemId).isMax;
	}
}
