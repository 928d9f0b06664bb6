import { component } from "../registry";
import { type Picture, packColor } from "./picture";
import { PictureComponent } from "./picture-component";
import { drawRoundBox, type RoundBox } from "./shapes";

interface Shape {
	box: RoundBox;
	color: string;
	alpha: number;
}

/** Shapes drawn by code, in the node's space. One that was never told what to draw fills its node's rectangle. */
@component("Graphics")
export class Graphics extends PictureComponent {
	private shapes: Shape[] | null = null;
	/** Shapes that wait for their colour. */
	private outlines: RoundBox[] = [];

	clear(): void {
		this.shapes = [];
		this.outlines = [];
		this.invalidate();
	}

	rect(x: number, y: number, width: number, height: number): void {
		this.roundRect(x, y, width, height, 0);
	}

	/** x and y are the lower left corner. */
	roundRect(x: number, y: number, width: number, height: number, radius: number): void {
		this.outlines.push({ left: x, bottom: y, right: x + width, top: y + height, radius });
	}

	circle(x: number, y: number, radius: number): void {
		this.roundRect(x - radius, y - radius, 2 * radius, 2 * radius, radius);
	}

	/** Fills the shapes added since the last filling. The node's colour tints them all. */
	fill(color = "#FFFFFF", alpha = 1): void {
		this.shapes ??= [];
		for (const box of this.outlines) this.shapes.push({ box, color, alpha });
		this.outlines = [];
		this.invalidate();
	}

	draw(picture: Picture): void {
		if (!this.shapes) {
			picture.use(null);
			picture.box(this.bounds);
			return;
		}
		for (const { box, color, alpha } of this.shapes) drawRoundBox(picture, box, packColor(color, alpha));
	}
}
