/*
 * Lays out the view of a found relic: a darkened cover, and on it a stage with the animation, the
 * icon, the texts and the tip. The paths given to UIRelicFindResult repeat the node names below,
 * so renaming or moving a node means changing its path as well. The name and description start
 * without text because the script fills them in while the animation plays.
 */
import { UIPrefabs } from "../../core";
import { Label, Skeleton, Sprite } from "../../engine";
import { at, node, prefab, skeleton, use } from "../../engine/prefab";
import { ViewAnimCtrl, ViewAnimScale } from "../../ui";
import { COVER, darkness, heading, sentence, WHITE } from "../../ui/kit";
import { UIRelicFindResult } from "./UIRelicFindResult";

export default prefab(
	"Game",
	UIPrefabs.RelicFindResult.url,
	node(
		"UIRelicFindResult",
		COVER,
		[
			use(UIRelicFindResult, {
				anim: at("stage/find", Skeleton),
				icon: at("stage/icon", Sprite),
				nameLabel: at("stage/name", Label),
				descLabel: at("stage/desc", Label),
				closeTip: at("stage/tip"),
			}),
			use(ViewAnimCtrl),
		],
		[
			darkness(170),
			node(
				"stage",
				{ y: -60 },
				[use(ViewAnimScale)],
				[
					node("find", {}, [use(Skeleton, { skeletonData: skeleton("Spines/Effects/relic_find") })]),
					node("icon", { y: 150, width: 190, height: 190 }, [use(Sprite, { sizeMode: "custom" })]),
					heading("name", { y: -130, size: 48, color: "#FFE27A", box: [640, 62] }),
					sentence("desc", { y: -206, size: 29, color: WHITE, wrap: 560 }),
					heading("tip", { y: -330, size: 32, lang: "relic_go_on" }),
				],
			),
		],
	),
);
