/*
 * Shows the odds of one kind of summon as pages to leaf through, one for each level. The caller
 * opens the view and then calls `initData`, which fits the number of pages to the kind, fills them
 * and turns to the wanted level. Arrows and swipes both end in `refresh`, which reads the current
 * page back from the page view.
 */
import { Language, type SUMMON_TYPE } from "../../../core";
import {
	type Button,
	Component,
	component,
	instantiate,
	type Label,
	type PageView,
	type Prefab,
} from "../../../engine";
import { MgrSummon } from "../MgrSummon";
import { UISummonRateItem } from "./UISummonRateItem";

const TURN_SECONDS = 0.1;

/** The odds of each quality: a page for each summon level. */
@component("UISummonRateView")
export class UISummonRateView extends Component {
	pageView!: PageView;
	summonRateItemPrefeb!: Prefab;
	leftBtn!: Button;
	rightBtn!: Button;
	levelText!: Label;

	override onLoad(): void {
		this.leftBtn.node.on("click", () => this.turnTo(this.pageView.currentPage - 1), this);
		this.rightBtn.node.on("click", () => this.turnTo(this.pageView.currentPage + 1), this);
		this.pageView.node.on("page-turning", this.refresh, this);
	}

	/** Shows the odds of this kind, opened at this level. */
	initData(level: number, type: SUMMON_TYPE): void {
		const { pageView } = this;
		const levels = MgrSummon.Instance.maxLevel(type);
		// `slice` gives a copy, so removing pages does not upset the loop.
		for (const page of pageView.pages.slice(levels)) {
			pageView.removePage(page);
			page.destroy();
		}
		while (pageView.pages.length < levels) pageView.addPage(instantiate(this.summonRateItemPrefeb));
		for (const [index, page] of pageView.pages.entries()) page.getComponent(UISummonRateItem)!.init(index + 1, type);
		// Levels count from 1 and pages from 0: level 4 is page 3.
		this.turnTo(level - 1);
	}

	private turnTo(index: number): void {
		this.pageView.scrollToPage(index, TURN_SECONDS);
		this.refresh();
	}

	private refresh(): void {
		const { currentPage, pages } = this.pageView;
		this.levelText.string = `${Language.Instance.getLangByID("Level")}${currentPage + 1}`;
		// Hiding the arrows at both ends keeps their clicks from asking for a page that does not
		// exist.
		this.leftBtn.node.active = currentPage > 0;
		this.rightBtn.node.active = currentPage < pages.length - 1;
	}
}
