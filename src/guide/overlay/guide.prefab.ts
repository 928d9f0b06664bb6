/*
 * Builds three prefabs for the "Game" bundle: the step overlay, the story pages and a bare layer
 * that blocks input. Scripts get their nodes through at() paths, so renaming a node means changing
 * its path too. Sizes and anchors here also carry weight for the scripts that move these nodes at
 * run time.
 */
import { UIPrefabs } from "../../core";
import { BlockInputEvents, FocusHole, Label, Sprite, Widget } from "../../engine";
import { at, type ComponentSource, frame, node, prefab, use } from "../../engine/prefab";
import { heading, kitFrame, picture, stretched, TEXT } from "../../ui/kit";
import { GuideOut } from "../focus/GuideOut";
import { GuideFinger } from "./GuideFinger";
import { GuideMask } from "./GuideMask";
import { GuideTextDialog } from "./GuideTextDialog";
import { GuideTextUI } from "./GuideTextUI";
import { GuideUI } from "./GuideUI";

/** As large as the largest screen; the widget fits it to the one that is there. */
const SCREEN = { width: 750, height: 1750 };
const NIGHT = "#1C1246";
/**
 * Each name is both an image file and the text id that GuideTextUI compares with the frame's name;
 * a page without a match shows no picture.
 */
const STORY = ["guide_story_1", "guide_story_2", "guide_story_3"];
/** The pictures of the story reach from here beyond the top of the screen. */
const STORY_FOOT = -380;
/** Their lower part, which carries the words. */
const FADE = { width: 750, height: 270 };
/**
 * The height equals LEAST_HEIGHT in GuideTextDialog, which resizes the bubble: a label 102 high
 * makes it 102 + 46 = 148, one of 68 leaves it at 128.
 */
const BUBBLE = { width: 600, height: 128 };

function fullScreen(): ComponentSource {
	return use(Widget, { top: 0, bottom: 0, left: 0, right: 0 });
}

/**
 * Later children draw over earlier ones, so the hand lies above bubble and darkness. Its anchor
 * near the upper left corner puts the fingertip on the finger node's origin, so the tip stays put
 * when GuideFinger mirrors the node. GuideMask needs GuideOut on its own node.
 */
const overlay = node(
	"GuideUI",
	SCREEN,
	[
		fullScreen(),
		use(GuideUI, {
			mask: at("mask", GuideMask),
			textDialog: at("dialog", GuideTextDialog),
			finger: at("finger", GuideFinger),
		}),
	],
	[
		node("mask", { ...SCREEN, color: NIGHT }, [
			fullScreen(),
			use(FocusHole, { sizeMode: "custom" }),
			use(GuideOut),
			use(GuideMask),
		]),
		node(
			"dialog",
			{},
			[use(GuideTextDialog, { text: at("./bubble"), textLabel: at("./text", Label) })],
			[
				stretched("bubble", "panel-plain", BUBBLE),
				node("text", { x: 56, color: TEXT }, [
					use(Label, { face: "text", fontSize: 28, align: "left", wrapWidth: 430, lineHeight: 34 }),
				]),
				node("speaker", { x: 66 - BUBBLE.width / 2, y: 12, width: 112, height: 112 }, [
					use(Sprite, { sizeMode: "custom", spriteFrame: frame("UI/Images/Icon/Icon/hero_wick", "Game") }),
				]),
			],
		),
		node(
			"finger",
			{},
			[use(GuideFinger, { icon: at("./hand"), circle: at("./ripple") })],
			[
				picture("ripple", "ripple", { active: false }),
				node("hand", { anchorX: 0.08, anchorY: 0.94 }, [
					use(Sprite, { sizeMode: "raw", spriteFrame: kitFrame("finger") }),
				]),
			],
		),
	],
);

/**
 * The fade is centred at -380 + 135 - 1 = -246 and so spans -381 to -111, one unit past the
 * picture's foot, which leaves no seam against the ground of the same colour.
 */
const pages = node(
	"GuideTextUI",
	SCREEN,
	[
		fullScreen(),
		use(GuideTextUI, {
			textLabel: at("textDialog/text", Label),
			picture: at("picture", Sprite),
			pictures: STORY.map((name) => frame(`UI/Images/Guide/${name}`, "Game")),
		}),
	],
	[
		stretched("ground", "white", { ...SCREEN, color: NIGHT, components: [fullScreen()] }),
		node("picture", { y: STORY_FOOT, anchorY: 0 }, [use(Sprite, { sizeMode: "raw" })]),
		stretched("fade", "fade-down", { ...FADE, y: STORY_FOOT + FADE.height / 2 - 1, scale: -1, color: NIGHT }),
		node(
			"textDialog",
			{ y: -350 },
			[],
			[
				node("text", { color: "#FFF3D6" }, [
					use(Label, { face: "text", fontSize: 34, wrapWidth: 640, lineHeight: 46, outline: NIGHT }),
				]),
			],
		),
		heading("next", { lang: "guide_next", size: 30, color: "#FFD65C", components: [use(Widget, { bottom: 72 })] }),
	],
);

export default [
	prefab("Game", UIPrefabs.GuideUI.url, overlay),
	prefab("Game", UIPrefabs.GuideTextUI.url, pages),
	prefab("Game", UIPrefabs.MaskUI.url, node("MaskUI", SCREEN, [fullScreen(), use(BlockInputEvents)])),
];
