import { Component } from "../component";
import type { Size, Vec2 } from "../geometry";
import type { Node } from "../node";
import { component } from "../registry";
import { setTouchTaker } from "../touch";
import type { ScrollTrack } from "./scrolling/scroll-track";
import { Scroller, type ScrollHost } from "./scrolling/scroller";

/**
 * Lets fingers scroll a content that is larger than its parent, the viewport. A drag may begin on anything inside its node;
 * what had the touch gets a cancel, and the node emits "scroll-began". Scroll calls also work while it is disabled, at once.
 */
@component("ScrollView")
export class ScrollView extends Component implements ScrollHost {
	content: Node | null = null;
	horizontal = false;
	vertical = true;
	/** The content can be pulled beyond its ends and springs back. */
	elastic = true;
	/** Off: fingers don't move it, only calls do. */
	draggable = true;

	private readonly scroller = new Scroller(this);
	private viewport: Node | null = null;
	private viewportSize: Size = { width: 0, height: 0 };

	override onEnable(): void {
		setTouchTaker(this.node, this.scroller);
		this.viewport = this.content?.parent ?? null;
		if (!this.viewport) return;
		this.viewportSize = { width: this.viewport.width, height: this.viewport.height };
		this.viewport.on("size-changed", this.followViewport, this);
	}

	override onDisable(): void {
		this.viewport?.off("size-changed", this.followViewport, this);
		setTouchTaker(this.node, null);
		this.scroller.stop();
	}

	override animate(dt: number): void {
		this.scroller.advance(dt);
	}

	/** 0 at the upper left end. x falls while the right part comes into view, y grows while the lower part does. */
	getScrollOffset(): Vec2 {
		const { across, down } = this.scroller;
		return { x: 0 - across.axis.place, y: down.axis.place };
	}

	/** How far it can be scrolled, both positive. */
	getMaxScrollOffset(): Vec2 {
		const { across, down } = this.scroller;
		return { x: across.axis.reach, y: down.axis.reach };
	}

	/** Scrolls to distances from the upper left end, both positive. */
	scrollToOffset({ x, y }: Vec2, seconds = 0): void {
		this.scroll(this.scroller.across, x, seconds);
		this.scroll(this.scroller.down, y, seconds);
	}

	/** 0 is the left end, 1 the right one. */
	scrollToPercentHorizontal(percent: number, seconds = 0): void {
		const { across } = this.scroller;
		this.scroll(across, percent * across.axis.reach, seconds);
	}

	/** 1 is the top, 0 the bottom. */
	scrollToPercentVertical(percent: number, seconds = 0): void {
		const { down } = this.scroller;
		this.scroll(down, (1 - percent) * down.axis.reach, seconds);
	}

	scrollToTop(seconds = 0): void {
		this.scrollToPercentVertical(1, seconds);
	}

	scrollToBottom(seconds = 0): void {
		this.scrollToPercentVertical(0, seconds);
	}

	/** @internal */
	dragBegan(): void {
		this.node.emit("scroll-began", this);
	}

	/** @internal */
	dragEnded(): void {}

	/** What was at the beginning of the viewport stays there, as on a screen that is shorter than the design. */
	private followViewport({ width, height, anchorX, anchorY }: Node): void {
		const { content, viewportSize: before } = this;
		this.viewportSize = { width, height };
		if (!content) return;
		content.x -= anchorX * (width - before.width);
		content.y += (1 - anchorY) * (height - before.height);
	}

	private scroll(track: ScrollTrack, place: number, seconds: number): void {
		if (track === this.scroller.across ? !this.horizontal : !this.vertical) return;
		track.travelTo(track.axis.within(place), this.enabledInHierarchy ? seconds : 0);
	}
}
