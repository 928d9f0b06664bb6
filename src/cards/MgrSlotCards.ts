import { LocalStorage, PROP_TYPE, type UNLOCKSYS_ID } from "../core";
import { type EventName, globalEvents } from "../engine";
import { AnalyticsManager } from "../platform";
import { PropAddation, UnlockData } from "../player";
import { MgrCards } from "./MgrCards";

const EMPTY = -1;

export interface SlotRow {
	readonly saveKey: string;
	readonly count: number;
	/** The system that opens the first slot; those of the others follow it. */
	readonly firstSystem: UNLOCKSYS_ID;
	readonly changed: EventName<[slot: number, previousId: number]>;
	/** The user property that tells reports who is in the slots. */
	readonly property: string;
}

/** Cards that fight when they stand in a slot. The slots open one by one. Owning the cards makes the hero stronger. */
export abstract class MgrSlotCards extends MgrCards {
	protected abstract readonly slots: SlotRow;
	protected readonly bonus = new PropAddation().setProp(PROP_TYPE.ATK);
	private equipped: number[] = [];

	/** Tells that a slot has changed: the slot, and who was in it. */
	get slotEvent(): SlotRow["changed"] {
		return this.slots.changed;
	}

	/** By slot, −1 for an empty one. */
	get equippedIds(): readonly number[] {
		return this.equipped;
	}

	override load(): void {
		super.load();
		const stored = LocalStorage.getItem<number[]>(this.slots.saveKey, []);
		// the game may not have every card any more that a save knows
		const ids = stored.map((id) => (this.kind.rows.get(id) ? id : EMPTY));
		this.equipped = Array.from({ length: this.slots.count }, (_, slot) => ids[slot] ?? EMPTY);
		this.reportEquipped();
	}

	/** −1 for an empty slot. */
	getEquipedId(slot: number): number {
		return this.equipped[slot] ?? EMPTY;
	}

	/** The slot of a card, −1 for a card that stands in none. */
	getEquipedIdx(id: number): number {
		return this.equipped.indexOf(id);
	}

	/** Puts a card into a slot. Whoever calls knows that it is owned, that the slot is open, and that it stands nowhere else. */
	equip(slot: number, id: number): void {
		const previous = this.getEquipedId(slot);
		this.equipped[slot] = id;
		LocalStorage.setItem(this.slots.saveKey, this.equipped);
		globalEvents.emit(this.slots.changed, slot, previous);
		this.reportEquipped();
	}

	unequip(slot: number): void {
		this.equip(slot, EMPTY);
	}

	/** The first open slot that is free, −1 for none. */
	findEmptySolt(): number {
		return this.equipped.findIndex((id, slot) => id === EMPTY && !this.isLocked(slot));
	}

	/** How many more cards could fight at once: there is a card, and a slot for it. */
	get freePlaces(): number {
		const slots = this.equipped.filter((id, slot) => id === EMPTY && !this.isLocked(slot));
		const idle = Object.values(this.getAllData()).filter(({ id }) => this.getEquipedIdx(id) < 0);
		return Math.min(slots.length, idle.length);
	}

	isLocked(slot: number): boolean {
		return UnlockData.Instance.getLockedState(this.slots.firstSystem + slot);
	}

	/** Whether the slot has been reached, but not shown as open yet. */
	isWaitUnLock(slot: number): boolean {
		return UnlockData.Instance.getWaitUnlockState(this.slots.firstSystem + slot);
	}

	/** "card|level" by slot: "31101|4,-1|0,…". */
	getCurEquipString(): string {
		return this.equipped.map((id) => `${id}|${this.getData(id)?.level ?? 0}`).join(",");
	}

	/** Brings the bonus for owning these cards up to date. */
	calcAllProp(): void {
		this.bonus.value = this.sumOwned();
	}

	/** The card that it is best to own, −1 for none. */
	getMaxOwnId(): number {
		return this.strongest(this.cards(), (id, level) => this.calcOwnedProp(id, level)) ?? -1;
	}

	protected override refreshBonuses(): void {
		this.calcAllProp();
	}

	protected reportEquipped(): void {
		AnalyticsManager.getInstance().setUserProperty({ [this.slots.property]: this.getCurEquipString() });
	}
}

/** Which slot a system opens: 402 the second, which is 1. */
export function slotOfSystem(system: number): number {
	return (system % 100) - 1;
}
