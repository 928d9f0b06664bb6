import { wechat } from "../../../settings.json";
import { GameConst } from "../../core";
import {
	getChallengeCd,
	getChallengeRecoverMsg,
	getHangUpMsg,
	getShopCd,
	getShopMsg,
	getSurpuseCollectTime,
	type MessageFields,
} from "./messages";

/** What the game may write about, as the platform's ids of the message templates. One without an id is never sent. */
export const SUBSCRIBE_ID = {
	STORE_REFRESH: wechat.messages.shopRefreshed,
	EARN_OF_HANGUP: wechat.messages.idleStoreFull,
	NUMBER_OF_CHALLENGE: wechat.messages.keysRefilled,
	UPDATE_VERSION: wechat.messages.newVersion,
};

export interface Subject {
	readonly template: string;
	/** How reports call it. */
	readonly pushType: string;
	/** Hours for which a permission counts. */
	permission(): number;
	/** Hours for which a refusal is respected. */
	refusal(): number;
	/** What the message says, and in how many milliseconds it is due. The server itself writes one without. */
	readonly message?: { fields(): MessageFields; delay(): number };
}

/** In the order in which the player's answers are looked at. */
export const SUBJECTS: readonly Subject[] = [
	{
		template: SUBSCRIBE_ID.STORE_REFRESH,
		pushType: "ShopRefresh",
		permission: () => GameConst.SUBSCRIBE_PROMISS_STORE_CD,
		refusal: () => GameConst.SUBSCRIBE_REJECT_STORE_CD,
		message: { fields: getShopMsg, delay: getShopCd },
	},
	{
		template: SUBSCRIBE_ID.EARN_OF_HANGUP,
		pushType: "IdleReward",
		permission: () => GameConst.SUBSCRIBE_PROMISS_HANGUP_CD,
		refusal: () => GameConst.SUBSCRIBE_REJECT_HANGUP_CD,
		message: { fields: getHangUpMsg, delay: getSurpuseCollectTime },
	},
	{
		template: SUBSCRIBE_ID.NUMBER_OF_CHALLENGE,
		pushType: "KeyRefresh",
		permission: () => GameConst.SUBSCRIBE_PROMISS_CHALLENGE_CD,
		refusal: () => GameConst.SUBSCRIBE_REJECT_CHALLENGE_CD,
		message: { fields: getChallengeRecoverMsg, delay: getChallengeCd },
	},
	{
		template: SUBSCRIBE_ID.UPDATE_VERSION,
		pushType: "GameNew",
		permission: () => GameConst.SUBSCRIBE_PROMISS_VERSION_CD,
		refusal: () => GameConst.SUBSCRIBE_REJECT_VERSION_CD,
	},
];
