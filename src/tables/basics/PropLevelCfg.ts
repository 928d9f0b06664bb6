import { NumberPlus, PROP_TYPE, Singleton } from "../../core";
import type { BigAmount } from "../fields";
import { ICfgParse } from "../ICfgParse";
import type { Table } from "../RowsCfg";
import type { PropLevelRow } from "./rows";

/** The attribute of each column. */
export const PROP_LEVEL_COLUMNS: Readonly<Record<keyof PropLevelRow, PROP_TYPE>> = {
	ATK: PROP_TYPE.ATK,
	HP: PROP_TYPE.HP,
	"HP Recovery": PROP_TYPE.HPRecovery,
	ASPD: PROP_TYPE.ASPD,
	"Critical Hit Chance": PROP_TYPE.CriticalHitChance,
	"Critical Hit Damage": PROP_TYPE.CriticalHitDamage,
	"Double Shot": PROP_TYPE.DoubleShot,
	"Triple Shot": PROP_TYPE.TripleShot,
};

export interface PropLevelInfo {
	/** By attribute. */
	readonly props: Readonly<Partial<Record<number, BigAmount>>>;
}

/** What the eight stats that grow with coins cost, from level 1 to 100. */
@Singleton
export class PropLevelCfg extends ICfgParse<Table<PropLevelInfo>> {
	override readonly jsonFileName = "propLevel";

	static get Instance(): PropLevelCfg {
		return Singleton.get(PropLevelCfg);
	}

	override loaded(): void {
		const table = this._cfg as Table<unknown> as Table<PropLevelRow>;
		this._cfg = Object.fromEntries(Object.entries(table).map(([level, row]) => [level, { props: costsOf(row) }]));
	}

	/** Coins from this level of the stat to the next, "0" for what isn't listed. */
	get(type: number, level: number): BigAmount {
		return this._cfg[level]?.props[type] ?? "0";
	}
}

function costsOf(row: PropLevelRow): Record<number, BigAmount> {
	const columns = Object.entries(PROP_LEVEL_COLUMNS) as [keyof PropLevelRow, PROP_TYPE][];
	return Object.fromEntries(columns.map(([column, type]) => [type, NumberPlus.decode(row[column])]));
}
