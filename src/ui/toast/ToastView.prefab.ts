import { RichText } from "../../engine";
import { at, node, prefab, use } from "../../engine/prefab";
import { INK, stretched, TOAST_GROUND } from "../kit";
import { ToastView } from "./ToastView";

/** Longer texts take more lines, not the place of the money beside them. */
const MOST_WIDTH = 320;

export default prefab(
	"resources",
	"ToastView",
	stretched(
		"ToastView",
		"toast",
		{
			width: MOST_WIDTH + 72,
			height: 52,
			color: TOAST_GROUND,
			components: [use(ToastView, { messageLabel: at("message", RichText) })],
		},
		[node("message", {}, [use(RichText, { fontSize: 27, wrapWidth: MOST_WIDTH, align: "center", outline: INK })])],
	),
);
