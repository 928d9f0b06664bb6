import { GlobalEvent, HeldPress, NumberPlus, PROP_TYPE, UnlockSysType } from "../../core";
import { globalEvents } from "../../engine";
import { MgrUser } from "../attributes/MgrUser";
import { neighbours } from "../neighbours";
import { UserProp } from "./UserProp";

/** Once the attempts can't come faster, each buys a little more. */
const STEP_GROWTH = 0.03;
const LARGEST_STEP = 11;
/** Levels that are worth a report. */
const REPORTED_LEVEL = 100;

/** Progress of this stat opens the next kind of shot. */
const opens: Readonly<Partial<Record<PROP_TYPE, UnlockSysType>>> = {
	[PROP_TYPE.ASPD]: UnlockSysType.DoubleShot,
	[PROP_TYPE.DoubleShot]: UnlockSysType.TripleShot,
};

export interface UpgradeListener {
	/** Levels were bought. */
	onBought(levels: number): void;
	/** The coins don't reach, or not any more: the hold has ended. */
	onShort(): void;
}

/**
 * Buys levels of one stat while its button is held, faster and faster. The row on the screen passes on touches and frames,
 * and shows what comes of it.
 */
export class HeldUpgrade {
	private readonly press = new HeldPress((attemptsAtFullSpeed) => this.buy(1 + STEP_GROWTH * attemptsAtFullSpeed));
	private costs: string[] = [];

	constructor(
		readonly type: PROP_TYPE,
		private readonly listener: UpgradeListener,
	) {}

	/** A stat at its last level takes no press. */
	begin(): void {
		if (!this.isAtEnd) this.press.begin();
	}

	update(dt: number): void {
		this.press.update(dt);
	}

	end(): void {
		this.press.end();
		if (this.costs.length > 0) this.report();
		this.costs = [];
	}

	private get isAtEnd(): boolean {
		return UserProp.Instance.isMaxLevel(this.type, UserProp.Instance.getData(this.type)?.level);
	}

	private buy(levels: number): void {
		const { type } = this;
		const costs = UserProp.Instance.levelUp(type, Math.min(LARGEST_STEP, Math.floor(levels)));
		if (costs.length === 0) {
			this.end();
			if (!this.isAtEnd) this.listener.onShort();
			return;
		}
		this.costs.push(...costs);
		const { level } = UserProp.Instance.getData(type)!;
		globalEvents.emit(GlobalEvent.PropChange, type);
		globalEvents.emit(GlobalEvent.QuestBatchCommit, UserProp.Instance.getQuestActiveId(type), costs.length, level);
		if (opens[type]) globalEvents.emit(GlobalEvent.UnlockValueChange, opens[type], level);
		this.listener.onBought(costs.length);
	}

	private report(): void {
		const { type } = this;
		const { reports } = neighbours;
		const { level, totalCost } = UserProp.Instance.getData(type)!;
		const spent = this.costs.reduce((sum, cost) => NumberPlus.add(sum, cost), "0");
		reports.setUserProperty({ Prop: UserProp.Instance.getCurEquipString() });
		reports.reportGoldUse({ CostGoldNum: spent, Prop_Type: PROP_TYPE[type] });
		if (level >= REPORTED_LEVEL) {
			reports.reportProp({ Prop_Cost: totalCost, Prop_Level: level, Prop_Type: PROP_TYPE[type] });
		}
		if (type === PROP_TYPE.ATK) reports.setUserProperty({ UserAtk: MgrUser.Instance.calcAtk() });
		if (type === PROP_TYPE.HP) reports.setUserProperty({ UserHp: MgrUser.Instance.calcHp() });
	}
}
