/*
 * Lays out the window that offers the idle bonus for a video, and wires `UIIdleBonusView` to its
 * parts by their paths.
 */
import { UIPrefabs } from "../../core";
import { Button, Widget } from "../../engine";
import { at, prefab, use } from "../../engine/prefab";
import { closingCross, popup, sentence, videoButton } from "../../ui/kit";
import { coinLine, gearList, storeFields } from "./idleStore";
import { UIIdleBonusView } from "./UIIdleBonusView";

const WIDTH = 640;
const HEIGHT = 640;
/**
 * Heights count from the middle, so the upper edge is at 320: the hint lands at 224, the coins at
 * 148 and the gear at -26.
 */
const TOP = HEIGHT / 2;

export default prefab(
	"Game",
	UIPrefabs.IdleBonusView.url,
	popup(
		"UIIdleBonusView",
		{ width: WIDTH, height: HEIGHT, title: "idle_bonus_title", cross: closingCross("close") },
		[use(UIIdleBonusView, { ...storeFields, btnReceive: at("panel/receive", Button) })],
		[
			sentence("hint", { lang: "idle_bonus_hint", y: TOP - 96, size: 28, box: [WIDTH - 90, 70] }),
			coinLine(TOP - 172),
			gearList(TOP - 346),
			videoButton("receive", { lang: "idle_bonus_receive", width: 340, components: [use(Widget, { bottom: 42 })] }),
		],
	),
);
