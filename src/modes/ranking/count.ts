import { ASSET_TYPE, NumberPlus, redDotCounts } from "../../core";
import { UserData } from "../../player";
import { MAIN_RANKING, MgrRankAct } from "./MgrRankAct";

/** Presents that wait, or a ticket for a fight. */
redDotCounts.calcRankRedDot = () => {
	const hasTicket = NumberPlus.compare(UserData.Instance.getItem(ASSET_TYPE.RankTicket), 1);
	return hasTicket || MgrRankAct.Instance.checkRandEnd(MAIN_RANKING) ? 1 : 0;
};
