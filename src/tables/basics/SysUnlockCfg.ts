import { Singleton } from "../../core";
import { RowsCfg } from "../RowsCfg";
import type { SysUnlockRow } from "./rows";

/** What opens each system. */
@Singleton
export class SysUnlockCfg extends RowsCfg<SysUnlockRow> {
	override readonly jsonFileName = "levelUnlock";

	static get Instance(): SysUnlockCfg {
		return Singleton.get(SysUnlockCfg);
	}

	/** Keys of all rows of this kind whose threshold the value reaches. */
	getAllUnlockDataByUnlockType(unlockType: number, value: number): string[] {
		return Object.keys(this._cfg).filter((key) => {
			const row = this._cfg[key];
			return row.unlockType === unlockType && row.unlockValue <= value;
		});
	}

	getUnlockDataBySysType(system: number): SysUnlockRow | undefined {
		return this.rows.find(({ type }) => type === system);
	}

	getAllType(): number[] {
		return this.rows.map(({ type }) => type);
	}
}
