/*
 * Finds a league's icon by the league's name; the lookup is synchronous and may answer null.
 */
import { AssetMgr, BUNDLE_NAMES, RANK_IMAGE_URL, type RANK_TYPE, RANK_TYPE_NAME } from "../../../core";
import type { SpriteFrame } from "../../../engine";

export function leagueIcon(league: RANK_TYPE): SpriteFrame | null {
	return AssetMgr.Instance.getSpriteFrame(BUNDLE_NAMES.Game, `${RANK_IMAGE_URL}/${RANK_TYPE_NAME[league]}`);
}
