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

type StoredProp = readonly [propId: PROP_TYPE, value: number];
type StoredRing = readonly [
	id: number,
	originId: number,
	strengthenLv: number,
	props: readonly (StoredProp | RingPropInfo)[],
	ringLevel: number,
	createTime: number,
	quality: number,
];

/** A ring as it is saved. Older saves hold the rings themselves. */
const ringForm: form.Form<RingInfoData> = {
	first: () => readRing([NONE, NONE, 0, [], 1, 0, 0]),
	read: (stored) => ("originId" in (stored as object) ? (stored as RingInfoData) : readRing(stored as StoredRing)),
	write: ({ id, originId, strengthenLv, propData, ringLevel, createTime, quality }): StoredRing => {
		const props = propData.map(({ propId, value }): StoredProp => [propId, value]);
		return [id, originId, strengthenLv, props, ringLevel, createTime, quality];
	},
};

export const ringBag = form.list(
	ringForm,
	({ originId, quality }) =>
		RingCfg.Instance.get(originId) !== undefined && RingLevelCfg.Instance.getMaxLevel(quality) > 0,
);

function readRing([id, originId, strengthenLv, props, ringLevel, createTime, quality]: StoredRing): RingInfoData {
	const propData = props.map((prop) => ("propId" in prop ? prop : { propId: prop[0], value: prop[1] }));
	return { id, originId, strengthenLv, propData, ringLevel, createTime, quality };
}
