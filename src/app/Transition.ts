import { AssetMgr, BUNDLE_NAMES, BundleMgr, GlobalEvent } from "../core";
import { assets, audioEngine, type Bundle, director, globalEvents, loop, type SceneAsset } from "../engine";
import { LaunchEvent } from "./LaunchEvent";
import { Loading } from "./overlays/Loading";
import { LoadingView } from "./overlays/LoadingView";
import { reportLoadingTime } from "./startAnalytics";
import { reportStartFailure } from "./startFailure";

/** Work to be done before the new scene loads; the switch waits for it. */
export type LoadTask = () => Promise<unknown>;

export interface SwitchOptions {
	/** Runs a scene of its own in between instead of showing the loading overlay. */
	needLoading?: boolean;
	transitionName?: string;
	customLoadTask?: readonly (LoadTask | null)[];
	isPortrait?: boolean;
	/** Called when the scene runs; with false when there is no bundle to look in. */
	callback?: (entered?: false) => void;
}

/**
 * Takes the game from one scene to another: covers the screen, runs the load tasks, gives back what the old scene held,
 * loads and runs the new scene. A switch that fails leaves the old scene running under the page's failure message.
 */
export class Transition {
	private static _instance: Transition | null = null;

	prevBundleName = "";
	launchBundleName = "";
	launchSceneName = "";
	/** Called once the coming scene runs. */
	onLaunched: (() => void)[] = [];
	launchConfig: Required<Omit<SwitchOptions, "callback">> | null = null;
	completedCount = 0;
	totalCount = 0;
	private _loading = false;

	static get Instance(): Transition {
		return (Transition._instance ??= new Transition());
	}

	static loadScene(bundle: string, scene: string, options?: SwitchOptions): void {
		if (!bundle) options?.callback?.(false);
		else if (scene) void Transition.Instance.enterScene(bundle, scene, options);
	}

	/** Enters a scene of the bundle "main". */
	static loadMainScene(scene: string, options?: SwitchOptions): boolean {
		if (!scene) return false;
		void Transition.Instance.enterScene("main", scene, options);
		return true;
	}

	static enterGame(tasks: readonly LoadTask[], callback?: () => void): void {
		Transition.loadScene(BUNDLE_NAMES.Game, "Game", { customLoadTask: tasks, callback });
	}

	/** A switch is under way. */
	get loading(): boolean {
		return this._loading;
	}

	async enterScene(bundleName: string, sceneName: string, options: SwitchOptions = {}): Promise<void> {
		if (!this._loading) this.launchSceneName = director.sceneName;
		const { callback } = options;
		if (this.launchSceneName === sceneName) {
			if (callback && this._loading) this.onLaunched.push(callback);
			else callback?.();
			return;
		}
		this.launchConfig = {
			needLoading: options.needLoading === true,
			transitionName: options.transitionName ?? "Transition",
			customLoadTask: options.customLoadTask ?? [],
			isPortrait: options.isPortrait === true,
		};
		if (this.launchConfig.needLoading) await this.launchTransition();
		else Loading.open()?.getComponent(LoadingView)?.registerTransitionProgress();

		const leftBundle = this.launchBundleName;
		this.prevBundleName = leftBundle;
		this.launchBundleName = bundleName;
		this.launchSceneName = sceneName;
		if (callback) this.onLaunched.push(callback);
		this._loading = true;
		audioEngine.stopAll();
		audioEngine.uncacheAll();
		try {
			await this.prepareAndRun(bundleName, sceneName);
		} catch (error) {
			this.launchBundleName = leftBundle;
			this.onLaunched = [];
			this._loading = false;
			Loading.close();
			globalEvents.emit(LaunchEvent.Failed, `onSceneLoaded error:\n ${error}`);
			reportStartFailure(error);
		}
	}

	/** Runs the scene that stands between two others. Without it the switch goes on all the same. */
	async launchTransition(): Promise<void> {
		const name = this.launchConfig?.transitionName ?? "Transition";
		try {
			const bundle = assets.findSceneBundle(name);
			if (!bundle) throw new Error(`No loaded bundle holds the scene "${name}"`);
			const scene = await loadScene(bundle, name);
			await new Promise<void>((launched) => director.runScene(scene, false, launched));
		} catch (error) {
			globalEvents.emit(
				LaunchEvent.Failed,
				`launch transition scene error:\n ${error instanceof Error ? error.message : error}`,
			);
		}
		this.releasePreviousBundle();
	}

	private async prepareAndRun(bundleName: string, sceneName: string): Promise<void> {
		const bundle = await BundleMgr.Instance.loadBundleAsync(bundleName);
		if (!bundle) throw new Error(`The bundle "${bundleName}" could not be loaded`);
		globalEvents.emit(GlobalEvent.LaunchSceneBefore);
		await this.runTasks();
		this.releasePreviousBundle();
		await new Promise<void>((drawn) => loop.afterDraw(drawn));
		const scene = await loadScene(bundle, sceneName, (completed, total) => {
			this.report(completed, total + this.tasks.length);
		});
		// finished before anything that the new scene has started can go on
		director.runScene(scene, false, () => this.finish());
	}

	private get tasks(): readonly (LoadTask | null)[] {
		return this.launchConfig?.customLoadTask ?? [];
	}

	private async runTasks(): Promise<void> {
		this.completedCount = 0;
		for (const task of this.tasks) {
			await task?.();
			this.report(this.completedCount + 1, this.tasks.length);
		}
	}

	private report(completed: number, total: number): void {
		this.completedCount = completed;
		this.totalCount = total;
		globalEvents.emit(LaunchEvent.Progress, completed, total);
	}

	private releasePreviousBundle(): void {
		const name = this.prevBundleName;
		if (!name || name === this.launchBundleName || BundleMgr.Instance.isEngine(name)) return;
		AssetMgr.Instance.releaseBundleAllRes(name);
		this.prevBundleName = "";
	}

	private finish(): void {
		const launched = this.onLaunched;
		this.onLaunched = [];
		for (const callback of launched) callback();
		loop.afterDraw(() => Loading.close()); // nobody can mean to tap what he hasn't seen yet
		this._loading = false;
		globalEvents.emit(LaunchEvent.Launched);
		reportLoadingTime();
	}
}

function loadScene(
	bundle: Bundle,
	name: string,
	onProgress: ((completed: number, total: number) => void) | null = null,
): Promise<SceneAsset> {
	return new Promise((resolve, reject) => {
		bundle.loadScene(name, onProgress, (error, scene) => {
			if (scene) resolve(scene);
			else reject(error ?? new Error(`The scene "${name}" could not be loaded`));
		});
	});
}
