/*
 * Describes the mine's menu page as data: a foot picture and a scrolling column of doors, each
 * leading to one part of the mine. Every door is put together by the same function, which adds
 * counters, badges and a boarded lock where they are asked for. The component on the root gets its
 * buttons and labels by path, so a node's name and the paths that run through it have to change
 * together.
 */
import { ButtonAudio, RED_DOT, UIPrefabs, UNLOCKSYS_ID } from "../../core";
import { BlockInputEvents, Button, Label, Layout, ScrollView, Sprite, Widget } from "../../engine";
import { at, type ComponentSource, frame, type NodeSource, node, prefab, use } from "../../engine/prefab";
import { badge, filling, heading, menuPage, picture, SHEET, scrollArea, stretched } from "../../ui/kit";
import { MineAlchemyItem } from "./MineAlchemyItem";
import { MineDoorLock } from "./MineDoorLock";
import { UIMineView } from "./UIMineView";

/**
 * Given to the door and to its lock alike, so that the boards cover the whole entry.
 */
const DOOR = { width: 690, height: 172 };
/** Where the words stand, beside the picture. */
const WORDS = { x: 178, width: 280 };
/**
 * The door "dig" asks for `door_dig` here, which gives UI/Images/MineView/door_dig.
 */
const image = (name: string) => frame(`UI/Images/MineView/${name}`);
/**
 * Path from the page's root to the node that holds the doors; a door's name follows it, as in
 * `${DOORS}/dig`.
 */
const DOORS = "body/sheet/doors/view/content";

/**
 * Everything may be left out: a bare `door(name)` is a picture with two texts that can be pressed.
 */
interface DoorOptions {
	/**
	 * Added after the sprite, the button and its sound, which each door has.
	 */
	components?: ComponentSource[];
	/**
	 * Drawn over the words and the counters, but under the lock.
	 */
	children?: NodeSource[];
	/** Counters under the words. */
	stocks?: NodeSource[];
	/** A lock lies over it until its system opens. */
	isLocked?: boolean;
}

/** An entry; its name is that of its picture and of its texts. */
function door(name: string, { components = [], children = [], stocks = [], isLocked }: DoorOptions = {}): NodeSource {
	// Counters push the words up by 22: the title goes from 24 to 46 and the description from −24
	// to −2. Its box then ends at −19, just clear of the counters, whose upper edge is at −22.
	const y = stocks.length ? 22 : 0;
	// The lock comes last so that it covers words, counters and badges. `isLocked` only adds the
	// node; showing and hiding it is left to a component on the door.
	return node(
		name,
		DOOR,
		[
			use(Sprite, { sizeMode: "raw", spriteFrame: image(`door_${name}`) }),
			use(Button),
			use(ButtonAudio),
			...components,
		],
		[
			heading("title", { lang: `mine_${name}`, size: 44, x: WORDS.x, y: y + 24, box: [WORDS.width, 56] }),
			heading("desc", { lang: `mine_${name}_desc`, size: 23, x: WORDS.x, y: y - 24, box: [WORDS.width, 34] }),
			...stocks,
			...children,
			...(isLocked ? [lock(name)] : []),
		],
	);
}

/** Boarded up: only the name is to be read, and what the door waits for. */
function lock(name: string): NodeSource {
	// BlockInputEvents keeps a touch on the boards from reaching the door's button while the lock
	// is active. "lockTip" has no text key, so its words have to be set at run time.
	return node(
		"lock",
		DOOR,
		[use(Sprite, { sizeMode: "raw", spriteFrame: image("door_boards") }), use(BlockInputEvents)],
		[
			picture("icon", "lock", { x: -200, scale: 1.7 }),
			heading("title", { lang: `mine_${name}`, size: 42, x: 50, y: 30, box: [420, 54] }),
			heading("lockTip", { size: 25, x: 50, y: -26, color: "#FFE45C", box: [420, 34] }),
		],
	);
}

/** How much there is of something, beside its picture. */
function stock(name: string, icon: string, x: number): NodeSource {
	// The number is found at `<door>/<name>/amount`, so `name` is part of the paths that the
	// components use. The icon has a fixed size of 54, whatever the size of its picture.
	return stretched(name, "pill", { x, y: -43, width: 138, height: 42 }, [
		node("icon", { x: -58, y: 1, width: 54, height: 54 }, [
			use(Sprite, { sizeMode: "custom", spriteFrame: frame(`UI/Images/Icon/Icon/${icon}`) }),
		]),
		heading("amount", { x: 14, size: 26, box: [88, 36] }),
	]);
}

/**
 * The 62 taken off the scroll area's height is the same 62 that `filling` gets, so change both
 * together. The layout sizes the content by its doors: five of 172, four gaps of 14 and 38 of
 * padding make 954. Paths with "./" start at the component's own node, the others at the page's
 * root.
 */
export default prefab(
	"Game",
	UIPrefabs.PageMine.url,
	menuPage(
		"UIMinePageView",
		{ title: "mine_title", color: "#6A4AB0" },
		[
			use(UIMineView, {
				scrollView: at("body/sheet/doors", ScrollView),
				btnMine: at(`${DOORS}/dig`, Button),
				btnResearch: at(`${DOORS}/research`, Button),
				btnTeasure: at(`${DOORS}/treasure`, Button),
				btnRob: at(`${DOORS}/plunder`, Button),
				btnAlchemy: at(`${DOORS}/alchemy`, Button),
				btnClose: at("body/top/close", Button),
				mineCubeCount: at(`${DOORS}/dig/cubes/amount`, Label),
				pickaxCubeCount: at(`${DOORS}/dig/pickaxes/amount`, Label),
			}),
		],
		[
			node("foot", {}, [use(Sprite, { sizeMode: "raw", spriteFrame: image("foot") }), use(Widget, { bottom: 0 })]),
			scrollArea(
				"doors",
				{
					width: SHEET.width,
					height: SHEET.height - 62,
					components: [filling(62)],
					content: [
						use(Layout, {
							type: "vertical",
							resize: "container",
							align: "center",
							spacingY: 14,
							paddingTop: 14,
							paddingBottom: 24,
						}),
					],
				},
				[
					door("dig", {
						stocks: [stock("pickaxes", "item_pickaxe", 106), stock("cubes", "item_cube", 258)],
						children: [badge("badge", RED_DOT.FullPickaxes, { x: 328, y: 68 })],
					}),
					door("research", { children: [badge("badge", RED_DOT.MineResearchCnt, { x: 328, y: 68 })] }),
					door("plunder", {
						components: [use(MineDoorLock, { system: UNLOCKSYS_ID.Rob })],
						children: [
							picture("redpoint", "badge", { x: 328, y: 68, active: false }),
							badge("badge", RED_DOT.Island, { x: 328, y: 68 }),
						],
						isLocked: true,
					}),
					door("treasure", {
						components: [use(MineDoorLock, { system: UNLOCKSYS_ID.Rob })],
						children: [badge("badge", RED_DOT.Treasures, { x: 328, y: 68 })],
						isLocked: true,
					}),
					door("alchemy", {
						components: [use(MineAlchemyItem, { coinNumLabel: at("./tincture/amount", Label) })],
						stocks: [stock("tincture", "item_tincture", WORDS.x)],
						children: [badge("badge", RED_DOT.Alchemy, { x: 328, y: 68 })],
						isLocked: true,
					}),
				],
			),
		],
	),
);
