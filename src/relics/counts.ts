import { redDotCounts, UNLOCKSYS_ID } from "../core";
import { MgrUser } from "../player";
import { RelicCfg } from "../tables";
import { MgrRelic } from "./MgrRelic";

/** Relics that the forks in hand can raise, and one that they can find. */
redDotCounts.calcRelicCount = () => {
	const relics = MgrRelic.Instance;
	if (!MgrUser.Instance.isUnlock(UNLOCKSYS_ID.Relices)) return 0;
	const raisable = Object.values(RelicCfg.Instance.cfg).filter(({ id }) => relics.lvupEnable(id));
	return raisable.length + Number(relics.findEnable());
};

/** A new ring is shown to the player right after the parade, so none ever waits. */
redDotCounts.calRingRedCount = () => 0;
