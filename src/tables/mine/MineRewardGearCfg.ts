import { Singleton, Utils } from "../../core";
import { GearCfg } from "../cards/GearCfg";
import { RowsCfg } from "../RowsCfg";
import type { MineRewardGearRow } from "./rows";

/** The gear that the mine gives, by the last depth of each band. */
@Singleton
export class MineRewardGearCfg extends RowsCfg<MineRewardGearRow> {
	override readonly jsonFileName = "mineRewardGear";

	static get Instance(): MineRewardGearCfg {
		return Singleton.get(MineRewardGearCfg);
	}

	/** A piece of gear for a depth: first its quality, then one of that quality, both by weight. */
	randomReward(depth: number): number {
		const band = Object.keys(this._cfg).find((last) => depth <= Number(last));
		const { widget } = band ? this._cfg[band] : this.rows.at(-1)!;
		const gears = GearCfg.Instance.getQualityGears(Utils.getRandIndex(widget) + 1);
		return Utils.getElementByWeight(gears, ({ rate }) => rate)!.id;
	}
}
