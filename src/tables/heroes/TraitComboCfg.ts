import { Singleton } from "../../core";
import { RowsCfg } from "../RowsCfg";
import { type Index, idsBy } from "../reading";
import type { TraitComboRow } from "./rows";

/** Bonuses for several slots of one kind, step by step. */
@Singleton
export class TraitComboCfg extends RowsCfg<TraitComboRow> {
	override readonly jsonFileName = "traitComb";

	private kinds: Index<number> = {};

	static get Instance(): TraitComboCfg {
		return Singleton.get(TraitComboCfg);
	}

	override loaded(): void {
		this.kinds = idsBy(this.rows, ({ kind }) => kind);
	}

	getCombos(kind: number): readonly number[] | undefined {
		return this.kinds[kind];
	}

	/** How many steps so many slots of a kind reach. */
	getComboLevel(kind: number, count: number): number {
		const steps = this.kinds[kind] ?? [];
		const firstMissed = steps.findIndex((id) => count < this.get(id)!.count);
		return firstMissed < 0 ? steps.length : firstMissed;
	}

	/** The step at a position from 0. */
	getComboWithLevel(kind: number, index: number): number | undefined {
		return this.kinds[kind]?.[index];
	}

	/** The kinds that have steps, as texts. */
	getAllKinds(): string[] {
		return Object.keys(this.kinds);
	}
}
