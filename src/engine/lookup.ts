/*
 * Finds components on a node, below it or above it, by class or by registered name. The exported
 * functions resolve what is wanted to a class once and leave the walk to helpers that compare with
 * `instanceof`, so subclasses match too. An unknown name ends the search before it begins, with
 * null or an empty list.
 */
import type { Component } from "./component";
import type { Node } from "./node";
import { type ComponentKind, resolveClass } from "./registry";

type Wanted = ComponentKind | string;

export function findOn(node: Node, kind: Wanted): Component | null {
	const wanted = resolveClass(kind);
	return wanted && firstOn(node, wanted);
}

/**
 * The list is a new one, so a caller may change it, or the node's components, without disturbing
 * the other.
 */
export function findAllOn(node: Node, kind: Wanted): Component[] {
	const wanted = resolveClass(kind);
	return wanted ? node.components.filter((component) => component instanceof wanted) : [];
}

/** Depth first, the node itself included. */
export function findBelow(node: Node, kind: Wanted): Component | null {
	const wanted = resolveClass(kind);
	return wanted && firstBelow(node, wanted);
}

export function findAllBelow(node: Node, kind: Wanted): Component[] {
	const wanted = resolveClass(kind);
	// One list is handed down through the whole walk, which leaves the matches in tree order: a
	// node's own before those of its children.
	const found: Component[] = [];
	if (wanted) collectBelow(node, wanted, found);
	return found;
}

/** From the node itself upwards; the scene is never searched. */
export function findAbove(node: Node, kind: Wanted): Component | null {
	const wanted = resolveClass(kind);
	if (!wanted) return null;
	for (let at: Node | null = node; at && !at.isScene; at = at.parent) {
		const found = firstOn(at, wanted);
		if (found) return found;
	}
	return null;
}

/**
 * With several matches on one node, the one that comes first in its component list wins.
 */
function firstOn(node: Node, kind: ComponentKind): Component | null {
	for (const component of node.components) if (component instanceof kind) return component;
	return null;
}

function firstBelow(node: Node, kind: ComponentKind): Component | null {
	const own = firstOn(node, kind);
	if (own) return own;
	for (const child of node.children) {
		// Destroyed children remain in the tree until the end of the frame and are skipped with
		// all below them. The node a search starts from is not tested.
		const found = child.isValid ? firstBelow(child, kind) : null;
		if (found) return found;
	}
	return null;
}

function collectBelow(node: Node, kind: ComponentKind, found: Component[]): void {
	for (const component of node.components) if (component instanceof kind) found.push(component);
	for (const child of node.children) if (child.isValid) collectBelow(child, kind, found);
}
