import { Singleton } from "../../core";
import { MasteryTree } from "./MasteryTree";
import type { BreakMasteryRow } from "./rows";

/** Nodes for the points of broken level caps. */
@Singleton
export class BreakMasteryCfg extends MasteryTree<BreakMasteryRow> {
	override readonly jsonFileName = "breakMastery";

	static get Instance(): BreakMasteryCfg {
		return Singleton.get(BreakMasteryCfg);
	}
}
