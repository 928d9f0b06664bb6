import { form, Kept, MgrUi, Singleton, Tools, UIPrefabs, UNLOCKSYS_ID } from "../../core";
import { type Component, type Node, services, type Vec2 } from "../../engine";
import { AnalyticsManager } from "../../platform";
import { AssetGetType, UnlockCtrl, UserData } from "../../player";
import { SevenLoginCfg, type SevenLoginRow } from "../../tables";

export enum WeekRewardState {
	NotComplete = 0,
	/** The present that waits. */
	Complete = 1,
	Received = 2,
}

interface WeekPopup extends Component {
	setCloseCallback(callBack: (() => void) | undefined): void;
}

/** The presents of seven mornings: one on each day that the player comes, however many days lie between. */
@Singleton
export class WeekMgr {
	readonly weekReceiveDaysKay = "weekReceiveDaysKay";
	readonly weekReceiveDateKey = "weekReceiveDate";
	readonly totalCount = 7;

	private readonly days = new Kept(this.weekReceiveDaysKay, form.number());
	private readonly date = new Kept(this.weekReceiveDateKey, form.text());

	/** They are offered once in a run of the game. */
	isOpened = false;
	isInit = false;
	callBack: (() => void) | undefined;

	static get Instance(): WeekMgr {
		return Singleton.get(WeekMgr);
	}

	/** How many were taken. */
	get weekReceiveDays(): number {
		return this.days.value;
	}

	set weekReceiveDays(days: number) {
		this.days.value = days;
	}

	/** Milliseconds of the last present, as a text; empty before the first. */
	get weekReceiveDate(): string {
		return this.date.value;
	}

	/** Queues today's present, if there is one. `callBack` runs when it has been taken, or at once. */
	OpenWeekDialog(callBack?: () => void): void {
		this.callBack = callBack;
		this.InitData();
		this.CheckOpenDialog();
	}

	InitData(): void {
		if (this.isInit) return;
		this.isInit = true;
		this.days.load();
		this.date.load();
	}

	CheckOpenDialog(): void {
		if (this.isOpened || !this.isDue()) {
			this.callBack?.();
			return;
		}
		this.OpenDialog();
		this.isOpened = true;
	}

	OpenDialog(): void {
		const hand = (popup: Node) => popup.getComponent<WeekPopup>("WeekRewardView")!.setCloseCallback(this.callBack);
		MgrUi.Instance.addViewAsyncQueue(UIPrefabs.WeekRewardView, { callback: hand });
	}

	GetReceiveState(day: number): WeekRewardState {
		if (day <= this.weekReceiveDays) return WeekRewardState.Received;
		return day === this.weekReceiveDays + 1 ? WeekRewardState.Complete : WeekRewardState.NotComplete;
	}

	GetWeekCfg(day: number): SevenLoginRow | undefined {
		return SevenLoginCfg.Instance.get(day);
	}

	/** Notes that today's present was taken. */
	SignToDay(): void {
		this.days.value++;
		this.date.value = String(Tools.GetNowTime());
	}

	/** Hands out a day's present, once and one a day. Answers whether it did. */
	receive(day: number, sourcePos?: Vec2): boolean {
		const present = this.GetWeekCfg(day);
		if (!present || this.GetReceiveState(day) !== WeekRewardState.Complete || this.hasComeToday()) return false;
		this.SignToDay();
		const gifts = present.name.map((id, index) => ({ id: Number(id), count: present.count[index]! }));
		for (const { id, count } of gifts) {
			UserData.Instance.addItem(id, count, { type: AssetGetType.SevenLogin, sourcePos });
		}
		AnalyticsManager.getInstance().reportSevenLoginReward({
			LoginReward: gifts.map(({ id, count }) => `${id}|${count}`).join(";"),
			SevenLogin_ID: day,
		});
		return true;
	}

	private isDue(): boolean {
		if (this.weekReceiveDays >= this.totalCount) return false;
		if (UnlockCtrl.Instance.isUnlock(UNLOCKSYS_ID.Sign)) return !this.hasComeToday();
		services.log.log("签到未解锁");
		return false;
	}

	/** Whether the last present is of today. Days begin at midnight here. */
	private hasComeToday(): boolean {
		return this.weekReceiveDate !== "" && Tools.isSameDay(Number(this.weekReceiveDate), Tools.GetNowTime());
	}
}
