import { type COLLECTION_TYPE, LocalStorage, type PROP_TYPE, Singleton } from "../../core";
import { CollectionCfg } from "../../tables";
import { BonusSums } from "../attributes/BonusSums";
import type { PropAddation } from "../attributes/PropAddation";

const SAVE_KEY = "user-collection-data";

export interface CollectionRecord {
	readonly id: number;
	/** 0 for one that was never raised. */
	lv: number;
	/** The cards that belong to it. */
	readonly ids: readonly number[];
	/** The level of its lowest card, which it may be raised to; 0 while one is missing. */
	unlockLv: number;
	readonly prop: PROP_TYPE;
	readonly type: COLLECTION_TYPE;
	/** What it adds to `prop` at its level. */
	propAddation: string;
}

/** Sets of cards, and how far each was raised. */
@Singleton
export class CollectionData {
	private items = new Map<number, CollectionRecord>();
	private readonly sums = new BonusSums();

	static get Instance(): CollectionData {
		return Singleton.get(CollectionData);
	}

	load(): void {
		const levels = Object.entries(LocalStorage.getItem<Record<string, number>>(SAVE_KEY, {}));
		const known = levels.filter(([id]) => CollectionCfg.Instance.get(id));
		this.items = new Map(known.map(([id, lv]) => [Number(id), this.createData(Number(id), lv, 0)]));
	}

	save(): void {
		const levels = [...this.items.values()].map(({ id, lv }) => [id, lv]);
		LocalStorage.setItem(SAVE_KEY, Object.fromEntries(levels));
	}

	createData(id: number, lv: number, unlockLv = 1): CollectionRecord {
		const { ids, prop, type } = CollectionCfg.Instance.get(id)!;
		return { id, lv, ids, unlockLv, prop, type, propAddation: this.calcAddationValue(id, lv) };
	}

	getData(id: number): CollectionRecord | undefined {
		return this.items.get(id);
	}

	/** Sets how far a collection may be raised. */
	unlock(id: number, unlockLv: number): void {
		const item = this.items.get(id);
		if (item) {
			item.unlockLv = unlockLv;
		} else {
			this.items.set(id, this.createData(id, 0, unlockLv));
			this.save();
		}
	}

	/** Raises a collection as far as its cards allow. False when there is nothing to raise. */
	lvup(id: number): boolean {
		const item = this.items.get(id);
		if (!item?.unlockLv || item.lv === item.unlockLv) return false;
		item.lv = item.unlockLv;
		item.propAddation = this.calcAddationValue(id, item.lv);
		this.init();
		this.activeProps();
		this.save();
		return true;
	}

	init(): void {
		this.sums.set([...this.items.values()].map(({ prop, propAddation }) => [prop, propAddation]));
	}

	activeProps(): void {
		this.sums.active();
	}

	getPropObj(prop: PROP_TYPE): PropAddation {
		return this.sums.of(prop);
	}

	/** Those of a type that may be raised, by their ids. */
	getLvupEnableItems(type: COLLECTION_TYPE): CollectionRecord[] {
		const items = [...this.items.values()].filter((item) => item.type === type && item.lv < item.unlockLv);
		return items.sort((a, b) => a.id - b.id);
	}

	/** What a collection adds at a level. */
	calcAddationValue(id: number, lv: number): string {
		return String(lv * CollectionCfg.Instance.get(id)!.addBaseValue);
	}
}
