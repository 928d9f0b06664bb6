/*
 * Lays out the full-screen popup that shows what a summon has drawn: a dark shade, and on it a
 * stage with the title, the grid of cards, the cross and two buttons for the next summon.
 * `UISummonResultView` gets its parts by path, so a renamed node needs its path changed too.
 */
import { UIPrefabs } from "../../../core";
import { BlockInputEvents, Button } from "../../../engine";
import { at, node, prefab, use } from "../../../engine/prefab";
import { Shake, ViewAnimCtrl, ViewAnimFade, ViewAnimScale } from "../../../ui";
import {
	COVER,
	closeButton,
	FULL_REVEAL_GRID,
	heading,
	INK,
	picture,
	revealFields,
	revealGrid,
	stretched,
} from "../../../ui/kit";
import { summonButton } from "./furniture";
import { SummonButton } from "./SummonButton";
import { UISummonResultView } from "./UISummonResultView";

/**
 * The shade and the stage are siblings, so the shade fades in and stays still while the stage
 * grows and shakes. `BlockInputEvents` on the root keeps touches from reaching the views below.
 */
export default prefab(
	"Game",
	UIPrefabs.SummonResult.url,
	node(
		"UISummonResultView",
		COVER,
		[
			use(UISummonResultView, {
				...revealFields("stage/grid"),
				btnSummon11: at("stage/options/small", SummonButton),
				btnSummon35: at("stage/options/large", SummonButton),
				btnClose: at("stage/close", Button),
				optionsNode: at("stage/options"),
				shake: at("stage", Shake),
			}),
			use(ViewAnimCtrl),
			use(BlockInputEvents),
		],
		[
			stretched("shade", "white", { ...COVER, color: INK, opacity: 238, components: [use(ViewAnimFade)] }),
			node(
				"stage",
				{},
				[use(Shake), use(ViewAnimScale)],
				[
					picture("rays", "rays", { y: 60, scale: 2.6, color: "#B98CFF", opacity: 70 }),
					stretched("ribbon", "ribbon-gold", { y: 470, width: 500, height: 96 }, [
						heading("title", { lang: "summon_result", size: 46, y: 5, box: [360, 62] }),
					]),
					revealGrid("grid", { y: 62, size: FULL_REVEAL_GRID }),
					closeButton("close", { x: 316, y: 476 }),
					node(
						"options",
						{ y: -360 },
						[],
						[
							summonButton("small", { x: -154, width: 282 }),
							summonButton("large", { x: 154, width: 282, isLarge: true }),
						],
					),
				],
			),
		],
	),
);
