/*
 * Lays out the popup for the return gift: the chest scene on top, then the message, the gem with
 * its amount, and the button. The amount is written from the same DIAMONDS that UIReturnGift pays
 * out, so the two cannot differ.
 */
import { UIPrefabs } from "../../core";
import { Button, Sprite } from "../../engine";
import { at, frame, node, prefab, use } from "../../engine/prefab";
import { button, heading, popup, sentence } from "../../ui/kit";
import { giftScene } from "./giftPicture";
import { DIAMONDS, UIReturnGift } from "./UIReturnGift";

const WIDTH = 660;
const HEIGHT = 690;
/**
 * Heights count from the panel's middle: TOP is 345, so the scene lies at 128 and the button at
 * -261.
 */
const TOP = HEIGHT / 2;

export default prefab(
	"Game",
	UIPrefabs.UIReturnGift.url,
	popup(
		"UIReturnGift",
		{ width: WIDTH, height: HEIGHT, title: "return_title", ribbon: "gold", festive: true },
		[use(UIReturnGift, { reciveBtn: at("panel/receive", Button) })],
		[
			giftScene("scene", { y: TOP - 217 }),
			sentence("message", { lang: "return_message", y: TOP - 416, size: 28, box: [WIDTH - 90, 70] }),
			node("icon", { x: -74, y: TOP - 494, width: 72, height: 72 }, [
				use(Sprite, { sizeMode: "custom", spriteFrame: frame("UI/Images/Icon/Icon/gem", "Game") }),
			]),
			heading("amount", { text: `${DIAMONDS}`, x: -24, y: TOP - 492, size: 54, align: "left" }),
			button("receive", { lang: "rewards_receive", width: 320, y: 84 - TOP }),
		],
	),
);
