import { fact, form, GameConst, GlobalEvent, Kept, MgrBase, Tools } from "../../core";
import { appEvents, component, globalEvents, type Vec2 } from "../../engine";
import { AssetGetType, UserData } from "../../player";
import { RouletteCfg } from "../../tables";

const CHECK_SECONDS = 60;

/** The wheel of fortune: a few spins a day, the first of them for nothing. Its days begin at midnight. */
@component("MgrRoulette")
export class MgrRoulette extends MgrBase {
	declare static Instance: MgrRoulette;

	private readonly spinTime = new Kept("user-last-spin-time", form.moment());
	private readonly spins = new Kept("user-last-spin-count", form.number());
	/** The slot that was drawn while its wheel still turns. */
	private owed: number | null = null;

	/** Milliseconds of the last spin that paid. */
	get lastSpinTime(): number | null {
		return this.spinTime.value;
	}

	set lastSpinTime(time: number | null) {
		this.spinTime.value = time;
	}

	/** Today's spins. */
	get spinCount(): number {
		return this.freeSpinEnable() ? 0 : this.spins.value;
	}

	set spinCount(count: number) {
		if (count === this.spins.value) return;
		this.spins.value = count;
		globalEvents.emit(GlobalEvent.RouletteCountChange);
	}

	override load(): void {
		this.spinTime.load();
		this.owed = null;
	}

	override initLoadData(): void {
		this.fixUpdate();
		this.startTimer(() => this.fixUpdate(), CHECK_SECONDS);
		appEvents.on("hide", this.settle, this);
	}

	/** Spins that are left today. */
	getLastSpinCount(): number {
		return GameConst.ROULETTE_SPIN_MAX_COUNT - this.spinCount;
	}

	/** Seconds until the wheel may turn again. */
	getCdTime(): number {
		return this.lastSpinTime === null ? 0 : Math.max(0, GameConst.ROULETTE_SPIN_INTERVAL - this.secondsSinceSpin());
	}

	spinEnable(): boolean {
		return this.getCdTime() === 0 && this.getLastSpinCount() > 0;
	}

	/** Whether the next spin costs no video. */
	freeSpinEnable(): boolean {
		return fact("free spin", () => !Tools.isSameDay(this.lastSpinTime ?? 0, Tools.GetNowTime()));
	}

	/** Draws, and answers the id of the slot. Whoever turns the wheel calls `sendReward` when it rests, if it `isOwed` still. */
	spin(): number {
		const id = RouletteCfg.Instance.randomReward();
		this.owed = RouletteCfg.Instance.getAll().findIndex((slot) => slot.id === id);
		if (UserData.Instance.isAway) this.settle(); // after a video behind which the game may never come back
		return id;
	}

	/** Whether a drawn slot is not paid yet. */
	get isOwed(): boolean {
		return this.owed !== null;
	}

	/** Pays for the slot at this place of the wheel. */
	sendReward(index: number, sourcePos?: Vec2): void {
		this.owed = null;
		this.fixUpdate(); // midnight may have passed since the last look
		this.lastSpinTime = Tools.GetNowTime();
		this.spinCount++;
		const { asset, count } = RouletteCfg.Instance.getWithIdx(index)!;
		UserData.Instance.addItem(asset, count, { type: AssetGetType.Spin, sourcePos });
		globalEvents.emit(GlobalEvent.RouletteSendReward);
	}

	/** Pays at once for a wheel that nobody sees come to rest. */
	settle(): void {
		if (this.owed !== null) this.sendReward(this.owed);
	}

	/** Begins a new day. */
	private fixUpdate(): void {
		if (this.freeSpinEnable()) this.spinCount = 0;
	}

	private secondsSinceSpin(): number {
		return Math.floor((Tools.GetNowTime() - this.lastSpinTime!) / 1000);
	}
}
