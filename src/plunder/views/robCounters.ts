/*
 * Builds a row of three coin counters and binds the amount label of each to one component on the
 * row. The binding paths contain the counters' node names, so a counter can only be renamed in
 * both places at once.
 */
import { ASSET_TYPE } from "../../core";
import { Layout } from "../../engine";
import { at, type ComponentSource, type NodeSource, node, use } from "../../engine/prefab";
import { AddCoinLabel } from "../../ui";
import { assetCounter } from "../../ui/kit";
import { RobMoneyInfo } from "./RobMoneyInfo";

/** The three coins of the island, side by side. */
export function robCounters(name: string, place: ComponentSource): NodeSource {
	// `place` is a ready component and joins the row's component list; the node options hold
	// nothing but the size.
	return node(
		name,
		{ width: 470, height: 48 },
		[
			place,
			use(Layout, { spacingX: 22, align: "end" }),
			use(RobMoneyInfo, {
				robCoin1Label: at("./pennies/amount", AddCoinLabel),
				robCoin2Label: at("./shillings/amount", AddCoinLabel),
				robCoin3Label: at("./crowns/amount", AddCoinLabel),
			}),
		],
		[
			assetCounter("pennies", "item_penny", ASSET_TYPE.RobCoin1),
			assetCounter("shillings", "item_shilling", ASSET_TYPE.RobCoin2),
			assetCounter("crowns", "item_crown", ASSET_TYPE.RobCoin3),
		],
	);
}
