import { GlobalEvent, Language, QUEST_ACTIVE_ID, Singleton, textOf } from "../core";
import { globalEvents } from "../engine";
import { ChannelManager, ChannelType, channelScripts } from "../platform";
import { Alert } from "../ui";

type Answer = (isTrue: boolean) => void;

/** Phones below it begin in low-battery mode. */
const GOOD_BENCHMARK = 20;
/** Of a device that nobody has measured. */
const USUAL_BENCHMARK = 50;
/** What the platform doesn't measure itself, by parts of the model's name. The first match counts. */
const IPHONE_BENCHMARKS: readonly (readonly [benchmark: number, models: readonly string[]])[] = [
	[30, ["iPhone11", "iPhone12", "iPhone13", "iPhone14", "iPhone15"]],
	[20, ["iPhone9", "iPhone10"]],
	[10, ["iPhone6", "iPhone7", "iPhone8"]],
	[
		5,
		[
			"iPhone1,1",
			"iPhone1,2",
			"iPhone2,1",
			"iPhone3,1",
			"iPhone3,3",
			"iPhone4,1",
			"iPhone5,1",
			"iPhone5,2",
			"iPhone5,3",
			"iPhone5,4",
		],
	],
];
const UNKNOWN_BENCHMARK = -1;

/** Asks the phone for what only it can do. No channel has a payment service or films of its own yet: the player answers for them. */
@Singleton
export class NativeBridge {
	private _deviceBenchmarkLevel: number | null = null;
	/** Answer the question that was asked last, until somebody does. */
	private answerPurchase: Answer | null = null;
	private answerAd: Answer | null = null;

	static get Instance(): NativeBridge {
		return Singleton.get(NativeBridge);
	}

	/** How fast the device is: 50 unless the platform knows better. */
	getBenchmarkLevel(): number {
		if (ChannelManager.getChannelType() !== ChannelType.WECHAT) return USUAL_BENCHMARK;
		const { platform, model, benchmarkLevel } = channelScripts().wechat.api.getSystemInfoSync();
		if (platform !== "ios") return benchmarkLevel;
		const known = IPHONE_BENCHMARKS.find(([, models]) => models.some((part) => model.includes(part)));
		return known?.[0] ?? UNKNOWN_BENCHMARK;
	}

	checkIsLowPhone(): boolean {
		this._deviceBenchmarkLevel ??= this.getBenchmarkLevel();
		return this._deviceBenchmarkLevel < GOOD_BENCHMARK;
	}

	/** Answers whether the player has paid. */
	requestBuy(name: string, price: number): Promise<boolean> {
		const question = textOf("shop_purchase", { item: textOf(name), price: price.toFixed(2) });
		return new Promise((resolve) => {
			this.answerPurchase = resolve;
			const alert = Alert.open(question);
			alert.confirm(() => resolve(true));
			alert.cancel(() => resolve(false));
			alert.unanswered(() => resolve(false));
		});
	}

	resposeBuyResult(isPaid: boolean): void {
		this.answerPurchase?.(isPaid);
	}

	/** Answers whether the player has seen a film of the phone's own. */
	requestAd(): Promise<boolean> {
		const { Instance: texts } = Language;
		return new Promise((resolve) => {
			this.answerAd = resolve;
			const alert = Alert.open(texts.getLangByID("native_ad"));
			alert.confirm(() => this.resposeAd(true), texts.getLangByID("native_ad_seen"));
			alert.cancel(() => this.resposeAd(false), texts.getLangByID("native_ad_left"));
			alert.unanswered(() => this.resposeAd(false));
		});
	}

	resposeAd(isSeen: boolean): void {
		const answer = this.answerAd;
		this.answerAd = null;
		answer?.(isSeen);
		if (answer && isSeen) globalEvents.emit(GlobalEvent.QuestCommit, QUEST_ACTIVE_ID.WatchAds);
	}
}
