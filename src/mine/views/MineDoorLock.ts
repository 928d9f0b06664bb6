import { GlobalEvent, UNLOCKSYS_ID } from "../../core";
import { Component, component, globalEvents } from "../../engine";
import { UnlockCtrl } from "../../player";

/** Locks an entry of the mine's page until its system is open. Its node has the lock as its child "lock". */
@component("MineDoorLock")
export class MineDoorLock extends Component {
	system = UNLOCKSYS_ID.Rob;

	override onEnable(): void {
		this.checkUnlock();
		// whatever has opened a system is told here, also for those that open without a word
		globalEvents.on(GlobalEvent.UnlockValueChange, this.checkUnlock, this);
	}

	override onDisable(): void {
		globalEvents.targetOff(this);
	}

	/** Answers whether it is open. */
	checkUnlock(): boolean {
		const isOpen = UnlockCtrl.Instance.isUnlock(this.system);
		UnlockCtrl.Instance.refreshUnlockNodeState(isOpen, this.node, this.system);
		return isOpen;
	}
}
