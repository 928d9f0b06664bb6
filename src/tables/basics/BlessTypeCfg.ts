/*
 * Looks up blessings by key; the rows stay as `take` receives them, since `loaded` isn't
 * overridden here.
 */
import { Singleton } from "../../core";
import { RowsCfg } from "../RowsCfg";
import type { BlessTypeRow } from "./rows";

/** The blessings: 1 coins, 2 attack, 3 skill. */
@Singleton
export class BlessTypeCfg extends RowsCfg<BlessTypeRow> {
	override readonly jsonFileName = "blessType";

	static get Instance(): BlessTypeCfg {
		return Singleton.get(BlessTypeCfg);
	}
}
