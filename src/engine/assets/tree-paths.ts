/*
 * Rewrites the node references in a stored tree as paths from its root, and checks that what they
 * name exists. The check follows names downwards from the root and knows no "." or "..", so
 * relative paths have to be resolved before it.
 */
import { componentClass } from "../registry";
import { isNodeReference, mapReferences, type NodeData } from "./node-data";

/** The same tree with every "./" and "../" path written out from the root. */
export function resolvePaths(data: NodeData, place: readonly string[] = []): NodeData {
	// A shallow copy: components and children are replaced below, and the tree passed in stays as
	// it was.
	const resolved: NodeData = { ...data };
	if (data.components) {
		resolved.components = data.components.map(([name, fields]) => {
			const absolute = mapReferences(fields, (reference) =>
				isNodeReference(reference) ? { ...reference, $at: fromRoot(reference.$at, place) } : reference,
			);
			return [name, absolute as Record<string, unknown>];
		});
	}
	if (data.children) resolved.children = data.children.map((child) => resolvePaths(child, [...place, child.name]));
	return resolved;
}

function fromRoot(path: string, place: readonly string[]): string {
	if (!/^\.\.?(\/|$)/.test(path)) return path;
	// From place ["panel", "button"], "../icon" becomes "panel/icon". Surplus ".." steps stop at
	// the root, whose path is empty because its own name is never part of a place.
	const names = [...place];
	for (const name of path.split("/")) {
		if (name === "..") names.pop();
		else if (name !== "." && name !== "") names.push(name);
	}
	return names.join("/");
}

/** Throws when a field refers to a node or component that the tree doesn't have. */
export function checkTree(root: NodeData, title: string): void {
	const visit = (data: NodeData): void => {
		for (const [name, fields] of data.components ?? []) {
			mapReferences(fields, (reference) => {
				if (isNodeReference(reference) && !isThere(root, reference.$at, reference.as)) {
					const wanted = reference.as ? `${reference.as} at "${reference.$at}"` : `node "${reference.$at}"`;
					throw new Error(`${title}: ${name} on "${data.name}" refers to a missing ${wanted}`);
				}
				return reference;
			});
		}
		for (const child of data.children ?? []) visit(child);
	};
	visit(root);
}

function isThere(root: NodeData, path: string, component?: string): boolean {
	let at: NodeData | undefined = root;
	// Empty names are skipped, so "" is the root itself. Among children of the same name the first
	// counts.
	for (const name of path.split("/")) if (name) at = at?.children?.find((child) => child.name === name);
	if (!at || !component) return at !== undefined;
	const wanted = componentClass(component);
	return (at.components ?? []).some(([name]) => {
		const kind = componentClass(name);
		// A component of a subclass will do as well, as long as both names have a registered
		// class.
		return name === component || (wanted && kind && kind.prototype instanceof wanted);
	});
}
