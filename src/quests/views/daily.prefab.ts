/*
 * Declares the two prefabs of the daily quests: the row, and the window that refers to it by url
 * so that UIQuestDailyView can make as many as it needs. The list therefore starts with nothing
 * but `more` in it. The children passed to `popup` end up below its `panel` node, which is why the
 * wired paths begin there.
 */
import { UIPrefabs } from "../../core";
import { Button, Label, Layout, Widget } from "../../engine";
import { at, node, prefab, prefabRef, use } from "../../engine/prefab";
import { closeButton, MUTED, picture, popup, scrollArea, sentence } from "../../ui/kit";
import { QUEST_ROW, questRow } from "../questRow/questRow";
import { UIQuestDailyItem } from "./UIQuestDailyItem";
import { AROUND_LIST, DAILY_HEIGHT, UIQuestDailyView } from "./UIQuestDailyView";

const { QuestDailyItem, QuestDailyView } = UIPrefabs;
/**
 * The full height, which `refreshList` lowers for a short list. The margins of the list's Widget,
 * 120 above and 30 below, add up to AROUND_LIST and have to stay in step with it.
 */
const PANEL = { width: 700, height: DAILY_HEIGHT };

/**
 * The content's Layout sizes itself to its children, and the window takes its height from that:
 * two rows of 136 and `more` with 80 make 352, gaps and padding add 36, so the panel becomes 538.
 */
export default [
	prefab("Game", QuestDailyItem.url, questRow("UIDailyQuestItem", UIQuestDailyItem)),
	prefab(
		"Game",
		QuestDailyView.url,
		popup(
			"UIDailyQuestView",
			{ ...PANEL, title: "daily_title", cross: closeButton("close") },
			[
				use(UIQuestDailyView, {
					panel: at("panel"),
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
						width: QUEST_ROW.width + 10,
						height: PANEL.height - AROUND_LIST,
						components: [use(Widget, { top: AROUND_LIST - 30, bottom: 30 })],
						content: [
							use(Layout, { type: "vertical", spacingY: 8, paddingTop: 4, paddingBottom: 16, resize: "container" }),
						],
					},
					[
						node(
							"more",
							{ height: 80 },
							[],
							[sentence("text", { lang: "daily_more", size: 24, color: MUTED, wrap: QUEST_ROW.width - 80 })],
						),
					],
				),
			],
		),
	),
];
