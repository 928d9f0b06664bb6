import { expect, it } from "vitest";
import { BattleWorld } from "../battle";
import { grantSampleCards } from "../cards/sampleCards";
import { GAME_LEVEL_TYPE, GameConst, MgrUi, PROP_TYPE, QUEST_STATUS } from "../core";
import { director, type Node, touch } from "../engine";
import { GuideMgr, questWays } from "../guide";
import { IDLE_CHEST_TIME } from "../home/hud/startPopups";
import { helps, helpText, isHelpful, leadToHelp, UserProp } from "../player";
import { QuestChain, QuestDaily } from "../quests";
import { GuideCfg } from "../tables";
import { startRich } from "./guidedPlayer";

it("the hand leads from the main screen to the button behind which each quest is done", async () => {
	const game = await startRich();
	for (const { id } of GuideCfg.Instance.getCfg()) GuideMgr.instance.completeSpecialGuide(id);
	await game.run(IDLE_CHEST_TIME + 1, 1);
	const canvas = director.find("Canvas")!;
	const lost: string[] = [];
	const tried = new Set<number>();
	const first = GameConst.CHAIN_QUEST_DEFAULT_ID;
	for (let quest = first; quest <= GameConst.GUIDE_END; quest++) {
		QuestChain.Instance.gotoQuest(quest);
		const { activeId, status } = QuestChain.Instance.getData(quest)!;
		const way = questWays[activeId];
		if (!way || tried.has(activeId) || status !== QUEST_STATUS.Job) continue;
		tried.add(activeId);
		// what the last quest's button has brought comes a moment later
		await game.run(1);
		MgrUi.Instance.closeAll();
		const goal = way.at(-1)!;
		let place: Node | null = null;
		for (let seconds = 0; seconds < 40 && (!place || place !== GuideMgr.instance.getGuideNode(goal)); seconds++) {
			await game.run(1);
			place = findHint(canvas);
			if (place) touch.tap(place);
		}
		if (place !== GuideMgr.instance.getGuideNode(goal)) lost.push(`quest ${quest - first + 1}: ${place?.path}`);
	}
	expect([lost, tried.size > 8]).toEqual([[], true]);
}, 60_000);

it("the hand leads to whatever helps, and there are words for it", async () => {
	const game = await startRich();
	for (const { id } of GuideCfg.Instance.getCfg()) GuideMgr.instance.completeSpecialGuide(id);
	const canvas = director.find("Canvas")!;
	grantSampleCards();
	UserProp.Instance.levelUp(PROP_TYPE.ATK, 300);
	for (const { activeId } of QuestDaily.Instance.questDatas.values()) QuestDaily.Instance.commit(activeId, 1000);
	const lost: string[] = [];
	for (const [name, help] of Object.entries(helps)) {
		if (name === "quest") QuestChain.Instance.complete();
		for (let i = 0; name === "attack" && i < 100 && isHelpful("forgottenStat"); i++) {
			UserProp.Instance.levelUp(UserProp.Instance.findForgotten()!, 20);
		}
		// what the last button has brought, a popup or a fight, comes a moment later
		for (let times = 0; times < 3; times++) {
			await game.run(2);
			const world = BattleWorld.Instance;
			if (world.currGameModeType !== GAME_LEVEL_TYPE.Normal) void world.exitBossLevel();
			MgrUi.Instance.closeAll();
		}
		if (!isHelpful(name)) lost.push(`${name}: is not there`);
		if (helpText(name).startsWith("help_")) lost.push(`${name}: content/texts/helps.ts has no words for it`);
		const goal = help.way().at(-1)!;
		leadToHelp(name);
		let place: Node | null = null;
		for (let seconds = 0; seconds < 20 && (!place || place !== GuideMgr.instance.getGuideNode(goal)); seconds++) {
			await game.run(1);
			place = findHint(canvas);
			if (place) touch.tap(place);
		}
		if (!place || place !== GuideMgr.instance.getGuideNode(goal)) lost.push(`${name}: ${place?.path}`);
	}
	expect(lost).toEqual([]);
}, 60_000);

/** What the hand of a hint points at. */
function findHint(root: Node): Node | null {
	for (const child of root.children) {
		if (!child.active) continue;
		if (child.name === "FingerGuide" && child.opacity > 0 && child.getChildByName("finger")!.active) return root;
		const found = findHint(child);
		if (found) return found;
	}
	return null;
}
