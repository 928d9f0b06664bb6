import { form, Kept, PROP_TYPE, type UNLOCKSYS_ID } from "../core";
import { type EventName, globalEvents } from "../engine";
import { AnalyticsManager } from "../platform";
import { growthWith, PropAddation, UnlockData } from "../player";
import type { Card } from "./card";
import { MgrCards } from "./MgrCards";

const EMPTY = -1;

export interface SlotRow {
	readonly saveKey: string;
	readonly count: number;
	/** The system that opens the first slot; those of the others follow it. */
	readonly firstSystem: UNLOCKSYS_ID;
	/** Tells which slot has changed, and who was in it. */
	readonly changed: EventName<[slot: number, previousId: number]>;
	/** The user property that tells reports who is in the slots. */
	readonly property: string;
}

/** Cards that fight when they stand in a slot. The slots open one by one. Owning the cards makes the hero stronger. */
export abstract class MgrSlotCards extends MgrCards {
	protected abstract readonly slots: SlotRow;
	protected readonly bonus = new PropAddation().setProp(PROP_TYPE.ATK);
	private chosen!: Kept<number[]>;

	/** By slot, −1 for an empty one. */
	get equippedIds(): readonly number[] {
		return this.equipped;
	}

	override load(): void {
		super.load();
		this.chosen = new Kept(
			this.slots.saveKey,
			form.list(form.idOf((id) => this.kind.rows.get(id) !== undefined, EMPTY)),
		);
		while (this.equipped.length < this.slots.count) this.chosen.change((slots) => slots.push(EMPTY));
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
		this.chosen.change((slots) => {
			slots[slot] = id;
		});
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
		return Math.min(slots.length, this.idleCards.length);
	}

	/** Those that stand in no slot. */
	get idleCards(): Readonly<Card>[] {
		return this.cards().filter(({ id }) => this.getEquipedIdx(id) < 0);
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
		this.bonus.value = this.sumOwned(this.cards());
	}

	/** By what share the player would be stronger if all these cards rose. */
	getGrowth(): number {
		return growthWith([[this.bonus, this.sumOwned(this.grownCards())]]);
	}

	/** The card that it is best to own, −1 for none. */
	getMaxOwnId(): number {
		return this.bestOf(this.cards());
	}

	/** The best of those that stand in no slot, −1 for none. */
	getBestIdleId(): number {
		return this.bestOf(this.idleCards);
	}

	private bestOf(cards: readonly Readonly<Card>[]): number {
		return this.strongest(cards, (id, level) => this.calcOwnedProp(id, level)) ?? -1;
	}

	private get equipped(): readonly number[] {
		return this.chosen.value;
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
