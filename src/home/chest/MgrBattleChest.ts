import { ASSET_TYPE, GameConst, GlobalEvent, MgrBase, MINUTE, NumberPlus, QUEST_ACTIVE_ID, Tools } from "../../core";
import { component, globalEvents, type Vec2 } from "../../engine";
import { AssetGetType, type BattleChest, BattleChestData, MgrObtain, UserData } from "../../player";

/** Kinds of chests, which take turns. */
export const COINS = 0;
export const DIAMONDS = 1;
/** Where a chest is: on its way, or over the battle. */
const WAITING = 0;
export const READY = 1;

/** Says when the next chest flies over the battle, and what is in it. */
@component("MgrBattleChest")
export class MgrBattleChest extends MgrBase {
	declare static Instance: MgrBattleChest;

	override load(): void {
		BattleChestData.Instance.load();
	}

	override initLoadData(): void {}

	/** Milliseconds left of a wait that began at this moment of the game's clock; 0 or less when it is over. */
	getCdTime(timePoint: number): number {
		return timePoint + GameConst.CHEST_CD * MINUTE - Tools.GetNowTime();
	}

	/** Sends out the next chest once its wait is over. Answers whether it did. */
	sendOut(): boolean {
		if (this.chest.state !== WAITING || this.getCdTime(this.chest.timePoint) > 0) return false;
		this.change({ state: READY });
		return true;
	}

	/** A chest is gone, opened or not: the other kind comes next. */
	next(): void {
		this.change({ type: this.chest.type === COINS ? DIAMONDS : COINS, state: WAITING, timePoint: Tools.GetNowTime() });
	}

	/** The wait begins anew. */
	restart(): void {
		this.change({ timePoint: Tools.GetNowTime() });
	}

	getReward(type: number): { id: ASSET_TYPE; count: string } {
		if (type === DIAMONDS) return { id: ASSET_TYPE.Diamond, count: String(GameConst.CHEST_DIAMAND_AMOUNT) };
		const count = NumberPlus.mul(MgrObtain.Instance.getCollectSpeed(), GameConst.CHEST_GOLD_AMOUNT);
		return { id: ASSET_TYPE.Coin, count };
	}

	/** Gives what is in a chest, worth as much as it is at this moment. */
	claim(type: number, sourcePos: Vec2): void {
		const { count } = this.getReward(type);
		if (type === DIAMONDS) UserData.Instance.addDiams(count, { sourcePos, type: AssetGetType.GemBox });
		else UserData.Instance.addCoin(count, { sourcePos, type: AssetGetType.GoldBox });
		globalEvents.emit(GlobalEvent.QuestCommit, QUEST_ACTIVE_ID.ReceiveChest);
	}

	private get chest(): Readonly<BattleChest> {
		return BattleChestData.Instance.getData();
	}

	private change(changes: Partial<BattleChest>): void {
		BattleChestData.Instance.change(changes);
	}
}
