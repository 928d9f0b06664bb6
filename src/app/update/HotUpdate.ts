/*
 * Steers one update manager per module through a check and then an update. The start methods
 * choose the module's manager, give it a manifest and check; the outcome goes to the check's
 * callback, and hotUpdate() then passes each report on to its own. Both phases share the manager's
 * single onEvent slot and the flag `updating`, so only one runs at a time. The class doesn't fill
 * assetsManagers itself: that must happen before a start, or the check answers with an error.
 */
import { services } from "../../engine";
import {
	AssetManagerCode as Code,
	AssetManagerState as State,
	type UpdateEvent,
	type UpdateManager,
} from "./updateManager";

const PROJECT_MANIFEST = "project.manifest";
const MANIFEST_ERRORS: readonly Code[] = [
	Code.ERROR_NO_LOCAL_MANIFEST,
	Code.ERROR_DOWNLOAD_MANIFEST,
	Code.ERROR_PARSE_MANIFEST,
];

export function isManifestError(code: Code): boolean {
	return MANIFEST_ERRORS.includes(code);
}

export interface UpdateReport extends UpdateEvent {
	readonly state: State;
	/** The new files count from the next start on. */
	readonly needRestart: boolean;
}

/** The update manager of one module, and what it said last. */
interface ManagedModule {
	readonly name: string;
	readonly manager: UpdateManager;
	/**
	 * Null until the first event. A manifest error kept here makes the next check ask for a
	 * download of what failed.
	 */
	code: Code | null;
}

type CheckCallback = (code: Code, state: State) => void;
type UpdateCallback = (report: UpdateReport) => void;

/** Brings the files of an installed app up to date, one module at a time. */
export class HotUpdate {
	storagePath = "";
	manifestRoot = "";
	commonHotUpdateUrl = "";
	/** A check or an update is under way. */
	updating = false;
	readonly assetsManagers = new Map<string, ManagedModule>();
	currentAssetsManager: ManagedModule | null = null;

	private checkCallback: CheckCallback | null = null;
	private hotUpdateCallback: UpdateCallback | null = null;

	constructor(readonly storageFolder: string) {}

	get projectManifestUrl(): string {
		return PROJECT_MANIFEST;
	}

	getHotUpdateUrl(_module: string): string {
		return this.commonHotUpdateUrl;
	}

	/** Checks a module that belongs to the game as it was installed. */
	start(module: string, answer: CheckCallback): void {
		const manager = this.choose(module);
		const { projectManifestUrl: file } = this;
		// The bare file name goes first, and the copy under assets/ is the fallback when the
		// manager doesn't have it.
		manager?.loadManifestFile(manager.hasFile(file) ? file : `assets/${file}`);
		this.checkUpdate(answer);
	}

	/** Checks a module that may never have been installed. */
	startWithAssetName(module: string, answer: CheckCallback): void {
		const manager = this.choose(module);
		const file = `${module}_${PROJECT_MANIFEST}`;
		if (manager?.hasFile(file)) manager.loadManifestFile(file);
		else manager?.parseManifest(this.emptyManifest(module), this.storagePath);
		this.checkUpdate(answer);
	}

	checkUpdate(answer: CheckCallback): void {
		// The answer comes at once, before the call returns, in this and the next two cases. Only
		// a check that really begins answers later, through onChecked().
		if (this.updating) {
			answer(Code.CHECKING, State.PREDOWNLOAD_VERSION);
			return;
		}
		const manager = this.currentAssetsManager?.manager;
		if (!manager?.hasLocalManifest) {
			answer(Code.ERROR_DOWNLOAD_MANIFEST, State.FAIL_TO_UPDATE);
			return;
		}
		// No check begins after a failure. The state given here is made up for the caller, who is
		// expected to call downloadFailedAssets() on it.
		if (this.isTryDownloadFailedAssets()) {
			answer(Code.UPDATE_FAILED, State.TRY_DOWNLOAD_FAILED_ASSETS);
			return;
		}
		this.updating = true;
		this.checkCallback = answer;
		// The listener must be in place before the manager is set going, which may report straight
		// away.
		manager.onEvent = (event) => this.onChecked(event);
		manager.checkUpdate();
	}

	hotUpdate(answer: UpdateCallback): void {
		const current = this.currentAssetsManager;
		if (!current) {
			services.log.error("热更新管理器未初始化");
			return;
		}
		// A second call is dropped without an answer, and the first caller's callback stays.
		if (this.updating) return;
		this.updating = true;
		this.hotUpdateCallback = answer;
		current.manager.onEvent = (event) => this.onUpdate(event);
		current.manager.update();
	}

	downloadFailedAssets(): void {
		this.currentAssetsManager?.manager.downloadFailedAssets();
	}

	destroyAssetsManager(module: string): void {
		const managed = this.assetsManagers.get(module);
		if (!managed) return;
		// Cuts off a manager that still reports after its module is gone.
		managed.manager.onEvent = null;
		this.currentAssetsManager = null;
		this.assetsManagers.delete(module);
	}

	isTryDownloadFailedAssets(): boolean {
		const current = this.currentAssetsManager;
		if (!current) return false;
		return current.manager.state === State.FAIL_TO_UPDATE || (current.code !== null && isManifestError(current.code));
	}

	private choose(module: string): UpdateManager | null {
		this.currentAssetsManager = this.assetsManagers.get(module) ?? null;
		return this.currentAssetsManager?.manager ?? null;
	}

	/** Nothing is there yet, so everything is new. */
	private emptyManifest(module: string): string {
		// The slash is added only where it is missing, so "updates" and "updates/" lead to the
		// same manifest.
		const url = this.getHotUpdateUrl(module);
		const packageUrl = url.endsWith("/") ? url : `${url}/`;
		return JSON.stringify({
			version: "0.0.0",
			packageUrl,
			remoteManifestUrl: `${packageUrl}${this.manifestRoot}/${PROJECT_MANIFEST}`,
			remoteVersionUrl: `${packageUrl}${this.manifestRoot}/version.manifest`,
			assets: {},
			searchPaths: [],
		});
	}

	private onChecked({ code }: UpdateEvent): void {
		const current = this.currentAssetsManager!;
		current.code = code;
		// Codes in between, such as UPDATE_PROGRESSION, are remembered but don't end the check.
		if (!isManifestError(code) && code !== Code.ALREADY_UP_TO_DATE && code !== Code.NEW_VERSION_FOUND) return;
		// The check has to end before the answer goes out. HallUpdate calls hotUpdate() from
		// within its callback: with `updating` still set that would be dropped, and an end()
		// afterwards would take away the listener it has just set.
		this.end();
		if (current.manager.state === State.DOWNLOADING_VERSION) return;
		const answer = this.checkCallback;
		// Cleared before the call, since the callback may begin another check and leave its own
		// callback here.
		this.checkCallback = null;
		answer?.(code, current.manager.state);
	}

	private onUpdate(event: UpdateEvent): void {
		const { code } = event;
		const current = this.currentAssetsManager!;
		const { state } = current.manager;
		current.code = code;
		if (isManifestError(code) || code === Code.ALREADY_UP_TO_DATE) this.end();
		else if (code === Code.UPDATE_FAILED) {
			this.updating = false; // what failed can be tried again, so its reports go on
		} else if (code === Code.UPDATE_FINISHED) {
			// end() reads currentAssetsManager, which destroyAssetsManager() sets to null, so the
			// order can't be turned round.
			this.end();
			this.destroyAssetsManager(current.name);
		}
		this.hotUpdateCallback?.({ ...event, state, needRestart: code === Code.UPDATE_FINISHED });
	}

	private end(): void {
		this.currentAssetsManager!.manager.onEvent = null;
		this.updating = false;
	}
}
