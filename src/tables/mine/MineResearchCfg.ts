import { Singleton } from "../../core";
import { RowsCfg } from "../RowsCfg";
import { type Index, idsBy } from "../reading";
import type { MineResearchInfo, MineResearchRow } from "./rows";

/** The tree of researches that mine cubes pay for. */
@Singleton
export class MineResearchCfg extends RowsCfg<MineResearchInfo> {
	override readonly jsonFileName = "mineResearch";

	private unlockSkills: Index<number> = {};
	/** Layers from 0 by research. */
	private skillLayers: Record<string, number> = {};

	static get Instance(): MineResearchCfg {
		return Singleton.get(MineResearchCfg);
	}

	override loaded(): void {
		this.replaceRows<MineResearchRow>((row) => ({ ...row, maxLevel: row.value.length, value: [0, ...row.value] }));
		const steps = this.rows.flatMap(({ id, pre }) => pre.map((before) => ({ id, before })));
		this.unlockSkills = idsBy(steps, ({ before }) => before);
		this.skillLayers = {};
		const [root] = Object.keys(this.unlockSkills);
		if (root) this.placeBelow(Number(root), 0);
	}

	/** The researches that this one helps to open. */
	getUnlockSkills(id: number): readonly number[] | undefined {
		return this.unlockSkills[id];
	}

	getIdLayer(id: number): number | undefined {
		return this.skillLayers[id];
	}

	/** The researches of a layer from 0, as texts; none past the deepest. */
	getLayerIds(layer: number): string[] {
		return Object.keys(this.skillLayers).filter((id) => this.skillLayers[id] === layer);
	}

	/** Diamonds to finish at once with so many seconds left. */
	getCompleteNeedDiams(id: number, seconds: number): number {
		const { minFastComplete, minuteFastComplete } = this.get(id)!;
		const covered = Math.ceil(minFastComplete / minuteFastComplete);
		const further = Math.max(0, Math.ceil(seconds / 60) - covered);
		return minFastComplete + minuteFastComplete * further;
	}

	/** Mine cubes from this level to the next. */
	getExpend(id: number, level: number): number {
		const { expend } = this.get(id)!;
		return expend[Math.min(level, expend.length - 1)];
	}

	/** The whole bonus at a level. */
	getIncreaseValue(id: number, level: number): number {
		return this.get(id)!.value[level];
	}

	/** Seconds from this level to the next. */
	getLevelUpDuration(id: number, level = 0): number {
		return this.get(id)!.researchTime * 2 ** level * 60;
	}

	/** Of several ways to a research the one walked last counts. */
	private placeBelow(id: number, layer: number): void {
		this.skillLayers[id] = layer;
		for (const next of this.unlockSkills[id] ?? []) this.placeBelow(next, layer + 1);
	}
}
