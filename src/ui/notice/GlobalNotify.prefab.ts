/*
 * Describes the banner that `GlobalNotify` loads by this bundle and name; the view must be on the
 * root, where `GlobalNotify` looks for it.
 */
import { Label } from "../../engine";
import { at, prefab, use } from "../../engine/prefab";
import { heading, picture, stretched } from "../kit";
import { GlobalNotifyView } from "./GlobalNotifyView";

export default prefab(
	"resources",
	"GlobalNotify",
	stretched(
		"GlobalNotify",
		"banner",
		{ width: 0, height: 0, components: [use(GlobalNotifyView, { icon: at("icon"), label: at("text", Label) })] },
		// The view sizes them.
		[picture("icon", "info"), heading("text", { size: 23, wrap: 1, box: [1, 1] })],
	),
);
