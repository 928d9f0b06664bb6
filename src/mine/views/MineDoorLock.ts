import { UNLOCKSYS_ID, upToDate } from "../../core";
import { Component, component } from "../../engine";
import { UnlockCtrl } from "../../player";

/** Locks an entry of the mine's page until its system is open. Its node has the lock as its child "lock". */
@component("MineDoorLock")
export class MineDoorLock extends Component {
	system = UNLOCKSYS_ID.Rob;

	override onEnable(): void {
		upToDate(this, this.checkUnlock);
	}

	/** Answers whether it is open. */
	checkUnlock(): boolean {
		const isOpen = UnlockCtrl.Instance.isUnlock(this.system);
		UnlockCtrl.Instance.refreshUnlockNodeState(isOpen, this.node, this.system);
		return isOpen;
	}
}
