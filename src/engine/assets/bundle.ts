import { reportError, reportMissing } from "../services";
import { Asset, type AssetKind, SpriteFrame } from "./asset";
import type { AssetLibrary } from "./assets";
import { remember } from "./bundle-files";
import { type AssetReference, assetReferences, Prefab, type SceneAsset } from "./node-data";

/** What a bundle holds and how it is read. Every `read` makes a new asset, or one that others share. */
export interface BundleContent {
	readonly paths: readonly string[];
	/** The kinds of assets under a path, the most telling one first. */
	kindsAt(path: string): readonly AssetKind[];
	read(path: string, kind: AssetKind): Promise<Asset>;
	hasScene(name: string): boolean;
	readScene(name: string): Promise<SceneAsset>;
}

export type Progress = ((done: number, total: number) => void) | null;
export type Done<T> = (error: Error | null, result: T | null) => void;

/** A set of assets that is found, and let go, together. Loads never answer before they return. */
export class Bundle {
	/** @internal */
	readonly loaded = new Map<AssetKind, Map<string, Asset>>();
	private readonly loading = new Map<AssetKind, Map<string, Promise<Asset>>>();
	/** How often everything was freed. */
	private releases = 0;

	constructor(
		readonly name: string,
		/** @internal */
		public content: BundleContent,
		private readonly library: AssetLibrary,
	) {}

	/** Whether the bundle holds it, loaded or not. */
	has(path: string, kind: AssetKind = Asset): boolean {
		return this.find(path, kind) !== null;
	}

	/** All paths, or those below a folder. */
	paths(folder = ""): string[] {
		return folder ? this.content.paths.filter((path) => path.startsWith(`${folder}/`)) : [...this.content.paths];
	}

	/** A loaded asset; one that was not loaded gives null. */
	get<T extends Asset>(path: string, kind: AssetKind<T>): T | null {
		const asset = this.peek(path, kind);
		if (asset) asset._isWanted = true;
		return asset;
	}

	/** @internal As `get`, for a tree that holds the asset anyway. */
	peek<T extends Asset>(path: string, kind: AssetKind<T>): T | null {
		const found = this.find(path, kind);
		return ((found && this.loaded.get(found.kind)?.get(found.path)) as T | undefined) ?? null;
	}

	load<T extends Asset>(path: string, kind: AssetKind<T>, onProgress: Progress, done: Done<T>): void {
		answer(this.fetchWanted(path, kind, onProgress), done);
	}

	loadDir<T extends Asset>(folder: string, kind: AssetKind<T>, onProgress: Progress, done: Done<T[]>): void {
		const paths = this.paths(folder).filter((path) => this.has(path, kind));
		let count = 0;
		const fetched = paths.map(async (path) => {
			const asset = await this.fetchWanted(path, kind);
			onProgress?.(++count, paths.length);
			return asset;
		});
		answer(Promise.all(fetched), done);
	}

	hasScene(name: string): boolean {
		return this.content.hasScene(name);
	}

	loadScene(name: string, onProgress: Progress, done: Done<SceneAsset>): void {
		answer(this.fetchScene(name, onProgress), done);
	}

	/** Frees what is loaded under a path, whatever its reference count. */
	release(path: string, kind: AssetKind = Asset): void {
		for (const stored of this.content.kindsAt(path)) {
			if (isKind(stored, kind)) this.loaded.get(stored)?.get(path)?.free();
		}
	}

	releaseAll(): void {
		this.releases++;
		for (const assets of this.loaded.values()) for (const asset of [...assets.values()]) asset.free(true);
	}

	private async fetchWanted<T extends Asset>(
		path: string,
		kind: AssetKind<T>,
		onProgress: Progress = null,
	): Promise<T> {
		const asset = await this.fetch(path, kind, onProgress);
		asset._isWanted = true;
		return asset;
	}

	/** @internal */
	async fetch<T extends Asset>(path: string, kind: AssetKind<T>, onProgress: Progress = null): Promise<T> {
		const found = this.find(path, kind);
		if (!found) throw new Error(`The bundle "${this.name}" has no ${kind.name} "${path}"`);
		const known = this.loaded.get(found.kind)?.get(found.path);
		if (known) {
			onProgress?.(1, 1);
			return known as T;
		}
		const reading = remember(entry(this.loading, found.kind), found.path, () =>
			this.read(found.path, found.kind, onProgress),
		);
		return (await reading) as T;
	}

	private async read(path: string, kind: AssetKind, onProgress: Progress): Promise<Asset> {
		const { releases } = this;
		const asset = await this.content.read(path, kind);
		asset.path = path;
		asset.name = path.slice(path.lastIndexOf("/") + 1);
		if (asset instanceof Prefab) await this.fetchParts(asset, onProgress);
		else onProgress?.(1, 1);
		if (releases !== this.releases) return this.read(path, kind, onProgress); // what it is made of was freed meanwhile
		const shelf = entry(this.loaded, kind);
		shelf.set(path, asset);
		const free = asset._onFree;
		asset._onFree = () => {
			if (shelf.get(path) === asset) shelf.delete(path);
			free?.();
		};
		this.loading.get(kind)?.delete(path);
		return asset;
	}

	private async fetchScene(name: string, onProgress: Progress): Promise<SceneAsset> {
		if (!this.hasScene(name)) throw new Error(`The bundle "${this.name}" has no scene "${name}"`);
		const scene = await this.content.readScene(name);
		scene.name = name;
		await this.fetchParts(scene, onProgress);
		return scene;
	}

	/** @internal Loads what a tree refers to, so that instances can be made without waiting. */
	async fetchParts(tree: Prefab | SceneAsset, onProgress: Progress = null): Promise<void> {
		const references = assetReferences(tree.data);
		const total = references.length + 1;
		let count = 1;
		onProgress?.(count, total);
		const parts = await Promise.all(
			references.map(async (reference) => {
				const part = await this.fetchPart(reference, tree);
				onProgress?.(++count, total);
				return part;
			}),
		);
		tree.holdParts(parts.filter((part) => part !== null));
		// A view appears whole, while frames loaded by themselves may never be shown.
		if (this.library.treesBringPixels) await tree.fetchPixels();
	}

	private async fetchPart(reference: AssetReference, tree: Prefab | SceneAsset): Promise<Asset | null> {
		const name = reference.bundle ?? this.name;
		const bundle = name === this.name ? this : await this.library.fetchBundle(name);
		const kind = this.library.kindOf(reference);
		if (bundle.has(reference.$asset, kind)) {
			return bundle.fetch(reference.$asset, kind);
		}
		// One missing picture is no reason to keep a whole view from the player.
		reportMissing(`"${tree.data.name}" refers to a missing ${reference.kind}: ${name}/${reference.$asset}`);
		return null;
	}

	private find(path: string, kind: AssetKind): { path: string; kind: AssetKind } | null {
		const stored = this.content.kindsAt(path).find((known) => isKind(known, kind));
		if (stored) return { path, kind: stored };
		// Some callers name the frame inside a picture, not the picture.
		const picture = path.endsWith("/spriteFrame") ? path.slice(0, -"/spriteFrame".length) : null;
		return picture && kind === SpriteFrame ? this.find(picture, kind) : null;
	}
}

/** Hands a promise's outcome to a callback. */
export function answer<T>(promise: Promise<T>, done: Done<T>): void {
	promise
		.then(
			(result) => done(null, result),
			(error) => done(error instanceof Error ? error : new Error(String(error)), null),
		)
		.catch((error) => reportError(error, "Callback of a load"));
}

function isKind(stored: AssetKind, wanted: AssetKind): boolean {
	return stored === wanted || stored.prototype instanceof wanted;
}

function entry<V>(shelves: Map<AssetKind, Map<string, V>>, kind: AssetKind): Map<string, V> {
	let shelf = shelves.get(kind);
	if (!shelf) {
		shelf = new Map();
		shelves.set(kind, shelf);
	}
	return shelf;
}
