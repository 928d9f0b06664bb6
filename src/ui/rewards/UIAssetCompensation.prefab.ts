import { UIPrefabs } from "../../core";
import { Button, Label, Layout } from "../../engine";
import { at, node, prefab, prefabRef, use } from "../../engine/prefab";
import { button, inset, popup, sentence } from "../kit";
import { UIAssetCompensation } from "./UIAssetCompensation";

const WIDTH = 640;
const HEIGHT = 660;

export default prefab(
	"Game",
	UIPrefabs.AssetCompensation.url,
	popup(
		"UIAssetCompensation",
		{ width: WIDTH, height: HEIGHT, title: "" },
		[
			use(UIAssetCompensation, {
				prefab: prefabRef("UI/UIPrefabs/UIAssetReceiveItem"),
				titleLabel: at("panel/ribbon/title", Label),
				messageLabel: at("panel/message", Label),
				btnReceive: at("panel/receive", Button),
				layout: at("panel/items/row", Layout),
			}),
		],
		[
			sentence("message", { size: 29, y: 150, wrap: WIDTH - 110, box: [WIDTH - 110, 200] }),
			inset("items", { width: WIDTH - 90, height: 210, y: -70 }, [
				node("row", { width: WIDTH - 90 }, [
					use(Layout, { type: "grid", resize: "container", spacingX: 8, align: "center" }),
				]),
			]),
			button("receive", { lang: "rewards_receive", width: 320, y: 84 - HEIGHT / 2 }),
		],
	),
);
