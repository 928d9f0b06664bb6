import { LocalStorage, Singleton, Tools } from "../../core";

const SAVE_KEY = "user-battlechest-data";

export interface BattleChest {
	/** 0 coins, 1 diamonds. */
	type: number;
	/** 0 waiting, 1 ready. */
	state: number;
	/** When the wait began, by the game's clock. */
	timePoint: number;
}

/** The chest that flies over the battle. */
@Singleton
export class BattleChestData {
	private chest: BattleChest = this.createData(0, 0, 0);

	static get Instance(): BattleChestData {
		return Singleton.get(BattleChestData);
	}

	/** The wait begins anew with each start of the game. */
	load(): void {
		const { type } = LocalStorage.getItem(SAVE_KEY, { type: 0 });
		this.chest = this.createData(type, 0, Tools.GetNowTime());
		this.save();
	}

	save(): void {
		LocalStorage.setItem(SAVE_KEY, this.chest);
	}

	getData(): BattleChest {
		return this.chest;
	}

	createData(type: number, state: number, timePoint: number): BattleChest {
		return { type, state, timePoint };
	}
}
