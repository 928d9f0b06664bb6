import { form, Kept, Singleton, Tools } from "../../core";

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
	private readonly chest = new Kept(
		"user-battlechest-data",
		form.fields<BattleChest>({ type: form.number(), state: form.number(), timePoint: form.number() }),
	);

	static get Instance(): BattleChestData {
		return Singleton.get(BattleChestData);
	}

	/** The wait begins anew with each start of the game. */
	load(): void {
		this.change({ state: 0, timePoint: Tools.GetNowTime() });
	}

	save(): void {
		this.chest.save();
	}

	change(changes: Partial<BattleChest>): void {
		this.chest.change((chest) => Object.assign(chest, changes));
	}

	getData(): Readonly<BattleChest> {
		return this.chest.value;
	}

	createData(type: number, state: number, timePoint: number): BattleChest {
		return { type, state, timePoint };
	}
}
