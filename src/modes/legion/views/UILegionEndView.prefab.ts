/*
 * Lays out the result of a parade from top to bottom: picture, wave bar, ring with its lines,
 * advice and button. The heights are those of the start; the view fits the lower part to the
 * number of lines when it is shown.
 */
import { UIPrefabs } from "../../../core";
import { Button, Sprite } from "../../../engine";
import { at, frame, node, prefab, prefabRef, use } from "../../../engine/prefab";
import { button, gamePicture, lineBoard, popup, sentence, WHITE } from "../../../ui/kit";
import { linesBox } from "./linesBox";
import { paradeRing } from "./paradeRing";
import { ADVICE_HEIGHT, UILegionEndView } from "./UILegionEndView";
import { UILegionProgressView } from "./UILegionProgressView";
import { UILegionRing } from "./UILegionRing";
import { waveProgress } from "./waveProgress";

/**
 * Positions are counted from the middle of the panel, so HEIGHT / 2 = 405 is the upper edge. The
 * box begins at 405 - 440 = -35 and the advice at -235, right where the box ends.
 */
const HEIGHT = 810;
const BOX = { width: 620, height: 200 };

/**
 * The order of the two result pictures matters, as the view picks won by 0 and lost by 1. It also
 * looks up "none" by name beside the board, so both must stay children of "rings".
 */
export default prefab(
	"Game",
	UIPrefabs.LegionEndView.url,
	popup(
		"UILegionEndView",
		{ width: 690, height: HEIGHT, title: "legion_result", ribbon: "gold" },
		[
			use(UILegionEndView, {
				proCmp: at("panel/waves", UILegionProgressView),
				ringCmp: at("panel/rings/ring", UILegionRing),
				board: at("panel/rings/board"),
				content: at("panel/rings/board/lines/view/content"),
				adviceNode: at("panel/advice"),
				closeBtn: at("panel/close", Button),
				winSprite: at("panel/result", Sprite),
				proDetailItem: prefabRef("UI/UIPrefabs/LegionRush/UILegionPropDescItem"),
				resultSpriteFrames: ["won", "lost"].map((name) => frame(`UI/Images/LegionRush/${name}`)),
			}),
		],
		[
			gamePicture("result", "UI/Images/LegionRush/won", { y: HEIGHT / 2 - 186 }),
			waveProgress("waves", HEIGHT / 2 - 352),
			linesBox("rings", { y: HEIGHT / 2 - 440, ...BOX }, [
				paradeRing("ring", { x: -154, y: -86 }),
				lineBoard("board", { x: 148, y: -BOX.height / 2, width: 304, height: 60 }),
				sentence("none", { lang: "legion_no_gifts", x: 148, y: -BOX.height / 2, size: 26, color: WHITE }),
			]),
			// No higher than its text while that shows.
			node(
				"advice",
				{ y: HEIGHT / 2 - 440 - BOX.height, anchorY: 1 },
				[],
				[sentence("text", { lang: "dungeon_too_hard", y: -ADVICE_HEIGHT / 2, size: 26, box: [BOX.width, 36] })],
			),
			button("close", { y: 84 - HEIGHT / 2, width: 300, lang: "common_prompt_ok" }),
		],
	),
);
