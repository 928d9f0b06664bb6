import { form, GameConst, NumberPlus, type PROP_TYPE, Utils } from "../../core";
import { NONE } from "../../player";
import { ToyCfg, ToyLevelCfg, ToyPropCfg } from "../../tables";

/** An attribute that a toy adds to, once the toy's quality has brought it out. */
export interface ToyPropInfo {
	readonly propId: PROP_TYPE;
	/** Percent at the toy's level. */
	value: number;
}

/** A toy in the player's bag. */
export interface ToyInfoData {
	/** Its number in the bag. */
	readonly toyId: number;
	/** Its row in the table, which changes with its quality. */
	id: number;
	readonly propData: ToyPropInfo[];
	toyLevel: number;
	/** From 2 to 7, one above that of cards. */
	quality: number;
}

/** How many attributes hide in a toy. */
const PROP_COUNT = 3;

const storedForm = form.packed({
	toyId: form.number(NONE),
	id: form.number(NONE),
	props: form.list<PROP_TYPE>(form.number()),
	toyLevel: form.level(() => ToyLevelCfg.Instance.getMaxLevel()),
	quality: form.number(),
});

type StoredToy = ReturnType<typeof storedForm.read>;

/** A toy as it is saved. Older saves hold the toys themselves. */
const toyForm: form.Form<ToyInfoData> = {
	first: () => readToy(storedForm.first()),
	read: (stored) => ("toyId" in (stored as object) ? (stored as ToyInfoData) : readToy(storedForm.read(stored))),
	write: (toy) => storedForm.write({ ...toy, props: toy.propData.map(({ propId }) => propId) }),
};

export const toyBag = form.list(toyForm, ({ id }) => ToyCfg.Instance.get(id) !== undefined);

/** What an attribute is worth at a level of the toy. */
export function toyProp(propId: PROP_TYPE, level: number): ToyPropInfo {
	const { propUp, propLevelUp } = ToyPropCfg.Instance.get(propId)!;
	// Exact decimals: a sum such as 4.800000000000001 would show as 4.81.
	return { propId, value: Number(NumberPlus.add(propUp, NumberPlus.mul(propLevelUp, level - 1))) };
}

/** Different attributes by chance, in the order in which they will come out. */
export function randomToyProps(count = PROP_COUNT): PROP_TYPE[] {
	const left = Object.keys(ToyPropCfg.Instance.getAll()).map(Number);
	return Array.from({ length: count }, () => left.splice(Utils.randomInt(left.length), 1)[0]);
}

/** The position of the last attribute that has come out at a quality, −1 for none. */
export function getUnlockPropIndexByQuality(quality: number): number {
	const steps = GameConst.TOY_PROP_UNLOCK_QUALITY;
	const next = steps.findIndex((step) => step >= quality);
	return next >= 0 && steps[next] > quality ? next - 1 : next;
}

function readToy({ props, ...toy }: StoredToy): ToyInfoData {
	return { ...toy, propData: inGame(props).map((propId) => toyProp(propId, toy.toyLevel)) };
}

/** An attribute that the game has no more makes way for one that the toy doesn't have yet. */
function inGame(props: readonly PROP_TYPE[]): PROP_TYPE[] {
	const spare = Object.keys(ToyPropCfg.Instance.getAll()).map(Number);
	const unused = spare.filter((propId) => !props.includes(propId));
	return props.map((propId) => (spare.includes(propId) ? propId : unused.shift()!));
}
