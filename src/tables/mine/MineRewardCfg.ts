import { Singleton, Utils } from "../../core";
import { RowsCfg } from "../RowsCfg";
import type { MineReward, MineRewardRow } from "./rows";

/** What a find in the mine turns out to be. */
export enum MINE_REWARD_TYPE {
	Asset = 1,
	/** Gear that suits the depth. */
	Gear = 2,
}

/** What lies in the tiles of the mine, by kind of find. */
@Singleton
export class MineRewardCfg extends RowsCfg<MineRewardRow> {
	override readonly jsonFileName = "mineReward";

	static get Instance(): MineRewardCfg {
		return Singleton.get(MineRewardCfg);
	}

	randomReward(kind: number): MineReward {
		const { type, id, count } = Utils.getElementByWeight(this.get(kind)!.rewards, ({ weight }) => weight)!;
		return { type, id, count };
	}
}
