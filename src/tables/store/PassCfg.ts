import { Singleton } from "../../core";
import { RowsCfg } from "../RowsCfg";
import type { PassRow } from "./rows";

/** The seasons of the battle pass. */
@Singleton
export class PassCfg extends RowsCfg<PassRow> {
	override readonly jsonFileName = "pass";

	static get Instance(): PassCfg {
		return Singleton.get(PassCfg);
	}

	/** The season of a new player. */
	getFirstId(): number {
		return Number(Object.keys(this._cfg)[0]);
	}

	/** The season after this one; after the last they begin anew. */
	getNext(id: number): number {
		const ids = Object.keys(this._cfg).map(Number);
		return ids.find((next) => next > id) ?? ids[0];
	}
}
