import type { AudioComponent, CanvasComponent, ComponentKind, EngineComponent, EngineNode } from "../../common/engine";
import { publish } from "../../common/page";
import { page } from "../page";
import { SdkUtil } from "../SdkUtil";
import { TrackerManager } from "../trackers/TrackerManager";
import type { AdCallback } from "./AdResult";

/** Keys by which a browser would scroll the page under the game. */
const SCROLLING_KEYS = ["ArrowUp", "ArrowDown", " "];

/**
 * Shows the ads of one platform. This base shows none: its operations only write to the log, and subclasses override
 * what their platform offers. A load or show answers once through its callback, or rejects without an answer. The
 * placement is the caller's word for the place of the ad; most platforms don't ask for it.
 */
export class AdProvider {
	/** The tag of the log's lines. */
	constructor(readonly logTag: string) {}

	/** Waits for the platform, then starts it. */
	async init(): Promise<void> {
		publish({ VxAdShown: false, VxAdBreakShown: false, VxBannerShown: false, VxAdsStartTime: Date.now() });
		SdkUtil.logStorage(this.logTag, "init", 2);
		SdkUtil.logStorage(this.logTag, "waiting", 1);
		await SdkUtil.waitUntil(() => this.isPlatformReady());
		this.log("init");
		this.initPlatform();
		this.reportStartup();
	}

	/** For games whose page may not move under the player's hands. */
	installInputGuards(): void {
		window.addEventListener("keydown", (event) => {
			if (SCROLLING_KEYS.includes(event.key)) event.preventDefault();
		});
		window.addEventListener("wheel", (event) => event.preventDefault(), { passive: false });
	}

	/** Called once, as soon as the platform is ready. */
	initPlatform(): void {}

	isPlatformReady(): boolean {
		return true;
	}

	reportStartup(): void {
		TrackerManager.instance.notifyStartup();
		page.VxEngine?.director.onceSceneLaunched(() => TrackerManager.instance.notifyEngineReady());
	}

	isEnabled(): boolean {
		return true;
	}

	logSettings(): void {
		this.log("logSettings");
	}

	/** Stops and mutes the game while an ad covers it. */
	onAdStart(): void {
		this.log("onAdStart", this);
		page.VxEngine?.loop.pause();
		this.setSoundOn(false);
	}

	onAdEnd(): void {
		this.log("onAdEnd", this);
		page.VxEngine?.loop.resume();
		this.setSoundOn(true);
	}

	/** Sets all volumes to full or nothing; on the "MG" channel the sound stays as it is. */
	setSoundOn(on: boolean): void {
		if (SdkUtil.getChannelCode() === "MG") return;
		this.log("setSoundOn", on);
		const volume = on ? 1 : 0;
		const engine = page.VxEngine;
		engine?.audioEngine?.setMusicVolume(volume);
		engine?.audioEngine?.setEffectsVolume(volume);
		if (!engine?.classes.AudioSource || !engine.director.scene) return;
		const sources: AudioComponent[] = [];
		this.collectAudioSources(engine.director.scene, sources);
		for (const source of sources) source.volume = volume;
	}

	/** Adds the canvases of the node and of everything below it. */
	collectComponents(node: EngineNode, list: CanvasComponent[]): void {
		collect(page.VxEngine!.classes.Canvas, node, list);
	}

	collectAudioSources(node: EngineNode, list: AudioComponent[]): void {
		collect(page.VxEngine!.classes.AudioSource!, node, list);
	}

	async isRewardedVideoReady(): Promise<boolean> {
		this.log("isRewardedVideoReady", true);
		return true;
	}

	async loadRewardedVideo(placement: unknown, _callback?: AdCallback): Promise<void> {
		this.log("loadRewardedVideo", placement);
	}

	async showRewardedVideo(placement: unknown, _callback?: AdCallback): Promise<void> {
		this.log("showRewardedVideo", placement);
	}

	async isInterstitialReady(): Promise<boolean> {
		this.log("isInterstitialReady", true);
		return true;
	}

	async loadInterstitial(placement: unknown, _callback?: AdCallback): Promise<void> {
		this.log("loadInterstitial", placement);
	}

	async showInterstitial(placement: unknown, _callback?: AdCallback): Promise<void> {
		this.log("showInterstitial", placement);
	}

	async showAdBreak(name: string): Promise<void> {
		this.log("showAdBreak", name);
	}

	async showBanner(): Promise<void> {
		this.log("showBanner");
	}

	async hideBanner(): Promise<void> {
		this.log("hideBanner");
	}

	async showPersistentAd(): Promise<void> {
		this.log("showPersistentAd");
	}

	async hidePersistentAd(): Promise<void> {
		this.log("hidePersistentAd");
	}

	protected log(operation: string, ...values: unknown[]): void {
		SdkUtil.logAds(this.logTag, operation, ...values);
	}
}

function collect<T extends EngineComponent>(kind: ComponentKind<T>, node: EngineNode, list: T[]): void {
	const component = node.getComponent(kind);
	if (component) list.push(component);
	for (const child of node.children) collect(kind, child, list);
}
