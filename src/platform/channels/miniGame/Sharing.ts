import { services } from "../../../engine";
import type { ShareOption } from "../../SdkWrapper";
import type { MiniGamePlatform, ShareContent } from "./MiniGamePlatform";

/** Shares the game. The platform never tells whether a player went through with it: who was away long enough has. */
export class Sharing {
	/** The share that has not been settled, and when it began. The game's own clock stands still while the player is away. */
	private pending: { option: ShareOption; startTime: number } | null = null;

	constructor(private readonly platform: MiniGamePlatform) {}

	share(option: ShareOption): void {
		const { film } = option;
		const content = this.draw(this.platform.settings.shareTitle);
		if (film) Object.assign(content, { channel: "video", extra: { videoPath: film } });
		this.platform.api.shareAppMessage(content);
		this.pending = { option, startTime: services.now() };
	}

	/** Settles the share that the player comes back from. */
	checkShareResult(ms: number): void {
		if (!this.pending) return;
		const { option, startTime } = this.pending;
		this.pending = null;
		if (services.now() - startTime >= ms) option.successCallback?.();
		else option.failCallback?.();
	}

	/** Lets players share from the platform's own menu too. */
	showRightUpShare(): void {
		const { api, settings } = this.platform;
		const content = {
			...this.draw(settings.menuShareTitle),
			success: () => services.log.log("右上角分享成功"),
			fail: () => services.log.log("右上角分享未完成"),
		};
		try {
			api.showShareMenu({ withShareTicket: true, menus: ["shareAppMessage", "shareTimeline"] });
			api.onShareAppMessage(() => content);
		} catch {
			services.log.log("右上角分享开启失败，可能不是h5");
		}
	}

	private draw(title: string): ShareContent {
		const { sharePictures } = this.platform.settings;
		const picture = sharePictures[Math.floor(services.random() * sharePictures.length)];
		return { title, imageUrlId: picture?.id, imageUrl: picture?.address };
	}
}
