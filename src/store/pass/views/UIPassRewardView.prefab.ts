/*
 * Builds the box's reveal popup from the shared kit, with the view's fields pointed at the card
 * grid.
 */
import { UIPrefabs } from "../../../core";
import { prefab, use } from "../../../engine/prefab";
import { goodNews, revealFields, revealGrid } from "../../../ui/kit";
import { UIPassRewardView } from "./UIPassRewardView";

export default prefab(
	"Game",
	UIPrefabs.PassRewardView.url,
	goodNews("UIPassRewardView", "pass_box", [use(UIPassRewardView, revealFields("stage/grid"))], [revealGrid("grid")]),
);
