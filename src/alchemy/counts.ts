/*
 * Lights alchemy's red dot while a finished make awaits confirmation or today's coins are untaken.
 */
import { redDotCounts, SpecialGuideEnum } from "../core";
import { behind } from "../player";
import { MgrAlchemy } from "./MgrAlchemy";

redDotCounts.calAlchemyRedDot = behind(
	[SpecialGuideEnum.UnlockAlchemy],
	() => MgrAlchemy.Instance.getFinishedRedPointCount() > 0 || MgrAlchemy.Instance.isDayCoinFree(),
);
