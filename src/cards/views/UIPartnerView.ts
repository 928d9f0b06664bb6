/*
 * Drives the partner page: the list and slots come from UICardsPage, and this class adds the total
 * attack bonus and the unlocking of slots. A slot whose condition is met is still drawn locked at
 * first. Once the page's entrance animation is done, openWaitingSlots records each such unlock and
 * plays its animation.
 */
import { GlobalEvent, Language, MenuToggleType, NumberPlus, UNLOCKSYS_ID, upToDate } from "../../core";
import { component, globalEvents, type Label } from "../../engine";
import { UnlockData } from "../../player";
import { MgrPartner } from "../MgrPartner";
import { partnerFamily } from "./families";
import { UICardsPage } from "./UICardsPage";

/** The menu's page of partners. */
@component("UIPartnerView")
export class UIPartnerView extends UICardsPage {
	/** What owning all partners gives. */
	ownedAtkValue!: Label;

	protected override readonly family = partnerFamily;

	protected override get catalogue() {
		return MgrPartner.Instance.getAllPartners();
	}

	override onLoad(): void {
		super.onLoad();
		// Waits for the end of the entrance, so that the unlock animations are not played while
		// the page is still moving.
		this.node.on("anim-in-done", () => upToDate(this, this.openWaitingSlots), this);
	}

	override onEnable(): void {
		this.listView.getScrollView()!.scrollToTop();
		this.open();
	}

	override onDisable(): void {
		this.close();
	}

	override refreshBtnStatus(): void {
		super.refreshBtnStatus();
		this.refreshOwnedAtkValue();
	}

	/** A slot that has been reached shows its lock until the page has come up and opens it. */
	override refreshSlots(): void {
		// The shared code draws the slots first; the lock is then laid over those still waiting,
		// so the order matters.
		super.refreshSlots();
		for (const [index, slot] of this.slots.slots.entries()) {
			// System ids follow the slots: index 2 belongs to UNLOCKSYS_ID.Partner + 2.
			if (this.isWaitUnLock(index)) slot.showLock(UNLOCKSYS_ID.Partner + index);
		}
	}

	refreshOwnedAtkValue(): void {
		const attack = Language.Instance.getLangByID("ATK");
		this.ownedAtkValue.string = `${attack} +${NumberPlus.format(MgrPartner.Instance.allOwnedAtk)}%`;
	}

	override onClickClose(): void {
		globalEvents.emit(GlobalEvent.ClosePageView, MenuToggleType.Partner);
	}

	checkUnlockPartnerSlot(system: number): void {
		const index = MgrPartner.Instance.convertPartnerSysIdToSlotIndex(system);
		// Makes the call harmless for slots that are not waiting, which is why openWaitingSlots
		// can simply try them all.
		if (!this.isWaitUnLock(index)) return;
		// Recorded before the animation starts, so closing the page midway does not lose the
		// unlock.
		UnlockData.Instance.unlock(system);
		void this.slots.slots[index]!.playUnlockAni(() => {
			// The animation may end after the page has been hidden; the slot is then left alone.
			if (this.enabledInHierarchy) this.slots.refreshSlot(MgrPartner.Instance.getEquipedId(index), index);
		});
	}

	private openWaitingSlots(): void {
		for (const index of this.slots.slots.keys()) this.checkUnlockPartnerSlot(UNLOCKSYS_ID.Partner + index);
	}
}
