import { UIPrefabs } from "../../core";
import { Button, Label, Layout, ProgressBar, Sprite } from "../../engine";
import { at, type NodeSource, node, prefab, prefabRef, use } from "../../engine/prefab";
import { UIIcon } from "../../ui";
import {
	bar,
	button,
	closeButton,
	heading,
	kitFrame,
	MUTED,
	picture,
	popup,
	row,
	scrollArea,
	sentence,
	stretched,
} from "../../ui/kit";
import { UIQuestDailyItem } from "./UIQuestDailyItem";
import { UIQuestDailyView } from "./UIQuestDailyView";

const { QuestDailyItem, QuestDailyView } = UIPrefabs;
const PANEL = { width: 700, height: 900 };
const ITEM = { width: 636, height: 136 };
const TILE = 96;
const TEXT_X = 130 - ITEM.width / 2;
const TEXT_WIDTH = 316;
const BUTTON = { width: 158, size: "small" } as const;

function item(): NodeSource {
	return row(
		"UIDailyQuestItem",
		{
			...ITEM,
			components: [
				use(UIQuestDailyItem, {
					titleLabel: at("title", Label),
					rewardIcon: at("tile/icon", Sprite),
					rewardCntLabel: at("tile/count", Label),
					progressBar: at("progress", ProgressBar),
					progressText: at("progress/text", Label),
					barCompleteSpriteFrame: kitFrame("bar-green"),
					btnAd: at("buttons/video", Button),
					btnReceived: at("buttons/claim", Button),
					statusLabel: at("buttons/claim/label", Label),
					completeNode: at("tile/done"),
					redDot: at("dot"),
					faces: [kitFrame("row"), kitFrame("row-own"), kitFrame("row-done")],
				}),
			],
		},
		[
			stretched("tile", "cell-gold", { x: 66 - ITEM.width / 2, y: 3, width: TILE, height: TILE }, [
				node("icon", { y: 8, width: 66, height: 66 }, [use(Sprite, { sizeMode: "custom" }), use(UIIcon)]),
				heading("count", { y: 20 - TILE / 2, size: 26, box: [TILE - 8, 32] }),
				picture("done", "done", { x: 38, y: 36, active: false }),
			]),
			node("title", { x: TEXT_X, y: 27, anchorX: 0, color: "#4A2C5E" }, [
				use(Label, { face: "text", fontSize: 26, align: "left", lineHeight: 30 }),
			]),
			bar("progress", { x: TEXT_X + TEXT_WIDTH / 2, y: -32, width: TEXT_WIDTH, color: "yellow", trough: "light" }, [
				heading("text", { size: 22, y: 1 }),
			]),
			node(
				"buttons",
				{ x: ITEM.width / 2 - 96, y: 3, width: BUTTON.width, height: ITEM.height - 10 },
				[use(Layout, { type: "vertical", spacingY: 2, align: "center" })],
				[
					button("video", { ...BUTTON, color: "yellow", icon: "video", lang: "daily_watch" }),
					button("claim", { ...BUTTON, color: "green" }),
				],
			),
			picture("dot", "badge", { x: ITEM.width / 2 - 20, y: 36, scale: 1, active: false }),
		],
	);
}

export default [
	prefab("Game", QuestDailyItem.url, item()),
	prefab(
		"Game",
		QuestDailyView.url,
		popup(
			"UIDailyQuestView",
			{ ...PANEL, title: "daily_title" },
			[
				use(UIQuestDailyView, {
					content: at("panel/list/view/content", Layout),
					more: at("panel/list/view/content/more"),
					itemPrefab: prefabRef(QuestDailyItem.url),
					cdLabel: at("panel/rest/time", Label),
					btnClose: at("panel/close", Button),
				}),
			],
			[
				node(
					"rest",
					{ y: PANEL.height / 2 - 86, height: 40 },
					[use(Layout, { spacingX: 10, resize: "container" })],
					[
						picture("clock", "clock", { scale: 0.7 }),
						sentence("text", { lang: "daily_rest", size: 25, color: MUTED }),
						sentence("time", { size: 27, text: "00:00:00" }),
					],
				),
				scrollArea(
					"list",
					{
						...{ width: ITEM.width + 10, height: PANEL.height - 150, y: -44 },
						content: [
							use(Layout, { type: "vertical", spacingY: 8, paddingTop: 4, paddingBottom: 16, resize: "container" }),
						],
					},
					[
						node(
							"more",
							{ height: 80 },
							[],
							[sentence("text", { lang: "daily_more", size: 24, color: MUTED, wrap: ITEM.width - 80 })],
						),
					],
				),
				closeButton("close", { x: PANEL.width / 2 - 24, y: PANEL.height / 2 - 12 }),
			],
		),
	),
];
