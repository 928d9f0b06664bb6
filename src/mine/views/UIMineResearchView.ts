import { ASSET_TYPE, assetItemChange, GlobalEvent, MgrUi, SpecialGuideEnum, UIPrefabs } from "../../core";
import { type Button, component, globalEvents, type Node, type ScrollView, Toggle } from "../../engine";
import { MgrAds, OpenUIType } from "../../platform";
import { neighbours } from "../../player";
import { MineResearchCfg } from "../../tables";
import { type AddCoinLabel, scrollToMiddle, UIPool, ViewAnimCtrl } from "../../ui";
import { cubeCount } from "../amounts";
import { MgrMineResearch, ROOT } from "../MgrMineResearch";
import type { UIMineResearchInfo } from "./UIMineResearchInfo";
import { UIMineResearchItem } from "./UIMineResearchItem";
import type { UIMineResearchUpgrading } from "./UIMineResearchUpgrading";

const STEP = 200;
/** From the upper edge to the first layer. */
const TOP = 100;
/** Below the last layer, so that it can be scrolled clear of the countdown. */
const FOOT = 270;

/** The tree of researches, what the chosen one does, and the one that is under way. */
@component("UIMineResearchView")
export class UIMineResearchView extends UIPool {
	cubeCountLabel!: AddCoinLabel;
	/** Holds the tree. */
	content!: Node;
	scrollView!: ScrollView;
	info!: UIMineResearchInfo;
	upgrading!: UIMineResearchUpgrading;
	btnClose!: Button;

	private readonly items = new Map<number, UIMineResearchItem>();
	private currSelectId = ROOT;

	override onLoad(): void {
		this.btnClose.node.on("click", () => this.getComponent(ViewAnimCtrl)!.onClose(), this);
		this.buildTree();
		this.currSelectId = Math.max(ROOT, ...MgrMineResearch.Instance.getAllDatas().map(({ id }) => id));
	}

	override start(): void {
		this.select(this.currSelectId);
	}

	override onEnable(): void {
		this.showCubes();
		this.info.mineResearchId = this.currSelectId;
		const { MineResearchStartUpgrading, CompleteResearch } = GlobalEvent;
		globalEvents.on(assetItemChange(ASSET_TYPE.MineCube), this.showCubes, this);
		globalEvents.on(MineResearchStartUpgrading, this.showRunning, this);
		globalEvents.on(CompleteResearch, this.showRunning, this);
		globalEvents.on(GlobalEvent.MineResearchComplete, this.onChanged, this);
		globalEvents.on(GlobalEvent.MineResearchUnlock, this.onChanged, this);
		globalEvents.on(GlobalEvent.CloseAllMineView, () => this.getComponent(ViewAnimCtrl)!.onClose(), this);
		for (const item of this.items.values()) item.refresh();
		this.showRunning();
		this.scheduleOnce(() => this.goToAffordable());
		neighbours.guide.pointAt(SpecialGuideEnum.TouchUpgradeMineButton, this.info.btnEnhance.node);
		MgrAds.Instance.showBanner(OpenUIType.Mine);
	}

	override onDisable(): void {
		globalEvents.targetOff(this);
		MgrAds.Instance.hideBanner();
	}

	/** Layer by layer, so that what comes before a research is there when its lines are drawn. */
	private buildTree(): void {
		let layer = 0;
		for (let ids = MineResearchCfg.Instance.getLayerIds(0); ids.length > 0; ) {
			for (const [index, id] of ids.entries()) {
				this.addItem(Number(id), STEP * index - (STEP / 2) * (ids.length - 1), -(TOP + STEP * layer));
			}
			ids = MineResearchCfg.Instance.getLayerIds(++layer);
		}
		this.content.height = TOP + STEP * (layer - 1) + FOOT;
	}

	private addItem(id: number, x: number, y: number): void {
		const node = this.get();
		node.setPosition(x, y);
		this.content.addChild(node);
		node.siblingIndex = 0;
		const item = node.getComponent(UIMineResearchItem)!;
		item.setResearch(id);
		item.creatLineLines(MineResearchCfg.Instance.get(id)!.pre.map((before) => this.items.get(before)!.node));
		node.on("toggle", () => this.choose(id), this);
		this.items.set(id, item);
	}

	private choose(id: number): void {
		if (!this.items.get(id)!.getComponent(Toggle)!.isChecked) return;
		this.currSelectId = id;
		this.info.mineResearchId = id;
	}

	private select(id: number): void {
		const { node } = this.items.get(id)!;
		node.getComponent(Toggle)!.check();
		scrollToMiddle(this.scrollView, node);
	}

	/** The badge counts what can be studied now: the tree opens at one of these. */
	private goToAffordable(): void {
		const research = MgrMineResearch.Instance;
		const ready = research.currUpgradingId > 0 ? [] : research.getLvupEnableDatas().map(({ id }) => id);
		if (ready.length > 0 && !ready.includes(this.currSelectId)) this.select(Math.max(...ready));
	}

	private showCubes(): void {
		this.cubeCountLabel.setValue(cubeCount());
		if (this.info.mineResearchId) this.info.refreshEnhance();
	}

	/** The countdown, or what has come of it. */
	private showRunning(): void {
		const research = MgrMineResearch.Instance;
		const id = research.currUpgradingId;
		this.info.refresh();
		if (id > 0 && !research.isCompleteCur()) {
			this.upgrading.startLvup(id);
			return;
		}
		this.upgrading.complete();
		if (id > 0) void MgrUi.Instance.openViewAsync(UIPrefabs.MineResearchComplete, { data: id });
	}

	private onChanged(id: number): void {
		const item = this.items.get(id);
		item?.refresh();
		// what this research leads to has lines of its own to it
		for (const other of this.items.values()) other.refreshLinkLineStatus();
		// whichever it was: while one is under way, no other can begin
		this.info.refresh();
	}
}
