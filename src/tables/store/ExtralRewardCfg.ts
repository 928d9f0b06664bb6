import { Singleton } from "../../core";
import { RowsCfg } from "../RowsCfg";
import { unzipped } from "../reading";
import type { ExtraRewardInfo, ExtraRewardRow } from "./rows";

/** The milestone boxes of the seven-day challenge. */
@Singleton
export class ExtralRewardCfg extends RowsCfg<ExtraRewardInfo> {
	override readonly jsonFileName = "extraReward";

	static get Instance(): ExtralRewardCfg {
		return Singleton.get(ExtralRewardCfg);
	}

	override loaded(): void {
		this.replaceRows<ExtraRewardRow>(({ reward, ...row }) => {
			const [ids, nums] = unzipped(reward);
			return { ...row, ids, nums };
		});
	}

	/** How many quests the last box takes. */
	getMaxQuestNum(): number {
		return this.get(this.rows.length)!.number;
	}
}
