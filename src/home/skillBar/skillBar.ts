/*
 * Describes the node tree of the skill bar: six equal slot buttons in a row and the button for
 * automatic casting at their right. The components are tied to the nodes by relative paths, so a
 * renamed child needs its path changed too. What the nodes show at run time, such as fills, locks
 * and labels, is set by UISkillBattleSlot and UISkillBattleSlots.
 */
import { ButtonAudio, SpecialGuideEnum } from "../../core";
import { Button, Label, Sprite } from "../../engine";
import { at, frame, type NodeSource, node, use } from "../../engine/prefab";
import { GuideTouch } from "../../guide";
import { heading, picture, stretched } from "../../ui/kit";
import { homePicture } from "../homePicture";
import { UISkillBattleSlot } from "./UISkillBattleSlot";
import { UISkillBattleSlots } from "./UISkillBattleSlots";

const SLOTS = 6;
const SLOT = 78;
const STEP = 82;
/**
 * Centre of the first slot. The sixth stands at −234 + 5 × 82 = 176 and ends at 176 + 39 = 215;
 * the automatic button begins at 299 − 68 = 231, which leaves 16 between them.
 */
const FIRST_X = -234;
const AUTO = { x: 299, width: 136, height: 76 };

/** The skills on the upper edge of the panel, with room for the double speed at their left. */
export function skillBar(name: string): NodeSource {
	// The slots are listed by number, as their place in the list becomes their slotIndex, and that
	// decides both the card they show and the system that unlocks them.
	return node(
		name,
		{},
		[
			use(UISkillBattleSlots, {
				slots: Array.from({ length: SLOTS }, (_, slot) => at(`./slot${slot}`, UISkillBattleSlot)),
				btnAuto: at("./auto", Button),
				autoNode: at("./auto/on"),
				autoStatus: at("./auto/status", Label),
			}),
		],
		[...Array.from({ length: SLOTS }, (_, slot) => skillButton(slot)), autoButton()],
	);
}

/**
 * Later children are drawn over earlier ones: the cooldown darkens the icon, the seconds stay
 * readable above it, and the lock covers them all. The lock has a button of its own, so a tap on a
 * closed slot gives the hint and does not cast.
 */
function skillButton(slot: number): NodeSource {
	const square = { width: SLOT, height: SLOT };
	return node(
		`slot${slot}`,
		{ x: FIRST_X + slot * STEP, ...square },
		[
			use(Button),
			...(slot === 0 ? [use(GuideTouch, { id: SpecialGuideEnum.TouchFirstSkill })] : []),
			use(UISkillBattleSlot, {
				iconSprite: at("./icon", Sprite),
				cdSprite: at("./cooldown", Sprite),
				durationSprite: at("./duration", Sprite),
				cdLabel: at("./seconds", Label),
				emptyNode: at("./empty"),
				lockNode: at("./lock"),
				normalSp: at("./ready"),
				durationSp: at("./acting"),
			}),
		],
		[
			homePicture("ready", "slot-ready"),
			homePicture("acting", "slot-acting", { active: false }),
			veil("duration", "vertical", { color: "#FF8A2E", opacity: 190 }),
			homePicture("empty", "slot-empty"),
			node("icon", {}, [use(Sprite, { sizeMode: "raw" })]),
			veil("cooldown", "radial", { color: "#2A1440", opacity: 140 }),
			heading("seconds", { size: 34 }),
			node(
				"lock",
				square,
				[use(Button)],
				[homePicture("cover", "slot-closed"), picture("icon", "lock", { scale: 0.7 })],
			),
		],
	);
}

/** Covers as much of a button as there is time left: from the top round to the right, or from below. */
function veil(name: string, way: "vertical" | "radial", look: { color: string; opacity: number }): NodeSource {
	// Starts empty; the slot later sets fillRange to the time left divided by the total. A radial
	// fill starts a quarter of the circle on, which is its top.
	const sprite = use(Sprite, {
		type: "filled",
		fillType: way,
		fillStart: way === "radial" ? 0.25 : 0,
		fillRange: 0,
		sizeMode: "raw",
		spriteFrame: frame("UI/Images/Home/veil", "Game"),
	});
	return node(name, look, [sprite]);
}

/** Yellow while skills go off by themselves. */
function autoButton(): NodeSource {
	// The yellow face lies over the grey one and is switched on and off by UISkillBattleSlots,
	// while the status text stays above both. The lock comes last and takes the taps as long as it
	// is active.
	const { x, width, height } = AUTO;
	return stretched(
		"auto",
		"button-grey",
		{
			x,
			width,
			height,
			components: [
				use(Button, { isOnce: true }),
				use(ButtonAudio),
				use(GuideTouch, { id: SpecialGuideEnum.TouchAutoSkillButton }),
			],
		},
		[
			stretched("on", "button-yellow", { width, height }),
			heading("status", { size: 27, y: 4, box: [width - 20, height - 18] }),
			node(
				"lock",
				{ width, height },
				[use(Button)],
				[stretched("cover", "button-grey", { width, height }), picture("icon", "lock", { y: 4, scale: 0.8 })],
			),
		],
	);
}
