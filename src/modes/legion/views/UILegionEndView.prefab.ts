import { UIPrefabs } from "../../../core";
import { Button, Layout, Sprite } from "../../../engine";
import { at, frame, node, prefab, prefabRef, use } from "../../../engine/prefab";
import { button, gamePicture, MUTED, popup, sentence } from "../../../ui/kit";
import { linesBox } from "./linesBox";
import { paradeRing } from "./paradeRing";
import { UILegionEndView } from "./UILegionEndView";
import { UILegionProgressView } from "./UILegionProgressView";
import { UILegionRing } from "./UILegionRing";
import { waveProgress } from "./waveProgress";

const HEIGHT = 810;
const BOX = { width: 620, height: 200 };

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
				content: at("panel/rings/lines"),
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
				sentence("none", { lang: "legion_no_gifts", x: 148, y: -BOX.height / 2, size: 26, color: MUTED }),
				node("lines", { x: 148, y: -BOX.height / 2, width: 296, height: BOX.height }, [
					use(Layout, { type: "vertical", align: "center", spacingY: 2 }),
				]),
			]),
			button("close", { y: 84 - HEIGHT / 2, width: 300, lang: "common_prompt_ok" }),
		],
	),
);
