import { NumberPlus, Singleton } from "../../core";
import type { BigAmount } from "../fields";
import { RowsCfg } from "../RowsCfg";
import { decoded, unzipped } from "../reading";
import type { DwarvenKingInfo, DwarvenKingRow } from "./rows";

/** The levels of the dwarven king. */
@Singleton
export class DwarvenKingCfg extends RowsCfg<DwarvenKingInfo> {
	override readonly jsonFileName = "dwarvenKing";

	static get Instance(): DwarvenKingCfg {
		return Singleton.get(DwarvenKingCfg);
	}

	override loaded(): void {
		this.replaceRows<DwarvenKingRow>(({ reward, ...row }) => {
			const [qualities, nums] = unzipped(reward);
			return { ...decoded(row, "hp", "atkMulit"), qualities, nums };
		});
	}

	/** The level that so much damage in one fight reaches, 0 below the first. */
	getLevel(damage: BigAmount): number {
		const missed = this.rows.find(({ hp }) => !NumberPlus.compare(damage, hp));
		return missed ? missed.id - 1 : this.highestKey;
	}
}
