import { Language, LocalStorage, Stage } from "../../core";
import { appEvents, director, EngineEvent, globalEvents, page, services } from "../../engine";
import { Alert } from "../../ui/alert";

/** Milliseconds between two looks at the site while the game goes on. */
const PAUSE = 60_000;

/**
 * Takes players along when the site goes on to a new build: files that the old one still needs may be gone then, and a
 * browser's cache may start a build that is long outdated. Before the game shows, the new one simply loads; who plays is
 * asked. Installed apps have their own way, the `VersionCheck`.
 */
export class SiteUpdate {
	static readonly Instance = new SiteUpdate();

	/** The site has lost a file. Without that the line is to blame when something can't be loaded. */
	private lacksFiles = false;
	private lastLook = Number.NEGATIVE_INFINITY;
	/** The build that the player has heard of. */
	private known: string | null = null;

	begin(): void {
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

	private onMissing(): void {
		this.lacksFiles = true;
		void this.look();
	}

	private async look(): Promise<void> {
		if (services.now() - this.lastLook < PAUSE) return;
		this.lastLook = services.now();
		if (director.sceneName !== "Game") {
			const build = await page.newBuild();
			if (!build) return;
			if (director.sceneName !== "Game") return page.reload(build);
		}
		this.askWhenQuiet();
	}

	private askWhenQuiet(): void {
		let build: string | null = null;
		const ask = () => {
			if (!build || build === this.known) return;
			if (!LocalStorage.flush(true)) return; // where nothing is kept, loading again would begin anew
			return this.ask(build, true);
		};
		Stage.Instance.whenQuiet(ask, Number.POSITIVE_INFINITY, async () => {
			build = await page.newBuild();
		});
	}

	/** Settles when the player would rather go on as it is; otherwise the page goes. */
	private ask(build: string, canWait = false): Promise<void> {
		this.known = build;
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
