/** What an update manager reports; 0 to 10 are its own codes, the last is the game's. */
export enum AssetManagerCode {
	ERROR_NO_LOCAL_MANIFEST,
	ERROR_DOWNLOAD_MANIFEST,
	ERROR_PARSE_MANIFEST,
	NEW_VERSION_FOUND,
	ALREADY_UP_TO_DATE,
	UPDATE_PROGRESSION,
	ASSET_UPDATED,
	ERROR_UPDATING,
	UPDATE_FINISHED,
	UPDATE_FAILED,
	ERROR_DECOMPRESS,
	CHECKING,
}

/** How far an update manager is; the last state is the game's own answer. */
export enum AssetManagerState {
	UNINITED,
	UNCHECKED,
	PREDOWNLOAD_VERSION,
	DOWNLOADING_VERSION,
	VERSION_LOADED,
	PREDOWNLOAD_MANIFEST,
	DOWNLOADING_MANIFEST,
	MANIFEST_LOADED,
	NEED_UPDATE,
	READY_TO_UPDATE,
	UPDATING,
	UNZIPPING,
	UP_TO_DATE,
	FAIL_TO_UPDATE,
	TRY_DOWNLOAD_FAILED_ASSETS,
}

export interface UpdateEvent {
	readonly code: AssetManagerCode;
	readonly downloadedBytes: number;
	readonly totalBytes: number;
	readonly downloadedFiles: number;
	readonly totalFiles: number;
	/** Shares of the bytes and of the files, 0 to 1. */
	readonly percent: number;
	readonly percentByFile: number;
}

/** What an installed app brings along to renew its files. A web page is always the newest and has none. */
export interface UpdateManager {
	readonly state: AssetManagerState;
	/** Whether it knows what is installed. */
	readonly hasLocalManifest: boolean;
	hasFile(path: string): boolean;
	loadManifestFile(path: string): void;
	/** Takes a manifest that no file holds. */
	parseManifest(manifest: string, storagePath: string): void;
	onEvent: ((event: UpdateEvent) => void) | null;
	checkUpdate(): void;
	update(): void;
	downloadFailedAssets(): void;
}
