import { Singleton, Utils } from "../../core";
import { ICfgParse } from "../ICfgParse";
import type { RouletteRow } from "./rows";

/** The places of the wheel in their order. */
@Singleton
export class RouletteCfg extends ICfgParse<readonly RouletteRow[]> {
	override readonly jsonFileName = "roulette";

	private idToIdx: ReadonlyMap<number, number> = new Map();

	static get Instance(): RouletteCfg {
		return Singleton.get(RouletteCfg);
	}

	override loaded(): void {
		this.idToIdx = new Map(Object.values(this._cfg).map(({ id }, index) => [id, index]));
	}

	/** The place whose reward has this id. */
	get(id: number): RouletteRow | undefined {
		return this._cfg[this.idToIdx.get(id) ?? -1];
	}

	getWithIdx(index: number): RouletteRow | undefined {
		return this._cfg[index];
	}

	/** Spins the wheel: the id of a reward drawn by weight. */
	randomReward(): number {
		return Utils.getElementByWeight(this._cfg, ({ widget }) => widget)!.id;
	}
}
