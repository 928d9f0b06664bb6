import { NumberPlus } from "../core";
import { component } from "../engine";
import { TreasureData, type TreasureRecord, UserData } from "../player";
import { TeasureCfg, TeasureCostCfg, TeasureLevelCfg } from "../tables";
import { MgrCollectibles } from "./MgrCollectibles";

/** The items that are paid, and how much of each, as tables write it: "1.5A". */
export type Price = readonly (readonly [item: number, amount: string])[];

/** Precious things that are bought and raised with whatever the plunder buildings make. */
@component("MgrTeasure")
export class MgrTeasure extends MgrCollectibles {
	declare static Instance: MgrTeasure;

	protected override readonly items = TreasureData.Instance;
	protected override readonly rows = TeasureCfg.Instance;
	protected override readonly idField = "treasureId";

	getIsUnlockTeasure(id: number): boolean {
		return this.items.getData(id) !== undefined;
	}

	getIsHaveTeasure(): boolean {
		return this.items.getTreasureCount() > 0;
	}

	getIsMaxLevel({ id, level }: TreasureRecord): boolean {
		return level >= this.rows.get(id)!.maxLevel;
	}

	/** What a treasure costs, or the next level of one that is owned. */
	getPrice(id: number): Price {
		const level = this.items.getData(id)?.level;
		const pairs =
			level === undefined
				? TeasureCostCfg.Instance.getDataByTeasureId(id)!.costNum
				: TeasureLevelCfg.Instance.getData(id, level)!.cost;
		return pairs.map((pair) => {
			const [item, amount] = pair.split("|");
			return [Number(item), amount!];
		});
	}

	buyEnable(id: number): boolean {
		return !this.getIsUnlockTeasure(id) && isAffordable(this.getPrice(id));
	}

	/** False, and nothing is spent, if anything is short or the treasure is owned. */
	buyTreasure(id: number): boolean {
		if (!this.buyEnable(id)) return false;
		pay(this.getPrice(id));
		this.items.activeTreasure(id);
		this.items.calcAllProps();
		return true;
	}

	lvUpEnable(id: number): boolean {
		const treasure = this.items.getData(id);
		return treasure !== undefined && !this.getIsMaxLevel(treasure) && isAffordable(this.getPrice(id));
	}

	/** False, and nothing is spent, if anything is short or there is no further level. */
	lvUp(id: number): boolean {
		if (!this.lvUpEnable(id)) return false;
		pay(this.getPrice(id));
		this.items.lvup(id);
		this.items.calcAllProps();
		this.recalcEffect(id);
		return true;
	}

	/** Takes a worn treasure off. Answers whether that changes anything. */
	unEquip(id: number): boolean {
		const treasure = this.items.getData(id);
		if (!treasure || this.items.getEquip(treasure.type) !== id) return false;
		this.items.removeEquip(id);
		this.unactiveEffect(id);
		return true;
	}

	/** A fight begins. */
	activeTreasures(): void {
		this.activate(this.items.getAllEquipTreasure());
	}
}

export function canAfford(item: number, amount: string): boolean {
	return NumberPlus.compare(UserData.Instance.getItem(item), NumberPlus.decode(amount));
}

function isAffordable(price: Price): boolean {
	return price.every(([item, amount]) => canAfford(item, amount));
}

function pay(price: Price): void {
	for (const [item, amount] of price) UserData.Instance.subItem(item, NumberPlus.decode(amount));
}
