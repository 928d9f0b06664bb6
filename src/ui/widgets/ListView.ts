import {
	Component,
	component,
	instantiate,
	type Node,
	NodePool,
	type Prefab,
	type Rect,
	type ScrollView,
	type Size,
	services,
	type Vec2,
} from "../../engine";
import type { ListViewAdapter } from "./ListViewAdapter";

/** Places that should be round numbers miss them by less than this. */
const HAIR = 0.001;
const NOTHING = { first: -1, last: -1 };

type PullCallback = () => void;

/**
 * Shows a long list with few widgets: those of lines that scroll out of sight are used again for lines that scroll in. An
 * adapter says what there is and fills the widgets.
 */
@component("ListView")
export class ListView extends Component {
	/** The widget of one entry. */
	itemTemplate: Prefab | null = null;
	/** Gaps between columns and between lines. */
	spacing: Vec2 = { x: 0, y: 0 };
	/** x: left, y: top, width: right, height: bottom. */
	margin: Rect = { x: 0, y: 0, width: 0, height: 0 };
	/** Lines that are kept filled beyond the visible ones. */
	spawnCount = 2;
	/** Entries in a line. */
	column = 1;
	scrollView: ScrollView | null = null;

	adapter: ListViewAdapter | null = null;
	/** Indexes of the first and the last entry that have a widget; −1 for none. */
	visibleRange = NOTHING;
	/** All widgets are filled again before the next frame is drawn. */
	dataChanged = false;

	private readonly itemPool = new NodePool();
	private readonly filled = new Map<number, Node>();
	private itemSize: Size = { width: 1, height: 1 };
	private isReady = false;
	private wasTopTold = false;
	private wasBottomTold = false;
	private onPulledDown: PullCallback | null = null;
	private onPulledUp: PullCallback | null = null;
	/** Where the list was scrolled to, as scroll calls take it. */
	private place: Vec2 = { x: 0, y: 0 };
	/** The viewport has another size since; whoever else follows that has moved the content, too. */
	private isResized = false;

	override onLoad(): void {
		this.setUp();
	}

	override lateUpdate(): void {
		if (!this.isReady || !this.adapter) return;
		if (this.isResized) this.scrollView!.scrollToOffset(this.place);
		this.isResized = false;
		const { x, y } = this.scrollView!.getScrollOffset();
		this.place = { x: -x, y };
		this.show(this.findRange());
	}

	override onDestroy(): void {
		this.itemPool.clear();
		this.filled.clear();
	}

	setAdapter(adapter: ListViewAdapter | null): void {
		if (adapter && adapter === this.adapter) {
			this.notifyUpdate();
			return;
		}
		this.adapter = adapter;
		if (!adapter) services.log.warn("adapter 为空.");
		else if (!this.itemTemplate) services.log.error("Listview 未设置待显示的Item模板.");
		else this.notifyUpdate();
	}

	/** Fills all widgets anew: the adapter's entries, or the looks of many of them, have changed. */
	notifyUpdate(): void {
		this.setUp();
		if (!this.isReady || !this.adapter) return;
		for (const index of [...this.filled.keys()]) this.recycle(index);
		this.visibleRange = NOTHING;
		this.fitContent();
		this.dataChanged = true;
	}

	/** The widgets that are filled now, by the index of their entry. */
	getItems(): ReadonlyMap<number, Node> {
		return this.filled;
	}

	/** The first filled widget that fits, in the order of the entries. */
	getMatchItem(fits: (widget: Node) => boolean): Node | null {
		const { first, last } = this.visibleRange;
		for (let index = Math.max(0, first); index <= last; index++) {
			const widget = this.filled.get(index);
			if (widget && fits(widget)) return widget;
		}
		return null;
	}

	getAdapter(): ListViewAdapter | null {
		return this.adapter;
	}

	getScrollView(): ScrollView | null {
		return this.scrollView;
	}

	/** How many entries fill one view. */
	getVisibleElements(): number {
		this.setUp();
		return Math.floor(this.viewLength / this.pitch) * this.column;
	}

	/** Scrolls to a page of so many lines, 0 for as many as are seen at once. Answers whether that page shows the end. */
	scrollToPage(page: number, linesPerPage = 0, seconds = 0): boolean {
		if (!this.adapter || !this.scrollView) return false;
		const lines = linesPerPage || Math.floor(this.viewLength / this.pitch);
		const pageSize = this.pitch * lines;
		const offset = pageSize * page;
		this.place = { x: offset, y: offset };
		this.scrollView.scrollToOffset(this.place, seconds);
		return pageSize * (page + 1) >= (this.horizontal ? this.content.width : this.content.height);
	}

	/** `callback` runs once for each drag that pulls the list beyond its start. */
	pullDown(callback: PullCallback, target?: object): void {
		this.onPulledDown = callback.bind(target);
	}

	/** `callback` runs once for each drag that brings the last entry. */
	pullUp(callback: PullCallback, target?: object): void {
		this.onPulledUp = callback.bind(target);
	}

	get horizontal(): boolean {
		return this.scrollView?.horizontal ?? false;
	}

	private get content(): Node {
		return this.scrollView!.content!;
	}

	private get viewport(): Node {
		return this.content.parent!;
	}

	private get viewLength(): number {
		return this.horizontal ? this.viewport.width : this.viewport.height;
	}

	/** From one line to the next. */
	private get pitch(): number {
		return this.horizontal ? this.itemSize.width + this.spacing.x : this.itemSize.height + this.spacing.y;
	}

	private get visibleLines(): number {
		const { x, y, width, height } = this.margin;
		return Math.ceil((this.viewLength - (this.horizontal ? x + width : y + height)) / this.pitch);
	}

	private setUp(): void {
		if (this.isReady || !this.itemTemplate) return;
		if (!this.scrollView?.content) {
			services.log.error("ListView need a scrollView for showing.");
			return;
		}
		this.isReady = true;
		this.scrollView.vertical = !this.horizontal;
		const { content, viewport } = this;
		if (this.horizontal) content.setAnchor(0, viewport.anchorY);
		else content.setAnchor(viewport.anchorX, 1);
		content.setPosition(0, 0);
		const widget = this.takeWidget();
		this.itemSize = { width: widget.width || 10, height: widget.height || 10 };
		this.itemPool.put(widget);
		this.fitContent();
		this.scrollView.scrollToOffset(this.place);
		this.scrollView.node.on("scroll-began", this.onScrollBegan, this);
		viewport.on("size-changed", this.onResized, this);
	}

	private onScrollBegan(): void {
		this.wasTopTold = false;
		this.wasBottomTold = false;
	}

	private onResized(): void {
		this.notifyUpdate();
		this.scrollView!.scrollToOffset(this.place);
		this.isResized = true;
	}

	private fitContent(): void {
		const lines = Math.ceil((this.adapter?.getCount() ?? 0) / this.column);
		const { x, y, width, height } = this.margin;
		const length = lines * this.pitch - (this.horizontal ? this.spacing.x - x - width : this.spacing.y - y - height);
		if (this.horizontal) this.content.width = Math.max(length, this.viewLength);
		else this.content.height = Math.max(length, this.viewLength);
	}

	/** What can be seen now. Tells of the ends, too. */
	private findRange(): typeof NOTHING {
		const count = this.adapter!.getCount();
		if (count === 0) return NOTHING;
		const place = this.horizontal ? this.place.x : this.place.y;
		let line = Math.floor((place + HAIR) / this.pitch);
		if (line < 0) {
			line = 0;
			if (!this.wasTopTold) {
				this.wasTopTold = true;
				this.wasBottomTold = true;
				this.onPulledDown?.();
			}
		}
		let last = this.column * (line + this.visibleLines + this.spawnCount);
		if (last >= count) {
			last = count - 1;
			if (!this.wasBottomTold) {
				this.wasBottomTold = true;
				this.onPulledUp?.();
			}
		}
		return { first: line * this.column, last };
	}

	private show(range: typeof NOTHING): void {
		const { first, last } = this.visibleRange;
		if (range.first === first && range.last === last) return;
		this.visibleRange = range;
		for (const index of [...this.filled.keys()]) if (index < range.first || index > range.last) this.recycle(index);
		const refillsAll = this.dataChanged;
		this.dataChanged = false;
		for (let index = Math.max(0, range.first); index <= range.last; index++) {
			if (refillsAll || !this.filled.has(index)) this.fill(index);
		}
	}

	private fill(index: number): void {
		const widget = this.filled.get(index) ?? this.takeWidget();
		if (widget.parent !== this.content) this.content.addChild(widget);
		this.lay(widget, index);
		this.filled.set(index, this.adapter!._getView(widget, index));
	}

	private lay(widget: Node, index: number): void {
		const { content, margin, spacing } = this;
		const { width, height, anchorX, anchorY } = widget;
		const columns = this.column || 1;
		const column = index % columns;
		const line = Math.floor(index / columns);
		if (this.horizontal) {
			const y = margin.y + height * anchorY + (height + spacing.y) * column - content.height * content.anchorY;
			widget.setPosition(width * (anchorX + line) + spacing.x * line + margin.x, columns > 1 ? -y : 0);
		} else {
			const x = margin.x + width * anchorX + (width + spacing.x) * column - content.width * content.anchorX;
			widget.setPosition(columns > 1 ? x : 0, -margin.y - height * (anchorY + line) - spacing.y * line);
		}
	}

	private takeWidget(): Node {
		return this.itemPool.get() ?? instantiate(this.itemTemplate!);
	}

	private recycle(index: number): void {
		this.itemPool.put(this.filled.get(index)!);
		this.filled.delete(index);
	}
}
