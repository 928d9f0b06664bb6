/*
 * Builds three prefabs: a row for an effect, a pill for a material, and the popup that shows a
 * treasure's details. The popup refers to the two small ones by their paths, and its view gets
 * them as templates along with the two layouts for their rows. The view's other fields are found
 * by node paths, so names in the tree and in the field list must agree. From top to bottom the
 * panel holds coins, choices, item card, owned effects, materials and buttons.
 */
import { RED_DOT, UIPrefabs } from "../../core";
import { Button, Label, Layout, Sprite } from "../../engine";
import { at, node, prefab, prefabRef, use } from "../../engine/prefab";
import { AddCoinLabel, HidesLast } from "../../ui";
import { button, closingCross, counter, GAIN, heading, popup, sentence, stretched } from "../../ui/kit";
import { UITeasureDetailToggle } from "./collectibles";
import { choices, ITEM_WIDTH, inRow, itemCard, itemToggleFields, ownedCard, ownedGoal } from "./furniture";
import { TeasureEffectItem, TeasureMaterialItem } from "./treasureRows";
import { UITeasureDetailView } from "./UITeasureDetailView";

/**
 * Used both to define the prefab and to refer to it, so the two can't drift apart; the same goes
 * for the path below.
 */
const EFFECT = "UI/UIPrefabs/Teasure/TeasureEffectItem";
const MATERIAL = "UI/UIPrefabs/Teasure/TeasureMaterialItem";
/**
 * Coins, choices and buttons are placed from the panel's edges and move with this height: the
 * choices lie at 460 − 190 = 270 and the buttons at 84 − 460 = −376. The cards and materials
 * between them have fixed places around the centre and need moving by hand.
 */
const HEIGHT = 920;
/**
 * The position in this list names the node and also orders the view's tokenLabel fields: the
 * second coin is token1 in both.
 */
const COINS = ["item_penny", "item_shilling", "item_crown"];

/**
 * Ordinary counters whose amount gets one more component, AddCoinLabel, since that is what the
 * view looks up on each amount node.
 */
const tokens = COINS.map((icon, index) => {
	const pill = counter(`token${index}`, icon, {
		x: 10 + inRow(index, COINS.length, 204),
		y: HEIGHT / 2 - 92,
		width: 164,
	});
	// Relies on the counter having its picture first and its amount second.
	const [picture, amount] = pill.children!;
	// Copies the pill and its amount instead of changing them, and keeps the components that the
	// amount already has.
	return { ...pill, children: [picture!, { ...amount!, components: [...amount!.components!, use(AddCoinLabel)] }] };
});

/**
 * One export for all three, as the two small prefabs serve this popup's lists.
 */
export default [
	prefab(
		"Game",
		EFFECT,
		node(
			"TeasureEffectItem",
			{ width: 300, height: 44 },
			[use(TeasureEffectItem, { nameLabel: at("name", Label), valueLabel: at("value", Label) })],
			[
				sentence("name", { x: -132, size: 28, align: "left", box: [160, 38] }),
				sentence("value", { x: 132, size: 30, align: "right", color: GAIN, box: [130, 38] }),
			],
		),
	),
	prefab(
		"Game",
		MATERIAL,
		stretched(
			"TeasureMaterialItem",
			"pill",
			{
				width: 170,
				height: 46,
				components: [use(TeasureMaterialItem, { icon: at("icon", Sprite), amountLabel: at("amount", Label) })],
			},
			[
				node("icon", { x: -72, width: 52, height: 52 }, [use(Sprite, { sizeMode: "custom" })]),
				heading("amount", { x: 16, y: 1, size: 27, box: [108, 38] }),
			],
		),
	),
	prefab(
		"Game",
		UIPrefabs.UITeasureDetailView.url,
		popup(
			"UITeasureDetailView",
			{ width: 700, height: HEIGHT, title: "", ribbon: "gold", cross: closingCross("close") },
			[
				use(UITeasureDetailView, {
					effectPrefab: prefabRef(EFFECT),
					materialPrefab: prefabRef(MATERIAL),
					iconSprite: at("panel/item/tile/icon", Sprite),
					lvLabel: at("panel/item/level/text", Label),
					typeName: at("panel/ribbon/title", Label),
					itemName: at("panel/item/name", Label),
					equipBtn: at("panel/buttons/equip", Button),
					equipStatusLabel: at("panel/buttons/equip/label", Label),
					enHanceBtn: at("panel/buttons/enhance", Button),
					enHanceLabel: at("panel/buttons/enhance/label", Label),
					effectLabel: at("panel/item/desc", Label),
					effectLayout: at("panel/owned/rows", Layout),
					goalLabel: at("panel/owned/goal", Label),
					materialLabel: at("panel/materials/title", Label),
					materialLayout: at("panel/materials/rows", Layout),
					materialNode: at("panel/materials"),
					tokenLabel: COINS.map((_, index) => at(`panel/token${index}/amount`, AddCoinLabel)),
				}),
				use(HidesLast),
			],
			[
				...tokens,
				choices(HEIGHT / 2 - 190, use(UITeasureDetailToggle, itemToggleFields), RED_DOT.RaisableTreasures),
				itemCard(61),
				ownedCard(-129, [
					node("rows", { y: -14, width: ITEM_WIDTH, height: 44 }, [
						use(Layout, { type: "horizontal", align: "center", spacingX: 14 }),
					]),
					ownedGoal(),
				]),
				node(
					"materials",
					{ y: -259, width: ITEM_WIDTH, height: 110 },
					[],
					[
						sentence("title", { y: 34, size: 26 }),
						node("rows", { y: -14, width: ITEM_WIDTH, height: 46 }, [
							use(Layout, { type: "horizontal", align: "center", spacingX: 34 }),
						]),
					],
				),
				node(
					"buttons",
					{ y: 84 - HEIGHT / 2, width: ITEM_WIDTH, height: 96 },
					[use(Layout, { type: "horizontal", align: "center", spacingX: 24 })],
					[
						button("enhance", { width: 290, text: " " }),
						button("equip", { width: 290, color: "blue", text: " ", isOnce: true }),
					],
				),
			],
		),
	),
];
