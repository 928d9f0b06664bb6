import { NumberPlus, UNLOCKSYS_ID } from "../../../src/core";
import { HeroData } from "../../../src/player";
import { type Building, MgrRob } from "../../../src/plunder";
import { HeroCfg } from "../../../src/tables";
import { isOpen, NOWHERE, repeat, VISIT } from "./habit";

const NOBODY = -1;

/** Looks after the buildings: takes what they have made, raises them, and finds work for everybody. */
export function visitIsland(): number {
	if (!isOpen(UNLOCKSYS_ID.Rob)) return 0;
	const rob = MgrRob.Instance;
	const changes = repeat(() => takeMost() || rob.payQuest(NOWHERE) || raiseCheapest() || employSomebody());
	for (const level of [...rob.getOwedLevels()]) rob.payLevelReward(level);
	return changes > 0 ? VISIT : 0;
}

const built = () => MgrRob.Instance.getRobDataInfo().buildInfo.filter(({ id }) => MgrRob.Instance.isUnlockBuild(id));

/** A building that is emptied loses the cycle that runs, so it is worth it only when there is much. */
function takeMost(): boolean {
	const full = built().find(({ stockCoin, maxStock }) => NumberPlus.percent(stockCoin, maxStock) > 0.15);
	if (full) MgrRob.Instance.receiveOutCoinAndExp(full.id);
	return full !== undefined;
}

function raiseCheapest(): boolean {
	const next = built().find(({ id }) => MgrRob.Instance.canLvUpBuild(id));
	return next !== undefined && MgrRob.Instance.LvUpBuild(next.id);
}

/** Sends a free hero to an empty building, those who feel at home there first. */
function employSomebody(): boolean {
	const empty = built().find(({ level, heroId }) => level > 0 && heroId === NOBODY);
	if (!empty) return false;
	const free = [...HeroData.Instance.getAllDatas().keys()].filter((id) => !MgrRob.Instance.isHeroEquiped(id));
	const best = free.toSorted((a, b) => suits(empty, b) - suits(empty, a))[0];
	if (best === undefined) return false;
	MgrRob.Instance.changeBuildHero(empty.id, best);
	return true;
}

function suits({ id }: Building, heroId: number): number {
	const isAtHome = HeroCfg.Instance.get(heroId)!.heroType === MgrRob.Instance.getBuildingCfg(id).buildingType;
	return (isAtHome ? 0.5 : 0) - MgrRob.Instance.getRobHeroOutDiff(id, heroId);
}
