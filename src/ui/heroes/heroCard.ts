import { ButtonAudio } from "../../core";
import { Label, Toggle } from "../../engine";
import { at, type NodeSource, node, use } from "../../engine/prefab";
import { UIGradeLabel } from "../items/UIGradeLabel";
import { CARD, cardFields, cardLevelLabel, cardNameLabel, cardParts, heading, INK, picture, stretched } from "../kit";
import { UIHeroListItem } from "./UIHeroListItem";

/** The card of a hero, to be switched on and off. `mark` is what it shows while it is on. */
export function heroCard(name: string, mark: NodeSource[]): NodeSource {
	const { width, height } = CARD;
	return node(
		name,
		CARD,
		[
			use(Toggle, { checkMark: at("./mark") }),
			use(ButtonAudio),
			use(UIHeroListItem, {
				...cardFields,
				nameLabel: cardNameLabel,
				levelLabel: cardLevelLabel,
				gradeSprite: at("./grade", UIGradeLabel),
				equipedNode: at("./leader"),
				breakNode: at("./breaks"),
				breakLabel: at("./breaks/count", Label),
			}),
		],
		[
			...cardParts({ levelWidth: 92 }),
			node("grade", { x: width / 2 - 28, y: height / 2 - 34 }, [
				use(Label, { fontSize: 32, outline: INK }),
				use(UIGradeLabel),
			]),
			node("mark", { ...CARD, active: false }, [], mark),
			stretched(
				"leader",
				"tag",
				{ x: -14, y: height / 2 - 8, width: 104, height: 32, color: "#F0524A", active: false },
				[heading("text", { lang: "item_equiped", size: 20, box: [92, 26] })],
			),
			node(
				"breaks",
				{ x: width / 2 - 26, y: -42, active: false },
				[],
				[picture("star", "star", { scale: 0.8 }), heading("count", { size: 22, y: -1 })],
			),
		],
	);
}
