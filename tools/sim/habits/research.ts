/*
 * Spends a visit on mine research, finishing the current study first so that the next choice is
 * made afterwards.
 */
import { UNLOCKSYS_ID } from "../../../src/core";
import { MgrMineResearch } from "../../../src/mine";
import { MineResearchCfg } from "../../../src/tables";
import { isOpen, VISIT } from "./habit";

/** Collects what is done, and begins the cheapest level that cubes reach for. */
export function research(): number {
	if (!isOpen(UNLOCKSYS_ID.Mine)) return 0;
	const studies = MgrMineResearch.Instance;
	const isDone = studies.isCompleteCur();
	if (isDone) studies.complete();
	const [next] = studies
		.getLvupEnableDatas()
		.map(({ id, level }) => ({ id, price: MineResearchCfg.Instance.getExpend(id, level) }))
		.toSorted((a, b) => a.price - b.price);
	// Keep lvup on the left: with isDone first, a finished study would skip starting the next.
	return (next !== undefined && studies.lvup(next.id)) || isDone ? VISIT : 0;
}
