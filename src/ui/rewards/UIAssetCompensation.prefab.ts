/*
 * Builds the letter with presents: a titled popup with a message, a row of rewards and a button to
 * receive them. The message wraps, and `GrowingPanel` gets it as the content to go by. The rewards
 * and the button are held by widgets at the panel's bottom, so they keep their distance from it
 * whatever its height. The reward cells come from the `UIAssetReceiveItem` prefab.
 */
import { UIPrefabs } from "../../core";
import { Button, Label, Layout, Widget } from "../../engine";
import { at, node, prefab, prefabRef, use } from "../../engine/prefab";
import { button, inset, popup, sentence } from "../kit";
import { GrowingPanel } from "../widgets/GrowingPanel";
import { UIAssetCompensation } from "./UIAssetCompensation";

const WIDTH = 640;

/**
 * The box with the rewards reaches 156 + 210 = 366 above the panel's bottom, which stays within
 * the 392 given as `below`.
 */
export default prefab(
	"Game",
	UIPrefabs.AssetCompensation.url,
	popup(
		"UIAssetCompensation",
		{ width: WIDTH, height: 600, title: "" },
		[
			use(UIAssetCompensation, {
				prefab: prefabRef("UI/UIPrefabs/UIAssetReceiveItem"),
				titleLabel: at("panel/ribbon/title", Label),
				messageLabel: at("panel/message", Label),
				btnReceive: at("panel/receive", Button),
				layout: at("panel/items/row", Layout),
			}),
			use(GrowingPanel, { panel: at("panel"), content: at("panel/message"), below: 392 }),
		],
		[
			sentence("message", { size: 29, wrap: WIDTH - 110 }),
			inset("items", { width: WIDTH - 90, height: 210, components: [use(Widget, { bottom: 156 })] }, [
				node("row", { width: WIDTH - 90 }, [
					use(Layout, { type: "grid", resize: "container", spacingX: 8, align: "center" }),
				]),
			]),
			button("receive", { lang: "rewards_receive", width: 320, components: [use(Widget, { bottom: 36 })] }),
		],
	),
);
