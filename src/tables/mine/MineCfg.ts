import { AssetMgr, BUNDLE_NAMES, Singleton } from "../../core";
import { JsonAsset } from "../../engine";
import { RowsCfg } from "../RowsCfg";
import type { MineInfo, MineLayout, MineRow } from "./rows";

/** The bands of the mine by their last depth in metres, and the hand-made layouts that fill them. */
@Singleton
export class MineCfg extends RowsCfg<MineInfo> {
	override readonly jsonFileName = "mine";

	private meterCfgDatas: Record<string, Record<number, MineLayout>> = {};

	static get Instance(): MineCfg {
		return Singleton.get(MineCfg);
	}

	override loaded(): void {
		this.meterCfgDatas = {};
		this.replaceRows<MineRow>((row) => {
			const further = Array.from({ length: row.total }, (_, index) => row[`cfg${index + 1}` as "cfg1"]!);
			return { ...row, cfgs: [row.enter, ...further] };
		});
	}

	/** The band of a depth; the last one goes on for ever. */
	getWith(depth: number): MineInfo {
		return this.rows.find(({ meter }) => depth <= meter) ?? this.rows.at(-1)!;
	}

	async loadMineCfg(name: string): Promise<MineLayout> {
		const asset = await AssetMgr.Instance.loadAssetAsync(BUNDLE_NAMES.Game, `Cfgs/Mine/${name}`, JsonAsset);
		return asset.json as MineLayout;
	}

	/** A layout of a band by its place in `cfgs`, loaded once. */
	async getMineCfgData(meter: number, index: number): Promise<MineLayout> {
		const known = (this.meterCfgDatas[meter] ??= {});
		return (known[index] ??= await this.loadMineCfg(this.get(meter)!.cfgs[index]));
	}
}
