import { Singleton } from "../../core";
import { RowsCfg } from "../RowsCfg";
import type { ToyPropRow } from "./rows";

/** The attributes that new toys may carry, by PROP_TYPE. */
@Singleton
export class ToyPropCfg extends RowsCfg<ToyPropRow> {
	override readonly jsonFileName = "toyProp";

	static get Instance(): ToyPropCfg {
		return Singleton.get(ToyPropCfg);
	}

	getByPropId(type: number): ToyPropRow | undefined {
		return this.get(type);
	}
}
