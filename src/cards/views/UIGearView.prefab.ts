/*
 * Builds three prefabs: the card used in the gear list, and one popup each for weapons and
 * armours. Both popups come from gearPopup, which stacks the chosen gear's panel, a scrolling grid
 * and two buttons. The at(...) paths tie component fields to nodes by name, so renaming a node
 * means changing the paths that lead to it. Cards are not part of the popup; UIGearView gets a
 * reference to the card prefab and makes them while running.
 */
import { ButtonAudio, GEAR_TYPE, UIPrefabs } from "../../core";
import { Button, Label, Layout, ProgressBar, Sprite, Toggle, ToggleGroup } from "../../engine";
import { at, frame, type NodeSource, node, prefab, prefabRef, use } from "../../engine/prefab";
import { UIListViewItem } from "../../ui";
import {
	bar,
	button,
	CELL,
	CHOSEN,
	cellFields,
	cellParts,
	closeButton,
	darkValue,
	heading,
	INK,
	inset,
	picture,
	popup,
	row,
	scrollArea,
	sentence,
	stretched,
} from "../../ui/kit";
import { marked } from "./cardDetails";
import { UIGearInfo } from "./UIGearInfo";
import { UIGearView } from "./UIGearView";

/**
 * Used both to register the card prefab and to refer to it from the popups, so the two cannot
 * drift apart.
 */
const ITEM = "UI/UIPrefabs/UIGearListItem";
/**
 * The height leaves room below the square picture for the progress bar.
 */
const ITEM_SIZE = { width: CELL + 8, height: CELL + 36 };
/**
 * Lifts the picture above the card's middle. With 36 extra units of height, 18 + 14 = 32 stay free
 * below the picture and 18 - 14 = 4 above it.
 */
const UP = 14;

/**
 * The blocks share this height around a middle of 0, so it reaches from -555 to 555. The chosen
 * gear at y 300 covers 120 to 480, the grid at y -160 covers -420 to 100, and the buttons lie at
 * -485. Changing one height means checking its neighbours.
 */
const PANEL = { width: 710, height: 1110 };
const GRID = { width: 650, height: 520 };
const INFO = { width: 650, height: 360 };
/** The middle of the chosen gear's picture, beside its values. */
const LEFT = -201;

/** A weapon or an armour in the list; the chosen one has a ring. */
const item = node(
	"UIGearListItem",
	ITEM_SIZE,
	[
		use(Toggle, { transition: "none", checkMark: at("chosen") }),
		use(ButtonAudio),
		use(UIListViewItem, {
			qualitySprite: cellFields.qualitySprite,
			iconSprite: cellFields.iconSprite,
			levelLabel: at("level", Label),
			progressBar: at("progress", ProgressBar),
			progressText: at("progress/text", Label),
			equippedFlg: at("equipped"),
			locked: at("locked"),
			lvupEnableNode: at("rise"),
			maxNode: at("best"),
		}),
	],
	[
		...cellParts(UP).filter(({ name }) => name !== "count"),
		heading("level", { x: 10 - CELL / 2, y: UP + 20 - CELL / 2, size: 22, align: "left", box: [70, 26] }),
		bar("progress", { y: 13 - ITEM_SIZE.height / 2, width: 130, trough: "light" }, [
			heading("text", { size: 24, y: 1, box: [112, 28] }),
		]),
		node(
			"locked",
			{ y: UP },
			[],
			[
				stretched("veil", "veil", { width: CELL, height: CELL, color: INK, opacity: 130 }),
				picture("lock", "lock", { scale: 0.66 }),
			],
		),
		stretched("chosen", "ring", { y: UP, width: CELL + 12, height: CELL + 12, color: CHOSEN }),
		picture("equipped", "done", { x: CELL / 2 - 14, y: UP - CELL / 2 + 16, scale: 0.9 }),
		picture("rise", "arrow-up", { x: CELL / 2 - 10, y: UP + CELL / 2 - 14, scale: 0.6 }),
		node("best", { x: 14 - CELL / 2, y: UP + CELL / 2 - 14 }, [], [picture("star", "star", { scale: 0.6 })]),
	],
);
// Scales the finished bar together with its text, so a width of 130 appears as about 107. The loop
// looks only at direct children of the card.
for (const small of item.children!) if (small.name === "progress") small.props!.scale = 0.82;

/** One value of the chosen gear. */
function value(name: string, lang: string, y: number, children: NodeSource[] = []): NodeSource {
	// The row's name is part of the path by which UIGearInfo finds its label: the row "owned" is
	// reached as "./owned/value". The sentence on the left takes its text from the language key,
	// while the dark field on the right is filled at run time.
	return row(name, { x: 123, y, width: 400, height: 60 }, [
		sentence("name", { lang, x: -182, size: 25, align: "left", box: [210, 40] }),
		...darkValue("value", { x: 116, y: 2, width: 144, size: 25 }),
		...children,
	]);
}

/**
 * Builds the panel that UIGearInfo drives. Its paths begin with "./" because they start at this
 * node and not at the popup's root, which lets the panel move within the popup without changes
 * here.
 */
function chosenGear(gearType: GEAR_TYPE): NodeSource {
	// Completes the language keys of two rows: weapons use cards_worn_ATK and cards_owned_ATK,
	// armours the same keys ending in HP.
	const stat = gearType === GEAR_TYPE.WEAPON ? "ATK" : "HP";
	// The star that UIGearInfo switches through equipRed; it is added to the equip button's own
	// children further down, so it moves with the button.
	const badge = picture("best", "star", { x: 118, y: 34, scale: 0.7 });
	// The caption is only a starting value, since UIGearInfo replaces it whenever the button
	// states are refreshed.
	const equip = button("equip", { x: -168, y: -128, width: 310, size: "medium", color: "blue", lang: "btn_equip" });
	return node(
		"info",
		{ ...INFO, y: 300 },
		[
			use(UIGearInfo, {
				qualitySprite: at("./cell/quality", Sprite),
				iconSprite: at("./cell/icon", Sprite),
				qualityNameLabel: at("./quality", Label),
				nameLabel: at("./name", Label),
				levelLabel: at("./level", Label),
				progressBar: at("./progress", ProgressBar),
				progressText: at("./progress/text", Label),
				ownedValue: at("./owned/value", Label),
				equipValueLabel: at("./worn/value", Label),
				addationNode: at("./difference"),
				equipAddationLabel: at("./difference/value", Label),
				arrawSprite: at("./difference/arrow", Sprite),
				btnEquip: at("./equip", Button),
				btnEnhance: at("./enhance", Button),
				lvupEnableNode: at("./enhance/rise"),
				equipRed: at("./equip/best"),
			}),
		],
		[
			node(
				"cell",
				{ x: LEFT, y: 80, scale: 1.5 },
				[],
				cellParts().filter(({ name }) => name !== "count"),
			),
			heading("level", { x: LEFT, y: 14, size: 28 }),
			bar("progress", { x: LEFT, y: -28, width: 168, trough: "light" }, [heading("text", { size: 23, y: 1 })]),
			sentence("name", { x: -77, y: 158, size: 34, align: "left", box: [222, 46] }),
			...darkValue("quality", { x: 239, y: 158, width: 160, size: 25 }),
			value("worn", `cards_worn_${stat}`, 98),
			value("owned", `cards_owned_${stat}`, 30),
			value("difference", "cards_difference", -38, [
				node("arrow", { x: 26, y: 2, width: 32, height: 32 }, [
					use(Sprite, { sizeMode: "custom", spriteFrame: frame("UI/Images/Icon/Icon/icon_arrow_up") }),
				]),
			]),
			{ ...equip, children: [...equip.children!, badge] },
			marked(button("enhance", { x: 168, y: -128, width: 310, size: "medium", lang: "btn_enhance", isOnce: true })),
		],
	);
}

/**
 * The two popups differ only in address, title and kind of gear; any change to the layout reaches
 * both.
 */
function gearPopup(url: string, title: string, gearType: GEAR_TYPE) {
	// Height of the button row, 70 above the panel's lower edge: 70 - 1110 / 2 = -485.
	const foot = 70 - PANEL.height / 2;
	return prefab(
		"Game",
		url,
		popup(
			"UIGearView",
			{ ...PANEL, title, cross: closeButton("close") },
			[
				use(UIGearView, {
					gearType,
					prefab: prefabRef(ITEM),
					gearDetailInfo: at("panel/info", UIGearInfo),
					layout: at("panel/gears/list/view/content", Layout),
					btnSummon: at("panel/summon", Button),
					btnEnhanceAll: at("panel/enhance", Button),
					btnClose: at("panel/close", Button),
				}),
			],
			[
				chosenGear(gearType),
				inset("gears", { ...GRID, y: -160 }, [
					scrollArea("list", {
						width: GRID.width - 16,
						height: GRID.height - 16,
						content: [
							use(ToggleGroup),
							use(Layout, {
								type: "grid",
								resize: "container",
								align: "start",
								spacingX: 13,
								spacingY: 14,
								paddingLeft: 11,
								paddingTop: 18,
								paddingBottom: 12,
							}),
						],
					}),
				]),
				button("summon", { x: -168, y: foot, width: 310, size: "medium", color: "yellow", lang: "btn_summon" }),
				button("enhance", { x: 168, y: foot, width: 310, size: "medium", lang: "btn_enhance_all" }),
			],
		),
	);
}

/**
 * The popups refer to the card by its path, so it is exported along with them.
 */
export default [
	prefab("Game", ITEM, item),
	gearPopup(UIPrefabs.Weapon.url, "cards_weapons", GEAR_TYPE.WEAPON),
	gearPopup(UIPrefabs.Armor.url, "cards_armours", GEAR_TYPE.ARMOR),
];
