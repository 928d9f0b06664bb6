import { GameConst, GuidePlace, MASTERY_TYPE, MgrUi, UIMasterHelperPrefab, upToDate } from "../../../core";
import { type Button, component, type Label, type Node, type ScrollView, Toggle } from "../../../engine";
import { neighbours, UserData } from "../../../player";
import type { MasteryRow } from "../../../tables";
import { paintPrice, showPrice, shutButton, UIPool } from "../../../ui";
import { MASTERY_STATUS } from "../MasteryTreeMgr";
import { trees } from "./trees";
import type { UIMasteryInfo } from "./UIMasteryInfo";
import { UIMasteryItem } from "./UIMasteryItem";

/** From node to node, and from layer to layer. */
const STEP = 160;
/** Room above the topmost node, for the light and for the buttons that lie over it. */
const CROWN = 130;

/** A mastery tree, which grows upwards, and what can be done with the chosen node. */
@component("UIMasteryView")
export class UIMasteryView extends UIPool {
	masteryType = MASTERY_TYPE.Common;
	spLabel!: Label;
	scrollView!: ScrollView;
	/** Holds the nodes; its foot is that of the tree. */
	content!: Node;
	info!: UIMasteryInfo;
	btnReset!: Button;
	resetPrice!: Label;
	btnEnhance!: Button;
	enhancePrice!: Label;
	btnHelper!: Button;

	private readonly items = new Map<number, UIMasteryItem>();
	private currSelectId = 1;

	override onLoad(): void {
		this.createItems();
		this.btnEnhance.node.on("click", () => this.tree.manager.lvup(this.currSelectId), this);
		this.btnReset.node.on("click", () => this.tree.manager.reset(), this);
		this.btnHelper.node.on("click", () => void MgrUi.Instance.openViewAsync(UIMasterHelperPrefab), this);
		neighbours.guide.pointAt(this.tree.lesson, this.btnEnhance.node);
	}

	override onEnable(): void {
		this.setCurrInfo(this.currSelectId);
		this.scheduleOnce(() => this.goToAffordable());
	}

	override start(): void {
		this.select(this.currSelectId);
	}

	/** The badge counts nodes that the points would do for: the tree opens at one of them. */
	private goToAffordable(): void {
		const next = this.getNext();
		if (next !== this.currSelectId) this.select(next);
	}

	/** The chosen node, unless the points do only for others. */
	private getNext(): number {
		const affordable = this.tree.manager.getAffordable();
		const isBest = affordable.length === 0 || affordable.includes(this.currSelectId);
		return isBest ? this.currSelectId : Math.max(...affordable);
	}

	private get tree() {
		return trees[this.masteryType];
	}

	// The nodes

	private createItems(): void {
		const { rows, manager } = this.tree;
		let layer = 1;
		for (let nodes = rows.getLayers(layer); nodes; nodes = rows.getLayers(++layer)) {
			for (const [index, row] of nodes.entries()) this.createItem(row, index, nodes.length);
		}
		const known = [...manager.getAllDatas().values()].filter(({ status }) => status !== MASTERY_STATUS.Close);
		this.currSelectId = Math.max(1, ...known.map(({ id }) => id));
		const page = this.content.parent!;
		page.height = Math.max(STEP * layer + CROWN, page.parent!.height);
		this.content.y = -page.height;
	}

	private createItem(row: MasteryRow, index: number, count: number): void {
		const { id, layer, icon, pre } = row;
		const node = this.get();
		this.content.addChild(node);
		node.siblingIndex = 0;
		node.setPosition((index - (count - 1) / 2) * STEP, layer * STEP);
		const item = node.getComponent(UIMasteryItem)!;
		item.masteryType = this.masteryType;
		item.masteryId = id;
		item.setIcon(icon);
		item.creatLineLines(pre.map((before) => this.items.get(before)!.node));
		node.on("toggle", () => this.setCurrInfo(id), this);
		this.items.set(id, item);
	}

	/** Chooses a node, and brings it to the middle of the view. */
	private select(id: number): void {
		const { node } = this.items.get(id)!;
		node.getComponent(Toggle)!.check();
		const page = this.content.parent!;
		const fromTop = page.height - node.y;
		this.scrollView.scrollToOffset({ x: 0, y: fromTop - page.parent!.height / 2 }, 0);
	}

	// The chosen one

	private setCurrInfo(id: number): void {
		this.currSelectId = id;
		this.info.masteryType = this.masteryType;
		this.info.masteryId = id;
		this.enhancePrice.string = String(this.tree.rows.get(id)!.costSp);
		upToDate(this, this.refresh);
	}

	private refresh(): void {
		for (const item of this.items.values()) {
			item.refreshStatus();
			item.refreshLinkLineStatus();
		}
		this.refreshBtnStatus();
		this.refreshSpCount();
		this.showWayOn();
	}

	/** The hand goes to a node that the points do for, and then to the button. */
	private showWayOn(): void {
		if (this.masteryType !== MASTERY_TYPE.Common) return;
		const next = this.getNext();
		const place = next === this.currSelectId ? this.btnEnhance.node : this.items.get(next)!.node;
		neighbours.guide.pointAt(GuidePlace.LearnMastery, place);
	}

	private refreshBtnStatus(): void {
		const { manager } = this.tree;
		shutButton(this.btnReset, "over", !manager.getResetEnable());
		this.refreshDiamond();
		this.btnEnhance.node.active = manager.getData(this.currSelectId)?.status === MASTERY_STATUS.Open;
	}

	private refreshSpCount(): void {
		const points = Math.trunc(Number(UserData.Instance.getItem(this.tree.currency)));
		const isEnough = points >= this.tree.rows.get(this.currSelectId)!.costSp;
		this.spLabel.string = String(points);
		paintPrice(this.spLabel, isEnough);
		showPrice(this.btnEnhance, this.enhancePrice, isEnough);
	}

	private refreshDiamond(): void {
		const price = GameConst.MASTERY_RESET_PRICE;
		this.resetPrice.string = String(price);
		showPrice(this.btnReset, this.resetPrice, Number(UserData.Instance.diams) >= price);
	}
}

/** The tree of those who have broken through. */
@component("UIBreakMasteryView")
export class UIBreakMasteryView extends UIMasteryView {
	override masteryType = MASTERY_TYPE.Break;
}
