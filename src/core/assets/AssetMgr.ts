import { type Asset, type AssetKind, Prefab, SkeletonData, SpriteFrame, services } from "../../engine";
import { type BundleRef, bundleNameOf, type CacheHandler, CacheInfo, CacheStatus, ResourceType } from "./AssetRes";
import { BundleMgr } from "./BundleMgr";
import { CacheMgr } from "./CacheMgr";

type Progress = ((done: number, total: number) => void) | null;
type Fetched = (error: Error | null, assets: Asset | Asset[] | null) => void;

interface Request {
	readonly bundle: BundleRef;
	readonly path: string;
	readonly kind: AssetKind;
	readonly isDirectory: boolean;
	readonly onProgress: Progress;
}

/**
 * Loads whatever the game shows, plays or reads, by bundle and path. A path is fetched once, however many ask for it;
 * views and fighters then read it back in the same frame with `getSpriteFrame` and `getSkeleton`.
 *
 * Loading counts no reference: who keeps an asset adds its own and gives that one back.
 */
export class AssetMgr {
	private static _instance: AssetMgr | null = null;

	static get Instance(): AssetMgr {
		return (AssetMgr._instance ??= new AssetMgr());
	}

	/** Calls back with the path's record: at once when it is loaded, without an asset when that failed. */
	load(bundle: BundleRef, path: string, kind: AssetKind, onProgress: Progress, done: CacheHandler): void {
		this.request({ bundle, path, kind, onProgress, isDirectory: false }, done);
	}

	loadAsync(bundle: BundleRef, path: string, kind: AssetKind, onProgress: Progress = null): Promise<CacheInfo> {
		return new Promise((resolve) => this.load(bundle, path, kind, onProgress, resolve));
	}

	/** All assets of a kind in a directory, as one record. */
	loadDir(bundle: BundleRef, path: string, kind: AssetKind, onProgress: Progress = null, done?: CacheHandler): void {
		this.request({ bundle, path, kind, onProgress, isDirectory: true }, done ?? (() => {}));
	}

	loadPrefabAsync(bundle: BundleRef, path: string, onProgress: Progress = null): Promise<Prefab> {
		return this.loadKind(bundle, path, Prefab, `加载prefab : ${path} 失败`, onProgress);
	}

	loadAssetAsync<T extends Asset>(
		bundle: BundleRef,
		path: string,
		kind: AssetKind<T>,
		onProgress: Progress = null,
	): Promise<T> {
		return this.loadKind(bundle, path, kind, `加载资源失败 : ${path} 失败`, onProgress);
	}

	loadSpriteFrame(bundle: BundleRef, path: string, onProgress: Progress = null): Promise<SpriteFrame> {
		return this.loadKind(bundle, path, SpriteFrame, `加载spriteframe : ${path} 失败`, onProgress);
	}

	/** A loaded frame, or null. Never loads. */
	getSpriteFrame(bundle: BundleRef, path: string): SpriteFrame | null {
		const frame = this.loaded<SpriteFrame>(bundle, path);
		if (!frame) services.log.error(`Can't find spriteFrame. bundle: ${bundleNameOf(bundle)} url:${path}`);
		return frame;
	}

	async loadSkeleton(bundle: BundleRef, directory: string, name: string): Promise<SkeletonData | null> {
		if (!directory || !name) return null;
		const path = `${directory}/${name}`;
		return this.loadKind(bundle, path, SkeletonData, `加载动画data: ${path} 失败`);
	}

	/** A loaded rig, or null. Never loads. */
	getSkeleton(bundle: BundleRef, directory: string, name: string): SkeletonData | null {
		return this.loaded<SkeletonData>(bundle, `${directory}/${name}`);
	}

	/** One asset of a directory that is loaded as a whole with its first element. */
	async getDirAssetAsync(bundle: BundleRef, directory: string, name: string, kind: AssetKind): Promise<Asset | null> {
		const keyOf = (element: string) => `${directory}/_dir_${element}`;
		const key = keyOf(name);
		if (!CacheMgr.Instance.get(bundle, key)) {
			const record = await new Promise<CacheInfo>((done) => this.loadDir(bundle, directory, kind, null, done));
			if (!record.assets) throw new Error(`加载prefab : ${directory} 失败`);
			if (!Array.isArray(record.assets)) return record.assets;
			for (const asset of record.assets) this.keepElement(bundle, keyOf(asset.name), kind, asset);
		}
		const element = this.loaded(bundle, key);
		if (!element) services.log.error(`can't find asset:${key}`);
		return element;
	}

	/** The picture at an address outside the bundles. */
	loadRemoteImage(url: string, isFrameKept = true): Promise<SpriteFrame | null> {
		return CacheMgr.Instance.remoteCachs.loadImage(url, isFrameKept);
	}

	/** The rig at an address outside the bundles. */
	async loadRemoteSkeleton(directory: string, name: string): Promise<SkeletonData | null> {
		if (!directory || !name) return null;
		return CacheMgr.Instance.remoteCachs.loadSkeleton(`${directory}/${name}`);
	}

	releaseBundleAllRes(bundle: BundleRef): void {
		BundleMgr.Instance.removeBundle(bundle);
	}

	releaseBundleRes(bundle: BundleRef, path: string): void {
		this.releaseCache(CacheMgr.Instance.get(bundle, path));
	}

	/** Gives one reference back; frees the assets with the last one. A fetch under way is released when it ends. */
	releaseCache(cache: CacheInfo | null): void {
		if (!cache?.resInfo.bundle || cache.isInValid) return;
		if (!cache.isLoaded) cache.status = CacheStatus.WAITTING_FOR_RELEASE;
		else if (!cache.retain && CacheMgr.Instance.removeWithResInfo(cache)) this.releaseAsset(cache);
	}

	/** Frees the record's assets, whoever counts on them. */
	releaseAsset(cache: CacheInfo): void {
		for (const asset of cache.all) asset.free();
	}

	retainAsset(path: string, bundle: BundleRef): void {
		const cache = CacheMgr.Instance.get(bundle, path);
		if (!cache) services.log.error("retainAsset cache is null");
		for (const asset of cache?.all ?? []) asset.addRef();
	}

	/** Keeps a path until its bundle is removed. */
	addPersistAsset(path: string, bundle: BundleRef): void {
		const cache = CacheMgr.Instance.get(bundle, path);
		if (!cache) {
			services.log.error("addPersistAsset cache is null");
			return;
		}
		cache.retain = true;
		for (const asset of cache.all) asset.addRef();
	}

	private request(request: Request, done: CacheHandler): void {
		const { bundle, path, kind } = request;
		const known = CacheMgr.Instance.get(bundle, path);
		if (known?.isLoaded) {
			done(known);
		} else if (known) {
			known.status = CacheStatus.Loading; // Takes back a release that was asked for meanwhile.
			known.handlers.push(done);
		} else {
			const cache = new CacheInfo({ url: path, type: kind, bundle, resourceType: ResourceType.Local });
			cache.handlers.push(done);
			CacheMgr.Instance.set(bundle, path, cache);
			this.fetch(request, (error, assets) => this._onLoadComplete(cache, error, assets));
		}
	}

	private fetch({ bundle, path, kind, isDirectory, onProgress }: Request, done: Fetched): void {
		const owner = BundleMgr.Instance.getBundle(bundle);
		if (!owner) {
			const what = isDirectory ? `loadDir ${bundleNameOf(bundle)}` : bundleNameOf(bundle);
			done(new Error(`${what} 未加载,请先加载`), null);
			return;
		}
		const loaded = isDirectory ? null : owner.get(path, kind);
		if (loaded) done(null, loaded);
		else if (isDirectory) owner.loadDir(path, kind, onProgress, done);
		else owner.load(path, kind, onProgress, done);
	}

	private _onLoadComplete(cache: CacheInfo, error: Error | null, assets: Asset | Asset[] | null): void {
		if (error || !assets) {
			services.log.error(`加载资源失败: ${cache.resInfo.url} reason: ${error?.message || "unknow"}`);
			CacheMgr.Instance.forget(cache);
		} else {
			cache.assets = assets;
		}
		cache.doHanlder();
		const isUnwanted = cache.status === CacheStatus.WAITTING_FOR_RELEASE;
		cache.status = CacheStatus.Loaded;
		cache.isLoaded = true;
		if (isUnwanted && cache.assets) this.releaseCache(cache);
	}

	private async loadKind<T extends Asset>(
		bundle: BundleRef,
		path: string,
		kind: AssetKind<T>,
		refusal: string,
		onProgress: Progress = null,
	): Promise<T> {
		const asset = (await this.loadAsync(bundle, path, kind, onProgress)).assetOf(kind);
		if (!asset) throw new Error(refusal);
		return asset;
	}

	private loaded<T extends Asset>(bundle: BundleRef, path: string): T | null {
		const cache = CacheMgr.Instance.get(bundle, path);
		return cache?.isLoaded ? (cache.assets as T | null) : null;
	}

	private keepElement(bundle: BundleRef, key: string, type: AssetKind, asset: Asset): void {
		let cache = CacheMgr.Instance.get(bundle, key);
		if (!cache) {
			cache = new CacheInfo({ url: key, type, bundle, resourceType: ResourceType.Local });
			CacheMgr.Instance.set(bundle, key, cache);
		}
		cache.assets = asset.addRef();
		cache.status = CacheStatus.Loaded;
		cache.isLoaded = true;
	}
}

CacheMgr.load = (bundle, path, kind) => AssetMgr.Instance.loadAsync(bundle, path, kind);
