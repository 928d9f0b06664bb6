import { Component, component, type Node, view, wait } from "../../engine";
import { middleOf } from "../places";
import type { GuideOut } from "./GuideOut";

/** When the popup's own entrance is over, what the light shall fall on stands still. */
const PAUSE = 0.22;
const CLOSING = 0.3;
const EDGE = { round: 6, feather: 6 };

/** A view that leaves light on one thing only. Who opens it closes it again. */
@component("GuideUnlock")
export class GuideUnlock extends Component {
	guideOut!: GuideOut;

	/** Settles when the light has closed in on the node, or has gone with all other views. */
	async showFocusTo(node: Node): Promise<void> {
		this.guideOut.rect({ ...view.visibleSize, center: { x: 0, y: 0 } });
		await wait(PAUSE);
		if (!this.enabledInHierarchy) return;
		const { width, height } = node.getBoundingBoxToWorld();
		const center = this.node.convertToNodeSpaceAR(middleOf(node));
		await this.guideOut.rectTo(CLOSING, { ...EDGE, center, width, height });
	}
}
