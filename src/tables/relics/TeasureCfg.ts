/*
 * Keeps the treasure rows and three lookups built from them: ids by type, the run of types, and
 * treasure by skill. `loaded` must replace the raw rows first, because the lookups read
 * `this.rows`; until it has run, they are empty.
 */
import { Singleton } from "../../core";
import { RowsCfg } from "../RowsCfg";
import { decoded, type Index, idsBy } from "../reading";
import type { TreasureRow } from "./rows";

@Singleton
export class TeasureCfg extends RowsCfg<TreasureRow> {
	override readonly jsonFileName = "treasure";

	private typeIds: Index<number> = {};
	private types: readonly number[] = [];
	private effectSkillId: Readonly<Partial<Record<number, number>>> = {};

	static get Instance(): TeasureCfg {
		return Singleton.get(TeasureCfg);
	}

	override loaded(): void {
		this.replaceRows<TreasureRow>((row) => decoded(row, "ownedHp", "ownedHpUP", "ownedAtk", "ownedAtkUP"));
		this.typeIds = idsBy(this.rows, ({ type }) => type);
		// Drops a type just when it equals the one before it: 1, 1, 2 gives 1, 2, but 1, 2, 1
		// stays as it is.
		this.types = this.rows.map(({ type }) => type).filter((type, index, all) => type !== all[index - 1]);
		// Skill 0 means none, so such rows must not make an entry.
		const withSkill = this.rows.filter(({ skillId }) => skillId > 0);
		this.effectSkillId = Object.fromEntries(withSkill.map(({ skillId, id }) => [skillId, id]));
	}

	/** The types in the order of the table. */
	getTypes(): readonly number[] {
		return this.types;
	}

	getTypeIds(type: number): readonly number[] | undefined {
		return this.typeIds[type];
	}

	getTypeById(id: number): number {
		// The id must have a row; there is no fallback.
		return this.get(id)!.type;
	}

	/** The treasure that changes a skill; of several, the last. */
	getSkillEffectId(skillId: number): number | undefined {
		return this.effectSkillId[skillId];
	}

	getEffectSkill(id: number): number {
		return this.get(id)!.skillId;
	}
}
