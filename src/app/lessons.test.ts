import { expect, it, vi } from "vitest";
import { BattleWorld } from "../battle";
import { grantSampleCards } from "../cards/sampleCards";
import {
	ASSET_TYPE,
	GAME_LEVEL_TYPE,
	GameConst,
	GlobalEvent,
	GuideType,
	LocalStorage,
	MgrUi,
	PROP_TYPE,
	QUEST_STATUS,
	SpecialGuideEnum,
	UIPrefabs,
} from "../core";
import type { TestGame } from "../core/testing";
import { director, globalEvents, type Node, touch } from "../engine";
import { GuideMgr, questWays } from "../guide";
import { MgrBreakMastery, MgrHero } from "../heroes";
import { IDLE_CHEST_TIME } from "../home/hud/startPopups";
import { entrances, MgrLevel } from "../modes";
import { HeroData, helps, helpText, isHelpful, leadToHelp, UserData, UserProp } from "../player";
import { enrichSamplePlayer } from "../player/samplePlayer";
import { QuestChain, QuestDaily } from "../quests";
import { MgrRing } from "../relics";
import { GuideCfg } from "../tables";
import { startWholeGame } from "./wholeGame";

const { RobCoin1, RobCoin2, RobCoin3, Fork, AlchemyCoin, ToyCoin, ToyChip } = ASSET_TYPE;

const raiseHero = (isHighEnough: () => boolean) => {
	for (let i = 0; i < 500 && !isHighEnough(); i++) HeroData.Instance.addExp(HeroData.Instance.battleId, 1000);
};
/** What has to happen for lessons that don't begin by themselves, by their first steps. */
const causes: Readonly<Record<number, () => void>> = {
	900: () => GuideMgr.instance.checkSpecial(900),
	1001: () => GuideMgr.instance.checkSpecial(1001),
	1200: () => {
		const data = { asset: Fork, count: 10, type: GAME_LEVEL_TYPE.CaveRush };
		void MgrUi.Instance.openViewAsync(UIPrefabs.BossLevelReward, { data });
	},
	1401: () => {
		const { id } = MgrRing.Instance.createRing({ quality: 2, ringLevel: 1 });
		const data = { wave: 3, ringId: id, gifts: [] };
		void MgrUi.Instance.openViewAsync(UIPrefabs.LegionEndView, { data });
	},
	1801: () => {
		raiseHero(() => MgrHero.Instance.getFirstBreakHeroId() > 0);
		MgrHero.Instance.checkGuide();
	},
	1901: () => {
		raiseHero(() => MgrHero.Instance.getOver100HeroId() > 0);
		MgrBreakMastery.Instance.checkGuide();
	},
};

/** A player who can pay for everything, and has done nothing of it. */
async function startRich() {
	const game = await startWholeGame();
	enrichSamplePlayer();
	for (const coin of [RobCoin1, RobCoin2, RobCoin3]) UserData.Instance.addItem(coin, 100000);
	UserData.Instance.setItem(AlchemyCoin, 0); // there must be room for today's
	GuideMgr.instance.skipAll();
	QuestChain.Instance.gotoQuest(GameConst.GUIDE_END);
	QuestChain.Instance.complete();
	QuestChain.Instance.receive(GameConst.GUIDE_END);
	await startAgain(game);
	return game;
}

async function startAgain(game: TestGame): Promise<void> {
	LocalStorage.flush(true);
	globalEvents.emit(GlobalEvent.Restart);
	await game.run(10);
}

/** The guide's hand, if the player sees it. */
function findHand(): Node | null {
	const overlay = MgrUi.Instance.node.children.find((one) => one.name === "GuideUI" && one.active);
	const hand = overlay?.getChildByName("finger");
	return hand?.active && overlay!.opacity > 0 && hand.opacity > 0 ? hand : null;
}

const steps = () => GuideCfg.Instance.getCfg().flatMap(({ id, type }) => (type === GuideType.Special ? [id] : []));
const isOpen = (id: number) => !GuideMgr.instance.isCompleteSpecialGuide(id);

/** More taps on one place lead nowhere: the next place of that lesson is missing. */
const MOST_TAPS = 30;

/**
 * Does what the hand asks for until nobody asks any more, and answers the steps that were shown. `disturb` comes in between,
 * once at each step.
 */
async function followHand(game: TestGame, disturb = async () => {}): Promise<ReadonlySet<number>> {
	const shown = new Set<number>();
	const taps = new Map<number, number>();
	const isLost = () => Math.max(0, ...taps.values()) > MOST_TAPS;
	for (let idle = 0; idle < 400 && !isLost() && steps().some(isOpen); idle++) {
		await game.run(0.5);
		const hand = findHand();
		const step = GuideMgr.instance.getCurTask()?.id ?? 0;
		if (hand) {
			idle = 0;
			const isNew = !shown.has(step);
			shown.add(step);
			if (isNew) await disturb();
			else {
				taps.set(step, (taps.get(step) ?? 0) + 1);
				touch.tap(hand);
			}
		} else if (idle % 10 === 9) lookAround();
	}
	return shown;
}

/** The player puts away what tells of a gain, leaves dungeons, and plays on until something new happens. */
function lookAround(): void {
	const popup = MgrUi.Instance.viewList.findLast((view) => view.parent?.name !== "pages");
	if (popup && popup.name !== "UIRobView") MgrUi.Instance.closeView(popup);
	else if (BattleWorld.Instance.currGameModeType !== GAME_LEVEL_TYPE.Normal) void BattleWorld.Instance.exitBossLevel();
	else if (MgrUi.Instance.viewList.length > 0) MgrUi.Instance.closeAll();
	else causes[steps().find((step) => isOpen(step) && step in causes) ?? 0]?.();
}

/** What the lessons are for; the rest are doors on the way there and back. */
const goals = () => GuideCfg.Instance.getCfg().flatMap(({ id, doors }) => (doors ? [id] : []));

it.each<[string, (game: TestGame) => Promise<void>]>([
	["in peace", async () => {}],
	[
		"while popups come in between",
		async (game) => {
			const popup = await MgrUi.Instance.openViewAsync(UIPrefabs.UISetView);
			await game.run(0.5);
			expect(findHand()).toBeNull();
			MgrUi.Instance.closeView(popup!);
		},
	],
	[
		"though the game ends behind each step",
		async (game) => {
			touch.tap(findHand()!);
			await startAgain(game);
		},
	],
])(
	"every lesson leads to its end %s, and pays once",
	async (_, disturb) => {
		const game = await startRich();
		const pay = vi.spyOn(UserData.prototype, "addItem");
		const shown = await followHand(game, () => disturb(game));
		expect(steps().filter(isOpen)).toEqual([]);
		expect(goals().filter((step) => !shown.has(step))).toEqual([]);
		const presents = pay.mock.calls.filter(([item, count]) => count === 100 && [ToyCoin, ToyChip].includes(item));
		expect(presents.map(([item]) => item)).toEqual([ToyCoin, ToyChip]);
		pay.mockRestore();
	},
	120_000,
);

it("nobody is taught what he has done by himself", async () => {
	const game = await startRich();
	await followHand(game);
	for (const { mode } of entrances) MgrLevel.Instance.addBossLevelCompleteCount(mode, 1);
	for (const key of ["specialGuideData", "wantedGuides"]) LocalStorage.setItem(key, "[]");
	await startAgain(game);
	const shown = await followHand(game);
	// Nobody knows whether he has seen these.
	const { TouchCombineButton, TouchAlchemyShop } = SpecialGuideEnum;
	expect(goals().filter((step) => shown.has(step))).toEqual([TouchCombineButton, TouchAlchemyShop]);
}, 60_000);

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
