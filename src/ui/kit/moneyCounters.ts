import { ASSET_TYPE } from "../../core";
import { Layout, Widget } from "../../engine";
import { at, type NodeSource, node, use } from "../../engine/prefab";
import { AddCoinLabel } from "../flights/AddCoinLabel";
import { UIAssetFlyItem } from "../flights/UIAssetFlyItem";
import { MoneyInfo } from "../money/MoneyInfo";
import { counter } from "./icons";

/** What is in the purse, at the upper right corner of the screen. */
export function moneyCounters(name: string): NodeSource {
	return node(
		name,
		{ width: 480, height: 48 },
		[
			use(Widget, { top: 16, right: 14 }),
			use(Layout, { spacingX: 25, align: "end" }),
			use(MoneyInfo, {
				toyCoinLabel: at("./toys/amount", AddCoinLabel),
				coinsLabel: at("./coins/amount", AddCoinLabel),
				diamsLabel: at("./diamonds/amount", AddCoinLabel),
			}),
		],
		[
			assetCounter("toys", "item_token", ASSET_TYPE.ToyCoin),
			assetCounter("coins", "item_coin", ASSET_TYPE.Coin),
			assetCounter("diamonds", "item_diamond", ASSET_TYPE.Diamond),
		],
	);
}

/** How much the player has of something; icons of it fly to the counter's picture. Its `AddCoinLabel` is "amount". */
export function assetCounter(name: string, icon: string, assetType: ASSET_TYPE): NodeSource {
	const target = use(UIAssetFlyItem, { assetType, addCoinLabel: at("../amount", AddCoinLabel) });
	const source = counter(name, icon, { components: [target] });
	const [picture, amount] = source.children!;
	return { ...source, children: [picture, { ...amount, components: [...amount.components!, use(AddCoinLabel)] }] };
}
