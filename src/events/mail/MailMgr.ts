import { DAY, form, GlobalEvent, Kept, MgrRed, RED_DOT, Singleton, storedMoment, TimeUtil, Tools } from "../../core";
import { globalEvents } from "../../engine";
import { MgrLevel } from "../../modes";
import { MgrUser } from "../../player";
import { QuestChain } from "../../quests";
import { MailCfg, type MailRow } from "../../tables";

export enum MailState {
	/** Not written yet. */
	UnShow = 0,
	/** Waits with what is in it. */
	Show = 1,
	Received = 2,
	/** Nobody opened it in time. */
	OutDate = 3,
	/** Thrown away for good. */
	Delete = 4,
}

export enum MailTimeType {
	NotLimit = 0,
	/** Comes on a day of the week. */
	Week = 1,
	/** Comes on one date. */
	Date = 2,
}

export enum MailReceiveType {
	/** Comes at a level of the campaign. */
	Level = 1,
	/** Comes when a quest of the chain is done. */
	Quest = 2,
}

export interface MailData {
	readonly id: number;
	/** Until when a letter waits, in milliseconds: −1 before it comes, 0 for ever. */
	outDateTime: number;
	receiveTimes: number;
	state: MailState;
}

const letterForm = (id: number) =>
	form.fields<MailData>({
		id: form.always(id),
		outDateTime: form.number(-1),
		receiveTimes: form.number(),
		state: form.number(MailState.UnShow),
	});

/** A letter that comes each week is gone before the next one. */
const WAITING_DAYS = 6;

/** The post: letters that the game itself writes. Whether new ones have come is looked at once, when it starts. */
@Singleton
export class MailMgr {
	private readonly mailData = new Kept(
		"mailData",
		form.json(form.byId(letterForm, (id) => MailCfg.Instance.get(id) !== undefined)),
	);

	static get Instance(): MailMgr {
		return Singleton.get(MailMgr);
	}

	/** Reads the save, which knows nothing of the player's progress before all managers have loaded. */
	init(): void {
		this.mailData.load();
		this.checkMail();
	}

	checkMail(): void {
		for (const { id } of letters()) this.checkMailData(id);
	}

	checkMailByReceiveType(type: MailReceiveType): void {
		for (const { id, receiveType } of letters()) if (receiveType === type) this.checkMailData(id);
	}

	/** Lets a letter come, or go, if it is time for it. */
	checkMailData(id: number): void {
		const record = { ...(this.getMailData(id) ?? letterForm(id).first()) };
		record.outDateTime = storedMoment(record.outDateTime, this.getOutDateTime(id));
		switch (record.state) {
			case MailState.UnShow:
				if (this.checkIsComplete(id)) this.show(record);
				break;
			case MailState.Show:
				if (this.isOutTime(id)) Object.assign(record, { state: MailState.OutDate, receiveTimes: 0 });
				break;
			case MailState.Received:
			case MailState.OutDate:
				if (this.isOutTime(id) && this.isCompleteTime(id)) this.show(record);
		}
		this.saveMailData(id, record);
	}

	// What a letter waits for

	checkIsComplete(id: number): boolean {
		return this.isCompleteCondition(id) && this.isCompleteTime(id) && !this.isReceiveLimit(id);
	}

	/** Whether the player has come far enough. */
	isCompleteCondition(id: number): boolean {
		const { receiveType, receive } = this.getMailCfg(id);
		if (receiveType === MailReceiveType.Level) return MgrLevel.Instance.currNormalLevel >= receive;
		return receiveType === MailReceiveType.Quest && QuestChain.Instance.chainQuestId > receive;
	}

	/** Whether it comes today. */
	isCompleteTime(id: number): boolean {
		const { timeType, time } = this.getMailCfg(id);
		switch (timeType) {
			case MailTimeType.Week:
				return Tools.GetNowDate().getDay() === Number.parseInt(time, 10);
			case MailTimeType.Date:
				return TimeUtil.isSameDay(time);
			default:
				return timeType === MailTimeType.NotLimit;
		}
	}

	isOutTime(id: number): boolean {
		if (this.getMailCfg(id).timeType === MailTimeType.NotLimit) return false;
		return Tools.GetNowTime() >= (this.getMailData(id)?.outDateTime ?? 0);
	}

	isReceiveLimit(id: number): boolean {
		const { times } = this.getMailCfg(id);
		return times !== -1 && times < (this.getMailData(id)?.receiveTimes ?? 0);
	}

	/** Until when a letter waits that comes now. */
	getOutDateTime(id: number): number {
		if (this.getMailCfg(id).timeType === MailTimeType.NotLimit) return 0;
		return TimeUtil.getTargetTimestamp() + WAITING_DAYS * DAY;
	}

	// Letters

	getMailCfg(id: number): MailRow {
		return MailCfg.Instance.get(id)!;
	}

	getMailData(id: number): Readonly<MailData> | null {
		return this.mailData.value.get(id) ?? null;
	}

	saveMailData(id: number, record: MailData): void {
		this.mailData.change((letters) => letters.set(id, record));
	}

	/** Whether no letter waits. */
	isEmpty(): boolean {
		return this.getMailByState(MailState.Show).length === 0;
	}

	/** What lies in the box, opened or not. */
	getShowMail(): Readonly<MailData>[] {
		return this.filter(({ state }) => state === MailState.Show || state === MailState.Received);
	}

	getMailByState(wanted: MailState): Readonly<MailData>[] {
		return this.filter(({ state }) => state === wanted);
	}

	/** Opens a waiting letter and hands over what is in it. */
	open(id: number): void {
		if (this.getMailData(id)?.state !== MailState.Show) return;
		this.receiveMail(id);
		this.receiveReward(id);
	}

	/** Notes that a letter was opened, no more. */
	receiveMail(id: number): void {
		const record = this.getMailData(id);
		if (!record) return;
		this.saveMailData(id, { ...record, receiveTimes: record.receiveTimes + 1 });
		this.move(id, MailState.Received);
	}

	receiveReward(id: number): void {
		const { asset, count } = this.getMailCfg(id);
		for (const [index, item] of asset.entries()) MgrUser.Instance.addAsset(item, count[index]);
	}

	/** Those that ask for a video, too. */
	receiveAllMail(): void {
		for (const { id } of this.getMailByState(MailState.Show)) this.open(id);
	}

	/** Throws away what waits, with everything in it. */
	deleteAllMail(): void {
		for (const { id } of this.getMailByState(MailState.Show)) this.move(id, MailState.Delete);
	}

	private show(record: MailData): void {
		Object.assign(record, {
			state: MailState.Show,
			receiveTimes: 0,
			outDateTime: this.getOutDateTime(record.id),
		});
	}

	private move(id: number, state: MailState): void {
		this.saveMailData(id, { ...this.getMailData(id)!, state });
		globalEvents.emit(GlobalEvent.FreshMail, id);
		MgrRed.Instance?.reCalculate(RED_DOT.Mail);
	}

	private filter(fits: (record: Readonly<MailData>) => boolean): Readonly<MailData>[] {
		return [...this.mailData.value.values()].filter(fits).sort((a, b) => a.id - b.id);
	}
}

function letters(): MailRow[] {
	return Object.values(MailCfg.Instance.getAll());
}
