import { NumberPlus, QUEST_ACTIVE_ID, redDotCounts, UNLOCKSYS_ID } from "../core";
import { neighbours, UnlockCtrl } from "../player";
import { QuestCfg, RelicCfg, TeasureCfg } from "../tables";
import { MgrRelic } from "./MgrRelic";
import { MgrRing } from "./MgrRing";
import { MgrTeasure } from "./MgrTeasure";

/** Whether the quest on the screen asks for another find: then forks are there for that. */
function isFindAsked(): boolean {
	return QuestCfg.Instance.get(neighbours.chainQuests.chainQuestId)?.activeId === QUEST_ACTIVE_ID.GetRelic;
}

/** Relics that the forks in hand can raise, and one that they can find. */
redDotCounts.calcRelicCount = () => {
	const relics = MgrRelic.Instance;
	if (!UnlockCtrl.Instance.isUnlock(UNLOCKSYS_ID.Relices)) return 0;
	const canFind = Number(relics.findEnable());
	if (isFindAsked()) return canFind;
	return canFind + Object.values(RelicCfg.Instance.cfg).filter(({ id }) => relics.lvupEnable(id)).length;
};

/** A new ring is shown to the player right after the parade, so none ever waits. */
redDotCounts.calRingRedCount = () => 0;

/**
 * A better ring lies in the bag, or the shavings make the worn one stronger. A full bag calls too: nobody may march for
 * another ring before some are salvaged.
 */
redDotCounts.calcWornRing = () => {
	const rings = MgrRing.Instance;
	const worn = rings.getEquipRingId();
	if (!rings.getRingData(worn) || rings.isRingFull()) return rings.getRingCount() > 0;
	const isBeaten = rings.getAllRingData().some(({ id }) => rings.getAtkUp(id) > rings.getAtkUp(worn));
	const canPay = NumberPlus.compare(rings.getRingChipCount(), rings.getCostCount(worn));
	return isBeaten || (canPay && rings.canStrengthen(worn));
};

/** Treasures that the island's coins buy or raise. */
redDotCounts.calcTreasures = () => {
	const treasures = MgrTeasure.Instance;
	if (!UnlockCtrl.Instance.isUnlock(UNLOCKSYS_ID.Rob)) return 0;
	return Object.values(TeasureCfg.Instance.cfg).filter(({ id }) => treasures.buyEnable(id) || treasures.lvUpEnable(id))
		.length;
};
