import { GlobalEvent } from "../../../core";
import { globalEvents, services } from "../../../engine";
import { neighbours } from "../../neighbours";
import { type AdVideoOption, VideoStatus } from "../../SdkWrapper";
import type { MiniGamePlatform, VideoAd } from "./MiniGamePlatform";

/** Seconds for which the player can read why there is no video. */
const REGRET = 2;

type Finish = (status: VideoStatus) => void;

/** The platform's video. The battle waits while it runs, and it ends in exactly one of the three ways. */
export class RewardedVideo {
	private ad: VideoAd | null = null;
	/** Ends the running video; null while none runs. */
	private finish: Finish | null = null;

	constructor(
		private readonly platform: MiniGamePlatform,
		private readonly onShown: () => void,
	) {}

	get isLoading(): boolean {
		return this.finish !== null;
	}

	/** Fetches the video before anybody asks for it. */
	preload(): void {
		if (this.platform.settings.rewardedVideo) this.ad ??= this.create();
	}

	/** Nothing at all while another one runs. */
	show(option: AdVideoOption): Promise<VideoStatus> | undefined {
		if (this.finish) return undefined;
		return new Promise((resolve) => {
			const finish: Finish = (status) => {
				if (this.finish !== finish) return;
				this.finish = null;
				this.platform.api.hideLoading();
				globalEvents.emit(GlobalEvent.ShowMask, false);
				neighbours.battle.resume();
				if (status === VideoStatus.Success) option.onSucceed?.();
				else if (status === VideoStatus.Cancel) option.onCancel?.();
				else option.onFail?.();
				resolve(status);
			};
			this.finish = finish;
			globalEvents.emit(GlobalEvent.ShowMask, true);
			neighbours.battle.pause();
			void this.play(finish, option);
		});
	}

	private async play(finish: Finish, option: AdVideoOption): Promise<void> {
		const { api, settings } = this.platform;
		if (!settings.rewardedVideo) return finish(VideoStatus.Fail);
		api.showLoading({ title: "广告加载中..." });
		try {
			const ad = (this.ad ??= this.create());
			await ad.show().catch(async () => {
				await ad.load();
				await ad.show();
			});
		} catch {
			api.showLoading({ title: "广告未就绪，请稍后重试！" });
			failSoon(finish);
			return;
		}
		this.onShown();
		if (this.finish !== finish) return;
		api.hideLoading();
		option.onBegin?.();
	}

	private create(): VideoAd {
		const { api, settings } = this.platform;
		const ad = api.createRewardedVideoAd({ adUnitId: settings.rewardedVideo, multiton: true });
		ad.onClose((result) => {
			this.finish?.(result?.isEnded ? VideoStatus.Success : VideoStatus.Cancel);
			load(ad);
		});
		ad.onError(() => {
			ad.offClose();
			ad.offError();
			ad.destroy();
			this.ad = null;
			if (this.finish) failSoon(this.finish);
		});
		load(ad);
		return ad;
	}
}

/** A platform that has no video says so in its error event. */
function load(ad: VideoAd): void {
	ad.load().catch(() => {});
}

function failSoon(finish: Finish): void {
	services.after(REGRET, () => finish(VideoStatus.Fail));
}
