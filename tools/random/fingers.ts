import { director, type Node, type Vec2, view } from "../../src/engine";
import { hearsTouches, listenersUnder, listensToTouches, middleOnScreen } from "../../src/engine/touch/hit-test";
import { GuideMgr } from "../../src/guide";

/** Everything below a node that listens to fingers and isn't hidden. */
export function listenersIn(root: Node): Node[] {
	const found: Node[] = [];
	const visit = (node: Node): void => {
		if (!node.active) return;
		if (listensToTouches(node)) found.push(node);
		for (const child of node.children) visit(child);
	};
	visit(root);
	return found;
}

/** Whether a finger on the node's middle is heard by the node, or by something on it. */
export function isReachable(node: Node): boolean {
	const { x, y } = middleOnScreen(node);
	const { width, height } = view.visibleSize;
	if (!(Math.abs(x) < width / 2 && Math.abs(y) < height / 2)) return false;
	const [top] = listenersUnder(director.scene!, { x, y });
	return !!top && (top === node || top.isInside(node)) && hearsTouches(top);
}

export function randomPoint(random: () => number): Vec2 {
	const { width, height } = view.visibleSize;
	return { x: (random() - 0.5) * width, y: (random() - 0.5) * height };
}

/** What the lesson that runs points at, if it shows. */
export function guidedPlace(): Node | null {
	const step = GuideMgr.instance.isInGuide() ? GuideMgr.instance.getCurTask() : null;
	const place = step && GuideMgr.instance.getGuideNode(Number(step.command.args[0]));
	return place?.activeInHierarchy ? place : null;
}
