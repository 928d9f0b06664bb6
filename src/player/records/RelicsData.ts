import { type Amount, fact, form, Kept, NumberPlus, type PROP_TYPE } from "../../core";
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

/** What the records of relics and of treasures have in common: things that are found, raised, and worn one of each type. */
export abstract class RelicsData<Relic extends OwnedRelic> {
	private relics: ReadonlyMap<number, Relic> = new Map();
	protected readonly sums = new BonusSums();
	/** Their levels, and the worn one of each type, 0 for none. */
	private readonly kept: Kept<Record<string, Map<number, number>>>;

	constructor(
		private readonly names: SaveForm,
		private readonly typeCount: number,
	) {
		const isKnown = (id: number) => this.rowOf(id) !== undefined;
		const levels = form.byId((id) => form.level(() => this.rowOf(id)!.maxLevel), isKnown);
		const worn = form.byId(form.idOf(isKnown, 0));
		this.kept = new Kept(names.key, form.fields({ [names.levels]: levels, [names.equipped]: worn }));
	}

	/** A record at a level; it is not owned by that. */
	abstract createData(id: number, level?: number): Relic;
	protected abstract rowOf(id: number): { readonly maxLevel: number } | undefined;
	/** What owning it adds to the player's attributes. */
	protected abstract bonusesOf(relic: Relic): (readonly [PROP_TYPE, Amount])[];

	load(): void {
		const levels = this.kept.value[this.names.levels];
		this.relics = new Map([...levels].map(([id, level]) => [id, this.createData(id, level)]));
	}

	save(): void {
		this.kept.save();
	}

	/** Nothing for what isn't owned. */
	getData(id: number): Relic | undefined {
		return this.owned.get(id);
	}

	/** Raises it one level. The caller has checked the last level and taken the price. */
	lvup(id: number): void {
		this.own(id, this.owned.get(id)!.level + 1);
	}

	/** Sums up what all owned ones add. */
	init(): void {
		this.sums.set([...this.owned.values()].flatMap((relic) => this.bonusesOf(relic)));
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
		this.wear(this.owned.get(id)!.type, id);
	}

	/** The worn one of a type, −1 for none. */
	getEquip(type: number): number {
		return this.worn.get(type) || -1;
	}

	/** "1001,-1,3004,…" by type. */
	getCurEquipString(): string {
		return Array.from({ length: this.typeCount }, (_, index) => this.getEquip(index + 1)).join(",");
	}

	protected get owned(): ReadonlyMap<number, Relic> {
		return fact(this, () => this.relics);
	}

	protected get allWorn(): number[] {
		return [...this.worn.values()].filter((id) => id > 0);
	}

	private get worn(): ReadonlyMap<number, number> {
		return this.kept.value[this.names.equipped];
	}

	protected wear(type: number, id: number): void {
		this.kept.change((all) => all[this.names.equipped].set(type, id));
	}

	protected own(id: number, level = 1): void {
		this.kept.change((all) => all[this.names.levels].set(id, level));
		this.relics = new Map(this.relics).set(id, this.createData(id, level));
	}
}

/** A figure that grows by the same amount with each level. */
export function grown(base: Amount, growth: Amount, level: number): string {
	return NumberPlus.add(base, NumberPlus.mul(growth, level - 1));
}
