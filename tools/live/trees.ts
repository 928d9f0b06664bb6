/*
 * Compares two versions of a tree's data and carries only their differences into a living tree.
 * `compare` walks down the living nodes and both versions together and notes each change as a
 * step; the steps run after the whole tree has been found alike, so a refused tree stays
 * untouched.
 */
import { type Component, Node } from "../../src/engine";
import { findLoadedAsset } from "../../src/engine/assets/assets";
import { type AssetReference, isNodeReference, mapReferences, type NodeData } from "../../src/engine/assets/node-data";

/**
 * Brings the difference between two versions of a tree into a living one, and leaves alone what the game has done with it
 * since. Answers false for a tree of another build: it has to be made anew.
 */
export function retouch(root: Node, [before, after]: readonly [NodeData, NodeData], bundle: string): boolean {
	const steps: (() => void)[] = [];
	const isAlike = compare(root, before, after);
	if (isAlike) for (const step of steps) step();
	return isAlike;

	function compare(node: Node, from: NodeData, to: NodeData): boolean {
		// From here on both versions have the same components and children in the same order, so
		// an index into one fits the other.
		if (outline(from) !== outline(to)) return false;
		// Supplies the default for a property that the new version no longer has.
		const plain = new Node();
		for (const [key, value] of differences(from.props, to.props)) {
			steps.push(() => Object.assign(node, { [key]: value ?? plain[key as keyof Node] }));
		}
		const fields = (to.components ?? []).every(([name, fields], i) => {
			const component = node.getComponent(name);
			const changes = component ? differences(from.components![i][1], fields) : [];
			for (const [key, value] of changes) steps.push(() => setField(component!, key, value));
			// A component's field that is gone has no such default at hand, so the tree has to be
			// made anew.
			return changes.every(([, value]) => value !== undefined);
		});
		return (
			fields &&
			(to.children ?? []).every((child, i) => {
				// A child that the game has removed since is skipped, and is no reason to refuse.
				const part = node.getChildByName(child.name);
				return !part || compare(part, from.children![i], child);
			})
		);
	}

	function setField(component: Component, key: string, value: unknown): void {
		// Assets must be loaded by now, which `renewBundle` sees to with `fetchParts`. Paths of
		// nodes start at the root of the retouched tree, not at the component's node.
		const found = mapReferences(value, (reference) => {
			if (!isNodeReference(reference)) return findLoadedAsset(reference as AssetReference, bundle);
			const node = root.getChildByPath(reference.$at);
			return reference.as ? node?.getComponent(reference.as) : node;
		});
		Object.assign(component, { [key]: found });
	}
}

/** What stands where, without its looks. */
function outline({ components = [], children = [] }: NodeData): string {
	return JSON.stringify([components.map(([name]) => name), children.map(({ name }) => name)]);
}

/**
 * A key that was taken out comes with undefined: from {x: 5} to {y: 7} gives ["x", undefined] and
 * ["y", 7].
 */
function differences(from: object = {}, to: object = {}): [string, unknown][] {
	const [a, b] = [from, to] as Record<string, unknown>[];
	return Object.keys({ ...a, ...b })
		.filter((key) => JSON.stringify(a[key]) !== JSON.stringify(b[key]))
		.map((key) => [key, b[key]]);
}
