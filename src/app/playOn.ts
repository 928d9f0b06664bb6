import { BattleWorld } from "../battle";
import { GAME_LEVEL_TYPE, MgrUi, SpecialGuideEnum as Step, WAYS } from "../core";
import type { TestGame } from "../core/testing";
import { director, type Node, Toggle, touch } from "../engine";
import { GuideMgr } from "../guide";
import { bringIntoSight } from "../guide/places";
import { MINE_TILE_STATUS } from "../mine";
import { UIMineItem } from "../mine/views/UIMineItem";
import { MgrLegionRush } from "../modes";
import { HeroData } from "../player";
import { HeroCfg, HeroExpCfg } from "../tables";

/** Seconds, as on a phone that saves its battery. */
export const FRAME = 1 / 30;

/**
 * What a player does whom nobody shows anything: he puts away what tells of a gain, ends his fights, and then does what brings
 * the next lesson. `steps` are those that he hasn't been taught.
 */
export async function playOn(game: TestGame, steps: readonly number[]): Promise<void> {
	const popup = MgrUi.Instance.viewList.findLast((view) => view.parent?.name !== "pages");
	const mode = BattleWorld.Instance.currGameModeType;
	if (mode === GAME_LEVEL_TYPE.LegionRush) await march(game, popup);
	else if (mode !== GAME_LEVEL_TYPE.Normal) return;
	else if (popup && popup.name !== "UIRobView") MgrUi.Instance.closeView(popup);
	else if (MgrUi.Instance.viewList.length > 0) MgrUi.Instance.closeAll();
	else await deeds[steps.find((step) => step in deeds) ?? 0]?.(game);
}

/** What makes the game begin lessons that wait neither for a system nor for a quest, by their first steps. */
const deeds: Readonly<Record<number, (game: TestGame) => Promise<void>>> = {
	900: dig,
	1001: dig,
	1200: (game) => enterDungeon(game, [Step.TouchCaveRushMenu, Step.TouchCaveRushButton]),
	1401: (game) => enterDungeon(game, [Step.TouchLegionRushMenu, Step.TouchLegionRushButton]),
	1801: (game) => raiseHero(game, 0),
	1901: (game) => raiseHero(game, 1),
};

/** Taps one place after another, as soon as it is there. */
async function walk(game: TestGame, way: readonly number[]): Promise<void> {
	for (const id of way) {
		await game.run(1, FRAME);
		const place = GuideMgr.instance.getGuideNode(id);
		if (!place?.activeInHierarchy) return;
		bringIntoSight(place);
		await game.run(0.5, FRAME);
		touch.tap(place);
	}
}

/** Its own lesson leads there first. */
async function enterDungeon(game: TestGame, way: readonly [menu: number, entrance: number]): Promise<void> {
	if (GuideMgr.instance.isCompleteSpecialGuide(way[1])) await walk(game, way);
}

async function dig(game: TestGame): Promise<void> {
	await walk(game, [Step.TouchMineMenu, Step.TouchMine]);
	await game.run(1, FRAME);
	const tiles = director.scene!.getComponentsInChildren(UIMineItem);
	for (const { node, status } of tiles) {
		if (status !== MINE_TILE_STATUS.Open || !node.activeInHierarchy) continue;
		touch.tap(node);
		await game.run(0.3, FRAME);
	}
}

/** Takes one gift of the crowd after another, and goes home with a ring. */
async function march(game: TestGame, popup: Node | undefined): Promise<void> {
	const gift = popup?.getComponentInChildren(Toggle);
	if (gift && popup!.name === "UILegionSelectPropView") touch.tap(gift.node);
	await game.run(0.5, FRAME);
	const hasRing = MgrLegionRush.Instance.getCurRingId() >= 0;
	const buttons = [hasRing ? "exit" : "enter", "enter", "close"].map((name) => popup?.getChildByPath(`panel/${name}`));
	const button = buttons.find((one) => one?.activeInHierarchy);
	if (button) touch.tap(button);
}

/** Weeks pass until the hero needs only one more shard for the last level before his break, or so many levels beyond. */
async function raiseHero(game: TestGame, beyond: number): Promise<void> {
	const { battleId } = HeroData.Instance;
	const { level, exp } = HeroData.Instance.getData(battleId)!;
	let missing = -exp;
	for (let one = level; one < HeroCfg.Instance.get(battleId)!.maxLevel + beyond; one++) {
		missing += HeroExpCfg.Instance.get(one)!;
	}
	if (missing > 1) HeroData.Instance.addExp(battleId, missing - 1);
	else await walk(game, WAYS.raiseHero);
}
