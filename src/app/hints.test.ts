/*
 * Drives the whole game with nothing but its hints: a rich player starts, the special guides are
 * marked as completed, and then whatever findHint points at is tapped once per game second. The
 * first two tests compare that place with the last step of a known way and collect every miss in a
 * list, so one run names all the lost ones. The other three judge by what the taps have changed in
 * the player's data. Before following a hint each test returns to the main screen, because the
 * state left by the previous steps decides where the hand points.
 */
import { expect, it } from "vitest";
import { BattleWorld } from "../battle";
import { MgrSkill } from "../cards";
import { grantSampleCards } from "../cards/sampleCards";
import { GAME_LEVEL_TYPE, GameConst, MgrUi, PROP_TYPE, QUEST_STATUS } from "../core";
import type { TestGame } from "../core/testing";
import { touch } from "../engine";
import { MgrSevenChallenge, QuestSevenChallenge } from "../events";
import { GuideMgr } from "../guide";
import { MgrHero } from "../heroes";
import { IDLE_CHEST_TIME } from "../home/hud/startPopups";
import { BlessData, HeroData, helps, helpText, isHelpful, leadToHelp, UserProp } from "../player";
import { QuestChain, QuestDaily, wayTo } from "../quests";
import { GuideCfg, HeroCfg } from "../tables";
import { startRich } from "./guidedPlayer";
import { findHint } from "./wholeGame";

const FOUND = "found";

/** Taps whatever the hand points at until that is the button of a place. Answers where it was last if it never is. */
async function followHint(game: TestGame, goal: number): Promise<string | undefined> {
	let last: string | undefined;
	// Forty seconds of game time is the limit, with one tap at most in each of them.
	for (let seconds = 0; seconds < 40; seconds++) {
		await game.run(1);
		const place = findHint();
		// Compared before the tap, as the tap may remove the node. Without the null check a
		// missing hand could pass for a goal that isn't on the screen.
		const isGoal = place !== null && place === GuideMgr.instance.getGuideNode(goal);
		if (place) touch.tap(place);
		if (isGoal) return FOUND;
		// Overwritten also when there is no hand, so undefined means that nothing was pointed at
		// in the last second.
		last = place?.path;
	}
	return last;
}

/** What the last button has brought, a popup or a fight, comes a moment later. */
async function goHome(game: TestGame): Promise<void> {
	// What opens after one round is closed by the next. Leaving a fight isn't awaited; the two
	// seconds at the start of the following round give it time.
	for (let times = 0; times < 3; times++) {
		await game.run(2);
		const world = BattleWorld.Instance;
		if (world.currGameModeType !== GAME_LEVEL_TYPE.Normal) void world.exitBossLevel();
		MgrUi.Instance.closeAll();
	}
}

it("the hand leads from the main screen to the button behind which each quest is done", async () => {
	const game = await startRich();
	for (const { id } of GuideCfg.Instance.getCfg()) GuideMgr.instance.completeSpecialGuide(id);
	await game.run(IDLE_CHEST_TIME + 1, 1);
	const lost: string[] = [];
	const tried = new Set<number>();
	const first = GameConst.CHAIN_QUEST_DEFAULT_ID;
	for (let quest = first; quest <= GameConst.GUIDE_END; quest++) {
		QuestChain.Instance.gotoQuest(quest);
		// Read only after gotoQuest, as it describes the quest that is current now. Several quests
		// can share an activeId, and one of them is enough.
		const { activeId, status } = QuestChain.Instance.getData(quest)!;
		const way = wayTo(activeId);
		if (!way || tried.has(activeId) || status !== QUEST_STATUS.Job) continue;
		tried.add(activeId);
		await goHome(game);
		const goal = way.at(-1)!;
		const end = await followHint(game, goal);
		// Counted from 1, so the quest with the id `first` is reported as quest 1.
		if (end !== FOUND) lost.push(`quest ${quest - first + 1}: ${end}`);
	}
	// The second value keeps the test from passing when nearly every quest was skipped: at least
	// nine ways must have been tried.
	expect([lost, tried.size > 8]).toEqual([[], true]);
}, 60_000);

it("the hand leads to whatever helps, and there are words for it", async () => {
	const game = await startRich();
	for (const { id } of GuideCfg.Instance.getCfg()) GuideMgr.instance.completeSpecialGuide(id);
	grantSampleCards();
	UserProp.Instance.levelUp(PROP_TYPE.ATK, 300);
	MgrSevenChallenge.Instance.begin();
	for (const quests of [QuestDaily.Instance, QuestSevenChallenge.Instance]) {
		// The list is copied first, so the loop doesn't depend on what commit does to the map.
		for (const { activeId } of [...quests.questDatas.values()]) quests.commit(activeId, 1000);
	}
	await game.run(IDLE_CHEST_TIME + 1, 1);
	const lost: string[] = [];
	for (const [name, help] of Object.entries(helps)) {
		// Done just before its own turn, so that the helps earlier in the list meet the quest
		// still uncompleted.
		if (name === "quest") QuestChain.Instance.complete();
		await goHome(game);
		if (!isHelpful(name)) lost.push(`${name}: is not there`);
		// A text that still begins with "help_" is taken for a bare id.
		if (helpText(name).startsWith("help_")) lost.push(`${name}: content/texts/helps.ts has no words for it`);
		const goal = help.way().at(-1)!;
		leadToHelp(name);
		const end = await followHint(game, goal);
		if (end !== FOUND) lost.push(`${name}: ${end}`);
	}
	expect(lost).toEqual([]);
}, 60_000);

it("the hand leads to the hero whom it is best to raise, and goes on to his button", async () => {
	const game = await startRich();
	for (const { id } of GuideCfg.Instance.getCfg()) GuideMgr.instance.completeSpecialGuide(id);
	// The first hero in the table whom the player doesn't own yet.
	const newcomer = HeroCfg.Instance.getAllHeroId().find((id) => !HeroData.Instance.getData(id))!;
	HeroData.Instance.unlock(newcomer);
	HeroData.Instance.addExp(HeroData.Instance.battleId, 5000); // another gift is far away
	await goHome(game);
	expect(MgrHero.Instance.getBestToRise()!.id).toBe(newcomer);
	leadToHelp("heroes");
	// No goal is compared here; the taps go on for all twenty seconds, and the newcomer's
	// experience shows whether they reached his button.
	for (let seconds = 0; seconds < 20; seconds++) {
		await game.run(1);
		const place = findHint();
		if (place) touch.tap(place);
	}
	expect(HeroData.Instance.getData(newcomer)!.exp).toBeGreaterThan(0);
}, 60_000);

it("the hand fills every slot with a skill of its own, also when the list has to be turned", async () => {
	const game = await startRich();
	for (const { id } of GuideCfg.Instance.getCfg()) GuideMgr.instance.completeSpecialGuide(id);
	grantSampleCards();
	await goHome(game);
	// Taken before the first tap. More than one place must be free, or the test would say nothing
	// about going on from slot to slot.
	const free = MgrSkill.Instance.freePlaces;
	leadToHelp("freeSkill");
	for (let seconds = 0; seconds < 60 && isHelpful("freeSkill"); seconds++) {
		await game.run(1);
		const place = findHint();
		// With no hand in sight, popups are closed in every tenth round, at 9, 19, 29 and so on,
		// so that one lying in the way can't hold up the rest.
		if (place) touch.tap(place);
		else if (seconds % 10 === 9) MgrUi.Instance.closeAll();
	}
	expect([free > 1, MgrSkill.Instance.freePlaces]).toEqual([true, 0]);
}, 60_000);

it("the hand goes on until all blessings for fights burn, and leaves out the one for coins", async () => {
	const game = await startRich();
	for (const { id } of GuideCfg.Instance.getCfg()) GuideMgr.instance.completeSpecialGuide(id);
	await goHome(game);
	leadToHelp("blessings");
	// Ends as soon as the advice is no longer helpful, or after twenty seconds.
	for (let seconds = 0; seconds < 20 && isHelpful("blessings"); seconds++) {
		await game.run(1);
		const place = findHint();
		if (place) touch.tap(place);
	}
	// Type 1 must have no time left while 2 and 3 are running, so a hand that lights all three
	// fails as well.
	expect([1, 2, 3].map((type) => BlessData.Instance.getRemainTime(type) > 0)).toEqual([false, true, true]);
}, 60_000);
