import type { TreeSource } from "../prefab";
import { Asset, type AssetKind, JsonAsset, TextAsset } from "./asset";
import type { BundleContent } from "./bundle";
import { Prefab, SceneAsset } from "./node-data";

/** What a memory bundle may hold under a path: an asset, a text, a prefab or scene source, or any other JSON value. */
export type MemoryContent = Asset | TreeSource | string | object;

/** A bundle without files, for tests and tools. It answers as late as a real one. */
export class MemoryBundle implements BundleContent {
	private readonly contents: ReadonlyMap<string, MemoryContent>;

	constructor(
		private readonly name: string,
		contents: Record<string, MemoryContent>,
	) {
		this.contents = new Map(Object.entries(contents));
	}

	get paths(): string[] {
		return [...this.contents.keys()].filter((path) => !this.hasScene(path));
	}

	kindsAt(path: string): AssetKind[] {
		const content = this.contents.get(path);
		return content === undefined || this.hasScene(path) ? [] : [this.toAsset(content).constructor as AssetKind];
	}

	async read(path: string): Promise<Asset> {
		return this.toAsset(this.contents.get(path)!);
	}

	hasScene(name: string): boolean {
		const content = this.contents.get(name);
		return isTree(content) && content.kind === "scene";
	}

	async readScene(name: string): Promise<SceneAsset> {
		return new SceneAsset((this.contents.get(name) as TreeSource).root, this.name);
	}

	private toAsset(content: MemoryContent): Asset {
		if (content instanceof Asset) return content;
		if (typeof content === "string") return new TextAsset(content);
		return isTree(content) ? new Prefab(content.root, this.name) : new JsonAsset(content);
	}
}

function isTree(content: unknown): content is TreeSource {
	return typeof content === "object" && content !== null && "root" in content && "kind" in content;
}
