import { Component } from "../component";
import type { Node } from "../node";
import { component } from "../registry";
import { setTouchTaker } from "../touch";
import type { ScrollTrack } from "./scrolling/scroll-track";
import { Scroller, type ScrollHost } from "./scrolling/scroller";

/** Pixels per second that turn a page, however short the way. */
const flickSpeed = 300;
/** The share of a page that turns it when it is dragged slowly. */
const turningShare = 0.3;

/**
 * Shows one of its content's children at a time; fingers turn them like pages. The node emits "page-turning" when another page
 * has become the current one: as soon as a finger has turned it, or when a call has arrived there.
 */
@component("PageView")
export class PageView extends Component implements ScrollHost {
	content: Node | null = null;
	direction: "horizontal" | "vertical" = "horizontal";
	/** Off: fingers don't turn the pages, only calls do. */
	draggable = true;
	/** How long a page takes to turn, in seconds. */
	turningTime = 0.3;
	readonly elastic = true;

	private readonly scroller = new Scroller(this);
	private _currentPage = 0;
	private _announcedPage = 0;
	/** What the pages were last arranged for. */
	private _count = 0;
	private _room = 0;

	get horizontal(): boolean {
		return this.direction === "horizontal";
	}

	get vertical(): boolean {
		return this.direction === "vertical";
	}

	/** The content's children, hidden ones too. */
	get pages(): readonly Node[] {
		return this.content?.children ?? [];
	}

	/** The index of the page that is shown or being turned to. */
	get currentPage(): number {
		return this._currentPage;
	}

	override onEnable(): void {
		setTouchTaker(this.node, this.scroller);
		this.arrange();
	}

	override onDisable(): void {
		setTouchTaker(this.node, null);
		this.scroller.stop();
	}

	override animate(dt: number): void {
		if (this._count !== this.pages.length || this._room !== this.track.axis.room) this.arrange();
		this.scroller.advance(dt);
		if (!this.track.isTravelling) this.announce();
	}

	addPage(page: Node): void {
		this.insertPage(page, this.pages.length);
	}

	/** The page that is shown stays in view. */
	insertPage(page: Node, index: number): void {
		this.changePages(() => {
			this.content?.addChild(page);
			page.siblingIndex = index;
		});
	}

	/** Detaches it; it may be used again. */
	removePage(page: Node): void {
		if (page.parent === this.content) this.changePages(() => page.removeFromParent());
	}

	scrollToPage(index: number, seconds = this.turningTime): void {
		if (this._count !== this.pages.length) this.arrange();
		this._currentPage = this.nearestPage(index);
		this.track.travelTo(this._currentPage * this.track.axis.room, this.enabledInHierarchy ? seconds : 0);
	}

	/** @internal */
	dragBegan(): void {}

	/** @internal */
	dragEnded(): void {
		const { axis, speed } = this.track;
		const turned = axis.place / axis.room - this._currentPage;
		const isTurning = Math.abs(speed) > flickSpeed ? speed * turned > 0 : Math.abs(turned) > turningShare;
		this.scrollToPage(this._currentPage + (isTurning ? Math.sign(turned) : 0));
		this.announce();
	}

	private get track(): ScrollTrack {
		return this.horizontal ? this.scroller.across : this.scroller.down;
	}

	private nearestPage(index: number): number {
		return Math.max(0, Math.min(index, this.pages.length - 1));
	}

	private announce(): void {
		if (this._announcedPage === this._currentPage) return;
		this._announcedPage = this._currentPage;
		this.node.emit("page-turning", this);
	}

	private changePages(change: () => void): void {
		const shown = this.pages[this._currentPage];
		change();
		const index = shown ? this.pages.indexOf(shown) : -1;
		if (index >= 0) this._announcedPage = index;
		this._currentPage = index >= 0 ? index : this.nearestPage(this._currentPage);
		this.arrange();
	}

	/** Stands the pages in a row, each as long as the viewport, and shows the current one. */
	private arrange(): void {
		const { content, pages } = this;
		if (!content) return;
		const { axis } = this.track;
		const { room } = axis;
		const length = room * pages.length;
		if (this.horizontal) content.width = length;
		else content.height = length;
		for (const [index, page] of pages.entries()) {
			const middle = (index + 0.5) * room;
			if (this.horizontal) page.x = middle - content.anchorX * length + (page.anchorX - 0.5) * page.width;
			else page.y = (1 - content.anchorY) * length - middle + (page.anchorY - 0.5) * page.height;
		}
		this._count = pages.length;
		this._room = room;
		this.track.travelTo(this._currentPage * room, 0);
	}
}
