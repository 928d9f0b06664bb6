import { Label, Mask } from "../../engine";
import { at, node, prefab, use } from "../../engine/prefab";
import { heading, picture, stretched } from "../kit";
import { GlobalNotifyView } from "./GlobalNotifyView";

/** Leaves the buttons at both sides of the main screen free. */
const WIDTH = 360;
const HEIGHT = 56;

export default prefab(
	"resources",
	"GlobalNotify",
	stretched(
		"GlobalNotify",
		"banner",
		{
			width: WIDTH,
			height: HEIGHT,
			components: [use(GlobalNotifyView, { label: at("window/text", Label), window: at("window") })],
		},
		[
			picture("icon", "info", { x: 46 - WIDTH / 2, scale: 0.8 }),
			node("window", { x: 26, width: WIDTH - 104, height: HEIGHT }, [use(Mask)], [heading("text", { size: 25 })]),
		],
	),
);
