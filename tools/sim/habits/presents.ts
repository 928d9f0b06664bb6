import { MgrBless } from "../../../src/battle";
import { GameConst, GuidePlace, QUEST_ACTIVE_ID, UNLOCKSYS_ID } from "../../../src/core";
import { MailMgr, MgrRoulette, WeekMgr } from "../../../src/events";
import { MailState } from "../../../src/events/mail/MailMgr";
import { BlessData, helps, isHelpful, MgrObtain } from "../../../src/player";
import { MgrShop } from "../../../src/store";
import { BlessTypeCfg } from "../../../src/tables";
import { isOpen, TAP, VISIT } from "./habit";
import { askedFor } from "./quests";

/** Seconds of idling that make the chest shine. */
const FULL_CHEST = 600;

/** Empties it when it shines, or when a quest asks for it. */
export function emptyIdleChest(): number {
	const isAsked = askedFor()?.activity === QUEST_ACTIVE_ID.ObtainReceive;
	const isFull = MgrObtain.Instance.getCollectTime() >= FULL_CHEST;
	if (!isOpen(UNLOCKSYS_ID.Hangup) || !(isFull || isAsked)) return 0;
	return MgrObtain.Instance.receiveIdle() ? 2 * TAP : 0;
}

/** The present of the morning. */
export function signIn(): number {
	if (!isOpen(UNLOCKSYS_ID.Sign)) return 0;
	WeekMgr.Instance.InitData();
	return WeekMgr.Instance.receive(WeekMgr.Instance.weekReceiveDays + 1) ? VISIT : 0;
}

/** The one spin of the day that costs no video. */
export function spinWheel(): number {
	const wheel = MgrRoulette.Instance;
	if (!isOpen(UNLOCKSYS_ID.Wheel) || !wheel.freeSpinEnable()) return 0;
	wheel.spin();
	wheel.settle();
	return VISIT;
}

/** Each blessing is free for the first time. */
export function takeFirstBlessings(): number {
	if (!isOpen(UNLOCKSYS_ID.Bless)) return 0;
	const fresh = Object.values(BlessTypeCfg.Instance.cfg).filter(({ type }) => BlessData.Instance.isFresh(type));
	for (const { type } of fresh) MgrBless.Instance.switchOn(type);
	return fresh.length > 0 ? VISIT : 0;
}

/** Those that the hand leads to, though they cost a film. */
export function lightBlessings(): number {
	const light = () => MgrBless.Instance.switchOn(helps.blessings.way().at(-1)! - GuidePlace.Bless);
	let lit = 0;
	for (; isHelpful("blessings"); lit++) light();
	return lit > 0 ? VISIT : 0;
}

/** The present on the counter of the shop. */
export async function takeMorningGift(): Promise<number> {
	if (!isOpen(UNLOCKSYS_ID.Shop) || !MgrShop.Instance.getFreeEnable()) return 0;
	return (await MgrShop.Instance.requestBuy(GameConst.SHOP_FREE_ID)) ? VISIT : 0;
}

/** Opens all letters but those that ask for a video. */
export function readPost(): number {
	const post = MailMgr.Instance;
	const letters = post.getMailByState(MailState.Show).filter(({ id }) => !post.getMailCfg(id).ad);
	for (const { id } of letters) post.open(id);
	return letters.length > 0 ? VISIT : 0;
}
