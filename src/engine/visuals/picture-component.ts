import { VisualComponent } from "../component";
import type { Edges, Picture } from "./picture";

/** A component that draws something in its node's space. Several on one node are drawn one above the other. */
export abstract class PictureComponent extends VisualComponent {
	/** Adds what it shows to the picture. Called again after `invalidate`, and when the node's size or colour changed. */
	abstract draw(picture: Picture): void;

	/** The node's own rectangle. */
	protected get bounds(): Edges {
		const { width, height, anchorX, anchorY } = this.node;
		return {
			left: -anchorX * width,
			bottom: -anchorY * height,
			right: (1 - anchorX) * width,
			top: (1 - anchorY) * height,
		};
	}
}
