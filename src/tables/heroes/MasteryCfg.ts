/*
 * Binds the layer and unlock indexes of a mastery tree to the rows of the `Mastery` table.
 */
import { Singleton } from "../../core";
import { MasteryTree } from "./MasteryTree";
import type { MasteryRow } from "./rows";

/** Nodes for mastery points. */
@Singleton
export class MasteryCfg extends MasteryTree<MasteryRow> {
	override readonly jsonFileName = "Mastery";

	static get Instance(): MasteryCfg {
		return Singleton.get(MasteryCfg);
	}
}
