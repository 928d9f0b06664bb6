import { expect, it, vi } from "vitest";
import { BattleWorld } from "../battle";
import {
	ASSET_TYPE,
	GAME_LEVEL_TYPE,
	GameConst,
	GlobalEvent,
	LocalStorage,
	MgrUi,
	QUEST_STATUS,
	UIPrefabs,
} from "../core";
import { director, globalEvents, type Node, touch } from "../engine";
import { GuideMgr, questWays } from "../guide";
import { guidePlaces } from "../guide/places";
import { MgrHero } from "../heroes";
import { IDLE_CHEST_TIME } from "../home/hud/startPopups";
import { HeroData, UserData } from "../player";
import { enrichSamplePlayer } from "../player/samplePlayer";
import { QuestChain } from "../quests";
import { MgrRing } from "../relics";
import { GuideCfg } from "../tables";
import { startWholeGame } from "./wholeGame";

const { RobCoin1, RobCoin2, RobCoin3, Fork, AlchemyCoin } = ASSET_TYPE;
/** Seconds: the island needs a minute for its first coins. */
const PATIENCE = 150;
const places = [vi.spyOn(guidePlaces, "add"), vi.spyOn(guidePlaces, "move")];
const NEVER = [{ type: 0, args: [-1] }];

const openMine = () => globalEvents.emit(GlobalEvent.ShowPageView, 3);
const raiseHero = (isHighEnough: () => boolean) => {
	for (let i = 0; i < 500 && !isHighEnough(); i++) HeroData.Instance.addExp(HeroData.Instance.battleId, 1000);
};
/** What has just happened when a lesson begins, by its hundred. */
const before: Readonly<Record<number, () => void>> = {
	9: openMine,
	12: () => {
		const data = { asset: Fork, count: 10, type: GAME_LEVEL_TYPE.CaveRush };
		void MgrUi.Instance.openViewAsync(UIPrefabs.BossLevelReward, { data });
	},
	14: () => {
		const { id } = MgrRing.Instance.createRing({ quality: 2, ringLevel: 1 });
		const data = { wave: 3, ringId: id, gifts: [] };
		void MgrUi.Instance.openViewAsync(UIPrefabs.LegionEndView, { data });
	},
	18: () => raiseHero(() => MgrHero.Instance.getFirstBreakHeroId() > 0),
	19: () => raiseHero(() => MgrHero.Instance.getOver100HeroId() > 0),
};

/** A player who has everything and was taught nothing. */
async function startRich() {
	const game = await startWholeGame();
	enrichSamplePlayer();
	for (const coin of [RobCoin1, RobCoin2, RobCoin3]) UserData.Instance.addItem(coin, 100000);
	UserData.Instance.setItem(AlchemyCoin, 0); // there must be room for today's
	GuideMgr.instance.skipAll();
	LocalStorage.flush(true);
	globalEvents.emit(GlobalEvent.Restart);
	await game.run(10);
	for (const key of ["specialGuideData", "wantedGuides"]) LocalStorage.setItem(key, "[]");
	LocalStorage.setItem("lastGuideId", -1);
	// none of them counts as missed
	const config = GuideCfg.Instance.getCfg().map((row) => ({ ...row, conditions: NEVER }));
	GuideMgr.instance.init({ saveHandler: () => {}, guideData: { 0: { stage: 99, step: 0 } }, config });
	return game;
}

/** The guide's hand, if the player sees it. */
function findHand(): Node | null {
	const overlay = MgrUi.Instance.node.children.find((one) => one.name === "GuideUI" && one.active);
	const hand = overlay?.getChildByName("finger");
	return hand?.active && overlay!.opacity > 0 && hand.opacity > 0 ? hand : null;
}

it.each([
	["in peace", false],
	["while popups come in between", true],
])(
	"every lesson leads to its end %s",
	async (_, isDisturbed) => {
		const game = await startRich();
		const guide = GuideMgr.instance;
		const steps = GuideCfg.Instance.getCfg().flatMap(({ id, type }) => (type === 1 ? [id] : []));
		const missed: Record<number, number[]> = {};
		const blind: number[] = [];
		for (const lesson of new Set(steps.map((id) => Math.trunc(id / 100)))) {
			const own = steps.filter((id) => Math.trunc(id / 100) === lesson);
			const isOver = () => own.every((id) => guide.isCompleteSpecialGuide(id));
			if (BattleWorld.Instance.currGameModeType !== GAME_LEVEL_TYPE.Normal) void BattleWorld.Instance.exitBossLevel();
			await game.run(3);
			MgrUi.Instance.closeAll();
			await game.run(1);
			before[lesson]?.();
			guide.checkSpecial(own[0]!);
			let last = 0;
			let idle = 0;
			for (let seconds = 0; seconds < PATIENCE && !isOver(); seconds += 0.5) {
				await game.run(0.5);
				const hand = findHand();
				const id = guide.getCurTask()?.id ?? 0;
				if (hand && isDisturbed && id !== last) {
					last = id;
					const popup = await MgrUi.Instance.openViewAsync(UIPrefabs.UISetView);
					await game.run(0.5);
					if (findHand()) blind.push(id);
					MgrUi.Instance.closeView(popup!);
				} else if (hand) touch.tap(hand);
				idle = hand ? 0 : idle + 1;
				// The player puts away what tells of a gain, but waits on the island.
				const popup = MgrUi.Instance.viewList.findLast((view) => view.parent?.name !== "pages");
				if (idle > 8 && popup && popup.name !== "UIRobView") {
					MgrUi.Instance.closeView(popup);
					idle = 0;
				}
			}
			const open = own.filter((id) => !guide.isCompleteSpecialGuide(id));
			if (open.length > 0) missed[lesson] = open;
		}
		const known = new Set(places.flatMap(({ mock }) => mock.calls.map(([id]) => id)));
		expect([missed, blind, steps.filter((id) => !known.has(id))]).toEqual([{}, [], []]);
	},
	60_000,
);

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
