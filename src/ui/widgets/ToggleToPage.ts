import {
	Component,
	component,
	loop,
	type Node,
	type PageView,
	services,
	type Toggle,
	type ToggleGroup,
} from "../../engine";
import { calledTab } from "./calledTab";

/** What pages hear on their nodes; "page-to-index" comes on the node that joins them. */
export const PAGE_EVENTS = { PageEnter: "page-enter", PageExit: "page-exit", PageToIdx: "page-to-index" } as const;

export type PageScroll = (previous: number, index: number) => void;

/** Keeps a strip of tabs and the pages they stand for in step. Only the page that is shown is active. */
@component("ToggleToPage")
export class ToggleToPage extends Component {
	toggleContainer!: ToggleGroup;
	pageView!: PageView;
	/** Fingers may turn the pages. */
	touchScrollPage = true;
	/** Shows the default page as soon as it is enabled. */
	enableAutoCheckPage = false;

	/** The page that is shown, −1 for none. */
	currIdx = -1;

	private defaultIndex: number | null = null;
	private customScroll: PageScroll | null = null;

	override onLoad(): void {
		for (const toggle of this.toggles) toggle.node.on("toggle", this.onToggle, this);
		if (this.touchScrollPage) this.pageView.node.on("page-turning", this.onTurned, this);
	}

	override onEnable(): void {
		// Whoever opens the view may still choose the page.
		loop.beforeDraw(() => this.enabledInHierarchy && this.settle(), this);
	}

	override start(): void {
		const [toggles, pages] = [this.toggles.length, this.getPages().length];
		if (toggles !== pages) services.log.error(`${this.node.path}: ${toggles} toggles, but ${pages} pages`);
	}

	override onDisable(): void {
		this.getPage(this.currIdx)?.emit(PAGE_EVENTS.PageExit);
		this.currIdx = -1;
	}

	/** Shows a page as if its tab had been tapped, within so many seconds. */
	checked(index: number, seconds = 0): void {
		if (index === this.currIdx || !this.toggles[index]) return;
		this.toggles[index].isChecked = true;
		this.pageView.scrollToPage(index, seconds);
		this.change(index);
	}

	/** The first page to whose tab a badge calls; the first of all while there is none. */
	get calledIdx(): number {
		const called = calledTab(this.toggles);
		return called ? this.toggles.indexOf(called) : 0;
	}

	/** The page that is shown when it is enabled, −1 for none. Who says nothing gets the one that a badge calls to. */
	setDefaultCheckedIdx(index = 0): void {
		this.defaultIndex = index;
	}

	/** Replaces the way from page to page. */
	setCustomScrollToPage(scroll: PageScroll | null): void {
		this.customScroll = scroll;
	}

	getToggleContainer(): ToggleGroup {
		return this.toggleContainer;
	}

	getPageView(): PageView {
		return this.pageView;
	}

	getPage(index: number): Node | undefined {
		return this.getPages()[index];
	}

	getPages(): readonly Node[] {
		return this.pageView.pages;
	}

	private get toggles(): Toggle[] {
		return this.toggleContainer.toggles;
	}

	private settle(): void {
		for (const [index, page] of this.getPages().entries()) if (index !== this.currIdx) page.active = false;
		// Without a finger nothing is to be seen on the way but the ground: the last page has gone already.
		if (!this.touchScrollPage) Object.assign(this.pageView, { draggable: false, turningTime: 0 });
		if (this.enableAutoCheckPage && this.currIdx < 0) this.checked(this.defaultIndex ?? this.calledIdx);
	}

	private onToggle(toggle: Toggle): void {
		if (!toggle.isChecked) return;
		const index = this.toggles.indexOf(toggle);
		if (index === this.currIdx) {
			this.node.emit(PAGE_EVENTS.PageToIdx, index);
			return;
		}
		if (this.customScroll) this.customScroll(this.currIdx, index);
		else this.pageView.scrollToPage(index);
		this.change(index);
	}

	private onTurned(): void {
		const index = this.pageView.currentPage;
		if (index === this.currIdx) return;
		const toggle = this.toggles[index];
		if (toggle) toggle.isChecked = true;
		this.change(index);
	}

	private change(index: number): void {
		const left = this.getPage(this.currIdx);
		left?.emit(PAGE_EVENTS.PageExit);
		if (left) left.active = false;
		this.currIdx = index;
		const page = this.getPage(index);
		if (page) page.active = true;
		page?.emit(PAGE_EVENTS.PageEnter);
		this.node.emit(PAGE_EVENTS.PageToIdx, index);
	}
}
