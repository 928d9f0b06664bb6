import {
	GlobalEvent,
	MenuToggleType,
	MgrUi,
	SpecialGuideEnum,
	UIBossKeyHelperPrefab,
	UNLOCKSYS_ID,
} from "../../../core";
import { type Button, Component, component, globalEvents, type Node, type ScrollView } from "../../../engine";
import { neighbours as playerNeighbours, UnlockCtrl } from "../../../player";
import { UIBossLevelItem } from "./UIBossLevelItem";

/** Each of them points at an entrance. */
/** The page of all dungeons, with a lock on those that the player hasn't reached. */
@component("UIBossView")
export class UIBossView extends Component {
	btnHelper!: Button;
	btnClose!: Button;
	goldRushNode!: Node;
	bossRushNode!: Node;
	dwarvenKingNode!: Node;
	relicesNode!: Node;
	LegionRushNode!: Node;
	bossScrollView!: ScrollView;

	private entrances: ReadonlyMap<UNLOCKSYS_ID, Node> = new Map();

	override onLoad(): void {
		this.entrances = new Map([
			[UNLOCKSYS_ID.GoldRush, this.goldRushNode],
			[UNLOCKSYS_ID.BossRush, this.bossRushNode],
			[UNLOCKSYS_ID.Trait, this.dwarvenKingNode],
			[UNLOCKSYS_ID.Relices, this.relicesNode],
			[UNLOCKSYS_ID.HeroRush, this.LegionRushNode],
		]);
		const { guide } = playerNeighbours;
		guide.pointAt(SpecialGuideEnum.TouchBossButton, enterButton(this.bossRushNode));
		guide.pointAt(SpecialGuideEnum.TouchCoinButton, enterButton(this.goldRushNode));
		guide.pointAt(SpecialGuideEnum.TouchSnowButton, enterButton(this.dwarvenKingNode));
		guide.pointAt(SpecialGuideEnum.TouchCaveRushButton, enterButton(this.relicesNode));
		guide.pointAt(SpecialGuideEnum.TouchLegionRushButton, enterButton(this.LegionRushNode));
		this.btnClose.node.on("click", closePage, this);
		this.btnHelper.node.on("click", () => void MgrUi.Instance.openViewAsync(UIBossKeyHelperPrefab), this);
	}

	override onEnable(): void {
		for (const system of this.entrances.keys()) this.checkLock(system);
		const { UnlockGoldRush, UnlockBossRush, UnlockTrait, UnlockRelices, UnlockHeroRush } = GlobalEvent;
		for (const event of [UnlockGoldRush, UnlockBossRush, UnlockTrait, UnlockRelices, UnlockHeroRush]) {
			globalEvents.on(event, this.checkLock, this);
		}
		globalEvents.on(GlobalEvent.GuideScrollToLast, this.scrollTo, this);
	}

	override onDisable(): void {
		globalEvents.targetOff(this);
	}

	checkLock(system: UNLOCKSYS_ID): void {
		const entrance = this.entrances.get(system);
		if (!entrance) return;
		UnlockCtrl.Instance.refreshUnlockNodeState(UnlockCtrl.Instance.isUnlock(system), entrance, system);
	}

	/** On a tall screen most of the list may be seen at once: it never goes beyond its end. */
	private scrollTo(y: number): void {
		this.bossScrollView.scrollToOffset({ x: 0, y: Math.min(y, this.bossScrollView.getMaxScrollOffset().y) });
	}
}

function enterButton(entrance: Node): Node {
	return entrance.getComponentInChildren(UIBossLevelItem)!.btnEnter.node;
}

function closePage(): void {
	globalEvents.emit(GlobalEvent.ClosePageView, MenuToggleType.Battle);
}
