/*
 * Lays out the settings popup: three rows with a switch each, two language buttons, a remark, the
 * version and the link to the licences. The helpers setting and language name their nodes after
 * their first argument, and the paths handed to UISetView are built on those names. Renaming a
 * setting therefore changes its path, and its text key as well.
 */
import { ButtonAudio, UIPrefabs } from "../../core";
import { Button, Label } from "../../engine";
import { at, type NodeSource, node, prefab, use } from "../../engine/prefab";
import { closeButton, heading, MUTED, picture, popup, row, sentence, stretched } from "../../ui/kit";
import { UISetSwitch } from "./UISetSwitch";
import { UISetView } from "./UISetView";

const WIDTH = 600;
const HEIGHT = 560;
/**
 * Rows are 536 wide, which leaves 32 free on either side of the panel.
 */
const ROW = { width: WIDTH - 64, height: 92 };

/** A setting that is on or off. */
function setting(name: string, place: { y: number; remark?: string }): NodeSource {
	const { y, remark } = place;
	// Measured from the row's middle: 26 - 268 = -242, which is 26 inside its left edge. A remark
	// shares this edge, and the name moves up from 2 to 17 to make room for it.
	const left = 26 - ROW.width / 2;
	return row(`${name}Row`, { ...ROW, y }, [
		sentence("name", { lang: `set_${name}`, size: 31, align: "left", x: left, y: remark ? 17 : 2 }),
		...(remark ? [sentence("remark", { lang: remark, size: 24, color: MUTED, align: "left", x: left, y: -19 })] : []),
		node(
			name,
			{ x: ROW.width / 2 - 72, y: 3, width: 110, height: 70 },
			[use(Button, { isOnce: true }), use(ButtonAudio), use(UISetSwitch, { onNode: at("./on"), offNode: at("./off") })],
			[picture("on", "toggle-on"), picture("off", "toggle-off")],
		),
	]);
}

/** Shown in its own words, whatever the game speaks now. */
function language(code: string, text: string, x: number): NodeSource {
	// The same size serves the button and its "on" layer, so the mark of the chosen language
	// covers the whole segment.
	const size = { width: 256, height: 62 };
	return stretched(code, "segment", { ...size, x, y: -150, components: [use(Button), use(ButtonAudio)] }, [
		stretched("on", "segment-on", size),
		heading("text", { text, size: 29, y: 2 }),
	]);
}

/**
 * The switch of setting("music") ends up at "panel/musicRow/music". A language button is named by
 * its bare code, because UISetView compares that name with the current language and stores it when
 * tapped.
 */
export default prefab(
	"Game",
	UIPrefabs.UISetView.url,
	popup(
		"UISetView",
		{ width: WIDTH, height: HEIGHT, title: "set_title", cross: closeButton("close") },
		[
			use(UISetView, {
				version: at("panel/version", Label),
				btnClose: at("panel/close", Button),
				musicSwitch: at("panel/musicRow/music", UISetSwitch),
				soundSwitch: at("panel/soundRow/sound", UISetSwitch),
				lowBattery: at("panel/batteryRow/battery", UISetSwitch),
				tips: at("panel/tips"),
				languages: ["en", "zh"].map((code) => at(`panel/${code}`, Button)),
				btnLicences: at("panel/licences", Button),
			}),
		],
		[
			setting("music", { y: 150 }),
			setting("sound", { y: 50 }),
			setting("battery", { y: -50, remark: "set_battery_remark" }),
			language("en", "English", -136),
			language("zh", "中文", 136),
			sentence("tips", { lang: "set_tips", size: 22, color: MUTED, y: -196, box: [ROW.width, 60] }),
			sentence("version", { size: 23, color: MUTED, align: "left", x: 36 - WIDTH / 2, y: -228 }),
			node(
				"licences",
				{ x: 160, y: -228, width: 240, height: 60 },
				[use(Button), use(ButtonAudio)],
				[sentence("text", { lang: "set_licences", size: 23, color: "#4660C8", align: "right", x: 104 })],
			),
		],
	),
);
