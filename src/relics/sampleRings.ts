/*
 * Gives the player 400 ring chips and fills the bag up to twelve rings with six properties each,
 * then wears one and strengthens it.
 */
import { ASSET_TYPE, PROP_TYPE } from "../core";
import { UserData } from "../player";
import { MgrRing } from "./MgrRing";

/** Some rings, the first of them worn. */
export function makeSampleRings(): void {
	const rings = MgrRing.Instance;
	UserData.Instance.setItem(ASSET_TYPE.RingChip, 400);
	if (rings.getRingCount() >= 12) return;
	for (let index = rings.getRingCount(); index < 12; index++) {
		// Quality goes from 2 to 7 and starts over: index 5 gives 7, index 6 gives 2.
		const { id } = rings.createRing({ quality: 2 + (index % 6), ringLevel: 1 + index });
		for (const [propId, value] of [
			[PROP_TYPE.SkillCd, 4],
			[PROP_TYPE.CoinAdd, 12],
			[PROP_TYPE.BossDamageAmount, 7],
			[PROP_TYPE.CoinAdd, 5],
			[PROP_TYPE.ATK, 6],
			[PROP_TYPE.CoinAdd, 5],
		]) {
			rings.addRingProp(id, { propId: propId!, value: value! });
		}
	}
	rings.equipRing(rings.getAllRingData()[3]!.id);
	rings.strengthenRing(rings.getEquipRingId());
}
