import { page } from "../engine";
import { hostSdk } from "./hostSdk";

export enum ChannelType {
	Test = 0,
	Dummy = 1,
	WECHAT = 2,
	BYTEDANCE = 3,
	ANDROID = 4,
	FACEBOOK = 5,
}

/** Knows the channel that this run of the game came through. Whatever differs by channel asks here. */
export class ChannelManager {
	private static channelType = ChannelType.Test;

	/** Chooses the channel. Runs before anything else of the game, since the save already depends on it. */
	static init(): void {
		switch (page.platform) {
			case "wechat":
				ChannelManager.channelType = ChannelType.WECHAT;
				break;
			case "bytedance":
				ChannelManager.channelType = ChannelType.BYTEDANCE;
				break;
			case "android":
				ChannelManager.channelType = ChannelType.ANDROID;
				break;
			default:
				if (hostSdk()) ChannelManager.channelType = ChannelType.FACEBOOK;
		}
	}

	static getChannelType(): ChannelType {
		return ChannelManager.channelType;
	}

	static isMiniGame(): boolean {
		return [ChannelType.WECHAT, ChannelType.BYTEDANCE].includes(ChannelManager.channelType);
	}
}
