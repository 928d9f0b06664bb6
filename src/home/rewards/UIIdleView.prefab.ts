/*
 * Lays out the idle chest window from top to bottom: gift scene, time, coins, speed, gear and two
 * buttons. `UIIdleView` gets its labels and buttons by path, so the names of the nodes and these
 * paths must change together.
 */
import { LanguageLabel, UIPrefabs } from "../../core";
import { Button, Label, RichText, Widget } from "../../engine";
import { at, node, prefab, use } from "../../engine/prefab";
import { button, closingCross, heading, icon, popup, stretched, TEXT } from "../../ui/kit";
import { giftScene } from "./giftPicture";
import { coinLine, gearList, storeFields } from "./idleStore";
import { UIIdleView } from "./UIIdleView";

const WIDTH = 660;
const HEIGHT = 950;
/**
 * With the upper edge at 475, the time stands at 75, the coins at 9, the speed at -49 and the gear
 * at -199.
 */
const TOP = HEIGHT / 2;
/** The buttons keep to the lower edge. */
const FOOT = { width: 276 };
/**
 * Shared by both buttons, which keeps them at one height. At 276 wide and 149 to either side of
 * the middle, they leave a gap of 22 between them.
 */
const atFoot = use(Widget, { bottom: 42 });

export default prefab(
	"Game",
	UIPrefabs.IdleChestView.url,
	popup(
		"UIIdleChestView",
		{ width: WIDTH, height: HEIGHT, title: "idle_title", ribbon: "gold", cross: closingCross("close") },
		[
			use(UIIdleView, {
				...storeFields,
				collectTime: at("panel/time", LanguageLabel),
				collectSpeed: at("panel/speed/text", Label),
				btnBonus: at("panel/bonus", Button),
				nextBonus: at("panel/bonus/label", Label),
				btnReceive: at("panel/receive", Button),
			}),
		],
		[
			giftScene("scene", { y: TOP - 210 }),
			node("time", { y: TOP - 400, color: TEXT }, [
				use(RichText, { face: "text", fontSize: 29, align: "center" }),
				use(LanguageLabel, { dataID: "idle_time" }),
			]),
			coinLine(TOP - 466),
			stretched("speed", "tag", { y: TOP - 524, width: 250, height: 34, color: "#8A5BE8" }, [
				heading("now", { lang: "idle_now", x: -72, size: 22, box: [90, 28] }),
				icon("coin", "coin", { x: -8, size: 26 }),
				heading("text", { x: 62, size: 23, box: [112, 28] }),
			]),
			gearList(TOP - 674),
			button("bonus", { color: "yellow", x: -149, ...FOOT, icon: "video", components: [atFoot] }),
			button("receive", {
				lang: "idle_receive",
				x: 149,
				...FOOT,
				components: [atFoot],
			}),
		],
	),
);
