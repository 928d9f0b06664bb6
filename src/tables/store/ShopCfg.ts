/*
 * Turns shop rows into goods and conditions that can be read directly, and finds them by page or
 * by condition type. `loaded` parses the texts first, because the condition lookup walks the
 * parsed lists.
 */
import { Singleton } from "../../core";
import { RowsCfg } from "../RowsCfg";
import { groupBy, type Index, idsBy, piecesOf } from "../reading";
import { readTriggers } from "./readTriggers";
import type { ShopGoods, ShopInfo, ShopRow } from "./rows";

@Singleton
export class ShopCfg extends RowsCfg<ShopInfo> {
	override readonly jsonFileName = "shop";

	private typeShops: Index<ShopInfo> = {};
	private triggerCfgs: Readonly<Partial<Record<number, readonly number[]>>> = {};

	static get Instance(): ShopCfg {
		return Singleton.get(ShopCfg);
	}

	override loaded(): void {
		this.replaceRows<ShopRow>((row) => ({ ...row, trigger: readTriggers(row.trigger), goods: readGoods(row.goods) }));
		this.typeShops = groupBy(this.rows, ({ type }) => type);
		// One pair for each condition, so an item with "7|701,1|30" is listed under both 7 and 1.
		const triggers = this.rows.flatMap(({ id, trigger }) => trigger.map(({ type }) => ({ id, type })));
		this.triggerCfgs = idsBy(triggers, ({ type }) => type);
	}

	getTypes(type: number): readonly ShopInfo[] | undefined {
		return this.typeShops[type];
	}

	/** The goods that wait for a condition of this type. */
	getTiggerCfgs(type: number): readonly number[] {
		// Unlike `getTypes`, an unknown type gives an empty list here.
		return this.triggerCfgs[type] ?? [];
	}
}

function readGoods(text: string): ShopGoods[] {
	return piecesOf(text).map((piece) => {
		// "1|2|500" becomes type 1, id 2, count 500.
		const [type, id, count] = piece.split("|").map((part) => Number.parseInt(part, 10));
		return { type, id, count };
	});
}
