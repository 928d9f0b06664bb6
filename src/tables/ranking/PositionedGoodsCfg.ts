import { Utils } from "../../core";
import { playerState } from "../playerState";
import { RowsCfg } from "../RowsCfg";
import { sumOf } from "../reading";
import type { RankShopRow } from "./rows";

/** A shop whose every place draws its good anew. */
export abstract class PositionedGoodsCfg extends RowsCfg<RankShopRow> {
	/** The goods that this player may find at a place. */
	getItemsByPos(position: number): number[] {
		const goods = this.rows.filter(
			({ rankShopPos, rankShopId }) => rankShopPos.includes(position) && playerState.isUnLockQuality(rankShopId),
		);
		return goods.map(({ id }) => id);
	}

	/** A good for a place, drawn by weight among those that are not excluded; −1 when none is left. */
	getItemIdByPos(position: number, excluded: readonly number[]): number {
		const candidates = this.getItemsByPos(position).filter((id) => !excluded.includes(id));
		if (candidates.length < 2) return candidates[0] ?? -1;
		const weightOf = (id: number) => this.get(id)!.rankShopWeight;
		const drawn = Utils.random(sumOf(candidates, weightOf));
		let sum = 0;
		return candidates.find((id) => (sum += weightOf(id)) >= drawn)!;
	}
}
