import { ASSET_TYPE, type PROP_TYPE } from "../core";
import { MgrUser, UserData } from "../player";

/** Mine cubes in the wallet. */
export function cubeCount(): number {
	return Number(UserData.Instance.getItem(ASSET_TYPE.MineCube));
}

/** The whole part of everything that adds to an attribute. */
export function wholeBonus(prop: PROP_TYPE): number {
	return Math.trunc(Number(MgrUser.Instance.calcPropAddation(prop)));
}
