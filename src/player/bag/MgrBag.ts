import { fact, type Kept, MgrBase } from "../../core";
import { type EventName, globalEvents } from "../../engine";
import type { PropAddation } from "../attributes/PropAddation";

/** Stands for nothing out of the bag. */
export const NONE = -1;

/** Things that the player collects, each with a number of its own. One of them is worn, and strengthens the hero. */
export abstract class MgrBag<Item extends object> extends MgrBase {
	/** The one that the page shows, −1 for none. */
	selectId = NONE;
	/** What the worn one adds to the player's attributes. */
	propAddtionList: PropAddation[] = [];

	protected abstract readonly bag: Kept<Item[]>;
	protected abstract readonly worn: Kept<number>;
	/** Tells that the page shows another one, or the same anew. */
	protected abstract readonly selected: EventName<[]>;

	protected abstract idOf(item: Item): number;
	/** What one adds to the player's attributes while it is worn: a bonus for each. */
	abstract getPropList(id: number): PropAddation[];

	override load(): void {
		for (const kept of [this.bag, this.worn]) kept.load();
		this.reCalAddation();
	}

	override initLoadData(): void {}

	/** −1 for none. */
	get curEquipId(): number {
		const id = this.worn.value;
		return this.find(id) ? id : NONE;
	}

	getSelectId(): number {
		return fact(this, () => this.selectId);
	}

	/** Shows another one, or the same one anew. */
	setSelectId(id: number): void {
		this.selectId = id;
		globalEvents.emit(this.selected);
	}

	/** Who changes one of them saves the bag. */
	protected get items(): Item[] {
		return this.bag.current;
	}

	protected find(id: number): Item | null {
		return this.items.find((item) => this.idOf(item) === id) ?? null;
	}

	protected remove(id: number): void {
		this.bag.value = this.items.filter((item) => this.idOf(item) !== id);
	}

	/** Gives the player what the worn one adds now. */
	protected reCalAddation(): void {
		for (const bonus of this.propAddtionList) bonus.disable();
		const { curEquipId } = this;
		this.propAddtionList = curEquipId === NONE ? [] : this.getPropList(curEquipId).map((bonus) => bonus.active());
	}
}
