import { type Asset, type AssetKind, type Bundle, services } from "../../engine";

export const BUNDLE_NAMES = { Main: "Main", Game: "Game" } as const;

export enum ResourceType {
	Local = 0,
	Remote = 1,
}

export enum CacheStatus {
	NONE = 0,
	Loading = 1,
	Loaded = 2,
	WAITTING_FOR_RELEASE = 3,
}

/** A bundle, or its name. */
export type BundleRef = string | Bundle;

/** What was asked for: a path in a bundle, or an address outside. */
export interface ResInfo {
	url: string;
	type: AssetKind;
	bundle: BundleRef;
	resourceType: ResourceType;
}

export type CacheHandler = (cache: CacheInfo) => void;

/** The record of one path: its asset, or the list of a whole directory, and who waits for it. */
export class CacheInfo {
	assets: Asset | Asset[] | null = null;
	status = CacheStatus.NONE;
	/** The fetch has ended, well or not. */
	isLoaded = false;
	/** Pinned: stays until its bundle is removed. */
	retain = false;
	handlers: CacheHandler[] = [];

	constructor(readonly resInfo: ResInfo) {}

	/** The asset, if the record holds a single one of that kind. */
	assetOf<T extends Asset>(kind: AssetKind<T>): T | null {
		return this.assets instanceof kind ? this.assets : null;
	}

	/** Its assets as a list, however many they are. */
	get all(): Asset[] {
		return Array.isArray(this.assets) ? this.assets : this.assets ? [this.assets] : [];
	}

	/** Answers everybody who waits; who asks meanwhile is answered too. */
	doHanlder(): void {
		for (const handler of this.handlers) {
			try {
				handler(this);
			} catch (error) {
				// The others wait for the same asset.
				services.log.error(`After loading "${this.resInfo.url}":`, error);
			}
		}
		this.handlers = [];
	}

	/** Its asset was freed behind the cache's back. */
	get isInValid(): boolean {
		return this.status === CacheStatus.Loaded && !Array.isArray(this.assets) && this.assets?.isValid === false;
	}
}

export function bundleNameOf(bundle: BundleRef | null | undefined): string {
	if (!bundle) services.log.error("参数错误:", bundle);
	return (typeof bundle === "string" ? bundle : bundle?.name) || "";
}
