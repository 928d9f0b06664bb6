/*
 * Registers the reveal popup under the url of DayRewardView. UIDayRewardView gets its fields from
 * the path "stage/grid", which must keep leading to the grid named here.
 */
import { UIPrefabs } from "../../../core";
import { prefab, use } from "../../../engine/prefab";
import { goodNews, revealFields, revealGrid } from "../../../ui/kit";
import { UIDayRewardView } from "./UIDayRewardView";

export default prefab(
	"Game",
	UIPrefabs.DayRewardView.url,
	goodNews("UIDayRewardView", "pass_box", [use(UIDayRewardView, revealFields("stage/grid"))], [revealGrid("grid")]),
);
