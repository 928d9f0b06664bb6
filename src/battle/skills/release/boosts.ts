import type { Amount } from "../../../core";
import { neighbours, type SkillBoost } from "../../neighbours";

/** What a relic or a treasure may change about a skill. */
type Boost = Extract<SkillBoost, object>;

/** What the relic that is linked to a skill makes of it; null when there is none. */
export function relicBoost(skillId: number): Boost | null {
	return asBoost(neighbours.relics.applySkill(skillId));
}

export function treasureBoost(skillId: number): Boost | null {
	return asBoost(neighbours.treasures.applySkill(skillId));
}

/** Damage, or the percentage it is worked out from, after each of the boosts in turn. */
export function raised(damage: Amount, ...boosts: (Boost | null)[]): Amount {
	return boosts.reduce<Amount>((value, boost) => boost?.calcHurt?.(value) ?? value, damage);
}

/** How many more times a relic has a skill strike. */
export function extraStrikes(skillId: number): number {
	const boost = neighbours.relics.applySkill(skillId);
	return typeof boost === "object" ? 0 : Math.floor(Number(boost ?? 0));
}

function asBoost(boost: SkillBoost | null | undefined): Boost | null {
	return typeof boost === "object" ? boost : null;
}
