import {
	form,
	GameConst,
	GlobalEvent,
	Kept,
	MgrBase,
	NumberPlus,
	QUEST_ACTIVE_ID,
	Tools,
	UNLOCKSYS_ID,
	Utils,
} from "../../core";
import { appEvents, component, globalEvents, type Vec2 } from "../../engine";
import { withCoinBonuses } from "../attributes/bonuses";
import { neighbours } from "../neighbours";
import { isOpen } from "../unlocks/gate";
import { AssetGetType } from "../wallet/reasons";
import { UserData } from "../wallet/UserData";
import { collectSpeed, idleLevel } from "./collectSpeed";

const MINUTE = 60;

/** Coins, and how many of each gear. */
export interface IdleStore {
	readonly coins: string;
	readonly items: Readonly<Record<string, number>>;
}

const finds = form.byName(form.number());

const storedIdle = form.fields({
	/** When the store was last emptied. */
	receivedTime: form.moment(),
	/** Seconds since then that are paid, in whole minutes. */
	collectTime: form.number(),
	idleCoins: form.amount(),
	idleItems: finds,
	bonusCoins: form.amount(),
	bonusItems: finds,
	bonusReceivedTime: form.moment(),
});

/** What the hero earns while nobody looks: coins for every minute, and now and then a piece of gear. */
@component("MgrObtain")
export class MgrObtain extends MgrBase {
	declare static Instance: MgrObtain;

	private readonly kept = new Kept("obtain_info", storedIdle);

	override load(): void {
		const { receivedTime, collectTime } = this.kept.value;
		const paidSince = Tools.GetNowTime() - collectTime * 1000;
		// The last minute may have been paid when it had just begun; more than that only a clock that was ahead explains.
		if (receivedTime === null || receivedTime > paidSince + MINUTE * 1000)
			this.kept.change((kept) => Object.assign(kept, { receivedTime: paidSince }));
		// Managers load before there is anybody who shows the store, and so hear first that the game is back.
		appEvents.on(GlobalEvent.GameResume, this.syncData, this);
	}

	override initLoadData(): void {
		if (isOpen(UNLOCKSYS_ID.Hangup)) this.begin();
		else globalEvents.once(GlobalEvent.UnlockHungup, this.begin, this);
	}

	/** Brings the store up to date after the game was away. Nothing is earned before the system is open. */
	syncData(): void {
		if (!isOpen(UNLOCKSYS_ID.Hangup)) return;
		this.accrue();
		const { coins, items } = this.getBunusInfo();
		if (coins === "0" || Object.keys(items).length === 0) this.genBonusReward();
	}

	/** Coins per minute. */
	getCollectSpeed(): string {
		return collectSpeed();
	}

	/** Seconds that the store holds the earnings of. */
	getCollectTime(): number {
		return this.kept.value.collectTime;
	}

	getPreReceiveTime(): number {
		return this.kept.value.receivedTime ?? 0;
	}

	getIdleInfo(): IdleStore {
		const { idleCoins, idleItems } = this.kept.value;
		return { coins: idleCoins, items: idleItems };
	}

	getBunusInfo(): IdleStore {
		const { bonusCoins, bonusItems } = this.kept.value;
		return { coins: bonusCoins, items: bonusItems };
	}

	/** Whether enough time has passed since the last bonus. */
	getBonusEnable(): boolean {
		const last = this.getBonusReceivedTime();
		return last === null || Tools.GetNowTime() > last + GameConst.EXTRA_OBTAINCD * MINUTE * 1000;
	}

	/** Nothing before the first bonus. */
	getBonusReceivedTime(): number | null {
		return this.kept.value.bonusReceivedTime;
	}

	/** Draws another bonus in place of the one that waits. */
	genBonusReward(): void {
		const bonusItems = foundGear(gearRollsIn(GameConst.EXTRA_OBTAIN * MINUTE));
		const bonusCoins = NumberPlus.mul(collectSpeed(), GameConst.EXTRA_OBTAIN);
		this.kept.change((kept) => Object.assign(kept, { bonusCoins, bonusItems }));
	}

	/** Hands out the store; the coins fly from `sourcePos`. False when it is empty. */
	receiveIdle(sourcePos?: Vec2): boolean {
		const idle = this.getIdleInfo();
		if (isEmpty(idle)) return false;
		const emptied = { idleCoins: "0", idleItems: {}, receivedTime: Tools.GetNowTime(), collectTime: 0 };
		this.kept.change((kept) => Object.assign(kept, emptied));
		grant(idle, AssetGetType.Obtain, sourcePos);
		globalEvents.emit(GlobalEvent.ObtainIdleReceived);
		// The total says that it was done at all: who has done it needn't wait for the next store.
		globalEvents.emit(GlobalEvent.QuestCommit, QUEST_ACTIVE_ID.ObtainReceive, 1);
		return true;
	}

	/** Hands out the bonus and prepares the next one. The caller asks `getBonusEnable` first. */
	receiveBouns(sourcePos?: Vec2): boolean {
		const bonus = this.getBunusInfo();
		if (isEmpty(bonus)) return false;
		this.kept.change((kept) => Object.assign(kept, { bonusReceivedTime: Tools.GetNowTime() }));
		this.genBonusReward();
		grant(bonus, AssetGetType.ExtraObtain, sourcePos);
		globalEvents.emit(GlobalEvent.ObtainBonusReceived);
		return true;
	}

	private begin(): void {
		this.syncData();
		this.startTimer(() => {
			this.accrue();
			globalEvents.emit(GlobalEvent.ObtainRewardUpdate);
		});
	}

	/** Pays every minute that has begun, at the rate of the level of this moment. */
	private accrue(): void {
		const { receivedTime, collectTime, idleCoins, idleItems } = this.kept.value;
		const seconds = Math.min((Tools.GetNowTime() - receivedTime!) / 1000, GameConst.IDLE_REWARD_MAX_TIME * MINUTE);
		const minutes = Math.ceil((Math.floor(seconds) - collectTime) / MINUTE);
		if (minutes <= 0) return;
		const paidTime = collectTime + minutes * MINUTE;
		const earned = {
			collectTime: paidTime,
			idleCoins: NumberPlus.add(idleCoins, NumberPlus.mul(collectSpeed(), minutes)),
			idleItems: foundGear(gearRollsIn(paidTime) - gearRollsIn(collectTime), idleItems),
		};
		this.kept.change((kept) => Object.assign(kept, earned));
	}
}

function isEmpty({ coins, items }: IdleStore): boolean {
	return coins === "0" && Object.keys(items).length === 0;
}

/** How many pieces of gear so many idle seconds may find. */
function gearRollsIn(seconds: number): number {
	return Math.floor(seconds / (GameConst.IDLE_REWARD_GEAR_TIME * MINUTE));
}

/** What so many rolls find, added to what was there before. */
function foundGear(rolls: number, before: Readonly<Record<string, number>> = {}): Record<string, number> {
	const found = { ...before };
	const { obtainGearRate = 0, items = [], widgets = [] } = idleLevel() ?? {};
	for (let roll = 0; roll < rolls; roll++) {
		if (items.length === 0 || Utils.randomInt(100) > obtainGearRate) continue;
		const gear = items[Utils.getRandIndex(widgets)];
		found[gear] = (found[gear] ?? 0) + 1;
	}
	return found;
}

function grant({ coins, items }: IdleStore, type: AssetGetType, sourcePos?: Vec2): void {
	UserData.Instance.addCoin(withCoinBonuses(coins), { sourcePos, type });
	for (const [gear, count] of Object.entries(items)) neighbours.gear.addGear(Number(gear), count);
}
