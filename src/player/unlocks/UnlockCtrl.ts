import {
	GlobalEvent,
	GuideConditionType,
	GuideEvent,
	MenuToggleType,
	MgrBase,
	PROP_TYPE,
	Stage,
	ToggleHeroType,
	UnlockSysType,
} from "../../core";
import { Button, component, event, globalEvents, Label, type Node } from "../../engine";
import { SysUnlockCfg, type SysUnlockRow } from "../../tables";
import { neighbours } from "../neighbours";
import { UserProp } from "../stats/UserProp";
import { UserData } from "../wallet/UserData";
import { isOpen, isPageOpen, isPartnerSlot, isSkillSlot } from "./gate";
import { lockTip } from "./lockTip";
import { UnlockData } from "./UnlockData";
import { type UnlockEvent, unlockEvents } from "./unlockEvents";

/** Which system each lock on the screen stands for. */
const lockedSystems = new WeakMap<Node, number>();

/**
 * Opens the systems of the game as the player comes far enough, tells of each with an event of its own, and puts locks on
 * the buttons of those that are still closed.
 */
@component("UnlockCtrl")
export class UnlockCtrl extends MgrBase {
	declare static Instance: UnlockCtrl;

	override load(): void {
		UnlockData.Instance.load();
	}

	override initLoadData(): void {}

	override onEnable(): void {
		globalEvents.on(GlobalEvent.UnlockValueChange, this.onProgress, this);
		globalEvents.on(GuideEvent.COMPLETE_SPECIAL_GUIDE, this.openWaiting, this);
	}

	override onDisable(): void {
		globalEvents.targetOff(this);
	}

	isUnlock(system: number): boolean {
		return isOpen(system);
	}

	/** Opens a system, or notes it for the end of the running guide. */
	unlockSys(system: number): void {
		if (neighbours.guide.isInGuide()) {
			UserData.Instance.saveUnlockTypeAferGuide(system);
			return;
		}
		this.SetUnlockState(system);
		this.checkOpenDialog(system, () => emitUnlocked(system));
		this.checkUnlock(system);
	}

	/** Opens what the player has reached without being told, such as what an update has added. */
	checkAllSystems(): void {
		if (UserData.isNewPlayer) return;
		for (let kind = UnlockSysType.None; kind <= UnlockSysType.TripleShot; kind++) {
			for (const system of lockedWithin(kind, this.getUnlockTypeCurValue(kind))) {
				this.SetUnlockState(system);
				if (UnlockData.Instance.getLockedState(system)) continue;
				emitUnlocked(system);
				// Who tells the player comes with the main screen, which isn't there yet.
				Stage.Instance.whenQuiet(() => globalEvents.emit(GlobalEvent.SystemOpened, system));
			}
		}
	}

	/** A slot stays locked as long as its page is. */
	SetUnlockState(system: number): void {
		if (!isPageOpen(system)) return;
		const isForPage = isSkillSlot(system) || isPartnerSlot(system);
		if (isForPage && neighbours.slotPages.openSlots) UnlockData.Instance.waitUnlock(system);
		else UnlockData.Instance.unlock(system);
	}

	/** Tells of a system that has opened; a slot that its page opens brings the player to that page instead. */
	checkOpenDialog(system: number, tell: () => void): void {
		if (UnlockData.Instance.getUnlockState(system)) {
			tell();
		} else if (UnlockData.Instance.getWaitUnlockState(system)) {
			Stage.Instance.whenQuiet(() => {
				if (!UnlockData.Instance.getWaitUnlockState(system)) return; // the player has found the slot himself
				if (isSkillSlot(system)) globalEvents.emit(GlobalEvent.ShowPageView, MenuToggleType.Hero, ToggleHeroType.Skill);
				else globalEvents.emit(GlobalEvent.ShowPageView, MenuToggleType.Partner);
			});
		}
	}

	/** Lets the guide that belongs to a system that has opened begin. */
	checkUnlock(system: number): void {
		if (!isOpen(system)) return;
		const { guide } = neighbours;
		const lesson = guide.getSpecialGuideEnum(GuideConditionType.UNLOCK_SYSTEM, system);
		if (lesson) guide.checkSpecial(lesson);
	}

	/** How far the player is in what a kind of threshold counts. */
	getUnlockTypeCurValue(kind: UnlockSysType): number {
		switch (kind) {
			case UnlockSysType.Level:
				return neighbours.levels.currNormalLevel;
			case UnlockSysType.MineDeep:
				return neighbours.mine.digDeep;
			case UnlockSysType.Task:
				return neighbours.chainQuests.chainQuestId;
			case UnlockSysType.DoubleShot:
				return UserProp.Instance.loadUserPorpLevel(PROP_TYPE.ASPD).level;
			case UnlockSysType.TripleShot:
				return UserProp.Instance.loadUserPorpLevel(PROP_TYPE.DoubleShot).level;
			default:
				return 0;
		}
	}

	/** The event that tells of a system; empty for one that opens quietly. */
	getMsgByType(system: number): UnlockEvent {
		return unlockEvents[system] ?? event("");
	}

	/** Puts a lock on a button, or takes it away. The lock is the button's child "lock"; a tap on it says what is missing. */
	refreshUnlockState(isUnlocked: boolean, button: Button, system: number): void {
		const lock = button.node.getChildByName("lock");
		if (!lock) return;
		lock.active = !isUnlocked;
		button.shut("locked", !isUnlocked);
		if (!lock.getComponent(Button)) lock.addComponent(Button);
		lockedSystems.set(lock, system);
		lock.on("click", this.onLockTapped, this);
	}

	/** The same for any node; its lock may have a label "lockTip", which says what is missing. */
	refreshUnlockNodeState(isUnlocked: boolean, node: Node, system?: number): void {
		const lock = node.getChildByName("lock");
		if (!lock) return;
		lock.active = !isUnlocked;
		const label = lock.getChildByName("lockTip")?.getComponent(Label);
		const row = system && SysUnlockCfg.Instance.getUnlockDataBySysType(system);
		if (label && row) label.string = lockTip(row);
	}

	/** What a locked system waits for. */
	getUnclockTips(row: SysUnlockRow): string {
		return lockTip(row);
	}

	showUnclockTips(row: SysUnlockRow): void {
		neighbours.toast.tip(lockTip(row));
	}

	private onLockTapped(button: Button): void {
		const row = SysUnlockCfg.Instance.getUnlockDataBySysType(lockedSystems.get(button.node) ?? 0);
		if (row) this.showUnclockTips(row);
	}

	private onProgress(kind: UnlockSysType, value: number): void {
		for (const system of lockedWithin(kind, value)) {
			if (!UnlockData.Instance.getWaitUnlockState(system)) this.unlockSys(system);
		}
	}

	/** Each of them may begin a guide of its own, which makes the others wait again. */
	private openWaiting(): void {
		const waiting = UserData.Instance.gaveUnlockTypeAferGuide();
		UserData.Instance.clearUnlockTypeAferGuide();
		for (const system of waiting) if (!isOpen(system)) this.unlockSys(system);
	}
}

/** The systems that this value should have opened. */
function lockedWithin(kind: UnlockSysType, value: number): number[] {
	const keys = SysUnlockCfg.Instance.getAllUnlockDataByUnlockType(kind, value);
	return keys.map((key) => SysUnlockCfg.Instance.get(key)!.type).filter((system) => !isOpen(system));
}

function emitUnlocked(system: number): void {
	const event = unlockEvents[system];
	if (event) globalEvents.emit(event, system);
	globalEvents.emit(GlobalEvent.SystemOpened, system);
}
