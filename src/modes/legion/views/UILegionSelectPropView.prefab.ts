/*
 * Lays out the popup in which a gift is chosen before a wave: the bar of waves, the present ring,
 * the list of gifts and three buttons at the foot. The gifts themselves are not here;
 * UILegionSelectPropView makes them from `propListItem` and then lets `fitLines` stretch the
 * panel. The whole ring box is a button as well as its info icon, and both are handed to the view.
 */
import { UIPrefabs } from "../../../core";
import { Button, Label, Layout, Sprite, ToggleGroup } from "../../../engine";
import { at, node, prefab, prefabRef, use } from "../../../engine/prefab";
import { HidesLast, UIGradeLabel } from "../../../ui";
import { button, INK, iconButton, inset, picture, popup, sentence, videoButton } from "../../../ui/kit";
import { LogionSelectWeakGuide } from "./LogionSelectWeakGuide";
import { UILegionProgressView } from "./UILegionProgressView";
import { GIFT_GAP, UILegionSelectPropView } from "./UILegionSelectPropView";
import { waveProgress } from "./waveProgress";

/**
 * Only the height to begin with, as the view changes it to suit its gifts. Places count from the
 * middle: the buttons stand at 78 - 565 = -487, which is 78 above the lower edge.
 */
const HEIGHT = 1130;

/**
 * The gifts hang from their upper edge (`anchorY` 1) at 258 and reach down to 258 - 650 = -392.
 * `fitLines` relies on that anchor: with another one, a new height would also move the upper edge.
 */
export default prefab(
	"Game",
	UIPrefabs.LegionSelectPropView.url,
	popup(
		"UILegionSelectPropView",
		{ width: 710, height: HEIGHT, title: "legion_choose", ribbon: "gold" },
		[
			use(UILegionSelectPropView, {
				qualityLabel: at("panel/ring/grade", UIGradeLabel),
				ringIcon: at("panel/ring/icon", Sprite),
				ringBg: at("panel/ring/light", Sprite),
				propListItem: prefabRef("UI/UIPrefabs/LegionRush/UILegionPropItem"),
				content: at("panel/gifts"),
				tipBtn: at("panel/ring/info", Button),
				tipBtnBg: at("panel/ring", Button),
				enterBtn: at("panel/enter", Button),
				exitBtn: at("panel/exit", Button),
				refreshBtn: at("panel/refresh", Button),
				progressItem: at("panel/waves", UILegionProgressView),
				legionRewardGuide: at("panel/hint", LogionSelectWeakGuide),
			}),
			use(HidesLast),
		],
		[
			waveProgress("waves", HEIGHT / 2 - 96),
			inset("ring", { y: HEIGHT / 2 - 204, width: 630, height: 104, components: [use(Button)] }, [
				picture("light", "glow", { x: -256, scale: 0.7 }),
				node("icon", { x: -256, width: 78, height: 78 }, [use(Sprite, { sizeMode: "custom" })]),
				node("grade", { x: -222, y: -24 }, [use(Label, { fontSize: 36, outline: INK }), use(UIGradeLabel)]),
				sentence("text", { lang: "legion_ring", x: -186, size: 25, align: "left", wrap: 410 }),
				iconButton("info", "info", { x: 272 }),
			]),
			node("gifts", { y: 258, anchorY: 1, width: 630, height: 650 }, [
				use(ToggleGroup),
				use(Layout, { type: "vertical", spacingY: GIFT_GAP }),
			]),
			// On the picture of the first gift, clear of its words.
			node(
				"hint",
				{ x: -216, y: 140 },
				[use(LogionSelectWeakGuide, { finger: at("./finger") })],
				[picture("finger", "finger")],
			),
			button("exit", { x: -232, y: 78 - HEIGHT / 2, width: 180, size: "medium", color: "grey", lang: "legion_leave" }),
			videoButton("refresh", { x: -14, y: 78 - HEIGHT / 2, width: 220, size: "medium", lang: "legion_others" }),
			button("enter", { x: 218, y: 78 - HEIGHT / 2, width: 210, size: "medium", lang: "legion_march" }),
		],
	),
);
