import { BATTLE_STATUS, BattleWorld } from "../../src/battle";
import { GAME_LEVEL_TYPE, MgrUi, Stage } from "../../src/core";
import { director, type Node, type Vec2 } from "../../src/engine";
import { middleOnScreen } from "../../src/engine/touch/hit-test";
import { GuideMgr } from "../../src/guide";
import { Reach, reachOf } from "../../src/guide/places";
import { Menu } from "../../src/home/menu/Menu";
import { guidedPlace, isReachable, listenersIn, randomPoint } from "./fingers";

/** What leads back, by the names of buttons. */
const WAYS_OUT = /^(close|ok|cancel|leave|exit|receive)$/;
/** In the menu. */
const PAGES = 5;
/** Seconds from one look at the screen to the next. */
const GLANCE = 0.8;
/** Seconds until something that keeps him is a fault. */
const PATIENCE = 60;
/** Seconds without anything new after which he is there. */
const QUIET = 2;

/** Whose hands he uses. */
interface Hands {
	random(): number;
	wait(seconds: number): Promise<void>;
	tap(place: Vec2): Promise<void>;
	tell(step: string): void;
}

/** Somebody who only wants back to the fight: he closes what is open, taps beside it, leaves dungeons and does as lessons say. */
export class CalmPlayer {
	constructor(private readonly hands: Hands) {}

	/** Goes back to the fight, then to each page of the menu and back. Answers what keeps him from it. */
	async lookAround(): Promise<string | null> {
		let obstacle = await this.overcome(beforeFight);
		for (let page = 0; !obstacle && page < PAGES; page++) {
			if (toggleOf(page)?.getChildByName("lock")?.active) continue;
			obstacle = (await this.overcome(() => beforePage(page), page)) ?? (await this.overcome(beforeFight));
		}
		return obstacle;
	}

	/** Answers what is still in the way after a minute. Each new step of a lesson gives him another one. */
	private async overcome(findObstacle: () => string | null, page?: number): Promise<string | null> {
		const steps = new Set<number>();
		let obstacle = findObstacle();
		for (let [quiet, kept] = [0, 0]; quiet < QUIET && kept < PATIENCE; ) {
			if (obstacle) await this.goOn(page === undefined || beforeFight() ? this.findWay() : toggleOf(page));
			await this.hands.wait(GLANCE);
			const step = GuideMgr.instance.getCurTask()?.id ?? 0;
			kept = steps.has(step) ? kept + GLANCE : 0;
			steps.add(step);
			obstacle = findObstacle();
			quiet = obstacle ? 0 : quiet + GLANCE;
		}
		return obstacle;
	}

	private findWay(): Node | null {
		const isFree = (node: Node | null) => reachOf(node) === Reach.Free;
		const place = guidedPlace();
		if (isFree(place)) return place;
		const ways = listenersIn(director.scene!).filter((node) => WAYS_OUT.test(node.name) && isFree(node));
		return ways[Math.floor(this.hands.random() * ways.length)] ?? null;
	}

	/** Some popups have no button, and close by a tap beside them. */
	private async goOn(way: Node | null): Promise<void> {
		if (way) {
			this.hands.tell(`calmly taps ${way.path}`);
			await this.hands.tap(middleOnScreen(way));
		} else if (MgrUi.Instance?.isOpen) await this.hands.tap(randomPoint(this.hands.random));
	}
}

const menu = () => director.scene!.getComponentsInChildren(Menu)[0];
const toggleOf = (page: number) => menu()?.menuToggles[page]?.node ?? null;

function beforePage(page: number): string | null {
	return menu()?.menuPageContent.currOpenView ? null : `The page of ${toggleOf(page)?.name} doesn't open`;
}

function beforeFight(): string | null {
	if (director.sceneName !== "Game") return "The game loads for ever";
	const { isOpen, isComing, viewList } = MgrUi.Instance;
	if (isOpen || isComing) return `There is no way out of ${viewList.map(({ name }) => name).join(" and ")}`;
	if (GuideMgr.instance.isInGuide()) return `Lesson ${GuideMgr.instance.getCurTask()?.id} doesn't end`;
	const world = BattleWorld.Instance;
	if (world.currGameModeType !== GAME_LEVEL_TYPE.Normal) return "There is no way out of a dungeon";
	if (Stage.Instance.isChanging || world.blackNode.opacity > 0) return "The field stays covered";
	if (world.PauseStatus || world.battleStatus !== BATTLE_STATUS.Battle) return "The fight doesn't go on";
	if (menu()?.menuToggles.some(({ isChecked }) => isChecked)) return "The menu shows a page that isn't there";
	const tab = toggleOf(0);
	if (tab?.activeInHierarchy && !isReachable(tab)) return "Something lies over the menu, and keeps all touches";
	return null;
}
