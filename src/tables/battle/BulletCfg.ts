/*
 * Looks up bullet rows by key, with no decoding of its own after loading.
 */
import { Singleton } from "../../core";
import { RowsCfg } from "../RowsCfg";
import type { BulletRow } from "./rows";

@Singleton
export class BulletCfg extends RowsCfg<BulletRow> {
	override readonly jsonFileName = "bullet";

	static get Instance(): BulletCfg {
		return Singleton.get(BulletCfg);
	}
}
