import { ButtonAudio, GAME_LEVEL_TYPE, LanguageLabel, UIPrefabs } from "../../../core";
import { Button, Label, Layout, ScrollView, Sprite, Widget } from "../../../engine";
import { at, type ComponentSource, frame, type NodeSource, node, prefab, use } from "../../../engine/prefab";
import {
	button,
	filling,
	heading,
	iconButton,
	lockCover,
	menuPage,
	type Place,
	picture,
	SHEET,
	scrollArea,
	sentence,
	stretched,
} from "../../../ui/kit";
import { UILegionRushLevelItem } from "../../legion/views/UILegionRushLevelItem";
import { modeTexts } from "../modeTexts";
import { UIBossRushLevelItem, UICaveRushtem, UIDwarvenKingRushLevelItem, UIGoldRushLevelItem } from "./entries";
import { UIBossView } from "./UIBossView";

const CARD = { width: 710, height: 266 };
/** The middles of what one sees of the place, and of what one can do there. */
const VIEW_Y = 46;
const FOOT_Y = -82;
const { BossRush, GoldRush, DwarvenKing, CaveRush, LegionRush } = GAME_LEVEL_TYPE;

const parts = {
	rewardLabel: at("./reward/count", Label),
	difficultyLabel: at("./difficulty", LanguageLabel),
	keyCount: at("./keys/count", Label),
	keyIcon: at("./keys/left/icon", Sprite),
	btnAdd: at("./harder", Button),
	btnSub: at("./easier", Button),
	btnEnter: at("./enter", Button),
	btnHelper: at("./help", Button),
	keyInfo: at("./keys"),
	adInfo: at("./videos"),
	adCount: at("./videos/count", Label),
};

interface Entrance {
	readonly mode: GAME_LEVEL_TYPE;
	/** Icon of what a win pays. Without one there is no winning: the best fight shows, and no difficulty. */
	readonly reward?: string;
	readonly item: ComponentSource;
}

function entrance(name: string, { mode, reward, item }: Entrance): NodeSource {
	const isEndless = !reward;
	const { title, gate } = modeTexts[mode]!;
	return stretched(name, "panel-plain", { ...CARD, components: [item] }, [
		node("view", { y: VIEW_Y }, [use(Sprite, { sizeMode: "raw", spriteFrame: frame(gate) })]),
		heading("name", { lang: title, size: 40, align: "left", x: -322, y: 92, box: [400, 50] }),
		iconButton("help", "help", { x: 310, y: 92, scale: 0.84 }),
		pill("reward", { x: -230, y: 2, width: 180, active: !isEndless }, itemIcon(reward)),
		arrow("easier", "arrow-left", -316),
		sentence("difficulty", {
			x: -212,
			y: FOOT_Y + 3,
			active: !isEndless,
			size: 29,
			box: [150, 40],
			components: [use(LanguageLabel, { dataID: "dungeon_difficulty" })],
		}),
		arrow("harder", "arrow-right", -108),
		pill("keys", { x: 32, y: FOOT_Y + 3, width: 120 }, itemIcon()),
		pill("videos", { x: 22, y: FOOT_Y + 3, width: 150 }, picture("icon", "video", { scale: 0.72 })),
		button("enter", { lang: "dungeon_enter", size: "medium", width: 210, x: 232, y: FOOT_Y + 2 }),
		...(isEndless ? [sentence("record", { x: -334, y: FOOT_Y + 3, size: 27, align: "left", box: [290, 40] })] : []),
		lockCover(CARD),
	]);
}

/** A number beside its icon. */
function pill(name: string, { width, ...place }: Place & { width: number }, icon: NodeSource): NodeSource {
	return stretched(name, "pill", { width, height: 44, ...place }, [
		node("left", { x: 8 - width / 2 }, [], [icon]),
		heading("count", { size: 28, x: 14, y: 1, box: [width - 60, 38] }),
	]);
}

/** The icon of an item; without one the view chooses it. */
function itemIcon(item?: string): NodeSource {
	const spriteFrame = item ? frame(`UI/Images/Icon/Icon/${item}`) : null;
	return node("icon", { scale: 0.75 }, [use(Sprite, { sizeMode: "raw", spriteFrame })]);
}

function arrow(name: string, frameName: string, x: number): NodeSource {
	return node(
		name,
		{ x, y: FOOT_Y + 3, width: 60, height: 70 },
		[use(Button, { target: at("./face") }), use(ButtonAudio)],
		[picture("face", frameName)],
	);
}

export default prefab(
	"Game",
	UIPrefabs.PageBoss.url,
	menuPage(
		"UIBossView",
		{ title: "dungeon_title", color: "#B8567E" },
		[
			use(UIBossView, {
				btnClose: at("body/top/close", Button),
				btnHelper: at("body/sheet/corner/keys", Button),
				bossScrollView: at("body/sheet/list", ScrollView),
				goldRushNode: at("body/sheet/list/view/content/gold"),
				bossRushNode: at("body/sheet/list/view/content/boss"),
				dwarvenKingNode: at("body/sheet/list/view/content/king"),
				relicesNode: at("body/sheet/list/view/content/cave"),
				LegionRushNode: at("body/sheet/list/view/content/parade"),
			}),
		],
		[
			node("corner", { width: 64, height: 67 }, [use(Widget, { top: -33, left: 21 })], [iconButton("keys", "info")]),
			scrollArea(
				"list",
				{
					...{ width: SHEET.width, height: SHEET.height - 62, components: [filling(62)] },
					content: [
						use(Layout, { type: "vertical", resize: "container", spacingY: 12, paddingTop: 6, paddingBottom: 18 }),
					],
				},
				[
					entrance("boss", {
						...{ mode: BossRush, reward: "item_diamond" },
						item: use(UIBossRushLevelItem, parts),
					}),
					entrance("gold", {
						...{ mode: GoldRush, reward: "item_coin" },
						item: use(UIGoldRushLevelItem, parts),
					}),
					entrance("king", {
						...{ mode: DwarvenKing },
						item: use(UIDwarvenKingRushLevelItem, { ...parts, damageRecord: at("./record", Label) }),
					}),
					entrance("cave", {
						...{ mode: CaveRush, reward: "item_fork" },
						item: use(UICaveRushtem, parts),
					}),
					entrance("parade", {
						...{ mode: LegionRush, reward: "ring_matchring" },
						item: use(UILegionRushLevelItem, parts),
					}),
				],
			),
		],
	),
);
