import { type Amount, ASSET_TYPE, fact, form, GameConst, Kept, type PROP_TYPE, Singleton } from "../../core";
import { TraitCfg, TraitComboCfg, TraitKindCfg, TraitLevelCfg } from "../../tables";
import { BonusSums } from "../attributes/BonusSums";
import type { PropAddation } from "../attributes/PropAddation";
import { UserData } from "../wallet/UserData";

export const TRAIT_SLOT_COUNT = 5;

/** An empty slot has −1 for both numbers. */
export interface TraitSlot {
	id: number;
	kind: number;
	/** A re-roll leaves it alone. */
	lock: boolean;
}

/** Slots of one kind. */
export interface TraitCombo {
	readonly kind: number;
	readonly count: number;
	/** Steps of the kind's set bonus that are reached. */
	readonly level: number;
}

interface Bonus {
	readonly prop: PROP_TYPE;
	readonly value: Amount;
}

const emptySlot = (): TraitSlot => ({ id: -1, kind: -1, lock: false });

const slotForm = form.known(
	form.fields<TraitSlot>({ id: form.number(-1), kind: form.number(-1), lock: form.flag() }),
	({ id }) => TraitCfg.Instance.get(id) !== undefined,
	emptySlot,
);

/** Five slots of random bonuses, and what several of one kind add together. */
@Singleton
export class TraitData {
	private readonly kept = new Kept("user-trait-datas", form.list(slotForm));
	private combos: ReadonlyMap<number, TraitCombo> = new Map();
	private readonly traitSums = new BonusSums();
	private readonly comboSums = new BonusSums();

	static get Instance(): TraitData {
		return Singleton.get(TraitData);
	}

	load(): void {
		UserData.Instance.beginWith(ASSET_TYPE.Tailt, GameConst.TRAIT_INITIAL);
		while (this.slots.length < TRAIT_SLOT_COUNT) this.kept.change((slots) => slots.push(emptySlot()));
	}

	save(): void {
		this.kept.save();
	}

	init(): void {
		const traits = this.slots.filter(({ id }) => id > 0).map(({ id }) => this.calcTraitProp(id));
		this.traitSums.set(traits.map(({ prop, value }) => [prop, value]));
		this.calcCombo();
		this.activeProps();
	}

	calcCombo(): void {
		const kinds = this.slots.filter(({ id, kind }) => id >= 0 && kind >= 0).map(({ kind }) => kind);
		this.combos = new Map(
			kinds.map((kind) => {
				const count = kinds.filter((other) => other === kind).length;
				return [kind, { kind, count, level: TraitComboCfg.Instance.getComboLevel(kind, count) }];
			}),
		);
		const reached = [...this.combos.values()].filter(({ kind, level }) => level > 0 && TraitKindCfg.Instance.get(kind));
		const bonuses = reached.map(({ kind }) => this.calcComboProp(kind));
		this.comboSums.set(bonuses.map(({ prop, value }) => [prop, value]));
	}

	/** Fills every slot anew that is not locked. */
	change(): void {
		this.kept.change((slots) => {
			for (const slot of slots) {
				if (slot.lock) continue;
				slot.kind = TraitKindCfg.Instance.random();
				slot.id = TraitCfg.Instance.random(TraitLevelCfg.Instance.random())!;
			}
		});
		this.init();
	}

	/** Keeps what is in a slot through re-rolls, or lets it go. */
	toggleLock(index: number): void {
		this.kept.change((slots) => {
			slots[index].lock = !slots[index].lock;
		});
	}

	activeProps(): void {
		this.traitSums.active();
		this.comboSums.active();
	}

	getPropObj(prop: PROP_TYPE): PropAddation {
		return this.traitSums.of(prop);
	}

	getComboPropObj(prop: PROP_TYPE): PropAddation {
		return this.comboSums.of(prop);
	}

	/** What a trait adds, and to which attribute. */
	calcTraitProp(id: number): Bonus {
		const { propType, propAdd } = TraitCfg.Instance.get(id)!;
		return { prop: propType, value: propAdd };
	}

	/** What the slots of a kind add together. */
	calcComboProp(kind: number): Bonus {
		const step = TraitComboCfg.Instance.getComboWithLevel(kind, (this.combos.get(kind)?.level ?? 0) - 1);
		const value = step === undefined ? 0 : TraitComboCfg.Instance.get(step)!.value;
		return { prop: TraitKindCfg.Instance.get(kind)!.prop, value };
	}

	getSlotData(index: number): Readonly<TraitSlot> {
		return this.slots[index];
	}

	getComboData(kind: number): TraitCombo | undefined {
		return fact(this, () => this.combos).get(kind);
	}

	/** Every kind in the slots, also those without a bonus. */
	getAllCombo(): Pick<TraitCombo, "kind" | "level">[] {
		return [...fact(this, () => this.combos).values()].map(({ kind, level }) => ({ kind, level }));
	}

	private get slots(): readonly Readonly<TraitSlot>[] {
		return this.kept.value;
	}
}
