import { type COLLECTION_TYPE, form, Kept, NumberPlus, type PROP_TYPE, Singleton } from "../../core";
import { CollectionCfg } from "../../tables";
import { BonusSums } from "../attributes/BonusSums";
import type { PropAddation } from "../attributes/PropAddation";

/** The level alone. */
const storedLevel = (id: number): form.Form<CollectionRecord> => ({
	first: () => CollectionData.Instance.createData(id, 0, 0),
	read: (stored) => CollectionData.Instance.createData(id, form.number().read(stored), 0),
	write: ({ lv }) => lv,
});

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
	private readonly items = new Kept(
		"user-collection-data",
		form.byId(storedLevel, (id) => CollectionCfg.Instance.get(id) !== undefined),
	);
	private readonly sums = new BonusSums();

	static get Instance(): CollectionData {
		return Singleton.get(CollectionData);
	}

	load(): void {
		this.items.load();
	}

	save(): void {
		this.items.save();
	}

	createData(id: number, lv: number, unlockLv = 1): CollectionRecord {
		const { ids, prop, type } = CollectionCfg.Instance.get(id)!;
		return { id, lv, ids, unlockLv, prop, type, propAddation: this.calcAddationValue(id, lv) };
	}

	getData(id: number): Readonly<CollectionRecord> | undefined {
		return this.items.value.get(id);
	}

	/** Sets how far a collection may be raised. */
	unlock(id: number, unlockLv: number): void {
		this.items.change((items) => {
			const item = items.get(id);
			if (item) item.unlockLv = unlockLv;
			else items.set(id, this.createData(id, 0, unlockLv));
		});
	}

	/** Raises a collection as far as its cards allow. False when there is nothing to raise. */
	lvup(id: number): boolean {
		const { lv, unlockLv } = this.getData(id) ?? { lv: 0, unlockLv: 0 };
		if (lv >= unlockLv) return false;
		const raised = this.createData(id, unlockLv, unlockLv);
		this.items.change((items) => Object.assign(items.get(id)!, raised));
		this.reCalcPropType(raised.prop);
		return true;
	}

	/** Sums up what all collections add to one attribute. */
	reCalcPropType(prop: PROP_TYPE): void {
		const raising = [...this.items.value.values()].filter((item) => item.prop === prop);
		const sum = raising.reduce((total, { propAddation }) => NumberPlus.add(total, propAddation), "0");
		Object.assign(this.getPropObj(prop), { value: sum }).active();
	}

	init(): void {
		this.sums.set([...this.items.value.values()].map(({ prop, propAddation }) => [prop, propAddation]));
	}

	activeProps(): void {
		this.sums.active();
	}

	getPropObj(prop: PROP_TYPE): PropAddation {
		return this.sums.of(prop);
	}

	/** Those of a type that may be raised, by their ids. */
	getLvupEnableItems(type: COLLECTION_TYPE): Readonly<CollectionRecord>[] {
		const items = [...this.items.value.values()].filter((item) => item.type === type && item.lv < item.unlockLv);
		return items.sort((a, b) => a.id - b.id);
	}

	/** What a collection adds at a level. */
	calcAddationValue(id: number, lv: number): string {
		return String(lv * CollectionCfg.Instance.get(id)!.addBaseValue);
	}
}
