/*
 * Builds the list items for partners and for skills from one recipe. The recipe lays out the nodes
 * and wires the component's fields to them by path, so a node's name and the path that points to
 * it must change together. Both prefabs have the same nodes and differ in path, name and component
 * class.
 */
import { ButtonAudio } from "../../core";
import { Button, type ComponentClass, Label, ProgressBar, Sprite } from "../../engine";
import { at, node, prefab, use } from "../../engine/prefab";
import {
	bar,
	CARD,
	CARD_LOCK,
	cardFields,
	cardLevelLabel,
	cardNameLabel,
	cardParts,
	heading,
	INK,
	kitFrame,
	picture,
	stretched,
} from "../../ui/kit";
import { type UICardListItem, UIPartnerListItem, UISkillListItem } from "./cardItems";
import { CARD_ITEM, PARTNER_ITEM, SKILL_ITEM } from "./cardPage";

/** The card stands above its bar. */
const UP = (CARD_ITEM.height - CARD.height) / 2 - CARD_ITEM.crown;

/**
 * UP works out at 16: the item is 52 higher than the card, half of that is 26, and the crown takes
 * 10. Whatever belongs to the card is shifted by it, while the bar is placed from the item's lower
 * edge, with its middle 19 above it.
 */
function cardItem(path: string, name: string, kind: ComponentClass<UICardListItem>) {
	return prefab(
		"Game",
		path,
		node(
			name,
			CARD_ITEM,
			[
				use(Button),
				use(ButtonAudio),
				use(kind, {
					...cardFields,
					levelLabel: cardLevelLabel,
					nameLabel: cardNameLabel,
					progressBar: at("progress", ProgressBar),
					progressText: at("progress/text", Label),
					btnEquip: at("equip", Button),
					equipSprite: at("equip", Sprite),
					putInSf: kitFrame("put-in"),
					takeOutSf: kitFrame("take-out"),
					equippedFlg: at("equipped"),
					locked: at("locked"),
					lvupEnableNode: at("rise"),
				}),
			],
			[
				...cardParts({ up: UP }),
				bar("progress", { y: 19 - CARD_ITEM.height / 2, width: 150, trough: "light" }, [
					heading("text", { size: 21, y: 1, box: [130, 26] }),
				]),
				node(
					"locked",
					{ y: UP },
					[],
					[stretched("veil", "veil", { ...CARD, color: INK, opacity: 130 }), picture("lock", "lock", CARD_LOCK)],
				),
				picture("equipped", "done", { x: -58, y: UP + 84 }),
				node("equip", { x: 54, y: UP - 44 }, [
					use(Sprite, { sizeMode: "raw", spriteFrame: kitFrame("put-in") }),
					use(Button, { isOnce: true }),
					use(ButtonAudio),
				]),
				picture("rise", "arrow-up", { x: 60, y: UP + 82, scale: 0.74 }),
			],
		),
	);
}

/**
 * The two classes add nothing to UICardListItem; they give each prefab a component of its own.
 */
export default [
	cardItem(PARTNER_ITEM, "UIPartnerListItem", UIPartnerListItem),
	cardItem(SKILL_ITEM, "UISkillListItem", UISkillListItem),
];
