/*
 * Serves the rows of the "enemy" table through one shared instance, with no loading step of its
 * own.
 */
import { Singleton } from "../../core";
import { RowsCfg } from "../RowsCfg";
import type { EnemyRow } from "./rows";

@Singleton
export class EnemyCfg extends RowsCfg<EnemyRow> {
	override readonly jsonFileName = "enemy";

	static get Instance(): EnemyCfg {
		return Singleton.get(EnemyCfg);
	}
}
