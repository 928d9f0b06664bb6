import { Component, component, Layout } from "../../engine";

/**
 * Shows that there is more to scroll: where a list has more lines than its window, they stand a little further apart, so that
 * the lower edge cuts one in half. Goes on the content, beside a vertical `Layout`.
 */
@component("HalfLine")
export class HalfLine extends Component {
	private layout!: Layout;
	/** Between lines that all have room. */
	private spacing = 0;

	override onLoad(): void {
		this.layout = this.getComponent(Layout)!;
		this.spacing = this.layout.spacingY;
	}

	override onEnable(): void {
		for (const node of [this.node, this.node.parent!]) node.on("size-changed", this.fit, this);
		this.fit();
	}

	override onDisable(): void {
		for (const node of [this.node, this.node.parent!]) node.off("size-changed", this.fit, this);
	}

	private fit(): void {
		const lines = this.node.children.filter(({ active, isValid }) => active && isValid);
		const line = lines[0]?.height ?? 0;
		const window = this.node.parent!.height;
		const isAll = lines.length * (line + this.spacing) - this.spacing <= window;
		const whole = Math.floor((window - line / 2) / (line + this.spacing));
		this.layout.spacingY = isAll || whole < 1 ? this.spacing : (window - line / 2) / whole - line;
	}
}
