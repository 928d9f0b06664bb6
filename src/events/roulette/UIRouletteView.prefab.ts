/*
 * Builds the window of the wheel: a disc with nine slots, the parts around it that stand still,
 * and the button that spins it. The slots are children of the disc, so turning that one node
 * carries them along, while rim, lamps, hub and pointer are its siblings and stay in place.
 * UIRouletteView receives its nodes by path and its speeds and times as plain numbers, so the
 * motion is tuned here.
 */
import { LanguageLabel, UIPrefabs } from "../../core";
import { Button, FrameClips, Label, Sprite } from "../../engine";
import { at, frame, type NodeSource, node, prefab, use } from "../../engine/prefab";
import { UIIcon } from "../../ui";
import {
	button,
	closeButton,
	gamePicture,
	heading,
	type Place,
	picture,
	popup,
	sentence,
	stretched,
} from "../../ui/kit";
import { UIRouletteItem } from "./UIRouletteItem";
import { UIRouletteView } from "./UIRouletteView";

const PANEL = { width: 690, height: 960 };
/**
 * Sets the number of slot nodes, the angle between them and the view's displayCount together; 9
 * slots stand 40 degrees apart.
 */
const SLOTS = 9;
/** From the middle of the wheel to the middle of a slot. */
const RADIUS = 172;
const SLOT = { width: 112, height: 150 };
const SPIN = { width: 300, height: 96 };
const LAMP_SECONDS = 0.9;

/**
 * One name serves as both the node's name and the picture's file name.
 */
function part(name: string, place: Place & { anchorY?: number } = {}): NodeSource {
	return gamePicture(name, `UI/Images/Wheel/${name}`, place);
}

/** Upright when it is under the pointer. */
function slot(index: number): NodeSource {
	// Slot 0 stands at the top and the others follow counterclockwise: index 1 has 40 degrees,
	// which puts it at about x -111, y 132. It is tilted by the same 40 degrees, so turning the
	// disc back by that much brings it upright to the top.
	const degrees = (index * 360) / SLOTS;
	const turn = (degrees * Math.PI) / 180;
	return node(
		String(index + 1),
		{ ...SLOT, x: -RADIUS * Math.sin(turn), y: RADIUS * Math.cos(turn), angle: degrees },
		[
			use(Button, { transition: "none" }),
			use(UIRouletteItem, { iconSprite: at("./icon", Sprite), countLabel: at("./count", Label) }),
		],
		[
			// its slot reaches from the middle of the wheel to the rim
			...(index === 0 ? [{ ...part("winner", { y: -RADIUS }), name: "tag" }] : []),
			node("icon", { y: 26, width: 84, height: 84 }, [use(Sprite, { sizeMode: "custom" }), use(UIIcon)]),
			heading("count", { y: -38, size: 30, box: [98, 38] }),
		],
	);
}

/** One half of the lamps burns while the other is dark. */
function lamps(name: string, turn: number): NodeSource {
	// A turn of 0 starts dark and any other starts lit, so the two rings are never in the same
	// phase.
	const [first, second] = turn ? [255, 0] : [0, 255];
	const half = LAMP_SECONDS / 2;
	// With 0.9 seconds a round, the light holds until 0.39, changes by 0.45, holds until 0.84 and
	// is back at its first value at 0.9. Ending on the starting value lets the loop repeat without
	// a jump.
	const keys: [number, number][] = [
		[0, first],
		[half - 0.06, first],
		[half, second],
		[LAMP_SECONDS - 0.06, second],
		[LAMP_SECONDS, first],
	];
	const blink = { duration: LAMP_SECONDS, loop: true, tracks: [{ property: "opacity" as const, keys }] };
	return node(name, { angle: turn }, [
		use(Sprite, { sizeMode: "raw", spriteFrame: frame("UI/Images/Wheel/lights") }),
		use(FrameClips, { clips: [blink], playOnLoad: true }),
	]);
}

/** Says whether it asks for a video, and how long the wheel still rests. */
function spinButton(name: string, place: Place): NodeSource {
	// The added children keep the names "video" and "wait", by which the view finds them. The grey
	// plate has the full size of the button, 300 by 96, and so covers it while the wheel rests.
	const face = button(name, { ...place, width: SPIN.width, lang: "wheel_spin" });
	const mark = picture("video", "video", { x: 44 - SPIN.width / 2, y: 5, scale: 0.8 });
	const wait = stretched("wait", "button-grey", SPIN, [heading("time", { size: 40, y: 4 })]);
	return { ...face, children: [...face.children!, mark, wait] };
}

/**
 * Node names begin at 1 while indices begin at 0, so "disc/1/tag" is the tag made for index 0, the
 * one slot that has it. The lamps named "others" are turned by 20 degrees, half the step between
 * slots, which sets them between the first ones.
 */
export default prefab(
	"Game",
	UIPrefabs.RouletteView.url,
	popup(
		"UIRouletteView",
		{ ...PANEL, title: "system_Wheel", ribbon: "gold", cross: closeButton("close") },
		[
			use(UIRouletteView, {
				displayCount: SLOTS,
				addSpeedTime: 0.5,
				runningTime: 1.1,
				subSpeedTime: 2.4,
				maxSpeed: 700,
				minSpeed: 26,
				backAngle: 7,
				backTime: 0.45,
				runNode: at("panel/wheel/disc"),
				resultTag: at("panel/wheel/disc/1/tag"),
				accorNode: at("panel/wheel/pointer"),
				btnClose: at("panel/close", Button),
				btnSpin: at("panel/spin", Button),
				countLabel: at("panel/left", LanguageLabel),
				cdMask: at("panel/spin/wait"),
				cdLabel: at("panel/spin/wait/time", Label),
				adNode: at("panel/spin/video"),
			}),
		],
		[
			node(
				"wheel",
				{ y: 64 },
				[],
				[
					picture("glow", "glow", { scale: 4.6, color: "#FFC65A", opacity: 170 }),
					{ ...part("disc"), children: Array.from({ length: SLOTS }, (_, index) => slot(index)) },
					part("rim"),
					lamps("lamps", 0),
					lamps("others", 20),
					part("hub"),
					part("pointer", { y: 318, anchorY: 0.68 }),
				],
			),
			sentence("left", { y: 164 - PANEL.height / 2, lang: "wheel_left", size: 29, box: [560, 40] }),
			spinButton("spin", { y: 88 - PANEL.height / 2 }),
		],
	),
);
