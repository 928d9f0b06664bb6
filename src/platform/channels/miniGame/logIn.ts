/*
 * Trades the platform's login code for an open id and stores it, unless one is stored already. A
 * failure in either step is logged and not thrown, so the caller can't tell, and a later call
 * tries again.
 */
import { services } from "../../../engine";
import { ChannelManager, ChannelType } from "../../ChannelManager";
import { openId, saveOpenId } from "../backend/openId";
import { QmSdk } from "../backend/QmSdk";
import { TrackingIOMgr } from "../TrackingIOMgr";
import { bytedance, type MiniGameApi, wechat } from "./MiniGamePlatform";

/** Learns once who plays: the game's server answers the platform's login code with the player's open id. */
export async function logIn(): Promise<void> {
	if (openId()) return;
	const isWechat = ChannelManager.getChannelType() === ChannelType.WECHAT;
	let code: string;
	try {
		code = await loginCode(isWechat ? wechat.api : bytedance.api);
	} catch (reason) {
		services.log.log("wx Login Fail: ", reason);
		return;
	}
	try {
		const id = await (isWechat ? QmSdk.instance.getPlayerOpenId(code) : QmSdk.instance.ttGetPayerOpenId(code));
		saveOpenId(id);
		// Comes after saving, so an error thrown here is logged but doesn't lose the id.
		if (isWechat) TrackingIOMgr.reportNewPlayer(id);
	} catch (reason) {
		services.log.log("zt.getOpenIdFail: ", reason);
	}
}

function loginCode(api: MiniGameApi): Promise<string> {
	return new Promise((resolve, reject) => {
		// An answer without a code counts as a failure, so the server is never asked with an empty
		// one.
		api.login({ success: ({ code }) => (code ? resolve(code) : reject("no code")), fail: reject });
	});
}
