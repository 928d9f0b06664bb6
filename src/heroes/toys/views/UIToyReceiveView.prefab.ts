/*
 * Lays out the window that presents a new toy: a dark cover, the enlarged toy between its rays and
 * a ribbon, and a tip below. The view's fields are bound by node paths, so renaming or moving a
 * node means changing its path too.
 */
import { UIPrefabs } from "../../../core";
import { at, node, prefab, use } from "../../../engine/prefab";
import { ViewAnimCtrl, ViewAnimScale } from "../../../ui";
import { CELL, COVER, confetti, darkness, heading, picture, stretched } from "../../../ui/kit";
import { toyFields, toyParts } from "../../kit/toyParts";
import { ToyItem } from "./ToyItem";
import { UIToyReceiveView } from "./UIToyReceiveView";

/**
 * UIToyReceiveView also looks up a direct child named "background" for its touches, so one must
 * exist under the root.
 */
export default prefab(
	"Game",
	UIPrefabs.UIToyReceiveView.url,
	node(
		"UIToyReceiveView",
		COVER,
		[
			use(UIToyReceiveView, { toyItem: at("show/toy", ToyItem), closeTip: at("tip"), skinNode: at("show/rays") }),
			use(ViewAnimCtrl),
		],
		[
			darkness(110),
			node(
				"show",
				{ y: 60 },
				[use(ViewAnimScale)],
				[
					picture("rays", "rays", { scale: 1.7, color: "#FFD65C", opacity: 220 }),
					picture("glow", "glow", { scale: 2 }),
					node("toy", { scale: 2.1, width: CELL, height: CELL }, [use(ToyItem, toyFields)], toyParts()),
					stretched("ribbon", "ribbon-gold", { y: 260, width: 520, height: 92 }, [
						heading("title", { y: 5, size: 48, lang: "toy_new", box: [380, 64] }),
					]),
				],
			),
			heading("tip", { y: -240, size: 30, lang: "toy_close" }),
			confetti({ y: 220 }),
		],
	),
);
