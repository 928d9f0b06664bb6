/*
 * Builds the window that tells how a period ended: the place on top, the old and the new league in
 * the middle, the presents below, and one button to leave. Texts and pictures that depend on the
 * settlement stay empty until UIRankEndView fills them through the at(...) paths, which must
 * follow the node names.
 */
import { RANK_IMAGE_URL, UIPrefabs } from "../../../core";
import { Button, Label, Layout, Sprite } from "../../../engine";
import { at, frame, type NodeSource, node, prefab, prefabRef, use } from "../../../engine/prefab";
import { button, heading, inset, MUTED, type Place, picture, popup, sentence } from "../../../ui/kit";
import { UIRankEndView } from "./UIRankEndView";

const WIDTH = 640;
const HEIGHT = 860;

/**
 * Without a frameName the sprite starts empty, as for the league icons, and the view gives it a
 * picture later.
 */
function rankPicture(name: string, place: Place, frameName?: string): NodeSource {
	const spriteFrame = frameName ? frame(`${RANK_IMAGE_URL}/${frameName}`) : null;
	return node(name, { ...place }, [use(Sprite, { sizeMode: "raw", spriteFrame })]);
}

/**
 * One column of the move between leagues. The remark is fixed by its language key, while icon and
 * name wait for the view. The two columns stand at -158 and 158, with the arrow between them at
 * the same height.
 */
function league(name: string, lang: string, x: number): NodeSource {
	return node(
		name,
		{ x, y: -26 },
		[],
		[
			sentence("remark", { lang, size: 24, color: MUTED, y: 66, box: [220, 34] }),
			rankPicture("icon", { scale: 1.3 }),
			sentence("name", { size: 29, y: -62, box: [220, 40] }),
		],
	);
}

/**
 * The prefab for the presents must carry a UIRewardItem, which the view asks of each cell. The
 * popup is given no cross, so the button named "close" is the way out; it sits 82 above the bottom
 * edge, at 82 - 430 = -348.
 */
export default prefab(
	"Game",
	UIPrefabs.UIRankEndView.url,
	popup(
		"UIRankEndView",
		{ width: WIDTH, height: HEIGHT, title: "rank_over", ribbon: "gold" },
		[
			use(UIRankEndView, {
				prefab: prefabRef("UI/UIPrefabs/RankAct/UIRankRewardItem"),
				content: at("panel/presents/row"),
				rewardNode: at("panel/place/gift"),
				btnClose: at("panel/close", Button),
				rankLabel: at("panel/place/number", Label),
				rankLabelBg: at("panel/place/ground", Sprite),
				rankLevelIcon: at("panel/place/league", Sprite),
				curLeagueName: at("panel/from/name", Label),
				curLeagueIcon: at("panel/from/icon", Sprite),
				nextLeagueName: at("panel/to/name", Label),
				nextLeagueIcon: at("panel/to/icon", Sprite),
				skinNode: at("panel/rays"),
			}),
		],
		[
			picture("rays", "rays", { y: 240, scale: 0.9, color: "#FFC93C", opacity: 150 }),
			node(
				"place",
				{ y: 240 },
				[],
				[
					rankPicture("ground", { y: -6 }, "rosette"),
					rankPicture("middle", {}, "rosette-middle"),
					heading("number", { size: 96, y: 4, box: [150, 120] }),
					rankPicture("league", { x: 88, y: -66 }),
					rankPicture("gift", { x: -92, y: -62, scale: 1.1 }, "box-1"),
				],
			),
			league("from", "rank_from", -158),
			rankPicture("arrow", { y: -26, scale: 1.1 }, "move-2"),
			league("to", "rank_to", 158),
			inset("presents", { width: WIDTH - 80, height: 140, y: -198 }, [
				node("row", { width: WIDTH - 100 }, [use(Layout, { align: "center", spacingX: 16 })]),
			]),
			button("close", { lang: "dungeon_receive", width: 300, y: 82 - HEIGHT / 2 }),
		],
	),
);
