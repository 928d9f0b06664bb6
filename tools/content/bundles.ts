import { readdirSync, readFileSync, rmSync, statSync, utimesSync } from "node:fs";
import { extname, join } from "node:path";
import { type AssetRecord, type BundleManifest, type FileRef, PAGE_SIZES } from "../../src/engine/assets/manifest";
import { hashOf } from "./hash";
import type { PageFiles } from "./jobs/pages";
import { sizeOf, writeWhole } from "./pieces";
import { RESOLUTION } from "./resolution";

export type Kind = keyof AssetRecord | "scene";

/** Files that a page opened a moment ago may still ask for. */
const GRACE = 10 * 60 * 1000;

/** One bundle on its way to the disk: takes assets in, and writes their files and the table of contents. */
export class BundleWriter {
	private readonly manifest: BundleManifest;
	private readonly packs = new Map<string, { members: Record<string, unknown>; refs: [string, string][] }>();
	private readonly files = new Map<string, number>();

	constructor(
		readonly name: string,
		private readonly folder: string,
	) {
		this.manifest = { name, pages: [], resolution: RESOLUTION, assets: {}, scenes: {} };
	}

	has(path: string, kind: Kind): boolean {
		if (kind === "scene") return Object.hasOwn(this.manifest.scenes, path);
		return Object.hasOwn(this.manifest.assets, path) && this.manifest.assets[path][kind] !== undefined;
	}

	/** One path may hold several kinds, each once. */
	add<K extends keyof AssetRecord>(path: string, kind: K, record: AssetRecord[K]): void {
		if (this.has(path, kind)) throw new Error(`"${path}" is in the bundle "${this.name}" twice`);
		this.manifest.assets[path] = { ...this.manifest.assets[path], [kind]: record };
	}

	/** Takes a picture in whose parts frames and skeletons are drawn; answers its number. */
	addPage(name: string, files: PageFiles): number {
		const [full, small] = [readFileSync(files.full), readFileSync(files.small)];
		const common = `${name}.${hashOf(full, small).slice(0, 8)}`;
		this.put(common + PAGE_SIZES.small, small);
		return this.manifest.pages.push(this.put(common + PAGE_SIZES.full, full)) - 1;
	}

	addScene(name: string, scene: unknown): void {
		if (this.has(name, "scene")) throw new Error(`The scene "${name}" is in the bundle "${this.name}" twice`);
		this.manifest.scenes[name] = this.pack("prefabs", `scene ${name}`, scene);
	}

	/** Writes a file whose name tells its content, and answers that name. */
	store(name: string, content: string | Uint8Array, ending: string): string {
		const bytes = Buffer.from(content);
		return this.put(`${name}.${hashOf(bytes).slice(0, 8)}${ending}`, bytes);
	}

	private put(file: string, bytes: Buffer): string {
		this.files.set(file, bytes.length);
		const path = join(this.folder, this.name, file);
		if (sizeOf(path) === bytes.length) utimesSync(path, new Date(), new Date());
		else writeWhole(path, bytes);
		return file;
	}

	storeFile(name: string, file: string): string {
		return this.store(name, readFileSync(file), extname(file));
	}

	/** Puts a small piece into a file with others, which are fetched together. */
	pack(pack: string, key: string, content: unknown): FileRef {
		const { members, refs } = this.packs.get(pack) ?? { members: {}, refs: [] };
		this.packs.set(pack, { members, refs });
		members[key] = content;
		// the file gets its name when all are there
		const ref: [string, string] = [pack, key];
		refs.push(ref);
		return ref;
	}

	/** Writes what is left and answers the bundle's version. */
	finish(): string {
		for (const [name, { members, refs }] of this.packs) {
			const file = this.store(name, JSON.stringify(members), ".json");
			for (const ref of refs) ref[0] = file;
		}
		const { assets, scenes } = this.manifest;
		const content = JSON.stringify({ ...this.manifest, assets: inOrder(assets), scenes: inOrder(scenes) });
		const [, version] = this.store("config", content, ".json").split(".");
		this.sweep();
		return version;
	}

	get report(): { name: string; pages: number; assets: number; files: { name: string; bytes: number }[] } {
		const files = [...this.files].map(([name, bytes]) => ({ name, bytes }));
		const { pages, assets } = this.manifest;
		return { name: this.name, pages: pages.length, assets: Object.keys(assets).length, files };
	}

	private sweep(): void {
		const folder = join(this.folder, this.name);
		for (const file of readdirSync(folder)) {
			if (this.files.has(file)) continue;
			const path = join(folder, file);
			if (Date.now() - (statSync(path, { throwIfNoEntry: false })?.mtimeMs ?? 0) > GRACE) rmSync(path, { force: true });
		}
	}
}

/** By name, so that the same content always gives the same version. */
function inOrder<T>(record: Record<string, T>): Record<string, T> {
	return Object.fromEntries(Object.entries(record).sort(([a], [b]) => (a < b ? -1 : 1)));
}
