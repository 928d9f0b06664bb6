/*
 * Builds the ranking window as a tree of named nodes and hands UIRankActView the parts it needs.
 * Each at(...) path is resolved by node name, so renaming a node below, or moving it to another
 * parent, breaks the matching entry unless both change together. What depends on the league, the
 * clock or the player's purse is left blank here and filled by the view at run time. The tree has
 * a head, a scrolling list and a foot, and their heights hang together through the constants.
 */
import { RANK_IMAGE_URL, UIPrefabs } from "../../../core";
import { Button, Label, Layout, Sprite } from "../../../engine";
import { at, frame, type NodeSource, node, prefab, prefabRef, use } from "../../../engine/prefab";
import {
	button,
	closeButton,
	costButton,
	gamePicture,
	heading,
	iconButton,
	type Place,
	picture,
	popup,
	scrollArea,
	stretched,
} from "../../../ui/kit";
import { RANK_ITEM } from "./UIRankActItem.prefab";
import { UIRankActView } from "./UIRankActView";

const WIDTH = 720;
const HEIGHT = 1150;
/**
 * The centre of the panel is 0 and up is positive, so this is 575 - 140 = 435, which is 140 below
 * the top edge.
 */
const HEAD_Y = HEIGHT / 2 - 140;
/**
 * Counted from the bottom edge: 88 - 575 = -487. With HEAD_Y at 435 the list runs from 353 down to
 * -421, so it is 774 high and centred at -34.
 */
const FOOT_Y = 88 - HEIGHT / 2;
/** Between the two coloured parts. */
const LIST = { top: HEAD_Y - 82, bottom: FOOT_Y + 66 };
/**
 * Leagues count from 1. The frame arrays made from this start at 0, so the order must stay
 * ascending without gaps: the view takes entry league - 1.
 */
const LEAGUES = [1, 2, 3, 4, 5];

const rankFrame = (name: string) => frame(`${RANK_IMAGE_URL}/${name}`);

/**
 * A null frameName leaves the sprite empty until the view sets its frame, as happens with the
 * league's icon. The place is spread into a new object, so the caller's own is not handed on.
 */
function rankPicture(name: string, frameName: string | null, place: Place = {}): NodeSource {
	return node(name, { ...place }, [
		use(Sprite, { sizeMode: "raw", spriteFrame: frameName ? rankFrame(frameName) : null }),
	]);
}

const itemIcon = (name: string): NodeSource => gamePicture("icon", `UI/Images/Icon/Icon/${name}`);

/**
 * In the head, "time" and "over" share one spot: the pill is 200 wide around x = -104, so its left
 * edge is -204, where "over" begins. The view shows one or the other. The four entries of the foot
 * also lie side by side in one centred row, and the view switches on just those that fit the
 * moment.
 */
export default prefab(
	"Game",
	UIPrefabs.UIRankActView.url,
	popup(
		"UIRankActView",
		{ width: WIDTH, height: HEIGHT, title: "", ribbon: "gold", cross: closeButton("close") },
		[
			use(UIRankActView, {
				prefab: prefabRef(RANK_ITEM),
				content: at("panel/list/view/content"),
				titleLabel: at("panel/ribbon/title", Label),
				timeLabel: at("panel/head/time/text", Label),
				leagueIcon: at("panel/head/league", Sprite),
				leagueNameLabel: at("panel/head/name", Label),
				battleDiamondBtn: at("panel/foot/entries/diamonds", Button),
				ticketPriceLabel: at("panel/foot/entries/diamonds/cost/count", Label),
				battleAdBtn: at("panel/foot/entries/video", Button),
				adsNumLabel: at("panel/foot/entries/video/cost/count", Label),
				ticketBtn: at("panel/foot/entries/ticket", Button),
				ticketNumLabel: at("panel/foot/entries/ticket/cost/count", Label),
				settleBtn: at("panel/foot/entries/settle", Button),
				shopBtn: at("panel/head/shop", Button),
				endTip: at("panel/head/over"),
				colorTopBg: at("panel/head", Sprite),
				colorButtomBg: at("panel/foot", Sprite),
				colorTopFrames: LEAGUES.map((league) => rankFrame(`top-${league}`)),
				colorButtomFrames: LEAGUES.map((league) => rankFrame(`foot-${league}`)),
				closeBtn: at("panel/close", Button),
				btnHelper: at("panel/head/help", Button),
			}),
		],
		[
			node(
				"head",
				{ y: HEAD_Y },
				[use(Sprite, { sizeMode: "raw" })],
				[
					rankPicture("league", null, { x: -268, y: -10, scale: 1.5 }),
					heading("name", { size: 36, align: "left", x: -204, y: 12, box: [280, 46] }),
					stretched("time", "pill", { width: 200, height: 42, x: -104, y: -36 }, [
						picture("icon", "clock", { x: -92, scale: 0.72 }),
						heading("text", { size: 26, x: 12, box: [140, 36] }),
					]),
					heading("over", { lang: "rank_over", size: 28, align: "left", x: -204, y: -36, box: [330, 40] }),
					iconButton("help", "help", { x: 140, y: -12 }),
					button("shop", { lang: "rank_shop", color: "purple", size: "medium", width: 150, x: 254, y: -12 }),
				],
			),
			scrollArea(
				"list",
				{
					width: WIDTH - 40,
					height: LIST.top - LIST.bottom,
					y: (LIST.top + LIST.bottom) / 2,
					content: [
						use(Layout, { type: "vertical", resize: "container", spacingY: 3, paddingTop: 4, paddingBottom: 8 }),
					],
				},
				[],
			),
			node(
				"foot",
				{ width: WIDTH - 30, height: 118, y: FOOT_Y },
				[use(Sprite, { type: "sliced", sizeMode: "custom" })],
				[
					node(
						"entries",
						{ width: WIDTH - 60 },
						[use(Layout, { align: "center", spacingX: 24 })],
						[
							costButton("ticket", itemIcon("item_ticket"), { lang: "rank_fight" }),
							costButton("diamonds", itemIcon("item_diamond"), { lang: "rank_fight" }),
							costButton("video", picture("icon", "video"), { lang: "rank_fight", color: "yellow" }),
							button("settle", { lang: "rank_settle", color: "yellow", width: 360 }),
						],
					),
				],
			),
		],
	),
);
