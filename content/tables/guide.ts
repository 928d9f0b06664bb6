import {
	GuideCommandType,
	GuideConditionType,
	GuideExtraType,
	GuideType,
	GuideVerifactionType,
	MainPlace,
	MainStep,
	SpecialGuideEnum as Step,
	UNLOCKSYS_ID,
} from "../../src/core";
import type { GuideRow, Tables } from "../../src/tables";
import lessonTexts from "../texts/lessons";
import constants from "./const";
import { byId } from "./curves/curve";
import type guideText from "./guideText";
import { chain } from "./quests/chain";

/** An action or a condition, as the table holds it. */
const entry = (type: number, ...args: number[]) => JSON.stringify({ type, args }).replaceAll('"', "'");

const click = (place: number) => ({
	command: entry(GuideCommandType.CLICK, place),
	verification: entry(GuideVerifactionType.CLICK_IN_REGIN, place),
});
const nothing = entry(0, -1);
const pages = (id: keyof typeof guideText) => entry(GuideExtraType.Pages, id);
const seen = (place: number) => entry(GuideConditionType.NODE_VISIBLE, place);
const questReached = (number: number) =>
	entry(GuideConditionType.Task_CAN_FINISH, constants.CHAIN_QUEST_DEFAULT_ID - 1 + number);

const common = {
	isStrict: 1,
	lockId: 0,
	step: 0,
	textPos: 0,
	parentFullPath: "Canvas/game",
	precondition: nothing,
	postCondition: nothing,
} as const;

/** What is said about a place right under the fight stands below it and not above, where it would hide Wick. */
const UNDER_FIGHT = { textPos: -450 };

type StepRow = Pick<GuideRow, "id" | "text" | "command" | "verification" | "conditions"> & Partial<GuideRow>;

/**
 * The main line, one step a stage. The first two hold the battle: first the story and where to look for what to do; then,
 * once the first enemies have paid for it, the first upgrade. The battle goes on beside the reward, and so nothing darkens it.
 */
const mainLine: readonly StepRow[] = [
	{
		id: MainStep.FirstQuest,
		text: "guide_quests",
		...click(MainPlace.QuestBar),
		...UNDER_FIGHT,
		precondition: pages(1),
		conditions: seen(MainPlace.QuestBar),
	},
	{
		id: MainStep.FirstUpgrade,
		text: "guide_attack",
		...click(MainPlace.AttackButton),
		...UNDER_FIGHT,
		conditions: questReached(1),
	},
	// Two seconds in which one sees what the upgrade was good for.
	{
		id: MainStep.FirstReward,
		text: "guide_reward",
		...click(MainPlace.QuestBar),
		...UNDER_FIGHT,
		isStrict: 0,
		conditions: questReached(1),
		pause: 2,
	},
];

/** A lesson begins by itself with the opening of a system. */
const opened = (system: keyof typeof UNLOCKSYS_ID) => entry(GuideConditionType.UNLOCK_SYSTEM, UNLOCKSYS_ID[system]);
/** Or with the quest that asks for it: the one before has just paid for it. */
const asked = (deed: string) => questReached(1 + chain.findIndex(([key]) => key === deed));
/** Or the feature itself knows when. */
const called = nothing;

/**
 * The lessons, by the walks that they consist of. A walk leads from the main screen through doors to something that the player
 * shall do, and puts away what that has brought. He is shown only what is left to do, from where he is: the hand passes over
 * doors that are open. Steps are numbered by the place that they point at, a hundred for each lesson.
 */
const lessons: readonly (readonly [begins: string, ...walks: (readonly number[])[]])[] = [
	[opened("Mine"), [201, 202, 203]],
	[asked("skills"), [301, 302, 303, 304], [305, 306, 307, 308, 309], [310]],
	// once a skill is worn, and before the rest of its lesson
	[called, [2001]],
	[asked("gear"), [401, 402, 403, 404], [405, 406, 407, 408, 409, 410], [405, 406, 411, 412, 413]],
	[asked("partners"), [501, 502, 503, 504], [505, 506, 507]],
	[opened("BossRush"), [601, 602]],
	[opened("GoldRush"), [701, 702]],
	[opened("Trait"), [801, 802, 803], [804, 805]],
	[called, [900, 901, 902]],
	[called, [1001, 1002, 1003, 1004], [1001, 1005, 1006]],
	[opened("Relices"), [1101, 1102]],
	[called, [1200], [1201, 1202, 1203, 1204], [1201, 1202, 1205, 1206, 1207]],
	[opened("HeroRush"), [1301, 1302]],
	[called, [1401, 1402], [1403, 1404, 1405, 1406, 1407]],
	[
		opened("Rob"),
		[1501, 1502, 1503, 1504],
		[1501, 1502, 1503, 1505, 1506, 1507, 1508],
		[1501, 1502, 1509, 1510],
		[1501, 1502, 1511, 1512],
		[1501, 1502, 1513, 1514],
		[1501, 1515, 1516, 1517, 1518],
		[1501, 1515, 1516, 1519],
	],
	[opened("Toy"), [1601, 1602, 1603, 1604], [1605, 1606, 1607, 1608, 1609], [1605, 1606, 1607, 1610, 1611]],
	[opened("Alchemy"), [1701, 1702, 1703, 1704], [1701, 1702, 1705]],
	[called, [1801, 1802, 1803, 1804, 1805]],
	[called, [1901, 1902, 1903, 1904]],
];

/** Steps that wait for one of another lesson. */
const locks: Readonly<Record<number, number>> = {
	[Step.TouchAutoSkillButton]: Step.TouchFirstSkill,
	[Step.TouchFirstSkill]: Step.TouchEquipSkillButton,
};
/** Seconds for which the first spell can be admired, and the first roll of the traits, and toys can be chosen for a merge. */
const pauses: Readonly<Record<number, number>> = {
	[Step.TouchAutoSkillButton]: 4,
	[Step.TouchBattleButton2]: 2,
	[Step.TouchCloseToyView]: 12,
};
const underFight = [Step.TouchFirstSkill, Step.TouchAutoSkillButton];
/** Steps that leave a page. */
const exits = [
	Step.TouchCloseSkillView,
	Step.TouchClosEquipWeaponButton,
	Step.TouchCloseHeroView,
	Step.TouchClosePutView,
	Step.TouchCloseLevelUpView,
	Step.TouchCloseRewardButton,
	Step.TouchQuitRobView,
];
/** Steps that put away what has been won, or what can be tried at once: that is looked at without a veil. */
const looks = [
	Step.CloseSkillView,
	Step.CloseGearView,
	Step.ClosePartnerView,
	Step.TouchCaveRushReward,
	Step.TouchAnyWhere,
	Step.TouchLegionRushReward,
	Step.TouchLegionRushReward2,
	Step.TouchGetRobReward,
	Step.TouchSummonToyClose,
	Step.TouchCloseToyView,
	Step.TouchAlchemyRecieveRerward,
];

function rowsOf([begins, ...walks]: (typeof lessons)[number]): Omit<GuideRow, "stage">[] {
	const steps = [...new Set(walks.flat())];
	const isClosing = (id: number) => looks.includes(id) || exits.includes(id);
	return steps.map((id) => {
		const walk = walks.find((one) => one.includes(id))!;
		const way = walk.filter((other) => !isClosing(other));
		return {
			...common,
			...click(id),
			id,
			type: GuideType.Special,
			...(looks.includes(id) && { isStrict: 0 }),
			...(isClosing(id) && { closes: 1 }),
			...(id === way.at(-1) && { doors: way.slice(0, -1) }),
			...(pauses[id] && { pause: pauses[id] }),
			...(underFight.includes(id) && UNDER_FIGHT),
			lockId: locks[id] ?? 0,
			recoverStep: walk[0]!,
			...(`lesson_${id}` in lessonTexts && { text: `lesson_${id}` }),
			conditions: id === steps[0] ? begins : called,
		};
	});
}

export default byId([
	...mainLine.map((step, stage): GuideRow => ({ ...common, type: GuideType.MainLine, stage, recoverStep: 0, ...step })),
	...lessons.flatMap(rowsOf).map((row, stage): GuideRow => ({ ...row, stage })),
]) satisfies Tables["guide"];
