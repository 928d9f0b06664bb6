import { BATTLE_STATUS, BattleWorld } from "../../src/battle";
import { GAME_LEVEL_TYPE, MgrUi, Stage } from "../../src/core";
import { director, type Node, type Toggle, touch } from "../../src/engine";
import { GuideMgr } from "../../src/guide";
import { Reach, reachOf } from "../../src/guide/places";
import { Menu } from "../../src/home/menu/Menu";
import { guidedPlace, listenersIn, randomPoint, tapAt } from "./fingers";

/** What leads back, by the names of buttons. */
const WAYS_OUT = /^(close|ok|cancel|leave|exit|receive)$/;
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
	tell(step: string): void;
}

/** Somebody who only wants back to the fight: he closes what is open, taps beside it, leaves dungeons and does as lessons say. */
export class CalmPlayer {
	constructor(private readonly hands: Hands) {}

	/** Goes back to the fight, then to each page of the menu and back. Answers what keeps him from it. */
	async lookAround(): Promise<string | null> {
		let obstacle = await this.overcome(beforeFight);
		for (const toggle of menu().menuToggles) {
			if (toggle.node.getChildByName("lock")?.active) continue;
			obstacle ??= (await this.overcome(() => beforePage(toggle), toggle)) ?? (await this.overcome(beforeFight));
		}
		return obstacle;
	}

	/** Answers what is still in the way after a minute. */
	private async overcome(findObstacle: () => string | null, toggle?: Toggle): Promise<string | null> {
		let quiet = 0;
		for (let seconds = 0; ; seconds += GLANCE) {
			const obstacle = findObstacle();
			quiet = obstacle ? 0 : quiet + GLANCE;
			if (quiet > QUIET || seconds > PATIENCE) return obstacle;
			if (obstacle) this.tap(toggle && !beforeFight() ? toggle.node : this.findWayOut());
			await this.hands.wait(GLANCE);
		}
	}

	/** Null when there is none, or now and then: a tap beside a popup closes many. */
	private findWayOut(): Node | null {
		const ways = listenersIn(director.scene!).filter((node) => WAYS_OUT.test(node.name));
		const free = [...ways, guidedPlace()].filter((node) => reachOf(node) === Reach.Free);
		return this.hands.random() < 0.8 ? (free[Math.floor(this.hands.random() * free.length)] ?? null) : null;
	}

	private tap(node: Node | null): void {
		this.hands.tell(`calmly taps ${node?.path ?? "somewhere"}`);
		if (node) touch.tap(node);
		else tapAt(randomPoint(this.hands.random));
	}
}

const menu = () => director.scene!.getComponentsInChildren(Menu)[0]!;

function beforePage({ node }: Toggle): string | null {
	return menu().menuPageContent.currOpenView ? null : `The page of ${node.name} doesn't open`;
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
	if (menu().menuToggles.some(({ isChecked }) => isChecked)) return "The menu shows a page that isn't there";
	return null;
}
