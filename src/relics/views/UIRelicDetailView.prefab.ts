/*
 * Builds the popup for a relic's details: the first list ties the view's fields to nodes by path,
 * the second makes those nodes. The two must agree, since a path such as panel/owned/props is
 * found by the names given further down. Some names, like cost/count under enhance, come from the
 * kit's own parts.
 */
import { RED_DOT, UIPrefabs } from "../../core";
import { Button, Label, Layout, Sprite } from "../../engine";
import { at, node, prefab, use } from "../../engine/prefab";
import { button, closingCross, costButton, counter, GAIN, icon, popup, sentence } from "../../ui/kit";
import { UIRelicDetailToggle } from "./collectibles";
import { choices, ITEM_WIDTH, itemCard, itemToggleFields, ownedCard, ownedGoal } from "./furniture";
import { UIRelicDetailView } from "./UIRelicDetailView";

/**
 * Heights are reckoned from the middle, so the edges lie at 406 and -406. That puts the Forks at
 * 314, the choices at 220 and the buttons at -322, which is 84 above the lower edge. A new height
 * moves these with the edges, but not the owned card at -190.
 */
const HEIGHT = 812;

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
				goalLabel: at("panel/owned/goal", Label),
				priceLabel: at("panel/buttons/enhance/cost/count", Label),
				btnEnhance: at("panel/buttons/enhance", Button),
				btnEquip: at("panel/buttons/equip", Button),
				equipStatusLabel: at("panel/buttons/equip/label", Label),
			}),
		],
		[
			counter("forks", "item_fork", { x: 226, y: HEIGHT / 2 - 92, width: 170 }),
			choices(HEIGHT / 2 - 186, use(UIRelicDetailToggle, itemToggleFields), RED_DOT.RelicsToSeeTo),
			itemCard(6),
			ownedCard(-190, [
				sentence("props", { x: 26 - ITEM_WIDTH / 2, y: -12, size: 30, align: "left", box: [430, 40] }),
				sentence("value", { x: ITEM_WIDTH / 2 - 26, y: -14, size: 38, align: "right", color: GAIN, box: [150, 48] }),
				ownedGoal(),
			]),
			node(
				"buttons",
				{ y: 84 - HEIGHT / 2, width: ITEM_WIDTH, height: 96 },
				[use(Layout, { type: "horizontal", align: "center", spacingX: 24 })],
				[
					costButton("enhance", icon("icon", "item_fork", { size: 64 }), { width: 330, lang: "title_enhance" }),
					button("equip", { width: 260, color: "yellow", text: " " }),
				],
			),
		],
	),
);
