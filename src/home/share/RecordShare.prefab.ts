/*
 * Lays out the popup offered after a recording: a film sign, the message, the diamonds to be had
 * and the share button. "present" is a node of its own because RecordShare hides it once the day's
 * film is paid, and lets the diamonds fly from its place.
 */
import { UIPrefabs } from "../../core";
import { Button } from "../../engine";
import { at, node, prefab, use } from "../../engine/prefab";
import { button, closingCross, gamePicture, heading, picture, popup, sentence } from "../../ui/kit";
import { PRESENTS } from "./MgrShare";
import { RecordShare } from "./RecordShare";

const SIZE = { width: 620, height: 520 };
/**
 * Half of 520 is 260, so the film sits at 110 and the button at -180.
 */
const TOP = SIZE.height / 2;

export default prefab(
	"Game",
	UIPrefabs.ShareRecordView.url,
	popup(
		"RecordShare",
		{ ...SIZE, title: "record_title", cross: closingCross("close") },
		[use(RecordShare, { present: at("panel/present"), btnShare: at("panel/share", Button) })],
		[
			picture("film", "video", { y: TOP - 150, scale: 2 }),
			sentence("message", { lang: "record_message", y: TOP - 256, size: 28, box: [SIZE.width - 80, 76] }),
			node(
				"present",
				{ y: TOP - 340 },
				[],
				[
					gamePicture("gem", "UI/Images/Icon/Icon/gem", { x: -46, scale: 0.7 }),
					heading("count", { text: `${PRESENTS.film}`, x: 34, size: 48, box: [110, 60] }),
				],
			),
			button("share", { lang: "record_share", width: 320, y: 80 - TOP }),
		],
	),
);
