import { VisualComponent } from "../component";
import { component } from "../registry";

/** Shows its node and all below it only inside the node's rectangle. Touches are clipped alike. */
@component("Mask")
export class Mask extends VisualComponent {
	readonly type = "rect";
}
