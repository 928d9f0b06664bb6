import { director, Node } from "../../engine";

/** Something in the middle of the screen that a popup can stand beside. */
export function sampleAnchor(): Node {
	const anchor = new Node("anchor");
	anchor.setContentSize(80, 80);
	director.find("Canvas")!.addChild(anchor);
	return anchor;
}
