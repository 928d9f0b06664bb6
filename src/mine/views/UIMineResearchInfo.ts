/*
 * Fills the panel for one chosen research: its present effect, the next one, the time and the
 * price, or the reason why it cannot go on. Setting `mineResearchId` is the way in, and redraws
 * everything. The redraw has two halves, so that a change in the number of cubes can update the
 * price and the button alone. Only the id is kept; levels and prices are read afresh each time.
 */
import { Language, RedDotComponent, RedDotParam, TimeUtil } from "../../core";
import { type Button, component, type Label, type Node } from "../../engine";
import { MineResearchCfg, PropCfg } from "../../tables";
import { showPrice, shutButton, Toast } from "../../ui";
import { cubeCount } from "../amounts";
import { MgrMineResearch } from "../MgrMineResearch";
import { MINE_RESEARCH_STATUS } from "../research";
import type { UIMineResearchItem } from "./UIMineResearchItem";

/** What the chosen research is good for, and the button that begins its next level. */
@component("UIMineResearchInfo")
export class UIMineResearchInfo extends RedDotParam {
	item!: UIMineResearchItem;
	nameLabel!: Label;
	/** How long the next level takes. */
	cdLabel!: Label;
	descLabel!: Label;
	nextDescLabel!: Label;
	btnEnhance!: Button;
	enhanceValueLabel!: Label;
	tipPreResearch!: Node;
	tipMax!: Node;

	/**
	 * 0 until one is chosen. The refresh methods look it up in the table unguarded, so they need a
	 * real id.
	 */
	private researchId = 0;

	get mineResearchId(): number {
		return this.researchId;
	}

	set mineResearchId(id: number) {
		// Stored first, because both the redraw and the red dot read it back.
		this.researchId = id;
		this.refresh();
		this.getComponent(RedDotComponent)?.refreshDot();
	}

	override getRedDotParam(): number {
		return this.researchId;
	}

	override onLoad(): void {
		this.btnEnhance.node.on("click", this.onClickEnhance, this);
	}

	private onClickEnhance(): void {
		// Nothing is redrawn here on success; the page does that when it hears that a research has
		// started.
		if (MgrMineResearch.Instance.lvup(this.researchId)) return;
		Toast.warn(Language.Instance.getLangByID("research_short"));
	}

	refresh(): void {
		this.refreshInfo();
		this.refreshEnhance();
	}

	refreshInfo(): void {
		const research = MgrMineResearch.Instance;
		const { name, maxLevel, propType, value } = MineResearchCfg.Instance.get(this.researchId)!;
		const { level, status } = research.getData(this.researchId);
		const isClosed = status === MINE_RESEARCH_STATUS.Close;
		// Keeps `value[level + 1]` within the levels: with a highest level of 5, level 4 still
		// shows `value[5]`, and level 5 shows no next effect.
		const hasNext = !isClosed && level < maxLevel;
		this.item.setResearch(this.researchId);
		this.nameLabel.string = Language.Instance.getLangByID(name);
		// A closed research shows what its first level would give.
		this.descLabel.string = PropCfg.Instance.getDesc(propType, value[isClosed ? 1 : level]);
		// The parent is switched, so the arrow beside the text goes with it.
		this.nextDescLabel.node.parent!.active = hasNext;
		if (hasNext) this.nextDescLabel.string = PropCfg.Instance.getDesc(propType, value[level + 1]);
		const seconds = research.getUpgradingNeedTime(this.researchId, level);
		this.cdLabel.node.parent!.active = hasNext;
		this.cdLabel.string = hasNext ? TimeUtil.msToHMS(seconds * 1000) : "";
	}

	refreshEnhance(): void {
		const { level, status } = MgrMineResearch.Instance.getData(this.researchId);
		const price = MineResearchCfg.Instance.getExpend(this.researchId, level);
		const isEnough = cubeCount() >= price;
		this.tipPreResearch.active = status === MINE_RESEARCH_STATUS.Close;
		this.tipMax.active = status === MINE_RESEARCH_STATUS.MaxLevel;
		// The button and the two tips share one place in the panel; a research has one status, so
		// exactly one of the three is seen.
		this.btnEnhance.node.active = !this.tipPreResearch.active && !this.tipMax.active;
		// True whichever research is under way, not just for this one.
		const isBusy = MgrMineResearch.Instance.currUpgradingId > 0;
		shutButton(this.btnEnhance, "busy", isBusy);
		this.enhanceValueLabel.string = String(price);
		showPrice(this.btnEnhance, this.enhanceValueLabel, isEnough);
	}
}
