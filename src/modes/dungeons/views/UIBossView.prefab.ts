/*
 * Builds the page of dungeons, with one card for each of the entrances in a scrolling list. The
 * same array yields the cards and the entranceNodes of UIBossView, so both have the same order. A
 * card is named by the place of its dungeon and found by that name, hence no two entrances may
 * share a place. Its component is the item of the entrance, or else UIBossLevelItem, and learns
 * its mode through levelType.
 */
import { walletItems } from "../../../../content/world/items";
import { nameId } from "../../../../content/world/names";
import { ASSET_TYPE, ButtonAudio, LanguageLabel, UIPrefabs } from "../../../core";
import { Button, Label, Layout, ScrollView, Sprite, Widget } from "../../../engine";
import { at, frame, type NodeSource, node, prefab, use } from "../../../engine/prefab";
import {
	button,
	filling,
	gamePicture,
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
import { gatePicture } from "../../levels/dungeons";
import { entrances } from "../list";
import { UIBossLevelItem } from "./UIBossLevelItem";
import { UIBossView } from "./UIBossView";

/**
 * Places on a card count from its middle, so they run from -133 to 133 in height. The pills at the
 * foot stand at -82 + 3 = -79 and are 44 high: they end at -101, with 32 left below them.
 */
const CARD = { width: 710, height: 266 };
/** The middles of what one sees of the place, and of what one can do there. */
const VIEW_Y = 46;
const FOOT_Y = -82;

/**
 * Paths from the card's own node; they must match the names given in entrance() and pill(). The
 * counts lie inside keys and videos, so they vanish together with keyInfo or adInfo.
 */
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

/** Where nobody can win, the best fight shows, and no difficulty; what it pays counts from 0. */
function entrance({ mode, dungeon, picture: shown, item = UIBossLevelItem }: (typeof entrances)[number]): NodeSource {
	// A picture of its own is enough to keep the difficulty: the parade brings one, and so is
	// never endless here.
	const isEndless = !shown && !dungeon.reward;
	// The entrance's own picture goes first, then the reward's asset. Tailt is left for the
	// endless ones.
	const reward = shown ?? itemPicture(dungeon.reward?.asset ?? ASSET_TYPE.Tailt);
	// Only endless cards get a record node below, so only their component is given a path to it.
	const fields = isEndless ? { ...parts, damageRecord: at("./record", Label) } : parts;
	return stretched(dungeon.place, "panel-plain", { ...CARD, components: [use(item, { ...fields, levelType: mode })] }, [
		gamePicture("view", gatePicture(dungeon), { y: VIEW_Y }),
		heading("name", { lang: dungeon.texts.title, size: 40, align: "left", x: -322, y: 92, box: [400, 50] }),
		iconButton("help", "help", { x: 310, y: 92, scale: 0.84 }),
		pill("reward", { x: -230, y: 2, width: 180 }, itemIcon(reward)),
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
		pill("keys", { x: 32, y: FOOT_Y + 3, width: 120, zoom: 1.6 }, itemIcon()),
		pill("videos", { x: 22, y: FOOT_Y + 3, width: 150 }, picture("icon", "video", { scale: 0.72 })),
		button("enter", { lang: "dungeon_enter", size: "medium", width: 210, x: 232, y: FOOT_Y + 2 }),
		...(isEndless ? [sentence("record", { x: -334, y: FOOT_Y + 3, size: 27, align: "left", box: [290, 40] })] : []),
		lockCover(CARD),
	]);
}

/**
 * The item must be one of walletItems, since its entry there gives the picture its name.
 */
function itemPicture(item: ASSET_TYPE): string {
	return nameId("item", walletItems.find(({ id }) => id === item)!);
}

/** A number beside its icon. */
function pill(
	name: string,
	{ width, zoom = 1, ...place }: Place & { width: number; zoom?: number },
	icon: NodeSource,
): NodeSource {
	// At a width of 120 the icon stands at 8 - 60 = -52, and the box of the number is 60 wide.
	return stretched(name, "pill", { width, height: 44, ...place }, [
		node("left", { x: 8 - width / 2, scale: zoom }, [], [icon]),
		heading("count", { size: 28, x: 14, y: 1, box: [width - 60, 38] }),
	]);
}

/** The icon of an item; without one the view chooses it. */
function itemIcon(item?: string): NodeSource {
	// The key's icon is set later by showKeyIcon, which also overwrites the scale of this node.
	// That is why the zoom sits on the node around it: 30 wide at 1.6 comes out as 48.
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

/**
 * The layout makes the content as high as its cards: three of them take 3 × 266 + 2 × 12 + 6 + 18
 * = 846.
 */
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
				entranceNodes: entrances.map(({ dungeon }) => at(`body/sheet/list/view/content/${dungeon.place}`)),
			}),
		],
		[
			node("corner", { width: 64, height: 67 }, [use(Widget, { top: -33, left: 21 })], [iconButton("keys", "info")]),
			scrollArea(
				"list",
				{
					width: SHEET.width,
					height: SHEET.height - 62,
					components: [filling(62)],
					content: [
						use(Layout, { type: "vertical", resize: "container", spacingY: 12, paddingTop: 6, paddingBottom: 18 }),
					],
				},
				entrances.map(entrance),
			),
		],
	),
);
