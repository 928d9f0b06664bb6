import { Tools } from "../../core";
import { GearCfg, LegionRushCfg, PartnerCfg, SkillCfg } from "../../tables";

/** Cards that a parade brings home. */
export interface ParadeGift {
	readonly id: number;
	readonly num: number;
}

/** Draws what a won parade of a difficulty brings home: cards of every kind, by their ids. */
export function drawParadeGifts(difficulty: number): ParadeGift[] {
	const { qualities, nums } = LegionRushCfg.Instance.get(difficulty)!;
	const drawn = qualities.flatMap((quality, index) => {
		const cards = [
			...GearCfg.Instance.getQualityGears(quality),
			...PartnerCfg.Instance.getQualityPartners(quality),
			...SkillCfg.Instance.getQualitySkills(quality),
		];
		return Tools.shuffle(cards.map(({ id }) => id)).slice(0, nums[index]);
	});
	const counts = new Map<number, number>();
	for (const id of drawn) counts.set(id, (counts.get(id) ?? 0) + 1);
	return [...counts].map(([id, num]) => ({ id, num })).sort((a, b) => a.id - b.id);
}
