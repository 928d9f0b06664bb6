import { Component, component, type Rect } from "../../../engine";

/** Capes, tails and weapons reach further, but don't feel a blow. */
const SHARE = { width: 0.65, height: 0.8 };

/** Its node is the fighter's hit box: where shots aim, and how wide the fighter counts. */
@component("EntityBody")
export class EntityBody extends Component {
	/** Cuts the hit box out of the figure. Its middle stays in line with the feet, so that it is the same in the mirror. */
	fit({ y, width, height }: Rect): void {
		this.node.setContentSize(SHARE.width * Math.min(width, height), SHARE.height * height);
		this.node.setPosition(0, y + height / 2);
	}
}
