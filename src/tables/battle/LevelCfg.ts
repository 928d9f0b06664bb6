/*
 * Turns the stored level rows into records with their five waves in one array and their idle gear
 * in two parallel arrays. `loaded` does the conversion, and the getters read its results.
 */
import { Singleton } from "../../core";
import { RowsCfg } from "../RowsCfg";
import { decoded, unzipped } from "../reading";
import type { LevelInfo, LevelRow, WaveEnemies } from "./rows";

/** The levels of the campaign. */
@Singleton
export class LevelCfg extends RowsCfg<LevelInfo> {
	override readonly jsonFileName = "level";

	maxLevel = 0;

	static get Instance(): LevelCfg {
		return Singleton.get(LevelCfg);
	}

	override loaded(): void {
		// Taking the packed columns out here keeps them out of the spread `row`, so the finished
		// level has no `wave1` or `obtainWidget`.
		this.replaceRows<LevelRow>(({ wave1, wave2, wave3, wave4, wave5, obtainWidget, ...row }) => {
			const [items, widgets] = unzipped(obtainWidget);
			return {
				...decoded(row, "obtain", "multiHP", "multiAttack", "multiGold"),
				Waves: [wave1, wave2, wave3, wave4, wave5].map(readWave),
				items,
				widgets,
			};
		});
		// This count is also the highest level as long as levels are numbered from 1 without gaps.
		this.maxLevel = this.rows.length;
	}

	/** The enemies of a wave from 0 to 4. */
	getWave(level: number, wave: number): readonly WaveEnemies[] {
		return this.get(level)!.Waves[wave];
	}

	getMax(): number {
		return this.maxLevel;
	}
}

/**
 * "11001|4" becomes { id: 11001, cnt: 4 }; an absent column becomes an empty wave, so `Waves`
 * keeps its five places.
 */
function readWave(pairs: readonly string[] | undefined): WaveEnemies[] {
	const [ids, counts] = unzipped(pairs);
	return ids.map((id, index) => ({ id, cnt: counts[index] }));
}
