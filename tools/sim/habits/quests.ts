import { QUEST_STATUS, UNLOCKSYS_ID } from "../../../src/core";
import { MgrExtralData, MgrSevenChallenge } from "../../../src/events";
import { QuestSevenChallenge } from "../../../src/events/sevenChallenge/QuestSevenChallenge";
import { type IQuestProxy, QuestChain, QuestDaily, QuestPass } from "../../../src/quests";
import { MgrPass } from "../../../src/store";
import { ExtralRewardCfg, QuestCfg } from "../../../src/tables";
import { isOpen, NOWHERE, TAP, VISIT } from "./habit";

/** Takes the reward that shines in the bar of the main screen. */
export function claimChain(): number {
	const { chainQuestId } = QuestChain.Instance;
	return QuestChain.Instance.getReceiveEnable(chainQuestId) && QuestChain.Instance.receive(chainQuestId) ? TAP : 0;
}

/** Those that pay only for a video stay where they are. */
function claimAll(quests: IQuestProxy, isWanted: (id: number) => boolean = () => true): number {
	const done = [...quests.questDatas.values()].filter(
		({ id, status }) => status === QUEST_STATUS.Complete && isWanted(id),
	);
	return done.filter(({ id }) => quests.receive(id)).length;
}

export function claimDailies(): number {
	if (!isOpen(UNLOCKSYS_ID.Task)) return 0;
	return claimAll(QuestDaily.Instance, (id) => QuestDaily.Instance.checkTrigger(id)) > 0 ? VISIT : 0;
}

/** The quests of the pass, and what its free side gives for them. */
export function readPass(): number {
	if (!isOpen(UNLOCKSYS_ID.Pass)) return 0;
	const pass = MgrPass.Instance;
	const claimed = claimAll(QuestPass.Instance, (id) => !QuestCfg.Instance.get(id)!.receiveDep);
	const waiting = Object.values(pass.getAllLevelData()).filter(({ normalReceived }) => !normalReceived);
	for (const { level } of waiting) pass.receiveNormallReward(level, NOWHERE);
	while (pass.receiveExtralRewsrd());
	return claimed + waiting.length > 0 ? VISIT : 0;
}

/** The seven-day challenge and its boxes. */
export function readChallenge(): number {
	if (!isOpen(UNLOCKSYS_ID.SevenChallenge)) return 0;
	MgrSevenChallenge.Instance.begin();
	if (!MgrSevenChallenge.Instance.isOpen()) return 0;
	const claimed = claimAll(QuestSevenChallenge.Instance);
	const boxes = Object.keys(ExtralRewardCfg.Instance.cfg).map(Number);
	const opened = boxes.filter((box) => MgrExtralData.Instance.receive(box));
	return claimed + opened.length > 0 ? VISIT : 0;
}

/** What the bar of the main screen asks for, and how much of it is left; nothing while its reward waits. */
export function askedFor(): { readonly activity: number; readonly left: number } | undefined {
	const quest = QuestChain.Instance.getData(QuestChain.Instance.chainQuestId);
	return quest?.status === QUEST_STATUS.Job ? { activity: quest.activeId, left: quest.max - quest.cur } : undefined;
}
