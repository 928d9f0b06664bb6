import { UIPrefabs } from "../../core";
import { Button, Label, Sprite, ToggleGroup } from "../../engine";
import { at, frame, node, prefab, use } from "../../engine/prefab";
import { button, closingCross, costButton, GAIN, heading, INK, popup, row, sentence, stretched } from "../../ui/kit";
import { UIRelicDetailToggle } from "./collectibles";
import { balance, inRow, itemToggle, itemToggleFields } from "./furniture";
import { UIRelicDetailView } from "./UIRelicDetailView";

const HEIGHT = 844;
const WIDTH = 620;
const OF_A_KIND = 4;
const TEXT_X = 184 - WIDTH / 2;

export default prefab(
	"Game",
	UIPrefabs.RelicDetailView.url,
	popup(
		"UIRelicDetailView",
		{ width: 690, height: HEIGHT, title: "" },
		[
			use(UIRelicDetailView, {
				titleLabel: at("panel/ribbon/title", Label),
				forkCountLabel: at("panel/forks/amount", Label),
				iconSprite: at("panel/relic/tile/icon", Sprite),
				levelLabel: at("panel/relic/level/text", Label),
				nameLabel: at("panel/relic/name", Label),
				descLabel: at("panel/relic/desc", Label),
				ownedPropLabel: at("panel/owned/props", Label),
				ownedValueLabel: at("panel/owned/value", Label),
				priceLabel: at("panel/enhance/cost/count", Label),
				btnEnhance: at("panel/enhance", Button),
				btnEquip: at("panel/equip", Button),
				equipStatusLabel: at("panel/equip/label", Label),
			}),
		],
		[
			balance("forks", "item_fork", { x: 226, y: HEIGHT / 2 - 92, width: 170 }),
			node(
				"choices",
				{ y: HEIGHT / 2 - 186 },
				[use(ToggleGroup)],
				Array.from({ length: OF_A_KIND }, (_, index) =>
					itemToggle(`relic${index}`, use(UIRelicDetailToggle, itemToggleFields), {
						x: inRow(index, OF_A_KIND, 148),
					}),
				),
			),
			row("relic", { y: 22, width: WIDTH, height: 262 }, [
				stretched("tile", "cell-gold", { x: 94 - WIDTH / 2, y: 34, width: 150, height: 150 }, [
					node("icon", { y: 4, width: 116, height: 116 }, [use(Sprite, { sizeMode: "custom" })]),
				]),
				stretched("level", "tag", { x: 94 - WIDTH / 2, y: -76, width: 130, height: 38, color: INK }, [
					heading("text", { size: 25, box: [114, 32] }),
				]),
				sentence("name", { x: TEXT_X, y: 90, size: 36, align: "left", box: [420, 46] }),
				node("desc", { x: TEXT_X, y: 62, anchorX: 0, anchorY: 1, color: "#8A6B78" }, [
					use(Label, { face: "text", fontSize: 27, align: "left", wrapWidth: 412, lineHeight: 33 }),
				]),
			]),
			row("owned", { y: -174, width: WIDTH, height: 104 }, [
				sentence("title", { lang: "relic_owned", x: 26 - WIDTH / 2, y: 24, size: 23, align: "left", color: "#8A6B78" }),
				sentence("props", { x: 26 - WIDTH / 2, y: -12, size: 30, align: "left", box: [430, 40] }),
				heading("value", { x: WIDTH / 2 - 26, y: 2, size: 40, align: "right", color: GAIN, box: [150, 50] }),
			]),
			costButton(
				"enhance",
				node("icon", { width: 64, height: 64 }, [
					use(Sprite, { sizeMode: "custom", spriteFrame: frame("UI/Images/Icon/Icon/item_fork") }),
				]),
				{ x: -146, y: 78 - HEIGHT / 2, width: 330, lang: "title_enhance" },
			),
			button("equip", { x: 174, y: 78 - HEIGHT / 2, width: 260, color: "yellow", text: " " }),
			closingCross("close", { x: 322, y: HEIGHT / 2 - 12 }),
		],
	),
);
