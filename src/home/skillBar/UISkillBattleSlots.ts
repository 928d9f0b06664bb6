/*
 * Connects the row of skill slots with the battle, the equipped cards and the unlocking of
 * systems. The battle reports by skill id, and each report is passed to the slot that holds that
 * skill; taps go the other way, to the battle's skill control or to the skills' page. What is
 * equipped, unlocked or automatic is read from the managers whenever it is shown; a slot keeps
 * just the id it displays. On loading, the bar hands itself to the battle, so BattleWorld and the
 * managers must exist before it is instantiated.
 */
import { BattleWorld, type SkillSlots } from "../../battle";
import { MgrSkill } from "../../cards";
import {
	GAME_LEVEL_TYPE,
	GlobalEvent,
	Language,
	MenuPageId,
	MgrUi,
	type SKILL_STATE,
	SpecialGuideEnum,
	slotEvents,
	ToggleHeroType,
	UNLOCKSYS_ID,
} from "../../core";
import { type Button, Component, component, globalEvents, type Label, type Node } from "../../engine";
import { pointAt } from "../../guide";
import { UnlockCtrl, UnlockData } from "../../player";
import { SysUnlockCfg } from "../../tables";
import { focusOn } from "../../ui";
import { UISkillBattleSlot } from "./UISkillBattleSlot";

const { TouchFirstSkill, TouchAutoSkillButton } = SpecialGuideEnum;

/** The six skills below the fight, and the button that lets them go off by themselves. It decides nothing about casting. */
@component("UISkillBattleSlots")
export class UISkillBattleSlots extends Component implements SkillSlots {
	btnAuto!: Button;
	autoStatus!: Label;
	/** Shown while skills go off by themselves. */
	autoNode!: Node;
	/** In slot order. */
	slots: UISkillBattleSlot[] = [];

	override onLoad(): void {
		// Slots that the prefab has wired keep their order; the search through the children serves
		// a bar without any.
		if (this.slots.length === 0) this.slots = this.getComponentsInChildren(UISkillBattleSlot);
		for (const [index, slot] of this.slots.entries()) {
			// Must come before showLock, which derives the slot's unlock system from this index.
			slot.slotIndex = index;
			slot.node.on("click", () => this.onSlotTapped(slot), this);
			// Slot systems have consecutive ids, so the index is the offset: in the tests the
			// first slot is 501 and the third 501 + 2 = 503.
			slot.lockNode.on("click", () => showHint(UNLOCKSYS_ID.Skill + index), this);
			this.showLock(slot);
		}
		this.btnAuto.node.on("click", this.onAutoTapped, this);
		this.autoLock.on("click", () => showHint(UNLOCKSYS_ID.Skill), this);
		this.showAutoLock();
		BattleWorld.Instance.skillCtrl.slots = this;
		const [first] = this.slots;
		pointAt(TouchFirstSkill, first.node, { isReady: () => first.skillId >= 0 });
		pointAt(TouchAutoSkillButton, this.btnAuto.node);
	}

	override onEnable(): void {
		// Nothing is heard while the bar is disabled, so cards and the automatic mode are read
		// afresh before listening again.
		for (const [slot, id] of MgrSkill.Instance.equippedIds.entries()) this.setSkill(slot, id);
		this.showAuto();
		globalEvents.on(GlobalEvent.SkillEquipedChange, this.onEquipped, this);
		for (const event of slotEvents.skills) globalEvents.on(event, this.onUnlocked, this);
	}

	override onDisable(): void {
		// Takes off the global listeners alone. The clicks registered in onLoad stay, since onLoad
		// does not run again when the bar is enabled once more.
		globalEvents.targetOff(this);
	}

	setSkill(slot: number, id: number): void {
		this.slots[slot]?.setSkill(id);
	}

	// What the battle reports

	updateCdProgress(skillId: number, left: number, total: number): void {
		this.slotOf(skillId)?.showCooldown(left, total);
	}

	updateDurationProgress(skillId: number, left: number, total: number): void {
		this.slotOf(skillId)?.showDuration(left, total);
	}

	updateState(skillId: number, state: SKILL_STATE): void {
		this.slotOf(skillId)?.setStatus(state);
	}

	/**
	 * Takes the skill out of the slot, whereas clear() resets fills and state and leaves the
	 * skills where they are.
	 */
	clearState(slot: number): void {
		this.setSkill(slot, -1);
	}

	clear(): void {
		for (const slot of this.slots) slot.clear();
	}

	// Taps

	private onSlotTapped({ slotIndex }: UISkillBattleSlot): void {
		const world = BattleWorld.Instance;
		// Asks the manager and not the slot's own skillId, which is −1 for a while as the lock is
		// being dropped.
		const id = MgrSkill.Instance.getEquipedId(slotIndex);
		if (id >= 0) {
			world.skillCtrl.manualReleaseSkill(id);
		} else if (world.currGameModeType === GAME_LEVEL_TYPE.Normal) {
			globalEvents.emit(GlobalEvent.ChangeMenu, MenuPageId.Hero, ToggleHeroType.Skill);
		}
	}

	private onAutoTapped(): void {
		MgrSkill.Instance.auto = !MgrSkill.Instance.auto;
		this.showAuto();
	}

	private showAuto(): void {
		const { auto } = MgrSkill.Instance;
		this.autoNode.active = auto;
		this.autoStatus.string = Language.Instance.getLangByID(auto ? "AUTO ON" : "AUTO OFF").replace(" ", "\n");
	}

	private onEquipped(slot: number): void {
		this.setSkill(slot, MgrSkill.Instance.getEquipedId(slot));
	}

	// Locks

	private get autoLock(): Node {
		return this.btnAuto.node.getChildByName("lock")!;
	}

	private showAutoLock(): void {
		this.autoLock.active = UnlockData.Instance.getLockedState(UNLOCKSYS_ID.Skill);
	}

	private showLock(slot: UISkillBattleSlot): void {
		const system = UNLOCKSYS_ID.Skill + slot.slotIndex;
		// Read before unlock() below, so a slot that is just opening still shows its lock, and
		// there is something left to fall off.
		slot.lockNode.active = UnlockData.Instance.getLockedState(system);
		if (!UnlockData.Instance.getWaitUnlockState(system)) return;
		UnlockData.Instance.unlock(system);
		MgrUi.Instance.closeAll();
		void this.presentSlot(slot);
	}

	private onUnlocked(system: number): void {
		// An id that belongs to no slot gives undefined here; the automatic button's lock is
		// brought up to date all the same.
		const slot = this.slots[MgrSkill.Instance.convertSkillSysIdToSlotIndex(system)];
		if (slot) this.showLock(slot);
		this.showAutoLock();
	}

	/** Points the light at a slot that has just opened. */
	private async presentSlot(slot: UISkillBattleSlot): Promise<void> {
		const darken = await focusOn(slot.node);
		// Emptied first, so that the skill appears only after the lock is gone. It is then read
		// anew from the manager, which also covers a card changed in the meantime.
		slot.setSkill(-1);
		if (await slot.dropLock(darken)) this.onEquipped(slot.slotIndex);
	}

	/** The first slot that holds the skill. */
	private slotOf(skillId: number): UISkillBattleSlot | undefined {
		// A skill that is in no slot gives undefined, and the callers' `?.` drops its report.
		return this.slots[MgrSkill.Instance.getEquipedIdx(skillId)];
	}
}

function showHint(system: number): void {
	const row = SysUnlockCfg.Instance.getUnlockDataBySysType(system);
	if (row) UnlockCtrl.Instance.showUnclockTips(row);
}
