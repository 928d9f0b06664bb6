/*
 * Describes four prefabs as data: two small cards, one with an old and a new level and one with an
 * amount or a "Max" tag, and the two popups that fill themselves with them. A popup reaches its
 * card through the path constant under which that card is registered here, so both places must use
 * the same constant. Strings given to `at` are node paths inside the prefab's own tree, part of
 * which the kit's builders add, so renaming a node means changing its path as well.
 */
import { COLOR_GREEN, UIPrefabs } from "../../core";
import { Label, Layout, ScrollView } from "../../engine";
import { at, node, prefab, prefabRef, use } from "../../engine/prefab";
import {
	CELL,
	cellFields,
	cellParts,
	goodNews,
	heading,
	picture,
	REVEAL_GRID,
	revealFields,
	revealGrid,
	scrollArea,
	stretched,
} from "../../ui/kit";
import { UIEnhanceResultItem, UITransResultItem } from "./resultItems";
import { UIEnhanceResultView } from "./UIEnhanceResultView";
import { UITransResultView } from "./UITransResultView";

const RISEN_ITEM = "UI/UIPrefabs/UIEnhanceResultItem";
const MERGED_ITEM = "UI/UIPrefabs/UITransResultItem";
/**
 * Room for five cells and the four gaps between them. The 20 has to match `spacingX` of the
 * layouts that use this strip, or a fifth cell no longer fits: a cell of 100 would give 5 * 100 +
 * 4 * 20 = 580.
 */
const STRIP = { width: 5 * CELL + 4 * 20, height: CELL };
const { qualitySprite, iconSprite } = cellFields;
/**
 * Both cards put their own numbers at the bottom edge, so the kit's "count" part is left out of
 * the shared children.
 */
const cell = cellParts().filter(({ name }) => name !== "count");

export default [
	prefab(
		"Game",
		RISEN_ITEM,
		node(
			"UIEnhanceResultItem",
			{ width: CELL, height: CELL + 20 },
			[
				use(UIEnhanceResultItem, {
					qualitySprite,
					iconSprite,
					prevLabel: at("before", Label),
					currLabel: at("now", Label),
					arrow: at("arrow"),
				}),
			],
			[
				...cell,
				heading("before", { x: -34, y: -52, size: 30 }),
				picture("arrow", "arrow-gain", { y: -54, scale: 0.7 }),
				heading("now", { x: 34, y: -52, size: 34, color: COLOR_GREEN }),
			],
		),
	),
	prefab(
		"Game",
		UIPrefabs.EnhanceResult.url,
		goodNews(
			"UIEnhanceResultView",
			"cards_risen",
			[use(UIEnhanceResultView, revealFields("stage/grid", RISEN_ITEM))],
			[revealGrid("grid")],
		),
	),
	prefab(
		"Game",
		MERGED_ITEM,
		node(
			"UITransResultItem",
			{ width: CELL, height: CELL },
			[
				use(UITransResultItem, {
					qualitySprite,
					iconSprite,
					countLabel: at("amount", Label),
					maxNode: at("max"),
				}),
			],
			[
				...cell,
				stretched("max", "tag", { y: 10 - CELL / 2, width: 78, height: 32, color: "#F04A5C" }, [
					heading("text", { lang: "Max", size: 22, box: [64, 28] }),
				]),
				heading("amount", { x: CELL / 2 - 4, y: 12 - CELL / 2, size: 32, align: "right" }),
			],
		),
	),
	prefab(
		"Game",
		UIPrefabs.TransResult.url,
		goodNews(
			"UITransResultView",
			"cards_merged",
			[
				use(UITransResultView, {
					prefab: prefabRef(MERGED_ITEM),
					preLayout: at("stage/strips/view/content/merged", Layout),
					nextLayout: at("stage/strips/view/content/gained", Layout),
					arrawNode: at("stage/strips/view/content/arrow"),
					scrollView: at("stage/strips", ScrollView),
					complateNode: at("stage/tip"),
					skinNode: at("stage/rays"),
				}),
			],
			[
				scrollArea(
					"strips",
					{
						...REVEAL_GRID,
						content: [use(Layout, { type: "vertical", align: "center", spacingY: 20 })],
					},
					["merged", "arrow", "gained"].map((name) =>
						name === "arrow"
							? node(name, { width: 60, height: 76 }, [], [picture("picture", "arrow-gain", { scale: 1.7 })])
							: node(name, STRIP, [use(Layout, { spacingX: 20, spacingY: 16, align: "center" })]),
					),
				),
			],
		),
	),
];
