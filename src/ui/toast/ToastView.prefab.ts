/*
 * Builds the strip for plain messages, with one centred text that ToastView gets by its path. The
 * height given here is the least to which ToastView opens it.
 */
import { RichText } from "../../engine";
import { at, node, prefab, use } from "../../engine/prefab";
import { INK, stretched, TOAST_GROUND } from "../kit";
import { ToastView } from "./ToastView";

export default prefab(
	"resources",
	"ToastView",
	stretched(
		"ToastView",
		"toast",
		{
			width: 400,
			height: 36,
			color: TOAST_GROUND,
			components: [use(ToastView, { messageLabel: at("message", RichText) })],
		},
		[node("message", {}, [use(RichText, { align: "center", outline: INK })])],
	),
);
