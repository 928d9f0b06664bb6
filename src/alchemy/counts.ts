import { redDotCounts, UNLOCKSYS_ID } from "../core";
import { UnlockCtrl } from "../player";
import { MgrAlchemy } from "./MgrAlchemy";

redDotCounts.calAlchemyRedDot = () => {
	const { Instance } = MgrAlchemy;
	const isWaiting = Instance.getFinishedRedPointCount() > 0 || Instance.isDayCoinFree();
	return UnlockCtrl.Instance.isUnlock(UNLOCKSYS_ID.Alchemy) && isWaiting ? 1 : 0;
};
