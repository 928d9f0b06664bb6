/*
 * Shared base of the card level tables; on loading it turns the `owned` amounts into plain digits.
 */
import { GroupsCfg } from "../RowsCfg";
import { decoded } from "../reading";
import type { CardLevelRow } from "./rows";

/** Card levels by quality. */
export abstract class CardLevelsCfg extends GroupsCfg<CardLevelRow> {
	override loaded(): void {
		this.replaceRows<CardLevelRow>((row) => decoded(row, "owned"));
	}
}
