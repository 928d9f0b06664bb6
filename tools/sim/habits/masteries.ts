import { PROP_TYPE, UNLOCKSYS_ID } from "../../../src/core";
import { MgrBreakMastery, MgrMastery } from "../../../src/heroes";
import { MASTERY_STATUS } from "../../../src/heroes/mastery/MasteryTreeMgr";
import { BreakMasteryCfg, MasteryCfg, type MasteryRow } from "../../../src/tables";
import { isOpen, repeat, VISIT } from "./habit";

interface Node {
	readonly id: number;
	readonly row: MasteryRow;
}
/** What somebody learns next of what is open. */
type Choice = (open: readonly Node[]) => Node | undefined;

const learning = (choose: Choice) => () => {
	if (!isOpen(UNLOCKSYS_ID.Mastery)) return 0;
	const learnt = repeat(() => learn(MgrMastery.Instance, (id) => MasteryCfg.Instance.get(id)!, choose));
	const beyond = MgrBreakMastery.Instance.isUnlock()
		? repeat(() => learn(MgrBreakMastery.Instance, (id) => BreakMasteryCfg.Instance.get(id)!, choose))
		: 0;
	return learnt + beyond > 0 ? VISIT : 0;
};

/** Climbs by the wick, the nodes that give attack, and dresses the sides with what is left over. */
export const learnMasteries = learning(
	(open) => open.find(({ row }) => row.propType.includes(PROP_TYPE.ATK)) ?? open[0],
);

/** Takes what he can pay, and saves for nothing. */
export const learnAnything = learning((open) => open.toSorted((a, b) => a.row.costSp - b.row.costSp)[0]);

function learn(tree: MgrMastery | MgrBreakMastery, rowOf: (id: number) => MasteryRow, choose: Choice): boolean {
	const open = [...tree.getAllDatas().values()].filter(({ status }) => status === MASTERY_STATUS.Open);
	const next = choose(open.map(({ id }) => ({ id, row: rowOf(id) })));
	return next !== undefined && tree.getAffordable().length > 0 && tree.lvup(next.id);
}
