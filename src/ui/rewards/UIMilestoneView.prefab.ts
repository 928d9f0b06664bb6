/*
 * Builds the node tree of the milestone popup and wires it to `UIMilestoneView`. Each `at` path
 * spells out the names of the nodes nested below, so renaming or moving a node means changing its
 * path as well. The title, name and gain start as a single space and get their texts when the view
 * is enabled; the tip has its text from the start and is only faded in.
 */
import { UIPrefabs } from "../../core";
import { Label, Layout, Sprite } from "../../engine";
import { at, node, prefab, use } from "../../engine/prefab";
import { ViewAnimCtrl, ViewAnimScale } from "../anim";
import { beams, COVER, confetti, darkness, heading, stretched } from "../kit";
import { UIMilestoneView } from "./UIMilestoneView";

/**
 * Side of the square picture. The gold frame around it is 50 larger both ways, so 260 by 260.
 */
const ICON = 210;

export default prefab(
	"Game",
	UIPrefabs.MilestoneView.url,
	node(
		"UIMilestoneView",
		COVER,
		[
			use(UIMilestoneView, {
				titleLabel: at("stage/lines/ribbon/title", Label),
				icon: at("stage/lines/prize/icon", Sprite),
				nameLabel: at("stage/lines/name", Label),
				gainLabel: at("stage/lines/gain/text", Label),
				closeTip: at("stage/lines/foot/tip", Label),
			}),
			use(ViewAnimCtrl),
		],
		[
			darkness(130),
			node(
				"stage",
				{ y: 40 },
				[use(ViewAnimScale)],
				[
					beams("rays", { scale: 2.6, color: "#FFE27A", opacity: 130 }),
					node(
						"lines",
						{},
						[use(Layout, { type: "vertical", align: "center", spacingY: 24 })],
						[
							stretched("ribbon", "ribbon-gold", { width: 560, height: 104 }, [
								heading("title", { text: " ", size: 50, y: 5, box: [420, 66] }),
							]),
							stretched("prize", "cell-gold", { width: ICON + 50, height: ICON + 50 }, [
								node("icon", { y: 5, width: ICON, height: ICON }, [use(Sprite, { sizeMode: "custom" })]),
							]),
							heading("name", { text: " ", size: 44, box: [640, 58] }),
							stretched("gain", "toast", { width: 580, height: 84 }, [
								heading("text", { text: " ", size: 36, color: "#8BEA5A", box: [540, 60] }),
							]),
							node("foot", { height: 90 }, [], [heading("tip", { lang: "guide_next", size: 32, y: -10 })]),
						],
					),
				],
			),
			confetti({ y: 160 }),
		],
	),
);
