import { COLOR_GRAY, COLOR_WHITE } from "../../core";
import { instantiate, type Node } from "../../engine";

/** Draws a link from one node of a tree to another, behind all that is on it. */
export function drawLink(model: Node, from: Node, to: Node): Node {
	const [dx, dy] = [to.x - from.x, to.y - from.y];
	const link = instantiate(model);
	from.addChild(link);
	link.siblingIndex = 0;
	link.active = true;
	link.width = Math.hypot(dx, dy);
	link.angle = (Math.atan2(dy, dx) * 180) / Math.PI;
	link.setPosition(dx / 2, dy / 2);
	return link;
}

/** Lets a link between two nodes of a tree shine, once the way to the next one is free. */
export function lightLink(link: Node, isLit: boolean): void {
	const core = link.getChildByName("core")!;
	core.width = link.width;
	core.color = isLit ? COLOR_WHITE : COLOR_GRAY;
}
