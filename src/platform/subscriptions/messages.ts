import { endOfDay, GameConst, gameDayIn, Language, MINUTE, NumberPlus, Tools } from "../../core";
import { services } from "../../engine";
import { MgrObtain } from "../../player";
import { neighbours } from "../neighbours";

/** The platform refuses messages with longer texts. */
const LONGEST_TEXT = 20;

/** What fills the blanks of a message template. */
export type MessageFields = Readonly<Record<string, { readonly value: string }>>;

/** Milliseconds until the shop has another present; below 0 when it is there already. */
export function getShopCd(): number {
	return endOfDay(neighbours.shop.dailyOpenMoment) - services.now();
}

/** Milliseconds until the idle store is full. */
export function getSurpuseCollectTime(): number {
	return GameConst.IDLE_REWARD_MAX_TIME * MINUTE - 1000 * MgrObtain.Instance.getCollectTime();
}

/** Milliseconds until the dungeons have their keys back. */
export function getChallengeCd(): number {
	return Math.max(0, endOfDay(neighbours.levels.lastAutoReplenished) - services.now());
}

export function getHangUpMsg(): MessageFields {
	const coins = `金币：${getOverCollectCoin()}`;
	const limit = GameConst.IDLE_REWARD_MAX_TIME;
	return {
		thing1: { value: coins },
		time3: { value: `${inTwo(Math.floor(limit / 60))}:${inTwo(limit % 60)}` },
		thing4: { value: coins },
		thing2: { value: shortText("Subscribe_Hangup_Msg", "挂机收益已满，快来上线领取吧！") },
	};
}

export function getShopMsg(): MessageFields {
	const now = Tools.GetNowTime();
	const refresh = gameDayIn(1);
	const opening = `${dateText(refresh)} 08:00`;
	return {
		thing1: { value: shortText("Subscribe_Shop_Msg", "免费钻石冷却完毕，快上线领取吧！") },
		time2: { value: Tools.dateFormat("Y-m-d HH:MM", new Date(now)) },
		time3: { value: opening },
		time4: { value: `${opening}~${dateText(endOfDay(refresh))} 08:00` },
	};
}

export function getChallengeRecoverMsg(): MessageFields {
	return {
		character_string1: { value: "2/2" },
		thing2: { value: shortText("Subscribe_Clallenge_Msg", "副本钥匙补充完毕，快来继续挑战吧！") },
	};
}

/** What the idle store will hold when it is full. */
function getOverCollectCoin(): string {
	const { coins } = MgrObtain.Instance.getIdleInfo();
	const minutes = Math.max(0, Math.floor(getSurpuseCollectTime() / MINUTE));
	return NumberPlus.format(NumberPlus.add(coins, NumberPlus.mul(MgrObtain.Instance.getCollectSpeed(), minutes)));
}

/** The text in the player's language if it has one that is short enough. */
function shortText(id: string, fallback: string): string {
	const text = Language.Instance.getLangByID(id);
	return text === id || text.length > LONGEST_TEXT ? fallback : text;
}

/** "2024-3-5" */
function dateText(time: number): string {
	return Tools.dateFormat("Y-m-d", new Date(time));
}

function inTwo(value: number): string {
	return String(value).padStart(2, "0");
}
