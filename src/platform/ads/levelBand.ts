import { GameConst } from "../../core";

/** The stretch of the campaign that sets the pace of interstitials: 0, 1, 2; none before they begin. */
export function levelBand(level: number): number | null {
	const borders = GameConst.INADS_LEVELPART_ID;
	return level > borders[0] ? borders.findLastIndex((border) => level >= border) : null;
}
