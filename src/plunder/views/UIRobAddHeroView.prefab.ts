/*
 * Lays out the popup in which a worker is chosen: the building and its present worker at the top,
 * a scrolling grid of heroes in the middle and a button at the bottom. The paths given to the view
 * component are made of the node names further down, so a node and its path have to be renamed
 * together.
 */
import { UIPrefabs } from "../../core";
import { Button, Label, Layout, ToggleGroup } from "../../engine";
import { at, node, prefab, prefabRef, use } from "../../engine/prefab";
import { UIIcon } from "../../ui";
import { button, CARD, closeButton, inset, picture, popup, scrollArea, sentence, stretched } from "../../ui/kit";
import { homeFields, homeTag } from "./homeTag";
import { iconPlace } from "./iconPlace";
import { levelPlate, plateFields } from "./levelPlate";
import { UIRobAddHeroView } from "./UIRobAddHeroView";

const WIDTH = 722;
const HEIGHT = 1130;
/**
 * Places are measured from the middle of the panel: `TOP - 92` lies 92 below the upper edge, `82 -
 * TOP` lies 82 above the lower one.
 */
const TOP = HEIGHT / 2;
const LIST = { width: 684, height: 640 };
/** Room for where a hero feels at home, and for where the one below him works. */
const BELOW_CARD = 66;

/**
 * The buttons "send" and "callHome" share one spot, and the view keeps just one of them active.
 * The left padding centres four cards in a row: the 30 taken off stands for the three gaps of 10
 * between them. BELOW_CARD serves as row spacing and as bottom padding, so the last row has the
 * same room beneath it as the others.
 */
export default prefab(
	"Game",
	UIPrefabs.UIRobAddHeroView.url,
	popup(
		"UIRobAddHeroView",
		{ width: WIDTH, height: HEIGHT, title: "", ribbon: "blue", cross: closeButton("close") },
		[
			use(UIRobAddHeroView, {
				itemPrafeb: prefabRef("UI/UIPrefabs/Rob/UIRobHeroListItem"),
				heroListContent: at("panel/list/heroes/view/content"),
				heroIcon: at("panel/worker/icon", UIIcon),
				heroEmpty: at("panel/worker/empty"),
				heroBuff: at("panel/worker/full"),
				heroAddRateLabel: at("panel/less", Label),
				addHeroBtn: at("panel/send", Button),
				removeHeroBtn: at("panel/callHome", Button),
				closeBtn: at("panel/close", Button),
				buildIcon: at("panel/building", UIIcon),
				titleLabel: at("panel/ribbon/title", Label),
				...plateFields("panel/level"),
				...homeFields("panel/home"),
				heroFitLabel: at("panel/fit", Label),
			}),
		],
		[
			iconPlace("building", 190, { x: -222, y: TOP - 188 }),
			levelPlate("level", { x: -222, y: TOP - 276 }),
			sentence("question", { lang: "rob_worker", y: TOP - 92, size: 30, box: [620, 40] }),
			stretched("worker", "cell-gold", { x: -30, y: TOP - 196, width: 124, height: 124 }, [
				node("empty", {}, [], [picture("plus", "plus", { scale: 1.4 })]),
				iconPlace("icon", 108, { y: 2 }),
				picture("full", "arrow-up", { x: 48, y: -42 }),
			]),
			homeTag("home", { x: 120, y: TOP - 174 }),
			sentence("fit", { x: 48, y: TOP - 220, size: 25, align: "left", box: [290, 34] }),
			sentence("less", { x: 100, y: TOP - 278, size: 23, color: "#D5324A", box: [500, 32] }),
			inset("list", { ...LIST, y: -86 }, [
				scrollArea("heroes", {
					width: LIST.width,
					height: LIST.height - 16,
					content: [
						use(ToggleGroup),
						use(Layout, {
							type: "grid",
							resize: "container",
							spacingX: 10,
							spacingY: BELOW_CARD,
							paddingLeft: (LIST.width - 4 * CARD.width - 30) / 2,
							paddingTop: 26,
							paddingBottom: BELOW_CARD,
						}),
					],
				}),
			]),
			button("send", { lang: "rob_send", width: 340, y: 82 - TOP }),
			button("callHome", { lang: "rob_call_home", color: "blue", width: 340, y: 82 - TOP }),
		],
	),
);
