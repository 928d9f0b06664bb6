/*
 * Lays out the gifts of a parade in two columns of the same build, the squad's on the left and the
 * ring's on the right, with the buttons below. Each column has a head of its own above a list that
 * the view fills. Heights here are a start, since the view fits both columns to the longer list.
 */
import { UIPrefabs } from "../../../core";
import { Button, Label, Layout, Sprite } from "../../../engine";
import { at, type NodeSource, node, prefab, prefabRef, use } from "../../../engine/prefab";
import { HidesLast, UIGradeLabel } from "../../../ui";
import { button, heading, INK, picture, popup, sentence, stretched, WHITE } from "../../../ui/kit";
import { LINE } from "./fitLines";
import { linesBox } from "./linesBox";
import { paradeRing } from "./paradeRing";
import { SIDE_COLORS } from "./sides";
import { UILegionPropDetailView } from "./UILegionPropDetailView";
import { UILegionRing } from "./UILegionRing";

const HEIGHT = 924;
/**
 * Centred at -164 and 164, the columns reach from 8 to 320 on either side, which leaves a gap of
 * 16 between them.
 */
const COLUMN = { width: 312, height: 690 };
/** Where the lines begin, from the upper edge. */
const HEAD = 292;

/** One half: whom the gifts are for, and the gifts. */
function column(name: string, options: { x: number; lang: string; color: string }, head: NodeSource[]): NodeSource {
	// The names inside are a contract: the view finds "none" and "ground" through the parent of
	// "lines". "lines" hangs by its upper edge, so more lines grow downwards and leave the head
	// alone. "ground" comes first and lies behind the others; the view sets its height and y anew.
	const { x, lang, color } = options;
	return linesBox(name, { x, y: HEIGHT / 2 - 76, ...COLUMN }, [
		stretched("ground", "toast", { y: (LINE - COLUMN.height - HEAD) / 2, width: 296, height: LINE }),
		heading("title", { y: 28 - HEAD, lang, size: 26, color, box: [284, 36] }),
		sentence("none", { lang: "legion_no_gifts", y: -HEAD - LINE / 2, size: 25, color: WHITE }),
		node("lines", { y: -HEAD, anchorY: 1, width: 296 }, [use(Layout, { type: "vertical", spacingY: 2 })]),
		...head,
	]);
}

/**
 * No text is given, as the view sets the grade.
 */
const grade = (name: string) => node(name, {}, [use(Label, { fontSize: 40, outline: INK }), use(UIGradeLabel)]);

/**
 * "enter" and "close" share one place, 84 - 462 = -378, which works because the view turns on one
 * for a gift to be confirmed and the other for just looking. The row of grades is a centred layout
 * whose arrow and second grade can be hidden.
 */
export default prefab(
	"Game",
	UIPrefabs.LegionPropDetailView.url,
	popup(
		"UILegionPropDetailView",
		{ width: 710, height: HEIGHT, title: "legion_gifts", ribbon: "gold" },
		[
			use(UILegionPropDetailView, {
				itemPrefab: prefabRef("UI/UIPrefabs/LegionRush/UILegionPropDescItem"),
				heroIcon: at("panel/squad/icon", Sprite),
				heroBg: at("panel/squad/light", Sprite),
				heroPropContent: at("panel/squad/lines"),
				ringPropContent: at("panel/rings/lines"),
				ringCmp: at("panel/rings/ring", UILegionRing),
				qualityLabel1: at("panel/rings/grades/grade1", UIGradeLabel),
				jiantouNode: at("panel/rings/grades/arrow"),
				qualityLabel2: at("panel/rings/grades/grade2", UIGradeLabel),
				enterBattleBtn: at("panel/enter", Button),
				closeBtn: at("panel/close", Button),
			}),
			use(HidesLast),
		],
		[
			column("squad", { x: -164, lang: "LegionRush_Tips_2", color: SIDE_COLORS.squad }, [
				picture("light", "rays", { y: -130, scale: 0.4, color: "#FFC93C" }),
				node("icon", { y: -130, width: 150, height: 150 }, [use(Sprite, { sizeMode: "custom" })]),
			]),
			column("rings", { x: 164, lang: "LegionRush_Tips_3", color: SIDE_COLORS.ring }, [
				node(
					"grades",
					{ y: -28, width: 200 },
					[use(Layout, { type: "horizontal", align: "center", spacingX: 14 })],
					[grade("grade1"), picture("arrow", "arrow-gain"), grade("grade2")],
				),
				// Last, so that nothing lies over its hint.
				paradeRing("ring", { y: -146 }),
			]),
			button("enter", { y: 84 - HEIGHT / 2, width: 300, lang: "legion_march" }),
			button("close", { y: 84 - HEIGHT / 2, width: 300, lang: "common_prompt_ok" }),
		],
	),
);
