import { form, Kept } from "../core";
import { type MineCell, MineCfg } from "../tables";

/** Hands out the rows of the hand-made layouts, one after another, and remembers where it is. */
export class LayoutRows {
	private readonly meter = new Kept("mine-cfg-meter", form.number());
	private readonly layout = new Kept("mine-cfg-meter-idx", form.number());
	private readonly row = new Kept("mine-cfg-row-idx", form.number());

	/** The band whose layouts are in use, by its last metre. */
	get cfgMeter(): number {
		return this.meter.value;
	}

	set cfgMeter(meter: number) {
		this.meter.value = meter;
	}

	/** The layout's place within the band. */
	get cfgMeterIdx(): number {
		return this.layout.value;
	}

	set cfgMeterIdx(layout: number) {
		this.layout.value = layout;
	}

	/** The row of the layout that was handed out last. */
	get cfgRowIdx(): number {
		return this.row.value;
	}

	set cfgRowIdx(row: number) {
		this.row.value = row;
	}

	/** Goes on where the last game ended. */
	restore(): void {
		if (!this.meter.isStored) {
			this.cfgMeter = MineCfg.Instance.getWith(0).meter;
			this.cfgMeterIdx = 0;
			return;
		}
		let band = MineCfg.Instance.get(this.cfgMeter);
		if (!band) {
			band = MineCfg.Instance.getWith(0);
			this.cfgMeter = band.meter;
			this.cfgMeterIdx = 1;
		}
		const last = band.cfgs.length - 1;
		if (this.cfgMeterIdx >= last) this.cfgMeterIdx = Math.min(1, last);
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
