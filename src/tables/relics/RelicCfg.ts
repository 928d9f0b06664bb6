/*
 * Decodes the owned amounts of the relics on loading and indexes their ids by type for later
 * lookups.
 */
import { Singleton } from "../../core";
import { RowsCfg } from "../RowsCfg";
import { decoded, type Index, idsBy } from "../reading";
import type { RelicRow } from "./rows";

@Singleton
export class RelicCfg extends RowsCfg<RelicRow> {
	override readonly jsonFileName = "relic";

	private typeIds: Index<number> = {};

	static get Instance(): RelicCfg {
		return Singleton.get(RelicCfg);
	}

	override loaded(): void {
		this.replaceRows<RelicRow>((row) => decoded(row, "owned", "ownedUP"));
		this.typeIds = idsBy(this.rows, ({ type }) => type);
	}

	getTypeIds(type: number): readonly number[] {
		return this.typeIds[type] ?? [];
	}

	getType(id: number): number {
		return this.get(id)!.type;
	}

	/** The relic that changes a skill. */
	getSkillEffectId(skillId: number): number | undefined {
		// The test above 0 keeps a query for skill 0 from matching relics whose skillId is 0. Of
		// several matches the first row wins.
		return this.rows.find((relic) => relic.skillId > 0 && relic.skillId === skillId)?.id;
	}
}
