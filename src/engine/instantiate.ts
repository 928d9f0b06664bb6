/*
 * Turns prefab or scene data into a tree of nodes, and copies trees that already exist. Both ways
 * take two passes: nodes and components are made and remembered first, in a list of plans or a map
 * of twins, and the fields of the components are filled in afterwards. Data references are
 * resolved by path from the root of the new tree, or among the loaded assets. A copy looks objects
 * up among the twins instead, and keeps the original reference where there is none.
 */
import { Asset } from "./assets/asset";
import { findLoadedAsset } from "./assets/assets";
import {
	type AssetReference,
	isNodeReference,
	mapReferences,
	type NodeData,
	Prefab,
	type SceneAsset,
} from "./assets/node-data";
import { Component } from "./component";
import { Node, Scene } from "./node";
import { services } from "./services";

/**
 * Makes a new tree of a prefab, or a copy of a node. References inside the tree point into the new one, lists are its own.
 * It is in no scene yet: `onLoad` waits until it is attached.
 */
export function instantiate(original: Prefab | Node): Node {
	return original instanceof Prefab ? build(original, new Node()) : copy(original);
}

export function instantiateScene(asset: SceneAsset): Scene {
	return build(asset, new Scene());
}

function build<T extends Node>(asset: Prefab | SceneAsset, root: T): T {
	const plans: [Component, Record<string, unknown>][] = [];
	buildNode(asset.data, root, plans);
	// Fields are set when the whole tree stands, because they may refer to any part of it.
	for (const [component, fields] of plans) {
		for (const [key, value] of Object.entries(fields)) {
			(component as any)[key] = mapReferences(value, (reference) =>
				isNodeReference(reference)
					? findPart(root, reference.$at, reference.as)
					: findLoadedAsset(reference as AssetReference, asset.bundle),
			);
		}
	}
	return root;
}

/**
 * Gives the node its name, properties and components and builds its children, but only notes the
 * component fields in `plans`, for `build` to set.
 */
function buildNode(data: NodeData, node: Node, plans: [Component, Record<string, unknown>][]): void {
	node.name = data.name;
	Object.assign(node, data.props);
	for (const [name, fields] of data.components ?? []) {
		const component = node.addComponent(name);
		// An unknown component gives null here. Its fields are dropped with it, and the rest of
		// the tree is still built.
		if (component) plans.push([component, fields]);
	}
	for (const childData of data.children ?? []) {
		const child = new Node();
		buildNode(childData, child, plans);
		node.addChild(child);
	}
}

/**
 * The path starts at the root of the new tree, not at the node whose field is being set. Without
 * `component` the node itself is the answer. A missing part is logged and gives null, so one bad
 * reference does not stop the build.
 */
function findPart(root: Node, path: string, component?: string): Node | Component | null {
	const node = root.getChildByPath(path);
	const part = node && component ? node.getComponent(component) : node;
	if (!part) services.log.error(`"${root.name}" has no ${component ?? "node"} at "${path}"`);
	return part;
}

// ---- copies of live nodes

const nodeProperties = [
	"active",
	"deaf",
	"x",
	"y",
	"scaleX",
	"scaleY",
	"angle",
	"width",
	"height",
	"anchorX",
	"anchorY",
	"opacity",
	"zIndex",
	"color",
] as const;

function copy(original: Node): Node {
	// From each original node and component to its copy. It must be complete before any field is
	// copied: a slot on the root may refer to the one on `row/b`, which is made later.
	const twins = new Map<object, object>();
	const root = copyNode(original, twins);
	for (const [from, to] of twins) {
		if (from instanceof Component) copyFields(from, to as Component, twins);
	}
	return root;
}

function copyNode(original: Node, twins: Map<object, object>): Node {
	const node = new Node(original.name);
	twins.set(original, node);
	for (const key of nodeProperties) (node as any)[key] = original[key];
	for (const component of original.components) {
		const twin = node.addComponent(component.constructor as new () => Component);
		twins.set(component, twin);
	}
	// A destroyed child stays in the list until the end of the frame, so it has to be passed over
	// here.
	for (const child of original.children) if (child.isValid) node.addChild(copyNode(child, twins));
	return node;
}

/** Copies what a prefab could have set: plain values, assets, and references, which stay inside the copy where they can. */
function copyFields(from: Component, to: Component, twins: Map<object, object>): void {
	to.enabled = from.enabled;
	for (const key of fieldNames(from)) {
		const value = copyValue((from as any)[key], twins);
		// Undefined stands for what cannot be copied, and the field then keeps what the new
		// component's own constructor gave it.
		if (value !== undefined) (to as any)[key] = value;
	}
}

/**
 * The twin is looked up first, so a node or component of the copied tree is replaced by its copy,
 * while one from outside, or an asset, is shared. Lists and plain objects are copied all the way
 * down: `[a, outside]` becomes a new list of the twin of `a` and the same `outside`. Functions and
 * objects of other classes, such as a Map, give undefined.
 */
function copyValue(value: unknown, twins: Map<object, object>): unknown {
	if (typeof value === "function") return undefined;
	if (typeof value !== "object" || value === null) return value;
	const twin = twins.get(value);
	if (twin || value instanceof Node || value instanceof Component || value instanceof Asset) return twin ?? value;
	if (Array.isArray(value)) return value.map((item) => copyValue(item, twins));
	if (Object.getPrototypeOf(value) !== Object.prototype) return undefined;
	return Object.fromEntries(Object.entries(value).map(([key, item]) => [key, copyValue(item, twins)]));
}

/**
 * Own fields, and accessors found on the classes between the component's own and `Component`. An
 * accessor needs both halves, since the value is read from one component and assigned to the
 * other. Names with a leading underscore are left out: with an accessor `size` kept in `_size`,
 * only `size` is copied, and its setter runs on the copy. `node` is left out because the copy
 * already belongs to its own node.
 */
function fieldNames(component: Component): string[] {
	const names = new Set(Object.keys(component));
	for (let at = Object.getPrototypeOf(component); at !== Component.prototype; at = Object.getPrototypeOf(at)) {
		for (const [name, property] of Object.entries(Object.getOwnPropertyDescriptors(at))) {
			if (property.get && property.set) names.add(name);
		}
	}
	return [...names].filter((name) => !name.startsWith("_") && name !== "node");
}
