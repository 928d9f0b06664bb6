import { AppConst, GlobalEvent, Tools } from "../../core";
import { event, globalEvents, storage } from "../../engine";
import { Alert } from "../../ui/alert";
import { HotUpdate, isManifestError, type UpdateReport } from "./HotUpdate";
import { AssetManagerCode as Code, AssetManagerState as State } from "./updateManager";

/** The progress of an update, for whoever shows it. */
export const HALL_DOWNLOAD = event<[report: UpdateReport]>("hall-hotupdate-download");

const FAILURES: readonly Code[] = [Code.UPDATE_FAILED, Code.ERROR_UPDATING, Code.ERROR_DECOMPRESS];

/** Brings the one module that an installed app can renew up to date: the whole game. */
export class HallUpdate {
	private static instance: HallUpdate | null = null;

	readonly hotUpdate = new HotUpdate("remote-assets");
	/** The newest version, as the update server names it. */
	remoteVersion = "";

	static get Instance(): HallUpdate {
		HallUpdate.instance ??= new HallUpdate();
		return HallUpdate.instance;
	}

	constructor() {
		this.hotUpdate.manifestRoot = "assets";
		this.setPackageUrl(AppConst.DEFAULT_PACKAGE_URL);
	}

	start(): void {
		this.hotUpdate.start("hall", (code, state) => this.checkCallback(code, state));
	}

	setPackageUrl(url: string): void {
		this.hotUpdate.commonHotUpdateUrl = url;
	}

	checkCallback(code: Code, state: State): void {
		if (code === Code.NEW_VERSION_FOUND) this.hotUpdate.hotUpdate((report) => this.onUpdate(report));
		else if (state === State.TRY_DOWNLOAD_FAILED_ASSETS) this.hotUpdate.downloadFailedAssets();
		else if (code === Code.ALREADY_UP_TO_DATE) {
			this.keepVersion();
			restart();
		} else if (isManifestError(code)) Alert.open("资源下载失败,请检查网络后重试.").confirm(restart);
	}

	onUpdate(report: UpdateReport): void {
		const { code } = report;
		if (FAILURES.includes(code) || isManifestError(code)) {
			Alert.open("更新失败").confirm(restart);
			return;
		}
		if (code === Code.ALREADY_UP_TO_DATE || code === Code.UPDATE_FINISHED) this.keepVersion();
		globalEvents.emit(HALL_DOWNLOAD, report);
	}

	onUpdateFinished(): void {
		restart();
	}

	/** Answers whether an update can bring the installed game further. An app that is too old for that is sent to its store. */
	checkVersion(
		baseVersion: number,
		hallVersion: string,
		localVersion: string,
		next: (isOutdated: boolean) => void,
	): void {
		this.remoteVersion = hallVersion;
		const build = Number(storage.getItem("native-build-id") ?? 0);
		if (build < baseVersion) {
			next(false);
			this.gotoDownload();
			return;
		}
		next(Tools.versionCompare(hallVersion, localVersion) > 0);
	}

	/** No store sells the game yet. */
	gotoDownload(): void {}

	destroy(): void {
		globalEvents.targetOff(this);
		HallUpdate.instance = null;
	}

	private keepVersion(): void {
		if (this.remoteVersion) AppConst.setVersion(this.remoteVersion);
	}
}

function restart(): void {
	globalEvents.emit(GlobalEvent.Restart);
}
