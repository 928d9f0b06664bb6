/*
 * Builds the full-screen view that shows received rewards: a ribbon, a grid of cells and a tip on
 * how to close it, above turning points of light and a dark cover. A vertical layout stacks the
 * three, while the grid grows with its rows. The cells come from the `UIAssetReceiveItem` prefab.
 */
import { UIPrefabs } from "../../core";
import { Layout } from "../../engine";
import { at, node, prefab, prefabRef, use } from "../../engine/prefab";
import { ViewAnimCtrl, ViewAnimScale } from "../anim";
import { COVER, confetti, darkness, heading, picture, stretched } from "../kit";
import { UIAssetReceiveView } from "./UIAssetReceiveView";

/** Up to four rewards stand side by side. */
const ROW_WIDTH = 640;

/**
 * The scaling animation sits on `stage`, so the darkness and the confetti beside it don't scale
 * along. The rays are outside `lines`, or the layout would stack them with the rest. The tip lies
 * in a `foot` of fixed height, so the layout measures the foot and nothing moves when the tip is
 * hidden or shown.
 */
export default prefab(
	"Game",
	UIPrefabs.AssetReceiveView.url,
	node(
		"UIAssetReceiveView",
		COVER,
		[
			use(UIAssetReceiveView, {
				prefab: prefabRef("UI/UIPrefabs/UIAssetReceiveItem"),
				layout: at("stage/lines/items", Layout),
				closeTip: at("stage/lines/foot/tip"),
				skinNode: at("stage/rays"),
			}),
			use(ViewAnimCtrl),
		],
		[
			darkness(110),
			node(
				"stage",
				{ y: 40 },
				[use(ViewAnimScale)],
				[
					picture("rays", "rays", { scale: 2.6, color: "#FFE27A", opacity: 130 }),
					node(
						"lines",
						{},
						[use(Layout, { type: "vertical", align: "center", spacingY: 44 })],
						[
							stretched("ribbon", "ribbon-gold", { width: 520, height: 100 }, [
								heading("title", { lang: "rewards_title", size: 50, y: 5, box: [380, 66] }),
							]),
							node("items", { width: ROW_WIDTH }, [
								use(Layout, { type: "grid", resize: "container", spacingX: 20, spacingY: 16, align: "center" }),
							]),
							node("foot", { height: 100 }, [], [heading("tip", { lang: "rewards_collect", size: 34 })]),
						],
					),
				],
			),
			confetti({ y: 160 }),
		],
	),
);
