import { Tools } from "../../../core";
import { services } from "../../../engine";
import type { BannerOption } from "../../SdkWrapper";
import type { BannerAd, MiniGamePlatform } from "./MiniGamePlatform";

/** Seconds after which a banner gives way to a new one. */
const BANNER_LIFE = 30;
const WIDTH = 300;
/** The platform may show a banner a little after it was hidden. */
const SECOND_LOOK = 2;

/** The platform's strip at the lower edge of the screen. */
export class Banner {
	private ad: BannerAd | null = null;
	private isWanted = false;
	/** By the game's clock. */
	private createdAt = 0;

	constructor(
		private readonly platform: MiniGamePlatform,
		private readonly onShown: () => void,
	) {}

	async show(option: BannerOption): Promise<void> {
		if (!this.platform.settings.banner) return;
		this.isWanted = true;
		if (!this.ad || Tools.GetNowTime() - this.createdAt >= BANNER_LIFE * 1000) {
			this.ad?.destroy();
			this.ad = this.create();
		}
		await this.ad.show();
		this.onShown();
		option.showCallback?.();
		this.lookAgain();
	}

	hide(): void {
		this.isWanted = false;
		this.ad?.hide();
	}

	private create(): BannerAd {
		const { api, settings } = this.platform;
		const { windowWidth, windowHeight } = api.getSystemInfoSync();
		this.createdAt = Tools.GetNowTime();
		const ad = api.createBannerAd({
			adUnitId: settings.banner,
			adIntervals: BANNER_LIFE,
			style: { left: (windowWidth - WIDTH) / 2, top: windowHeight - 80, width: WIDTH },
		});
		ad.onResize(() => {
			ad.style.top = windowHeight - ad.style.realHeight - 1;
		});
		ad.onLoad(() => this.lookAgain());
		ad.onError(() => {
			this.hide();
			this.createdAt = 0;
		});
		return ad;
	}

	private lookAgain(): void {
		services.after(SECOND_LOOK, () => {
			if (!this.isWanted) this.ad?.hide();
		});
	}
}
