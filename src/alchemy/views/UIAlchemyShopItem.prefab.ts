/*
 * Builds one good of the shelf and ties its parts to UIAlchemyShopItem by path, so the paths have
 * to match the child names from goodParts. Background and quality frame are one and the same
 * sprite.
 */
import { Button, Label, Sprite } from "../../engine";
import { at, node, prefab, use } from "../../engine/prefab";
import { goodParts, SMALL_GOOD } from "../../ui/kit";
import { UIAlchemyShopItem } from "./UIAlchemyShopItem";

export default prefab(
	"Game",
	"UI/UIPrefabs/Alchemy/UIAlchemyShopItem",
	node(
		"UIAlchemyShopItem",
		SMALL_GOOD.size,
		[
			use(UIAlchemyShopItem, {
				bgSprite: at("ground", Sprite),
				qualitySprite: at("ground", Sprite),
				iconSprite: at("icon", Sprite),
				countLabel: at("count", Label),
				priceLabel: at("buy/price", Label),
				payBtn: at("buy", Button),
				soldOutNode: at("sold"),
			}),
		],
		goodParts(SMALL_GOOD, { coin: "item_tincture", sold: "alchemy_sold" }),
	),
);
