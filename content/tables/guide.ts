import type { GuideRow, Tables } from "../../src/tables";
import constants from "./const";
import { byId } from "./curves/curve";
import type guideText from "./guideText";

/** Places that a finger can point at, by the numbers that their buttons carry. */
const attackButton = 1;
const questBar = 3;

/** An action or a condition, as the table holds it. */
const entry = (type: number, ...args: number[]) => JSON.stringify({ type, args }).replaceAll('"', "'");

const click = (place: number) => ({ command: entry(0, place), verification: entry(0, place) });
const nothing = entry(0, -1);
const pages = (id: keyof typeof guideText) => entry(1, id);
const seen = (place: number) => entry(0, place);
const questReached = (number: number) => entry(1, constants.CHAIN_QUEST_DEFAULT_ID - 1 + number);

type Step = Pick<GuideRow, "id" | "text" | "command" | "verification" | "conditions"> & Partial<GuideRow>;

/**
 * The main line, one step a stage. Steps 1 and 2 hold the battle: first the story and where to look for what to do; then,
 * once the first enemies have paid for it, the first upgrade; and the reward while the battle goes on.
 */
const mainLine: readonly Step[] = [
	{ id: 2, text: "guide_quests", ...click(questBar), precondition: pages(1), conditions: seen(questBar) },
	{ id: 1, text: "guide_attack", ...click(attackButton), conditions: questReached(1) },
	{ id: 3, text: "guide_reward", ...click(questBar), conditions: questReached(1) },
];

export default byId(
	mainLine.map(
		(step, stage): GuideRow => ({
			isStrict: 1,
			type: 0,
			lockId: 0,
			stage,
			step: 0,
			// Whoever leaves in the middle of a step finds it again.
			recoverStep: 0,
			textPos: 0,
			parentFullPath: "Canvas/game",
			precondition: nothing,
			postCondition: nothing,
			...step,
		}),
	),
) satisfies Tables["guide"];
