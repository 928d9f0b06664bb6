import { reportMissing } from "../services";
import { type Asset, type AssetKind, AudioClip, JsonAsset, SpriteFrame, TextAsset, Texture } from "./asset";
import { answer, Bundle, type BundleContent, type Done } from "./bundle";
import { BundleFiles, remember } from "./bundle-files";
import { Downloader } from "./downloader";
import type { BundleManifest } from "./manifest";
import { type AssetReference, Prefab } from "./node-data";
import { SkeletonData } from "./skeleton-data";
import type { AssetSource } from "./source";

const referenceKinds: Record<AssetReference["kind"], AssetKind> = {
	frame: SpriteFrame,
	skeleton: SkeletonData,
	prefab: Prefab,
};

/** All loaded bundles, and files by address. */
export class AssetLibrary {
	/** The version of each bundle, which is a part of its files' names. */
	versions: Record<string, string> = {};
	/** The folder of the bundles' folders. */
	root = "assets/";
	readonly downloader = new Downloader();
	/** Whether a prefab or scene is loaded only when all that it shows can be drawn. */
	treesBringPixels = true;

	private readonly loaded = new Map<string, Bundle>();
	private readonly loading = new Map<string, Promise<Bundle>>();

	/** Where files come from. */
	get source(): AssetSource {
		return this.downloader.source;
	}

	set source(source: AssetSource) {
		this.downloader.source = source;
	}

	/** In the order in which they were loaded. */
	get bundles(): readonly Bundle[] {
		return [...this.loaded.values()];
	}

	getBundle(name: string): Bundle | null {
		return this.loaded.get(name) ?? null;
	}

	loadBundle(name: string, done: Done<Bundle>): void {
		answer(this.fetchBundle(name), done);
	}

	/** Adds a bundle whose content is at hand. */
	addBundle(name: string, content: BundleContent): Bundle {
		const bundle = new Bundle(name, content, this);
		this.loaded.set(name, bundle);
		return bundle;
	}

	/** Frees all its assets and forgets it; it can be loaded again. */
	removeBundle(bundle: Bundle): void {
		bundle.releaseAll();
		if (this.loaded.get(bundle.name) === bundle) this.loaded.delete(bundle.name);
	}

	findSceneBundle(sceneName: string): Bundle | null {
		return this.bundles.find((bundle) => bundle.hasScene(sceneName)) ?? null;
	}

	/** Loads a file by its address. A skeleton's address is what its .png, .json and .atlas have in common. */
	loadRemote<T extends Asset>(url: string, kind: AssetKind<T>, done: Done<T>): void {
		answer(this.fetchRemote(url, kind) as Promise<T>, done);
	}

	/** @internal The promise behind `loadBundle`. */
	async fetchBundle(name: string): Promise<Bundle> {
		return this.loaded.get(name) ?? remember(this.loading, name, () => this.readBundle(name));
	}

	/** @internal */
	kindOf(reference: AssetReference): AssetKind {
		return referenceKinds[reference.kind];
	}

	private async readBundle(name: string): Promise<Bundle> {
		const folder = `${this.root}${name}/`;
		const version = Object.hasOwn(this.versions, name) ? `.${this.versions[name]}` : "";
		const manifest = JSON.parse(await this.downloader.readText(`${folder}config${version}.json`)) as BundleManifest;
		this.loading.delete(name);
		return this.addBundle(name, new BundleFiles(manifest, folder, this.downloader));
	}

	private async fetchRemote(url: string, kind: AssetKind): Promise<Asset> {
		const asset = await this.readRemote(url, kind);
		asset.path = url;
		asset.name = /([^/]*?)(\.\w+)?([?#].*)?$/.exec(url)?.[1] ?? url;
		return asset;
	}

	private async readRemote(url: string, kind: AssetKind): Promise<Asset> {
		if (kind === SpriteFrame) return SpriteFrame.ofTexture(await this.readTexture(url));
		if (kind === Texture) return this.readTexture(url);
		if (kind === TextAsset) return new TextAsset(await this.downloader.readText(url));
		if (kind === JsonAsset) return new JsonAsset(JSON.parse(await this.downloader.readText(url)));
		if (kind === AudioClip) return new AudioClip(url);
		throw new Error(`A ${kind.name} cannot be loaded by address`);
	}

	private async readTexture(url: string): Promise<Texture> {
		const { width, height, image } = await this.downloader.readPicture(url);
		return new Texture(url, width, height, image);
	}
}

export const assets = new AssetLibrary();

/** The asset that a tree of `ownBundle` refers to. It is there, because the tree was loaded with it. */
export function findLoadedAsset(reference: AssetReference, ownBundle: string): Asset | null {
	const bundle = assets.getBundle(reference.bundle ?? ownBundle);
	const asset = bundle?.peek(reference.$asset, assets.kindOf(reference)) ?? null;
	if (!asset) reportMissing(`The ${reference.kind} "${reference.$asset}" is not loaded`);
	return asset;
}
