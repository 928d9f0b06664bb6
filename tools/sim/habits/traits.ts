import { ASSET_TYPE, PROP_TYPE, UNLOCKSYS_ID } from "../../../src/core";
import { MgrTrait } from "../../../src/heroes";
import { TRAIT_SLOT_COUNT, TraitData } from "../../../src/player";
import { TraitCfg, TraitKindCfg } from "../../../src/tables";
import { amountOf, isOpen, repeat, VISIT } from "./habit";

/** Quirks that bring a slot back to its kind, nearly always. */
const ENOUGH_TO_POLISH = 400;

/**
 * Rolls until all slots are of the kind that gives attack together, whatever traits they hold. Then it is the turn of the
 * weakest trait, as often as there are quirks for it.
 */
export function matchTraits(): number {
	if (!isOpen(UNLOCKSYS_ID.Trait)) return 0;
	const roll = () => {
		keepTheMatching();
		if (!MgrTrait.Instance.getChangeEnable() && amountOf(ASSET_TYPE.Tailt) >= ENOUGH_TO_POLISH) letGoOfTheWeakest();
		return rollOnce();
	};
	return repeat(roll) > 0 ? VISIT : 0;
}

/** What a percent of each attribute is worth in percent of attack. */
const worth: Readonly<Partial<Record<PROP_TYPE, number>>> = {
	[PROP_TYPE.ATK]: 1,
	[PROP_TYPE.BossDamageAmount]: 1,
	[PROP_TYPE.NormalAtk]: 0.6,
	[PROP_TYPE.CriticalHitDamage]: 0.4,
	[PROP_TYPE.SkillHurtAdd]: 0.4,
	[PROP_TYPE.PartnerAtk]: 0.4,
};

function letGoOfTheWeakest(): void {
	const worthOf = (slot: number) => {
		const { propType, propAdd } = TraitCfg.Instance.get(TraitData.Instance.getSlotData(slot).id)!;
		return (worth[propType] ?? 0) * propAdd;
	};
	const slots = Array.from({ length: TRAIT_SLOT_COUNT }, (_, slot) => slot);
	MgrTrait.Instance.changeLockStatus(slots.toSorted((a, b) => worthOf(a) - worthOf(b))[0]);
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
