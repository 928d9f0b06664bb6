import { LocalStorage } from "../core";
import { type MineCell, MineCfg } from "../tables";

const METER_KEY = "mine-cfg-meter";
const LAYOUT_KEY = "mine-cfg-meter-idx";
const ROW_KEY = "mine-cfg-row-idx";

/** Hands out the rows of the hand-made layouts, one after another, and remembers where it is. */
export class LayoutRows {
	private _cfgMeter = 0;
	private _cfgMeterIdx = 0;
	private _cfgRowIdx = 0;

	/** The band whose layouts are in use, by its last metre. */
	get cfgMeter(): number {
		return this._cfgMeter;
	}

	set cfgMeter(meter: number) {
		if (meter === this._cfgMeter) return;
		this._cfgMeter = meter;
		LocalStorage.setItem(METER_KEY, meter);
	}

	/** The layout's place within the band. */
	get cfgMeterIdx(): number {
		return this._cfgMeterIdx;
	}

	set cfgMeterIdx(layout: number) {
		if (layout === this._cfgMeterIdx) return;
		this._cfgMeterIdx = layout;
		LocalStorage.setItem(LAYOUT_KEY, layout);
	}

	/** The row of the layout that was handed out last. */
	get cfgRowIdx(): number {
		return this._cfgRowIdx;
	}

	set cfgRowIdx(row: number) {
		if (row === this._cfgRowIdx) return;
		this._cfgRowIdx = row;
		LocalStorage.setItem(ROW_KEY, row);
	}

	/** Goes on where the last game ended. Answers false for a player who has never been in the mine. */
	restore(): boolean {
		const meter = LocalStorage.getItem<number>(METER_KEY);
		this._cfgMeter = meter ?? 0;
		this._cfgMeterIdx = LocalStorage.getItem(LAYOUT_KEY, 0);
		this._cfgRowIdx = LocalStorage.getItem(ROW_KEY, 0);
		if (meter === null) {
			this.cfgMeter = MineCfg.Instance.getWith(0).meter;
			this.cfgMeterIdx = 0;
			return false;
		}
		let band = MineCfg.Instance.get(meter);
		if (!band) {
			band = MineCfg.Instance.getWith(0);
			this.cfgMeter = band.meter;
			this.cfgMeterIdx = 1;
		}
		const last = band.cfgs.length - 1;
		if (this.cfgMeterIdx >= last) this.cfgMeterIdx = Math.min(1, last);
		return true;
	}

	/** The next row to come is the first one of the band of this depth. */
	enterBand(depth: number): void {
		this.cfgMeter = MineCfg.Instance.getWith(depth).meter;
		this.cfgMeterIdx = 0;
		this.cfgRowIdx = -1;
	}

	/** The next row for a mine of this depth. The place moves on only when its layout is there. */
	async next(depth: number): Promise<readonly MineCell[]> {
		const tables = MineCfg.Instance;
		if (depth > this.cfgMeter && tables.getWith(depth).meter !== this.cfgMeter) this.enterBand(depth);
		const { cfgMeter } = this;
		const current = await tables.getMineCfgData(cfgMeter, this.cfgMeterIdx);
		if (this.cfgRowIdx + 1 < current.length) {
			this.cfgRowIdx++;
			return current[this.cfgRowIdx];
		}
		const following = (this.cfgMeterIdx + 1) % tables.get(cfgMeter)!.cfgs.length;
		const layout = await tables.getMineCfgData(cfgMeter, following);
		this.cfgMeterIdx = following;
		this.cfgRowIdx = 0;
		return layout[0];
	}
}
