import {
	GameConst,
	GlobalEvent,
	LocalStorage,
	MgrBase,
	NumberPlus,
	QUEST_ACTIVE_ID,
	storedMoment,
	TimeUtil,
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

const SAVE_KEY = "obtain_info";
const MINUTE = 60;

/** Coins, and how many of each gear. */
export interface IdleStore {
	coins: string;
	items: Record<string, number>;
}

interface StoredIdle {
	receivedTime: string;
	collectTime: number;
	idleCoins: string;
	idleItems: Record<string, number>;
	bonusCoins: string;
	bonusItems: Record<string, number>;
	bonusReceivedTime: string | null;
}

/** What the hero earns while nobody looks: coins for every minute, and now and then a piece of gear. */
@component("MgrObtain")
export class MgrObtain extends MgrBase {
	declare static Instance: MgrObtain;

	private idle: IdleStore = emptyStore();
	private bonus: IdleStore = emptyStore();
	/** When the store was last emptied. */
	private receivedTime = 0;
	/** Seconds since then that are paid, in whole minutes. */
	private collectTime = 0;
	private bonusReceivedTime: number | null = null;

	override load(): void {
		const stored = LocalStorage.getItem<Partial<StoredIdle>>(SAVE_KEY, {});
		this.collectTime = stored.collectTime ?? 0;
		const now = Tools.GetNowTime();
		this.receivedTime = storedMoment(stored.receivedTime, now - this.collectTime * 1000) ?? now;
		this.idle = { coins: stored.idleCoins ?? "0", items: stored.idleItems ?? {} };
		this.bonus = { coins: stored.bonusCoins ?? "0", items: stored.bonusItems ?? {} };
		this.bonusReceivedTime = storedMoment(stored.bonusReceivedTime);
		if (!stored.receivedTime) this.save();
	}

	override initLoadData(): void {
		if (isOpen(UNLOCKSYS_ID.Hangup)) this.begin();
		else globalEvents.once(GlobalEvent.UnlockHungup, this.begin, this);
	}

	/** Brings the store up to date after the game was away. */
	syncData(): void {
		const hasEarned = this.accrue();
		const lacksBonus = this.bonus.coins === "0" || Object.keys(this.bonus.items).length === 0;
		if (lacksBonus) this.rollBonus();
		if (hasEarned || lacksBonus) this.save();
	}

	/** Coins per minute. */
	getCollectSpeed(): string {
		return collectSpeed();
	}

	/** Seconds that the store holds the earnings of. */
	getCollectTime(): number {
		return this.collectTime;
	}

	getPreReceiveTime(): number {
		return this.receivedTime;
	}

	getIdleInfo(): Readonly<IdleStore> {
		return this.idle;
	}

	getBunusInfo(): Readonly<IdleStore> {
		return this.bonus;
	}

	/** Whether enough time has passed since the last bonus. */
	getBonusEnable(): boolean {
		if (this.bonusReceivedTime === null) return true;
		return Tools.GetNowTime() > this.bonusReceivedTime + GameConst.EXTRA_OBTAINCD * MINUTE * 1000;
	}

	/** Nothing before the first bonus. */
	getBonusReceivedTime(): number | null {
		return this.bonusReceivedTime;
	}

	/** Draws another bonus in place of the one that waits. */
	genBonusReward(): void {
		this.rollBonus();
		this.save();
	}

	/** Hands out the store; the coins fly from `sourcePos`. False when it is empty. */
	receiveIdle(sourcePos?: Vec2): boolean {
		if (isEmpty(this.idle)) return false;
		const { idle } = this;
		this.idle = emptyStore();
		this.receivedTime = Tools.GetNowTime();
		this.collectTime = 0;
		this.save();
		grant(idle, AssetGetType.Obtain, sourcePos);
		globalEvents.emit(GlobalEvent.ObtainIdleReceived);
		// The total says that it was done at all: who has done it needn't wait for the next store.
		globalEvents.emit(GlobalEvent.QuestCommit, QUEST_ACTIVE_ID.ObtainReceive, 1);
		return true;
	}

	/** Hands out the bonus and prepares the next one. The caller asks `getBonusEnable` first. */
	receiveBouns(sourcePos?: Vec2): boolean {
		if (isEmpty(this.bonus)) return false;
		const { bonus } = this;
		this.bonusReceivedTime = Tools.GetNowTime();
		this.rollBonus();
		this.save();
		grant(bonus, AssetGetType.ExtraObtain, sourcePos);
		globalEvents.emit(GlobalEvent.ObtainBonusReceived);
		return true;
	}

	private begin(): void {
		this.syncData();
		appEvents.on(GlobalEvent.GameResume, this.syncData, this);
		this.startTimer(() => {
			if (this.accrue()) this.save();
			globalEvents.emit(GlobalEvent.ObtainRewardUpdate);
		});
	}

	/** Pays every minute that has begun, at the rate of the level of this moment. Answers whether there was any. */
	private accrue(): boolean {
		const seconds = Math.min((Tools.GetNowTime() - this.receivedTime) / 1000, GameConst.IDLE_REWARD_MAX_TIME * MINUTE);
		const minutes = Math.ceil((Math.floor(seconds) - this.collectTime) / MINUTE);
		if (minutes <= 0) return false;
		const rolls = gearRollsIn(this.collectTime + minutes * MINUTE) - gearRollsIn(this.collectTime);
		this.idle.coins = NumberPlus.add(this.idle.coins, NumberPlus.mul(collectSpeed(), minutes));
		rollGear(this.idle.items, rolls);
		this.collectTime += minutes * MINUTE;
		return true;
	}

	private rollBonus(): void {
		this.bonus = { coins: NumberPlus.mul(collectSpeed(), GameConst.EXTRA_OBTAIN), items: {} };
		rollGear(this.bonus.items, gearRollsIn(GameConst.EXTRA_OBTAIN * MINUTE));
	}

	private save(): void {
		LocalStorage.setItem(SAVE_KEY, {
			receivedTime: TimeUtil.toIso(this.receivedTime),
			collectTime: this.collectTime,
			idleCoins: this.idle.coins,
			idleItems: this.idle.items,
			bonusCoins: this.bonus.coins,
			bonusItems: this.bonus.items,
			bonusReceivedTime: this.bonusReceivedTime === null ? null : TimeUtil.toIso(this.bonusReceivedTime),
		} satisfies StoredIdle);
	}
}

function emptyStore(): IdleStore {
	return { coins: "0", items: {} };
}

function isEmpty({ coins, items }: IdleStore): boolean {
	return coins === "0" && Object.keys(items).length === 0;
}

/** How many pieces of gear so many idle seconds may find. */
function gearRollsIn(seconds: number): number {
	return Math.floor(seconds / (GameConst.IDLE_REWARD_GEAR_TIME * MINUTE));
}

function rollGear(found: Record<string, number>, rolls: number): void {
	const { obtainGearRate = 0, items = [], widgets = [] } = idleLevel() ?? {};
	for (let roll = 0; roll < rolls; roll++) {
		if (items.length === 0 || Utils.randomInt(100) > obtainGearRate) continue;
		const gear = items[Utils.getRandIndex(widgets)];
		found[gear] = (found[gear] ?? 0) + 1;
	}
}

function grant({ coins, items }: IdleStore, type: AssetGetType, sourcePos?: Vec2): void {
	UserData.Instance.addCoin(withCoinBonuses(coins), { sourcePos, type });
	for (const [gear, count] of Object.entries(items)) neighbours.gear.addGear(Number(gear), count);
}
