import type { Asset, SpriteFrame } from "./assets/asset";
import {
	type AssetReference,
	assetReferences,
	type NodeData,
	type NodeProperties,
	type NodeReference,
	type Prefab,
} from "./assets/node-data";
import type { SkeletonData } from "./assets/skeleton-data";
import { checkTree, resolvePaths } from "./assets/tree-paths";
import type { Component, found } from "./component";
import type { Node } from "./node";
import { type ComponentClass, type ComponentKind, componentClass, componentName } from "./registry";

/**
 * The words in which prefabs and scenes are written. The build evaluates such a source and stores the tree as JSON.
 * References (`at`, `frame`, …) have the type of what they will be in an instance, so that fields are checked.
 */

export type { NodeProperties };
/** What `node` answers. */
export type NodeSource = NodeData;
export type ComponentSource = [name: string, fields: Record<string, unknown>];

type FieldName<T extends Component> = {
	[K in Exclude<keyof T, keyof Component>]: T[K] extends (...args: any[]) => unknown ? never : K;
}[Exclude<keyof T, keyof Component>];

/** The fields that hold a part of the tree or an asset, and are never null: the prefab fills them, or they say `Found`. */
type NeededName<T extends Component> = {
	[K in FieldName<T>]: T[K] extends Node | Component | Asset ? (typeof found extends keyof T[K] ? never : K) : never;
}[FieldName<T>];

/** The fields of a component that a prefab may set, and those that it must. */
export type Fields<T extends Component> = Partial<Pick<T, FieldName<T>>> &
	Pick<T, NeededName<T>> & { enabled?: boolean };

/** A finished source: where it is stored, and its tree. */
export interface TreeSource {
	kind: "prefab" | "scene";
	bundle: string;
	/** The path of a prefab, the name of a scene. */
	path: string;
	root: NodeData;
}

export function node(
	name: string,
	props: NodeProperties = {},
	components: readonly ComponentSource[] = [],
	children: readonly NodeSource[] = [],
): NodeSource {
	const data: NodeSource = { name };
	if (Object.keys(props).length > 0) data.props = props;
	if (components.length > 0) data.components = [...components];
	if (children.length > 0) data.children = [...children];
	return data;
}

/** A component and the fields that differ from its defaults. */
export function use<T extends Component>(
	kind: ComponentClass<T>,
	...[fields]: Partial<Fields<T>> extends Fields<T> ? [fields?: Fields<T>] : [fields: Fields<T>]
): ComponentSource {
	if (!kind) throw new Error("A prefab uses a class that isn't there: is it exported from the index.ts of its folder?");
	const name = componentName(kind);
	if (componentClass(name) !== kind) throw new Error(`"${name}" is not registered: give its class an @component name`);
	return [name, { ...fields }];
}

/**
 * Refers to a node of the same tree, or to a component on it. The path starts below the root ("" is the root); one that
 * begins with "./" or "../" starts at the node that carries the field, so that a part can be used anywhere.
 */
export function at(path: string): Node;
export function at<T extends Component>(path: string, kind: ComponentKind<T>): T;
export function at(path: string, kind?: ComponentKind): unknown {
	const reference: NodeReference = { $at: path };
	if (kind) reference.as = componentName(kind);
	return reference;
}

/** Refers to a picture, of the prefab's own bundle unless another is named. It is loaded together with the prefab. */
export function frame(path: string, bundle?: string): SpriteFrame {
	return assetReference("frame", path, bundle);
}

export function skeleton(path: string, bundle?: string): SkeletonData {
	return assetReference("skeleton", path, bundle);
}

export function prefabRef(path: string, bundle?: string): Prefab {
	return assetReference("prefab", path, bundle);
}

export function prefab(bundle: string, path: string, root: NodeSource): TreeSource {
	return finish({ kind: "prefab", bundle, path, root });
}

/** A scene's children are "Canvas" and whatever else stands beside it. */
export function scene(bundle: string, name: string, children: readonly NodeSource[]): TreeSource {
	return finish({ kind: "scene", bundle, path: name, root: node(name, {}, [], children) });
}

function assetReference<T extends Asset>(kind: AssetReference["kind"], path: string, bundle?: string): T {
	const reference: AssetReference = bundle ? { $asset: path, kind, bundle } : { $asset: path, kind };
	return reference as unknown as T;
}

function finish(source: TreeSource): TreeSource {
	const root = resolvePaths(source.root);
	for (const { $asset, kind, bundle = source.bundle } of assetReferences(root)) {
		if (kind !== source.kind || $asset !== source.path || bundle !== source.bundle) continue;
		throw new Error(`${source.bundle}/${source.path} refers to itself: it would wait for its own end of loading`);
	}
	checkTree(root, `${source.bundle}/${source.path}`);
	return { ...source, root };
}
