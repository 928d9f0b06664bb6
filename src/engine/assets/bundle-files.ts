/*
 * Turns the records of a bundle's manifest into assets, fetching files through the downloader.
 * `read` chooses the record's entry by the wanted kind, and a file reference leads either to a
 * file of its own or to a member of a pack. Packs and picture pages are shared between the assets
 * that need them, while finished assets are not remembered here; `Bundle` does that. `remember` is
 * the common way to let simultaneous callers share one read, also for bundles and assets.
 */
import { type Asset, type AssetKind, AudioClip, JsonAsset, SpriteFrame, TextAsset, Texture } from "./asset";
import type { BundleContent } from "./bundle";
import type { Downloader } from "./downloader";
import type { AssetRecord, BundleManifest, FileRef } from "./manifest";
import { type NodeData, Prefab, SceneAsset } from "./node-data";
import { SkeletonData, type SkeletonJson } from "./skeleton-data";

/** Where a record keeps what belongs to each kind. */
const recordKeys: readonly [AssetKind, keyof AssetRecord][] = [
	[Prefab, "prefab"],
	[SpriteFrame, "frame"],
	[Texture, "frame"],
	[SkeletonData, "skeleton"],
	[AudioClip, "audio"],
	[TextAsset, "text"],
	[JsonAsset, "json"],
];

/** A bundle as it lies in its folder: files, packs of small files, and picture pages. */
export class BundleFiles implements BundleContent {
	/**
	 * Maps and not the manifest's plain objects, so that a path like "constructor" finds nothing
	 * inherited.
	 */
	private readonly records: ReadonlyMap<string, AssetRecord>;
	private readonly scenes: ReadonlyMap<string, FileRef>;
	/**
	 * A parsed pack stays for as long as this object. JSON assets read twice from the same member
	 * therefore share one value, and a change to it shows in both.
	 */
	private readonly packs = new Map<string, Promise<Record<string, unknown>>>();
	/**
	 * Holds a page until its texture is freed, so that frames and skeletons on the same page share
	 * one texture.
	 */
	private readonly pages = new Map<number, Texture>();

	constructor(
		/** @internal */
		readonly manifest: BundleManifest,
		private readonly folder: string,
		private readonly downloader: Downloader,
	) {
		this.records = new Map(Object.entries(manifest.assets));
		this.scenes = new Map(Object.entries(manifest.scenes));
	}

	get paths(): string[] {
		return [...this.records.keys()];
	}

	kindsAt(path: string): AssetKind[] {
		const record = this.records.get(path);
		// Keeps the order of `recordKeys`, which decides when a caller asks for a general kind: a
		// record with both text and JSON answers `Asset` with the text. A frame's record counts as
		// a `SpriteFrame` and as a `Texture`.
		return record ? recordKeys.filter(([, key]) => record[key]).map(([kind]) => kind) : [];
	}

	async read(path: string, kind: AssetKind): Promise<Asset> {
		// The path and kind must come from `kindsAt`; others fail here with a plain type error,
		// not a helpful message.
		const record = this.records.get(path)!;
		const key = recordKeys.find(([known]) => known === kind)![1];
		switch (key) {
			case "frame":
				// A texture is the whole shared page and comes with its pixels. A frame comes at
				// once, and its page may still be without them.
				return kind === Texture ? this.readPage(record.frame!.page) : this.frame(record.frame!);
			case "prefab":
				return new Prefab((await this.readTree(record.prefab!)).root, this.manifest.name);
			case "skeleton":
				return this.readSkeleton(record.skeleton!);
			case "audio":
				return readClip(this.folder, record.audio!);
			case "text":
				return new TextAsset(await this.readText(record.text!));
			case "json":
				return new JsonAsset(await this.readJson(record.json!));
		}
	}

	hasScene(name: string): boolean {
		return this.scenes.has(name);
	}

	async readScene(name: string): Promise<SceneAsset> {
		return new SceneAsset((await this.readTree(this.scenes.get(name)!)).root, this.manifest.name);
	}

	private frame(shape: NonNullable<AssetRecord["frame"]>): SpriteFrame {
		return new SpriteFrame(this.page(shape.page), shape, shape.resolution ?? this.manifest.resolution);
	}

	private async readSkeleton(files: NonNullable<AssetRecord["skeleton"]>): Promise<SkeletonData> {
		// The first page is for what is seen soonest; the others come when a clip needs them.
		const [json, atlases] = await Promise.all([
			this.readJson(files.file),
			this.readJson(files.atlases) as Promise<unknown[]>,
			this.readPage(files.pages[0]!),
		]);
		// Atlases and pages belong together by position, so both lists must have the same order.
		const sheets = files.pages.map((page, index) => ({ atlas: atlases[index], page: this.page(page) }));
		return new SkeletonData(json as SkeletonJson, sheets);
	}

	private readTree(file: FileRef): Promise<{ root: NodeData }> {
		return this.readJson(file) as Promise<{ root: NodeData }>;
	}

	private async readText(file: FileRef): Promise<string> {
		if (typeof file === "string") return this.downloader.readText(this.folder + file);
		// A member that is not a string is converted, so the number 5 becomes "5".
		return String(await this.readMember(file));
	}

	private async readJson(file: FileRef): Promise<unknown> {
		if (typeof file === "string") return JSON.parse(await this.downloader.readText(this.folder + file));
		return this.readMember(file);
	}

	private async readMember([file, key]: [string, string]): Promise<unknown> {
		const pack = await remember(this.packs, file, async () =>
			JSON.parse(await this.downloader.readText(this.folder + file)),
		);
		// A missing key fails only this read; the pack itself stays remembered.
		if (!Object.hasOwn(pack, key)) throw new Error(`${this.folder}${file} has no "${key}"`);
		return pack[key];
	}

	private async readPage(index: number): Promise<Texture> {
		const page = this.page(index);
		await page.fetchPixels();
		return page;
	}

	private page(index: number): Texture {
		const known = this.pages.get(index);
		if (known) return known;
		const url = this.folder + this.manifest.pages[index];
		// Requests nothing yet. The function is kept, since the texture calls it again when its
		// pixels are wanted after a rest.
		const page = Texture.onDemand(url, () => this.downloader.readPicture(url));
		// Without this, later frames would be given the freed texture. `Bundle` may put its own
		// handler around this one, and calls it from there.
		page._onFree = () => this.pages.delete(index);
		this.pages.set(index, page);
		return page;
	}
}

function readClip(folder: string, { file, duration, role, lead, cuts }: NonNullable<AssetRecord["audio"]>): AudioClip {
	// No sound data is read here. Fields that the record leaves out arrive as undefined and take
	// the defaults of `AudioClip`.
	return new AudioClip(folder + file, duration, role, lead, cuts);
}

/** Reads once for all who ask; a failure is forgotten, so that the next one tries again. */
export function remember<K, V>(cache: Map<K, Promise<V>>, key: K, read: () => Promise<V>): Promise<V> {
	const known = cache.get(key);
	if (known) return known;
	const reading = read();
	// Stored before anything is awaited, so a second caller finds the running read. `read` must
	// not delete its own key before its first await, because the entry is set only after it
	// returns.
	cache.set(key, reading);
	// Only tidies up: callers still get the rejection from the returned promise. A success stays
	// in the cache until its owner deletes it.
	reading.catch(() => cache.delete(key));
	return reading;
}
