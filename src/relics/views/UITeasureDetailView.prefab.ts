import { UIPrefabs } from "../../core";
import { Button, Label, Layout, Sprite, ToggleGroup } from "../../engine";
import { at, node, prefab, prefabRef, use } from "../../engine/prefab";
import { AddCoinLabel } from "../../ui";
import { button, closingCross, GAIN, heading, INK, popup, row, sentence, stretched } from "../../ui/kit";
import { UITeasureDetailToggle } from "./collectibles";
import { balance, inRow, itemToggle, itemToggleFields } from "./furniture";
import { TeasureEffectItem, TeasureMaterialItem } from "./treasureRows";
import { UITeasureDetailView } from "./UITeasureDetailView";

const EFFECT = "UI/UIPrefabs/Teasure/TeasureEffectItem";
const MATERIAL = "UI/UIPrefabs/Teasure/TeasureMaterialItem";
const HEIGHT = 1010;
const WIDTH = 630;
const OF_A_KIND = 4;
const COINS = ["item_penny", "item_shilling", "item_crown"];
const TEXT_X = 180 - WIDTH / 2;

const tokens = COINS.map((icon, index) => {
	const pill = balance(`token${index}`, icon, { x: inRow(index, COINS.length, 200), y: HEIGHT / 2 - 92, width: 176 });
	const [picture, amount] = pill.children!;
	return { ...pill, children: [picture!, { ...amount!, components: [...amount!.components!, use(AddCoinLabel)] }] };
});

export default [
	prefab(
		"Game",
		EFFECT,
		node(
			"TeasureEffectItem",
			{ width: 300, height: 44 },
			[use(TeasureEffectItem, { nameLabel: at("name", Label), valueLabel: at("value", Label) })],
			[
				sentence("name", { x: -140, size: 28, align: "left", box: [160, 38] }),
				sentence("value", { x: 140, size: 30, align: "right", color: GAIN, box: [130, 38] }),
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
				...{ width: 170, height: 46 },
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
			{ width: 700, height: HEIGHT, title: "", ribbon: "gold" },
			[
				use(UITeasureDetailView, {
					effectPrefab: prefabRef(EFFECT),
					materialPrefab: prefabRef(MATERIAL),
					iconSprite: at("panel/treasure/tile/icon", Sprite),
					lvLabel: at("panel/treasure/level/text", Label),
					typeName: at("panel/ribbon/title", Label),
					itemName: at("panel/treasure/name", Label),
					equipBtn: at("panel/buttons/equip", Button),
					equipStatusLabel: at("panel/buttons/equip/label", Label),
					enHanceBtn: at("panel/buttons/enhance", Button),
					enHanceLabel: at("panel/buttons/enhance/label", Label),
					effectLabel: at("panel/treasure/desc", Label),
					effectLayout: at("panel/owned/rows", Layout),
					materialLabel: at("panel/materials/title", Label),
					materialLayout: at("panel/materials/rows", Layout),
					materialNode: at("panel/materials"),
					tokenLabel: COINS.map((_, index) => at(`panel/token${index}/amount`, AddCoinLabel)),
				}),
			],
			[
				...tokens,
				node(
					"choices",
					{ y: HEIGHT / 2 - 190 },
					[use(ToggleGroup)],
					Array.from({ length: OF_A_KIND }, (_, index) =>
						itemToggle(`treasure${index}`, use(UITeasureDetailToggle, itemToggleFields), {
							x: inRow(index, OF_A_KIND, 150),
						}),
					),
				),
				row("treasure", { y: 106, width: WIDTH, height: 250 }, [
					stretched("tile", "cell-gold", { x: 92 - WIDTH / 2, y: 30, width: 148, height: 148 }, [
						node("icon", { y: 4, width: 114, height: 114 }, [use(Sprite, { sizeMode: "custom" })]),
					]),
					stretched("level", "tag", { x: 92 - WIDTH / 2, y: -76, width: 130, height: 38, color: INK }, [
						heading("text", { size: 25, box: [114, 32] }),
					]),
					sentence("name", { x: TEXT_X, y: 86, size: 35, align: "left", box: [426, 46] }),
					node("desc", { x: TEXT_X, y: 58, anchorX: 0, anchorY: 1, color: "#8A6B78" }, [
						use(Label, { face: "text", fontSize: 26, align: "left", wrapWidth: 424, lineHeight: 32 }),
					]),
				]),
				row("owned", { y: -84, width: WIDTH, height: 108 }, [
					sentence("title", {
						lang: "relic_owned",
						x: 26 - WIDTH / 2,
						y: 26,
						size: 23,
						align: "left",
						color: "#8A6B78",
					}),
					node("rows", { y: -14, width: WIDTH, height: 44 }, [
						use(Layout, { type: "horizontal", align: "center", spacingX: 14 }),
					]),
				]),
				node(
					"materials",
					{ y: -216, width: WIDTH, height: 110 },
					[],
					[
						sentence("title", { y: 34, size: 26 }),
						node("rows", { y: -14, width: WIDTH, height: 46 }, [
							use(Layout, { type: "horizontal", align: "center", spacingX: 34 }),
						]),
					],
				),
				node(
					"buttons",
					{ y: 84 - HEIGHT / 2, width: WIDTH, height: 96 },
					[use(Layout, { type: "horizontal", align: "center", spacingX: 24 })],
					[button("enhance", { width: 290, text: " " }), button("equip", { width: 290, color: "yellow", text: " " })],
				),
				closingCross("close", { x: 328, y: HEIGHT / 2 - 12 }),
			],
		),
	),
];
