/*
 * Lays out the popup that offers a speed-up: a picture with the time left, a bar for it, and below
 * either the video button or a sentence saying that no more fits in. Both of these exist from the
 * start, and the view switches between them. Two nodes are called `time`; the label is the one
 * inside `picture`, the bar the one directly on the panel.
 */
import { UIPrefabs } from "../../core";
import { Button, Label, ProgressBar, Sprite, Widget } from "../../engine";
import { at, prefab, use } from "../../engine/prefab";
import { bar, closingCross, heading, kitFrame, picture, popup, sentence, stretched, videoButton } from "../../ui/kit";
import { UIRobSpeedUpView } from "./UIRobSpeedUpView";

const WIDTH = 620;
const HEIGHT = 590;
/**
 * Half the height, so `TOP - 176` puts the picture's middle at 295 - 176 = 119.
 */
const TOP = HEIGHT / 2;
const PICTURE = { width: 530, height: 190 };

export default prefab(
	"Game",
	UIPrefabs.UIRobSpeedUpView.url,
	popup(
		"UIRobSpeedUpView",
		{ width: WIDTH, height: HEIGHT, title: "rob_speed_title", cross: closingCross("close") },
		[
			use(UIRobSpeedUpView, {
				letftTimeLabel: at("panel/picture/time", Label),
				timeProgress: at("panel/time", ProgressBar),
				speedUpBtn: at("panel/more", Button),
				fullNode: at("panel/full"),
				bg: at("panel/picture", Sprite),
				bgFrames: [kitFrame("cell-blue"), kitFrame("cell-gold")],
			}),
		],
		[
			stretched("picture", "cell-blue", { ...PICTURE, y: TOP - 176 }, [
				picture("clock", "clock", { x: -176, y: 6, scale: 1.9 }),
				heading("factor", { text: "x2", x: -128, y: -40, size: 48, color: "#FFE45C" }),
				heading("time", { x: 66, y: 6, size: 64, box: [310, 80] }),
			]),
			sentence("hint", { lang: "rob_speed_hint", y: TOP - 318, size: 30, box: [540, 42] }),
			bar("time", { y: TOP - 376, width: 500, trough: "light", color: "green" }),
			videoButton("more", { lang: "rob_speed_add", width: 320, components: [use(Widget, { bottom: 44 })] }),
			sentence("full", { lang: "rob_speed_full", size: 27, wrap: 480, components: [use(Widget, { bottom: 66 })] }),
		],
	),
);
