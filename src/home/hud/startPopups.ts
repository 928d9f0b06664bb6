import { MgrAlchemy } from "../../alchemy";
import { BattleWorld } from "../../battle";
import { AppConst, ASSET_TYPE, form, GameConst, Kept, Language, MgrUi, UIPrefabs, UNLOCKSYS_ID } from "../../core";
import { WeekMgr } from "../../events";
import { GuideMgr } from "../../guide";
import { MgrBreakMastery, MgrHero } from "../../heroes";
import { hostSdk } from "../../platform/hostSdk";
import { beganAt, MgrObtain, UnlockCtrl } from "../../player";
import { isGiftTaken } from "../rewards/UIReturnGift";

/** Seconds of idle income from which the chest is worth a look. */
export const IDLE_CHEST_TIME = 600;
/** Players who began before these days get a letter with a present, once. */
const FIRST_LETTER = { before: new Date(2023, 4, 1), key: "Compensation09", diamonds: 10000 };
const VERSION_LETTER_BEFORE = new Date(2023, 5, 8);

interface Letter {
	/** Remembers that it has been paid. */
	key: string;
	title: string;
	message: string;
	diamonds: number;
	onPaid?(): void;
}

/** Queues what waits for the player at the start of the game; the guides follow when all of it is closed. */
export function queueStartPopups(): void {
	WeekMgr.Instance.OpenWeekDialog();
	queueIdleChest();
	if (beganBefore(FIRST_LETTER.before)) {
		queueLetter({
			...FIRST_LETTER,
			title: "Update_Compensation_Title",
			message: "Update_Compensation_Content",
		});
	}
	queueReturnGift();
	queueVersionLetter();
	MgrUi.Instance.setViewAsyncComplete(startGuides);
}

/** Whether idle income waits that is worth a look. */
export function isIdleChestFull(): boolean {
	const { coins, items } = MgrObtain.Instance.getIdleInfo();
	return (coins !== "0" || Object.keys(items).length > 0) && MgrObtain.Instance.getCollectTime() > IDLE_CHEST_TIME;
}

function queueIdleChest(): void {
	if (UnlockCtrl.Instance.isUnlock(UNLOCKSYS_ID.Hangup) && isIdleChestFull()) {
		MgrUi.Instance.addViewAsyncQueue(UIPrefabs.IdleChestView);
	}
}

/** The host says when a player has come back by one of its messages. */
function queueReturnGift(): void {
	const entry = hostSdk()?.getEntryPointData?.();
	if (entry?.returnReward && !isGiftTaken()) MgrUi.Instance.addViewAsyncQueue(UIPrefabs.UIReturnGift);
}

function queueVersionLetter(): void {
	const version = AppConst.VERSION;
	const remember = () => AppConst.setVersion(version);
	if (!beganBefore(VERSION_LETTER_BEFORE)) {
		remember();
		return;
	}
	queueLetter({
		key: version.slice(0, version.lastIndexOf(".")),
		title: "Update_title",
		message: "Update_content",
		diamonds: GameConst.NEW_VERSION_UPDATE_REWERD,
		onPaid: remember,
	});
}

/** A letter with diamonds. The battle waits while it is read. */
function queueLetter({ key, title, message, diamonds, onPaid }: Letter): void {
	const isPaid = new Kept(key, form.flag());
	if (isPaid.value) return;
	const language = Language.Instance;
	MgrUi.Instance.addViewAsyncQueue(UIPrefabs.AssetCompensation, {
		data: {
			title: language.getLangByID(title),
			message: language.getLangByID(message),
			itemDatas: [{ id: ASSET_TYPE.Diamond, count: diamonds }],
			// Saved together with the diamonds: whoever leaves while the letter closes must not get them twice.
			onReceived: () => {
				isPaid.value = true;
				onPaid?.();
			},
		},
		callback: (letter) => {
			BattleWorld.Instance.pause();
			letter.once("removed", () => BattleWorld.Instance.resume());
		},
	});
}

/** False for a player of whom nobody knows when he began. */
function beganBefore(day: Date): boolean {
	const began = beganAt();
	return began !== 0 && began < day.getTime();
}

function startGuides(): void {
	MgrHero.Instance.checkGuide();
	MgrBreakMastery.Instance.checkGuide();
	MgrAlchemy.Instance.checkGuide();
	GuideMgr.instance.check();
	GuideMgr.instance.startCheckLastSpecial();
}
