import { ButtonAudio } from "../../core";
import { Label, Toggle } from "../../engine";
import { at, type ComponentSource, type NodeSource, node, use } from "../../engine/prefab";
import { UIGradeLabel } from "../items/UIGradeLabel";
import {
	CARD,
	CARD_LOCK,
	CHOSEN,
	cardFields,
	cardLevelLabel,
	cardNameLabel,
	cardParts,
	heading,
	INK,
	picture,
	stretched,
} from "../kit";
import { UIHeroListItem } from "./UIHeroListItem";

/** The ground of words that say what somebody is busy with: the green of the tick. */
const IN_USE = "#3FA847";

/** For the star of who has broken through, or the lock on who is still to be found. */
const CORNER = { x: 24 - CARD.width / 2, y: CARD.height / 2 - 30 };

const chosenRing = stretched("ring", "ring", { width: CARD.width + 12, height: CARD.height + 12, color: CHOSEN });

/** The card of a hero, to be switched on and off. `mark` is what it shows while it is on. */
export function heroCard(name: string, mark: NodeSource[], inUse?: string): NodeSource {
	return heroCardOf(name, use(UIHeroListItem, heroCardFields), { mark, inUse });
}

/** What a `UIHeroListItem`, or one that knows more, needs of its card. */
export const heroCardFields = {
	...cardFields,
	nameLabel: cardNameLabel,
	levelLabel: cardLevelLabel,
	gradeSprite: at("./grade", UIGradeLabel),
	equipedNode: at("./inUse"),
	lockedNode: at("./locked"),
	breakNode: at("./breaks"),
	breakLabel: at("./breaks/count", Label),
};

interface HeroCardOptions {
	/** What it shows while it is on; a ring without it. */
	mark?: NodeSource[];
	/** Language id of the word on a hero who is in use, "" if his component writes it; a tick says it without one. */
	inUse?: string;
	children?: NodeSource[];
}

/** The same card with a component of its own, and with more on it. */
export function heroCardOf(
	name: string,
	item: ComponentSource,
	{ mark = [chosenRing], inUse, children = [] }: HeroCardOptions,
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
			picture("locked", "lock", { ...CORNER, active: false, scale: CARD_LOCK.scale }),
			inUse !== undefined
				? stretched("inUse", "tag", { y: height / 2 + 2, width: width + 6, height: 36, color: IN_USE, active: false }, [
						heading("text", { lang: inUse, size: 21, box: [width - 4, 30] }),
					])
				: picture("inUse", "done", { x: width / 2 - 18, y: -44, active: false }),
			node(
				"breaks",
				{ ...CORNER, active: false },
				[],
				[picture("star", "star", { scale: 0.8 }), heading("count", { size: 22, y: -1 })],
			),
			...children,
		],
	);
}
