import { redDotCounts } from "../core";
import { MailMgr } from "./mail/MailMgr";
import { MgrRoulette } from "./roulette/MgrRoulette";
import { MgrSevenChallenge } from "./sevenChallenge/MgrSevenChallenge";

/* The badges of presents that wait. */

redDotCounts.calcSevenChallengeRedDot = () => MgrSevenChallenge.Instance.isShowAllRedDot();
redDotCounts.calcMailRedDot = () => !MailMgr.Instance.isEmpty();

redDotCounts.calcRouletteCount = () => spins(true);
redDotCounts.calceRouletteFreeCount = () => Math.min(1, spins(MgrRoulette.Instance.freeSpinEnable()));
redDotCounts.calceRouletteAdCount = () => spins(!MgrRoulette.Instance.freeSpinEnable());

/** How often the wheel may turn now, if it is the kind of spin that is asked for. */
function spins(isMeant: boolean): number {
	const { Instance: wheel } = MgrRoulette;
	return isMeant && wheel.getCdTime() <= 0 ? wheel.getLastSpinCount() : 0;
}
