import { redDotCounts, SpecialGuideEnum } from "../core";
import { behind, HeroData } from "../player";
import { NOBODY } from "./buildings";
import { MgrRob } from "./MgrRob";

/** The menu leads to the island when somebody there waits beside a full building. */
redDotCounts.calcFullBuildings = () => MgrRob.Instance.showRedPoint();

/** Buildings that the island's coins raise, and those that stand empty while a hero has nothing to do. */
redDotCounts.calcIslandWork = behind([SpecialGuideEnum.TouchMineRobButton], () => {
	const rob = MgrRob.Instance;
	const buildings = rob.getRobDataInfo().buildInfo.filter(({ id }) => rob.isUnlockBuild(id));
	const empty = buildings.filter(({ level, heroId }) => level > 0 && heroId === NOBODY).length;
	const idle = [...HeroData.Instance.getAllDatas().keys()].filter((id) => !rob.isHeroEquiped(id)).length;
	return buildings.filter(({ id }) => rob.canLvUpBuild(id)).length + Math.min(empty, idle);
});
