import { ASSET_TYPE, PROP_TYPE, UNLOCKSYS_ID } from "../../../src/core";
import { MgrTrait } from "../../../src/heroes";
import { TRAIT_SLOT_COUNT, TraitData } from "../../../src/player";
import { TraitKindCfg } from "../../../src/tables";
import { amountOf, isOpen, repeat, VISIT } from "./habit";

/** Rolls until all slots are of the kind that gives attack together, whatever traits they hold. */
export function matchTraits(): number {
	if (!isOpen(UNLOCKSYS_ID.Trait)) return 0;
	const roll = () => {
		keepTheMatching();
		return rollOnce();
	};
	return repeat(roll) > 0 ? VISIT : 0;
}

/** Rolls for the fun of it, and keeps nothing. */
export function rollTraits(): number {
	return isOpen(UNLOCKSYS_ID.Trait) && repeat(rollOnce) > 0 ? VISIT : 0;
}

function keepTheMatching(): void {
	for (let slot = 0; slot < TRAIT_SLOT_COUNT; slot++) {
		const { kind, lock } = TraitData.Instance.getSlotData(slot);
		const matches = TraitKindCfg.Instance.get(kind)?.prop === PROP_TYPE.ATK;
		if (lock !== matches) MgrTrait.Instance.changeLockStatus(slot);
	}
}

function rollOnce(): boolean {
	return MgrTrait.Instance.getCost() <= amountOf(ASSET_TYPE.Tailt) && MgrTrait.Instance.requestChange();
}
