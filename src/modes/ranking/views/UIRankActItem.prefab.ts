/*
 * Builds the node tree of one row in the ranking list and wires its parts to the UIRankActItem
 * component. The tree fixes positions and sizes; the component fills in texts, most pictures and
 * colours when it is given a player.
 */
import { ButtonAudio, RANK_IMAGE_URL } from "../../../core";
import { Button, Label, Sprite } from "../../../engine";
import { at, frame, type NodeSource, node, prefab, use } from "../../../engine/prefab";
import { heading, type Place, sentence } from "../../../ui/kit";
import { UIRankActItem } from "./UIRankActItem";

/** The prefab of a place in the ranking. */
export const RANK_ITEM = "UI/UIPrefabs/RankAct/UIRankActItem";
const ITEM = { width: 680, height: 78 };

/**
 * Turns a bare picture name into a frame in the ranking's image folder.
 */
const rankFrame = (name: string) => frame(`${RANK_IMAGE_URL}/${name}`);

/**
 * Without a frame name the sprite starts empty, for the component to fill.
 */
function rankPicture(name: string, place: Place, frameName?: string): NodeSource {
	return node(name, { ...place }, [
		use(Sprite, { sizeMode: "raw", spriteFrame: frameName ? rankFrame(frameName) : null }),
	]);
}

/**
 * The paths given to at() must match the node names below, and an empty path means the row itself.
 * The component picks frames by index, so their order matters: "row-me" must stay fifth, and the
 * moves must follow RANK_UP_TYPE from Up.
 */
export default prefab(
	"Game",
	RANK_ITEM,
	node(
		"UIRankActItem",
		ITEM,
		[
			use(Sprite, { type: "sliced", sizeMode: "custom" }),
			use(UIRankActItem, {
				rankIndexLabel: at("rosette/place", Label),
				rankNameLabel: at("name", Label),
				rankPointLabel: at("points", Label),
				upRankSprite: at("move", Sprite),
				rankTypeSprite: at("league", Sprite),
				rankBgSprite: at("", Sprite),
				rankRewardSprite: at("present/box", Sprite),
				rankIndexSprite: at("rosette/face", Sprite),
				rankRewardBtn: at("present", Button),
				rankIndexFrames: ["place-1", "place-2", "place-3", "place-other"].map(rankFrame),
				rankBgFrames: ["row-1", "row-2", "row-3", "row-other", "row-me"].map(rankFrame),
				rankBoxFrames: ["box-1", "box-2", "box-3"].map(rankFrame),
				upRankFrames: ["move-1", "move-2", "move-3"].map(rankFrame),
			}),
		],
		[
			node(
				"rosette",
				{ x: -300, y: 2 },
				[],
				[rankPicture("face", {}), heading("place", { size: 30, y: 2, box: [44, 36] })],
			),
			sentence("name", { size: 28, align: "left", x: -256, y: 2, box: [262, 40] }),
			rankPicture("applause", { x: 32, y: 2, scale: 0.56 }, "applause"),
			heading("points", { size: 28, align: "left", x: 56, y: 2, box: [92, 36] }),
			node(
				"present",
				{ x: 186, y: 2, width: 72, height: 72 },
				[use(Button), use(ButtonAudio)],
				[rankPicture("box", { scale: 0.9 })],
			),
			rankPicture("move", { x: 248, y: 2, scale: 0.8 }),
			rankPicture("league", { x: 298, y: 2, scale: 0.78 }),
		],
	),
);
