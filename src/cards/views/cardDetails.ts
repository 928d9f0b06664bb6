import { Button, Label, ProgressBar, Sprite } from "../../engine";
import { at, type ComponentSource, type NodeSource, node } from "../../engine/prefab";
import {
	bar,
	button,
	CARD,
	cardFields,
	cardParts,
	closingCross,
	darkValue,
	heading,
	picture,
	popup,
	row,
	sentence,
} from "../../ui/kit";

export const DETAIL = { width: 660, height: 640 };
/** Without buttons. */
export const BARE_DETAIL = { width: 660, height: 430 };
const CARD_PLACE = { x: -206, scale: 1.12 };
/** The column beside the card. */
const COLUMN = { x: 98, width: 384 };
/** From the upper edge down to the middle of the card and of the first row. */
const CARD_TOP = 228;
const FIRST_ROW = 184;
const ROW_STEP = 76;

/** The popup of one card: the card itself, its quality, its values and two buttons. */
export function detailPopup(
	name: string,
	{ width, height }: typeof DETAIL,
	components: ComponentSource[],
	children: NodeSource[],
): NodeSource {
	const foot = 80 - height / 2;
	return popup(name, { width, height, title: "", cross: closingCross("close") }, components, [
		node("card", { ...CARD, ...CARD_PLACE, y: height / 2 - CARD_TOP }, [], cardFace()),
		...darkValue("quality", { x: COLUMN.x, y: height / 2 - 110, width: 210, size: 30 }),
		...children,
		button("equip", { x: -150, y: foot, width: 280, color: "blue", lang: "btn_equip" }),
		marked(button("enhance", { x: 150, y: foot, width: 280, lang: "btn_enhance", isOnce: true })),
	]);
}

export const detailFields = {
	qualitySprite: at("panel/card/quality", Sprite),
	qualityFrames: cardFields.qualityFrames,
	iconSprite: at("panel/card/icon", Sprite),
	levelLabel: at("panel/card/level/text", Label),
	progressBar: at("panel/card/progress", ProgressBar),
	progressText: at("panel/card/progress/text", Label),
	qualityNameLabel: at("panel/quality", Label),
	nameLabel: at("panel/ribbon/title", Label),
	ownedValue: at("panel/owned/value", Label),
	btnEquip: at("panel/equip", Button),
	btnEnhance: at("panel/enhance", Button),
	lvupEnableNode: at("panel/enhance/rise"),
};

/** A card that shows its copies in its foot. */
function cardFace(): NodeSource[] {
	return [
		...cardParts().filter(({ name }) => name !== "name"),
		bar("progress", { y: -79, width: 134 }, [heading("text", { size: 21, y: 1, box: [118, 26] })]),
	];
}

/** A button with the arrow that says: this can be improved. */
export function marked(source: NodeSource): NodeSource {
	const { width = 0, height = 0 } = source.props ?? {};
	const place = { x: width / 2 - 24, y: height / 2 - 12 };
	const rise = node("rise", place, [], [picture("arrow", "arrow-up", { scale: 0.66 })]); // its view changes its size
	return { ...source, children: [...source.children!, rise] };
}

/** A value beside the card, and the text of a language id that says what it is. */
export function valueRow(
	name: string,
	{ lang, index, height }: { lang?: string; index: number; height: number },
	children: NodeSource[] = [],
): NodeSource {
	const { x, width } = COLUMN;
	const value = { x: width / 2 - 92, y: 2, width: 152 };
	const roomForName = width / 2 + value.x - value.width / 2 - 28;
	return row(name, { x, y: height / 2 - FIRST_ROW - index * ROW_STEP, width, height: 68 }, [
		sentence("name", { lang, x: 20 - width / 2, size: 26, align: "left", box: [roomForName, 44] }),
		...darkValue("value", value),
		...children,
	]);
}
