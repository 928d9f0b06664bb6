/*
 * Enabling the view starts an update check through HallUpdate. The reports come back over
 * HALL_DOWNLOAD and only move a target, while the frame-by-frame update draws the bar towards it.
 * The game restarts only once the update has finished and the bar is full, so the player sees it
 * arrive.
 */
import { AppConst } from "../../core";
import { Component, component, globalEvents, type Label, type Sprite } from "../../engine";
import { HALL_DOWNLOAD, HallUpdate } from "./HallUpdate";
import type { UpdateReport } from "./HotUpdate";
import { AssetManagerCode as Code } from "./updateManager";

const UNITS = ["bytes", "KB", "MB", "GB"];
/** A smaller rest is not worth a frame of its own. */
const CLOSE = 0.02;

/** Shows how far an update is, and restarts the game when the bar has arrived. */
@component("HallUpdateUI")
export class HallUpdateUI extends Component {
	versionLabel!: Label;
	remoteVersionLabel!: Label;
	progressLabel!: Label;
	progressSprite!: Sprite;

	curProgress = 0;
	nextProgress = 0;
	updateFinished = false;
	running = true;
	downloadedBytes = 0;
	totalBytes = 0;

	override onEnable(): void {
		// Listening comes before start(), so no report can slip by unheard.
		globalEvents.on(HALL_DOWNLOAD, this.onReport, this);
		this.versionLabel.string = `当前版本:${AppConst.getVersion()}`;
		this.remoteVersionLabel.string = `最新版本:${HallUpdate.Instance.remoteVersion}`;
		Object.assign(this, { running: true, updateFinished: false, curProgress: 0, nextProgress: 0 });
		this.showProgress();
		HallUpdate.Instance.start();
	}

	override onDisable(): void {
		globalEvents.targetOff(this);
	}

	override update(): void {
		if (!this.running) return;
		if (this.curProgress < this.nextProgress) this.advance();
		if (!this.updateFinished || this.curProgress < 1) return;
		this.running = false;
		HallUpdate.Instance.onUpdateFinished();
	}

	private advance(): void {
		// Each frame covers half of what is left. From 0 towards 0.5 the bar stands at 0.25,
		// 0.375, 0.4375 and 0.46875; then the step would be 0.0156, below CLOSE, and it jumps to
		// 0.5. Without the jump it would creep towards 1 and hold up the restart.
		const rest = (this.nextProgress - this.curProgress) / 2;
		this.curProgress = rest < CLOSE ? this.nextProgress : this.curProgress + rest;
		this.showProgress();
	}

	private onReport({ code, percent, downloadedBytes, totalBytes }: UpdateReport): void {
		Object.assign(this, { downloadedBytes, totalBytes });
		// NaN counts as 0 here, because Math.min would pass it on. A lower percent never pulls the
		// bar back, as update() only moves it forward.
		if (code === Code.UPDATE_PROGRESSION) this.nextProgress = Math.min(percent || 0, 1);
		else if (code === Code.ALREADY_UP_TO_DATE || code === Code.UPDATE_FINISHED) {
			this.nextProgress = 1;
			this.updateFinished = true;
		}
	}

	private showProgress(): void {
		this.progressSprite.fillRange = this.curProgress;
		this.progressLabel.string = `正在更新资源.${sizes(this.downloadedBytes, this.totalBytes)}`;
	}
}

/** "0.5/1.5 KB": both in the unit that suits the whole. */
export function sizes(downloaded: number, total: number): string {
	let unit = 0;
	// 512 of 1536 bytes takes one round and reads "0.5/1.5 KB". Exactly 1024 stays in bytes, and
	// GB is the last unit however large the total is.
	while (total > 1024 && unit < UNITS.length - 1) {
		total /= 1024;
		downloaded /= 1024;
		unit++;
	}
	const rounded = [downloaded, total].map((size) => Math.round(size * 100) / 100);
	return `${rounded.join("/")} ${UNITS[unit]}`;
}
