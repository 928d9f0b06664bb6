import { redDotCounts, SpecialGuideEnum } from "../core";
import { behind } from "../player";
import { MgrMine } from "./MgrMine";
import { MgrMineResearch } from "./MgrMineResearch";

const way = [SpecialGuideEnum.TouchMineMenu];

/** Something can be begun or collected. */
redDotCounts.calcMineResearchCount = behind(way, () => {
	const research = MgrMineResearch.Instance;
	return research.currUpgradingId > 0 ? research.isCompleteCur() : research.getLvupEnableDatas().length > 0;
});

/** This research can be begun. */
redDotCounts.calcMineResearchItemEnable = behind(way, (id) => {
	const research = MgrMineResearch.Instance;
	return research.currUpgradingId <= 0 && research.lvupEnable(Number(id));
});

/** No more pickaxes come until some are used. */
redDotCounts.calcFullPickaxes = behind(way, () => MgrMine.Instance.pickaxCount >= MgrMine.Instance.pickaxMaxCount);
