import { ASSET_TYPE } from "../../core";
import { Layout, Sprite, Widget } from "../../engine";
import { at, frame, type NodeSource, node, use } from "../../engine/prefab";
import { AddCoinLabel } from "../flights/AddCoinLabel";
import { UIAssetFlyItem } from "../flights/UIAssetFlyItem";
import { MoneyInfo } from "../money/MoneyInfo";
import { heading } from "./labels";
import { stretched } from "./pictures";

const WIDTH = 138;
const HEIGHT = 42;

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
	const amount = heading("amount", { x: 12, size: 26, box: [WIDTH - 50, HEIGHT - 4] });
	return stretched(name, "pill", { width: WIDTH, height: HEIGHT }, [
		node("icon", { x: 4 - WIDTH / 2, y: 1, width: 50, height: 50 }, [
			use(Sprite, { sizeMode: "custom", spriteFrame: frame(`UI/Images/Icon/Icon/${icon}`, "Game") }),
			use(UIAssetFlyItem, { assetType, addCoinLabel: at("../amount", AddCoinLabel) }),
		]),
		{ ...amount, components: [...amount.components!, use(AddCoinLabel)] },
	]);
}
