import { Language, LocalStorage, Stage } from "../../core";
import { appEvents, director, EngineEvent, globalEvents, page, services, wait } from "../../engine";
import { Alert } from "../../ui/alert";

/** Seconds from the first missing file until the look at the site: more will be missing, and an upload takes a moment. */
const UPLOAD_TIME = 5;

/** Seconds from the start in which nobody has come so far that he would mind another one. */
const BEGINNING = 30;

/**
 * Takes players along when the site goes on to a new build: files that the old one still needs may be gone then, and a
 * browser's cache may start a build that is long outdated. At the beginning of a visit the new one simply loads; who plays
 * is asked. Installed apps have their own way, the `VersionCheck`.
 */
export class SiteUpdate {
	static readonly Instance = new SiteUpdate();

	/** The site has lost a file. Without that the line is to blame when something can't be loaded. */
	private lacksFiles = false;
	private isLookComing = false;
	private begunAt = 0;
	/** The build that the player hears of in the next quiet moment, or has heard of. */
	private offered: string | null = null;

	/** Called at each start of the game. */
	begin(): void {
		this.offered = null;
		this.begunAt = services.now();
		globalEvents.on(EngineEvent.FileMissing, this.onMissing, this);
		appEvents.on("show", this.look, this);
		if (page.isFromCache()) void this.look();
	}

	/** Asks at once, for when the game can't go on. False when the site has nothing that would help. */
	async rescue(): Promise<boolean> {
		const build = this.lacksFiles ? await page.newBuild() : null;
		if (build) await this.ask(build);
		return build !== null;
	}

	private async onMissing(): Promise<void> {
		this.lacksFiles = true;
		if (this.isLookComing) return;
		this.isLookComing = true;
		await wait(UPLOAD_TIME);
		this.isLookComing = false;
		await this.look();
	}

	private async look(): Promise<void> {
		const build = await page.newBuild();
		if (!build || build === this.offered) return;
		const hasHardlyBegun = services.now() - this.begunAt < BEGINNING * 1000;
		if (director.sceneName === "Game" && !hasHardlyBegun) this.offer(build);
		else page.reload(build);
	}

	private offer(build: string): void {
		this.offered = build;
		let isInReach = false;
		const ask = () => {
			if (!isInReach) this.offered = null;
			else if (LocalStorage.flush(true)) return this.ask(build, true); // what isn't stored would be lost
		};
		Stage.Instance.whenQuiet(ask, Number.POSITIVE_INFINITY, async () => {
			isInReach = (await page.newBuild()) !== null;
		});
	}

	/** Settles when the player would rather go on as it is; otherwise the page goes. */
	private ask(build: string, canWait = false): Promise<void> {
		const text = (id: string) => Language.Instance.getLangByID(id);
		const alert = Alert.open(text("New_build"), text("New_build_title"));
		alert.confirm(() => {
			LocalStorage.flush(true);
			page.reload(build);
		});
		return new Promise((resolve) => {
			if (canWait) alert.close(resolve);
		});
	}
}
