import { RichText } from "../../engine";
import { at, node, prefab, use } from "../../engine/prefab";
import { INK, stretched } from "../kit";
import { ToastView } from "./ToastView";

export default prefab(
	"resources",
	"ToastView",
	stretched(
		"ToastView",
		"toast",
		{ width: 640, height: 78, components: [use(ToastView, { messageLabel: at("message", RichText) })] },
		[node("message", {}, [use(RichText, { fontSize: 32, wrapWidth: 580, align: "center", outline: INK })])],
	),
);
