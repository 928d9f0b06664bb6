import { PROP_TYPE, UNLOCKSYS_ID } from "../../../src/core";
import { MgrBreakMastery, MgrMastery } from "../../../src/heroes";
import { MASTERY_STATUS } from "../../../src/heroes/mastery/MasteryTreeMgr";
import { BreakMasteryCfg, MasteryCfg, type MasteryRow } from "../../../src/tables";
import { isOpen, repeat, VISIT } from "./habit";

/** Climbs by the wick, the nodes that give attack, and dresses the sides with what is left over. */
export function learnMasteries(): number {
	if (!isOpen(UNLOCKSYS_ID.Mastery)) return 0;
	const learnt = repeat(() => learn(MgrMastery.Instance, (id) => MasteryCfg.Instance.get(id)!));
	const beyond = MgrBreakMastery.Instance.isUnlock()
		? repeat(() => learn(MgrBreakMastery.Instance, (id) => BreakMasteryCfg.Instance.get(id)!))
		: 0;
	return learnt + beyond > 0 ? VISIT : 0;
}

function learn(tree: MgrMastery | MgrBreakMastery, rowOf: (id: number) => MasteryRow): boolean {
	const open = [...tree.getAllDatas().values()].filter(({ status }) => status === MASTERY_STATUS.Open);
	const isWick = (id: number) => rowOf(id).propType.includes(PROP_TYPE.ATK);
	const next = open.find(({ id }) => isWick(id)) ?? open[0];
	return next !== undefined && tree.getAffordableCount() > 0 && tree.lvup(next.id);
}
