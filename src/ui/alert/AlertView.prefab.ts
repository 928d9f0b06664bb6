/*
 * Builds the alert's popup and wires its labels and buttons into the fields of `AlertView`. The
 * paths given to `at` follow the names of the nodes below, so renaming a node means changing its
 * path too. All three buttons are laid out here, and `AlertView` switches off those not asked for
 * before the dialog is drawn.
 */
import { UIAlert } from "../../core/const";
import { Button, Label, Layout, Widget } from "../../engine";
import { at, node, prefab, use } from "../../engine/prefab";
import { button, closeButton, popup, sentence } from "../kit";
import { GrowingPanel } from "../widgets/GrowingPanel";
import { AlertView } from "./AlertView";

/**
 * The message wraps 110 short of this, at 510. Two buttons with their gap take 230 + 24 + 230 =
 * 484.
 */
const WIDTH = 620;

export default prefab(
	"Game",
	UIAlert.url,
	popup(
		"AlertView",
		{ width: WIDTH, height: 380, title: "", cross: closeButton("close") },
		[
			use(AlertView, {
				title: at("panel/ribbon/title", Label),
				message: at("panel/message", Label),
				btnOk: at("panel/buttons/ok", Button),
				btnAd: at("panel/buttons/ad", Button),
				btnCancel: at("panel/buttons/cancel", Button),
				btnClose: at("panel/close", Button),
				btnOkStr: at("panel/buttons/ok/label", Label),
				btnAdStr: at("panel/buttons/ad/label", Label),
				btnCancelStr: at("panel/buttons/cancel/label", Label),
				buttonRow: at("panel/buttons", Layout),
			}),
			use(GrowingPanel, { panel: at("panel"), content: at("panel/message"), below: 172 }),
		],
		[
			sentence("message", { size: 30, wrap: WIDTH - 110 }),
			node(
				"buttons",
				{ height: 100 },
				[use(Layout, { type: "horizontal", resize: "container", spacingX: 24 }), use(Widget, { bottom: 36 })],
				[
					button("cancel", { color: "blue", size: "medium", width: 230 }),
					button("ad", { color: "yellow", size: "medium", width: 230, icon: "video" }),
					button("ok", { color: "green", size: "medium", width: 230 }),
				],
			),
		],
	),
);
