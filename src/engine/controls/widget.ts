import { Component } from "../component";
import { EngineEvent, globalEvents } from "../events";
import { component } from "../registry";
import { view } from "../view";

/**
 * Aligns its node to the edges or the middle of the parent: when it is enabled, when the view changes its size, and on demand.
 * In between the node may move freely. Distances to opposite edges stretch it.
 */
@component("Widget")
export class Widget extends Component {
	/** Distances in pixels; null leaves that side alone. */
	top: number | null = null;
	bottom: number | null = null;
	left: number | null = null;
	right: number | null = null;
	/** How far the node's middle lies to the right of, or above, the parent's. */
	horizontalCenter: number | null = null;
	verticalCenter: number | null = null;
	/** `top` counts from below a notch, for what aligns to the upper edge of the screen. */
	isBelowNotch = false;
	/** `bottom` counts from above the bar that a phone draws over its foot, for what aligns to the lower edge of the screen. */
	isAboveBar = false;

	override onEnable(): void {
		this.updateAlignment();
		globalEvents.on(EngineEvent.ViewResized, this.followView, this);
	}

	override onDisable(): void {
		globalEvents.off(EngineEvent.ViewResized, this.followView, this);
	}

	updateAlignment(): void {
		const { node } = this;
		const { parent } = node;
		if (!parent) return;
		const scaleX = Math.abs(node.scaleX) || 1;
		const scaleY = Math.abs(node.scaleY) || 1;
		const across = align(
			{ size: node.width * scaleX, anchor: node.anchorX, place: node.x },
			{ size: parent.width, anchor: parent.anchorX },
			{ low: this.left, high: this.right, center: this.horizontalCenter },
		);
		const upright = align(
			{ size: node.height * scaleY, anchor: node.anchorY, place: node.y },
			{ size: parent.height, anchor: parent.anchorY },
			{ low: this.distanceFromFoot, high: this.distanceFromTop, center: this.verticalCenter },
		);
		node.setContentSize(across.size / scaleX, upright.size / scaleY);
		node.setPosition(across.place, upright.place);
	}

	private get distanceFromTop(): number | null {
		return this.top !== null && this.isBelowNotch ? this.top + view.safeArea.top : this.top;
	}

	private get distanceFromFoot(): number | null {
		return this.bottom !== null && this.isAboveBar ? this.bottom + view.safeArea.bottom : this.bottom;
	}

	/** What it aligns to must have followed first. */
	private followView(): void {
		this.node.parent?.getComponentInParent(Widget)?.followView();
		if (this.enabledInHierarchy) this.updateAlignment();
	}
}

/** Covers of its parent, which is as large as the screen, what the device leaves free of notches and bars. */
@component("SafeArea")
export class SafeArea extends Widget {
	override updateAlignment(): void {
		Object.assign(this, view.safeArea);
		super.updateAlignment();
	}
}

/** A length along one axis; the anchor is a share of it, and stands at the place. */
interface Span {
	size: number;
	anchor: number;
	place: number;
}

interface Distances {
	low: number | null;
	high: number | null;
	center: number | null;
}

function align(own: Span, parent: Omit<Span, "place">, { low, high, center }: Distances): Span {
	const parentStart = -parent.anchor * parent.size;
	const size = low !== null && high !== null ? parent.size - low - high : own.size;
	let start: number;
	if (low !== null) start = parentStart + low;
	else if (high !== null) start = parentStart + parent.size - high - size;
	else if (center !== null) start = parentStart + (parent.size - size) / 2 + center;
	else return own;
	return { size, anchor: own.anchor, place: start + own.anchor * size };
}
