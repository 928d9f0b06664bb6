import { assets, type Bundle } from "../../engine";
import { type BundleRef, bundleNameOf } from "./AssetRes";
import { CacheMgr } from "./CacheMgr";

/** Bundles the engine starts with; they stay for the whole run. */
const ENGINE_BUNDLES = ["internal", "main", "resources", "start-scene"];

/** Loads, finds and empties bundles. */
export class BundleMgr {
	private static _instance: BundleMgr | null = null;

	static get Instance(): BundleMgr {
		return (BundleMgr._instance ??= new BundleMgr());
	}

	isEngine(name: string): boolean {
		return ENGINE_BUNDLES.includes(name);
	}

	/** The loaded bundle, or null. */
	getBundle(bundle: BundleRef | null | undefined): Bundle | null {
		if (!bundle) return null;
		return typeof bundle === "string" ? assets.getBundle(bundle) : bundle;
	}

	getBundleName(bundle: BundleRef | null | undefined): string {
		return bundleNameOf(bundle);
	}

	/** Calls back at once with a loaded bundle, later with null when it cannot be loaded. */
	loadBundle(name: string, callback: (bundle: Bundle | null) => void): void {
		const loaded = this.getBundle(name);
		if (loaded) callback(loaded);
		else assets.loadBundle(name, (_error, bundle) => callback(bundle));
	}

	loadBundleAsync(name: string): Promise<Bundle | null> {
		return new Promise((resolve) => this.loadBundle(name, resolve));
	}

	/** Frees everything of a bundle. It stays known, so what is asked for again is loaded again. */
	removeBundle(bundle: BundleRef): void {
		CacheMgr.Instance.removeBundle(bundle);
		this.getBundle(bundle)?.releaseAll();
	}

	/** Removes and forgets every bundle but the engine's own and those to keep. */
	removeLoadedBundle(keep: readonly string[] = []): void {
		for (const bundle of [...assets.bundles].reverse()) {
			if (this.isEngine(bundle.name) || keep.includes(bundle.name)) continue;
			this.removeBundle(bundle);
			assets.removeBundle(bundle);
		}
	}
}
