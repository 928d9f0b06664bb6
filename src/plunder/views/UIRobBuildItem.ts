import {
	ASSET_TYPE,
	assetItemChange,
	GlobalEvent,
	MgrUi,
	NumberPlus,
	SpecialGuideEnum,
	Tools,
	textOf,
	UIPrefabs,
} from "../../core";
import {
	type Button,
	Component,
	component,
	globalEvents,
	type Label,
	type Node,
	type Skeleton,
	type Sprite,
	type SpriteFrame,
	stopTweens,
	tween,
} from "../../engine";
import { neighbours } from "../../player";
import { AssetCfg } from "../../tables";
import { Toast, turnForever, type UIIcon } from "../../ui";
import { NOBODY } from "../buildings";
import { MgrRob } from "../MgrRob";
import type { CoinHop } from "./CoinHop";
import { CLOSE_UP, moveAway, moveMap } from "./camera";
import { collect } from "./collect";
import { UIRobBuildDetailView } from "./UIRobBuildDetailView";

const { TouchFirstBuild, TouchBuildReward } = SpecialGuideEnum;
/** Where the foot of a building stands on the screen while its details are open below. */
const ABOVE_DETAILS = 100;
const BOB = 25;
const BREATH = 0.3;

/** A building of the island: what it makes, who is at home, and what a tap does about it. */
@component("UIRobBuildItem")
export class UIRobBuildItem extends Component {
	buildingId = NOBODY;
	/** Over the bubble. */
	addBtn!: Button;
	/** Over the building. */
	buildBtn!: Button;
	buildIcon!: Sprite;
	/** Its lights, which are on while somebody works there. */
	lightsNode!: Node;
	/** The bubble of a building that makes nothing, with a hammer until it is built and then a place for a hero. */
	emptyNode!: Node;
	hammerNode!: Node;
	heroNode!: Node;
	/** The bubble of one that works, and that of one that is full. */
	circleNode!: Node;
	completeNode!: Node;
	circleSprite!: Sprite;
	coinIcons: UIIcon[] = [];
	coinLabels: Label[] = [];
	/** All bubbles. */
	addNode!: Node;
	selectedNode!: Node;
	lvNode!: Node;
	lvLabel!: Label;
	maxLvLabelNode!: Node;
	lvBgSprite!: Sprite;
	/** Of an ordinary level, and of the highest. */
	lvBgFrame: SpriteFrame[] = [];
	/** Calls to a building whose next level can be paid. */
	dotNode!: Node;
	lockNode!: Node;
	unlockTipLabel!: Label;
	levelUpAni!: Skeleton;
	/** Turns behind the full bubble. */
	skinNode!: Node;
	buildEffectNode!: Node;
	/** A coin that jumps out at the end of a cycle. */
	coinHop!: CoinHop;

	curHeroId = NOBODY;
	startTime = -1;

	private shownCoins = "0";
	private isBreathing = false;

	override onLoad(): void {
		this.addBtn.node.on("click", this.onAddClick, this);
		this.buildBtn.node.on("click", this.onBuildClick, this);
		this.lockNode.on("click", () => Toast.tip(this.unlockTipLabel.string), this);
		const bubbles = tween(this.emptyNode);
		void bubbles
			.by(0.5, { y: BOB }, { easing: "sineOut" })
			.by(0.5, { y: -BOB }, { easing: "sineIn" })
			.forever()
			.start();
		turnForever(this.skinNode);
	}

	override onEnable(): void {
		this.refresh();
		const { levelUpId } = MgrRob.Instance.getBuildingCfg(this.buildingId);
		globalEvents.on(assetItemChange(levelUpId), this.showWhetherPayable, this);
		globalEvents.on(GlobalEvent.RobDetailClose, this.onBuildDetailClose, this);
		globalEvents.on(GlobalEvent.AddRobHero, this.changHeroCallBack, this);
		globalEvents.on(GlobalEvent.RemoveRobHero, this.changHeroCallBack, this);
		globalEvents.on(GlobalEvent.LvUpBuild, this.LvUpBuildSuccess, this);
		globalEvents.on(GlobalEvent.RefreshRobLevel, this.RobLevelUp, this);
		globalEvents.on(GlobalEvent.RobSpeedUp, this.refreshBuild, this);
		globalEvents.on(GlobalEvent.ShowSeleted, this.showSeleted, this);
		globalEvents.on(GlobalEvent.MoveToTargetBuild, this.moveToBuild, this);
	}

	override onDisable(): void {
		globalEvents.targetOff(this);
	}

	override update(): void {
		const isWorking = this.curHeroId !== NOBODY && this.circleNode.active;
		this.circleSprite.fillRange = isWorking ? -this.shareOfCycle() : 0;
		const { stockCoin } = this.building;
		if (isWorking && stockCoin !== this.shownCoins) {
			this.coinHop.play(NumberPlus.sub(stockCoin, this.shownCoins));
			this.refreshBuild();
		}
	}

	getBuildId(): number {
		return this.buildingId;
	}

	refresh(): void {
		MgrRob.Instance.getMapCtr()?.setCanTouch(true);
		this.initBuild();
	}

	refreshBuild(): void {
		const rob = MgrRob.Instance;
		const { buildingId } = this;
		const { level, stockCoin, startTime } = this.building;
		const isWorking = this.curHeroId !== NOBODY;
		const isFull = rob.isMaxStockCoin(buildingId);
		const isOpen = rob.isUnlockBuild(buildingId);
		const isMax = level >= rob.getBuildMaxLevel(buildingId);
		this.startTime = startTime;
		this.shownCoins = stockCoin;
		for (const label of this.coinLabels) label.string = NumberPlus.format(stockCoin);

		this.emptyNode.active = !isWorking && stockCoin === "0";
		this.hammerNode.active = level === 0;
		this.heroNode.active = level > 0;
		this.circleNode.active = !this.emptyNode.active && !isFull;
		this.completeNode.active = !this.emptyNode.active && isFull;

		this.lockNode.active = !isOpen;
		this.lvNode.active = isOpen;
		this.addNode.active = isOpen;
		this.buildIcon.setState(isOpen ? "normal" : "gray");
		this.buildIcon.node.opacity = isOpen ? 255 : 128;

		this.lvLabel.string = String(level);
		this.lvLabel.node.active = !isMax;
		this.maxLvLabelNode.active = isMax;
		this.lvBgSprite.spriteFrame = this.lvBgFrame[isMax ? 1 : 0];

		this.showWhetherPayable();
		this.lightsNode.active = isWorking;
		this.breathe(isWorking && !isFull);
	}

	/** Sends for a hero, or takes out what was earned. */
	onAddClick(): void {
		const { level, stockCoin } = this.building;
		if (level === 0) return;
		if (stockCoin !== "0") {
			collect([this.buildingId]);
		} else if (this.curHeroId === NOBODY) {
			const data = { enterType: 0, heroId: NOBODY, buildingId: this.buildingId };
			void MgrUi.Instance.openViewAsync(UIPrefabs.UIRobAddHeroView, { data });
		}
	}

	/** Comes close and opens the door. */
	onBuildClick(): void {
		const { buildingId } = this;
		const { x, y } = this.node.parent!;
		MgrRob.Instance.getMapCtr()?.setCanTouch(false);
		moveMap({ x: -x, y: ABOVE_DETAILS - y }, CLOSE_UP);
		globalEvents.emit(GlobalEvent.ShowSeleted, buildingId);
		const open = MgrUi.Instance.getOpenView(UIPrefabs.UIRobBuildDetailView.url)?.getComponent(UIRobBuildDetailView);
		if (open) open.reuse({ buildingId });
		else
			void MgrUi.Instance.openViewAsync(UIPrefabs.UIRobBuildDetailView, {
				data: { buildingId },
				callback: this.receive,
			});
	}

	/** Who waited long for its details may have gone on to another building by now, or home. */
	private readonly receive = (details: Node): void => {
		if (!this.selectedNode.activeInHierarchy) MgrUi.Instance.closeView(details);
	};

	private get isFirst(): boolean {
		return this.buildingId === ASSET_TYPE.RobBuild1;
	}

	private get building() {
		return MgrRob.Instance.getBuildInfo(this.buildingId)!;
	}

	private showWhetherPayable(): void {
		const rob = MgrRob.Instance;
		this.dotNode.active = rob.isUnlockBuild(this.buildingId) && rob.canLvUpBuild(this.buildingId);
	}

	private shareOfCycle(): number {
		const seconds = MgrRob.Instance.getOutTime(this.buildingId);
		return (((Tools.GetNowTime() - this.startTime) / 1000) % seconds) / seconds;
	}

	private initBuild(): void {
		const { outId, unlockLevel } = MgrRob.Instance.getBuildingCfg(this.buildingId);
		this.unlockTipLabel.string = textOf("robUnlockTip", { value: unlockLevel });
		this.selectedNode.active = false;
		this.curHeroId = this.building.heroId;
		for (const icon of this.coinIcons) icon.icon = AssetCfg.Instance.get(outId)!.icon;
		this.refreshBuild();
		this.checkGuide();
	}

	/** The hero moved out, or into this building. */
	private changHeroCallBack(heroId: number, buildingId: number): void {
		if (heroId === this.curHeroId) this.curHeroId = NOBODY;
		else if (buildingId === this.buildingId) this.curHeroId = heroId;
		this.refreshBuild();
	}

	private LvUpBuildSuccess(buildingId: number): void {
		if (buildingId !== this.buildingId) return;
		this.levelUpAni.play("front", false);
		this.refreshBuild();
	}

	/** Something was collected: it may have opened this building. */
	private RobLevelUp(): void {
		this.refreshBuild();
	}

	private showSeleted(buildingId: number): void {
		this.selectedNode.active = buildingId === this.buildingId;
	}

	private onBuildDetailClose(): void {
		if (!this.selectedNode.active) return;
		MgrRob.Instance.getMapCtr()?.setCanTouch(true);
		moveAway();
		this.selectedNode.active = false;
	}

	private moveToBuild(buildingId: number): void {
		if (buildingId === this.buildingId && MgrRob.Instance.isUnlockBuild(buildingId)) this.onBuildClick();
	}

	/** A building at work swells and sinks a little, among sparks. */
	private breathe(isBusy: boolean): void {
		this.buildEffectNode.active = isBusy;
		if (isBusy === this.isBreathing) return;
		this.isBreathing = isBusy;
		const house = this.buildIcon.node.parent!;
		stopTweens(house);
		house.scale = 1;
		if (!isBusy) return;
		void tween(house)
			.to(BREATH, { scaleX: 1.02, scaleY: 0.98 })
			.to(BREATH, { scaleX: 1, scaleY: 1 })
			.to(BREATH, { scaleX: 0.98, scaleY: 1.02 })
			.to(BREATH, { scaleX: 1, scaleY: 1 })
			.forever()
			.start();
	}

	/** The first building shows players how all of them work. */
	private checkGuide(): void {
		if (!this.isFirst) return;
		const { guide } = neighbours;
		guide.pointAt(TouchFirstBuild, this.buildBtn.node);
		guide.pointAt(TouchBuildReward, this.addBtn.node, { isReady: () => this.building.stockCoin !== "0" });
	}
}
