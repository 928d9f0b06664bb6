import { componentClass, type Node } from "../../../engine";

/** Puts a hint of the guide on a node. The guide is built on top of the modes, and known here by name alone. */
export function addHint(node: Node, name: string): void {
	if (componentClass(name)) node.addComponent(name);
}
