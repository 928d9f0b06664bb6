/*
 * Lays out the small hint panel: a plain ground with one text, which the component finds as
 * descLabel.
 */
import { UIPrefabs } from "../../../core";
import { Label } from "../../../engine";
import { at, prefab, use } from "../../../engine/prefab";
import { sentence, stretched } from "../../../ui/kit";
import { UILegionAddationInfo } from "./UILegionAddationInfo";

/**
 * The text wraps at 360 - 50 = 310.
 */
const WIDTH = 360;

export default prefab(
	"Game",
	UIPrefabs.LegionAddationInfo.url,
	stretched(
		"UILegionAddationInfo",
		"panel-plain",
		{ width: WIDTH, height: 110, components: [use(UILegionAddationInfo, { descLabel: at("desc", Label) })] },
		[sentence("desc", { size: 26, wrap: WIDTH - 50 })],
	),
);
