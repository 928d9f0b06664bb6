import type { Node } from "../node";
import { Asset, SpriteFrame } from "./asset";
import { SkeletonData } from "./skeleton-data";

type Settable =
	| "x"
	| "y"
	| "scaleX"
	| "scaleY"
	| "scale"
	| "angle"
	| "width"
	| "height"
	| "anchorX"
	| "anchorY"
	| "opacity"
	| "zIndex"
	| "color"
	| "active"
	| "deaf";

export type NodeProperties = Partial<Pick<Node, Settable>>;

/** A tree of nodes as it is stored. */
export interface NodeData {
	name: string;
	props?: NodeProperties;
	/** Registered names and the fields to set. */
	components?: [name: string, fields: Record<string, unknown>][];
	children?: NodeData[];
}

/** Stands in a field for a node of the same tree, or for the component `as` on it. */
export interface NodeReference {
	$at: string;
	as?: string;
}

/** Stands in a field for an asset, of the tree's own bundle unless another is named. */
export interface AssetReference {
	$asset: string;
	kind: "frame" | "skeleton" | "prefab";
	bundle?: string;
}

export function isNodeReference(value: unknown): value is NodeReference {
	return typeof value === "object" && value !== null && "$at" in value;
}

export function isAssetReference(value: unknown): value is AssetReference {
	return typeof value === "object" && value !== null && "$asset" in value;
}

/** All assets that a tree refers to, each once. */
export function assetReferences(root: NodeData): AssetReference[] {
	const found = new Map<string, AssetReference>();
	const visit = (data: NodeData): void => {
		for (const [, fields] of data.components ?? []) {
			mapReferences(fields, (reference) => {
				if (isAssetReference(reference)) found.set(JSON.stringify(reference), reference);
				return reference;
			});
		}
		for (const child of data.children ?? []) visit(child);
	};
	visit(root);
	return [...found.values()];
}

/** Calls `change` for every reference in a field's value, in lists and plain objects too, and answers the new value. */
export function mapReferences(value: unknown, change: (reference: object) => unknown): unknown {
	if (typeof value !== "object" || value === null) return value;
	if (isNodeReference(value) || isAssetReference(value)) return change(value);
	if (Array.isArray(value)) return value.map((item) => mapReferences(item, change));
	if (Object.getPrototypeOf(value) !== Object.prototype) return value;
	return Object.fromEntries(Object.entries(value).map(([key, item]) => [key, mapReferences(item, change)]));
}

class TreeAsset extends Asset {
	constructor(
		readonly data: NodeData,
		/** The name of the bundle in which its references are looked up. */
		readonly bundle = "",
	) {
		super();
	}

	/** Settles when all that the tree shows can be drawn. */
	async fetchPixels(): Promise<void> {
		await Promise.all(
			this.parts.map((part) => {
				if (part instanceof TreeAsset) return part.fetchPixels();
				if (part instanceof SkeletonData) return part.sheets[0]?.page.fetchPixels();
				return part instanceof SpriteFrame && part.texture?.fetchPixels();
			}),
		);
	}
}

/** A tree of nodes to make copies of. */
export class Prefab extends TreeAsset {
	readonly kind = "prefab";
}

/** The tree of a scene. */
export class SceneAsset extends TreeAsset {
	readonly kind = "scene";
}
