import { Singleton, textOf } from "../../core";
import { RowsCfg } from "../RowsCfg";
import type { PropRow } from "./rows";

/** Attributes by PROP_TYPE. */
@Singleton
export class PropCfg extends RowsCfg<PropRow> {
	override readonly jsonFileName = "prop";

	static get Instance(): PropCfg {
		return Singleton.get(PropCfg);
	}

	/** What an attribute does, with the value in the place of "%{value}". */
	getDesc(type: number, value: number | string): string {
		return textOf(this.get(type)!.desc, { value });
	}
}
