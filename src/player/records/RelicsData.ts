import { type Amount, LocalStorage, NumberPlus, type PROP_TYPE } from "../../core";
import { BonusSums } from "../attributes/BonusSums";
import type { PropAddation } from "../attributes/PropAddation";

export interface OwnedRelic {
	readonly id: number;
	readonly level: number;
	readonly type: number;
	/** How strong its effect in battle is. */
	readonly effectValue: string;
}

interface SaveForm {
	readonly key: string;
	readonly levels: string;
	readonly equipped: string;
}

type Stored = Readonly<Record<string, Readonly<Record<string, number>> | undefined>>;

/** What the records of relics and of treasures have in common: things that are found, raised, and worn one of each type. */
export abstract class RelicsData<Relic extends OwnedRelic> {
	protected relics = new Map<number, Relic>();
	protected readonly sums = new BonusSums();
	/** The worn one of each type, 0 for none. */
	private worn: Record<string, number> = {};
	private isChanged = false;

	constructor(
		private readonly form: SaveForm,
		private readonly typeCount: number,
	) {}

	/** A record at a level; it is not owned by that. */
	abstract createData(id: number, level?: number): Relic;
	protected abstract isKnown(id: number): boolean;
	/** What owning it adds to the player's attributes. */
	protected abstract bonusesOf(relic: Relic): (readonly [PROP_TYPE, Amount])[];

	load(): void {
		const stored = LocalStorage.getItem<Stored>(this.form.key, {});
		const levels = Object.entries(stored[this.form.levels] ?? {}).map(([id, level]) => [Number(id), level] as const);
		const known = levels.filter(([id]) => this.isKnown(id));
		this.relics = new Map(known.map(([id, level]) => [id, this.createData(id, level)]));
		const worn = Object.entries(stored[this.form.equipped] ?? {});
		this.worn = Object.fromEntries(worn.filter(([, id]) => this.isKnown(id)));
		this.isChanged = false;
	}

	save(): void {
		if (!this.isChanged) return;
		this.isChanged = false;
		const levels = Object.fromEntries([...this.relics.values()].map(({ id, level }) => [id, level]));
		LocalStorage.setItem(this.form.key, { [this.form.levels]: levels, [this.form.equipped]: this.worn });
	}

	/** Nothing for what isn't owned. */
	getData(id: number): Relic | undefined {
		return this.relics.get(id);
	}

	/** Raises it one level. The caller has checked the last level and taken the price. */
	lvup(id: number): void {
		this.own(id, this.relics.get(id)!.level + 1);
	}

	/** Sums up what all owned ones add. */
	init(): void {
		this.sums.set([...this.relics.values()].flatMap((relic) => this.bonusesOf(relic)));
	}

	activeProps(): void {
		this.sums.active();
	}

	/** After a find or a raise. */
	calcAllProps(): void {
		this.init();
		this.activeProps();
	}

	getPropObj(prop: PROP_TYPE): PropAddation {
		return this.sums.of(prop);
	}

	/** Wears it in place of the former one of its type. */
	equip(id: number): void {
		this.wear(this.relics.get(id)!.type, id);
	}

	/** The worn one of a type, −1 for none. */
	getEquip(type: number): number {
		return this.worn[type] || -1;
	}

	/** "1001,-1,3004,…" by type. */
	getCurEquipString(): string {
		return Array.from({ length: this.typeCount }, (_, index) => this.getEquip(index + 1)).join(",");
	}

	protected get allWorn(): number[] {
		return Object.values(this.worn).filter((id) => id > 0);
	}

	protected wear(type: number, id: number): void {
		this.worn[type] = id;
		this.isChanged = true;
	}

	protected own(id: number, level = 1): void {
		this.relics.set(id, this.createData(id, level));
		this.isChanged = true;
	}
}

/** A figure that grows by the same amount with each level. */
export function grown(base: Amount, growth: Amount, level: number): string {
	return NumberPlus.add(base, NumberPlus.mul(growth, level - 1));
}
