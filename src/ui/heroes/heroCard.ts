import { ButtonAudio } from "../../core/audio/ButtonAudio";
import { Label, Sprite, Toggle } from "../../engine";
import { at, type NodeSource, node, use } from "../../engine/prefab";
import { UIGradeLabel } from "../items/UIGradeLabel";
import { heading, INK, kitFrame, picture, stretched } from "../kit";
import { UIHeroListItem } from "./UIHeroListItem";

export const HERO_CARD = { width: 156, height: 207 };

const WINDOW_Y = 16;

/** The card of a hero, to be switched on and off. `mark` is what it shows while it is on. */
export function heroCard(name: string, mark: NodeSource[]): NodeSource {
	const { width, height } = HERO_CARD;
	return node(
		name,
		HERO_CARD,
		[
			use(Toggle, { checkMark: at("mark") }),
			use(ButtonAudio),
			use(UIHeroListItem, {
				bg: at("bg", Sprite),
				bgFrames: [1, 2, 3, 4, 5, 6, 7].map((grade) => kitFrame(`card-${grade}`)),
				nameLabel: at("name", Label),
				levelLabel: at("level/text", Label),
				iconSprite: at("icon", Sprite),
				gradeSprite: at("grade", UIGradeLabel),
				equipedNode: at("leader"),
				breakNode: at("breaks"),
				breakLabel: at("breaks/count", Label),
			}),
		],
		[
			node("bg", HERO_CARD, [use(Sprite, { sizeMode: "custom", spriteFrame: kitFrame("card-1") })]),
			node("icon", { y: WINDOW_Y, width: 128, height: 128 }, [use(Sprite, { sizeMode: "custom" })]),
			node("grade", { x: width / 2 - 28, y: height / 2 - 34 }, [
				use(Label, { fontSize: 32, outline: INK }),
				use(UIGradeLabel),
			]),
			stretched("level", "tag", { x: -22, y: -42, width: 96, height: 32, color: INK }, [
				heading("text", { size: 21, box: [84, 26] }),
			]),
			heading("name", { y: -79, size: 25, box: [width - 22, 32] }),
			stretched("leader", "tag", { x: -14, y: height / 2 - 10, width: 104, height: 32, color: "#F0524A" }, [
				heading("text", { lang: "item_equiped", size: 20, box: [92, 26] }),
			]),
			node(
				"breaks",
				{ x: width / 2 - 26, y: -42 },
				[],
				[picture("star", "star", { scale: 0.8 }), heading("count", { size: 22, y: -1 })],
			),
			node("mark", HERO_CARD, [], mark),
		],
	);
}
