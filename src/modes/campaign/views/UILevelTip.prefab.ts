/*
 * Puts a level's grade and number on a golden ribbon. UILevelTip fills both labels and moves the
 * ribbon each time it is shown.
 */
import { UIPrefabs } from "../../../core";
import { Label } from "../../../engine";
import { at, prefab, use } from "../../../engine/prefab";
import { stretched } from "../../../ui/kit";
import { levelLine } from "../../levels/levelLine";
import { UILevelTip } from "./UILevelTip";

export default prefab(
	"Game",
	UIPrefabs.LevelTip.url,
	stretched(
		"UIGameLevelTip",
		"ribbon-gold",
		{
			width: 520,
			height: 98,
			components: [
				use(UILevelTip, { levelNameLabel: at("line/grade", Label), levelIdLabel: at("line/number", Label) }),
			],
		},
		[levelLine("line", { size: 48, y: 5 })],
	),
);
