/*
 * Builds the popup that offers a caught chest: its picture over turning light, a sentence, the
 * amount with its currency, and buttons to cancel or watch a video. `BattleChestView` gets its
 * nodes by path, so a renamed node has to be renamed in those paths too. Both currency icons are
 * built, and the view shows the one that fits the chest.
 */
import { UIPrefabs } from "../../core";
import { Button, Label, Layout, Sprite } from "../../engine";
import { at, frame, type NodeSource, node, prefab, use } from "../../engine/prefab";
import { button, heading, picture, popup, sentence, videoButton } from "../../ui/kit";
import { BattleChestView } from "./BattleChestView";

const WIDTH = 600;
const HEIGHT = 640;
/**
 * Heights count from the panel's middle, so this is its upper edge, 320. `TOP - 210` lies at 110,
 * and `86 - TOP` at -234, which is 86 above the lower edge.
 */
const TOP = HEIGHT / 2;
const flyer = (kind: string) => frame(`UI/Images/Home/flyer-${kind}`, "Game");

function currency(name: string, icon: string): NodeSource {
	return node(name, { width: 66, height: 66 }, [
		use(Sprite, { sizeMode: "custom", spriteFrame: frame(`UI/Images/Icon/Icon/${icon}`, "Game") }),
	]);
}

/**
 * The order of `icons` has to follow the kinds of chests, coins at 0 and diamonds at 1, as the
 * view picks by that number.
 */
export default prefab(
	"Game",
	UIPrefabs.UIBattleChest.url,
	popup(
		"UIBattleChestView",
		{ width: WIDTH, height: HEIGHT, title: "chest_title", ribbon: "gold" },
		[
			use(BattleChestView, {
				cancellBtn: at("panel/cancel", Button),
				adBtn: at("panel/video", Button),
				chestIcon: at("panel/flyer", Sprite),
				goldIcon: at("panel/worth/coins", Sprite),
				diamondIcon: at("panel/worth/diamonds", Sprite),
				chestName: at("panel/worth/amount", Label),
				icons: [flyer("coins"), flyer("diamonds")],
			}),
		],
		[
			picture("rays", "rays", { y: TOP - 210, scale: 1.1, color: "#FFD65C", opacity: 150 }),
			node("flyer", { y: TOP - 206, scale: 1.25 }, [use(Sprite, { sizeMode: "raw", spriteFrame: flyer("coins") })]),
			sentence("message", { lang: "chest_message", y: TOP - 372, size: 27, box: [WIDTH - 90, 60] }),
			node(
				"worth",
				{ y: TOP - 444, height: 70 },
				[use(Layout, { spacingX: 12, resize: "container" })],
				[currency("coins", "item_coin"), currency("diamonds", "item_diamond"), heading("amount", { size: 54 })],
			),
			button("cancel", { lang: "chest_cancel", color: "blue", width: 210, x: -141, y: 86 - TOP }),
			videoButton("video", { lang: "chest_watch", width: 270, x: 111, y: 86 - TOP }),
		],
	),
);
