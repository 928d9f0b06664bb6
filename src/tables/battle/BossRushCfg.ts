import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";
import type { BossRushRow } from "./rows";

/** The waves of the boss rush in their order. */
@Singleton
export class BossRushCfg extends ICfgParse<readonly BossRushRow[]> {
	override readonly jsonFileName = "bossRush";

	static get Instance(): BossRushCfg {
		return Singleton.get(BossRushCfg);
	}

	/** The wave at an index from 0. */
	get(wave: number): BossRushRow | undefined {
		return this._cfg[wave];
	}
}
