import { type Asset, type AssetKind, SpriteFrame, services } from "../../engine";
import { type BundleRef, bundleNameOf, type CacheInfo } from "./AssetRes";
import { RemoteCache } from "./RemoteCache";

class BundleCache {
	readonly caches = new Map<string, CacheInfo>();

	constructor(readonly name = "UNKNOWN") {}
}

/** Remembers what was loaded, by bundle and path. */
export class CacheMgr {
	/** Gets what isn't here. `AssetMgr`, which stands on top of the cache, says how. */
	static load: (bundle: BundleRef, path: string, kind: AssetKind) => Promise<CacheInfo>;

	private static _instance: CacheMgr | null = null;

	/** Files from addresses outside the bundles. */
	readonly remoteCachs = new RemoteCache();
	private readonly bundles = new Map<string, BundleCache>();

	static get Instance(): CacheMgr {
		return (CacheMgr._instance ??= new CacheMgr());
	}

	/** The record of a path. One whose asset was freed meanwhile counts as missing. */
	get(bundle: BundleRef, path: string, isCheck = true): CacheInfo | null {
		const cache = this.bundles.get(bundleNameOf(bundle))?.caches.get(path);
		if (cache && isCheck && cache.isInValid) {
			this.remove(bundle, path);
			return null;
		}
		return cache ?? null;
	}

	set(bundle: BundleRef, path: string, cache: CacheInfo): void {
		const name = bundleNameOf(bundle);
		if (!name) return;
		let records = this.bundles.get(name);
		if (!records) this.bundles.set(name, (records = new BundleCache(name)));
		records.caches.set(path, cache);
	}

	remove(bundle: BundleRef, path: string): boolean {
		return this.bundles.get(bundleNameOf(bundle))?.caches.delete(path) ?? false;
	}

	/** Takes one reference from the record's assets. Answers true, and forgets it, when nobody counts on them any more. */
	removeWithResInfo(cache: CacheInfo): boolean {
		for (const asset of cache.all) {
			if (asset.decRef(false).refCount > 0) return false;
		}
		return this.forget(cache);
	}

	/** Takes a record out, unless another one has its place by now. */
	forget(cache: CacheInfo): boolean {
		const { bundle, url } = cache.resInfo;
		return this.get(bundle, url, false) === cache && this.remove(bundle, url);
	}

	removeBundle(bundle: BundleRef): void {
		this.bundles.delete(bundleNameOf(bundle));
	}

	/** Forgets every record whose assets nobody counts on. */
	_removeUnuseCaches(): void {
		for (const { caches } of this.bundles.values()) {
			for (const [path, { all }] of caches) {
				if (all.length > 0 && all.every((asset) => asset.refCount <= 0)) caches.delete(path);
			}
		}
	}

	/** What the cache holds under a path, once a running fetch has ended; null for another kind. */
	getCacheAsset<T extends Asset>(path: string, kind: AssetKind<T>, bundle: BundleRef): Promise<T | null> {
		const cache = this.get(bundle, path);
		return new Promise((resolve) => {
			if (!cache || cache.isLoaded) resolve(cache?.assetOf(kind) ?? null);
			else cache.handlers.push(() => resolve(cache.assetOf(kind)));
		});
	}

	/** The same, but loads what is not there. */
	async getCacheAssetByAsync<T extends Asset>(path: string, kind: AssetKind<T>, bundle: BundleRef): Promise<T | null> {
		const cached = await this.getCacheAsset(path, kind, bundle);
		if (cached) return cached;
		const asset = (await CacheMgr.load(bundle, path, kind)).assetOf(kind);
		if (!asset) services.log.error(`加载${path}失败`);
		return asset;
	}

	async getSpriteFrameByAsync(
		path: string,
		bundle: BundleRef,
	): Promise<{ url: string; spriteFrame: SpriteFrame | null; isTryReload?: boolean }> {
		const spriteFrame = await this.getCacheAssetByAsync(path, SpriteFrame, bundle);
		if (spriteFrame && !spriteFrame.isValid) return { url: path, spriteFrame: null, isTryReload: true };
		return { url: path, spriteFrame };
	}
}
