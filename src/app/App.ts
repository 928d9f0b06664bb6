import {
	AppConst,
	AsyncQueue,
	AudioPlayer,
	BUNDLE_NAMES,
	BundleMgr,
	GlobalEvent,
	Language,
	LocalStorage,
	type Step,
	Tools,
} from "../core";
import {
	appEvents,
	assets,
	audioEngine,
	Component,
	component,
	director,
	EngineEvent,
	globalEvents,
	loop,
	page,
	services,
	type TouchEvent2D,
	touch,
	view,
} from "../engine";
import { ChannelManager, ChannelType } from "../platform/ChannelManager";
import { channelScripts, loadChannelScripts } from "../platform/channelScripts";
import { cloudCopy } from "../platform/cloudCopy";
import { SdkBridge } from "../platform/SdkBridge";
import { Alert } from "../ui/alert";
import { GlobalNotify } from "../ui/notice";
import { Toast } from "../ui/toast";
import { LaunchEvent } from "./LaunchEvent";
import { Mgrs } from "./Mgrs";
import { Loading } from "./overlays/Loading";
import { Wait } from "./overlays/Wait";
import { CheckIsFirstBegin, initAnalytics, isNewPlayer, reportNewDay, reportStartBegin } from "./startAnalytics";
import { reportStartFailure } from "./startFailure";
import { Transition } from "./Transition";
import { SiteUpdate } from "./update/SiteUpdate";

/** How long after the game is shown again a finished share may still report, in milliseconds. */
const SHARE_RESULT_TIME = 3000;

/**
 * Starts the game: loads the save, runs the start-up steps and enters the game scene. Its node "App" outlives every scene
 * and carries the save, the overlays and all managers. It also keeps the game clock and pauses and resumes the game.
 */
@component("App")
export class App extends Component {
	override async onLoad(): Promise<void> {
		ChannelManager.init();
		director.addPersistRootNode(this.node);
		this.coverScreen();
		globalEvents.on(EngineEvent.ViewResized, this.coverScreen, this);
		page.showStatistics(AppConst.DISPLAY_DEBUG);
		quietConsole();
		watchScriptErrors();
		SiteUpdate.Instance.begin();
		try {
			await Promise.all([this.loadSave(), loadChannelScripts()]);
		} catch (error) {
			reportStartFailure(error);
			return;
		}
		if (!this.isValid) return;

		// the first steps wait for assets, so all of this is done before any step ends
		this.startGame();
		CheckIsFirstBegin();
		if (!Toast.Instance) this.addComponent(Toast);
		globalEvents.once(GlobalEvent.Restart, this.onRestartEvent, this); // a second one finds a new root node
		touch.addGlobalListener(this.onTouchStart, this);
		Object.assign(assets.downloader, { maxConcurrency: 20, maxRequestsPerFrame: 20, limited: false });
		touch.multiTouch = false;
		appEvents.on("show", this.onShow, this);

		// the platform comes last: the game runs, whatever it answers and whenever
		SdkBridge.initSdk({});
		initAnalytics();
		wxInit().catch(noteRefusal);
		await SdkBridge.getASIDAsync().catch(noteRefusal);
		await initSubscribe().catch(noteRefusal);
	}

	override lateUpdate(dt: number): void {
		Tools.runningTime += 1000 * dt;
	}

	/** Overlays hang on this node and align to its edges. */
	private coverScreen(): void {
		const { width, height } = view.visibleSize;
		this.node.setContentSize(width, height);
	}

	private loadSave(): Promise<void> {
		const save = this.addComponent(LocalStorage);
		save.cloud = cloudCopy();
		save.onTrouble = (trouble) => this.warn(trouble);
		save.onOvertaken = () => page.reload();
		return save.initialize(AppConst.GAME_NAME);
	}

	/** Tells the player what is wrong with the save, as soon as the game shows. */
	private warn(languageId: string): void {
		const warn = () => Alert.open(Language.Instance.getLangByID(languageId)).confirm();
		if (director.sceneName === "Game") warn();
		else globalEvents.once(LaunchEvent.Launched, warn, this);
	}

	startGame(): void {
		const queue = new AsyncQueue();
		const steps: Step[] = [
			(next) => (Loading.Instance ?? this.addComponent(Loading)).load(next),
			(next) => Wait.load(next),
			(next) => loadLanguage(next),
			(next) => {
				say("Loading_tips_02");
				this.syncNetwork(() => {
					reportNewDay();
					reportStartBegin(this);
					next();
				});
			},
			(next) => {
				say("Loading_tips_03");
				Toast.Instance?.load(next);
			},
			(next) => void this.addManagers().then(next, reportStartFailure),
			(next) => (GlobalNotify.Instance ?? this.addComponent(GlobalNotify)).load(next),
			(next) => {
				say("Loading_tips_04");
				loadLanguage(next);
			},
		];
		for (const step of steps) queue.push(guarded(step));
		globalEvents.once(LaunchEvent.Launched, () => globalThis.startEnds?.(), this);
		queue.complete = () => void this.enterGame().catch(reportStartFailure);
		queue.play();
		loadGameScript().catch(() => {}); // on its way while the overlays load; the step that needs it tells a failure
	}

	/** Game time catches up with the device's clock. */
	syncNetwork(callback?: () => void): void {
		Tools.catchUp();
		callback?.();
	}

	private async addManagers(): Promise<void> {
		const { UserData } = await loadGameScript();
		UserData.isNewPlayer = isNewPlayer();
		AppConst.setFrameRate(UserData.Instance.modeLow ? 30 : 60);
		loop.frameRate = AppConst.FRAME_RATE;
		if (!isNewPlayer()) page.keepStorage(); // some browsers ask the player, who should know by then what it is about
		this.addComponent(Mgrs).loadMgrs();
	}

	private async enterGame(): Promise<void> {
		say("Loading_tips_05");
		const { Launder } = await loadGameScript();
		Transition.enterGame(Launder.Instance.getLoadFuncs());
	}

	/** The second of two quick taps takes nothing away that the first has brought. */
	private onTouchStart({ x, y, isSecond }: TouchEvent2D): void {
		if (!isSecond) globalEvents.emit(GlobalEvent.TouchScreen, { x, y });
	}

	private onShow(): void {
		appEvents.emit(GlobalEvent.GamePause);
		this.syncNetwork(() => {
			appEvents.emit(GlobalEvent.GameResume);
			SdkBridge.checkShareResult(SHARE_RESULT_TIME);
		});
	}

	private onRestartEvent(): void {
		const isStarting = Transition.Instance.loading || director.sceneName === "Splash";
		const restart = () => loop.afterDraw(this.restart, this); // a scene has to be whole before it can go
		if (isStarting) globalEvents.once(LaunchEvent.Launched, restart, this);
		else restart();
	}

	/** Goes back to the launch scene, which brings a new root node; this one ends with the scene that runs now. */
	private restart(): void {
		LocalStorage.flush();
		AudioPlayer.Instance.stopAllMusic();
		audioEngine.stopAll();
		audioEngine.uncacheAll();
		const canvas = director.find("Canvas");
		if (canvas) canvas.active = false; // the old scene would go on asking for pictures
		BundleMgr.Instance.removeBundle(BUNDLE_NAMES.Game);
		director.removePersistRootNode(this.node);
		Transition.loadMainScene("Splash");
	}
}

/** A step that breaks would leave the start standing still without a word. */
function guarded(step: Step): Step {
	return (...given) => {
		try {
			step(...given);
		} catch (error) {
			reportStartFailure(error);
		}
	};
}

/** Everything that the launch scene can do without is a script of its own. */
function loadGameScript(): Promise<typeof import("./game")> {
	return import("./game");
}

function loadLanguage(next: () => void): void {
	Language.Instance.setAssetsPath(AppConst.LANGUAGE.json, AppConst.LANGUAGE.texture);
	Language.Instance.setLanguage(Language.Instance.chosen, () => next());
}

/** Tells the player on the loading overlay what is going on. */
function say(languageId: string): void {
	globalEvents.emit(LaunchEvent.Message, Language.Instance.getLangByID(languageId));
}

/** What mini-games do at a start: learn who plays, and keep the screen on. */
async function wxInit(): Promise<void> {
	if (!ChannelManager.isMiniGame()) return;
	const { logIn, wechat } = channelScripts();
	void logIn();
	if (ChannelManager.getChannelType() === ChannelType.WECHAT) wechat.api.setKeepScreenOn({ keepScreenOn: true });
}

/** Offers what brings players back: messages, or an icon on the phone's home screen. */
async function initSubscribe(): Promise<void> {
	switch (ChannelManager.getChannelType()) {
		case ChannelType.WECHAT: {
			const { MgrSubscribe } = await loadGameScript();
			MgrSubscribe.scrMgr.init();
			MgrSubscribe.scrMgr.repostVersionMsg();
			break;
		}
		case ChannelType.FACEBOOK:
			await SdkBridge.createShortcutAsync().catch(noteRefusal);
			await SdkBridge.tryToSubscribeBotAsync();
	}
}

function noteRefusal(error: unknown): void {
	services.log.log("The host refused:", error);
}

let isWatching = false;

/** Logs the page's first script error and tells the game of it; a restarted game listens no second time. */
function watchScriptErrors(): void {
	if (isWatching) return;
	isWatching = true;
	page.onFirstError((source, line, error) => {
		services.log.error(source, line, error);
		globalEvents.emit(LaunchEvent.ScriptError, `script error:${source}&line:${line}&error:${error}`);
	});
}

/** Only errors are written to the console, unless the game's settings ask for more. */
function quietConsole(): void {
	if (!AppConst.CONSOLE_DEBUG) page.muteConsole();
	else if (!AppConst.REPORT_LOG) services.log = Object.assign(Object.create(services.log), { log() {} });
}
