/*
 * Shows the chosen gear inside the gear popup and handles its equip and enhance buttons. The popup
 * sets gearType first and then selectId, which refreshes the values and hands refreshAll to
 * upToDate. Button states, captions and the badge are worked out from MgrGear each time, so
 * nothing about ownership or wearing is stored here.
 */
import { ENHANCE_TYPE, type GEAR_TYPE, GlobalEvent, MgrUi, UIPrefabs, upToDate } from "../../core";
import { component, globalEvents, type Node } from "../../engine";
import { MgrGear } from "../MgrGear";
import { caption } from "./caption";
import { copiesShort, growCard } from "./growing";
import { UIGearValues } from "./UIGearDetailView";

/** The chosen gear of the gear popup: what it is worth, with the buttons that put it on and improve it. */
@component("UIGearInfo")
export class UIGearInfo extends UIGearValues {
	/** Says that nothing better can be worn. */
	equipRed!: Node;

	/**
	 * UIGearView sets this in its onLoad, before it chooses a gear; the worn check, the badge and
	 * equipping depend on it.
	 */
	gearType!: GEAR_TYPE;

	get selectId(): number {
		return this.itemId;
	}

	set selectId(id: number) {
		// Choosing the gear that is already shown changes nothing and starts no second refresh.
		if (id === this.itemId) return;
		this.itemId = id;
		this.refresh();
		upToDate(this, this.refreshAll);
	}

	/** Nothing is chosen until the popup says so. */
	override onEnable(): void {
		if (this.itemId) super.onEnable();
	}

	override refreshAll(): void {
		super.refreshAll();
		this.refrshEquipRed();
	}

	override refreshBtnStatus(): void {
		super.refreshBtnStatus();
		caption(this.btnEquip, this.isWorn ? "cards_worn" : "btn_equip");
		// Only an owned gear at its maximum turns the button's caption from enhancing to merging.
		const isComplete = this.isOwned && MgrGear.Instance.getProgress(this.itemId).isMax;
		caption(this.btnEnhance, isComplete ? "btn_merge" : "btn_enhance");
	}

	refrshEquipRed(): void {
		// The badge needs both conditions: the chosen gear is the best one owned, and the hero
		// does not wear it yet.
		this.equipRed.active = this.itemId === MgrGear.Instance.getMaxOwnGear(this.gearType) && !this.isWorn;
	}

	protected override getBtnEequipInteractable(): boolean {
		return this.isOwned && !this.isWorn;
	}

	protected override getBtnEnhanceInteractable(): boolean {
		return MgrGear.Instance.getProgress(this.itemId).canGrow;
	}

	protected override onClickEquip(): void {
		if (!this.isOwned) return;
		MgrGear.Instance.equip(this.gearType, this.itemId);
		// Sent after equip, so that listeners which ask MgrGear find the new gear in place.
		globalEvents.emit(GlobalEvent.EquipGearItem);
	}

	protected override onClickEnhance(): void {
		const merge = growCard(MgrGear.Instance, this.itemId);
		// growCard gives a result only when there is a merge to show; otherwise no popup opens.
		if (!merge) return;
		MgrUi.Instance.openView(UIPrefabs.TransResult, { data: { type: ENHANCE_TYPE.Gear, results: [merge] } });
	}

	protected override get whatIsShort(): string {
		return copiesShort(MgrGear.Instance, this.itemId);
	}

	private get isOwned(): boolean {
		// A gear counts as owned once MgrGear has a data record for it, whatever its level.
		return MgrGear.Instance.getData(this.itemId) !== undefined;
	}

	private get isWorn(): boolean {
		return this.itemId === MgrGear.Instance.getCurrEquipId(this.gearType);
	}
}
