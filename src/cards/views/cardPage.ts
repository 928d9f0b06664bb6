import { ButtonAudio } from "../../core";
import { Button, type FrameClip, FrameClips, Label, ProgressBar, Sprite, Widget } from "../../engine";
import { at, type ComponentSource, type NodeSource, node, use } from "../../engine/prefab";
import { ListView, UICandidateItem } from "../../ui";
import {
	bar,
	CARD,
	CELL,
	cardFields,
	cardLevelLabel,
	cardParts,
	cellFields,
	filling,
	heading,
	INK,
	inset,
	kitFrame,
	list,
	picture,
	SHEET,
	stretched,
} from "../../ui/kit";

export const PARTNER_ITEM = "UI/UIPrefabs/UIPartnerListItem";
export const SKILL_ITEM = "UI/UIPrefabs/UISkillListItem";
/** A card with its crown above it and its bar below. */
export const CARD_ITEM = { width: CARD.width, height: 10 + CARD.height + 42, crown: 10 };

const COLUMNS = 4;
const GAP = 16;
const MARGIN = (SHEET.width - COLUMNS * CARD.width - (COLUMNS - 1) * GAP) / 2;
const SLOTS = { width: SHEET.width - 40, height: 140, top: 56 };
const LIST_TOP = SLOTS.top + SLOTS.height + 6;
const FOOTER = 104;

export interface CardPageOptions {
	/** The component of the bar: a `UISlots`. */
	slotBar: ComponentSource;
	slots: readonly NodeSource[];
	/** The prefab of a card. */
	template: string;
	/** Goes on the list of cards. */
	components?: ComponentSource[];
	/** Below the list. */
	footer: NodeSource[];
}

/** What pages of cards have in common: slots, a list, buttons below it, and the panel of a card that waits for a slot. */
export function cardPageParts({ slotBar, slots, template, components = [], footer }: CardPageOptions): NodeSource[] {
	const step = (SLOTS.width - 24) / slots.length;
	return [
		list("list", {
			width: SHEET.width,
			height: SHEET.height - LIST_TOP - FOOTER,
			template,
			column: COLUMNS,
			spacing: { x: GAP, y: 12 },
			margin: { x: MARGIN, y: 20, width: MARGIN, height: 20 },
			components: [...components, use(Widget, { top: LIST_TOP, bottom: FOOTER })],
		}),
		node(
			"footer",
			{ width: SHEET.width, height: FOOTER },
			[use(Widget, { bottom: 0, left: 0, right: 0 })],
			[stretched("line", "line", { y: FOOTER / 2, width: SLOTS.width, height: 5 }), ...footer],
		),
		candidatePanel("candidate"),
		inset(
			"slots",
			{ ...SLOTS, components: [slotBar, use(Widget, { top: SLOTS.top })] },
			slots.map((slot, index) => ({
				...slot,
				props: { ...slot.props, x: (index + 0.5 - slots.length / 2) * step, scale: Math.min(1, (step - 8) / CELL) },
			})),
		),
	];
}

/** The fields of a page whose parts lie at this path. */
export function cardPageFields(path = "") {
	return {
		listView: at(`${path}list`, ListView),
		btnEnhanceAll: at(`${path}footer/enhance`, Button),
		candidateItem: at(`${path}candidate/card`, UICandidateItem),
	};
}

/** The fields of a `UISlot` that `slot` makes. */
export const slotFields = {
	qualitySprite: cellFields.qualitySprite,
	iconSprite: cellFields.iconSprite,
	lockNode: at("./lock"),
	checkNode: at("./check"),
	emptyNode: at("./empty"),
	spriteDiFrame: [kitFrame("cell-gold"), kitFrame("cell-empty")],
};

/** One place for a card; `slotComponent` is its `UISlot`. */
export function slot(name: string, slotComponent: ComponentSource, children: NodeSource[] = []): NodeSource {
	const size = { width: CELL, height: CELL };
	return node(
		name,
		size,
		[use(Button, { isOnce: true }), use(ButtonAudio), slotComponent],
		[
			stretched("ying", "cell-empty", size),
			picture("empty", "sparkle", { opacity: 120 }),
			stretched("quality", "cell-1", size),
			node("icon", { y: 3, width: CELL * 0.8, height: CELL * 0.8 }, [use(Sprite, { sizeMode: "custom" })]),
			...children,
			node(
				"lock",
				size,
				[use(Button), use(ButtonAudio)],
				[stretched("cover", "veil", { ...size, color: "#A79BC4" }), picture("padlock", "lock")],
			),
			node(
				"check",
				{ ...size, active: false },
				[],
				[stretched("ring", "ring", { width: CELL + 10, height: CELL + 10, color: "#4FC23A" }), pointingFinger()],
			),
		],
	);
}

function pointingFinger(): NodeSource {
	const tapping: FrameClip = {
		duration: 0.6,
		loop: true,
		tracks: [
			{
				property: "y",
				keys: [
					[0, -34],
					[0.3, -46],
					[0.6, -34],
				],
			},
		],
	};
	return node("finger", { x: 30, y: -34, scale: 0.62 }, [
		use(Sprite, { sizeMode: "raw", spriteFrame: kitFrame("finger") }),
		use(FrameClips, { clips: [tapping] }),
	]);
}

/** Short screens show the heroes' page smaller: the shade reaches their edges, too. */
const SHADE = { top: 0, bottom: 0, left: -150, right: -150 };

/** Covers the list while the player chooses a slot. A tap on it changes nothing. */
function candidatePanel(name: string): NodeSource {
	const room = { width: SHEET.width, height: SHEET.height - LIST_TOP };
	return node(
		name,
		{ ...room, active: false },
		[use(Button, { transition: "none" }), filling(LIST_TOP)],
		[
			stretched("shade", "white", { ...room, color: INK, opacity: 200, components: [use(Widget, SHADE)] }),
			heading("hint", { lang: "cards_choose_slot", size: 36, y: 250, box: [640, 50] }),
			node(
				"card",
				{ ...CARD, scale: 1.3 },
				[
					use(UICandidateItem, {
						...cardFields,
						levelLabel: cardLevelLabel,
						progressBar: at("./progress", ProgressBar),
						progressText: at("./progress/text", Label),
					}),
				],
				[
					...cardParts().filter(({ name }) => name !== "name"),
					bar("progress", { y: -79, width: 134 }, [heading("text", { size: 20, y: 1, box: [116, 26] })]),
				],
			),
			heading("cancel", { lang: "cards_cancel", size: 28, y: -230, box: [640, 40] }),
		],
	);
}
