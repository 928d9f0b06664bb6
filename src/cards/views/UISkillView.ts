import { GlobalEvent, MenuPageId, MenuToggleType, slotEvents, ToggleShopType } from "../../core";
import { type Button, component, globalEvents, type Node } from "../../engine";
import { UnlockCtrl } from "../../player";
import { PAGE_EVENTS } from "../../ui";
import { MgrSkill } from "../MgrSkill";
import { skillFamily } from "./families";
import { UICardsPage } from "./UICardsPage";

/** The guide waits until a card has found its place. */
const GUIDE_DELAY = 0.1;

/** The skills, on one of the tabs of the heroes' page, which says when they are seen. */
@component("UISkillView")
export class UISkillView extends UICardsPage {
	btnSummon!: Button;

	protected override readonly family = skillFamily;

	protected override get catalogue() {
		return MgrSkill.Instance.getAllSkills();
	}

	override onLoad(): void {
		super.onLoad();
		this.btnSummon.node.on("click", this.onClickSummon, this);
		this.node.on(PAGE_EVENTS.PageEnter, this.onPageEnter, this);
		this.node.on(PAGE_EVENTS.PageExit, this.close, this);
	}

	override onClickClose(): void {
		globalEvents.emit(GlobalEvent.ClosePageView, MenuToggleType.Hero);
	}

	onClickSummon(): void {
		globalEvents.emit(GlobalEvent.ChangeMenu, MenuPageId.Shop, ToggleShopType.Summon);
	}

	removeEquipSlot(slot: number): void {
		MgrSkill.Instance.unequip(slot);
	}

	checkUnlockSkillSlot(system: number): void {
		const slot = this.slots.slots[MgrSkill.Instance.convertSkillSysIdToSlotIndex(system)];
		if (UnlockCtrl.Instance.isUnlock(system)) slot?.hideLock();
		else slot?.showLock(system);
	}

	protected override explain(widget: Node): void {
		this.scheduleOnce(() => super.explain(widget), GUIDE_DELAY);
	}

	/** The slots show the levels of their skills. */
	protected override onCardsChanged(): void {
		super.onCardsChanged();
		for (const [slot, id] of MgrSkill.Instance.equippedIds.entries()) if (id >= 0) this.slots.refreshSlot(id, slot);
	}

	private onPageEnter(): void {
		this.open();
		for (const event of slotEvents.skills) globalEvents.on(event, this.checkUnlockSkillSlot, this);
		globalEvents.on(GlobalEvent.UnlockValueChange, this.refreshSlots, this); // the fight behind it may reach a slot
	}
}
