import { ASSET_TYPE, NumberPlus, redDotCounts } from "../../core";
import { UserData } from "../../player";
import { MgrRankAct } from "./MgrRankAct";

/** The ranking that the main screen leads to. */
const RANKING = 1;

/** Presents that wait, or a ticket for a fight. */
redDotCounts.calcRankRedDot = () => {
	const hasTicket = NumberPlus.compare(UserData.Instance.getItem(ASSET_TYPE.RankTicket), 1);
	return hasTicket || MgrRankAct.Instance.checkRandEnd(RANKING) ? 1 : 0;
};
