/*
 * Lays out a letter's row, the letter box and the sheet for reading one letter, and exports them
 * as three prefabs. Components find their parts through the paths given to `at`, so a node and its
 * path must be renamed together. Row and sheet share `letterFields`, `presents` and `present`,
 * because both of their components build on `ILetter`. The box takes its measures from
 * `UIMailView`, which works out the window's height with the same numbers.
 */
import { ButtonAudio, UIPrefabs } from "../../core";
import { Button, Label, Layout, Sprite, Widget } from "../../engine";
import { at, frame, type NodeSource, node, prefab, use } from "../../engine/prefab";
import {
	button,
	closeButton,
	closingCross,
	gamePicture,
	inset,
	MUTED,
	type Place,
	popup,
	row,
	scrollArea,
	sentence,
	TEXT,
	videoButton,
} from "../../ui/kit";
import { MailItem } from "./MailItem";
import { UIMailInfoView } from "./UIMailInfoView";
import { AROUND_LETTERS, LETTER_STEP, MAIL_HEIGHT, UIMailView } from "./UIMailView";

/**
 * The height of a full box; `createItems` sets a smaller one for few letters, such as 2 × 156 +
 * 204 = 516 for two.
 */
const BOX = { width: 700, height: MAIL_HEIGHT };
const ITEM = { width: 636, height: 148 };
const SHEET = { width: 690, height: 600 };
/**
 * The order counts: `ILetter` takes the first while a letter waits and the second afterwards.
 */
const ICONS = [frame("UI/Images/Icon/Icon/letter"), frame("UI/Images/Icon/Icon/letter_open")];

/**
 * The custom size mode keeps the square at `size`, whatever the picture measures.
 */
function picked(name: string, size: number, place: Place = {}): NodeSource {
	return node(name, { ...place, width: size, height: size }, [use(Sprite, { sizeMode: "custom" })]);
}

/** What is in a letter, side by side. */
function presents(name: string, place: Place & { anchorX?: number }): NodeSource {
	// The container widens with each present. In the row, `anchorX: 0` holds its left edge, so
	// that presents line up under the title.
	return node(name, { ...place, height: 56 }, [use(Layout, { spacingX: 14, resize: "container" })]);
}

/** Copied for each present. */
const present = node(
	"present",
	{ width: 108, height: 56, active: false },
	[],
	[picked("icon", 50, { x: -30 }), sentence("num", { x: 4, size: 27, align: "left", box: [52, 36] })],
);

/** The parts that `ILetter` asks for, with the buttons in one place. */
const letterFields = (path: string) => ({
	titleLabel: at(`${path}title`, Label),
	iconSprite: at(`${path}letter`, Sprite),
	iconSpriteFrames: ICONS,
	receiveBtn: at(`${path}open`, Button),
	adReceiveBtn: at(`${path}video`, Button),
	rewardParent: at(`${path}presents`),
	rewardItem: at(`${path}present`),
});

/**
 * One place serves both buttons, since `refresh` shows at most one of them.
 */
const BUTTON = { x: ITEM.width / 2 - 92, y: 2, width: 150, size: "small" } as const;

/**
 * The whole row is a button, because `MailItem` unfolds the letter on a click of its own node.
 */
const item = row(
	"MailItem",
	{
		...ITEM,
		components: [use(Button, { transition: "none" }), use(ButtonAudio), use(MailItem, letterFields(""))],
	},
	[
		picked("letter", 84, { x: 62 - ITEM.width / 2, y: 2 }),
		sentence("title", { x: 118 - ITEM.width / 2, y: 32, size: 28, align: "left", box: [350, 40] }),
		presents("presents", { x: 118 - ITEM.width / 2, y: -26, anchorX: 0 }),
		present,
		button("open", { ...BUTTON, lang: "mail_open" }),
		videoButton("video", { ...BUTTON, lang: "daily_watch" }),
	],
);

/**
 * Kept free below the letters for the two buttons; 204 − 134 = 70 remains above. Held at both
 * edges, the letters' area shrinks and grows with the panel.
 */
const FOOT = 134;
const IN_FOOT = { size: "medium" as const, components: [use(Widget, { bottom: 38 })] };
/**
 * Picture and text are placed down from here. The text hangs by its upper edge, at 300 − 74 = 226,
 * so a longer letter grows downwards.
 */
const sheetTop = SHEET.height / 2;
const ANSWER = { width: 300, components: [use(Widget, { bottom: 26 })] };

/**
 * In the sheet, the presents lie in the tray and the title on the ribbon, so those fields must
 * follow the spread of `letterFields` to replace its paths. The tray's 138 is a first value;
 * `refresh` sets it anew.
 */
export default [
	prefab("Game", UIPrefabs.MailItem.url, item),
	prefab(
		"Game",
		UIPrefabs.MailView.url,
		popup(
			"UIMailView",
			{ ...BOX, title: "hud_mail", ribbon: "blue", cross: closeButton("close") },
			[
				use(UIMailView, {
					panel: at("panel"),
					closeBtn: at("panel/close", Button),
					deleteBtn: at("panel/delete", Button),
					allReceiveBtn: at("panel/openAll", Button),
					emptyNode: at("panel/empty"),
					mailContentNode: at("panel/letters/view/content"),
				}),
			],
			[
				node(
					"empty",
					{ y: BOX.height / 2 - 270, active: false },
					[],
					[
						gamePicture("postman", "UI/Images/Mail/snail", { y: 70 }),
						sentence("text", { y: -100, lang: "mail_empty", size: 28, color: MUTED, wrap: 480 }),
					],
				),
				scrollArea("letters", {
					width: ITEM.width + 10,
					height: BOX.height - AROUND_LETTERS,
					components: [use(Widget, { top: AROUND_LETTERS - FOOT, bottom: FOOT })],
					content: [
						use(Layout, {
							type: "vertical",
							resize: "container",
							spacingY: LETTER_STEP - ITEM.height,
							paddingTop: 4,
							paddingBottom: 4,
						}),
					],
				}),
				button("delete", { ...IN_FOOT, x: -166, width: 250, color: "red", lang: "mail_delete" }),
				button("openAll", { ...IN_FOOT, x: 140, width: 310, color: "yellow", lang: "mail_open_all" }),
			],
		),
	),
	prefab(
		"Game",
		UIPrefabs.MailInfoView.url,
		popup(
			"UIMailInfoView",
			{ ...SHEET, title: "", ribbon: "blue", cross: closingCross("close") },
			[
				use(UIMailInfoView, {
					...letterFields("panel/"),
					rewardParent: at("panel/tray/presents"),
					rewardItem: at("panel/tray/present"),
					tray: at("panel/tray", Widget),
					titleLabel: at("panel/ribbon/title", Label),
					descLabel: at("panel/text", Label),
					panel: at("panel"),
				}),
			],
			[
				picked("letter", 92, { x: 92 - SHEET.width / 2, y: sheetTop - 118 }),
				node("text", { x: 154 - SHEET.width / 2, y: sheetTop - 74, anchorX: 0, anchorY: 1, color: TEXT }, [
					use(Label, { face: "text", fontSize: 28, align: "left", wrapWidth: SHEET.width - 194, lineHeight: 37 }),
				]),
				inset("tray", { width: SHEET.width - 80, height: 92, components: [use(Widget, { bottom: 138 })] }, [
					presents("presents", {}),
					present,
				]),
				button("open", { ...ANSWER, lang: "mail_open" }),
				videoButton("video", { ...ANSWER, lang: "daily_watch" }),
			],
		),
	),
];
