/*
 * Builds the nodes of one building on the island: house, effects, level sign, lock and the bubble
 * above. `buildingSite` joins the parts and binds them to `UIRobBuildItem`, while the helpers
 * below make one part each. A helper takes the name of its node as a parameter, and this name has
 * to match the paths in the binding. Nodes for different states lie on the same spot, and the
 * component decides which of them show.
 */
import { ButtonAudio, ROB_IMAGE_URL, SPINE_DATA_PATH } from "../../core";
import { Button, Label, Skeleton, Sprite } from "../../engine";
import { at, frame, type NodeSource, node, skeleton, use } from "../../engine/prefab";
import { UIIcon } from "../../ui";
import { gamePicture, heading, type Place, picture } from "../../ui/kit";
import { CoinHop } from "./CoinHop";
import { iconPlace } from "./iconPlace";
import { landPicture } from "./landPicture";
import { levelPlate, plateFields } from "./levelPlate";
import { UIRobBuildItem } from "./UIRobBuildItem";

/** From a building's foot to the middle of its picture, and how large it stands on the island. */
const MIDDLE = 142;
/**
 * Scales the body inside the button and not the button itself, so the area for taps keeps its
 * size.
 */
const SIZE = 0.92;
/**
 * Area for taps above the foot. The lock takes it as it is; the house adds `SIGN` below.
 */
const HOUSE = { width: 290, height: 270 };
/** How far the sign with the level reaches below the foot: who taps it means the building. */
const SIGN = 42;
/**
 * The button sits on the node around all looks of the bubble, so this area holds for each of them.
 */
const BUBBLE = { width: 130, height: 150 };

export interface SiteOptions {
	id: number;
	/** Name of its pictures. */
	icon: string;
	x: number;
	y: number;
}

/** A place on the island with its building; 0,0 is the building's foot. */
export function buildingSite({ id, icon, x, y }: SiteOptions): NodeSource {
	// The outer node gives the place and carries the id in its name, `site7` for 7. Inside `item`
	// the order runs from back to front: the glow lies behind the house, the level sign before it,
	// and the hopping coins on top.
	return node(
		`site${id}`,
		{ x, y },
		[],
		[
			node(
				"item",
				{},
				[
					use(UIRobBuildItem, {
						buildingId: id,
						addBtn: at("./add", Button),
						buildBtn: at("./house", Button),
						buildIcon: at("./house/body/breath/icon", Sprite),
						lightsNode: at("./house/body/breath/lights"),
						selectedNode: at("./selected"),
						emptyNode: at("./add/empty"),
						hammerNode: at("./add/empty/build"),
						heroNode: at("./add/empty/add"),
						circleNode: at("./add/circle"),
						completeNode: at("./add/complete"),
						circleSprite: at("./add/circle/ring", Sprite),
						coinIcons: [
							at("./add/circle/money", UIIcon),
							at("./add/complete/money", UIIcon),
							at("./hop/money", UIIcon),
						],
						coinLabels: [at("./add/circle/coinNum", Label), at("./add/complete/coinNum", Label)],
						addNode: at("./add"),
						skinNode: at("./add/complete/rays"),
						lvNode: at("./lv"),
						...plateFields("./lv"),
						dotNode: at("./dot"),
						lockNode: at("./lock"),
						unlockTipLabel: at("./lock/tip", Label),
						levelUpAni: at("./levelUp", Skeleton),
						buildEffectNode: at("./effect"),
						coinHop: at("./hop", CoinHop),
					}),
				],
				[
					picture("selected", "glow", { y: 60, scale: 4.4, color: "#FFF6C2", opacity: 190, active: false }),
					house(icon),
					effect("effect", "develop", "develop1"),
					effect("levelUp", "level_up"),
					levelPlate("lv", { y: -16 }),
					picture("dot", "badge", { x: 50, y: 4 }),
					lock("lock"),
					bubbles("add"),
					node(
						"hop",
						{},
						[use(CoinHop, { label: at("./amount", Label) })],
						[iconPlace("money", 64), heading("amount", { x: 36, size: 44, align: "left" })],
					),
				],
			),
		],
	);
}

/**
 * The plain picture and its `_lit` twin lie on each other, and the twin starts hidden; lighting
 * the house means switching one node on. The button's target is `body`, so both pictures follow
 * what the button does to it.
 */
function house(icon: string): NodeSource {
	// `y` stands after the spread and wins over a height in `place`, which keeps the layers in
	// line.
	const layer = (name: string, pictureName: string, place: Place = {}) =>
		gamePicture(name, `${ROB_IMAGE_URL}/${pictureName}`, { ...place, y: MIDDLE });
	// The anchor holds the foot at 0,0 while the area reaches below it: 42 / 312 is about 0.135,
	// leaving 42 under the foot and 270 above.
	return node(
		"house",
		{ width: HOUSE.width, height: HOUSE.height + SIGN, anchorY: SIGN / (HOUSE.height + SIGN) },
		[use(Button, { target: at("./body") }), use(ButtonAudio)],
		[
			node(
				"body",
				{ scale: SIZE },
				[],
				[node("breath", {}, [], [layer("icon", icon), layer("lights", `${icon}_lit`, { active: false })])],
			),
		],
	);
}

/** `clip` plays all the time. */
function effect(name: string, effects: string, clip = ""): NodeSource {
	// An effect with a clip, such as `develop`, stands at scale 1. `level_up` has none, stands at
	// 1.7 and shows nothing until a clip is played on it.
	const skeletonData = skeleton(`${SPINE_DATA_PATH}/${effects}`, "Game");
	return node(name, { scale: clip ? 1 : 1.7 }, [use(Skeleton, { skeletonData, clip })]);
}

/**
 * Comes after the house among the children and has the same width and height above the foot, so
 * while it is active, taps on the picture reach the lock first.
 */
function lock(name: string): NodeSource {
	return node(
		name,
		{ ...HOUSE, anchorY: 0, active: false },
		[use(Button), use(ButtonAudio)],
		[picture("lock", "lock", { y: 150, scale: 1.5 }), heading("tip", { y: 60, size: 34, box: [330, 48] })],
	);
}

/** What hangs over a building: what it earns, or what it waits for. */
function bubbles(name: string): NodeSource {
	// `circle` and `complete` each have a label of this name, and the binding lists both in
	// `coinLabels`. The ring in `circle` begins with a `fillRange` of 0, that is, empty.
	const number = (y: number) => heading("coinNum", { size: 42, y, box: [150, 50] });
	return node(
		name,
		{ ...BUBBLE, y: 338 },
		[use(Button), use(ButtonAudio)],
		[
			node(
				"empty",
				{},
				[],
				[
					landPicture("bubble", "bubble"),
					landPicture("build", "hammer", { y: 8 }),
					node("add", { y: 8 }, [], [picture("plus", "plus", { scale: 1.7 })]),
				],
			),
			node(
				"circle",
				{},
				[],
				[
					landPicture("bubble", "bubble"),
					node("ring", { y: 7 }, [
						use(Sprite, {
							type: "filled",
							fillType: "radial",
							fillStart: 0.25,
							fillRange: 0,
							spriteFrame: frame("UI/Images/Land/ring", "Game"),
						}),
					]),
					iconPlace("money", 62, { y: 8 }),
					number(-44),
				],
			),
			node(
				"complete",
				{},
				[],
				[
					picture("rays", "rays", { scale: 0.95, color: "#FFE27A", opacity: 210, y: 7 }),
					landPicture("bubble", "bubble-full"),
					iconPlace("money", 76, { y: 8 }),
					number(-44),
				],
			),
		],
	);
}
