import { redDotCounts, UNLOCKSYS_ID } from "../core";
import { UnlockCtrl } from "../player";
import { MgrMine } from "./MgrMine";
import { MgrMineResearch } from "./MgrMineResearch";

const isOpen = () => UnlockCtrl.Instance.isUnlock(UNLOCKSYS_ID.Mine);

/** Something can be begun or collected. */
redDotCounts.calcMineResearchCount = () => {
	const research = MgrMineResearch.Instance;
	if (!isOpen()) return 0;
	const isWaiting = research.currUpgradingId > 0 ? research.isCompleteCur() : research.getLvupEnableDatas().length > 0;
	return Number(isWaiting);
};

/** This research can be begun. */
redDotCounts.calcMineResearchItemEnable = (id) => {
	const research = MgrMineResearch.Instance;
	return Number(isOpen() && research.currUpgradingId <= 0 && research.lvupEnable(Number(id)));
};

/** No more pickaxes come until some are used. */
redDotCounts.calcFullPickaxes = () => isOpen() && MgrMine.Instance.pickaxCount >= MgrMine.Instance.pickaxMaxCount;
