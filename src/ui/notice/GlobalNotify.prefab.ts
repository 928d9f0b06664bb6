import { Label } from "../../engine";
import { at, prefab, use } from "../../engine/prefab";
import { heading, picture, stretched } from "../kit";
import { GlobalNotifyView } from "./GlobalNotifyView";

/** Leaves the buttons at both sides of the main screen free. */
const WIDTH = 368;
const HEIGHT = 78;
const ICON = 58;
const TEXT = { width: WIDTH - ICON - 34, height: HEIGHT - 14 };

export default prefab(
	"resources",
	"GlobalNotify",
	stretched(
		"GlobalNotify",
		"banner",
		{ width: WIDTH, height: HEIGHT, components: [use(GlobalNotifyView, { label: at("text", Label) })] },
		[
			picture("icon", "info", { x: (ICON - WIDTH) / 2 + 6, scale: 0.8 }),
			heading("text", { size: 23, x: ICON / 2 - 4, wrap: TEXT.width, box: [TEXT.width, TEXT.height] }),
		],
	),
);
