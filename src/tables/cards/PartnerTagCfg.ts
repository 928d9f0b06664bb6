/*
 * Serves the rows of the "partnerTag" table through one shared instance, with no loading step of
 * its own.
 */
import { Singleton } from "../../core";
import { RowsCfg } from "../RowsCfg";
import type { PartnerTagRow } from "./rows";

@Singleton
export class PartnerTagCfg extends RowsCfg<PartnerTagRow> {
	override readonly jsonFileName = "partnerTag";

	static get Instance(): PartnerTagCfg {
		return Singleton.get(PartnerTagCfg);
	}
}
