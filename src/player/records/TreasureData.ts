/*
 * Turns a treasure's table row and level into its health, attack and battle figures, and leaves
 * storing, wearing and summing to RelicsData. The base class calls back into rowOf for known ids
 * and last levels, and into bonusesOf when it sums up. Buying or wearing one does not renew the
 * sums; calcAllProps does.
 */
import { type Amount, GameConst, NumberPlus, PROP_TYPE, Singleton } from "../../core";
import { TeasureCfg, type TreasureRow } from "../../tables";
import { grown, type OwnedRelic, RelicsData } from "./RelicsData";

export const TREASURE_TOTAL_COUNT = 24;
export const TREASURE_TYPE_COUNT = 6;

export interface TreasureRecord extends OwnedRelic {
	/** Percent of health and attack that owning it adds. */
	readonly propValueHp: string;
	readonly propValueAtk: string;
}

/** The treasures that the player has bought. */
@Singleton
export class TreasureData extends RelicsData<TreasureRecord> {
	static get Instance(): TreasureData {
		return Singleton.get(TreasureData);
	}

	constructor() {
		const form = { key: "user-treasure-data", levels: "treasureDatas", equipped: "equipedTreasures" };
		super(form, TREASURE_TYPE_COUNT);
	}

	override createData(id: number, level = 1): TreasureRecord {
		const row = TeasureCfg.Instance.get(id)!;
		// The last level multiplies both percentages as a whole, base included, but not
		// effectValue.
		const times = level === row.maxLevel ? GameConst.TREASURE_TIMES : 1;
		return {
			id,
			level,
			type: row.type,
			propValueHp: NumberPlus.mul(grown(row.ownedHp, row.ownedHpUP, level), times),
			propValueAtk: NumberPlus.mul(grown(row.ownedAtk, row.ownedAtkUP, level), times),
			effectValue: grown(row.effectValue, row.effectUp, level),
		};
	}

	getTreasureCount(): number {
		return this.owned.size;
	}

	/** Adds a purchase. */
	activeTreasure(id: number): void {
		this.own(id);
	}

	getAllEquipTreasure(): number[] {
		return this.allWorn;
	}

	removeEquip(id: number): void {
		// The id only serves to find the type. 0 marks that type as empty: getEquip answers −1 for
		// it and getAllEquipTreasure leaves it out.
		this.wear(this.owned.get(id)!.type, 0);
	}

	protected override rowOf(id: number): TreasureRow | undefined {
		return TeasureCfg.Instance.get(id);
	}

	protected override bonusesOf({ propValueAtk, propValueHp }: TreasureRecord): (readonly [PROP_TYPE, Amount])[] {
		return [
			[PROP_TYPE.ATK, propValueAtk],
			[PROP_TYPE.HP, propValueHp],
		];
	}
}
