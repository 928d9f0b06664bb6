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
const TOP = HEIGHT / 2;
const LIST = { width: 684, height: 640 };
const BELOW_CARD = 46;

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
			iconPlace("building", 210, { x: -222, y: TOP - 176 }),
			levelPlate("level", { x: -222, y: TOP - 272 }),
			sentence("question", { lang: "rob_worker", x: 102, y: TOP - 90, size: 28, box: [400, 40] }),
			stretched("worker", "cell-gold", { x: -30, y: TOP - 188, width: 124, height: 124 }, [
				node("empty", {}, [], [picture("plus", "plus", { scale: 1.4 })]),
				iconPlace("icon", 108, { y: 2 }),
				picture("full", "arrow-up", { x: 48, y: -42 }),
			]),
			homeTag("home", { x: 130, y: TOP - 154 }),
			sentence("fit", { x: 46, y: TOP - 202, size: 25, align: "left", box: [290, 34] }),
			sentence("less", { x: 46, y: TOP - 242, size: 23, color: "#D5324A", align: "left", wrap: 290 }),
			inset("list", { ...LIST, y: -86 }, [
				scrollArea("heroes", {
					...{ width: LIST.width, height: LIST.height - 16 },
					content: [
						use(ToggleGroup),
						use(Layout, {
							...{ type: "grid", resize: "container", spacingX: 10, spacingY: BELOW_CARD },
							...{ paddingLeft: (LIST.width - 4 * CARD.width - 30) / 2, paddingTop: 26, paddingBottom: BELOW_CARD },
						}),
					],
				}),
			]),
			button("send", { lang: "rob_send", width: 340, y: 82 - TOP }),
			button("callHome", { lang: "rob_call_home", color: "blue", width: 340, y: 82 - TOP }),
		],
	),
);
