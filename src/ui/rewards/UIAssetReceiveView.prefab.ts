import { UIPrefabs } from "../../core";
import { Layout, Sprite } from "../../engine";
import { at, node, prefab, prefabRef, use } from "../../engine/prefab";
import { ViewAnimCtrl, ViewAnimFade, ViewAnimScale } from "../anim";
import { heading, kitFrame, picture, stretched } from "../kit";
import { UIAssetReceiveView } from "./UIAssetReceiveView";

/** Taller than any phone's screen is at a width of 750. */
const FULL_HEIGHT = 2000;
const GRID_WIDTH = 640;

export default prefab(
	"Game",
	UIPrefabs.AssetReceiveView.url,
	node(
		"UIAssetReceiveView",
		{ width: 750, height: FULL_HEIGHT },
		[
			use(UIAssetReceiveView, {
				prefab: prefabRef("UI/UIPrefabs/UIAssetReceiveItem"),
				layout: at("stage/items", Layout),
				closeTip: at("stage/tip"),
				skinNode: at("stage/rays"),
			}),
			use(ViewAnimCtrl),
		],
		[
			node("background", { width: 750, height: FULL_HEIGHT }, [
				use(Sprite, { sizeMode: "custom", spriteFrame: kitFrame("shade") }),
				use(ViewAnimFade),
			]),
			node(
				"stage",
				{ y: 40 },
				[use(ViewAnimScale)],
				[
					picture("glow", "glow", { scale: 5, color: "#FFD65C", opacity: 120 }),
					picture("rays", "rays", { scale: 2.6, color: "#FFE27A", opacity: 130 }),
					node("items", { width: GRID_WIDTH }, [
						use(Layout, { resize: "container", spacingX: 20, spacingY: 12, align: "center" }),
					]),
					stretched("ribbon", "ribbon-gold", { width: 520, height: 100, y: 330 }, [
						heading("title", { lang: "rewards_title", size: 50, y: 5, box: [380, 66] }),
					]),
					heading("tip", { lang: "rewards_collect", size: 34, y: -360 }),
				],
			),
		],
	),
);
