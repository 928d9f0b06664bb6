import { ASSET_TYPE, QUEST_ACTIVE_ID, UNLOCKSYS_ID } from "../../../src/core";
import { RelicData } from "../../../src/player";
import { MgrRelic } from "../../../src/relics";
import { RelicCfg, RelicCostCfg, RelicLevelCfg } from "../../../src/tables";
import { amountOf, isOpen, repeat, VISIT } from "./habit";
import { askedFor } from "./quests";

/**
 * Relics sleep until their top level. So the one that takes the fewest forks to wake up is raised, unless another find is
 * cheaper than that.
 */
export function wakeRelics(): number {
	if (!isOpen(UNLOCKSYS_ID.Relices)) return 0;
	return repeat(spendForks) > 0 ? VISIT : 0;
}

/** Raises whatever can be raised, and finds another when nothing can, or when a quest asks for it. */
export function raiseAnyRelic(): number {
	const relics = MgrRelic.Instance;
	const ids = Object.values(RelicCfg.Instance.cfg).map(({ id }) => id);
	const raiseOne = () => {
		const isFindAsked = askedFor()?.activity === QUEST_ACTIVE_ID.GetRelic;
		const id = isFindAsked ? undefined : ids.find((one) => relics.lvupEnable(one));
		return id !== undefined ? relics.lvup(id) : relics.findEnable() && relics.equip(relics.findRelic()) !== null;
	};
	return isOpen(UNLOCKSYS_ID.Relices) && repeat(raiseOne) > 0 ? VISIT : 0;
}

function spendForks(): boolean {
	const found = RelicData.Instance.getRelicCount();
	const findPrice = Number(RelicCostCfg.Instance.get(found)?.cost ?? Number.POSITIVE_INFINITY);
	const asleep = Object.values(RelicCfg.Instance.cfg)
		.filter(({ id, maxLevel }) => (RelicData.Instance.getData(id)?.level ?? maxLevel) < maxLevel)
		.map(({ id }) => ({ id, price: priceOfWaking(id) }))
		.toSorted((a, b) => a.price - b.price)[0];
	if (asleep && asleep.price <= findPrice) {
		return MgrRelic.Instance.lvupEnable(asleep.id) && MgrRelic.Instance.lvup(asleep.id);
	}
	if (amountOf(ASSET_TYPE.Fork) < findPrice) return false;
	const relic = MgrRelic.Instance.findRelic();
	if (relic < 0) return false;
	MgrRelic.Instance.equip(relic);
	return true;
}

/** Forks from the level of now to the top. */
function priceOfWaking(id: number): number {
	const { type, level } = RelicData.Instance.getData(id)!;
	const { maxLevel } = RelicCfg.Instance.get(id)!;
	const steps = Array.from({ length: maxLevel - level }, (_, step) => level + step);
	return steps.reduce((sum, from) => sum + Number(RelicLevelCfg.Instance.getCost(type, from)), 0);
}
