import { NumberPlus, QUEST_ACTIVE_ID, redDotCounts, SpecialGuideEnum as Step } from "../core";
import { behind, neighbours, RelicData } from "../player";
import { QuestCfg, RelicCfg, TeasureCfg } from "../tables";
import { MgrRelic } from "./MgrRelic";
import { MgrRing } from "./MgrRing";
import { MgrTeasure } from "./MgrTeasure";

/** Whether the quest on the screen asks for another find: then forks are there for that. */
function isFindAsked(): boolean {
	return QuestCfg.Instance.get(neighbours.chainQuests.chainQuestId)?.activeId === QUEST_ACTIVE_ID.GetRelic;
}

const allOf = (rows: Record<number, { id: number }>) => Object.values(rows).map(({ id }) => id);

/** Those of these relics that the forks in hand can raise. */
const raisableRelics = (ids: readonly number[]) =>
	isFindAsked() ? 0 : ids.filter((id) => MgrRelic.Instance.lvupEnable(id)).length;

/** The kinds of these relics of which one has been found, but none is worn. */
function idleKinds(ids: readonly number[]): number {
	const found = ids.flatMap((id) => RelicData.Instance.getData(id)?.type ?? []);
	return new Set(found.filter((type) => RelicData.Instance.getEquip(type) < 0)).size;
}

const relicsToSeeTo = (ids: readonly number[]) => raisableRelics(ids) + idleKinds(ids);

/** Relics that can be raised or worn, and one that the forks can find. */
redDotCounts.calcRelicCount = behind(
	[Step.TouchRelicToggle],
	() => Number(MgrRelic.Instance.findEnable()) + relicsToSeeTo(allOf(RelicCfg.Instance.cfg)),
);
redDotCounts.calcRelicsToSeeTo = relicsToSeeTo;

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

/** Those of these treasures that the island's coins buy or raise. */
function raisableTreasures(ids: readonly number[]): number {
	const treasures = MgrTeasure.Instance;
	return ids.filter((id) => treasures.buyEnable(id) || treasures.lvUpEnable(id)).length;
}

redDotCounts.calcTreasures = behind([Step.TouchTreasureButton], () =>
	raisableTreasures(allOf(TeasureCfg.Instance.cfg)),
);
redDotCounts.calcRaisableTreasures = raisableTreasures;
