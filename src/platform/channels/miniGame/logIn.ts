import { services, storage } from "../../../engine";
import { ChannelManager, ChannelType } from "../../ChannelManager";
import { QmSdk } from "../backend/QmSdk";
import { OPEN_ID, TrackingIOMgr } from "../TrackingIOMgr";
import { bytedance, type MiniGameApi, wechat } from "./MiniGamePlatform";

/** Learns once who plays: the game's server answers the platform's login code with the player's open id. */
export async function logIn(): Promise<void> {
	if (storage.getItem(OPEN_ID)) return;
	const isWechat = ChannelManager.getChannelType() === ChannelType.WECHAT;
	let code: string;
	try {
		code = await loginCode(isWechat ? wechat.api : bytedance.api);
	} catch (reason) {
		services.log.log("wx Login Fail: ", reason);
		return;
	}
	try {
		const openId = await (isWechat ? QmSdk.instance.getPlayerOpenId(code) : QmSdk.instance.ttGetPayerOpenId(code));
		storage.setItem(OPEN_ID, openId);
		if (isWechat) TrackingIOMgr.reportNewPlayer(openId);
	} catch (reason) {
		services.log.log("zt.getOpenIdFail: ", reason);
	}
}

function loginCode(api: MiniGameApi): Promise<string> {
	return new Promise((resolve, reject) => {
		api.login({ success: ({ code }) => (code ? resolve(code) : reject("no code")), fail: reject });
	});
}
