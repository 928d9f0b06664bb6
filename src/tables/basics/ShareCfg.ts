/*
 * Looks up invitation texts by key, in rows that hold just a `title`.
 */
import { Singleton } from "../../core";
import { RowsCfg } from "../RowsCfg";
import type { ShareRow } from "./rows";

@Singleton
export class ShareCfg extends RowsCfg<ShareRow> {
	override readonly jsonFileName = "share";

	static get Instance(): ShareCfg {
		return Singleton.get(ShareCfg);
	}
}
