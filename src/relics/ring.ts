import { form, type PROP_TYPE } from "../core";
import { NONE } from "../player";
import { RingCfg, RingLevelCfg } from "../tables";

/** A property that a ring has won on the way. */
export interface RingPropInfo {
	readonly propId: PROP_TYPE;
	/** Percent, or points, as the attribute counts. */
	readonly value: number;
}

/** A ring in the player's bag. */
export interface RingInfoData {
	/** Its origin × 1000, and a number among those of this origin. */
	id: number;
	/** Its row in the table: name, picture, and the skill that it strengthens. */
	originId: number;
	/** From 2 to 7, one above that of cards. */
	quality: number;
	readonly ringLevel: number;
	strengthenLv: number;
	readonly propData: RingPropInfo[];
	/** By the game's clock. */
	readonly createTime: number;
}

const propForm = form.packed<RingPropInfo>({ propId: form.number(), value: form.number() });

/** How high its levels go depends on its quality. */
const ringForm = form.packed<RingInfoData>({
	id: form.number(NONE),
	originId: form.number(NONE),
	strengthenLv: form.level(form.noTop, 0),
	propData: form.list(propForm),
	ringLevel: form.level(form.noTop),
	createTime: form.number(),
	quality: form.number(),
});

export const ringBag = form.list(
	ringForm,
	({ originId, quality }) =>
		RingCfg.Instance.get(originId) !== undefined && RingLevelCfg.Instance.getMaxLevel(quality) > 0,
);
