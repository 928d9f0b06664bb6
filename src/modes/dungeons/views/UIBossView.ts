/*
 * Runs the page of dungeons: it tells the guide where the buttons are, shows the locks and scrolls
 * the list when asked to. entranceNodes runs parallel to entrances, and an index from one is used
 * in the other, so their orders must agree. Clicks and the guide's targets are set once on
 * loading, the scroll event at each enabling.
 */
import {
	GAME_LEVEL_TYPE,
	GlobalEvent,
	GuidePlace,
	MenuToggleType,
	MgrUi,
	UIBossKeyHelperPrefab,
	type UNLOCKSYS_ID,
	upToDate,
} from "../../../core";
import {
	type Button,
	Component,
	component,
	type Found,
	globalEvents,
	type Node,
	type ScrollView,
} from "../../../engine";
import { neighbours as playerNeighbours, UnlockCtrl } from "../../../player";
import { entrances } from "../list";
import { UIBossLevelItem } from "./UIBossLevelItem";

/** The page of all dungeons, with a lock on those that the player hasn't reached. */
@component("UIBossView")
export class UIBossView extends Component {
	btnHelper!: Button;
	btnClose!: Button;
	/** In the order of the list of dungeons. */
	entranceNodes: Node[] = [];
	bossScrollView!: ScrollView;

	// Names by which others know the entrances

	get goldRushNode(): Found<Node> {
		return this.entranceOf(GAME_LEVEL_TYPE.GoldRush);
	}

	get bossRushNode(): Found<Node> {
		return this.entranceOf(GAME_LEVEL_TYPE.BossRush);
	}

	get dwarvenKingNode(): Found<Node> {
		return this.entranceOf(GAME_LEVEL_TYPE.DwarvenKing);
	}

	get relicesNode(): Found<Node> {
		return this.entranceOf(GAME_LEVEL_TYPE.CaveRush);
	}

	get LegionRushNode(): Found<Node> {
		return this.entranceOf(GAME_LEVEL_TYPE.LegionRush);
	}

	override onLoad(): void {
		// An entrance without a lesson gives the guide nothing to point at.
		for (const [index, { lesson }] of entrances.entries()) {
			if (lesson) playerNeighbours.guide.pointAt(lesson, enterButton(this.entranceNodes[index]!));
		}
		// Only the boss rush has its arrows pointed out, as the help for the gate weighs the
		// difficulties of that mode alone.
		const { btnSub, btnAdd } = this.entranceOf(GAME_LEVEL_TYPE.BossRush).getComponent(UIBossLevelItem)!;
		playerNeighbours.guide.pointAt(GuidePlace.EasierGate, btnSub.node);
		playerNeighbours.guide.pointAt(GuidePlace.HarderGate, btnAdd.node);
		this.btnClose.node.on("click", closePage, this);
		this.btnHelper.node.on("click", () => void MgrUi.Instance.openViewAsync(UIBossKeyHelperPrefab), this);
	}

	override onEnable(): void {
		upToDate(this, this.checkLocks);
		globalEvents.on(GlobalEvent.GuideScrollToLast, this.scrollTo, this);
	}

	override onDisable(): void {
		// Drops whatever this page listens to on globalEvents, so a hidden page no longer scrolls.
		globalEvents.targetOff(this);
	}

	/**
	 * Goes through all entrances without stopping at the first match, since several may open with
	 * the same system.
	 */
	checkLock(system: UNLOCKSYS_ID): void {
		const isOpen = UnlockCtrl.Instance.isUnlock(system);
		for (const [index, { opens }] of entrances.entries()) {
			if (opens === system) UnlockCtrl.Instance.refreshUnlockNodeState(isOpen, this.entranceNodes[index]!, system);
		}
	}

	private checkLocks(): void {
		for (const { opens } of entrances) this.checkLock(opens);
	}

	/**
	 * The mode must have an entrance: otherwise findIndex gives -1, and there is no node.
	 */
	private entranceOf(mode: GAME_LEVEL_TYPE): Node {
		return this.entranceNodes[entrances.findIndex((entrance) => entrance.mode === mode)]!;
	}

	/** On a tall screen most of the list may be seen at once: it never goes beyond its end. */
	private scrollTo(y: number): void {
		// If the end is at 300, a wish for 500 leads to 300, and one for 200 to 200.
		this.bossScrollView.scrollToOffset({ x: 0, y: Math.min(y, this.bossScrollView.getMaxScrollOffset().y) });
	}
}

/**
 * Each entrance needs a UIBossLevelItem, or a class derived from it.
 */
function enterButton(entrance: Node): Node {
	return entrance.getComponentInChildren(UIBossLevelItem)!.btnEnter.node;
}

/**
 * Names the same toggle with which UIBossLevelMask asks for the page.
 */
function closePage(): void {
	globalEvents.emit(GlobalEvent.ClosePageView, MenuToggleType.Battle);
}
