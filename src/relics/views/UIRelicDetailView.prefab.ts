import { RED_DOT, UIPrefabs } from "../../core";
import { Button, Label, Sprite } from "../../engine";
import { at, prefab, use } from "../../engine/prefab";
import { button, closingCross, costButton, counter, GAIN, icon, popup, sentence } from "../../ui/kit";
import { UIRelicDetailToggle } from "./collectibles";
import { choices, ITEM_WIDTH, itemCard, itemToggleFields, ownedCard } from "./furniture";
import { UIRelicDetailView } from "./UIRelicDetailView";

const HEIGHT = 844;

export default prefab(
	"Game",
	UIPrefabs.RelicDetailView.url,
	popup(
		"UIRelicDetailView",
		{ width: 690, height: HEIGHT, title: "", cross: closingCross("close") },
		[
			use(UIRelicDetailView, {
				titleLabel: at("panel/ribbon/title", Label),
				forkCountLabel: at("panel/forks/amount", Label),
				iconSprite: at("panel/item/tile/icon", Sprite),
				levelLabel: at("panel/item/level/text", Label),
				nameLabel: at("panel/item/name", Label),
				descLabel: at("panel/item/desc", Label),
				ownedPropLabel: at("panel/owned/props", Label),
				ownedValueLabel: at("panel/owned/value", Label),
				priceLabel: at("panel/enhance/cost/count", Label),
				btnEnhance: at("panel/enhance", Button),
				btnEquip: at("panel/equip", Button),
				equipStatusLabel: at("panel/equip/label", Label),
			}),
		],
		[
			counter("forks", "item_fork", { x: 226, y: HEIGHT / 2 - 92, width: 170 }),
			choices(HEIGHT / 2 - 186, use(UIRelicDetailToggle, itemToggleFields), RED_DOT.RaisableRelics),
			itemCard(22),
			ownedCard(-174, [
				sentence("props", { x: 26 - ITEM_WIDTH / 2, y: -12, size: 30, align: "left", box: [430, 40] }),
				sentence("value", { x: ITEM_WIDTH / 2 - 26, y: 2, size: 40, align: "right", color: GAIN, box: [150, 50] }),
			]),
			costButton("enhance", icon("icon", "item_fork", { size: 64 }), {
				x: -146,
				y: 78 - HEIGHT / 2,
				width: 330,
				lang: "title_enhance",
			}),
			button("equip", { x: 174, y: 78 - HEIGHT / 2, width: 260, color: "yellow", text: " " }),
		],
	),
);
