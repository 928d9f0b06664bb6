/*
 * Draws a row of the kind table by a random index; the table must not be empty, or the draw
 * throws.
 */
import { Singleton, Utils } from "../../core";
import { RowsCfg } from "../RowsCfg";
import type { TraitKindRow } from "./rows";

@Singleton
export class TraitKindCfg extends RowsCfg<TraitKindRow> {
	override readonly jsonFileName = "traitKind";

	static get Instance(): TraitKindCfg {
		return Singleton.get(TraitKindCfg);
	}

	/** Any kind, all equally likely. */
	random(): number {
		return this.rows[Utils.randomInt(this.rows.length)].kind;
	}
}
