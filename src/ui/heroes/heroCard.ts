import { ButtonAudio } from "../../core";
import { Label, Toggle } from "../../engine";
import { at, type ComponentSource, type NodeSource, node, use } from "../../engine/prefab";
import { UIGradeLabel } from "../items/UIGradeLabel";
import { CARD, cardFields, cardLevelLabel, cardNameLabel, cardParts, heading, INK, picture, stretched } from "../kit";
import { UIHeroListItem } from "./UIHeroListItem";

/** The card of a hero, to be switched on and off. `mark` is what it shows while it is on. */
export function heroCard(name: string, mark: NodeSource[]): NodeSource {
	return heroCardOf(name, use(UIHeroListItem, heroCardFields), { mark });
}

/** What a `UIHeroListItem`, or one that knows more, needs of its card. */
export const heroCardFields = {
	...cardFields,
	nameLabel: cardNameLabel,
	levelLabel: cardLevelLabel,
	gradeSprite: at("./grade", UIGradeLabel),
	equipedNode: at("./leader"),
	breakNode: at("./breaks"),
	breakLabel: at("./breaks/count", Label),
};

interface HeroCardOptions {
	/** What it shows while it is on. */
	mark: NodeSource[];
	/** Language id of the word for a hero who is in use. */
	inUse?: string;
	children?: NodeSource[];
}

/** The same card with a component of its own, and with more on it. */
export function heroCardOf(
	name: string,
	item: ComponentSource,
	{ mark, inUse = "hero_leads", children = [] }: HeroCardOptions,
): NodeSource {
	const { width, height } = CARD;
	return node(
		name,
		CARD,
		[use(Toggle, { checkMark: at("./mark") }), use(ButtonAudio), item],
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
				[heading("text", { lang: inUse, size: 20, box: [92, 26] })],
			),
			node(
				"breaks",
				{ x: width / 2 - 26, y: -42, active: false },
				[],
				[picture("star", "star", { scale: 0.8 }), heading("count", { size: 22, y: -1 })],
			),
			...children,
		],
	);
}
