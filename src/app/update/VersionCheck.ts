/*
 * Fetches versions.json from the package address and hands it to a handler, whose verdict goes on
 * to the caller's callback. One check only notes the base version; the other compares versions
 * through HallUpdate and opens the scene "Update" when there is something to fetch. When the
 * request fails, the player gets an alert that restarts the game, and the callback isn't called.
 */
import { AppConst, GlobalEvent } from "../../core";
import { globalEvents, page } from "../../engine";
import { Alert } from "../../ui";
import { LaunchEvent } from "../LaunchEvent";
import { Transition } from "../Transition";
import { HallUpdate } from "./HallUpdate";
import "./HallUpdateUI"; // the scene "Update" needs it

/** What the update server says of the newest versions. */
export interface Versions {
	hallVersion: string;
	baseVersion: string;
	packageUrl: string;
}

type Handler = (versions: Versions, succeed: (isOutdated: boolean) => void) => void;

class RequestFailure extends Error {}

/** Asks an update server whether the installed game is outdated. Only installed apps have one; a web page has the `SiteUpdate`. */
export class VersionCheck {
	/** The base version last read; -1 before the first answer. */
	remoteBuildId = -1;

	async checkUpdate(): Promise<boolean> {
		if (AppConst.CUNTOM_DEBUG) return false;
		// Stays pending after a failed request, since only the callback resolves it; the way on is
		// then the restart from the alert.
		return new Promise((resolve) => void this.checkMiniGameUpdate(resolve));
	}

	async checkMiniGameUpdate(callback: (isOutdated: boolean) => void): Promise<void> {
		await this.ask(callback, ({ baseVersion }, succeed) => {
			this.remoteBuildId = Number.parseInt(baseVersion, 10);
			succeed(false);
		});
	}

	async checkNativeUpdate(callback: (isOutdated: boolean) => void): Promise<void> {
		await this.ask((isOutdated) => {
			if (isOutdated) Transition.loadMainScene("Update", { needLoading: false, callback: () => {} });
			callback(isOutdated);
		}, this.initVersions);
	}

	/** Rejects with a text for the player. */
	async requestVersions(url: string, handler: Handler): Promise<boolean> {
		globalEvents.emit(LaunchEvent.VersionMessage, "正在获取资源版本信息.");
		const { status, text } = await page.get(url).catch(() => {
			throw new RequestFailure("网络连接超时!!");
		});
		// The statuses 200 to 399 pass; 0 and 400 fail alike.
		if (status < 200 || status >= 400) throw new RequestFailure("网络异常.");
		const versions: Versions = JSON.parse(text);
		// The handler settles the promise by calling its second argument, at once or later.
		return new Promise((resolve) => handler(versions, resolve));
	}

	initVersions(
		this: void,
		{ baseVersion, hallVersion, packageUrl }: Versions,
		next: (isOutdated: boolean) => void,
	): void {
		// The new address also serves the next request for versions.json, and HallUpdate must have
		// it before an update begins.
		if (packageUrl !== AppConst.DEFAULT_PACKAGE_URL) {
			AppConst.DEFAULT_PACKAGE_URL = packageUrl;
			HallUpdate.Instance.setPackageUrl(packageUrl);
		}
		HallUpdate.Instance.checkVersion(Number.parseInt(baseVersion, 10), hallVersion, AppConst.getVersion(), next);
	}

	private async ask(callback: (isOutdated: boolean) => void, handler: Handler): Promise<void> {
		let isOutdated: boolean;
		try {
			isOutdated = await this.requestVersions(`${AppConst.DEFAULT_PACKAGE_URL}versions.json`, handler);
		} catch (error) {
			const { message } = error as Error;
			// Only failures of the request get the advice to try later. Others, such as text that
			// isn't JSON, show their own message.
			const question = error instanceof RequestFailure ? `${message},请稍后再试` : message;
			Alert.open(question).confirm(() => globalEvents.emit(GlobalEvent.Restart));
			return;
		}
		// Stands outside the try, so an error in the callback isn't taken for a failed request.
		callback(isOutdated);
	}
}
