/*
 * Builds a dark, translucent layer, stretched to all four edges, that blocks input beneath it.
 * `GuideOut` cuts its hole through the `FocusHole` on the same node, and draws nothing without
 * one.
 */
import { UIPrefabs } from "../../core";
import { BlockInputEvents, FocusHole, Widget } from "../../engine";
import { at, node, prefab, use } from "../../engine/prefab";
import { GuideOut } from "./GuideOut";
import { GuideUnlock } from "./GuideUnlock";

export default prefab(
	"Game",
	UIPrefabs.GuideUnlock.url,
	node("GuideUnlock", { width: 750, height: 1750, color: "#1C1246", opacity: 190 }, [
		use(Widget, { top: 0, bottom: 0, left: 0, right: 0 }),
		use(BlockInputEvents),
		use(FocusHole, { sizeMode: "custom" }),
		use(GuideOut),
		use(GuideUnlock, { guideOut: at("", GuideOut) }),
	]),
);
