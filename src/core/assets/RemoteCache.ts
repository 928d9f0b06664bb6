import {
	type Asset,
	type AssetKind,
	assets,
	JsonAsset,
	SkeletonData,
	type SkeletonJson,
	SpriteFrame,
	services,
	TextAsset,
	Texture,
} from "../../engine";
import { CacheInfo, CacheStatus, ResourceType } from "./AssetRes";

/** Files from addresses outside the bundles, and what was made of them. Each is downloaded once. */
export class RemoteCache {
	private readonly files = new Map<string, CacheInfo>();
	private readonly frames = new Map<string, SpriteFrame>();
	private readonly skeletons = new Map<string, Promise<SkeletonData>>();

	/** The file; null when it cannot be had. The next request then tries again. */
	load<T extends Asset>(url: string, kind: AssetKind<T>): Promise<T | null> {
		const known = this.files.get(url);
		if (known?.isLoaded) return Promise.resolve(known.assetOf(kind));
		const file = known ?? new CacheInfo({ url, type: kind, bundle: "", resourceType: ResourceType.Remote });
		return new Promise((resolve) => {
			file.handlers.push(() => resolve(file.assetOf(kind)));
			if (!known) this.download(file);
		});
	}

	/** The picture at an address. With `isFrameKept` one that was shown before is given at once. */
	async loadImage(url: string, isFrameKept: boolean): Promise<SpriteFrame | null> {
		if (!url) return null;
		if (isFrameKept) {
			const frame = this.frames.get(url);
			if (frame) return frame;
			if (this.files.get(url)?.isLoaded) this.remove(url);
		}
		const texture = await this.load(url, Texture);
		if (!texture || !this.files.has(url)) return null;
		let frame = this.frames.get(url);
		if (!frame) this.frames.set(url, (frame = SpriteFrame.ofTexture(texture).addRef()));
		return frame;
	}

	/** The rig whose three files have this address, but for their endings. Rejects with the one that can't be had. */
	loadSkeleton(address: string): Promise<SkeletonData> {
		let skeleton = this.skeletons.get(address);
		if (!skeleton) {
			skeleton = this.assemble(address);
			this.skeletons.set(address, skeleton);
			skeleton.catch(() => this.skeletons.delete(address));
		}
		return skeleton;
	}

	/** Pins a file: `releaseAsset` leaves it alone. */
	retainAsset(url: string): void {
		const file = this.files.get(url);
		if (!file) return;
		file.retain = true;
		for (const asset of file.all) asset.addRef();
	}

	releaseAsset(url: string): void {
		const file = this.files.get(url);
		if (!file || file.retain) return;
		if (file.all.every((asset) => asset.decRef(false).refCount === 0)) this.remove(url);
	}

	remove(url: string): void {
		this.frames.get(url)?.decRef();
		this.frames.delete(url);
		for (const asset of this.files.get(url)?.all ?? []) asset.decRef();
		this.files.delete(url);
	}

	private async assemble(address: string): Promise<SkeletonData> {
		const page = await this.need(`${address}.png`, Texture, "加载贴图");
		const { json } = await this.need(`${address}.json`, JsonAsset, "加载动画data");
		const { text } = await this.need(`${address}.atlas`, TextAsset, "加载动画data");
		const skeleton = new SkeletonData(json as SkeletonJson, [{ atlas: JSON.parse(text), page }]);
		skeleton.name = address;
		return skeleton;
	}

	private async need<T extends Asset>(url: string, kind: AssetKind<T>, what: string): Promise<T> {
		const file = await this.load(url, kind);
		if (!file) throw new Error(`${what}: ${url} 失败`);
		return file;
	}

	private download(file: CacheInfo): void {
		const { url, type } = file.resInfo;
		file.status = CacheStatus.Loading;
		this.files.set(url, file);
		assets.loadRemote(url, type, (error, asset) => {
			if (asset) {
				file.assets = asset.addRef();
				file.status = CacheStatus.Loaded;
				file.isLoaded = true;
			} else {
				services.log.error(`加载资源失败: ${url} reason:`, error);
				if (this.files.get(url) === file) this.files.delete(url);
			}
			file.doHanlder();
		});
	}
}
