import { Singleton } from "../../core";
import type { BigAmount } from "../fields";
import { ICfgParse } from "../ICfgParse";
import { mapTable, type Table } from "../RowsCfg";
import { sumOf, unzipped } from "../reading";
import type { PlunderLevelInfo, PlunderLevelRow } from "./rows";

/** The plunder levels: experience, bonuses and rewards. */
@Singleton
export class PlunderLevel extends ICfgParse<Table<PlunderLevelInfo>> {
	override readonly jsonFileName = "plunderLevel";

	private levels: readonly PlunderLevelInfo[] = [];

	static get Instance(): PlunderLevel {
		return Singleton.get(PlunderLevel);
	}

	override loaded(): void {
		this._cfg = mapTable(this._cfg as Table<unknown> as Table<PlunderLevelRow>, ({ reward, ...row }) => {
			const [ids, nums] = unzipped(reward);
			return { ...row, ids, nums };
		});
		this.levels = Object.values(this._cfg);
	}

	get(level: number | string): PlunderLevelInfo | null {
		return this.levels.findLast(({ plunderLevel }) => plunderLevel === Number(level)) ?? null;
	}

	/** Percent that all levels reached add to the output of every building. */
	getAddRate(level: number): number {
		const reached = this.levels.filter(({ plunderLevel }) => plunderLevel <= level);
		return sumOf(reached, ({ plunderAdd }) => plunderAdd);
	}

	/** The rewards of several levels, one after the other. */
	getLevelsReward(levels: readonly number[]): { ids: number[]; nums: number[] } {
		const rows = levels.map((level) => this.get(level)).filter((row) => row !== null);
		return { ids: rows.flatMap(({ ids }) => ids), nums: rows.flatMap(({ nums }) => nums) };
	}

	getMaxLevel(): number {
		return Math.max(0, ...this.levels.map(({ plunderLevel }) => plunderLevel));
	}

	/** Experience from this level to the next; past the top, that of the top level. */
	getNeedExp(level: number): BigAmount {
		return this.get(Math.min(level, this.getMaxLevel()))!.needExp;
	}
}
