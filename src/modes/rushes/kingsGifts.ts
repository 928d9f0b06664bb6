import { ASSET_TYPE, ITEM_TYPE, Utils } from "../../core";
import { DwarvenKingCfg, GearCfg, PartnerCfg, SkillCfg } from "../../tables";

/** Something that the king hands out. */
export interface KingsGift {
	readonly id: number;
	readonly kind: ITEM_TYPE;
	readonly num: number;
}

interface Card {
	readonly id: number;
}

/** What cards there are, by kind. */
const cardsOf: readonly (readonly [kind: ITEM_TYPE, ofQuality: (quality: number) => readonly Card[]])[] = [
	[ITEM_TYPE.Gear, (quality) => GearCfg.Instance.getQualityGears(quality)],
	[ITEM_TYPE.Skill, (quality) => SkillCfg.Instance.getQualitySkills(quality)],
	[ITEM_TYPE.Partner, (quality) => PartnerCfg.Instance.getQualityPartners(quality)],
];

/** Draws what a fight is worth that has reached this level: cards of every kind by their ids, and trait points last. */
export function drawKingsGifts(level: number): KingsGift[] {
	const { tailt, qualities, nums } = DwarvenKingCfg.Instance.get(level)!;
	const gifts = new Map<number, KingsGift>();
	const draws = qualities.flatMap((quality, index) => Array<number>(nums[index]!).fill(quality));
	for (const quality of draws) {
		const [kind, ofQuality] = cardsOf[Utils.randomInt(cardsOf.length)]!;
		const cards = ofQuality(quality);
		if (cards.length === 0) continue;
		const { id } = cards[Utils.randomInt(cards.length)]!;
		gifts.set(id, { id, kind, num: (gifts.get(id)?.num ?? 0) + 1 });
	}
	const cards = [...gifts.values()].sort((a, b) => a.id - b.id);
	return [...cards, { id: ASSET_TYPE.Tailt, kind: ITEM_TYPE.Asset, num: tailt }];
}
