import { Singleton, Utils } from "../../core";
import { RowsCfg } from "../RowsCfg";
import type { LegionOffer, LegionRandRow } from "./rows";

/** The boons of the legion run. */
@Singleton
export class LegionRandCfg extends RowsCfg<LegionRandRow> {
	override readonly jsonFileName = "legionRand";

	static get Instance(): LegionRandCfg {
		return Singleton.get(LegionRandCfg);
	}

	/** The ids of all boons but those that raise the ring's quality, as texts. */
	getDataWithOutAddLevelProp(): string[] {
		return Object.keys(this._cfg).filter((id) => this._cfg[id].propId !== 0);
	}

	/** A boon as it is offered before a wave, with the enemies that come along. */
	randData(difficulty: number, id: number, isPowerEnemy: boolean): LegionOffer {
		const { propId, upType, upNum, upNumUP, enemies, powerEnemies } = this.get(id)!;
		const groups = isPowerEnemy ? powerEnemies : enemies;
		const upNumValue = Math.round(upNum + upNumUP * (difficulty - 1));
		return { id, propId, upType, upNumValue, enemy: groups[Utils.randomInt(groups.length)], isPowerEnemy };
	}
}
