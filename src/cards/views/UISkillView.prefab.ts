/*
 * Lays out the skill page as a sheet that fills a tab. It uses the same parts as the partner page,
 * but its slots also carry a level tag and a remove button. Since the page is the root here,
 * cardPageFields is called without a path prefix.
 */
import { ButtonAudio } from "../../core";
import { Button, Label, Sprite } from "../../engine";
import { at, node, prefab, use } from "../../engine/prefab";
import { button, CELL, filling, heading, INK, kitFrame, SHEET, stretched } from "../../ui/kit";
import { cardPageFields, cardPageParts, SKILL_ITEM, slot, slotFields } from "./cardPage";
import { UISkillView } from "./UISkillView";
import { UISkillViewSlot, UISkillViewSlots } from "./UISkillViewSlots";

/**
 * Gives slot0 to slot5.
 */
const SLOTS = 6;

/**
 * Extends the shared slot with two nodes, "level" and "remove", whose names must match the paths
 * in fields.
 */
function skillSlot(name: string) {
	// The shared fields are spread first and the two extra ones added; "./" makes each path start
	// at the slot itself, so one definition serves all six.
	const fields = { ...slotFields, btnRemove: at("./remove", Button), levelLabel: at("./level/text", Label) };
	return slot(name, use(UISkillViewSlot, fields), [
		stretched("level", "tag", { y: 16 - CELL / 2, width: 68, height: 28, color: INK }, [
			heading("text", { size: 20, box: [60, 26] }),
		]),
		node("remove", { x: CELL / 2 - 12, y: CELL / 2 - 12, scale: 0.86 }, [
			use(Sprite, { sizeMode: "raw", spriteFrame: kitFrame("take-out") }),
			use(Button),
			use(ButtonAudio),
		]),
	]);
}

/** Fills the tab of the heroes' page that it is put into. */
export default prefab(
	"Game",
	"UI/UIPrefabs/HeroView/UISkillView",
	node(
		"UISkillView",
		SHEET,
		[
			use(UISkillView, {
				...cardPageFields(),
				slots: at("slots", UISkillViewSlots),
				btnSummon: at("footer/summon", Button),
			}),
			filling(),
		],
		cardPageParts({
			slotBar: use(UISkillViewSlots),
			slots: Array.from({ length: SLOTS }, (_, index) => skillSlot(`slot${index}`)),
			template: SKILL_ITEM,
			footer: [
				button("summon", { x: -176, y: 4, width: 320, size: "medium", color: "yellow", lang: "btn_summon" }),
				button("enhance", { x: 176, y: 4, width: 320, size: "medium", lang: "btn_enhance_all" }),
			],
		}),
	),
);
