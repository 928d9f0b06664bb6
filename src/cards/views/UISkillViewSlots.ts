import { UNLOCKSYS_ID } from "../../core";
import { component, globalEvents, type Label } from "../../engine";
import { UnlockCtrl, UnlockData } from "../../player";
import { UISlot, UISlots } from "../../ui";
import { MgrSkill } from "../MgrSkill";

/** A slot that tells the level of its skill. */
@component("UISkillViewSlot")
export class UISkillViewSlot extends UISlot {
	levelLabel!: Label;

	setLevel(level: number): void {
		this.levelLabel.string = `LV${level}`;
		this.levelLabel.node.parent!.active = true;
	}

	override showEmpty(): void {
		super.showEmpty();
		this.levelLabel.node.parent!.active = false;
	}
}

/** The slots for skills. One that has been reached opens as soon as it is seen. */
@component("UISkillViewSlots")
export class UISkillViewSlots extends UISlots {
	protected override readonly firstSystem = UNLOCKSYS_ID.Skill;

	/** Systems whose opening is being shown. */
	private readonly presented = new Set<number>();

	/** Who leaves before the lock has fallen has opened the slot all the same. */
	override onDisable(): void {
		for (const system of this.presented) this.tell(system);
	}

	override refreshSlot(id: number, index: number): void {
		const slot = this.slots[index];
		if (index > 0 && slot && MgrSkill.Instance.isWaitUnLock(index)) {
			this.present(slot, id);
			return;
		}
		super.refreshSlot(id, index);
		if (id >= 0 && slot instanceof UISkillViewSlot && !slot.lockNode.active) {
			slot.setLevel(MgrSkill.Instance.getData(id)?.level ?? 1);
		}
	}

	private present(slot: UISlot, id: number): void {
		const system = this.firstSystem + slot.slotIndex;
		UnlockData.Instance.unlock(system);
		slot.showLock(system);
		this.presented.add(system);
		void slot.playUnlockAni(() => {
			if (this.enabledInHierarchy) this.refreshSlot(id, slot.slotIndex);
			this.tell(system);
		});
	}

	private tell(system: number): void {
		if (this.presented.delete(system)) globalEvents.emit(UnlockCtrl.Instance.getMsgByType(system), system);
	}
}
